/*
 * Opens a dialog holding one reply's text and stores each change on the device under the message's
 * id. editReply owns that draft and the call to the service; the component keeps just the field's
 * current value and passes changes out through onChange. Cancelling or a save the service accepts
 * removes the draft, while a refused save leaves both the draft and the dialog as they are.
 */
import { Check, X } from 'lucide-react';
import { useState } from 'react';
import { CSpKeys, CSpUtil } from '#/device';
import { IconButton, openDialog, TextField, toast } from '#/kit';
import { inParagraphs } from '#/kit/lines';
import type { ChatItemModel } from '../ChatItemModel';
import type { ChatModel } from '../ChatModel';
import { SensorsUtil } from '../reports';
import { S } from '../texts';

/**
 * Lets the user rewrite a reply; the dialog stays open until the service has taken the new text. What was left by accident
 * is there again the next time.
 */
export async function editReply(chat: ChatModel, item: ChatItemModel) {
  SensorsUtil.reportEditChatMessageClick(chat.partner.id, chat.partner.name ?? '');
  const text = item.displayType === 'markdown' ? item.content : inParagraphs(item.content);
  const key = CSpKeys.own('rewritten_') + item.messageId;
  // A draft is stored beside the text it started from and is used only while that text is still
  // the reply's. Once the reply reads differently, the field starts from the new words instead.
  const left = CSpUtil.getObject<{ text: string; edited: string }>(key);
  const saved = await openDialog<boolean>(
    close => (
      <ChatReplyEditDialog
        text={text}
        left={left?.text === text ? left.edited : text}
        onChange={edited => CSpUtil.setObject(key, { text, edited })}
        onCancel={() => {
          CSpUtil.remove(key);
          close();
        }}
        onSave={async edited => {
          SensorsUtil.reportEditChatMessage(text.length, edited.length);
          const taken = await chat.editReplyMsg(item, edited);
          if (taken) {
            CSpUtil.remove(key);
            close(true);
          }
          // A false answer skips close, so the user's wording stays in the field for another try.
          return taken;
        }}
      />
    ),
    { dim: 0.6, label: S.Edit },
  );
  // Only close(true) makes this true; the bare close() of the cancel button ends in the else
  // branch.
  if (saved) toast(S.Success);
  else SensorsUtil.reportEditChatMessageCancel();
}

interface EditProps {
  text: string;
  /** What the last try came to. */
  left: string;
  onChange: (edited: string) => void;
  onCancel: () => void;
  onSave: (text: string) => Promise<boolean>;
}

function ChatReplyEditDialog({ text, left, onChange, onCancel, onSave }: EditProps) {
  const [edited, setEdited] = useState(left);
  // Trimming serves the check alone: "   " cannot be saved, but "Hi " in place of "Hi" can, and is
  // sent with its space.
  const canSave = edited !== text && edited.trim() !== '';
  return (
    <div className="flex w-320 flex-col gap-20">
      <TextField
        value={edited}
        onChange={text => {
          // The parameter hides the prop of the same name: this is the new input, not the
          // original.
          setEdited(text);
          onChange(text);
        }}
        lines={[1, 10]}
        maxLength={10000}
        placeholder={S.Edit}
        aria-label={S.Edit}
        autoFocus
        className="font-medium [&>div]:rounded-ss-[0] [&>div]:bg-raised pink:[&>div]:bg-surface"
      />
      <div className="flex justify-center gap-80">
        <IconButton label={S.melvoCancel} className="size-48 bg-white text-black" onClick={onCancel}>
          <X className="size-22" />
        </IconButton>
        <IconButton
          label={S.melvoConfirm}
          className="size-48 bg-main text-on-main"
          disabled={!canSave}
          onClick={() => onSave(edited)}
        >
          <Check className="size-22" />
        </IconButton>
      </div>
    </div>
  );
}
