/*
 * Puts the showcase together: theme buttons and a language menu on top, then a search field, then
 * the sections. With an empty search a tab bar and its pages show one chosen section; with a
 * search term every section is mounted inside Sought, and rows such as Try drop out when their
 * name doesn't match. The theme and the language live in the shared appTheme and texts, while the
 * chosen tab and the search term are local to this page. The button for another page uses
 * openShowcase, which loads this module by a dynamic import and so causes no import cycle at
 * start.
 */
import { ChevronDown, Search } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AppBar, appTheme, Button, openMenu, TabPages, Tabs, TextField, themeTypes } from '#/kit';
import { languages, texts } from '#/texts';
import { Buttons } from './Buttons';
import { Dialogs } from './Dialogs';
import { Sought } from './Entry';
import { Fields } from './Fields';
import { Lists } from './Lists';
import { Look } from './Look';
import { Notices } from './Notices';
import { openShowcase } from './openShowcase';
import { Phone } from './Phone';
import { Pictures } from './Pictures';
import { Signs } from './Signs';
import { Sound } from './Sound';
import { States } from './States';
import { Talk } from './Talk';

/** One tab each; a new section needs only its line here. */
const sections = { Buttons, Fields, Dialogs, Notices, Pictures, Signs, Lists, States, Talk, Look, Sound, Phone };
/**
 * Derived from the object, so tab ids, titles and the lookup below can't drift apart: a renamed
 * section fails to compile where the old name is still used.
 */
type Section = keyof typeof sections;

/**
 * Object.keys is typed as string[], hence the cast. Tabs follow the order in which the sections
 * are written.
 */
const tabs = (Object.keys(sections) as Section[]).map(id => ({ id, title: id }));

/**
 * Adds Arabic to the languages in the menu, which lets a right-to-left layout be tried. `as const`
 * keeps the code a literal type.
 */
const spoken = [...languages, { code: 'ar' as const, name: 'العربية' }];

/** Every control under its name in the code, in both themes and all languages. */
export default observer(function ShowcasePage() {
  // Kept while a search is on, so clearing the field brings back the tab that was open before.
  const [section, setSection] = useState<Section>('Buttons');
  const [sought, setSought] = useState('');
  // Tabs and TabPages get the same three props. Sharing one state keeps bar and page in step,
  // whichever of the two calls onChoose.
  const all = { tabs, chosen: section, onChoose: setSection };
  return (
    <div className="flex h-full flex-col">
      <AppBar
        title="Melvo Theme"
        end={
          <Button size="small" kind="quiet" onClick={() => openShowcase()}>
            Another page
          </Button>
        }
      />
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
          className="ms-auto"
          onClick={async event => {
            // currentTarget is read before the await, while the event is still being handled;
            // React clears it afterwards. The menu needs the button as the place to open from.
            const code = await openMenu(
              event.currentTarget,
              spoken.map(({ code, name }) => ({ id: code, title: name })),
            );
            // Without a choice the language stays as it is.
            if (code) await texts.use(code);
          }}
        >
          {spoken.find(({ code }) => code === texts.code)?.name}
          <ChevronDown className="ms-4 inline size-12" />
        </Button>
      </div>
      <TextField
        value={sought}
        onChange={setSought}
        clearable
        placeholder="Button, openSheet, Picture …"
        icon={<Search className="size-18 text-ink-faint" />}
        className="px-16 pb-4"
      />
      <main className="flex min-h-0 flex-1 flex-col">
        {sought ? (
          <div className="safe-bottom flex flex-col gap-24 overflow-y-auto overscroll-contain p-16">
            <Sought value={sought}>
              {Object.entries(sections).map(([id, View]) => (
                <View key={id} />
              ))}
            </Sought>
          </div>
        ) : (
          <>
            <Tabs {...all} className="px-4" />
            <TabPages {...all} className="safe-bottom flex flex-col gap-24 p-16">
              {id => {
                // JSX can't look up a component by a computed key, so it goes into a variable
                // first. The capital matters: a lower-case tag would be taken for an HTML element.
                const View = sections[id];
                return <View />;
              }}
            </TabPages>
          </>
        )}
      </main>
    </div>
  );
});
