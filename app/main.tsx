import './kit/look.css';
import { createRoot } from 'react-dom/client';
import { openTasks } from '#/features/coins';
import { pendingLink } from '#/features/links';
import { watchFilm } from '#/features/notices';
import { AbsentView, avoidKeyboard, NoticeLayer, quiet, toast } from '#/kit';
import { nav, Stack } from '#/nav';
import { onNotice } from '#/net';
import { reportCrashes, reportUse, SensorManager } from '#/reports';
import { appConfig, earnCoinsAt, userInfoManager } from '#/session';
import { startLanguage } from '#/texts';
import { prepareRootPage, RootPage } from './shell/RootPage';
import { reportScreens } from './shell/reportScreens';

reportCrashes();
reportUse();
// Before the first frame: the language, so that nothing shows in another one first.
startLanguage();
avoidKeyboard();
onNotice(text => toast(text));
earnCoinsAt(openTasks, watchFilm);
const address = nav.start(<RootPage />);
reportScreens();
void start();

/** A function of its own: pages fetched meanwhile need this file to have come to its end. */
async function start() {
  await Promise.all([prepareRootPage(), prepareLetters()]);
  // A page that breaks is caught by its place in the stack, and counted like any other error.
  createRoot(document.getElementById('app')!, { onCaughtError: reportError }).render(
    <div className="frame">
      <Stack absent={AbsentView} />
      <NoticeLayer />
    </div>,
  );
  pendingLink.arrive(address);
}

// While the user already looks around: what the server says about the app and about them. Whoever isn't signed in has a
// page that asks.
if (userInfoManager.isLogin) {
  void appConfig.appConfigRequest();
  void userInfoManager.refresh();
}

// What nobody waits for: the counting of events, and a copy of the app that opens without network.
setTimeout(async () => {
  await quiet();
  SensorManager.init(import.meta.env.VITE_COLLECTOR || `${location.origin}/sa?project=Melvo`).catch(console.error);
  if (import.meta.env.PROD) navigator.serviceWorker?.register('/serviceWorker.js').catch(console.error);
}, 3000);

/** The app's own letters come behind its code: on a slow network the first page shows in others, and changes. */
async function prepareLetters() {
  const weights = [400, 500, 600].map(weight => document.fonts.load(`${weight} 1em Poppins`));
  await Promise.race([Promise.allSettled(weights), new Promise(resolve => setTimeout(resolve, 100))]);
}
