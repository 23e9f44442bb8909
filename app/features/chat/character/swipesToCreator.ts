import { openCreator } from '#/features/people';
import { draggable } from '#/nav';
import type { CharacterChat } from './CharacterChat';

/** A swipe towards the start, as to a next page, leads to whoever made the character. */
export const swipesToCreator = ({ partner }: CharacterChat) =>
  draggable(page => {
    const forth = (x: number) => (document.dir === 'rtl' ? x : -x);
    return {
      // Only a clearly level one: the list scrolls under the same finger.
      takes: ({ x, y }, { target }) =>
        partner.role.authorId !== '' && forth(x) > 2 * Math.abs(y) && !scrollsAside(target, page),
      move: () => {},
      end: (_, speed) => {
        const { authorId: id, authorName: name } = partner.role;
        if (forth(speed.x) > 0) void openCreator({ id, name });
      },
    };
  });

/** Where a bubble's edge looks out, nothing scrolls yet. */
const SLACK = 20;

/** Suggestions and chips lie in rows that are longer than the screen. */
function scrollsAside(target: Element, page: Element) {
  for (let at: Element | null = target; at && at !== page; at = at.parentElement)
    if (at.scrollWidth > at.clientWidth + SLACK && /auto|scroll/.test(getComputedStyle(at).overflowX)) return true;
  return false;
}
