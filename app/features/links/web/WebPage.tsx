/*
 * Draws what a WebPageModel knows: a bar with the title, then the page in a frame, or a notice in
 * the frame's place once the page has refused to be framed. The model finds out the address
 * asynchronously, so the frame appears when `address` is no longer empty. The frame's load event
 * goes back to the model through `arrived`, which ends the loading bar.
 */
import { ExternalLink, Globe, X } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { connectivity, openOutside } from '#/device';
import { AppBar, Button, IconButton, TKLoadingFailScreen } from '#/kit';
import { type PageProps, useModel } from '#/nav';
import { S } from '../texts';
import { WebPageModel } from './WebPageModel';

/**
 * With `allow-same-origin` a page keeps its real origin; without it `isOwn` would turn down every
 * message from it. `allow-top-navigation` is left out, so a link aimed at `_top` doesn't replace
 * the app.
 */
const MAY = 'allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox allow-downloads';

/** A web page inside the app, in a frame that can't reach out of it. */
const WebPage = observer(({ param, close }: PageProps<string>) => {
  const model = useModel(() => new WebPageModel(param));
  // On our own pages "?fullPage=true" makes `fills` "fullPage": no bar, but a floating button to
  // close. "?fullpage=true" gives "fullpage": neither, so the page has to ask for
  // `appCloseWebview` itself.
  const { address, title, state, fills } = model;
  // Takes `page`, not `address`: for our own pages the latter carries the key and the
  // installation's id, which shouldn't end up in a browser's address bar.
  const openInBrowser = () => openOutside(model.page.href);
  const closing = (className = '') => (
    <IconButton label={S.Close} className={className} onClick={() => close()}>
      <X className="size-24" />
    </IconButton>
  );
  return (
    <div className="flex h-full flex-col">
      {!fills && (
        <AppBar
          title={title}
          back={closing()}
          end={
            <IconButton label={S.openInBrowser} onClick={openInBrowser}>
              <ExternalLink className="size-20" />
            </IconButton>
          }
        />
      )}
      <main className="relative min-h-0 flex-1">
        {state === 'refused' ? (
          <Refused model={model} onOpen={openInBrowser} />
        ) : (
          address && (
            <iframe
              ref={frame => {
                // React passes null when the frame goes, for example after a refusal. `hear` and
                // `arrived` allow for that.
                model.frame = frame;
              }}
              src={address}
              title={title}
              sandbox={MAY}
              className="size-full bg-white"
              onLoad={() => model.arrived()}
            />
          )
        )}
        {state === 'loading' && (
          <span className="absolute start-0 top-0 h-2 w-4/5 bg-main transition-[width] duration-[8s] ease-out starting:w-0" />
        )}
        {fills === 'fullPage' && closing('safe-top absolute start-8 top-8 bg-[#0006] text-white')}
      </main>
    </div>
  );
});
export default WebPage;

/**
 * A lost connection makes the probe fail as well, so a refusal while offline is shown as a failed
 * load. Retrying sets the state back to "loading", which brings the frame back and starts a new
 * probe.
 */
const Refused = observer(({ model, onOpen }: { model: WebPageModel; onOpen: () => void }) =>
  connectivity.online ? (
    <div className="flex h-full flex-col items-center justify-center gap-20 p-24 text-center">
      <Globe className="size-64 text-ink-faint" strokeWidth={1.2} />
      <p className="text-14 text-ink-soft">{S.showsOnlyOutside}</p>
      <Button size="medium" onClick={onOpen}>
        {S.openInBrowser}
      </Button>
    </div>
  ) : (
    <TKLoadingFailScreen onRetry={() => model.load()} />
  ),
);
