import './kit/look.css';
import { createRoot } from 'react-dom/client';
import { pendingLink } from '#/features/links';
import { avoidKeyboard, NoticeLayer, TKLoadingFailScreen, toast } from '#/kit';
import { nav, Stack } from '#/nav';
import { onNotice } from '#/net';
import { reportCrashes, SensorManager } from '#/reports';
import { appConfig, userInfoManager } from '#/session';
import { startLanguage } from '#/texts';
import { RootPage } from './shell/RootPage';

reportCrashes();
// Before the first frame: the language, so that nothing shows in another one first.
startLanguage();
avoidKeyboard();
onNotice(text => toast(text));
const address = nav.start(<RootPage />);
// A page that breaks is caught by its place in the stack, and counted like any other error.
createRoot(document.getElementById('app')!, { onCaughtError: reportError }).render(
  <div className="frame">
    <Stack failed={TKLoadingFailScreen} />
    <NoticeLayer />
  </div>,
);
pendingLink.arrive(address);

// While the user already looks around: what the server says about the app and about them.
void appConfig.appConfigRequest();
void userInfoManager.refresh();

// What nobody waits for: the counting of events, and a copy of the app that opens without network.
setTimeout(() => {
  SensorManager.init(import.meta.env.VITE_COLLECTOR || `${location.origin}/sa?project=Melvo`).catch(console.error);
  if (import.meta.env.PROD) navigator.serviceWorker?.register('/serviceWorker.js').catch(console.error);
}, 3000);
