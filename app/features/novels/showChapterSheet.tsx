/*
 * Lets the reader pick a chapter from a sheet and takes them there. The sheet's close function
 * travels down as onTap, so a tapped row answers the awaited sheet with its chapter, and the rest
 * runs only after that. A locked chapter passes through the unlock dialog first; the jump then
 * replaces the pages on the screen instead of adding to them.
 */
import { Lock } from 'lucide-react';
import { useLayoutEffect, useRef } from 'react';
import { loading, openSheet, PagedView, Shimmer, Tap, toast } from '#/kit';
import type { BookChapterModel } from '#wire';
import { showUnlockDialog } from './BookChapterUnlockWidget';
import type { BookReadProvider } from './BookReadProvider';
import { SensorsUtil } from './reports';
import { S } from './texts';

/** All chapters; a tap goes there. */
export async function showChapterSheet(model: BookReadProvider) {
  const book = { id: model.indexId, name: model.detailModel?.title };
  SensorsUtil.reportBookClick('Book_Read_Page', 'chapter_list_click', book);
  SensorsUtil.reportMelvoPageShow('Book_Chapter_Dialog');
  const chosen = await openSheet<BookChapterModel>(close => <BookChapterSheet model={model} onTap={close} />, {
    title: S.bookChapters,
  });
  // A sheet that closes without a choice ends here, and so does a tap on the page being read;
  // neither is reported as a chapter click.
  if (!chosen || chosen.page === model.currentPage) return;
  SensorsUtil.reportBookClick('Book_Chapter_Dialog', 'chapter_click', book);
  // The chapter is judged as it was when tapped. A refusal in the dialog leaves the reader where
  // they were.
  if (!chosen.isAvailable && !(await showUnlockDialog(model))) return;
  if (!(await loading(model.jumpTo(chosen.page)))) toast(S.NetworkConnectionFailure);
}

function BookChapterSheet({ model, onTap }: { model: BookReadProvider; onTap: (chosen: BookChapterModel) => void }) {
  return (
    <div className="min-h-300 px-16 pb-24">
      <PagedView list={model.chapters} placeholder={<Shimmer className="my-14 h-20 rounded-4" />}>
        {chapter => (
          <BookChapterRow
            key={chapter.page}
            chapter={chapter}
            isCurrent={chapter.page === model.currentPage}
            onTap={onTap}
          />
        )}
      </PagedView>
    </div>
  );
}

interface BookChapterRowProps {
  chapter: BookChapterModel;
  isCurrent: boolean;
  onTap: (chosen: BookChapterModel) => void;
}

function BookChapterRow({ chapter, isCurrent, onTap }: BookChapterRowProps) {
  const { page, pageTitle, isAvailable } = chapter;
  const row = useRef<HTMLDivElement>(null);
  // Runs before the browser paints, so the current row is in view from its first frame; 'nearest'
  // doesn't move a row that is already visible.
  useLayoutEffect(() => {
    if (isCurrent) row.current!.scrollIntoView({ block: 'nearest' });
  }, [isCurrent]);
  // Being current outweighs being locked: such a row keeps the main colour and still shows its
  // lock.
  const colour = isCurrent ? 'font-medium text-main' : isAvailable ? '' : 'text-ink-faint';
  return (
    <div ref={row} className="border-line border-b last:border-0">
      <Tap
        aria-current={isCurrent || undefined}
        className={`flex min-h-48 w-full items-center gap-12 py-8 text-start text-14 ${colour}`}
        onClick={() => onTap(chapter)}
      >
        <span className="w-16 shrink-0 text-ink-faint">{page}</span>
        <span className="as-written min-w-0 flex-1">{pageTitle}</span>
        {!isAvailable && <Lock className="size-16" />}
      </Tap>
    </div>
  );
}
