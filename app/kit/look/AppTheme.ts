import { action, observableRef } from 'mobx';
import { CSpUtil } from '#/device';
import { S } from '#/texts';

export const themeTypes = ['dark', 'pink'] as const;
/** `dark`, or `pink`, the light look. */
export type AppThemeType = (typeof themeTypes)[number];

const KEY = 'AppThemeType';

/** The look of the whole app. The colours of each role stand in look.css. */
class AppTheme {
  @observableRef accessor themeType: AppThemeType = 'dark';

  constructor() {
    this.apply(themeTypes.find(type => type === CSpUtil.getString(KEY)) ?? 'dark');
  }

  updateTheme(type: AppThemeType) {
    if (type === this.themeType) return;
    CSpUtil.setString(KEY, type);
    this.apply(type);
  }

  title(type: AppThemeType) {
    return type === 'pink' ? S.themePink : S.themeDark;
  }

  @action private apply(type: AppThemeType) {
    this.themeType = type;
    document.documentElement.dataset.theme = type;
    const bar = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
    if (bar) bar.content = type === 'pink' ? '#f3f6f9' : '#000000';
  }
}

export const appTheme = new AppTheme();
