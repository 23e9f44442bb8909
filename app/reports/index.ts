export { reportCrashes } from './crashes';
export { SensorManager, SensorsUtil } from './SensorsUtil';
