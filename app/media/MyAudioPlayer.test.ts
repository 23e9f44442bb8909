/*
 * Checks the audio players against a fake element that records each instance made and tells its
 * events on command. The player module keeps its one element and the sounding player in module
 * variables, so fresh modules are loaded before each test, after `Audio` is replaced and the
 * record emptied.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

/** The browser's element, as far as players use it. */
class FakeAudio extends EventTarget {
  static made: FakeAudio[] = [];
  src = '';
  loop = false;
  muted = false;
  paused = true;
  ended = false;
  readyState = 0;
  currentTime = 0;
  duration = Number.NaN;
  error: unknown = null;

  constructor() {
    super();
    FakeAudio.made.push(this);
  }
  load() {}
  removeAttribute() {
    this.src = '';
  }
  pause() {
    this.paused = true;
  }
  /**
   * An async function runs up to its first await at once, so 'playing' is told before `playUrl`
   * returns and the tests can read the state directly. A missing file only rejects, which leaves
   * the player 'loading' until its catch has run.
   */
  async play() {
    if (this.src.includes('missing')) throw new DOMException('no such file', 'NotSupportedError');
    Object.assign(this, { paused: false, ended: false, readyState: 4, duration: 3 });
    this.tell('playing');
  }
  tell(event: string) {
    this.dispatchEvent(new Event(event));
  }
}

/**
 * Both are imported after the same reset, so the tests share one store with the player.
 */
const load = async () => ({
  ...(await import('./MyAudioPlayer')),
  ...(await import('#/device')),
});
let app: Awaited<ReturnType<typeof load>>;

beforeEach(async () => {
  vi.resetModules();
  vi.stubGlobal('Audio', FakeAudio);
  FakeAudio.made = [];
  app = await load();
});
afterEach(() => {
  // The mute choice outlives a module reset and would leak into the next test.
  app.CSpUtil.remove('CharacterAudioMute');
  vi.unstubAllGlobals();
});

it('lets one sound at a time and tells each player’s state', () => {
  const [first, second] = [new app.MyAudioPlayer(), new app.MyAudioPlayer()];
  first.playUrl('');
  // An empty address returns before the shared element is even created.
  expect(FakeAudio.made).toHaveLength(0);

  first.playUrl('/a.wav');
  expect(first).toMatchObject({ state: 'playing', duration: 3 });
  second.playUrl('/b.wav', { loop: true });
  expect([first.state, second.state]).toEqual(['stop', 'playing']);

  first.stop(); // does not touch what another one plays
  const [audio, ...more] = FakeAudio.made;
  expect(more).toEqual([]);
  expect(audio).toMatchObject({ src: '/b.wav', loop: true, paused: false });

  // Both flags are set, as at a real end; the player looks at `ended` first, so it reports
  // 'completed' and not 'paused'.
  Object.assign(audio, { paused: true, ended: true });
  audio.tell('ended');
  expect([first.state, second.state]).toEqual(['stop', 'completed']);
});

it('gives up on a sound that can’t be played', async () => {
  const player = new app.MyAudioPlayer();
  player.playUrl('/missing.wav');
  expect(player.state).toBe('loading');
  await vi.waitFor(() => expect(player.state).toBe('stop'));
});

it('stops all on demand, and each can play again', async () => {
  const player = new app.MyAudioPlayer();
  player.playUrl('/a.wav');
  new app.MyAudioPlayerPlayStopEvent().fire();
  await vi.waitFor(() => expect(player.state).toBe('stop'));
  player.playUrl('/a.wav');
  expect(player.state).toBe('playing');
});

it('has one mute choice for all, which stays', async () => {
  const player = new app.MyAudioPlayer();
  player.playUrl('/a.wav');
  expect(FakeAudio.made[0].muted).toBe(false);
  new app.MyAudioPlayerToggleMuteEvent(true).fire();
  await vi.waitFor(() => expect(FakeAudio.made[0].muted).toBe(true));

  // New modules stand for a restart: a second element is made, hence index 1, and it takes its
  // muting from the store.
  vi.resetModules();
  app = await load();
  new app.MyAudioPlayer().playUrl('/b.wav');
  expect(FakeAudio.made[1].muted).toBe(true);
});
