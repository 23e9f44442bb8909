import { X } from 'lucide-react';
import { type ComponentProps, type ReactNode, useId, useRef } from 'react';
import { S } from '#/texts';
import { Tap } from '../buttons/Tap';
import { pasteWhole } from './pasteWhole';
import './textField.css';

export interface TextFieldProps extends Omit<ComponentProps<'input'>, 'value' | 'onChange' | 'size' | 'ref'> {
  value: string;
  onChange: (value: string) => void;
  /** Makes it a field of several lines: it starts with the first number of them and grows to the second. */
  lines?: [least: number, most: number];
  /** Shows how much of `maxLength` is used. */
  counter?: boolean;
  /** Shows a sign that empties it. */
  clearable?: boolean;
  /** What is wrong with the text, shown below it. */
  error?: string;
  /** Stands before the text. */
  icon?: ReactNode;
}

export function TextField({
  value,
  onChange,
  lines,
  counter,
  clearable,
  error,
  icon,
  className = '',
  ...rest
}: TextFieldProps) {
  const field = useRef<HTMLInputElement & HTMLTextAreaElement>(null);
  const id = useId();
  const props = {
    ...rest,
    ref: field,
    value,
    // Each text runs its own way, whatever the language of the app.
    dir: value ? 'auto' : undefined,
    'aria-invalid': !!error,
    'aria-describedby': error ? id : undefined,
    onChange: (event: { target: { value: string } }) => onChange(event.target.value),
  };
  return (
    <div className={className}>
      <div
        className={`flex gap-8 rounded-16 border bg-fill px-16 has-disabled:opacity-60 text-14 leading-20 ${error ? 'border-danger' : 'border-transparent'} ${lines ? 'py-12' : 'h-44 items-center'}`}
        onClick={() => field.current?.focus()}
      >
        {icon}
        {lines ? (
          <div
            className="grows min-w-0 flex-1"
            data-text={value || rest.placeholder}
            style={{ '--least': lines[0], '--most': lines[1] }}
          >
            <textarea {...(props as ComponentProps<'textarea'>)} rows={1} onPaste={pasteWhole} />
          </div>
        ) : (
          <input
            {...props}
            onPaste={pasteWhole}
            className="h-full min-w-0 flex-1 bg-transparent outline-none placeholder:text-ink-faint"
          />
        )}
        {clearable && value && (
          <Tap
            rapid
            aria-label={S.Clear}
            className="grid size-18 shrink-0 place-items-center self-center rounded-100 bg-control text-ink-soft"
            onClick={() => onChange('')}
          >
            <X className="size-12" />
          </Tap>
        )}
      </div>
      {(error || counter) && (
        <p className="mt-4 flex gap-8 px-4 text-12 leading-18">
          <span id={id} role="alert" className="min-w-0 flex-1 text-danger">
            {error}
          </span>
          {counter && (
            <span className="text-ink-faint">
              {value.length}/{rest.maxLength}
            </span>
          )}
        </p>
      )}
    </div>
  );
}
