/*
 * Puts the reading screen together around one WechatRoundModel: scenery at the back, the app bar
 * and the story above it, and a talk on top when one is open. The components keep hardly any state
 * of their own; they read the model as observers and answer taps by calling its methods, so a
 * change there redraws what depends on it. In the other direction, a hook tells the model when the
 * page is covered or hidden, which pauses its timers. The menu offers different actions to the
 * author and to other readers, and runs the chosen one from a table keyed by the menu ids.
 */
import {
  ChevronRight,
  EllipsisVertical,
  Flag,
  Lock,
  MessageSquareText,
  RotateCcw,
  Share2,
  ShieldBan,
  Trash2,
} from 'lucide-react';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type MouseEvent, useCallback, useEffect, useState } from 'react';
import { AppLifeCycleEvent } from '#/device';
import { EventBusUtils } from '#/events';
import { StoryTalk } from '#/features/chat';
import { openReaderReviews } from '#/features/comments';
import { block, report, showCreator } from '#/features/people';
import { share } from '#/features/share';
import {
  BackButton,
  Button,
  CommonCautionDialog,
  EmptyView,
  IconButton,
  openMenu,
  Shimmer,
  Tap,
  TKLoadingFailScreen,
} from '#/kit';
import { nav, type PageProps, useBack, useLayer, useModel } from '#/nav';
import type { StoryParam } from './openStory';
import { Scene } from './Scene';
import { StoryPlayItemWidget } from './StoryPlayItemWidget';
import { StoryPlayWidget } from './StoryPlayWidget';
import { S } from './texts';
import { WechatRoundModel } from './WechatRoundModel';

/** A story, lived round by round. */
export default observer(function WechatRoundPage({ param }: PageProps<StoryParam>) {
  const model = useModel(() => new WechatRoundModel(param));
  useHeld(model);
  // The model answers true when it has put something else before the reader, and false when they
  // may go. It empties its recommendations as it offers them, so they hold the reader back only
  // once.
  useBack(useCallback(() => model.staysOnLeaving(), [model]));
  const { talk } = model;
  // While a talk is open the story stays visible but is inert, so it takes neither taps nor focus.
  // Talk is keyed by the partner's id: choosing somebody else mounts a new one, which works out
  // its moment afresh.
  return (
    <div className="relative flex h-full flex-col overflow-clip bg-black text-white">
      <Scene picture={model.currentBgImage} cover={model.cover} />
      <div className="relative flex min-h-0 flex-1 flex-col" inert={talk !== undefined}>
        <StoryAppBar model={model} />
        {model.isReady ? <StoryPlayWidget model={model} /> : <Opening model={model} />}
      </div>
      {talk && <Talk key={talk.who.id} model={model} {...talk} />}
    </div>
  );
});

/** Above the talk stand the last lines before it. */
const LINES = 6;

const Talk = observer(({ model, round, who }: { model: WechatRoundModel } & NonNullable<WechatRoundModel['talk']>) => {
  // Worked out once per mount, so the same object is handed on at each redraw. The picture is
  // preferably one in which this partner spoke since the story last came to a new place.
  const [moment] = useState(() => ({
    storyId: model.storyId,
    indexId: round.indexId,
    background: model.pictureAt(round, who),
  }));
  // The end is exclusive, hence the 1. A round that isn't in the list gives 0, and then no lines
  // are shown.
  const until = model.itemList.findIndex(item => item.round === round) + 1;
  const lines = model.itemList.slice(Math.max(0, until - LINES), until);
  return (
    <StoryTalk
      moment={moment}
      who={who}
      people={model.speakersUntil(round)}
      onWho={next => model.startTalk(round, next)}
      onClose={model.endTalk}
      lines={
        <div className="px-14 text-white">
          {lines.map((item, i) => (
            <div key={item.round.indexId} className="story-row">
              <StoryPlayItemWidget model={model} item={item} before={lines[i - 1]?.round} after={lines[i + 1]?.round} />
            </div>
          ))}
        </div>
      }
    />
  );
});

/** The story waits while something else is read, or nobody looks. */
function useHeld(model: WechatRoundModel) {
  const layer = useLayer();
  useEffect(() => {
    // Looks at all three reasons anew each time, so one that ends doesn't wake the story while
    // another still lasts. Repeated calls do no harm, since hold ignores a value it already has.
    const tell = () => model.hold(document.hidden || nav.top !== layer || model.talk !== undefined);
    // Whether the document is hidden is nothing that MobX can observe, so the life cycle event has
    // to prompt that check. Firing immediately sets the right state on mount, before anything has
    // changed.
    const stops = [
      reaction(() => [nav.top, model.talk], tell, { fireImmediately: true }),
      EventBusUtils.on(AppLifeCycleEvent, tell),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [model, layer]);
}

/**
 * The refusal is checked first because the model sets hasFailed along with it, and a retry would
 * be offered for a story that can't be read. The model's open is an arrow function, so it still
 * works when taken out of the model like this.
 */
const Opening = observer(({ model: { hasFailed, refusal, open } }: { model: WechatRoundModel }) => {
  if (refusal)
    return (
      <div className="flex-1 bg-page/80 text-center text-ink">
        <EmptyView>{refusal}</EmptyView>
        <Button size="medium" className="min-w-128" onClick={() => nav.back()}>
          {S.Back}
        </Button>
      </div>
    );
  // Retrying resets hasFailed at once, which brings the placeholders below back while the story is
  // fetched again.
  if (hasFailed)
    return (
      <div className="flex-1 bg-page/80 text-ink">
        <TKLoadingFailScreen onRetry={open} />
      </div>
    );
  return (
    <div className="mt-auto flex flex-col items-center gap-10 px-30 pb-160">
      <Shimmer className="h-20 w-full rounded-4" />
      <Shimmer className="h-20 w-full rounded-4" />
      <Shimmer className="h-20 w-200 rounded-4" />
    </div>
  );
});

const StoryAppBar = observer(({ model }: { model: WechatRoundModel }) => {
  const { storyName, detail, isReady, isAuthor } = model;
  // Stays undefined until the detail has arrived, and for one's own story. The name is still shown
  // to the author then, but without the arrow, and a tap on it does nothing.
  const author = detail?.authorName && !isAuthor ? { id: detail.authorId, name: detail.authorName } : undefined;
  return (
    <header className="safe-top relative z-10 shrink-0">
      <div className="flex h-56 items-center gap-4 px-6">
        <BackButton />
        <Tap className="finger min-w-0 flex-1 text-start" onClick={() => author && showCreator(author)}>
          <h1 className="as-written truncate font-medium text-18 leading-24">{storyName}</h1>
          {detail?.authorName && (
            <span className="flex items-center gap-2 text-12 text-white/60 leading-16">
              <bdi className="truncate">@{detail.authorName}</bdi>
              {author && <ChevronRight className="size-12 rtl:-scale-x-100" />}
            </span>
          )}
        </Tap>
        {isReady && (
          <>
            <IconButton label={S.Share} onClick={() => shareStory(model)}>
              <Share2 className="size-20" />
            </IconButton>
            <IconButton label={S.melvomore} onClick={event => showMorePopupMenu(model, event)}>
              <EllipsisVertical className="size-22" />
            </IconButton>
          </>
        )}
      </div>
    </header>
  );
});

const shareStory = ({ storyId, storyName, detail }: WechatRoundModel) =>
  share({ title: storyName, text: detail?.abstract, link: `${location.origin}/story/${storyId}`, from: 'story' });

/**
 * The result is left open because some actions are synchronous and others return promises; the
 * menu simply awaits whatever comes.
 */
type Act = (model: WechatRoundModel) => unknown;

/**
 * Reads the model's getters once and renames them to the fields that reporting and blocking take.
 */
const named = ({ storyId: id, storyName: name, cover: picture }: WechatRoundModel) => ({ id, name, picture });

/** What a reader can do with a story, and whoever wrote it. */
const acts = {
  // Progress is cleared only after a confirmed warning; any falsy answer ends it here.
  restart: async model =>
    (await CommonCautionDialog.show({ message: S.melvoContinueToClearAllReadingRecords })) && model.redoProgress(),
  report: model => report(named(model)),
  block: model => block(named(model), 'story'),
  // The page is left only when the deletion succeeded. Otherwise the model has already shown the
  // message, and the reader stays.
  delete: async model => (await model.deleteMyWork()) && nav.back(),
  visibility: model => model.changeStoryStatus(),
  reviews: model => openReaderReviews({ id: model.storyId }),
} satisfies Record<string, Act>;

async function showMorePopupMenu(model: WechatRoundModel, { currentTarget }: MouseEvent) {
  // The const assertion keeps the id as the literal 'restart'; as a plain string it wouldn't fit
  // the menu's type, which admits only keys of acts.
  const restart = { id: 'restart', title: S.Restart, icon: <RotateCcw /> } as const;
  // Restart is missing where the whole story stands there at once, since resuming would just lay
  // out every round again. The visibility entry names the state it leads to, not the present one.
  const act = await openMenu<keyof typeof acts>(
    currentTarget,
    model.isAuthor
      ? [
          { id: 'delete', title: S.delete, icon: <Trash2 /> },
          { id: 'visibility', title: model.detail?.isPrivate ? S.melvoPublic : S.melvoPrivate, icon: <Lock /> },
          { id: 'reviews', title: S.melvoReaderReviews, icon: <MessageSquareText /> },
        ]
      : [
          ...(model.isWhole ? [] : [restart]),
          { id: 'report', title: S.melvoReport, icon: <Flag /> },
          { id: 'block', title: S.melvoBlock, icon: <ShieldBan /> },
        ],
  );
  // Nothing runs when the menu closes without a choice.
  if (act) await acts[act](model);
}
