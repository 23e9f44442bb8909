export { type AppThemeType, appTheme, themeTypes } from './AppTheme';
export { AppBar, Page } from './Page';
export { TKLoadingFailScreen } from './TKLoadingFailScreen';
