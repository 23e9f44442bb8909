export { openStory } from './openStory';
