import { S } from '#/texts';

/** Who made it, on one line; their name is cut at its own end, whichever way the page runs. */
export const CreateBy = ({ name }: { name: string }) => (
  <span className="flex min-w-0 flex-1 gap-3">
    <span className="shrink-0">{S.createBy}</span>
    <span className="as-written truncate">@{name}</span>
  </span>
);
