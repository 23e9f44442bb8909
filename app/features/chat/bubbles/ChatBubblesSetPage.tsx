/*
 * Shows two sample bubbles before the partner's picture and, below them, a tab for each side, the
 * tiles of all styles and one button. Tabs and tiles only change what the model holds as tried on,
 * and the samples follow it. The button alone leads to sureUse, which may buy a style or open a
 * link first. What is in use comes from the shared manager, so the tile's badge moves once a use
 * has succeeded.
 */
import { observer } from 'mobx-react-lite';
import { BackButton, Button, Coin, PagedView, Picture, Shimmer, Tap } from '#/kit';
import { ChatBubble, ChatText, VoiceChip } from '#/kit/lines';
import { type PageProps, useModel } from '#/nav';
import type { Partner } from '../Partner';
import { S } from '../texts';
import { type Bubble, ChatBubblesSetModel, type Side } from './ChatBubblesSetModel';
import { userChatBubbleManager } from './UserChatBubbleManager';

/** The bubbles of both sides, tried on before the partner's picture. */
const ChatBubblesSetPage = observer(({ param: partner }: PageProps<Partner>) => {
  const model = useModel(() => new ChatBubblesSetModel());
  // Nothing is selected until the list has arrived and holds the tried id, and the button stays
  // disabled for so long. Its label may still say that the style is in use, since that compares
  // ids and needs no list.
  const { selected, tried } = model;
  // The tabs are named by where the bubbles stand, and a right-to-left page mirrors them: there
  // the character's tab reads Right and the user's reads Left.
  const [roleSide, mySide] = document.dir === 'rtl' ? [S.Right, S.Left] : [S.Left, S.Right];
  return (
    <div className="relative flex h-full flex-col">
      <h1 className="sr-only">{S.ChatBubbles}</h1>
      <Picture src={partner.background ?? partner.picture} position="top" className="absolute! inset-0" />
      <div className="absolute inset-x-0 top-0 h-144 bg-linear-to-b from-[#000b] to-transparent" />
      <div className="safe-top relative px-6 text-white">
        <div className="flex h-44 items-center">
          <BackButton />
        </div>
      </div>
      <div className="relative flex h-240 shrink-0 flex-col justify-end gap-16 px-14 pb-16" inert>
        <ChatBubble bubbleId={tried.role} className="min-w-130">
          <VoiceChip onTap={() => {}} />
          <ChatText text={S.BubbleBuyRoleTextEx} />
        </ChatBubble>
        <ChatBubble isMine bubbleId={tried.my} className="self-end">
          <ChatText text={S.Hello} />
        </ChatBubble>
      </div>
      <section className="relative flex min-h-0 flex-1 flex-col rounded-t-16 bg-page">
        <div className="mx-auto my-12 flex rounded-18 bg-fill">
          <SideTab model={model} side="role" title={roleSide} />
          <SideTab model={model} side="my" title={mySide} />
        </div>
        <div className="min-h-0 flex-1 overflow-y-auto overscroll-contain">
          <PagedView
            list={model.bubbles}
            columns={3}
            className="gap-8 px-14 pb-12"
            placeholder={<Shimmer className="h-128 rounded-12" />}
          >
            {bubble => <Tile key={bubble.id} model={model} bubble={bubble} />}
          </PagedView>
        </div>
        <footer className="safe-bottom shrink-0">
          <div className="px-14 py-10">
            <Button className="w-full" disabled={!selected} dimmed={model.isInUse} onClick={() => model.sureUse()}>
              {model.isInUse ? S.InUseChatBubble : selected ? (actions[selected.bubbleType] ?? use)() : S.UseChatBubble}
            </Button>
          </div>
        </footer>
      </section>
    </div>
  );
});
/**
 * The default export is what openChatBubbles gets from its lazy import.
 */
export default ChatBubblesSetPage;

const use = () => S.UseChatBubble;
/**
 * Keyed by bubbleType, with the numbers that the model's sale has for coins and event; the two
 * must change together. Any other type, 5 among them, gets the plain label of use.
 */
const actions: Record<number, () => string> = { 3: () => S.Buy, 6: () => S.activityChatBubble };

const SideTab = observer(({ model, side, title }: { model: ChatBubblesSetModel; side: Side; title: string }) => (
  <Tap
    rapid
    aria-pressed={side === model.side}
    className="finger h-36 min-w-110 rounded-18 px-16 text-14 text-ink-soft aria-pressed:bg-ink aria-pressed:font-medium aria-pressed:text-page"
    onClick={() => model.turnTo(side)}
  >
    {title}
  </Tap>
));

/**
 * The border marks what is tried on, the badge what is in use, and they may be on different tiles.
 * With style 1 in use, a tap on 2 moves the border there and leaves the badge on 1.
 */
const Tile = observer(({ model, bubble }: { model: ChatBubblesSetModel; bubble: Bubble }) => {
  const { side, tried } = model;
  // A style sold without a price shows 50, the same fallback that sureUse charges. Changed in one
  // place only, the tile would promise another price than the one asked.
  const { id, bubbleName, bubbleType, bubbleCoins } = bubble;
  // Read for the side that is turned to, so a change of tabs can move the badge to another tile.
  const isInUse = id === userChatBubbleManager.inUse[side];
  return (
    <Tap
      rapid
      aria-label={bubbleName}
      aria-pressed={id === tried[side]}
      className="relative flex h-128 w-full flex-col overflow-clip rounded-12 border-2 border-transparent bg-surface text-12 aria-pressed:border-main pink:bg-fill"
      onClick={() => model.select(id)}
    >
      <span className="grid min-h-0 flex-1 place-items-center">
        <ChatBubble isMine={side === 'my'} bubbleId={id} letters={12}>
          <span className="text-said">{S.Hello}</span>
        </ChatBubble>
      </span>
      <span className="flex h-36 items-center justify-center gap-3 bg-fill text-ink-soft">
        {bubbleType === 3 ? (
          <>
            <Coin className="size-16" />
            {bubbleCoins ?? 50}
          </>
        ) : bubbleType === 5 ? (
          S.Owned
        ) : bubbleType === 6 ? (
          S.ForEvent
        ) : (
          S.Free
        )}
      </span>
      {isInUse && (
        <span className="absolute start-4 top-4 rounded-4 bg-[#575757] px-4 text-10 leading-16 text-white">
          {S.InUseChatBubble}
        </span>
      )}
    </Tap>
  );
});
