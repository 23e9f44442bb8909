/*
 * Shows one drama as a pager of full-height episodes, with the title bar and the side buttons in a
 * layer above it. The model's currentIndex ties it together: a swipe writes it through
 * onPageChanged, while the sheet, the end of a film or the answer of the service change it in the
 * model, and the pager then scrolls after it. Until there are episodes, a cover with a spinner, a
 * failure or an empty view stands in their place. Beside that, the page tells the model when it is
 * out of sight, which pauses the film.
 */
import { Bookmark, LayoutGrid, MessageCircle } from 'lucide-react';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { AppLifeCycleEvent } from '#/device';
import { EventBusUtils } from '#/events';
import { BackButton, EmptyView, Picture, Spinner, Tap, TKLoadingFailScreen } from '#/kit';
import { nav, type PageProps, useLayer, useModel } from '#/nav';
import type { Somebody } from '#wire';
import './drama.css';
import { Guide } from './Guide';
import { SensorsUtil } from './reports';
import { ShortsDetailModel } from './ShortsDetailModel';
import { ShortsVideoItem } from './ShortsVideoItem';
import { showAnimeRoleList, showEpisodesSheet } from './sheets';
import { S } from './texts';

/** A drama, an episode a page. */
export default observer(function ShortsDetailPage({ param }: PageProps<Somebody>) {
  const model = useModel(() => {
    SensorsUtil.reportMelvoPageShow('Shorts_Detail_Page');
    // The constructor starts the loading itself when there is an id, so nothing here calls open().
    return new ShortsDetailModel(param);
  });
  useHeld(model);
  // Episodes may arrive before the detail does. The pager then begins at index 0 and jumps once
  // begin() has found the episode read last.
  const isReady = model.episodeList.length > 0;
  return (
    <div data-theme="dark" className="relative h-full overflow-clip bg-black text-white">
      {isReady ? <Episodes model={model} /> : <Opening model={model} />}
      <div className="drama-controls" data-away={(isReady && !model.showsControls) || undefined}>
        <DramaAppBar model={model} />
        {isReady && <Column model={model} />}
      </div>
      {isReady && model.info.characters.length > 0 && <Guide>{<ChatSign />}</Guide>}
    </div>
  );
});

/** It waits while something else is read, or nobody looks. */
function useHeld(model: ShortsDetailModel) {
  const layer = useLayer();
  useEffect(() => {
    const tell = () => {
      model.isHeld = document.hidden || nav.top !== layer;
    };
    // document.hidden is no observable, so the reaction on nav.top can't notice it; the life cycle
    // event makes tell() run for that. fireImmediately sets isHeld from the start.
    const stops = [reaction(() => nav.top, tell, { fireImmediately: true }), EventBusUtils.on(AppLifeCycleEvent, tell)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [model, layer]);
}

const Opening = observer(({ model: { dramaId, cover, hasFailed, refusal, open } }: { model: ShortsDetailModel }) => {
  // This has to come first: without an id open() never ran, so hasFailed stays false and the
  // spinner would turn for good.
  if (!dramaId) return <EmptyView />;
  // open is an arrow function in the model, so it keeps its this when taken out. It resets
  // hasFailed, which brings the spinner back.
  if (hasFailed) return <TKLoadingFailScreen message={refusal} onRetry={open} />;
  return (
    <>
      <Picture src={cover} className="size-full" />
      <Spinner className="absolute top-1/2 start-1/2 -m-20 size-40" />
    </>
  );
});

/** One below the other: a swipe leads to the next. */
const Episodes = observer(({ model }: { model: ShortsDetailModel }) => {
  const pager = useRef<HTMLDivElement>(null);
  const { currentIndex, episodeList } = model;
  useLayoutEffect(() => {
    const box = pager.current!;
    // After a swipe the box is already at the new page, and scrolling it again would cut the
    // movement short. Otherwise it jumps: index 3 at a height of 800 gives 2400.
    if (pageAt(box) !== currentIndex) box.scrollTo({ top: currentIndex * box.clientHeight, behavior: 'instant' });
  }, [currentIndex]);
  return (
    <div ref={pager} className="drama-pager" onScroll={event => model.onPageChanged(pageAt(event.currentTarget))}>
      {episodeList.map((episode, i) => (
        <section key={episode.episodeNumber} aria-label={`${S.EP}.${episode.episodeNumber}`} inert={i !== currentIndex}>
          {/* A browser has only so many players: one for this episode and one for each neighbour. */}
          {Math.abs(i - currentIndex) <= 1 && (
            <ShortsVideoItem model={model} episode={episode} isCurrent={i === currentIndex} />
          )}
        </section>
      ))}
    </div>
  );
});

/**
 * The page changes halfway: at a height of 800, a scrollTop of 390 is page 0 and 410 is page 1.
 * Without a height there is no usable number, and onPageChanged drops it because no episode has
 * that index.
 */
const pageAt = ({ scrollTop, clientHeight }: Element) => Math.round(scrollTop / clientHeight);

const DramaAppBar = observer(({ model: { dramaTitle, current } }: { model: ShortsDetailModel }) => (
  <header className="safe-top absolute inset-x-0 top-0 bg-linear-to-b from-black/50 to-transparent">
    <div className="flex h-52 items-center gap-4 px-6">
      <BackButton />
      <h1 className="drama-lit min-w-0 truncate font-medium text-18">{dramaTitle}</h1>
      {current && (
        <span className="drama-lit shrink-0 ps-4 font-medium text-18">
          {S.EP}.{current.episodeNumber}
        </span>
      )}
    </div>
  </header>
));

const Column = observer(({ model }: { model: ShortsDetailModel }) => (
  <div className="drama-column">
    <Control
      label={model.info.collectCount}
      name={S.Collect}
      isPressed={model.isCollected}
      icon={<Bookmark className={model.isCollected ? 'fill-main text-main' : 'fill-white/25'} />}
      onTap={model.collectOnTap}
    />
    <Control label={S.episodes} icon={<LayoutGrid />} onTap={() => showEpisodesSheet(model)} />
    <Control label={S.Chat} icon={<MessageCircle />} onTap={() => showAnimeRoleList(model.info.characters)} />
  </div>
));

interface ControlProps {
  label: string;
  /** What it does, where the label doesn't say so. */
  name?: string;
  /**
   * Left undefined, it keeps aria-pressed away, and the control is a plain button instead of a
   * switch.
   */
  isPressed?: boolean;
  icon: ReactNode;
  onTap: () => unknown;
}

const Control = ({ label, name, isPressed, icon, onTap }: ControlProps) => (
  <Tap className="drama-control" aria-label={name && `${name} ${label}`} aria-pressed={isPressed} onClick={onTap}>
    {icon}
    <span>{label}</span>
  </Tap>
);

/**
 * Looks like the chat control but is a mere span, so it does nothing by itself when tapped.
 */
const ChatSign = () => (
  <span className="drama-control">
    <MessageCircle />
    <span>{S.Chat}</span>
  </span>
);
