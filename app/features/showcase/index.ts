export { openShowcase } from './openShowcase';
