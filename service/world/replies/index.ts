// What a character answers. `history` is the chat so far, newest last, without the new message.
export { nextReply } from './reply';
export { openingThoughts, suggestReplies } from './suggest';
export type { Message } from './understand';
