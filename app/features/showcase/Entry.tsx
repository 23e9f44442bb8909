import { createContext, type ReactNode, useContext } from 'react';

/** What somebody looks for: entries with other names step aside. */
export const Sought = createContext('');
export const useSought = (name: string) => name.toLowerCase().includes(useContext(Sought).trim().toLowerCase());

interface EntryProps {
  /** As in the code. */
  name: string;
  note?: string;
  className?: string;
  children: ReactNode;
}

/** A control in its states, under its name. */
export function Entry({ name, note, className = 'flex flex-wrap items-center gap-12', children }: EntryProps) {
  if (!useSought(name)) return null;
  return (
    <section>
      <h2 className="text-14 font-semibold">{name}</h2>
      {note && (
        <p className="text-12 text-ink-faint">
          <bdi>{note}</bdi>
        </p>
      )}
      <div className={`mt-12 ${className}`}>{children}</div>
    </section>
  );
}
