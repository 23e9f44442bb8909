import { observer } from 'mobx-react-lite';
import { appTheme, Page } from '#/kit';
import { texts } from '#/texts';
import { openShowcase } from '.';

export default observer(function ShowcasePage() {
  return (
    <Page title="Melvo Theme">
      <div className="flex flex-col gap-12 p-16">
        <button
          type="button"
          className="pressable h-44 rounded-50 bg-main text-on-main"
          onClick={() => appTheme.updateTheme(appTheme.themeType === 'dark' ? 'pink' : 'dark')}
        >
          {appTheme.title(appTheme.themeType)}
        </button>
        <button
          type="button"
          className="pressable h-44 rounded-50 bg-fill"
          onClick={() => void texts.use(texts.code === 'ar' ? 'en' : 'ar')}
        >
          {texts.code}
        </button>
        <button type="button" className="pressable h-44 rounded-50 bg-fill" onClick={() => void openShowcase()}>
          Another page
        </button>
      </div>
    </Page>
  );
});
