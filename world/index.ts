// The people of Melvo: who they are, what they look like, what they answer and how they sound.
export { type Creator, creators } from './creators';
export { media } from './media';
export { type Person, people, type Voice } from './people';
export { type PictureOptions, paintAhead, pictureOf } from './pictures';
export { nextReply, nextTurn, openingThoughts, suggestReplies } from './replies';
export { voiceFrom, voiceOf } from './voices';
