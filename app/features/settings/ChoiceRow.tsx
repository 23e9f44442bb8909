import { Check } from 'lucide-react';
import { Tap } from '#/kit';

/** One of several things to choose from, on a card of its own. */
export function ChoiceRow({ chosen, onTap, children }: { chosen: boolean; onTap: () => unknown; children: string }) {
  return (
    <Tap
      role="radio"
      aria-checked={chosen}
      className="mt-12 flex h-56 w-full items-center gap-8 rounded-14 bg-surface px-16 font-medium text-14"
      onClick={chosen ? undefined : onTap}
    >
      <span className={`min-w-0 flex-1 truncate text-start ${chosen ? 'text-main' : ''}`}>{children}</span>
      {chosen && <Check className="size-18 text-main" strokeWidth={2.5} />}
    </Tap>
  );
}
