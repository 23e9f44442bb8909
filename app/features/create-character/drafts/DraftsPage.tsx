/*
 * Shows the drafts in three columns, with one Drafts model behind the page, its tiles and its
 * bottom bar. The model's isDeleteMode decides what a tap on a tile means, what the title and the
 * corner button say, and whether the bottom bar is there. Outside that mode a tap goes on with the
 * draft; inside it, taps gather ids in chosen, which the bar deletes after asking.
 */
import { observer } from 'mobx-react-lite';
import { Button, CommonCautionDialog, EmptyView, Page, PagedView, Picture, Shimmer, Tap, Tick } from '#/kit';
import { NoDrafts } from '#/kit/signs/EmptySigns';
import { useBack, useModel } from '#/nav';
import type { CharacterDraft } from '#wire';
import { openDraft } from '../openForm';
import { S } from '../texts';
import { Drafts } from './Drafts';

const DraftsPage = observer(() => {
  const drafts = useModel(() => new Drafts());
  const { list, isDeleteMode } = drafts;
  // In delete mode, back only ends that mode, which also clears the choice. The answer tells
  // whether back was used up here.
  useBack(() => {
    if (isDeleteMode) drafts.switchMode();
    return isDeleteMode;
  });
  return (
    <Page
      title={isDeleteMode ? '' : S.CharacterDrafts}
      end={
        list.items.length > 0 && (
          <Tap rapid className="h-44 px-8 text-14 text-ink-soft" onClick={() => drafts.switchMode()}>
            {isDeleteMode ? S.melvoCancel : S.delete}
          </Tap>
        )
      }
      bottom={isDeleteMode && <DraftsDeleteBottomWidget drafts={drafts} />}
    >
      <div className="px-14 pt-6 pb-24">
        <PagedView
          list={list}
          columns={3}
          className="gap-10"
          placeholder={<Shimmer className="h-140 rounded-12" />}
          empty={<EmptyView sign={<NoDrafts />} />}
        >
          {draft => <DraftItemWidget key={draft.id} draft={draft} drafts={drafts} />}
        </PagedView>
      </div>
    </Page>
  );
});
export default DraftsPage;

const DraftItemWidget = observer(({ draft, drafts }: { draft: CharacterDraft; drafts: Drafts }) => {
  const { id, draftContent } = draft;
  const { nickname, introduce, description, bigAvatar } = draftContent;
  // The first of these that isn't empty names the draft. With no nickname and "sea witch" as
  // introduce, the title is "sea witch" and the sign in place of a picture reads "SE". Spreading
  // the title splits it by code points, so an emoji made of a surrogate pair isn't cut in half.
  const title = nickname || introduce || description || S.melvoappName;
  const isChosen = drafts.chosen.includes(id);
  return (
    <Tap
      rapid={drafts.isDeleteMode}
      aria-pressed={drafts.isDeleteMode ? isChosen : undefined}
      className="relative block h-140 w-full overflow-clip rounded-12 bg-surface"
      onClick={() => (drafts.isDeleteMode ? drafts.toggle(id) : openDraft(draft))}
    >
      <Picture
        src={bigAvatar}
        position="top"
        instead={
          <span className="mx-auto mt-28 grid size-58 place-items-center rounded-100 bg-[#494566] font-medium text-22 text-white">
            {[...title].slice(0, 2).join('').toUpperCase()}
          </span>
        }
      />
      <span className="absolute inset-x-0 bottom-0 bg-linear-to-t from-[#000c] to-transparent px-10 pt-28 pb-10 text-start font-medium text-12 text-white leading-16">
        <span className="as-written line-clamp-2">{title}</span>
      </span>
      {drafts.isDeleteMode && (
        <span className="absolute end-6 top-6 rounded-8 bg-[#0009]">
          <Tick on={isChosen} />
        </span>
      )}
    </Tap>
  );
});

/**
 * The tick follows areAllChosen, so it also turns on when the last tile is chosen by hand. The
 * delete button needs at least one id, which keeps an empty draftIds from being sent.
 */
const DraftsDeleteBottomWidget = observer(({ drafts }: { drafts: Drafts }) => {
  const askAndDelete = async () => {
    const message = S.OnceDeletedCannotBeRecovered;
    // Nothing is sent without a yes. If the call fails, deleteDrafts shows the message and leaves
    // mode and choice as they were, so the user can try again.
    if (await CommonCautionDialog.show({ message, confirmText: S.delete, danger: true })) await drafts.deleteDrafts();
  };
  return (
    <div className="flex h-52 items-center justify-between px-14">
      <Tap
        rapid
        role="checkbox"
        aria-checked={drafts.areAllChosen}
        className="flex h-44 items-center gap-8 text-12 text-ink-soft"
        onClick={() => drafts.toggleAll()}
      >
        <Tick on={drafts.areAllChosen} />
        {S.SelectAll}
      </Tap>
      <Button size="small" kind="danger" disabled={!drafts.chosen.length} onClick={askAndDelete}>
        {S.delete}
      </Button>
    </div>
  );
});
