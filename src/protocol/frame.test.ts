import { expect, test } from 'vitest';
import { envelope, openEnvelope, scramble } from './frame';

const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex');

test('scrambling gives the bytes that the servers expect, and takes itself back', () => {
  const bytes = new TextEncoder().encode(envelope('C2S_Ping', {}));
  scramble(bytes);
  expect(hex(bytes)).toBe('742c4e3e585559616961273e787f7c');
  scramble(bytes);
  expect(openEnvelope(new TextDecoder().decode(bytes))).toEqual(['C2S_Ping', {}]);
});

test('a byte stays as it is where its distance from the end is a multiple of 256', () => {
  const bytes = new Uint8Array(300);
  scramble(bytes);
  expect([bytes[43], bytes[44], bytes[45], bytes[299]]).toEqual([1, 0, 255, 1]);
});

test.each(['', 'null', '[]', '{}', '{"S2C_WG":', '7'])('%j holds no message', (text) => {
  expect(openEnvelope(text)).toBeNull();
});
