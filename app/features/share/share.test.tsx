/*
 * Runs share() through the real sheet and navigation, with only the phone and the network
 * replaced. Both arrays are filled by those replacements and emptied before each test. One test
 * has a phone that can share, the other takes that away.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { nav, Stack } from '#/nav';
import { share } from '.';

/** What the phone's own sheet was given. */
let shared: ShareData[];
/**
 * The paths that were fetched, pictures and server calls alike.
 */
let asked: string[];

beforeEach(() => {
  shared = [];
  asked = [];
  vi.stubGlobal('fetch', async (address: string) => {
    // The origin completes relative addresses, so "/media/ada.png" and a full address both end as
    // a path.
    asked.push(new URL(address, location.origin).pathname);
    return new Response(new Blob(['a picture'], { type: 'image/png' }));
  });
  Object.assign(navigator, { share: async (what: ShareData) => void shared.push(what), canShare: () => true });
  nav.start(<i />);
  render(<Stack absent={() => null} />);
});
afterEach(() => {
  // These were put on the real navigator, which unstubAllGlobals knows nothing of. That the second
  // test has already removed one does no harm.
  for (const way of ['share', 'canShare']) Reflect.deleteProperty(navigator, way);
  nav.closeAll();
  cleanup();
  vi.unstubAllGlobals();
});

it('hands a link to the phone at once, and a picture after a look at it', async () => {
  expect(await share({ title: 'Ada', link: 'https://melvo.example/chat/7' })).toBe(true);
  expect(shared).toMatchObject([{ title: 'Ada', url: 'https://melvo.example/chat/7' }]);

  // Not awaited yet: it settles only after a button in the sheet is tapped.
  const sharing = share({ picture: '/media/ada.png' });
  fireEvent.click(await screen.findByRole('button', { name: 'More' }));
  expect(await sharing).toBe(true);
  expect(shared[1].files).toMatchObject([{ type: 'image/png', name: expect.stringMatching(/\.png$/) }]);
  // Once a day it earns coins.
  await vi.waitFor(() => expect(asked).toContain('/api/user/task/onceTaskFinish'));
});

it('lets a link be copied where the phone has no sheet', async () => {
  // Must go before share() is called, which looks for it to choose between the two sheets.
  Reflect.deleteProperty(navigator, 'share');
  const copied = vi.spyOn(navigator.clipboard, 'writeText').mockResolvedValue();
  const sharing = share({ text: 'Look', link: 'https://melvo.example' });
  fireEvent.click(await screen.findByRole('button', { name: 'Copy' }));
  expect(await sharing).toBe(true);
  expect(copied).toHaveBeenCalledWith('Look\nhttps://melvo.example');
});
