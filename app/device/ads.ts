// The network that sells films to watch for a reward. Ours has films about our own stories, and is asked as any other
// would be: it can have one, have none, or not answer.

export interface Film {
  /** The address of the page that plays it. */
  page: string;
  /** The story that it is about. */
  story: string;
  title: string;
  hook: string;
}

const TRIES = 3;
const PATIENCE_MS = 6000;

async function fetched(address: URL | string) {
  const answer = await fetch(address, { signal: AbortSignal.timeout(PATIENCE_MS) });
  if (!answer.ok) throw new Error(`No film: ${answer.status}`);
  return answer;
}

/**
 * Gets a film ready to play at once; undefined when there is none to be had. `after` is the story of the one seen last,
 * if the user lets us remember it.
 */
export async function loadFilm({ after, underAge }: { after: string; underAge: boolean }): Promise<Film | undefined> {
  const query = new URLSearchParams({ after, under_age: underAge ? '1' : '0' });
  for (let tries = 0; tries < TRIES; tries++) {
    try {
      const answer = await fetched(`/media/ads/next?${query}`);
      if (answer.status === 204) return;
      const film: Film = await answer.json();
      // The frame finds it in the browser's own store.
      await (await fetched(film.page)).arrayBuffer();
      return film;
    } catch {
      // The next try may get one.
    }
  }
}
