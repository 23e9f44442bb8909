export { watchFilm } from './films/watchFilm';
