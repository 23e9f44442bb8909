import type { Somebody } from '#wire';
import { Networking } from '../calls';
import type { Partner } from '../Partner';
import { ChatStyle } from '../style/ChatStyle';

/** A character as far as they are made up. */
export interface Draft extends Omit<Somebody, 'id'> {
  introduction?: string;
  description?: string;
  initialMessage?: string;
}

/** Somebody to talk with before they are made: they answer, and nothing of it is kept. */
export function tryOut(draft: Draft): Partner & { style: ChatStyle } {
  const { name = '', picture = '', introduction = '', description = '', initialMessage = '' } = draft;
  const character = { nickname: name, avatar: picture, introduce: introduction, description, initialMessage };
  const style = new ChatStyle();
  return {
    ...draft,
    id: '',
    style,
    answer: (message, options) =>
      Networking.streamAiChatForPreview({ ...character, message, modelId: style.modelId }, options),
    choose: messageId => Networking.postAiMessageResponse({ characterId: '', messageId }),
  };
}
