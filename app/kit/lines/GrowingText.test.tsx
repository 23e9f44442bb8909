/*
 * Checks GrowingText against segments, since it writes its last paragraph straight into the DOM
 * and could drift from what React drew.
 */
import { act, cleanup, render } from '@testing-library/react';
import { observable } from 'mobx';
import { afterEach, expect, it } from 'vitest';
import { GrowingText } from './GrowingText';
import { segments } from './segments';

afterEach(cleanup);

it('shows at every moment what has arrived, told apart', () => {
  const line = observable({ content: '' });
  const { container } = render(<GrowingText line={line} />);
  // Empty paragraphs are left out: GrowingText keeps one even for an empty message, where segments
  // finds none.
  const shown = () =>
    [...container.querySelectorAll('p')]
      .map(p => ({ kind: p.classList.contains('chat-acted') ? 'acted' : 'said', text: p.textContent }))
      .filter(({ text }) => text);
  for (const letter of 'Hi there. *waves*\nSit "down" now! *pours tea* *smiles* Milk?') {
    act(() => {
      line.content += letter;
    });
    expect(shown()).toEqual(segments(line.content, { growing: true }));
  }
});
