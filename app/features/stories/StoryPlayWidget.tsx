import { observer } from 'mobx-react-lite';
import { type MouseEvent, type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StoryEndBar } from './end/StoryEndBar';
import { StoryEndWidget } from './end/StoryEndWidget';
import { FreelyChatWidget } from './FreelyChatWidget';
import { StoryItemExtraWidget } from './StoryItemExtraWidget';
import { StoryPlayItemWidget } from './StoryPlayItemWidget';
import './story.css';
import { S } from './texts';
import type { WechatRoundModel } from './WechatRoundModel';

/** So many rounds are drawn at first, and so many more whenever the oldest of them comes into sight. */
const PAGE = 40;
/** A second tap so soon is the same one. */
const SAME_TAP = 200;
/** Whoever scrolls faster, in pixels a millisecond, isn't reading. */
const READING = 0.4;

/** The story as far as it was read, and what the reader does next. */
export const StoryPlayWidget = observer(({ model }: { model: WechatRoundModel }) => {
  const { itemList, coming, isFinished, isFirstOpen } = model;
  const page = useRef<HTMLDivElement>(null);
  const scroller = useRef<HTMLDivElement>(null);
  const [count, setCount] = useState(() => PAGE + model.unreadCount);
  const [nudges, setNudges] = useState(0);
  const [isAtEnd, setAtEnd] = useState(false);
  const lastTap = useRef(0);
  const lastScroll = useRef({ top: 0, time: 0 });
  const first = Math.max(0, itemList.length - count);
  const sentinel = useRest(scroller, () => setCount(count + PAGE), first);
  useLayoutEffect(() => {
    const box = scroller.current!;
    if (!model.isWhole) return;
    rowOf(box, model.inSight?.indexId)?.scrollIntoView({ block: 'center' });
    setAtEnd(box.scrollTop > -1 && box.scrollHeight > box.clientHeight);
  }, [model]);

  const onTap = (event: MouseEvent) => {
    if ((event.target as Element).closest('button, a, [role="slider"]')) return;
    if (event.timeStamp - lastTap.current < SAME_TAP) return;
    lastTap.current = event.timeStamp;
    scroller.current?.scrollTo({ top: 0 });
    if (!model.tapNextRound()) setNudges(nudges + 1);
  };

  const rows = coming ? [...itemList, { round: coming }] : itemList;
  return (
    <div ref={page} className="relative isolate flex min-h-0 flex-1 flex-col" onClick={onTap}>
      <div className="story-shade" />
      <div
        ref={scroller}
        className="story-scroller"
        // Below an end, the last lines can be read to the top.
        style={isFinished ? { '--face': '0px' } : undefined}
        onScroll={({ currentTarget, timeStamp: time }) => {
          page.current!.style.setProperty('--lifted', String(Math.max(0, -currentTarget.scrollTop)));
          const { scrollTop: top } = currentTarget;
          const before = lastScroll.current;
          lastScroll.current = { top, time };
          setAtEnd(top > -1);
          if (model.isWhole && Math.abs(top - before.top) <= READING * (time - before.time))
            model.look(inMiddle(currentTarget));
        }}
        onScrollEnd={({ currentTarget }) => model.isWhole && model.look(inMiddle(currentTarget))}
      >
        <div className="story-lines" aria-live="polite">
          <div ref={sentinel} />
          {rows.slice(first).map((item, i) => (
            <div key={item.round.indexId} className="story-row" data-round={item.round.indexId}>
              <StoryPlayItemWidget
                model={model}
                item={item}
                before={rows[first + i - 1]?.round}
                after={rows[first + i + 1]?.round}
                isTyping={item.round === coming}
              />
              <StoryItemExtraWidget model={model} item={item} />
            </div>
          ))}
          {isFinished && <StoryEndWidget model={model} />}
        </div>
      </div>
      {isFinished && !model.isWhole && <StoryEndBar model={model} />}
      {/* Of the whole story, the last lines stand alone. */}
      {(model.isWhole ? !isAtEnd : !isFinished) && <FreelyChatWidget model={model} nudges={nudges} />}
      {isFirstOpen && !model.isWhole && <Guide />}
    </div>
  );
});

/** Whatever comes below lifts the lines gently, and lets them down again; older rounds are drawn before one gets to them. */
function useRest(scroller: RefObject<HTMLDivElement | null>, onNearTop: () => void, first: number) {
  const sentinel = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const box = scroller.current!;
    const lines = box.firstElementChild as HTMLElement;
    let height = 0;
    let room = 0;
    const watcher = new ResizeObserver(() => {
      const risen = lines.offsetHeight - height + room - box.clientHeight;
      if (height && risen && Math.abs(risen) < box.clientHeight && box.scrollTop > -1)
        lines.animate([{ translate: `0 ${risen}px` }, { translate: '0 0' }], {
          duration: 260,
          easing: 'cubic-bezier(0.2, 0.8, 0.3, 1)',
        });
      height = lines.offsetHeight;
      room = box.clientHeight;
    });
    watcher.observe(lines);
    watcher.observe(box);
    return () => watcher.disconnect();
  }, [scroller]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: watching anew tells again when the top is still in sight
  useEffect(() => {
    const watcher = new IntersectionObserver(([seen]) => seen!.isIntersecting && onNearTop(), {
      root: scroller.current,
      rootMargin: '1200px 0px 0px',
    });
    if (first) watcher.observe(sentinel.current!);
    return () => watcher.disconnect();
  }, [scroller, first]);
  return sentinel;
}

const rowOf = (box: HTMLElement, indexId = '') => box.querySelector(`[data-round="${CSS.escape(indexId)}"]`);

/** Which round stands in the middle of the screen. */
function inMiddle(box: HTMLElement) {
  const { left, top, width, height } = box.getBoundingClientRect();
  const found = document.elementFromPoint(left + width / 2, top + height * 0.6);
  return found?.closest<HTMLElement>('.story-row')?.dataset.round ?? '';
}

const Guide = () => (
  <div className="pointer-events-none absolute inset-x-0 top-1/3 flex flex-col items-center gap-28 text-center">
    <span className="story-guide relative size-72">
      {[0, 1, 2].map(i => (
        <i key={i} style={{ '--i': i }} />
      ))}
    </span>
    <p className="font-medium text-16 text-white/90">{S.melvoClickAnywhereToContinue}</p>
  </div>
);
