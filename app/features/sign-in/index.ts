export { genders } from './genders';
export { InterestTagsWidget } from './InterestTagsWidget';
export { LoginPage } from './LoginPart';
export { LoginSheet } from './LoginSheet';
export { LoginUtils } from './LoginUtils';
