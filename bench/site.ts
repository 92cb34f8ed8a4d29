// The built page as a web server in the field sends it: texts packed, and kept by the browser.
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const TYPES: Readonly<Record<string, string>> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.webp': 'image/webp',
};
/** Packed already. */
const PICTURES = ['.webp', '.png', '.mp3', '.cfg'];

export interface Site {
  readonly url: string;
  close(): void;
}

/** `answers`: texts that stand in for files, by their path. */
export async function serveSite(folder: string, answers: Readonly<Record<string, string>>): Promise<Site> {
  const server = createServer((request, response) => {
    const path = normalize(decodeURIComponent((request.url ?? '/').replace(/\?.*/, '')));
    const type = extname(path);
    try {
      const content = answers[path] ?? readFileSync(join(folder, path));
      const isPacked = PICTURES.includes(type);
      response.writeHead(200, {
        'Content-Type': TYPES[type] ?? 'application/octet-stream',
        'Cache-Control': 'max-age=3600',
        ...(!isPacked && { 'Content-Encoding': 'gzip' }),
      });
      response.end(isPacked ? content : gzipSync(content));
    } catch {
      response.writeHead(404).end();
    }
  });
  await new Promise<void>((ready) => server.listen(0, ready));
  const { port } = server.address() as AddressInfo;
  return { url: `http://localhost:${port}/`, close: () => void server.close() };
}
