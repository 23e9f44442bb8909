import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import tailwind from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import type { Plugin } from 'vite';
import { VitePWA } from 'vite-plugin-pwa';
import { defineConfig } from 'vitest/config';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** index.html draws the first frame by itself: the app's styles come behind it. */
const firstFrame: Plugin = {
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
const packedFiles: Plugin = {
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

export default defineConfig({
  root: here('app'),
  publicDir: here('public'),
  // Two servers side by side keep out of each other's way.
  cacheDir: here(`node_modules/.vite/${process.env.PORT ?? ''}`),
  resolve: {
    alias: [{ find: /^#\//, replacement: here('app/') }],
  },
  plugins: [
    react(),
    tailwind(),
    firstFrame,
    packedFiles,
    VitePWA({
      strategies: 'injectManifest',
      srcDir: 'shell',
      filename: 'serviceWorker.ts',
      injectRegister: false,
      injectManifest: {
        rollupFormat: 'iife',
        globPatterns: ['**/*.{js,css,html,svg,png,avif}', '**/poppins-latin*.woff2'],
      },
      integration: { configureCustomSWViteBuild: config => void Object.assign(config, { logLevel: 'warn' }) },
      manifest: {
        name: 'Melvo',
        short_name: 'Melvo',
        description: 'Chat with characters and live their stories.',
        display: 'standalone',
        orientation: 'portrait',
        start_url: '/',
        background_color: '#000000',
        theme_color: '#000000',
        icons: [
          { src: '/icon-192.png', sizes: '192x192', type: 'image/png' },
          { src: '/icon-512.png', sizes: '512x512', type: 'image/png' },
          { src: '/icon-maskable.png', sizes: '512x512', type: 'image/png', purpose: 'maskable' },
        ],
      },
    }),
  ],
  worker: { format: 'es' },
  test: {
    // Tests reset the stores they touch; sharing one world makes them ten times faster.
    isolate: false,
    pool: 'threads',
    // Whoever has set a language model tests without it.
    env: { MODEL_URL: '' },
    projects: [
      {
        extends: true,
        test: {
          name: 'unit',
          root: here('.'),
          include: ['{app,wire,service,world}/**/*.test.{ts,tsx}'],
          environment: 'happy-dom',
          // A busy machine is no fault.
          testTimeout: 20_000,
        },
      },
      {
        extends: true,
        test: {
          name: 'journeys',
          root: here('.'),
          include: ['e2e/**/*.test.ts'],
          environment: 'node',
          globalSetup: here('e2e/build.ts'),
          // After the unit tests, with the whole machine to themselves, which may be a slow one.
          sequence: { groupOrder: 1 },
          maxWorkers: 3,
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
  build: {
    outDir: here('dist'),
    emptyOutDir: true,
    target: 'es2022',
    rolldownOptions: {
      // A start comes in one file, the main screen in another. They carry only what they use, as no module but main does
      // anything merely by being imported: `sideEffects` in package.json says so. What many pages need comes with the
      // first of them.
      output: {
        codeSplitting: {
          groups: [
            { name: 'start', tags: ['$initial'] },
            { name: 'main', test: /MainScreenPage|HomeRankBannerView/ },
            { name: 'common', minShareCount: 3 },
          ],
        },
      },
    },
  },
});
