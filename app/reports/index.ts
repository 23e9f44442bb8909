export { SensorManager, SensorsUtil } from './SensorsUtil';
