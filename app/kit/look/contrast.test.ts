/*
 * Reads the colours of both themes out of the stylesheet's text and computes the contrast of each
 * listed pair of letters and ground. The path is relative, so the tests must run from the
 * project's root.
 */
import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';

const look = readFileSync('app/kit/look.css', 'utf8');

/** The colours of a theme by role, as [red, green, blue, opacity], each 0 to 1. */
function rolesOf(theme: string) {
  const [, rules = ''] = new RegExp(`\\[data-theme="${theme}"\\] \\{([^}]+)`).exec(look) ?? [];
  // Only hex values are matched; the `--danger` line of `:root` is appended to the theme's own
  // rules.
  const roles = [...`${rules}${/:root \{\s+(--danger: .+;)/.exec(look)?.[1]}`.matchAll(/--([\w-]+): #(\w+);/g)];
  return Object.fromEntries(
    roles.map(([, name, hex]) => {
      // Short colours have their digits doubled: `f80` becomes ff, 88, 00. Without a fourth pair
      // the opacity is 1.
      const digits = hex!.length < 6 ? [...hex!].map(digit => digit + digit) : hex!.match(/../g)!;
      const [red = 0, green = 0, blue = 0, opacity = 1] = digits.map(pair => Number.parseInt(pair, 16) / 255);
      return [name, [red, green, blue, opacity]];
    }),
  );
}

function contrast(letters: number[], ground: number[]) {
  const opacity = letters[3]!;
  // Translucent letters are first mixed with their ground: white at 0.7 on black counts as 0.7
  // grey.
  const [light, dark] = [letters.map((part, i) => part * opacity + ground[i]! * (1 - opacity)), ground]
    .map(colour => colour.map(part => (part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4)))
    .map(([red = 0, green = 0, blue = 0]) => 0.2126 * red + 0.7152 * green + 0.0722 * blue)
    .sort((one, other) => other - one);
  // The lighter one stands on top, so the ratio runs from 1 to 21, which is black on white.
  return (light! + 0.05) / (dark! + 0.05);
}

const letters = ['ink', 'ink-soft', 'ink-faint', 'main-strong', 'danger-said', 'said', 'acted'];
const pairs = [
  ...letters.flatMap(name => ['page', 'surface', 'sheet'].map(ground => [name, ground])),
  ['tab-idle', 'page'],
  ['on-main', 'main-strong'],
  ['white', 'danger'],
  ['white', 'badge'],
];

it.each(['dark', 'pink'])('small letters of the %s theme can be read on whatever they stand', theme => {
  const roles: Record<string, number[]> = { ...rolesOf(theme), white: [1, 1, 1, 1] };
  // Pairs below 4.5 are collected, so one failure names them all with their ratios.
  const faint = pairs.flatMap(([name = '', ground = '']) => {
    const found = contrast(roles[name]!, roles[ground]!);
    return found < 4.5 ? [`${name} on ${ground}: ${found.toFixed(2)}`] : [];
  });
  expect(faint).toEqual([]);
});
