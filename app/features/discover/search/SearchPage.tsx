/*
 * Shows the search field and, below it, one of three views: results, a failure with a retry, or
 * suggestions. The model holds all the state, and the page turns typing, Enter, the button and
 * tapped keywords into calls of type() and search(). Typing searches by itself after a short rest,
 * while the other ways search at once and also put the keyboard away.
 */
import { Search } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { BackButton, EmptyView, PagedView, TabPages, Tabs, Tap, TextField, TKLoadingFailScreen } from '#/kit';
import { NoFinds } from '#/kit/signs/EmptySigns';
import { nav, type PageProps, useModel } from '#/nav';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import { SearchModel, type SearchTabType } from './SearchModel';
import { SearchPageFirstView } from './SearchPageFirstView';
import { SearchResultItemViewAuthor } from './SearchResultItemViewAuthor';
import { SearchResultItemViewBook } from './SearchResultItemViewBook';
import { ResultPlaceholder, SearchResultItemViewStory } from './SearchResultItemViewStory';

/**
 * The key is the kind of tab, so a new kind needs a row here as well as a title in Results.
 */
const rows = {
  character: SearchResultItemViewStory,
  author: SearchResultItemViewAuthor,
  book: SearchResultItemViewBook,
};

/**
 * Taking the focus from the field is what closes the on-screen keyboard.
 */
const hideKeyboard = () => (document.activeElement as HTMLElement | null)?.blur();

/** Finds people, whoever made them, and what there is to read. */
export default observer(function SearchPage({ param }: PageProps<SearchTabType>) {
  // The report sits in the factory, so it goes with the making of the model and not with each
  // render.
  const model = useModel(() => {
    SensorsUtil.reportEvent('SearchFunction', { client: '谷歌' });
    return new SearchModel(param);
  });
  // Without `text` the model searches for what stands in the field. The button calls this through
  // an arrow function, as its click event would otherwise arrive as the text.
  const search = (text?: string) => {
    model.search(text);
    // search() sets searchText before it returns, so it can be read here. It is empty when there
    // was nothing to search for, and then the keyboard stays open for typing.
    if (model.searchText) hideKeyboard();
  };
  // Results come first in the choice: a failed load of the suggestions is not shown over a search.
  // Enter is ignored while an input method is composing, since there it confirms the word being
  // written.
  return (
    <div data-theme="dark" className="safe-top flex h-full flex-col bg-page text-ink">
      <search className="flex shrink-0 items-center gap-4 ps-4 pe-14 pt-13 pb-10">
        <BackButton />
        <TextField
          autoFocus
          clearable
          enterKeyHint="search"
          maxLength={50}
          className="min-w-0 flex-1 [&>div]:h-38 [&>div]:rounded-19 [&>div]:ps-12 [&>div]:pe-10"
          icon={
            <Tap aria-hidden tabIndex={-1} className="finger -m-10 p-10 text-ink-faint" onClick={() => nav.back()}>
              <Search className="size-16" />
            </Tap>
          }
          placeholder={S.CharacterStoryCreator}
          aria-label={S.CharacterStoryCreator}
          value={model.typed}
          onChange={text => model.type(text)}
          onKeyDown={({ key, nativeEvent }) => key === 'Enter' && !nativeEvent.isComposing && search()}
        />
        <Tap rapid className="-my-4 ps-10 py-12 text-14 font-medium" onClick={() => search()}>
          {S.Search}
        </Tap>
      </search>
      {model.searchText ? (
        <Results model={model} />
      ) : model.hasFailed ? (
        <TKLoadingFailScreen onRetry={() => model.load()} />
      ) : (
        <SearchPageFirstView start={model.start} onKeywordTap={search} onScroll={hideKeyboard} />
      )}
    </div>
  );
});

const Results = observer(({ model }: { model: SearchModel }) => {
  // Has a title for each kind, though model.tabs leaves out 'book' when neither books nor stories
  // can be opened.
  const titles = { character: S.melvoCharacter, author: S.Author, book: S.novel };
  const kinds = {
    tabs: model.tabs.map(id => ({ id, title: titles[id] })),
    chosen: model.tab,
    // Changes the tab and starts no search. A new search has already emptied the lists of the
    // other kinds, and a list asks with the current searchText whenever it loads.
    onChoose: (kind: SearchTabType) => {
      model.tab = kind;
    },
  };
  return (
    <>
      <Tabs {...kinds} className="px-2 text-white/70 [&>button]:aria-selected:text-white" />
      <TabPages {...kinds}>
        {kind => {
          const Row = rows[kind];
          return (
            <PagedView
              list={model.results[kind]}
              className="gap-12 px-14 pt-8 pb-14"
              placeholder={<ResultPlaceholder />}
              empty={<EmptyView sign={<NoFinds />} />}
            >
              {found => <Row key={found.objectId} found={found} search={model.searchText} />}
            </PagedView>
          );
        }}
      </TabPages>
    </>
  );
});
