import { observer } from 'mobx-react-lite';
import { CircularProgressBar } from '../states/CircularProgressBar';
import { Shimmer } from '../states/Shimmer';
import { S } from './texts';

interface MakingViewProps {
  /** Such as a `Making`. */
  of: { readonly progress?: number };
  /** As large as what is being made. */
  className?: string;
}

/** Holds the place of what is being made, and tells how far it is. */
export const MakingView = observer(
  ({ of: { progress = 0 }, className = 'h-222 w-131 rounded-16' }: MakingViewProps) => (
    <div className={`relative grid place-items-center overflow-clip ${className}`}>
      <Shimmer className="absolute! inset-0" />
      <div className="relative flex flex-col items-center gap-8 text-12 text-ink-soft">
        <CircularProgressBar progress={progress / 100} className="size-60">
          <span className="font-medium text-14 text-ink" dir="ltr">
            {progress}%
          </span>
        </CircularProgressBar>
        {S.generating}
      </div>
    </div>
  ),
);
