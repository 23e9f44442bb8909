/*
 * Draws beneath a round its picture and the way back into its talk. Both are looked up anew from
 * the observable model whenever it changes, so a picture that is being made, is done or can be
 * made again needs no state here. Taps go to startTalk and to generateImage, which change what is
 * looked up.
 */
import { ChevronDown, RotateCw } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Coin, MakingView, Picture, showImagePreview, Tap } from '#/kit';
import { appConfig } from '#/session';
import { isMine } from './RoundBusinessModel';
import { S } from './texts';
import type { Played, WechatRoundModel } from './WechatRoundModel';

/** What belongs to a round beside its words: a picture of the moment, and what was said about it. */
export const StoryItemExtraWidget = observer(({ model, item }: { model: WechatRoundModel; item: Played }) => {
  const { indexId } = item.round;
  // Talks are kept by the round's indexId, while pictures are kept by its id. Undefined where
  // nobody talked, and then there is no line.
  const said = model.freeChats[indexId]?.chatRecord.length;
  return (
    <>
      <Moment model={model} item={item} />
      {said && (
        <Tap
          className="mt-14 flex w-full items-center gap-10 text-12 text-white/70"
          onClick={() => model.startTalk(item.round)}
        >
          <i className="h-1 flex-1 bg-white/25" />
          {S.History(said)}
          <ChevronDown className="size-14" />
          <i className="h-1 flex-1 bg-white/25" />
        </Tap>
      )}
    </>
  );
});

/**
 * The cases are tried in order: progress, then a finished picture, then the offer to make one,
 * else nothing.
 */
const Moment = observer(({ model, item }: { model: WechatRoundModel; item: Played }) => {
  const { pictures } = model;
  const { round } = item;
  const made = pictures.of(round);
  const making = pictures.makingOf(round);
  // Comes before the finished picture, so that making another one shows its progress in place of
  // the old one, which is still known meanwhile.
  if (making.progress !== undefined) return <MakingView of={making} className="mt-14 size-213 rounded-16" />;
  if (made)
    return (
      <div className="mt-14 w-213">
        <Tap className="block" onClick={() => showImagePreview([made.imageUrl])}>
          <Picture src={made.imageUrl} className="size-213 rounded-16" position="upper" />
        </Tap>
        {made.canRetry && (
          <Tap
            className="ms-auto mt-4 flex h-32 items-center gap-5 text-12 text-white/80"
            onClick={() => pictures.generateImage(round)}
          >
            <RotateCw className="size-13" />
            {S.Regenerate}
          </Tap>
        )}
      </div>
    );
  // Offered where the story waits for its reader.
  const isOffered = model.isMyTurn && item === model.currentItem && !isMine(round);
  // At most one round has the offer, the current one, and it is gone again as soon as the story
  // moves on. The price shown is the same setting that generateImage charges.
  return isOffered ? (
    <Tap
      className="mx-auto mt-14 flex h-32 items-center gap-5 rounded-16 bg-[#0007] px-12 text-12 text-white/90"
      onClick={() => pictures.generateImage(round)}
    >
      <span className="inline-block first-letter:uppercase">{S.generateAnImage}</span>
      <Coin className="size-16" />
      {appConfig.storyCreateImgPrice}
    </Tap>
  ) : null;
});
