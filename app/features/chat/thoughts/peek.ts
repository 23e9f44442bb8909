import { CSpUtil } from '#/device';
import { pay } from '#/session';
import { ChatItemModel } from '../ChatItemModel';
import type { CharacterChat } from '../character/CharacterChat';
import { S } from '../texts';
import { showInnerThoughts } from './ChatInnerThoughtsSheet';

const NO_TIPS = 'innerThoughtsNoTips';
/** What it costs where the character doesn't say. */
const COINS = 30;

/** Looks into the character's thoughts: a few times a day for nothing, then for coins. */
export async function peek(chat: CharacterChat) {
  const { partner } = chat;
  if (chat.isSending) return chat.tell(S.TheCharacterIsTypingPleaseWait);
  const { innerMonologueCoins, innerMonologueSurplus: free, innerMonologueTotal } = partner.role;
  const price = free ? 0 : innerMonologueCoins || COINS;
  const title = S.chatInputHeaderInnerThoughts;
  // Only whoever has seen the price may settle that they aren't asked again.
  const question = free
    ? { title, message: S.ChatAIReplyNoticeFree(free, innerMonologueTotal) }
    : {
        title,
        message: `${S.chatInputHeaderInnerThoughtsDialogPurchase}: ${price} ${S.Coins}`,
        confirmText: S.goPurchase,
        tick: { text: S.chatInputHeaderInnerThoughtsDialogNoTips, ticked: false },
      };
  const thoughts = new ChatItemModel({ messageType: 'innerThoughts', isLoading: true });
  const paid = await pay(price, CSpUtil.getBool(NO_TIPS) ? undefined : question, ticked => {
    if (ticked) CSpUtil.setBool(NO_TIPS, true);
    void showInnerThoughts(partner, thoughts);
    return chat.sendInnerThoughtsItemRequest(thoughts);
  });
  // Nothing came: there is nothing to look at.
  if (!paid) thoughts.isFail = true;
  // One less is free now.
  else if (free) await chat.getRoleInfo();
}
