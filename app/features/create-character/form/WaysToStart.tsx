/*
 * Offers up to two shortcuts beside the long form. The quick one goes while the character has no
 * picture yet and opens the fast page in place of the current one; the other fills the form from
 * the example that came with the loaded choices. Both read observable state, so a card comes or
 * goes by itself when that state changes.
 */
import { Lightbulb, type LucideIcon, Zap } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Tap } from '#/kit';
import type { CharacterForm } from '../CharacterForm';
import { openCreateCharacterFast } from '../openFast';
import { S } from '../texts';

/** For whoever would rather not begin with an empty page. */
export const WaysToStart = observer(({ form }: { form: CharacterForm }) => {
  // Choices are loaded again whenever the gender changes, so the example can be another one
  // afterwards, or be gone.
  const { example } = form.portraits.choices;
  return (
    <div className="flex gap-10 pt-16">
      {!form.content.bigAvatar && (
        <Way Icon={Zap} title={S.QuickStart} text={S.QuickStartText} onTap={() => openCreateCharacterFast.replace()} />
      )}
      {example && (
        <Way
          Icon={Lightbulb}
          title={S.StartFromExample}
          text={S.StartFromExampleText}
          onTap={() => form.startFrom(example)}
        />
      )}
    </div>
  );
});

interface WayProps {
  Icon: LucideIcon;
  title: string;
  text: string;
  onTap: () => unknown;
}

const Way = ({ Icon, title, text, onTap }: WayProps) => (
  <Tap className="flex min-w-0 flex-1 flex-col gap-4 rounded-12 bg-surface p-12 text-start" onClick={onTap}>
    <span className="flex items-center gap-6 font-medium text-13 leading-18">
      <Icon className="size-16 shrink-0 text-main" />
      {title}
    </span>
    <span className="text-12 text-ink-soft leading-17">{text}</span>
  </Tap>
);
