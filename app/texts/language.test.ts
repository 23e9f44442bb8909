import { afterEach, expect, it } from 'vitest';
import { CSpUtil } from '#/device';
import { chooseLanguage, languageCode } from './language';
import { S, texts } from './S';

afterEach(async () => {
  CSpUtil.remove('language_setting');
  await texts.use('en');
});

it.each([
  ['pt-BR', '', 'pt'],
  ['in-ID', '', 'id'],
  ['fr-FR', '', 'en'],
  ['ar-SA', '', 'en'],
  ['ar-SA', 'ar', 'ar'],
  ['ja', 'ko', 'ko'],
])('device %s with the choice "%s" speaks %s', (device, choice, code) => {
  CSpUtil.setString('language_setting', choice);
  expect(languageCode(device)).toBe(code);
});

it('changes all texts at once, falls back to English, turns the page for Arabic', async () => {
  await chooseLanguage('es');
  expect(S.melvoWallet).toBe('Moneda');
  expect(S.ChatAIReplyNoticeFree(3, 5)).toContain('3/5');
  await chooseLanguage('vi');
  expect(S.melvoWallet).toBe('Coins');
  await chooseLanguage('ar');
  expect(document.documentElement.dir).toBe('rtl');
});
