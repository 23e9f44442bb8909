import type { CallOptions } from '#/net';
import { getAIChatModelID, getChatSessionIdNew } from '#/session';
import type { RoleInfoModel } from '#wire';
import { ChatItemModel } from '../ChatItemModel';
import type { Partner } from '../Partner';
import { Networking } from './calls';

/** A moment of a story, at which its reader talks with somebody. */
export interface Moment {
  storyId: string;
  /** The round at which they stopped. */
  indexId: string;
  /** Where they are. */
  background: string;
}

/** Somebody in a story, as they are at one moment of it. */
export class Companion implements Partner {
  /** This talk's own: what is written there stays apart from the chat with them. */
  readonly id: string;
  readonly name: string;
  readonly picture: string;
  readonly background: string;
  readonly isForbidden: boolean;

  constructor(
    private readonly who: RoleInfoModel,
    private readonly moment: Moment,
  ) {
    this.id = `story ${moment.storyId} ${moment.indexId} ${who.id}`;
    this.name = who.name;
    this.picture = who.picture;
    this.background = moment.background;
    this.isForbidden = who.isPrivate;
  }

  answer(message: string, options: CallOptions) {
    const { id: characterId } = this.who;
    const { storyId, indexId } = this.moment;
    const sessionId = getChatSessionIdNew(characterId);
    const modelId = getAIChatModelID(characterId);
    return Networking.streamFreeChat({ storyId, indexId, characterId, sessionId, modelId, message }, options);
  }

  /** All of it comes at once. */
  async remember(page: number) {
    const { storyId, indexId } = this.moment;
    if (page > 1) return { success: true, fromCache: false, code: 0, msg: '', data: [] };
    const answer = await Networking.getFreeChatList({ storyId });
    const said = answer.data.list[indexId]?.chatRecord.filter(({ roleId }) => roleId === this.who.id) ?? [];
    const items = said.map(({ id: messageId, actId, sender, message: content }) => {
      const messageType = sender.toLowerCase() === 'you' ? 'myText' : 'text';
      return new ChatItemModel({ messageId, actId, content, messageType, isFinished: true });
    });
    return { ...answer, data: items.reverse() };
  }

  voiceOf({ messageId, content }: ChatItemModel) {
    return Networking.postGetStoryVoice({ roleId: this.who.id, messageId, content });
  }
}
