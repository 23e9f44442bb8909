import { nav } from '#/nav';
import { AppBar } from '../pages/Page';
import { LoadingView } from './LoadingView';
import { TKLoadingFailScreen } from './TKLoadingFailScreen';
import './absent-view.css';

interface AbsentViewProps {
  /** A whole page: it can be left. */
  isPage?: boolean;
  /** Without it, there is still hope. */
  onRetry?: () => void;
}

/** Stands where something isn't yet whose code is on its way, or can't be had. */
export function AbsentView({ isPage, onRetry }: AbsentViewProps) {
  const view = onRetry ? <TKLoadingFailScreen onRetry={onRetry} /> : <LoadingView />;
  if (!isPage) return view;
  return (
    <div className="absent-page">
      <AppBar back={nav.live.length > 1 ? undefined : null} />
      <main className="min-h-0 flex-1">{view}</main>
    </div>
  );
}
