/*
 * Pins down which values `pictureAddress` accepts as a picture and which it turns away.
 */
import { expect, test } from 'vitest';
import { pictureAddress } from './pictureAddress';

test.each([
  'https://pictures.example/a.webp?size=2',
  'HTTP://pictures.example/a.webp',
  '/media/people/ada.webp',
  'blob:http://localhost/1',
  'data:image/svg+xml,%3Csvg/%3E',
])('%s is loaded', address => expect(pictureAddress(address)).toBeTruthy());

test.each([
  '',
  'null',
  7,
  undefined,
  'people/ada.webp',
  '//elsewhere.example/a.webp',
  '/\\elsewhere.example/a.webp',
  'javascript:alert(1)//http://a.example',
  'data:text/html,http://a.example',
  'https://',
])('%s is no picture', value => expect(pictureAddress(value)).toBeUndefined());
