/*
 * Shows the number of comments on a button that opens them, with 0 in the badge when there is no
 * count yet.
 */
import { MessageSquareText } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { openCharacterComments } from '#/features/comments';
import { IconButton } from '#/kit';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import type { CharacterChat } from './CharacterChat';

/** Leads to what people say about the character, and says how much that is. */
export const CommentSign = observer(({ chat }: { chat: CharacterChat }) => {
  const { id, name, picture, background, role } = chat.partner;
  // The role is asked for again only after `openCharacterComments` has resolved, so that the count
  // can take in what changed there.
  const open = async () => {
    SensorsUtil.reportCharacterCommentBtnClick(id);
    await openCharacterComments({ id, name, picture, background });
    await chat.getRoleInfo();
  };
  return (
    <IconButton label={`${S.AllComment} ${role.commentCount}`} className="relative" onClick={open}>
      <MessageSquareText className="size-24" />
      <span className="absolute start-24 top-3 min-w-14 rounded-7 bg-[#000000b3] px-3 font-semibold text-9 leading-14">
        {role.commentCount || 0}
      </span>
    </IconButton>
  );
});
