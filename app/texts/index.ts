export { type Key, S, texts } from './S';
