/*
 * Checks how Markdown turns a message into elements: what it must refuse to draw, when it falls
 * back to the plain text, what it reads beyond standard Markdown, and how little it draws again.
 * Formulas are set by a module that loads later, so tests that need one wait for it before they
 * look.
 */
import { act, cleanup, render } from '@testing-library/react';
import katex from 'katex';
import { afterEach, expect, it, vi } from 'vitest';
import Markdown from './Markdown';

afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

it.each([
  '<script>alert(1)</script>',
  'Hi <img src=x onerror=alert(1)> <b onclick="go()">you</b>',
  '[tap](javascript:alert(1)) <javascript:alert(1)>',
  '[tap](JaVaScRiPt&colon;alert(1)) [tap][1]\n\n[1]: javascript:alert(1)',
  '[tap](data:text/html,hi) [tap](/user/delete)',
  '![cat](file:///etc/passwd) ![cat](data:image/svg+xml,hi)',
  '$$\\href{javascript:alert(1)}{x}$$',
])('draws nothing harmful from %s', async message => {
  const { container } = render(<Markdown text={message} />);
  await act(() => import('./FormulaView'));
  expect(container.querySelector('script, img, a, b, [onclick]')).toBeNull();
  // Guards against passing by dropping the message: what can't be drawn has to remain as text.
  expect(container.textContent).not.toBe('');
});

// Both go deeper than the 20 levels that blocksOf allows. Whether the lexer gives up or the depth
// check says no, the result is undefined and `instead` is shown.
it.each([
  ['quotes without end', '>'.repeat(5000)],
  ['lists in lists', Array.from({ length: 40 }, (_, i) => `${'  '.repeat(i)}- a`).join('\n')],
])('%s are read as they were written', (_, message) => {
  expect(render(<Markdown text={message} instead="as written" />).container.innerHTML).toBe('as written');
});

it('shows a formula that nobody can set, and no picture of elsewhere', async () => {
  // Nesting this deep makes KaTeX throw, and FormulaView then returns the source without its
  // dollar signs.
  const deep = '{'.repeat(3000) + '}'.repeat(3000);
  const { container } = render(<Markdown text={`$$${deep}$$\n\n![a cat](https://example.com/cat.png)`} />);
  await act(() => import('./FormulaView'));
  expect(container.textContent).toBe(`${deep}a cat`);
  expect(container.querySelector('img')).toBeNull();
  // A path of our own is drawn as a picture at once; the one from elsewhere above left only its
  // description.
  expect(render(<Markdown text="![a cat](/media/cat.png)" />).container.querySelector('img')).not.toBeNull();
});

// In the prices, "$5 and $" is no formula, because a blank stands before the second dollar sign
// and a digit follows it.
it.each([
  ['**Hi** *waves*', '<p><strong>Hi</strong> <em>waves</em></p>'],
  ['[here](https://example.com/a?b=1)', '<p><a href="https://example.com/a?b=1">here</a></p>'],
  ['Pick:\n[x] done\n( ) open\n\nNow.', '<p>Pick:</p><p>☑ done</p><p>○ open</p><p>Now.</p>'],
  ['It costs $5 and $6 [2]', '<p>It costs $5 and $6 <sup>2</sup></p>'],
  ['1. a\n2. b', '<ol start="1"><li>a</li><li>b</li></ol>'],
  ['a\nb `c<d`', '<p>a<br>b <code>c&lt;d</code></p>'],
])('reads %j', (message, html) => {
  expect(render(<Markdown text={message} />).container.querySelector('.markdown')!.innerHTML).toBe(html);
});

// Only the blocks behind the formula change. Its own paragraph keeps the same raw source, so the
// memo around Block skips it and KaTeX is not called again.
it('sets a formula once while the message grows on', async () => {
  const set = vi.spyOn(katex, 'renderToString');
  const { findByText, rerender } = render(<Markdown text={'So $E=mc^2$.\n\nBoil the wa'} />);
  await findByText('E=mc^2', { selector: 'annotation' });
  rerender(<Markdown text={'So $E=mc^2$.\n\nBoil the water.\n\n- a cup'} />);
  await findByText('Boil the water.');
  expect(set).toHaveBeenCalledTimes(1);
});
