import { deflateSync } from 'node:zlib';
import { afterEach, expect, test, vi } from 'vitest';
import { inflate, stableJson, utf8Decode, utf8Encode } from './index';

afterEach(() => vi.unstubAllGlobals());

test('equal data gives equal JSON, however it was put together', () => {
  const one = { b: [{ y: 1, x: 'ü' }], a: null, 10: 1, 9: 2 };
  const other = { 9: 2, a: null, 10: 1, b: [{ x: 'ü', y: 1 }] };
  expect(stableJson(one)).toBe(stableJson(other));
  expect(JSON.parse(stableJson(one))).toEqual(one);
});

test.each(['a browser', 'one that can’t unpack'])(
  'packed texts come back, and damaged ones fail: %s',
  async (kind) => {
    if (kind !== 'a browser') vi.stubGlobal('DecompressionStream', undefined);
    const text = '城市 مدينة 𠮷 city'.repeat(1000);
    const packed = new Uint8Array(deflateSync(utf8Encode(text)));
    expect(utf8Decode(await inflate(packed))).toBe(text);
    await expect(inflate(packed.slice(0, 40))).rejects.toThrow();
  },
);
