import type { Somebody } from '#wire';
import { Networking } from '../calls';
import type { Partner } from '../Partner';
import { ChatStyle } from '../style/ChatStyle';

/** A character as far as they are made up. */
export interface Draft extends Omit<Somebody, 'id'> {
  introduction?: string;
  description?: string;
  initialMessage?: string;
  exampleDialogs?: string;
  /** "1" male, "2" female, "0" non-binary. */
  sex?: string;
  /** What the button says that ends the trial; that they are made, unless given. */
  doneText?: string;
}

/** Letters of each text: they travel in the address, and so much is enough to try somebody out. */
const LONGEST = 4000;
const begun = (text = '') => text.slice(0, LONGEST);

/** Somebody to talk with before they are made: they answer, and nothing of it is kept. */
export function tryOut(draft: Draft): Partner & { style: ChatStyle } {
  const { name = '', picture = '', introduction = '', sex } = draft;
  const character = {
    nickname: name,
    avatar: picture,
    introduce: introduction,
    description: begun(draft.description),
    initialMessage: begun(draft.initialMessage),
    exampleDialogs: begun(draft.exampleDialogs),
    sex,
  };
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
