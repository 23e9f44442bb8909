/*
 * Asks for a code, sends it to the server together with the installation's id, and celebrates the
 * coins it brings. The card stays open through refusals so that the code can be corrected, and
 * closes with a number only once the server has paid. The celebration follows after the card is
 * gone.
 */
import { useState } from 'react';
import { installationId, pastedText } from '#/device';
import { Button, openDialog, TextField, toast } from '#/kit';
import type { Close } from '#/nav';
import { PAID } from '#wire';
import { Networking } from './calls';
import { TaskCheckSuccessDialog } from './TaskCheckSuccessDialog';
import { S } from './texts';

/** Takes a friend's code, or one that was given away. */
export const TaskVerifyCodeDialog = {
  async show() {
    const count = await openDialog<number>(close => <CodeCard close={close} />, { label: S.InviteCode });
    // Cancelling brings no number, and a count of 0 is falsy too, so neither celebrates.
    if (count) void TaskCheckSuccessDialog.show(count, S.SuccessfullyClaimed);
  },
};

/** Closes with the coins that the code brought. */
function CodeCard({ close }: { close: Close<number> }) {
  const [inputCode, setInputCode] = useState('');
  const [isCodeInvalid, setCodeInvalid] = useState(false);
  // Typing and pasting both come through here, so an old error goes as soon as the code changes.
  const enter = (code: string) => {
    setInputCode(code);
    setCodeInvalid(false);
  };
  const submit = async () => {
    const deviceId = await installationId();
    // biome-ignore lint/correctness/useHookAtTopLevel: a call of the server that only sounds like a hook
    const { success, msg, data } = await Networking.useRedeemCode({ redeemCode: inputCode, deviceId });
    // A call that failed says nothing about the code, so its message is shown in passing and the
    // field isn't marked.
    if (!success) return toast(msg);
    // A successful call can still carry a refusal: only PAID closes the card, any other code marks
    // the field as invalid.
    if (data.code === PAID) close(data.count);
    else setCodeInvalid(true);
  };
  // The submit button is dimmed at 3 characters and no longer at 4.
  return (
    <section className="w-300 rounded-16 bg-surface px-16 pt-20 pb-16">
      <h2 className="text-center font-semibold text-18">{S.InviteCode}</h2>
      <div className="relative mt-16">
        <TextField
          value={inputCode}
          onChange={enter}
          maxLength={10}
          placeholder={S.EnterTheCode}
          aria-label={S.EnterTheCode}
          autoCapitalize="characters"
          autoComplete="off"
          error={isCodeInvalid ? S.CodeInvalid : undefined}
        />
        <Button
          kind="quiet"
          size="small"
          className="absolute end-8 top-9"
          onClick={async () => {
            const pasted = await pastedText();
            // An empty clipboard leaves what was typed. Spaces around a copied code are cut off
            // here, whereas typed text is kept as it is.
            if (pasted) enter(pasted.trim());
          }}
        >
          {S.Paste}
        </Button>
      </div>
      <div className="mt-16 flex gap-12">
        <Button kind="quiet" className="flex-1 px-8" onClick={() => close()}>
          {S.melvoCancel}
        </Button>
        <Button className="flex-1 px-8" dimmed={inputCode.length < 4} onClick={submit}>
          {S.melvoSubmit}
        </Button>
      </div>
    </section>
  );
}
