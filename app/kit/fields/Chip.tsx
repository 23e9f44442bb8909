import { Tap } from '../buttons/Tap';

/** A word to choose, among others in a row that wraps. */
export function Chip({ chosen, onTap, children }: { chosen: boolean; onTap: () => void; children: string }) {
  return (
    <Tap
      rapid
      aria-pressed={chosen}
      className={`finger h-32 rounded-16 border-[1.5px] px-14 text-14 ${chosen ? 'border-main font-medium text-main' : 'border-transparent bg-ink/15'}`}
      onClick={onTap}
    >
      {children}
    </Tap>
  );
}
