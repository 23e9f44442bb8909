/*
 * Feeds a message to `GrowingText` letter by letter and checks after each one that the paragraphs
 * on the page match what `segments` makes of the text so far.
 */
import { act, cleanup, render } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { ChatItemModel } from '../ChatItemModel';
import { GrowingText } from './GrowingText';
import { segments } from './segments';

afterEach(cleanup);

it('shows at every moment what has arrived, told apart', () => {
  const item = new ChatItemModel();
  const { container } = render(<GrowingText item={item} keepBreaks={false} />);
  const shown = () =>
    [...container.querySelectorAll('p')]
      .map(p => ({ kind: p.classList.contains('chat-acted') ? 'acted' : 'said', text: p.textContent }))
      .filter(({ text }) => text);
  for (const letter of 'Hi there. *waves*\nSit "down" now! *pours tea* *smiles* Milk?') {
    // `act` lets the drawing finish before the page is compared.
    act(() => {
      item.content += letter;
    });
    expect(shown()).toEqual(segments(item.content, { growing: true }));
  }
});
