/*
 * Shows a description cut to a single line and, on a tap, reports the tap and opens a dialog with
 * the whole text. An empty description draws nothing, so callers needn't check for it.
 */
import { ChevronsUpDown, X } from 'lucide-react';
import { IconButton, openDialog, Tap } from '#/kit';
import { nav } from '#/nav';
import { SensorsUtil } from '../reports';
import { S } from '../texts';

/** Who the character is, in one line; a tap shows all of it. */
export function ChatRoleDesView({ description }: { description: string }) {
  if (!description) return null;
  const open = () => {
    SensorsUtil.reportChatDesMoreDialogClick('show');
    void showChatInitialMsgAllDialog(description);
  };
  return (
    <Tap
      className="relative flex h-32 max-w-full items-center gap-6 rounded-16 bg-[#1c1d20cc] px-12 text-start text-12 text-white after:absolute after:inset-x-0 after:-inset-y-6 pink:bg-[#ffffffe6] pink:text-[#1a1a1a]"
      onClick={open}
    >
      <span className="min-w-0 truncate">
        <b className="font-semibold">{S.Intro} </b>
        <bdi className="opacity-80">{description}</bdi>
      </span>
      <ChevronsUpDown className="size-13 shrink-0 opacity-60" />
    </Tap>
  );
}

/**
 * The close button goes through `nav.back()`, as the dialog is left like a page. Line breaks in
 * the description are kept here, long text scrolls inside the box, and `bdi` keeps its writing
 * direction from disturbing the label before it.
 */
const showChatInitialMsgAllDialog = (description: string) =>
  openDialog(
    () => (
      <div className="flex flex-col items-center gap-20">
        <p className="selectable max-h-500 w-343 overflow-y-auto rounded-16 bg-surface p-16 text-14 leading-24 whitespace-pre-line">
          <b className="font-semibold">{S.Intro} </b>
          <bdi>{description}</bdi>
        </p>
        <IconButton label={S.Close} className="size-36 bg-black text-white" onClick={() => nav.back()}>
          <X className="size-20" />
        </IconButton>
      </div>
    ),
    { dim: 0.8, label: S.Intro },
  );
