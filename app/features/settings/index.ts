export { openComplaint, openDocument, openSettings } from './openSettings';
