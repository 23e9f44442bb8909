export { block } from './block';
export { CreateBy } from './CreateBy';
export { FollowBtn } from './FollowBtn';
export { follow, isFollowed } from './follow';
export { openBlockedAccounts, openCharacter, openCreator, openFollowPage, showCreator } from './openPeople';
export { report } from './report';
