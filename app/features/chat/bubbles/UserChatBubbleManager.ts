import { action, observable } from 'mobx';
import type { UserBubble } from '#wire';
import { Networking } from '../calls';

/** The bubble styles that the user has chosen, for every character's messages and for their own. */
class UserChatBubbleManager {
  @observable accessor roleBubbleId = 1;
  @observable accessor myBubbleId = 1;

  async refreshUserChatBubble() {
    const { success, data } = await Networking.getUserBubble();
    if (success) this.learn(data);
  }

  @action private learn({ roleBubbleId, myBubbleId }: UserBubble) {
    this.roleBubbleId = roleBubbleId ?? this.roleBubbleId;
    this.myBubbleId = myBubbleId ?? this.myBubbleId;
  }
}

export const userChatBubbleManager = new UserChatBubbleManager();
