/*
 * Checks what a feed card says when drawn, and which cells `feedEntries` makes of a page and in
 * what order. The samples pass through the readers of `#wire`, so they use the server's field
 * names, and the cards are variations of `maren`.
 */
import { render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { HomeCategoryItemModel, HomeFeedPage } from '#wire';
import { feedEntries } from './feedEntries';
import { HomeFeedItem } from './HomeFeedItem';

const maren = { type: 1, object_id: '1001', title: 'Maren', create_by_name: 'Tom', num: 12 };

// Each row lays its fields over `maren` and gives the card's whole text, run together without
// spaces: tag, title, button, maker, number.
it.each([
  ['a character', {}, 'MarenBy@Tom12'],
  ['somebody whose maker has left', { create_by_name: 'null' }, 'MarenBy@Deleted Account12'],
  ['a story, to play', { type: 0 }, 'MarenPlayBy@Tom12'],
  ['a story with a button of its own', { type: 0, action_type: 'Go' }, 'MarenGoBy@Tom12'],
  ['a novel, its cover alone', { type: 4, card_tag: 'ssr' }, ''],
  ['moving pictures', { is_video_mode: 1 }, 'RealMarenBy@Tom12'],
  ['a rare card', { is_video_mode: 1, card_tag: 'ssr' }, 'SSRMarenBy@Tom12'],
  ['another tag', { is_video_mode: 1, card_tag: 'sr' }, 'MarenBy@Tom12'],
])('draws %s', (_, record, words) => {
  const { container, unmount } = render(<HomeFeedItem card={HomeCategoryItemModel.read({ ...maren, ...record })!} />);
  expect(container.textContent).toBe(words);
  unmount();
});

it('shows only what a tap can open, and puts what stands out in second place', () => {
  // As url_type is 3, the banner leads to its object_id, not to an address.
  const banner = { banner_type: 0, banner_info: { cover_image: '/b.webp', url_type: 3, object_id: '1002' } };
  const page = {
    list: [
      maren,
      { ...maren, type: 0, object_id: 'a story' },
      { ...maren, is_hween: true, object_id: 'of an event' },
      { ...maren, object_id: 'a call', voice_url: '/v', character_ai_id: '7' },
      { ...maren, object_id: 'a page', url: 'https://example.com/' },
      { ...maren, object_id: 'no page', url: 'javascript:alert(1)//http://x' },
    ],
    operation_list: { list: [{ type: 1 }, ...[1, 2, 3, 4].map(id => ({ ...maren, object_id: id }))] },
    banner,
  };
  const shown = (record: object, at = 1) =>
    feedEntries(HomeFeedPage.read(record)!, at).map(entry => {
      if (entry.kind === 'card') return entry.card.objectId;
      return entry.kind === 'block' ? entry.block.list.map(({ objectId }) => objectId).join() : entry.banner.coverImage;
    });
  // Three of the six cards lead nowhere and drop out. The block goes in at index 1, then the
  // banner at index 1 too, which pushes the block to third place; of its four usable cards three
  // stay.
  expect(shown(page)).toEqual(['1001', '/b.webp', '1,2,3', 'a story', 'a page']);
  expect(shown(page, 2)).toEqual(['1001', '1,2,3', 'a story', 'a page']);
  // A banner needs at least two entries already there, and one card is too few.
  expect(shown({ list: [maren], banner })).toEqual(['1001']);
  expect(shown({ ...page, list: [] })).toEqual(['1,2,3']);
  // Only types 0 and 2 put a banner among the cards.
  expect(shown({ ...page, banner: { banner_type: 1, banner_info: banner.banner_info } })).toEqual([
    '1001',
    '1,2,3',
    'a story',
    'a page',
  ]);
});
