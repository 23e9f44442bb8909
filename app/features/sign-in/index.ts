export { genders } from './genders';
export { InterestTagsWidget } from './InterestTagsWidget';
export { LoginPage } from './LoginPage';
export { LoginSheet } from './LoginSheet';
export { LoginUtils } from './LoginUtils';
