/*
 * Renders markup through Document and compares the resulting inner HTML, so each row pins which
 * tags and words survive and which attributes, scripts and frames vanish.
 */
import { render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { Document } from './Document';

it.each([
  ['<p>One <em>small</em> step</p>', '<p>One <em>small</em> step</p>'],
  ['<p onclick="steal()" style="position:fixed">Hi</p>', '<p>Hi</p>'],
  ['<div><a href="javascript:steal()">Read</a> on</div><script>steal()</script>', 'Read on'],
  ['<img src="https://elsewhere.example/seen.png" alt="A hen" onerror="steal()">', 'A hen'],
  ['<p>Tea<iframe srcdoc="<script>steal()</script>"></iframe><style>p { color: red }</style></p>', '<p>Tea</p>'],
  ['<p>Tea &lt;script&gt; and<br>cake', '<p>Tea &lt;script&gt; and<br>cake</p>'],
])('of %s stays what there is to read', (html, shown) => {
  // The comparison is exact: the unclosed paragraph of the last row comes back closed.
  expect(render(<Document html={html} />).container.innerHTML).toBe(shown);
});
