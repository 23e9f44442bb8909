/*
 * Draws the foot of a story: the suggested lines, if there are any, and below them the button for
 * talking freely. A tapped line goes to `model.say`, the button to `model.startTalk`; what follows
 * from either is up to the model.
 */
import { PencilLine } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Tap, toast } from '#/kit';
import { S } from './texts';
import type { WechatRoundModel } from './WechatRoundModel';

/** What the reader does next: answers, says their line, or talks with somebody about all this. */
export const FreelyChatWidget = observer(({ model, nudges }: { model: WechatRoundModel; nudges: number }) => {
  const { freelyChatItemList, chatCharacterList } = model;
  // Without characters the button turns pale but can still be tapped, and then says why no talk
  // begins.
  const canTalk = chatCharacterList.length > 0;
  // `nudges` is also the key of the lines, so each new count mounts them afresh and their entrance
  // can play again. At 0 they wear 'story-new', from 1 on 'story-nudged'.
  return (
    <div className="safe-bottom shrink-0 px-14 pt-6">
      {freelyChatItemList.length > 0 && (
        <div key={nudges} className={`flex flex-col gap-10 pb-12 ${nudges ? 'story-nudged' : 'story-new'}`}>
          {freelyChatItemList.map(text => (
            <Tap
              key={text}
              rapid
              className="w-full rounded-16 bg-white px-18 py-12 text-start font-medium text-14 text-black leading-21 shadow-lg"
              onClick={() => model.say(text)}
            >
              <span className="as-written line-clamp-3">{text}</span>
            </Tap>
          ))}
        </div>
      )}
      <Tap
        className={`mx-auto mb-10 flex h-44 items-center gap-8 rounded-22 bg-[#0006] px-18 text-13 text-white ${canTalk ? '' : 'opacity-40'}`}
        onClick={() => (canTalk ? model.startTalk() : toast(S.NoCharactersToChatWith))}
      >
        <PencilLine className="size-16" />
        {S.TypeYourWords}
      </Tap>
    </div>
  );
});
