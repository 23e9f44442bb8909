import type { MouseEvent } from 'react';
import { S } from '#/texts';
import type { HomeCategoryItemModel } from '#wire';
import { openCreator } from './openPeople';

type Maker = Pick<HomeCategoryItemModel, 'createByUid' | 'createByName'>;

/** Who made what is on a card, on one line; their name is cut at its own end, whichever way the page runs. */
export function CreateBy({ card: { createByUid: id, createByName: name } }: { card: Maker }) {
  const open = (event: MouseEvent) => {
    if (!id) return;
    // The rest of the card leads to the work.
    event.stopPropagation();
    void openCreator({ id, name });
  };
  return (
    <span className="-my-8 me-auto flex min-w-0 gap-3 py-8" onClick={open}>
      <span className="shrink-0">{S.createBy}</span>
      <span className="as-written truncate">@{name}</span>
    </span>
  );
}
