// Reads a file of the resource root. A connection that has gone silent is given up, so that the next try can begin.
import { joinBytes } from '../codec/index';

/** ms */
const SILENCE = 15_000;

/** The server says that there is no such file: asking again won't help. */
export class NoSuchFile extends Error {}

export const versions: { of: ((url: string) => string) | null } = { of: null };

const versioned = (url: string): string =>
  versions.of ? `${url}${url.includes('?') ? '&' : '?'}v=${versions.of(url)}` : url;

export async function readFile(url: string): Promise<Uint8Array<ArrayBuffer>> {
  const connection = new AbortController();
  let watch = 0;
  const heard = (): void => {
    clearTimeout(watch);
    watch = Number(setTimeout(() => connection.abort(), SILENCE));
  };
  heard();
  try {
    const response = await fetch(versioned(url), { signal: connection.signal });
    if (response.status === 404) throw new NoSuchFile(url);
    if (!response.ok) throw new Error(`${response.status} ${url}`);
    return await readBody(response, heard);
  } finally {
    clearTimeout(watch);
  }
}

async function readBody(response: Response, heard: () => void): Promise<Uint8Array<ArrayBuffer>> {
  const reader = response.body?.getReader();
  const parts: Uint8Array<ArrayBuffer>[] = [];
  for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
    parts.push(part.value);
    heard();
  }
  return joinBytes(parts);
}
