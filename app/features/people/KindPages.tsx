/*
 * Lays out a titled page with one tab per kind and asks the caller's render function for the
 * content of a kind.
 */
import { type ReactNode, useState } from 'react';
import { AppBar, TabPages, Tabs } from '#/kit';
import type { TargetKind } from '#wire';
import { S } from './texts';

interface KindPagesProps<Kind> {
  title: string;
  kinds: readonly Kind[];
  children: (kind: Kind) => ReactNode;
}

/** Characters, creators and stories, each kind behind a tab of its own. */
export function KindPages<Kind extends TargetKind>({ title, kinds, children }: KindPagesProps<Kind>) {
  // The first kind is open at the start, so kinds must not be empty.
  const [chosen, onChoose] = useState(kinds[0]);
  const titles = { character: S.melvoCharacters, creator: S.melvoCreators, story: S.melvoStory };
  // Tabs and TabPages get the same choice and setter, which keeps them in step.
  const all = { tabs: kinds.map(id => ({ id, title: titles[id] })), chosen, onChoose };
  return (
    <div className="flex h-full flex-col">
      <AppBar title={title} />
      <Tabs {...all} className="px-4" />
      <TabPages {...all}>{children}</TabPages>
    </div>
  );
}
