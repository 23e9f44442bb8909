// The app's fonts, for a page that stands outside it. The machine may have none for the user's language.
import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { html } from 'hono/html';

const packages: Record<string, string> = {
  en: '@fontsource/poppins',
  ar: '@fontsource-variable/noto-sans-arabic',
  ja: '@fontsource-variable/noto-sans-jp',
  ko: '@fontsource-variable/noto-sans-kr',
  zh: '@fontsource-variable/noto-sans-tc',
};
const { resolve } = createRequire(import.meta.url);

/** "/en/500" is a style sheet; the files that it names lie beside it. */
export const fonts = new Hono();
for (const [language, from] of Object.entries(packages)) {
  const rewriteRequestPath = (path: string) => path.split(`/fonts/${language}`)[1]!.replace(/^\/\w+$/, '$&.css');
  fonts.get(`/${language}/*`, serveStatic({ root: dirname(resolve(`${from}/package.json`)), rewriteRequestPath }));
}

export const fontsFor = (language: string) =>
  ['en/400', 'en/500', 'en/600', ...(language !== 'en' && packages[language] ? [`${language}/index`] : [])].map(
    sheet => html`<link rel="stylesheet" href="/account/fonts/${sheet}" />`,
  );
