/*
 * Plays a choice of bubbles against the test service: trying on leaves the styles in use alone,
 * using one changes only the side that is turned to, and the other side's trial is kept.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { connectTo } from '#/net/connect';
import { userInfoManager } from '#/session';
import { serviceForTests } from '#service/phone';
import { Networking } from '../calls';
import { ChatBubblesSetModel } from './ChatBubblesSetModel';
import { userChatBubbleManager } from './UserChatBubbleManager';

beforeEach(async () => {
  connectTo(serviceForTests());
  userInfoManager.signIn((await Networking.freeLogin()).data);
});
afterEach(() => userInfoManager.signOut());

it('wears what was tried on only once it is used, each side for itself', async () => {
  const model = new ChatBubblesSetModel();
  // The constructor starts the loading, and sureUse does nothing until the chosen style is in the
  // list.
  await vi.waitFor(() => expect(model.bubbles.items).toHaveLength(19));
  model.select(2);
  model.turnTo('my');
  model.select(13);
  expect(userChatBubbleManager.inUse).toEqual({ role: 1, my: 1 });
  await model.sureUse();
  expect(userChatBubbleManager.inUse).toEqual({ role: 1, my: 13 });
  // Asks the service again, which shows that the choice was kept there too.
  await userChatBubbleManager.refreshUserChatBubble();
  expect(userChatBubbleManager.inUse).toEqual({ role: 1, my: 13 });
  model.turnTo('role');
  expect([model.selected?.id, model.isInUse]).toEqual([2, false]);
  model.close();
});
