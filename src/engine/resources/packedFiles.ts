// The files of pictures stay here for a while, packed as they came: who goes back and forth between two places loads
// them once.
import { readFile } from './readFile';

/** Bytes. */
const ROOM = 8_000_000;

interface Packed {
  file: Promise<Uint8Array<ArrayBuffer>>;
  /** Bytes, once it's here. */
  size: number;
}

/** Those that were asked for last stand last. */
const files = new Map<string, Packed>();

export async function readPacked(url: string): Promise<Uint8Array<ArrayBuffer>> {
  const packed = files.get(url) ?? { file: readFile(url), size: 0 };
  files.delete(url);
  files.set(url, packed);
  try {
    const file = await packed.file;
    packed.size = file.length;
    dropOldest();
    return file;
  } catch (error) {
    files.delete(url);
    throw error;
  }
}

function dropOldest(): void {
  let size = 0;
  for (const [url, packed] of [...files].reverse()) {
    size += packed.size;
    if (size > ROOM) files.delete(url);
  }
}

/** What turns out to be damaged is asked for anew the next time. */
export async function unpack<T>(
  url: string,
  open: (file: Uint8Array<ArrayBuffer>) => Promise<T>,
): Promise<T> {
  const file = await readPacked(url);
  try {
    return await open(file);
  } catch (error) {
    files.delete(url);
    throw error;
  }
}
