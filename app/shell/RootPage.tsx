import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LoginPage } from '#/features/sign-in';
import { useBack } from '#/nav';
import { userInfoManager } from '#/session';
import { LauncherPage } from './LauncherPage';
import { MainScreenPage } from './MainScreenPage';
import { RootModel } from './RootModel';
import { SplashLogoWidget } from './SplashLogoWidget';
import { SplashPage } from './SplashPage';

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
  if (isFreeLogin) return <SplashPage showRetry={root.freeLoginFailed} onRetry={() => root.tryLoginFree()} />;
  return (
    <>
      <LoginPage showFreeLogin={root.showFreeLoginEntry} />
      {!root.logoShown && <SplashLogoWidget onDismiss={() => root.splashOnDismiss()} />}
    </>
  );
});
