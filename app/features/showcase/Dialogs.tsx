/*
 * Lists the kit's dialogs, menus and sheets, each with a button that opens it with sample words.
 * Most runs go through say, which waits for the answer and shows it, so one can see what a caller
 * would get for each way of closing. The samples do nothing real with the answers: no comment is
 * deleted and nobody is unfollowed here. Note and Lines are contents for the sheets.
 */
import { Ban, Flag, Trash2 } from 'lucide-react';
import { useState } from 'react';
import {
  AppCommonTextDialog,
  ask,
  Button,
  CommonCautionDialog,
  OpenSettingDialog,
  openChoices,
  openMenu,
  openSheet,
  showCommonCoinSpendAlert,
  showCommonDeleteWidget,
  showCommonSimpleDialog,
  showCommonTitleDialog,
  showDateTimePicker,
  showNotificationInvitation,
  showSureCommonDialog,
  TextField,
  toast,
} from '#/kit';
import { showGetCoinsDialog } from '#/session';
import { texts } from '#/texts';
import { Try } from './Try';
import { S } from './texts';

/**
 * Written as JSON to tell answers apart: true shows as true, the text Hi as "Hi" with its quotes,
 * and null as null. For undefined JSON.stringify gives undefined and no text, hence the words "No
 * answer".
 */
const say = async (answer: Promise<unknown>) => toast(JSON.stringify(await answer) ?? 'No answer');
/**
 * Stands for the work of deleting: 1.2 seconds in which the dialog can be seen waiting.
 */
const soon = () => new Promise(resolve => setTimeout(resolve, 1200));

/**
 * One list for both openMenu and openChoices, so the same entries can be compared beside the
 * tapped button and at the bottom.
 */
const actions = [
  { id: 'report', title: S.Report, icon: <Flag /> },
  { id: 'block', title: S.Block, icon: <Ban /> },
  { id: 'delete', title: S.delete, icon: <Trash2 /> },
];

/** Each answers a promise; the answer shows as a toast. */
export function Dialogs() {
  // Taken once, so the picker's start and its earliest time are the same moment. Two calls could
  // differ by a millisecond and put the start before the limit.
  const now = new Date();
  // The coins dialog and the long sheet don't go through say, so closing them shows no toast.
  // openMenu needs the tapped element as its anchor and takes it from the event at once; React
  // clears currentTarget when the handler is done.
  return (
    <>
      <Try
        name="ask"
        note="Any question: all dialogs below are made of it"
        run={() => say(ask({ title: 'Ready?', message: 'There is no way back.', closable: true }))}
      />
      <Try
        name="showCommonSimpleDialog"
        note="A question without a title"
        run={() => say(showCommonSimpleDialog({ message: S.melvoIfYouExitNow }))}
      />
      <Try
        name="AppCommonTextDialog"
        note="Here with one button, and a tap beside it does nothing"
        run={() =>
          say(AppCommonTextDialog.show({ title: 'Good to know', message: S.copySuccess, single: true, fixed: true }))
        }
      />
      <Try
        name="CommonCautionDialog"
        note="Before something that can't be undone"
        run={() => say(CommonCautionDialog.show({ message: S.SureToUnfollow }))}
      />
      <Try
        name="showCommonDeleteWidget"
        note="Stays open while it deletes"
        run={() =>
          say(
            showCommonDeleteWidget({
              title: S.DeleteComment,
              message: S.DeleteCommentAndReplies,
              onConfirm: soon,
            }),
          )
        }
      />
      <Try
        name="showCommonTitleDialog"
        note="Light in both themes, with something to tick"
        run={() =>
          say(
            showCommonTitleDialog({
              message: S.clothCoinNoticeTitle(30),
              confirmText: S.Sure,
              tick: { text: S.noMoreNotice, ticked: true },
            }),
          )
        }
      />
      <Try
        name="showCommonCoinSpendAlert"
        note="A way that costs coins beside one that doesn't"
        run={() =>
          say(showCommonCoinSpendAlert({ coinText: '50 Save memory and restart', otherText: 'Restart directly' }))
        }
      />
      <Try name="pay, showGetCoinsDialog" note="When the coins don't suffice" run={() => showGetCoinsDialog(100_000)} />
      <Try name="showSureCommonDialog" note="Before a selection is lost" run={() => say(showSureCommonDialog())} />
      <Try
        name="OpenSettingDialog"
        note="Why a refused permission is needed"
        run={() => say(OpenSettingDialog.show('microphone'))}
      />
      <Try
        name="showNotificationInvitation"
        note="Asks for notifications"
        run={() => say(showNotificationInvitation())}
      />
      <Try
        name="openMenu"
        note="Beside what was tapped, wherever there is room"
        run={event => say(openMenu(event.currentTarget, actions))}
      />
      <Try name="openChoices" note="The same at the bottom" run={() => say(openChoices(actions, 'A comment'))} />
      <Try
        name="openSheet"
        note="Follows the finger; a long one scrolls first"
        run={() => openSheet(() => <Lines count={40} />, { title: 'A long sheet' })}
      />
      <Try
        name="openSheet fixed"
        note="Waits for its own buttons, here above the keyboard"
        run={() => say(openSheet<string>(close => <Note onDone={close} />, { title: 'A note', fixed: true }))}
      />
      <Try
        name="showDateTimePicker"
        note="A day and a time, from now on"
        run={() => say(showDateTimePicker({ currentTime: now, minTime: now, locale: texts.code }))}
      />
    </>
  );
}

/**
 * Closes its sheet through onDone, which is the sheet's own close: the note typed becomes the
 * answer of openSheet. The button is disabled only for an empty text, so a single space is enough
 * to confirm.
 */
function Note({ onDone }: { onDone: (note: string) => void }) {
  // Kept here and not in Dialogs, so typing doesn't draw the whole list again.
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
