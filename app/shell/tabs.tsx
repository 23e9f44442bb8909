import type { ComponentType } from 'react';
import type { MainTab } from '#/events';
import { openCreateCharacter } from '#/features/create-character';
import { DiscoverTab } from '#/features/discover';
import { HomePage } from '#/features/home';
import { MineTab } from '#/features/me';
import { MessageTab, unread } from '#/features/messages';
import { S } from '#/texts';
import { CreateGlyph, DiscoverGlyph, HomeGlyph, MeGlyph, MessageGlyph } from './glyphs';

export interface Tab {
  /** What a `TabbarEvent` calls it. */
  name: MainTab;
  title: () => string;
  Glyph: ComponentType;
  /** Without one it opens something over the others. */
  Page?: ComponentType;
  open?: () => unknown;
  /** A number or a text at the sign's corner; nothing while it is empty. */
  badge?: () => string;
}

/** The main screen's pages, in the order of the bar. The first shows at once, the others are fetched behind it. */
export const tabs: Tab[] = [
  { name: 'home', title: () => S.tabHome, Glyph: HomeGlyph, Page: HomePage },
  { name: 'messages', title: () => S.tabMessage, Glyph: MessageGlyph, Page: MessageTab, badge: () => unread.total },
  { name: 'create', title: () => S.tabCreate, Glyph: CreateGlyph, open: openCreateCharacter },
  { name: 'discover', title: () => S.Discover, Glyph: DiscoverGlyph, Page: DiscoverTab },
  { name: 'me', title: () => S.tabMe, Glyph: MeGlyph, Page: MineTab },
];
