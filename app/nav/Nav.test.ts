import { expect, it, vi } from 'vitest';
import { Nav } from './Nav';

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
  await vi.waitFor(() => expect(go).toHaveBeenCalledWith(-1));
  go.mockRestore();
});
