/*
 * Draws the field for a comment and the button that sends it. The text lives in the model's draft
 * and not in the component, so typing changes the draft and `send()` reads it from there. When the
 * draft gets another comment to answer, a reaction puts the cursor into the field; it ends when
 * the component goes.
 */
import { SendHorizontal } from 'lucide-react';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { IconButton, Spinner, TextField } from '#/kit';
import type { CommentsModel } from './CommentsModel';
import { S } from './texts';

interface CommentInputProps {
  comments: CommentsModel;
  hint: string;
  /** Shows how much of the room is used, and Send only when there is something to send. */
  counter?: boolean;
}

/** Where one writes a comment. */
export const CommentInput = observer(({ comments, hint, counter }: CommentInputProps) => {
  const { draft, longest } = comments;
  // The ref is on the row around the field, and the reaction looks for the `textarea` inside it.
  // So the field has to be drawn as one, or the focus fails.
  const bar = useRef<HTMLDivElement>(null);
  useEffect(
    () =>
      reaction(
        () => draft.answered,
        answered => answered && bar.current!.querySelector('textarea')!.focus(),
      ),
    [draft],
  );
  // The button looks at the text in two ways: `hidden` takes it as it is, the paleness takes it
  // trimmed. With `counter`, three spaces show a pale button with 3 as the count, and `send()`
  // then only asks for a message.
  return (
    <div ref={bar} className="flex items-end gap-4 px-14 py-10">
      <TextField
        className="min-w-0 flex-1"
        lines={[1, 6]}
        maxLength={longest}
        placeholder={hint}
        aria-label={hint}
        value={draft.text}
        onChange={text => {
          draft.text = text;
        }}
      />
      <IconButton
        rapid
        hidden={counter && !draft.text}
        label={S.Send}
        className={`-me-6 h-46 w-48 content-center gap-2 ${draft.text.trim() ? '' : 'opacity-60'}`}
        // The keyboard stays up.
        onMouseDown={event => event.preventDefault()}
        onClick={() => comments.send()}
      >
        {comments.isSending ? <Spinner /> : <SendHorizontal className="size-24 text-(--main) rtl:-scale-x-100" />}
        {counter && (
          <span className="text-10 text-ink-soft leading-12">
            {draft.text.length}/{longest}
          </span>
        )}
      </IconButton>
    </div>
  );
});
