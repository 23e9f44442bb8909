import { observable, runInAction } from 'mobx';
import { Networking } from '../calls';

/** The bubble styles that the user has chosen, for every character's messages and for their own. */
class UserChatBubbleManager {
  @observable accessor roleBubbleId = 1;
  @observable accessor myBubbleId = 1;

  async refreshUserChatBubble() {
    const { success, data } = await Networking.getUserBubble();
    if (!success) return;
    runInAction(() => {
      this.roleBubbleId = data.roleBubbleId ?? this.roleBubbleId;
      this.myBubbleId = data.myBubbleId ?? this.myBubbleId;
    });
  }
}

export const userChatBubbleManager = new UserChatBubbleManager();
