/*
 * Shows a novel as one long scroll of pages that grows at both ends. The BookReadProvider holds
 * the state: while its `pageList` is empty, `Opening` shows the wait or the failure, and
 * afterwards `Pages` draws what is there. An `Edge` at the top and another at the end call the
 * model to load more, which changes `pageList` and so redraws the pages. A locked page or one with
 * choices stops this at the end until the reader acts.
 */
import { List, Lock } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { openChat } from '#/features/chat';
import {
  AppBar,
  Avatar,
  Button,
  EmptyView,
  IconButton,
  Picture,
  Shimmer,
  Spinner,
  Tap,
  TKLoadingFailScreen,
} from '#/kit';
import { type PageProps, useModel } from '#/nav';
import type { BookDetailModel, Somebody } from '#wire';
import { BookChapterUnlockWidget } from './BookChapterUnlockWidget';
import { BookReadProvider, type LoadedPage } from './BookReadProvider';
import { Document } from './Document';
import './novel.css';
import { SensorsUtil } from './reports';
import { showChapterSheet } from './showChapterSheet';
import { S } from './texts';
import { useReading } from './useReading';
import { writtenIn } from './writtenIn';

/** A novel, from where its reader left it. */
export default observer(function BookReadPage({ param }: PageProps<Somebody>) {
  // The report stands in the factory, so it goes out when the model is made and not at each
  // render.
  const model = useModel(() => {
    SensorsUtil.reportMelvoPageShow('Book_Read_Page');
    return new BookReadProvider(param);
  });
  // `Pages` may be drawn only with at least one page: `End` takes the last one without checking.
  const isReady = model.pageList.length > 0;
  return (
    <div className="flex h-full flex-col">
      <AppBar
        title={<span className="text-16">{model.detailModel?.title ?? param.name}</span>}
        end={
          isReady && (
            <IconButton label={S.bookChapters} onClick={() => showChapterSheet(model)}>
              <List className="size-22" />
            </IconButton>
          )
        }
      />
      {isReady ? <Pages model={model} /> : <Opening model={model} />}
    </div>
  );
});

/**
 * The order counts: without an id there is nothing to open and so nothing to retry. `open` is
 * taken off the model here and called without it, so it has to work without `this`.
 */
const Opening = observer(({ model: { indexId, hasFailed, refusal, open } }: { model: BookReadProvider }) => {
  if (!indexId) return <EmptyView />;
  if (hasFailed) return <TKLoadingFailScreen message={refusal} onRetry={open} />;
  // Bars 4 and 8 of the ten are short, like the last lines of paragraphs.
  return (
    <div className="flex flex-col gap-20 px-24 pt-24">
      {[1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map(i => (
        <Shimmer key={i} className={`h-20 rounded-6 ${i % 4 ? 'w-full' : 'w-200'}`} />
      ))}
    </div>
  );
});

/**
 * Tapping a choice, unlocking and loading all go through the model; what they change comes back
 * through `pageList`.
 */
const Pages = observer(({ model }: { model: BookReadProvider }) => {
  const box = useRef<HTMLElement>(null);
  useReading(model, box);
  // The scrolling box has to stay a `main` element: `Edge` looks for it by that name.
  return (
    <main ref={box} className="relative min-h-0 flex-1 overflow-y-auto overscroll-contain">
      <Edge model={model} onNear={model.loadPrevious} />
      {model.pageList.map(page => (
        <section key={page.page} data-page={page.page} aria-label={page.pageTitle}>
          {page.page === 1 && model.detailModel && <TitlePage book={model.detailModel} />}
          <header className="px-24 pt-48 pb-28 text-center">
            <p className="text-14 text-main leading-20">{page.page}</p>
            <h2 className="text-balance pt-4 font-semibold text-22 leading-30" dir="auto">
              {page.pageTitle}
            </h2>
          </header>
          {page.isAvailable ? <Text page={page} model={model} /> : <Locked model={model} />}
        </section>
      ))}
      <End model={model} />
    </main>
  );
});

/** What lies before the first chapter. */
const TitlePage = ({ book }: { book: BookDetailModel }) => (
  <div className="flex flex-col items-center px-24 pt-20 text-center">
    <Picture src={book.cover} position="top" className="aspect-[100/144] w-150 rounded-8 shadow-[0_8px_24px_#0004]" />
    <h1 className="text-balance pt-20 font-semibold text-24 leading-32" dir="auto">
      {book.title}
    </h1>
    <p className="pt-4 text-14 text-ink-soft leading-20">
      <bdi>{book.authorName}</bdi> · {book.readingTime}
    </p>
    <p className="text-pretty pt-16 text-14 text-ink-soft leading-22" dir="auto">
      {book.abstract}
    </p>
  </div>
);

/**
 * The `contentType` of a page whose html runs in a frame; the html of any other goes through
 * `Document`.
 */
const FILM = 1;

/**
 * Choices stand under the last page alone. With pages 1 and 2 there, 2 shows its buttons; once
 * `append` has added the chosen page, 2 is no longer last and they go. This isn't an observer and
 * follows the list because `Pages` redraws it, so a memo around it would leave the old buttons
 * standing.
 */
const Text = ({ page, model }: { page: LoadedPage; model: BookReadProvider }) => (
  <>
    {page.contentType === FILM ? (
      // A page of its own, which reaches neither the app nor what it knows.
      <iframe
        title={page.pageTitle}
        srcDoc={page.html}
        sandbox="allow-scripts"
        allow="autoplay"
        className="block h-[calc(var(--frame-height)-100*var(--pt))] w-full border-0 p-10"
      />
    ) : (
      <article className="novel-text selectable" lang={writtenIn(page.html)} dir="auto">
        <Document html={page.html} />
      </article>
    )}
    {page.characters.length > 0 && <BookCharacterSheet characters={page.characters} />}
    {model.pageList.at(-1) === page && page.options.length > 0 && (
      <div className="flex flex-col gap-15 px-20 pb-32">
        {page.options.map(({ page: number, pageTitle }) => (
          <Button key={number} kind="outline" onClick={() => model.append(number)}>
            {pageTitle}
          </Button>
        ))}
      </div>
    )}
  </>
);

/** Whom one has just read about, and can talk to. */
const BookCharacterSheet = ({ characters }: { characters: LoadedPage['characters'] }) => (
  <aside className="mx-24 mt-40 flex items-center gap-14 rounded-12 border border-line px-15 py-12">
    <h3 className="shrink-0 font-semibold text-14">{S.ChatWith}</h3>
    <div className="flex min-w-0 flex-1 gap-14 overflow-x-auto scrollbar-none">
      {characters.map(who => (
        <Tap
          key={who.id}
          aria-label={who.name}
          onClick={() => {
            SensorsUtil.reportNovelChatClick(who.id, who.name);
            return openChat(who);
          }}
        >
          <Avatar src={who.picture} className="size-44 rounded-12" />
        </Tap>
      ))}
    </div>
  </aside>
);

/**
 * Takes the place of the page's text. No `onUnlocked` is needed, as there is no dialog to close.
 */
const Locked = ({ model }: { model: BookReadProvider }) => (
  <div className="flex flex-col items-center gap-24 px-24 pb-48">
    <Lock className="size-32 text-ink-faint" strokeWidth={1.6} />
    <BookChapterUnlockWidget model={model} />
  </div>
);

/** What comes after the last page that is there. */
const End = observer(({ model }: { model: BookReadProvider }) => {
  // Safe from undefined, since this is drawn only when `pageList` has pages.
  const last = model.pageList.at(-1)!;
  // Here the reader has to unlock or choose first, so there is no spinner and no `Edge` that would
  // load by itself. This comes before the test for the end, so a locked last page doesn't say that
  // the novel is over.
  if (!last.isAvailable || last.options.length) return <div className="h-48" />;
  if (model.isWhole)
    return <p className="pt-48 pb-64 text-center font-medium text-16 text-ink-soft">{S.melvoTheEnd}</p>;
  // After a failure the button takes the spinner's place and calls the same `loadNext` as the edge
  // below it.
  return (
    // As high as the page: the last lines can stand at its top before the next ones are there.
    <div className="min-h-full pt-40 text-center">
      {model.nextFailed ? (
        <Button kind="quiet" size="medium" onClick={model.loadNext}>
          {S.NetworkRetry}
        </Button>
      ) : (
        <Spinner className="mx-auto" />
      )}
      <Edge model={model} onNear={model.loadNext} />
    </div>
  );
});

/** Fetches what lies beyond before the reader gets there. */
const Edge = observer(({ model: { pageList }, onNear }: { model: BookReadProvider; onNear: () => unknown }) => {
  // An almost invisible line that marks the spot to watch.
  const edge = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new page needs another look at what is near
  useEffect(() => {
    const root = edge.current!.closest('main');
    // The margin is 150% of the box's height above and below: in a box 600 high, the line counts
    // as near from 900 away. When several entries come at once, the last tells how things stand
    // now.
    const watch = new IntersectionObserver(seen => void (seen.at(-1)!.isIntersecting && onNear()), {
      root,
      rootMargin: '150%',
    });
    // A new observer reports once right away, even if nothing moves. So when a short page leaves
    // the line still near, the next one is fetched too; an old observer would stay silent, as
    // nothing had crossed its margin.
    watch.observe(edge.current!);
    // Runs before the next watch begins, so two never call `onNear` for the same line. The effect
    // starts again when `pageList` is another array or `onNear` another function, so a function
    // made anew at each render would restart it each time.
    return () => watch.disconnect();
  }, [pageList, onNear]);
  return <div ref={edge} className="h-1" />;
});
