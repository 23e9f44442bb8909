// What the chat with a character offers beside talking. A feature adds its line where it belongs, in the order shown;
// what isn't always there says when it is.
import { Ban, Flag, HeartPulse, type LucideIcon, RotateCcw } from 'lucide-react';
import type { ComponentType } from 'react';
import { block, report } from '#/features/people';
import { DrawerSign } from '../drawer/DrawerSign';
import { S } from '../texts';
import { peek } from '../thoughts/peek';
import type { CharacterChat } from './CharacterChat';
import { CommentSign } from './CommentSign';
import { restart } from './restart';

export interface Offer {
  title: () => string;
  Icon: LucideIcon;
  /** Its name in the reports. */
  reported: string;
  isShown?: (chat: CharacterChat) => boolean;
  run: (chat: CharacterChat) => unknown;
}

/** At the end of the header. Each draws itself. */
export const signs: ComponentType<{ chat: CharacterChat }>[] = [CommentSign, DrawerSign];

/** Above the input bar. */
export const chips: Offer[] = [
  {
    title: () => S.chatInputHeaderInnerThoughts,
    Icon: HeartPulse,
    reported: 'InnerMonologue',
    isShown: ({ partner }) => partner.role.haveInnerMonologue,
    run: peek,
  },
];

/** Below the input bar. */
export const tools: Offer[] = [
  { title: () => S.Restart, Icon: RotateCcw, reported: 'Profile', run: restart },
  { title: () => S.melvoReport, Icon: Flag, reported: 'Profile', run: ({ partner }) => report(partner) },
  { title: () => S.Block, Icon: Ban, reported: 'Profile', run: ({ partner }) => block(partner) },
];
