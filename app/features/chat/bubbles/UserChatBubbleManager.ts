import { observableRef } from 'mobx';
import { Networking } from '../calls';

/** The bubble styles that the user has chosen, for every character's messages and for their own. */
class UserChatBubbleManager {
  @observableRef accessor inUse = { role: 1, my: 1 };

  get roleBubbleId() {
    return this.inUse.role;
  }
  get myBubbleId() {
    return this.inUse.my;
  }

  async refreshUserChatBubble() {
    const { success, data } = await Networking.getUserBubble();
    const { role, my } = this.inUse;
    if (success) this.inUse = { role: data.roleBubbleId ?? role, my: data.myBubbleId ?? my };
  }
}

export const userChatBubbleManager = new UserChatBubbleManager();
