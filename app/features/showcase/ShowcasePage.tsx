import { ChevronDown } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AppBar, appTheme, Button, openMenu, Tabs, themeTypes } from '#/kit';
import { texts } from '#/texts';
import { openShowcase } from '.';
import { Buttons } from './Buttons';
import { Dialogs } from './Dialogs';
import { Fields } from './Fields';
import { Lists } from './Lists';
import { Look } from './Look';
import { Notices } from './Notices';
import { Phone } from './Phone';
import { Pickers } from './Pickers';
import { Pictures } from './Pictures';
import { Sound } from './Sound';
import { States } from './States';

/** One tab each; a new section needs only its line here. */
const sections = { Buttons, Fields, Dialogs, Notices, Pictures, Lists, Pickers, States, Look, Sound, Phone };
type Section = keyof typeof sections;

const tabs = (Object.keys(sections) as Section[]).map(id => ({ id, title: id }));

const languages = {
  en: 'English',
  ar: 'العربية',
  es: 'Español',
  id: 'Indonesia',
  ja: '日本語',
  ko: '한국어',
  pt: 'Português',
  zh: '繁體中文',
};

export default observer(function ShowcasePage() {
  const [section, setSection] = useState<Section>('Buttons');
  const View = sections[section];
  return (
    <div className="flex h-full flex-col">
      <AppBar title="Melvo Theme" />
      <div className="flex items-center gap-8 px-16 py-8">
        {themeTypes.map(type => (
          <Button
            key={type}
            size="small"
            kind={type === appTheme.themeType ? 'main' : 'quiet'}
            onClick={() => appTheme.updateTheme(type)}
          >
            {appTheme.title(type)}
          </Button>
        ))}
        <Button
          size="small"
          kind="quiet"
          onClick={async event => {
            const items = Object.entries(languages).map(([id, title]) => ({ id, title }));
            const code = await openMenu(event.currentTarget, items);
            if (code) await texts.use(code);
          }}
        >
          {languages[texts.code as keyof typeof languages]}
          <ChevronDown className="ms-4 inline size-12" />
        </Button>
        <Button size="small" kind="outline" className="ms-auto" onClick={() => openShowcase()}>
          Another page
        </Button>
      </div>
      <Tabs tabs={tabs} chosen={section} onChoose={setSection} className="shrink-0 px-4" />
      <main
        key={section}
        className="safe-bottom flex min-h-0 flex-1 flex-col gap-24 overflow-y-auto overscroll-contain p-16"
      >
        <View />
      </main>
    </div>
  );
});
