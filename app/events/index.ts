export { BaseEvent, EventBusUtils } from './bus';
export * from './events';
