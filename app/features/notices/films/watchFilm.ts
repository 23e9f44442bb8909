/**
 * Shows a short film that brings coins, to whoever asked for one. Ends when it is closed. `reward` gets other coins than
 * usual at its end, and answers how many came.
 */
export const watchFilm = async (reward?: () => Promise<number>) => (await import('./show')).showFilm(reward);
