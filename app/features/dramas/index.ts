export { openDrama, WatchedPart } from './openDrama';
