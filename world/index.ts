// The sample world: its people, what they look like, what they answer and how they sound; what one can read and watch.
export { creators, type Member } from './creators';
export { type Drama, dramas } from './dramas';
export { media } from './media';
export { type Novel, novels } from './novels';
export { cast, type Person, people, personOf, type Voice } from './people';
export {
  type Appearance,
  adPage,
  artOf,
  cardPicture,
  lookChoices,
  momentPicture,
  type PictureOptions,
  paintAhead,
  pictureOf,
  placePicture,
} from './pictures';
export { nextReply, nextTurn, openingThoughts, suggestReplies } from './replies';
export { type Round, type Story, stories } from './stories';
export { type Comment, type Post, posts, readers, type Thread, threads } from './talk';
export { voiceFrom, voiceOf } from './voices';
export { type NamedVoice, namedVoice, nearestVoice, sampleOf, voiceLibrary } from './voices/library';
