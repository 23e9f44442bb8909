import { Check } from 'lucide-react';

/** The round mark before something that can be ticked. Whoever draws the row tells screen readers what it says. */
export const Tick = ({ on }: { on: boolean }) => (
  <span
    className={`grid size-16 shrink-0 place-items-center rounded-8 ${on ? 'bg-main text-on-main' : 'border border-ink/40 bg-fill'}`}
  >
    {on && <Check className="size-12" strokeWidth={3} />}
  </span>
);
