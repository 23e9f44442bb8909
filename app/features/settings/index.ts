export { openDocument, openSettings } from './openSettings';
