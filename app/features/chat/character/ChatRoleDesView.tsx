import { ChevronsUpDown, X } from 'lucide-react';
import { useLayoutEffect, useRef, useState } from 'react';
import { IconButton, openDialog, Tap } from '#/kit';
import { nav } from '#/nav';
import { SensorsUtil } from '../reports';
import { S } from '../texts';

/** Who the character is, in three lines; a tap shows all of it. */
export function ChatRoleDesView({ description }: { description: string }) {
  const text = useRef<HTMLParagraphElement>(null);
  const [isCut, setCut] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another description may be cut or not.
  useLayoutEffect(() => {
    const box = text.current;
    if (box) setCut(box.scrollHeight > box.clientHeight + 1);
  }, [description]);
  if (!description) return null;
  const open = () => {
    SensorsUtil.reportChatDesMoreDialogClick('show');
    void showChatInitialMsgAllDialog(description);
  };
  return (
    <Tap
      className="flex w-full items-end gap-4 rounded-10 bg-[#1c1d20e6] p-12 text-start text-12 leading-20 text-white pink:bg-[#ffffffe6] pink:text-[#1a1a1a]"
      onClick={open}
    >
      <p ref={text} className="line-clamp-3 min-w-0 flex-1">
        <b className="font-semibold">{S.Intro} </b>
        <bdi className="opacity-80">{description}</bdi>
      </p>
      {isCut && <ChevronsUpDown className="mb-3 size-13 shrink-0 opacity-60" />}
    </Tap>
  );
}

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
