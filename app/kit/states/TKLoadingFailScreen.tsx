/*
 * Shows a drawing, a sentence and a retry button in the middle of the space it is given. It keeps
 * no state: whether it goes away after a retry is up to whoever renders it.
 */
import { S } from '#/texts';
import { Button } from '../buttons/Button';

interface TKLoadingFailScreenProps {
  /**
   * May return a promise, but the button neither waits for it nor uses its result.
   */
  onRetry: () => unknown;
  /** What the service says about it, if it said anything. */
  message?: string;
}

/** Stands in for what could not be loaded. */
export function TKLoadingFailScreen({ onRetry, message }: TKLoadingFailScreenProps) {
  // An empty message counts as none, and the general sentence about the network stands there.
  return (
    <div className="flex h-full flex-col items-center justify-center gap-20 p-24 text-center">
      <NoConnection />
      <p className="text-12 text-ink-soft">{message || S.NetworkConnectionFailure}</p>
      <Button size="medium" className="min-w-128" onClick={() => void onRetry()}>
        {S.NetworkRetry}
      </Button>
    </div>
  );
}

/**
 * The arcs leave a gap at the top, from 54 to 78, where the bolt stands between 61 and 71.
 */
function NoConnection() {
  return (
    <svg viewBox="0 0 132 112" className="w-132" aria-hidden>
      <ellipse cx="66" cy="104" rx="42" ry="5" fill="var(--fill)" />
      <g fill="none" strokeLinecap="round" strokeWidth="6">
        <path d="M24 36a60 60 0 0 1 30-15M78 21a60 60 0 0 1 30 15" stroke="var(--line)" />
        <path d="M36 50a43 43 0 0 1 14-9M82 41a43 43 0 0 1 14 9" stroke="var(--main)" opacity="0.5" />
      </g>
      <path
        d="m70 8-9 15h10l-9 15"
        fill="none"
        stroke="var(--main)"
        strokeWidth="4"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <path
        d="M66 48c-17 0-30 10-30 24 0 8 4 14 11 19-1 4-2 7-5 10 7-1 12-3 16-6l8 1c17 0 30-10 30-24S83 48 66 48Z"
        fill="var(--main)"
      />
      <g fill="none" stroke="var(--on-main)" strokeWidth="3" strokeLinecap="round">
        <path d="m52 66 6 4-6 4M80 66l-6 4 6 4M60 83q3-4 6 0t6 0" />
      </g>
    </svg>
  );
}
