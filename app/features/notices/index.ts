export { watchFilm } from './films/watchFilm';
export { requestCommonPopUp } from './start/requestCommonPopUp';
export { requestStartUpAlerts } from './start/requestStartUpAlerts';
