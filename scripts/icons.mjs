// Draws the app's icons from icon.svg; run it after changing that file.
import { readFileSync } from 'node:fs';
import sharp from 'sharp';

const svg = readFileSync('public/icon.svg');
for (const size of [192, 512]) await sharp(svg, { density: 300 }).resize(size).png().toFile(`public/icon-${size}.png`);
await sharp(svg, { density: 300 })
  .resize(410)
  .extend({ top: 51, bottom: 51, left: 51, right: 51, background: '#121215' })
  .png()
  .toFile('public/icon-maskable.png');
