export { block } from './block';
export { FollowBtn } from './FollowBtn';
export { follow, isFollowed } from './follow';
export { openBlockedAccounts, openFollowPage } from './openPeople';
export { report } from './report';
