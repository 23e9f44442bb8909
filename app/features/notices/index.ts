export { watchFilm } from './films/watchFilm';
export { requestStartUpAlerts } from './start/requestStartUpAlerts';
