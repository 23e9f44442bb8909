// What the chat with a character offers beside talking. A feature adds its line where it belongs, in the order shown;
// what isn't always there says when it is.
import { Ban, Flag, Globe, HeartPulse, Lock, type LucideIcon, Pencil, RotateCcw, Trash2 } from 'lucide-react';
import type { ComponentType } from 'react';
import { block, report } from '#/features/people';
import { DrawerSign } from '../drawer/DrawerSign';
import { S } from '../texts';
import { peek } from '../thoughts/peek';
import type { CharacterChat } from './CharacterChat';
import { CommentSign } from './CommentSign';
import { edit, isHidden, isOwn, remove, showOrHide } from './owner';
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
  { title: () => S.Edit, Icon: Pencil, reported: 'Profile', isShown: isOwn, run: edit },
  { title: () => S.melvoPublic, Icon: Globe, reported: 'Profile', isShown: isHidden, run: showOrHide },
  {
    title: () => S.melvoPrivate,
    Icon: Lock,
    reported: 'Profile',
    isShown: chat => isOwn(chat) && !isHidden(chat),
    run: showOrHide,
  },
  { title: () => S.delete, Icon: Trash2, reported: 'Profile', isShown: isOwn, run: remove },
  {
    title: () => S.melvoReport,
    Icon: Flag,
    reported: 'Profile',
    isShown: chat => !isOwn(chat),
    run: ({ partner }) => report(partner),
  },
  {
    title: () => S.Block,
    Icon: Ban,
    reported: 'Profile',
    isShown: chat => !isOwn(chat),
    run: ({ partner }) => block(partner),
  },
];
