import { fileURLToPath } from 'node:url';
import tailwind from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import { VitePWA } from 'vite-plugin-pwa';
import { defineConfig } from 'vitest/config';
import { everydayFiles, firstFrame, isEveryday, packedFiles } from './scripts/site.ts';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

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
    everydayFiles,
    VitePWA({
      strategies: 'injectManifest',
      srcDir: 'shell',
      filename: 'serviceWorker.ts',
      injectRegister: false,
      includeManifestIcons: false,
      injectManifest: {
        rollupFormat: 'iife',
        globPatterns: ['**/*.{js,css,html,svg,woff2}'],
        manifestTransforms: [files => ({ manifest: files.filter(({ url }) => isEveryday(url)), warnings: [] })],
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
          expect: { poll: { timeout: 15_000 } },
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
