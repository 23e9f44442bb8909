import { Tap } from '../buttons/Tap';
import type { MenuItem } from './Menu';
import { openSheet } from './Sheet';

/** Asks at the bottom what to do, and answers the chosen item's id: `await openChoices(ways, S.Share)`. */
export const openChoices = <Id,>(items: readonly MenuItem<Id>[], title?: string) =>
  openSheet<Id>(
    close => (
      <div className="px-20 pt-4 pb-12">
        {items.map(({ id, title, icon }) => (
          <Tap
            key={title}
            className="flex min-h-56 w-full items-center gap-12 border-fill border-b py-8 text-start text-16 last:border-0"
            onClick={() => close(id)}
          >
            {icon && <span className="grid size-22 place-items-center text-ink-soft *:size-22">{icon}</span>}
            {title}
          </Tap>
        ))}
      </div>
    ),
    { title },
  );
