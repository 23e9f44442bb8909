import { observer } from 'mobx-react-lite';
import { HomeReloadTabsEvent, MessagePageRefreshEvent } from '#/events';
import { Page } from '#/kit';
import type { PageProps } from '#/nav';
import { chooseLanguage, type Language, languages, loadFonts, texts } from '#/texts';
import { ChoiceRow } from './ChoiceRow';

/** The same in every language, for whoever is lost in one they can't read. */
const TITLE = 'APP Language';

void loadFonts();

const LanguageSettingPage = observer(({ close }: PageProps) => {
  const choose = (code: Language) => {
    chooseLanguage(code);
    // What the server writes comes in the new language too.
    new HomeReloadTabsEvent().fire();
    new MessagePageRefreshEvent().fire();
    close();
  };
  return (
    <Page title={TITLE}>
      <div role="radiogroup" aria-label={TITLE} className="px-14 pb-32">
        {languages.map(({ code, name }) => (
          <ChoiceRow key={code} chosen={code === texts.code} onTap={() => choose(code)}>
            {name}
          </ChoiceRow>
        ))}
      </div>
    </Page>
  );
});
export default LanguageSettingPage;
