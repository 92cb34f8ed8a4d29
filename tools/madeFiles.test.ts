import { mkdtempSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it } from 'vitest';
import type { ResourceBuild } from '../content/build/ResourceBuild';
import { madeFiles } from './madeFiles';

const path = join(mkdtempSync(join(tmpdir(), 'made-')), 'sun.webp');
let paint = (): void => {};
const painted = new Promise<void>((done) => {
  paint = () => {
    writeFileSync(path, 'light');
    done();
  };
});

const find = async (address: string): Promise<string | undefined> => {
  if (address === 'image/broken.webp') throw new Error('There is no paint left.');
  if (address === 'image/deleted.webp') return `${path}.gone`;
  if (address !== 'image/sun.webp') return undefined;
  await painted;
  return path;
};
const answer = madeFiles({ find } as ResourceBuild);
const server = createServer((request, response) => void answer(request, response, () => {})).listen(0);
const ask = (file: string) => fetch(`http://localhost:${(server.address() as AddressInfo).port}/${file}`);
afterAll(() => server.close());

it('sends a picture when it is painted, and says at once what will never come', async () => {
  const sun = ask('image/sun.webp?v=2');
  expect((await ask('image/moon.webp')).status).toBe(404);
  const broken = await ask('image/broken.webp');
  expect([broken.status, await broken.text()]).toEqual([500, 'There is no paint left.']);
  expect((await ask('image/deleted.webp')).status, 'the server goes on').toBe(500);
  paint();
  const { headers, status } = await sun;
  expect([status, headers.get('Content-Type')]).toEqual([200, 'image/webp']);
  expect(await (await sun).text()).toBe('light');
});
