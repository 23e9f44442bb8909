/*
 * Checks how the app's language is found and what a change of it does to texts already built. The
 * stored choice and the shared texts object outlive a test, so both are reset after each one.
 */
import { afterEach, expect, it } from 'vitest';
import { CSpUtil } from '#/device';
import { chooseLanguage, languageCode } from './language';
import { texts } from './texts';
import { textsOf } from './textsOf';

afterEach(() => {
  CSpUtil.remove('language_setting');
  texts.use('en');
});

// An empty choice is no language, so the device decides. Arabic counts only as a stored choice,
// hence ar-SA alone gives en.
it.each([
  ['pt-BR', '', 'pt'],
  ['in-ID', '', 'id'],
  ['fr-FR', '', 'en'],
  ['ar-SA', '', 'en'],
  ['ar-SA', 'ar', 'ar'],
  ['ja', 'ko', 'ko'],
  ['ja', 'vi', 'ja'],
])('device %s with the choice "%s" speaks %s', (device, choice, code) => {
  CSpUtil.setString('language_setting', choice);
  expect(languageCode(device)).toBe(code);
});

it('changes all texts at once, those of a feature and the common ones, and turns the page for Arabic', () => {
  // Numbers in an entry are positions of arguments: Arabic puts 1 first, so Left(3, 5) reads 5/3.
  const left = { ar: [1, '/', 0], id: [0, '/', 1], ja: [0, '/', 1], ko: [0, '/', 1], pt: [0, '/', 1], zh: [0, '/', 1] };
  const S = textsOf({ Left: { en: [0, ' of ', 1], es: [0, ' de ', 1], ...left } });
  expect(S.Left(3, 5)).toBe('3 of 5');
  expect(S.melvoConfirm).toBe('Confirm');
  chooseLanguage('es');
  expect(S.Left(3, 5)).toBe('3 de 5');
  expect(S.melvoConfirm).toBe('Confirmar');
  chooseLanguage('ar');
  expect(S.Left(3, 5)).toBe('5/3');
  expect(document.documentElement.dir).toBe('rtl');
});
