// Bytes and texts.
import { unzlibSync } from 'fflate';

const encoder = new TextEncoder();
const decoder = new TextDecoder();

export const utf8Encode = (text: string): Uint8Array => encoder.encode(text);
export const utf8Decode = (bytes: Uint8Array): string => decoder.decode(bytes);

/** Unpacks zlib data. */
export const inflate = (bytes: Uint8Array): Uint8Array => unzlibSync(bytes);
export { stableJson } from './stableJson';
