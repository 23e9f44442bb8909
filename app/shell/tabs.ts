/*
 * Lists the tabs whose feature folder was there at build time. Each page is loaded when it is
 * first rendered.
 */
import { House, type LucideIcon, MessageCircle, User } from 'lucide-react';
import { type ComponentType, lazy } from 'react';
import { S } from '#/texts';

export interface Tab {
  index: number;
  title: () => string;
  icon: LucideIcon;
  Page: ComponentType;
}

// For the time in which the pages are being built: those that exist show.
const features = import.meta.glob('../features/{home,messages,me}/index.ts');
/**
 * Gives undefined when the glob found no such file. Otherwise the named export is handed over as
 * default, the only one that lazy takes.
 */
const from = (feature: string, name: string) => {
  const load = features[`../features/${feature}/index.ts`];
  return load && lazy(async () => ({ default: ((await load()) as Record<string, ComponentType>)[name] }));
};

const all = [
  { index: 0, title: () => S.tabHome, icon: House, Page: from('home', 'HomePage') },
  { index: 1, title: () => S.tabMessage, icon: MessageCircle, Page: from('messages', 'MessagePage') },
  { index: 3, title: () => S.tabMe, icon: User, Page: from('me', 'MinePage') },
];

/**
 * The cast holds because the filter has dropped every tab without a Page.
 */
export const tabs = all.filter(tab => tab.Page) as Tab[];
