export { type Shared, share } from './share';
