import { deflateSync } from 'node:zlib';
import { afterEach, expect, test, vi } from 'vitest';
import { inflate, utf8Decode, utf8Encode } from './index';

afterEach(() => vi.unstubAllGlobals());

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
