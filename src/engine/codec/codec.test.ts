import { deflateSync } from 'node:zlib';
import { expect, test } from 'vitest';
import { inflate, stableJson, utf8Decode, utf8Encode } from './index';

test('equal data gives equal JSON, however it was put together', () => {
  const one = { b: [{ y: 1, x: 'ü' }], a: null, 10: 1, 9: 2 };
  const other = { 9: 2, a: null, 10: 1, b: [{ x: 'ü', y: 1 }] };
  expect(stableJson(one)).toBe(stableJson(other));
  expect(JSON.parse(stableJson(one))).toEqual(one);
});

test('packed texts of every language come back', () => {
  const text = '城市 مدينة 𠮷 city'.repeat(1000);
  expect(utf8Decode(inflate(deflateSync(utf8Encode(text))))).toBe(text);
});
