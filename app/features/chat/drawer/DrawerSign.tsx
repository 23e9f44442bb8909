/*
 * Draws the button at the end of the header that opens the settings drawer for the chat it is
 * given.
 */
import { Ellipsis } from 'lucide-react';
import { IconButton } from '#/kit';
import type { CharacterChat } from '../character/CharacterChat';
import { S } from '../texts';
import { showRightDrawer } from './RightDrawer';

export const DrawerSign = ({ chat }: { chat: CharacterChat }) => (
  <IconButton label={S.ChatSettings} onClick={() => showRightDrawer(chat)}>
    <Ellipsis className="size-24" />
  </IconButton>
);
