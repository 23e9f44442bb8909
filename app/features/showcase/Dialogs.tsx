import { Ban, Flag, Trash2 } from 'lucide-react';
import { type MouseEvent, useState } from 'react';
import {
  AppCommonTextDialog,
  Button,
  CommonCautionDialog,
  OpenSettingDialog,
  openMenu,
  openSheet,
  showCommonCoinSpendAlert,
  showCommonDeleteWidget,
  showCommonSimpleDialog,
  showCommonTitleDialog,
  showNotificationInvitation,
  showSureCommonDialog,
  TextField,
  toast,
} from '#/kit';
import { S } from '#/texts';
import { Group } from './Group';

const say = (answer: unknown) => toast(answer === undefined ? 'No answer' : JSON.stringify(answer));

const dialogs = {
  Question: () => showCommonSimpleDialog({ message: 'Is this the right moment?' }),
  Text: () =>
    AppCommonTextDialog.show({
      title: 'Good to know',
      message: 'Only one button, and a tap beside it does nothing.',
      single: true,
      fixed: true,
    }),
  Caution: () =>
    CommonCautionDialog.show({
      message: S.melvoIfYouExitNow,
      cancelText: S.melvoDiscard,
      confirmText: S.melvoSaveDraft,
    }),
  Delete: () =>
    showCommonDeleteWidget({
      title: S.DeleteComment,
      message: S.DeleteCommentAndReplies,
      onConfirm: () => new Promise(resolve => setTimeout(resolve, 1200)),
    }),
  Tick: () =>
    showCommonTitleDialog({
      message: S.clothCoinNoticeTitle(30),
      confirmText: S.Sure,
      tick: { text: S.noMoreNotice, ticked: true },
    }),
  Coins: () => showCommonCoinSpendAlert({ coinText: `50 ${S.SaveMemoryAndRestart}`, otherText: S.RestartDirectly }),
  Quit: showSureCommonDialog,
  Permission: () => OpenSettingDialog.show('microphone'),
  Notifications: showNotificationInvitation,
};

const actions = [
  { id: 'report', title: S.Report, icon: <Flag /> },
  { id: 'block', title: S.Block, icon: <Ban /> },
  { id: 'delete', title: S.delete, icon: <Trash2 /> },
];
const choose = async (event: MouseEvent) => say(await openMenu(event.currentTarget, actions));

export function Dialogs() {
  return (
    <>
      <Group title="Questions" className="grid grid-cols-3 gap-8">
        {Object.entries(dialogs).map(([name, open]) => (
          <Button key={name} size="medium" kind="quiet" className="px-4" onClick={async () => say(await open())}>
            {name}
          </Button>
        ))}
      </Group>
      <Group title="Sheets">
        <Button
          size="medium"
          kind="quiet"
          onClick={() => openSheet(() => <Lines count={4} />, { title: 'A short sheet' })}
        >
          Short
        </Button>
        <Button
          size="medium"
          kind="quiet"
          onClick={() => openSheet(() => <Lines count={40} />, { title: 'A long sheet' })}
        >
          Long
        </Button>
        <Button
          size="medium"
          kind="quiet"
          onClick={async () =>
            say(await openSheet<string>(close => <Note onDone={close} />, { title: 'A note', fixed: true }))
          }
        >
          With a field
        </Button>
      </Group>
      <Group title="Menus stay on the screen" className="flex justify-between">
        {['Start', 'Middle', 'End'].map(name => (
          <Button key={name} size="medium" kind="quiet" onClick={choose}>
            {name}
          </Button>
        ))}
      </Group>
    </>
  );
}

function Note({ onDone }: { onDone: (note: string) => void }) {
  const [note, setNote] = useState('');
  return (
    <div className="flex flex-col gap-16 p-16 pt-4">
      <TextField autoFocus value={note} onChange={setNote} lines={[3, 8]} maxLength={200} counter />
      <Button disabled={!note} onClick={() => onDone(note)}>
        {S.melvoConfirm}
      </Button>
    </div>
  );
}

function Lines({ count }: { count: number }) {
  return (
    <ol className="px-20 pb-20">
      {Array.from({ length: count }, (_, i) => i + 1).map(line => (
        <li key={line} className="border-b border-fill py-14 text-14">
          Line {line}
        </li>
      ))}
    </ol>
  );
}
