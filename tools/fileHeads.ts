// The first bytes of all pictures and sounds. They tell how large a picture is; a page at which nobody looks needs no more.
import { closeSync, openSync, readdirSync, readSync } from 'node:fs';

const ROOT = 'public';
const LENGTH = 30;

let heads: Record<string, string> | null = null;

/** In base64, by address. */
export function fileHeads(): Readonly<Record<string, string>> {
  heads ??= Object.fromEntries(
    readdirSync(`${ROOT}/resource`, { recursive: true, encoding: 'utf8' })
      .filter((file) => /\.(webp|mp3)$/.test(file))
      .map((file) => [`resource/${file}`, readHead(`${ROOT}/resource/${file}`)]),
  );
  return heads;
}

function readHead(path: string): string {
  const head = Buffer.alloc(LENGTH);
  const file = openSync(path, 'r');
  readSync(file, head);
  closeSync(file);
  return head.toString('base64');
}
