/*
 * Lays a cover over a picture as long as the session's answer for it isn't 'yes'.
 */
import { observer } from 'mobx-react-lite';
import { showCommonSimpleDialog, Tap } from '#/kit';
import { Networking } from '#/net';
import { getCardIsRestriction, maySee } from '#/session';
import { S } from '../texts';

/** Covers a sensitive picture, by its address, until the user says that they are over 18. Lies over the picture. */
export const ChatImgLimitView = observer(({ picture }: { picture: string }) => {
  // Only a restricted address asks `maySee`. 'never' leaves a cover that can't be tapped; other
  // answers let a tap open the question.
  const answer = getCardIsRestriction(picture) ? maySee() : 'yes';
  if (answer === 'yes') return null;
  // What is saved is a setting of the user, not of this picture. Nothing is uncovered here: the
  // cover goes when a later draw gets 'yes'.
  const uncover = async () => {
    const isGrownUp = await showCommonSimpleDialog({
      message: S.YouMayEncounterSensitive,
      cancelText: S.GoBack,
      confirmText: S.ImOver18,
    });
    if (isGrownUp) await Networking.postUserSetting({ contentRestriction: true });
  };
  return (
    <Tap
      className="absolute inset-0 grid place-items-center rounded-[inherit] bg-[#222]"
      disabled={answer === 'never'}
      onClick={event => {
        event.stopPropagation();
        return uncover();
      }}
    >
      <span className="rounded-20 bg-[#fff3] px-8 py-10 text-center text-12 font-medium text-white">
        {S.sensitiveContent}
      </span>
    </Tap>
  );
});
