export { openFollowPage } from './openFollowPage';
