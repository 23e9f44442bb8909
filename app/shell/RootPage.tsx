import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { LoginPage } from '#/features/sign-in';
import { quiet } from '#/kit';
import { part, useBack } from '#/nav';
import { userInfoManager } from '#/session';
import { LauncherPage } from './LauncherPage';
import { launcher } from './launcher';
import { RootModel } from './RootModel';
import { SplashLogoWidget } from './SplashLogoWidget';
import { SplashPage } from './SplashPage';

/** Fetched apart: whoever comes for the first time signs in before. */
const MainScreenPage = part(() => import('./MainScreenPage'));
const fetchMainScreen = () => MainScreenPage.preload().catch(() => {}); // the page itself says when it can't be had

/** Has all that the first frame shows. */
export async function prepareRootPage() {
  if (userInfoManager.isLogin) await Promise.all([fetchMainScreen(), launcher.prepare()]);
}

/** The first page: decides what a user sees when the app opens. */
export const RootPage = observer(() => {
  const [root] = useState(() => new RootModel());
  return (
    <>
      <Body root={root} />
      {root.showLaunch && <LauncherPage onDismiss={() => root.endLaunch()} />}
    </>
  );
});

const Body = observer(({ root }: { root: RootModel }) => {
  const { userInfoModel, isLogin, isFreeLogin } = userInfoManager;
  // Another user gets pages of their own.
  if (isLogin) return <MainScreenPage key={userInfoModel.uid} />;
  return <Entrance root={root} isFreeLogin={isFreeLogin} />;
});

const Entrance = observer(({ root, isFreeLogin }: { root: RootModel; isFreeLogin: boolean }) => {
  const [staysOnBack] = useState(() => () => root.staysOnBack());
  useBack(staysOnBack);
  useEffect(fetchAhead, []);
  if (isFreeLogin) return <SplashPage showRetry={root.freeLoginFailed} onRetry={() => root.tryLoginFree()} />;
  return (
    <>
      <LoginPage showFreeLogin={root.showFreeLoginEntry} />
      {!root.logoShown && <SplashLogoWidget onDismiss={() => root.splashOnDismiss()} />}
    </>
  );
});

/** While the user looks around, or with their first tap. */
function fetchAhead() {
  addEventListener('click', fetchMainScreen, { capture: true, once: true });
  void quiet().then(fetchMainScreen);
}
