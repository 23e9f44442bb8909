/*
 * Checks that the stack of layers and the browser's history stay in step when pages are replaced,
 * closed or refuse to go. The first test only watches the history calls; the second runs on a fake
 * history that moves late, so it waits for each depth before the next step.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Nav } from './Nav';

afterEach(() => vi.unstubAllGlobals());

/** The browser's history: it moves later than it is told to, and a new entry ends what lay ahead. */
class Visits {
  private entries: { depth?: number }[] = [{}];
  private at = 0;
  left = false;

  get state() {
    return this.entries[this.at];
  }
  pushState(state: object) {
    // What lay ahead is cut off: a push from place 0 leaves two entries, whatever came after.
    this.entries = [...this.entries.slice(0, ++this.at), state];
  }
  replaceState(state: object) {
    this.entries[this.at] = state;
  }
  back = () => this.go(-1);
  go = (by: number) =>
    setTimeout(() => {
      this.at += by;
      if (!this.state) this.left = true;
      else dispatchEvent(new PopStateEvent('popstate', { state: this.state }));
    }, 5);
}

it('a page closed while it still comes leaves nothing of the one it replaced', async () => {
  const go = vi.spyOn(history, 'go').mockReturnValue();
  const nav = new Nav();
  const drawn = () => nav.layers.map(({ node }) => node);
  void nav.push(() => 'first');
  const old = nav.push(() => 'old');
  void nav.replace(() => 'new');
  expect(await old).toBeUndefined();
  expect(drawn()).toEqual(['first', 'old', 'new']);
  const coming = nav.top!;
  nav.back();
  nav.settle(coming);
  expect(drawn()).toEqual(['first']);
  // The replacement took over the old page's entry, so closing it goes back one step, not two.
  await vi.waitFor(() => expect(go).toHaveBeenCalledWith(-1));
  go.mockRestore();
});

it('a page that asks before it goes leaves the way back as it was', async () => {
  const visits = new Visits();
  vi.stubGlobal('history', visits);
  const nav = new Nav();
  nav.start('first');
  // The first tap makes the stack put an entry below the first page.
  dispatchEvent(new PointerEvent('pointerup'));
  const drawn = () => nav.live.map(({ node }) => node);
  const isAt = (depth: number) => vi.waitFor(() => expect(visits.state?.depth).toBe(depth));

  void nav.push(() => 'profile');
  let changed = true;
  nav.top!.vetoes.push(() => {
    if (changed) void nav.push(() => 'quit?', { over: true });
    return changed;
  });
  await isAt(1);
  visits.back();
  await vi.waitFor(() => expect(drawn()).toEqual(['first', 'profile', 'quit?']));
  // Back had moved to depth 0; the refusal steps forward to 1 first, and then the dialog is pushed
  // as 2.
  await isAt(2);

  changed = false;
  // Closing the profile takes the dialog on it along, so the history goes back two entries at
  // once.
  nav.close(nav.live[1]!.id);
  await isAt(0);
  void nav.push(() => 'settings');
  await isAt(1);
  visits.back();
  await isAt(0);
  expect(drawn()).toEqual(['first']);
  expect(visits.left).toBe(false);
});
