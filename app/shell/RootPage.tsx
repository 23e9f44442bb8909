import { observer } from 'mobx-react-lite';
import { Suspense } from 'react';
import { LoginPage } from '#/features/sign-in';
import { userInfoManager } from '#/session';
import { MainScreenPage } from './MainScreenPage';

/** The first page: decides what a user sees when the app opens. */
export const RootPage = observer(() => (
  <Suspense>{userInfoManager.isLogin ? <MainScreenPage /> : <LoginPage showFreeLogin />}</Suspense>
));
