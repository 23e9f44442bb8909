/*
 * Offers public and private as two radio rows and reports the tapped one as a boolean. It keeps no
 * state, so the tick moves only when the parent passes the new `isPrivate` back.
 */
import { Tap } from '../buttons/Tap';
import { FieldTitle } from './FieldTitle';
import { Tick } from './Tick';
import { S } from './texts';

interface VisibilityChoiceProps {
  isPrivate: boolean;
  /**
   * Also called when the row already chosen is tapped, with the same value.
   */
  onChange: (isPrivate: boolean) => void;
}

/** Who may see what is being made: everybody, or its maker alone. */
export function VisibilityChoice({ isPrivate, onChange }: VisibilityChoiceProps) {
  return (
    <section role="radiogroup" aria-label={S.melvoType}>
      <FieldTitle required>{S.melvoType}</FieldTitle>
      <div className="flex flex-col gap-12">
        {[false, true].map(choice => {
          // `false` is the public row and comes first; with `isPrivate` false, it is the one that
          // matches.
          const chosen = choice === isPrivate;
          return (
            <Tap
              key={String(choice)}
              rapid
              role="radio"
              aria-checked={chosen}
              className={`flex min-h-48 items-center gap-10 rounded-12 bg-surface px-14 text-start text-14 ${chosen ? 'font-medium text-ink/90' : 'text-ink-soft'}`}
              onClick={() => onChange(choice)}
            >
              <Tick on={chosen} />
              {choice ? S.melvoInPrivateOnlyYou : S.melvoPublic}
            </Tap>
          );
        })}
      </div>
    </section>
  );
}
