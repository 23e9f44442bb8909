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
  expect(container.textContent).not.toBe('');
});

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

it('sets a formula once while the message grows on', async () => {
  const set = vi.spyOn(katex, 'renderToString');
  const { findByText, rerender } = render(<Markdown text={'So $E=mc^2$.\n\nBoil the wa'} />);
  await findByText('E=mc^2', { selector: 'annotation' });
  rerender(<Markdown text={'So $E=mc^2$.\n\nBoil the water.\n\n- a cup'} />);
  await findByText('Boil the water.');
  expect(set).toHaveBeenCalledTimes(1);
});
