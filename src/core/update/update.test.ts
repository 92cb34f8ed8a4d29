/*
 * Checks the rules by which published records are read and missing files are chosen, with plain
 * objects and neither app nor server. One side stands for the installed client and the other for
 * the server. `markApplied` changes the installed side in place, so the order of the calls within
 * a test matters: later expectations build on what was marked before.
 */
import { expect, test } from 'vitest';
import { readPublished, type Versions, versionIndex } from './records';
import { backgroundZips, clientZips, markApplied, startZips } from './zips';

const build = { channel: 'zarazerAdadura', version: '1.0' };
const version = (over: Partial<Versions['version']> = {}): Versions => ({
  version: { version: '1.0.0', ...over },
});

test('later versions have greater numbers', () => {
  // As text, 1.10.0 would sort before 1.9.9; as numbers they are 1010000 and 1009009. The empty
  // version gives 0.
  const rising = ['', '0.0.1', '1.0.0', '1.9.9', '1.10.0', '2.0.0'].map(versionIndex);
  expect(rising).toEqual([...rising].sort((a, b) => a - b));
});

test('paths that lead out of the game make the whole answer unreadable', () => {
  const published = (path: unknown): unknown => ({ version: { version: '2', update: [path] } });
  expect(readPublished(published('1.0.1/client.zip'))).not.toBeNull();
  const hostile = [
    '../x.zip',
    'a/../../x.zip',
    '/x.zip',
    'https://elsewhere/x.zip',
    'a\\x.zip',
    'x.exe',
    'a b.zip',
    7,
  ];
  for (const path of hostile) expect(readPublished(published(path)), String(path)).toBeNull();
  // "&" separates the paths in the text sent to the app, so a path that contains it is refused.
  expect(
    readPublished({ resVersion: { version: '2', packageList: [{ pv: '1', filePath: 'a&b.zip' }] } }),
  ).toBeNull();
});

test('a damaged answer counts as none, a record without content as missing', () => {
  // The first isn't an object. The other two fail while their paths are collected, since 5 can't
  // be spread and null has no values; the exception is turned into null.
  const damaged = ['text', { version: { update: 5 } }, { baseResVersion: { update: { app: null } } }];
  for (const answer of damaged) expect(readPublished(answer), JSON.stringify(answer)).toBeNull();
  expect(readPublished({ version: null })).toEqual({});
});

test('a client takes the files that it lacks, or else the newest package that fits it', () => {
  const local = version({ update: ['1.zip'] });
  const all = version({ version: '1.2.0', update: ['1.zip', '2.zip', '3.zip'] });
  expect(clientZips(local, all)).toEqual(['2.zip', '3.zip']);
  // Installed is 1.0.0, or 1000000. 0.0.0 gives 0 and is passed over, 0.9.0 gives 9000 and is
  // taken for the time being, p2 replaces it, p3 is equal and not greater, and 1.1.0 is above the
  // installed version.
  const packageList = ['0.0.0', '0.9.0', '1.0.0', '1.0.0', '1.1.0'].map((pv, i) => ({
    pv,
    filePath: `p${i}.zip`,
  }));
  expect(clientZips(local, version({ version: '2.0.0', packageList }))).toEqual(['p2.zip']);
  // With equal version numbers the longer list isn't even looked at.
  expect(clientZips(local, version({ update: ['1.zip', '2.zip'] }))).toEqual([]);
});

test('what is unpacked isn’t loaded again after a failure', () => {
  const local = version();
  const current = version({ version: '1.2.0', update: ['1.zip', '2.zip'] });
  markApplied('1.zip', local, current, build);
  expect(clientZips(local, current)).toEqual(['2.zip']);
  markApplied('unknown.zip', local, current, build);
  expect(clientZips(local, current)).toEqual(['2.zip']);
});

test('missing base resources come behind the game, other packs before it', () => {
  const base = (files: string[]): Versions['baseResVersion'] => ({
    update: { [build.channel]: { [build.version]: files } },
  });
  const local: Versions = {
    ...version(),
    baseResVersion: base([]),
    resVersion: { version: '1.0.0' },
    exBaseResversion: { version: '1.0.0' },
  };
  const current: Versions = {
    ...version(),
    baseResVersion: base(['base.zip']),
    resVersion: { version: '1.1.0', packageList: [{ pv: '1.0.0', filePath: 'res.zip' }] },
    exBaseResversion: { version: '1.1.0', update: 'extra.zip' },
  };
  expect(startZips(local, current, build)).toEqual(['extra.zip']);
  expect(backgroundZips(local, current, build)).toEqual(['base.zip', 'res.zip']);
  markApplied('base.zip', local, current, build);
  markApplied('extra.zip', local, current, build);
  // With the base files in place, the resource package no longer has to wait and moves before the
  // start.
  expect(startZips(local, current, build)).toEqual(['res.zip']);
});
