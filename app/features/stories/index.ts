export { openStory } from './openStory';
export { ReadTab } from './ReadTab';
