export { reportCrashes } from './crashes';
export { type Properties, type Report, row, type Value } from './rows';
export { reportsOf, SensorManager, SensorsUtil } from './SensorsUtil';
export { reportUse } from './use';
