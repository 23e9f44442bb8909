/*
 * Fills its parent with a sign, a message and a button that calls `onRetry`; it keeps no state, so
 * the caller has to replace it when loading succeeds.
 */
import { WifiOff } from 'lucide-react';
import { S } from '#/texts';

/** Stands in for what could not be loaded. */
export function TKLoadingFailScreen({ onRetry }: { onRetry: () => void }) {
  return (
    <div className="flex h-full flex-col items-center justify-center gap-20 px-24 text-center">
      <WifiOff className="size-48 text-ink-faint" strokeWidth={1.5} />
      <p className="text-12 text-ink-soft">{S.NetworkConnectionFailure}</p>
      <button
        type="button"
        className="pressable h-36 w-128 rounded-100 bg-main font-medium text-14 text-on-main"
        onClick={onRetry}
      >
        {S.NetworkRetry}
      </button>
    </div>
  );
}
