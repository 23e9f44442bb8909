import type { ComponentType } from 'react';
import { HomePage } from '#/features/home';
import { MineTab } from '#/features/me';
import { MessageTab, unread } from '#/features/messages';
import { S } from '#/texts';
import { HomeGlyph, MeGlyph, MessageGlyph } from './glyphs';

export interface Tab {
  /** What a `TabbarEvent` calls it; 2 is the page of discoveries. */
  index: number;
  title: () => string;
  Glyph: ComponentType;
  Page: ComponentType;
  /** A number or a text at the sign's corner; nothing while it is empty. */
  badge?: () => string;
}

/** The main screen's pages, in the order of the bar. The first shows at once, the others are fetched behind it. */
export const tabs: Tab[] = [
  { index: 0, title: () => S.tabHome, Glyph: HomeGlyph, Page: HomePage },
  { index: 1, title: () => S.tabMessage, Glyph: MessageGlyph, Page: MessageTab, badge: () => unread.total },
  { index: 3, title: () => S.tabMe, Glyph: MeGlyph, Page: MineTab },
];
