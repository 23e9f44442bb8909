import { type ReactNode, useRef, useState } from 'react';
import { draggable } from '#/nav';
import { S } from '#/texts';
import { MelvoLoop } from '../look/MelvoLoop';
import { scrollerOf } from './scrollerOf';
import './pull-to-refresh.css';

/** How far the content is pulled down to be fetched anew, and stays down meanwhile, in pixels. */
const BAND = 64;
/** The finger goes further than the content. */
const pulledBy = (y: number) => Math.max(0, y) * 0.6;
/** How long a failure can be read. */
const READ_MS = 1500;

type Stage = 'rest' | 'pulled' | 'working' | 'failed';

interface PullToRefreshProps {
  /** Answers false when it failed. */
  onRefresh: () => Promise<boolean>;
  children: ReactNode;
}

/** The content of something that scrolls: pulled down at its top by the whole band and let go, it is fetched anew. */
export function PullToRefresh({ onRefresh, children }: PullToRefreshProps) {
  const refresh = useRef(onRefresh);
  refresh.current = onRefresh;
  const [stage, setStage] = useState<Stage>('rest');

  const [pullable] = useState(() =>
    draggable(content => {
      let working = false;
      const show = (now: Stage, pulled: number) => {
        setStage(now);
        content.style.setProperty('--pulled', String(pulled));
      };
      const run = async () => {
        working = true;
        show('working', BAND);
        if (!(await refresh.current())) {
          show('failed', BAND);
          await new Promise(resolve => setTimeout(resolve, READ_MS));
        }
        working = false;
        show('rest', 0);
      };
      return {
        takes: ({ x, y }) => !working && y > Math.abs(x) && (scrollerOf(content)?.scrollTop ?? 0) <= 0,
        move: ({ y }) => show('pulled', pulledBy(y)),
        end: ({ y }) => (pulledBy(y) < BAND ? show('rest', 0) : void run()),
      };
    }),
  );

  return (
    <div ref={pullable} className="pull" data-stage={stage}>
      <div className="pull-sign" role="status">
        {stage === 'failed' && <span className="text-12 text-ink-soft">{S.NetworkConnectionFailure}</span>}
        {stage === 'working' && <MelvoLoop className="w-36" />}
        {stage === 'pulled' && <MelvoLoop className="w-36" drawn={`min(1, var(--pulled) / ${BAND})`} />}
      </div>
      <div className="pull-content">{children}</div>
    </div>
  );
}
