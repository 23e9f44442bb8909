/*
 * Lists the settings in three cards: documents and blocked accounts, language and theme, and the
 * ways in and out of the account. It changes nothing itself; each row opens a page or a sheet.
 * What the rows show is read from the texts, the theme and the session while drawing, so that the
 * observer can follow them.
 */
import { Ban, FileText, Languages, LogIn, LogOut, Palette, ShieldCheck, UserX } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { openBlockedAccounts } from '#/features/people';
import { LoginSheet } from '#/features/sign-in';
import { appTheme, Page } from '#/kit';
import { page } from '#/nav';
import { userInfoManager } from '#/session';
import { languages, texts } from '#/texts';
import { openDocument } from './openSettings';
import { SettingCard, SettingItem } from './SettingList';
import { showLogoutSheet } from './showLogoutSheet';
import { S } from './texts';

/**
 * The import stands inside a function, so loading the settings doesn't load the pages behind them.
 */
const openLanguages = page(() => import('./LanguageSettingPage'));
const openThemes = page(() => import('./ThemeSettingPage'));
const openDeleteAccount = page(() => import('./DeleteAccountPage'));

/**
 * The openers are wrapped, so nothing that a tap hands over reaches them as a parameter;
 * showLogoutSheet takes none and goes in as it is. Login and logout have separate conditions, so
 * both rows can show at once, as can neither.
 */
const SettingPage = observer(() => (
  <Page title={S.melvoSettings}>
    <SettingCard>
      <SettingItem Icon={FileText} title={S.melvoTermsOfUse} onTap={() => openDocument('protocol')} />
      <SettingItem Icon={ShieldCheck} title={S.melvoPrivacyPolicy} onTap={() => openDocument('policy')} />
      <SettingItem Icon={Ban} title={S.melvoBlocked} onTap={() => openBlockedAccounts()} />
    </SettingCard>
    <SettingCard>
      <SettingItem
        Icon={Languages}
        title={S.melvolanguageSetting}
        value={languages.find(({ code }) => code === texts.code)?.name}
        onTap={() => openLanguages()}
      />
      <SettingItem
        Icon={Palette}
        title={S.theme}
        value={appTheme.title(appTheme.themeType)}
        onTap={() => openThemes()}
      />
    </SettingCard>
    <SettingCard>
      {userInfoManager.showLoginInSetting && (
        <SettingItem Icon={LogIn} pointing title={S.login} onTap={() => LoginSheet.show()} />
      )}
      {/* The account of this phone would come back by itself; a guest may leave. */}
      {!userInfoManager.isFreeLogin && (
        <SettingItem Icon={LogOut} pointing title={S.melvoLogOut} onTap={showLogoutSheet} />
      )}
      <SettingItem Icon={UserX} title={S.melvoDeleteAccount} onTap={() => openDeleteAccount()} />
    </SettingCard>
    <div className="safe-bottom h-32" />
  </Page>
));
export default SettingPage;
