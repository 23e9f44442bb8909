import { type ReactNode, useState } from 'react';
import { S } from '#/texts';
import { Button } from '../buttons/Button';
import { Tap } from '../buttons/Tap';
import { Tick } from '../fields/Tick';
import { CloseSign, type DialogOptions, openDialog } from './Dialog';

export interface Question extends DialogOptions {
  title?: string;
  message?: ReactNode;
  confirmText?: string;
  cancelText?: string;
  /** Only the confirm button. */
  single?: boolean;
  /** No buttons at all: there is only something to read. */
  noButtons?: boolean;
  /** The confirm button destroys something. */
  danger?: boolean;
  /** A sign in the corner closes it. */
  closable?: boolean;
  /** Something to tick below the message. */
  tick?: { text: string; ticked: boolean };
  /** The light look in both themes. */
  light?: boolean;
  /** Runs while the dialog is still open, which closes at its end. */
  onConfirm?: () => unknown;
}

export interface Answer {
  confirmed: boolean;
  ticked: boolean;
}

/** Asks the user. No answer when the dialog was left by Back, by its closing sign or by a tap beside it. */
export function ask({ dim, fixed, ...question }: Question) {
  return openDialog<Answer>(close => <QuestionCard {...question} onAnswer={close} />, {
    dim,
    fixed,
    label: question.title ?? (typeof question.message === 'string' ? question.message : undefined),
  });
}

function QuestionCard({
  title,
  message,
  confirmText = S.melvoConfirm,
  cancelText = S.melvoCancel,
  single,
  noButtons,
  danger,
  closable,
  tick,
  light,
  onConfirm,
  onAnswer,
}: Question & { onAnswer: (answer: Answer) => void }) {
  const [ticked, setTicked] = useState(tick?.ticked ?? false);
  return (
    <section
      data-theme={light ? 'pink' : undefined}
      className={`relative flex w-300 flex-col rounded-20 px-20 pb-24 text-center text-ink ${light ? 'bg-page' : 'bg-surface'} ${closable && !title ? 'pt-44' : 'pt-24'}`}
    >
      {closable && <CloseSign />}
      {title && <h2 className="mb-12 px-16 text-balance text-18 font-semibold leading-24">{title}</h2>}
      {message && (
        <div className="selectable whitespace-pre-line text-balance text-16 leading-24 text-ink-soft">{message}</div>
      )}
      {tick && (
        <Tap
          rapid
          role="checkbox"
          aria-checked={ticked}
          className="mx-auto mt-16 flex items-center gap-6 text-12 text-ink-soft"
          onClick={() => setTicked(!ticked)}
        >
          <Tick on={ticked} />
          {tick.text}
        </Tap>
      )}
      {!noButtons && (
        <div className="mt-24 flex justify-center gap-20">
          {!single && (
            <Button kind="quiet" className="flex-1 px-8" onClick={() => onAnswer({ confirmed: false, ticked })}>
              {cancelText}
            </Button>
          )}
          <Button
            kind={danger ? 'danger' : 'main'}
            className={single ? 'min-w-120' : 'flex-1 px-8'}
            onClick={async () => {
              await onConfirm?.();
              onAnswer({ confirmed: true, ticked });
            }}
          >
            {confirmText}
          </Button>
        </div>
      )}
    </section>
  );
}
