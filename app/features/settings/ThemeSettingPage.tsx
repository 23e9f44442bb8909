/*
 * Offers the themes as a group with a single choice. The mark follows appTheme itself, so there is
 * no second state to keep in step, and the page stays open after a tap.
 */
import { observer } from 'mobx-react-lite';
import { type AppThemeType, appTheme, Page, themeTypes } from '#/kit';
import { SensorsUtil } from '#/reports';
import { ChoiceRow } from './ChoiceRow';
import { S } from './texts';

const nameOf = (type: AppThemeType) => `AppThemeType.${type}`;

function choose(type: AppThemeType) {
  // Reported before the change, while appTheme still tells the theme that is being left.
  SensorsUtil.reportChangeTheme(nameOf(type), nameOf(appTheme.themeType), 'theme_setting_page');
  appTheme.updateTheme(type);
}

const ThemeSettingPage = observer(() => (
  <Page title={S.theme}>
    <div role="radiogroup" aria-label={S.theme} className="px-14">
      {themeTypes.map(type => (
        <ChoiceRow key={type} chosen={type === appTheme.themeType} onTap={() => choose(type)}>
          {appTheme.title(type)}
        </ChoiceRow>
      ))}
    </div>
  </Page>
));
export default ThemeSettingPage;
