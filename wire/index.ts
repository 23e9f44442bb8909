export * from './codes';
export * from './endpoint';
export * from './endpoints';
export * from './fields';
export * from './records';
export * from './signing';
