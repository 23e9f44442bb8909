import type { ComponentType } from 'react';
import { HomePage } from '#/features/home';
import { S } from '#/texts';
import { HomeGlyph } from './glyphs';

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
export const tabs: Tab[] = [{ index: 0, title: () => S.tabHome, Glyph: HomeGlyph, Page: HomePage }];
