/*
 * Draws one round by its kind: narration and choices as plain text, the reader's own lines as
 * bubbles at the end side, and everybody else's with face, name and voice. The neighbours decide
 * the spacing, whether a face is repeated and whether a chosen answer is shown. Taps lead into the
 * model, the voices or a sheet about the speaker; nothing is kept here.
 */
import { MessageCircleMore } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Avatar, Picture, showImagePreview, Tap } from '#/kit';
import { ChatBubble, ChatText, VoiceChip } from '#/kit/lines';
import { showRoleInfoStoryDialog } from './RoleInfoStoryDialog';
import { isChoice, isMine, isNarration, type Round } from './RoundBusinessModel';
import type { Played, WechatRoundModel } from './WechatRoundModel';

interface ItemProps {
  model: WechatRoundModel;
  item: Played;
  /**
   * The neighbour in the whole list and not just among the rows drawn, so the oldest visible row
   * keeps its spacing when more are drawn above it.
   */
  before?: Round;
  after?: Round;
  /** It is about to be said. */
  isTyping?: boolean;
}

/**
 * Both must match: the same name under another type counts as somebody new.
 */
const isSameSpeaker = (one: Round, other?: Round) =>
  one.type === other?.type && one.wechatDetails.nickname === other.wechatDetails.nickname;

/** One round of the story, and what the reader answered to it. */
export const StoryPlayItemWidget = observer(
  ({ model, item: { round, chosen }, before, after, isTyping }: ItemProps) => {
    const { wechatDetails, isAd } = round;
    const isSame = isSameSpeaker(round, before);
    // Only the words are left out. The round stays in the list and is still the neighbour of those
    // around it.
    if (isAd) return null;
    // Choices are tested before the reader's own lines, so a round with options is drawn as told
    // text whatever its type is. Dots stand for the words while it is typed, and its picture waits
    // until then, too.
    return (
      <>
        {isNarration(round) || isChoice(round) ? (
          <p className={`story-told ${isSame ? 'pt-16' : 'pt-24'}`}>{isTyping ? <Dots /> : wechatDetails.text}</p>
        ) : isMine(round) ? (
          <Mine text={wechatDetails.text} isSame={isSame} />
        ) : (
          <Said model={model} round={round} isSame={isSame} isTyping={isTyping} />
        )}
        {wechatDetails.img && !isTyping && <Shown picture={model.businessModel!.getResourceUrl(wechatDetails.img)} />}
        {/* Where the answer has words of its own, they stand for it. */}
        {chosen && !(after && isMine(after)) && <Mine text={chosen} />}
      </>
    );
  },
);

/**
 * An answer that was chosen comes without isSame and so gets the wide gap of a new speaker.
 */
const Mine = ({ text, isSame }: { text: string; isSame?: boolean }) => (
  <div className={`flex justify-end ${isSame ? 'pt-6' : 'pt-20'}`}>
    <ChatBubble isMine className="story-new max-w-270!">
      <ChatText text={text} />
    </ChatBubble>
  </div>
);

const Shown = ({ picture }: { picture: string }) => (
  <Tap className="mt-12 block" onClick={() => showImagePreview([picture])}>
    <Picture src={picture} className="h-160 w-214 rounded-16" />
  </Tap>
);

/** What somebody says, with their face and name where they begin. */
const Said = observer(
  ({
    model,
    round,
    isSame,
    isTyping,
  }: {
    model: WechatRoundModel;
    round: Round;
    isSame: boolean;
    isTyping?: boolean;
  }) => {
    const { nickname, avatar, text } = round.wechatDetails;
    const { businessModel, voices } = model;
    // Undefined for a round without a name or with one that isn't among the story's people. Then a
    // tap on the face does nothing and the name is disabled, but the words are drawn all the same.
    const speaker = businessModel!.speakerOf(round);
    // Empty where the line has no sound, and then there is no chip.
    const voice = voices.of(round);
    // When somebody goes on speaking, the face is hidden and loses its height but keeps its width,
    // so the bubbles stay in line. All voices share one player; only the chip of the line that
    // plays is given it, or every chip would show the same progress.
    return (
      <div className={`flex gap-10 ${isSame ? 'pt-16' : 'pt-20'}`}>
        <Tap
          aria-label={nickname}
          className={`size-38 shrink-0 rounded-19 ${isSame ? 'invisible h-0' : ''}`}
          onClick={() => speaker && model.meet(speaker)}
        >
          <Avatar src={businessModel!.getResourceUrl(avatar)} className="size-38 rounded-19" />
        </Tap>
        <div className="min-w-0">
          {!isSame && <Name name={nickname} onTap={speaker && (() => showRoleInfoStoryDialog(model, speaker))} />}
          <ChatBubble className="max-w-270! min-w-60">
            {voice && !isTyping && (
              <VoiceChip
                onTap={() => voices.toggle(round)}
                player={voices.playingItem === round ? voices.player : undefined}
              />
            )}
            {isTyping ? <Dots /> : <ChatText text={text} />}
          </ChatBubble>
        </div>
      </div>
    );
  },
);

/** Somebody one can talk with has a sign beside their name, and tells about themselves on a tap. */
const Name = ({ name, onTap }: { name: string; onTap?: () => void }) => (
  <Tap
    disabled={!onTap}
    className="story-name mb-4 flex max-w-full items-center gap-4 text-12 leading-17"
    onClick={onTap}
  >
    <span className="truncate">{name}</span>
    {onTap && <MessageCircleMore className="size-13 shrink-0 drop-shadow-[0_0_2px_#000c]" />}
  </Tap>
);

/**
 * Each dot gets its place, 0 to 2, as a variable for the stylesheet.
 */
const Dots = () => (
  <span className="story-dots">
    {[0, 1, 2].map(i => (
      <i key={i} style={{ '--i': i }} />
    ))}
  </span>
);
