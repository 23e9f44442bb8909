// @vitest-environment node
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { describe, expect, it } from 'vitest';
import { creators, dramas, media, novels, people, personOf, posts, readers, stories, threads } from '.';
import { stories as drawn } from './pictures/places/stories';

const ids = (all: readonly { id: string }[]) => new Set(all.map(({ id }) => id));
const members = ids([...creators, ...readers()]);

describe('what one can read and watch', () => {
  it.each(stories().map(story => [story.title, story] as const))('%s leads to each of its ends', (_, story) => {
    const rounds = new Map(story.rounds.map(round => [round.id, round]));
    const ways = [story.rounds[0]!.id];
    // The loop also visits what is pushed onto `ways` while it runs, so it walks the story from
    // its first round. Leaving out rounds already listed lets it finish when a story leads back to
    // an earlier one.
    for (const id of ways) {
      const { next, options = [], end, who, place, says } = rounds.get(id)!;
      const on = next ? [next] : options.map(({ to }) => to);
      // Holds both ways: a round without an end must lead on, and one with an end must not.
      expect(Boolean(end), `round ${id} goes on or ends`).toBe(!on.length);
      expect(who === 'choice', `round ${id} asks`).toBe(options.length > 0);
      // Names that are not in the cast stay names instead of becoming ids, so a misspelt speaker
      // shows up here.
      expect(['aside', 'you', 'choice', ...ids(story.cast)], `round ${id}`).toContain(who);
      // The keys must match the cast exactly, so nobody is without lines at a round and no lines
      // belong to a stranger.
      expect(new Set(Object.keys(says)), `who can be talked with at round ${id}`).toEqual(ids(story.cast));
      expect(Object.keys(drawn[story.name]!), `round ${id}`).toContain(place);
      ways.push(...on.filter(to => !ways.includes(to)));
    }
    // A round that nothing leads to is missing from `ways`. The opposite mistake, a way to a round
    // that doesn't exist, has already failed at the lookup in the loop.
    expect(ids(story.rounds), 'every round can be reached').toEqual(new Set(ways));
    expect(story.rounds.filter(({ end }) => end).length).toBeGreaterThan(1);
  });

  it('names only people, stories and rounds that exist, and no number twice', () => {
    const works = [...stories(), ...novels(), ...dramas()];
    // Cast members who are not among `people` are added, so that their ids are compared as well.
    const all = [...people, ...stories().flatMap(({ cast }) => cast.filter(one => !people.includes(one))), ...works];
    // An id used twice is counted once in the set, which makes it smaller than the sum.
    expect(new Set([...ids(all), ...members]).size).toBe(all.length + members.size);
    for (const { creator, cast } of works) {
      expect(members).toContain(creator);
      expect(cast.length).toBeGreaterThan(0);
    }
    // The keys are the values that a thread's `on` can have, so each thread is looked up among
    // things of its own kind.
    const has = {
      character: personOf,
      story: (id: string) => ids(stories()).has(id),
      novel: (id: string) => ids(novels()).has(id),
    };
    for (const { on, of, by, replies = [] } of threads()) {
      expect(has[on](of), `${on} ${of}`).toBeTruthy();
      for (const who of [by, ...replies.map(reply => reply.by)]) expect(members).toContain(who);
    }
    for (const post of posts()) {
      for (const { by } of [post, ...post.comments]) expect(members).toContain(by);
      // A post is either about a character or about rounds of one story, and those rounds must
      // belong to that very story.
      if ('character' in post) expect(personOf(post.character)).toBeTruthy();
      else
        for (const round of post.rounds)
          expect(ids(stories().find(({ id }) => id === post.story)!.rounds)).toContain(round);
    }
  });

  it('has films that can be watched from any point, with stills and subtitles', async () => {
    const app = media(mkdtempSync(join(tmpdir(), 'melvo-')));
    // The app is asked directly, so the `/media` at the front of the addresses is taken off.
    // Asking for the first 100 bytes gets a 206 only where ranges are honoured; a whole file would
    // come as 200.
    const ask = (address: string) => app.request(address.replace('/media', ''), { headers: { Range: 'bytes=0-99' } });
    for (const { cover, episodes } of dramas())
      for (const address of [
        cover,
        ...episodes.flatMap(({ film, still, subtitles }) => [film, still, subtitles('en')]),
      ])
        expect((await ask(address)).status, address).toBe(206);
    const film = await ask(dramas()[0]!.episodes[0]!.film);
    expect(film.headers.get('Content-Type')).toBe('video/mp4');
  });

  it.each(['ar', 'es', 'id', 'ja', 'ko', 'pt', 'zh'])('says every line of the dramas in %s, too', async language => {
    const app = media(mkdtempSync(join(tmpdir(), 'melvo-')));
    // Spoken lines begin with a `<v` voice tag, so timings, which are the same in each language,
    // don't count as untranslated.
    const linesOf = async (address: string) =>
      (await (await app.request(address.replace('/media', ''))).text())
        .split('\n')
        .filter(line => line.startsWith('<v'));
    for (const { subtitles } of dramas().flatMap(({ episodes }) => episodes)) {
      const english = await linesOf(subtitles('en'));
      const translated = await linesOf(subtitles(language));
      expect(translated).toHaveLength(english.length);
      // A line left in English would be found again word for word among the English ones.
      expect(translated.filter(line => english.includes(line))).toEqual([]);
    }
  });
});
