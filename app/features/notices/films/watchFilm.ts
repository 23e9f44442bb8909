/** Shows a short film that brings coins, to whoever asked for one. Ends when it is closed. */
export const watchFilm = async () => (await import('./show')).showFilm();
