// What a character answers. Among all that they can say (people/, knows/) the line is looked for whose cues have most in common
// with the message; general.json has the cues for what everybody says, subjects/ has patterns for the commonest. Small talk moves
// the scene by one turn of `goOn`. Danger gets plain help, grief is stayed with, the young aren't flirted with. All memory is
// read back from the history: the chat so far, newest last, without the new message.

export { nextReply, nextTurn, openingThoughts, suggestReplies } from './anyone';
export { inDanger } from './danger';
export { aboutThem, ideaFor, signOfYouth, speakerOf, startedFrom } from './invented';
export { factsFrom } from './memory';
export { grieving, mayBreakSilence } from './reply';
export { type Message, saysYoung } from './understand';
