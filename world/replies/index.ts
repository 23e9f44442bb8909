// What a character answers. A message is named by what it is (understand.ts, subjects/); the character's own lines on that
// subject come first, then lines that suit anybody. Idle talk moves the scene by one turn of `goOn`, or brings back what the
// user told. Danger gets plain help, grief is stayed with, the young aren't flirted with. All memory is read back from the
// history: the chat so far, newest last, without the new message.

export { nextReply, nextTurn, openingThoughts, suggestReplies } from './anyone';
export { inDanger } from './danger';
export { aboutThem, ideaFor, signOfYouth, speakerOf, startedFrom } from './invented';
export { factsFrom } from './memory';
export { grieving, mayBreakSilence } from './reply';
export { type Message, saysYoung } from './understand';
