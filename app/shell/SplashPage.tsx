import { observer } from 'mobx-react-lite';
import { connectivity } from '#/device';
import { TKLoadingFailScreen } from '#/kit';
import { SplashLogoWidget } from './SplashLogoWidget';

/** The logo stands while the account of this phone signs in; a retry when it could not. */
export const SplashPage = observer(({ showRetry, onRetry }: { showRetry: boolean; onRetry: () => Promise<void> }) => (
  <>
    <SplashLogoWidget />
    {(showRetry || !connectivity.online) && (
      <div data-theme="dark" className="absolute inset-0 z-10 bg-page text-ink">
        <TKLoadingFailScreen onRetry={onRetry} />
      </div>
    )}
  </>
));
