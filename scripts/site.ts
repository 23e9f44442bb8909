// What the built site gets beside the bundler's work.
import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import type { Plugin, Rolldown } from 'vite';

/** index.html draws the first frame by itself: the app's styles come behind it. */
export const firstFrame: Plugin = {
  name: 'first-frame',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler(html) {
      const sheets = html.match(/ *<link rel="stylesheet".*\n/g) ?? [];
      return sheets
        .reduce((page, sheet) => page.replace(sheet, ''), html)
        .replace('</body>', `${sheets.join('')}  </body>`);
    },
  },
};

const packed = promisify(brotliCompress);

/** Files are packed once, as small as it goes, and not anew for each phone. */
export const packedFiles: Plugin = {
  name: 'packed-files',
  apply: 'build',
  async writeBundle({ dir = '' }, bundle) {
    const texts = Object.values(bundle).filter(({ fileName }) => /\.(js|css|html|svg)$/.test(fileName));
    await Promise.all(
      texts.map(async file =>
        writeFile(join(dir, `${file.fileName}.br`), await packed(file.type === 'chunk' ? file.code : file.source)),
      ),
    );
  },
};

/** The tabs and the chat. Every phone fetches them soon after it starts, so a copy costs nothing. */
const everyday = /\/(MainScreenPage|MessagePage|ActivityScreen|MinePage|ChatPage)\.tsx$/;

const kept = new Set(['index.html', 'icon.svg']);

/** Finds what belongs to the first offline copy; whatever else is opened joins it then. */
export const everydayFiles: Plugin = {
  name: 'everyday-files',
  apply: 'build',
  writeBundle(_, bundle) {
    const keep = (file: string) => {
      const chunk = bundle[file];
      if (kept.has(file) || chunk?.type !== 'chunk') return;
      for (const name of [file, ...(chunk.viteMetadata?.importedCss ?? [])]) kept.add(name);
      chunk.imports.forEach(keep);
    };
    const chunks = Object.values(bundle).filter((file): file is Rolldown.OutputChunk => file.type === 'chunk');
    for (const { fileName, isEntry, moduleIds } of chunks)
      if (isEntry || moduleIds.some(id => everyday.test(id))) keep(fileName);
    for (const file of Object.keys(bundle)) if (/poppins-latin-\d.*woff2$/.test(file)) kept.add(file);
  },
};
export const isEveryday = (file: string) => kept.has(file);
