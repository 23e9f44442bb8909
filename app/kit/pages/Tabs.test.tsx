/*
 * Drives `Tabs` by keyboard through a small parent that keeps the chosen tab. Focus and the only
 * tab with `tabIndex` 0 must move together, stop at the ends, and go the other way on a
 * right-to-left page.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { afterEach, expect, it } from 'vitest';
import { Tabs } from './Tabs';

const tabs = ['One', 'Two', 'Three'].map(id => ({ id, title: id }));
const Kinds = () => {
  const [chosen, onChoose] = useState('One');
  return <Tabs tabs={tabs} chosen={chosen} onChoose={onChoose} />;
};

afterEach(() => {
  // The direction belongs to the document and outlasts a render, so it would leak into a later
  // test.
  document.dir = '';
});

it('is one stop for the keyboard, whose arrows go from tab to tab on the screen', () => {
  render(<Kinds />);
  const press = (...keys: string[]) => {
    // The focused element is looked up for each key, since the key before may have moved the
    // focus.
    for (const key of keys) fireEvent.keyDown(document.activeElement!, { key });
    expect(screen.getAllByRole('tab').filter(tab => tab.tabIndex === 0)).toEqual([document.activeElement]);
    return document.activeElement!.textContent;
  };
  screen.getByRole('tab', { selected: true }).focus();
  // ArrowLeft on the first tab finds no neighbour and changes nothing, so only ArrowRight counts.
  expect(press('ArrowLeft', 'ArrowRight')).toBe('Two');
  expect(press('ArrowRight', 'ArrowRight')).toBe('Three');
  document.dir = 'rtl';
  expect(press('ArrowRight')).toBe('Two');
});
