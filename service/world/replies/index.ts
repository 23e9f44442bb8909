// What a character answers. A message is named by what it is (understand.ts, ordinary.ts); the character's own lines on that
// subject come first, then lines that suit anybody. "Go on" and idle talk move the scene by one beat of `goOn`. Danger gets
// plain help, grief is stayed with, the young aren't flirted with. All memory is read back from the history.
// `history` is the chat so far, newest last, without the new message.
export { grieving, nextReply } from './reply';
export { openingThoughts, suggestReplies } from './suggest';
export type { Message } from './understand';
