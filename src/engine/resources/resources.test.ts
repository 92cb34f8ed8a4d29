/*
 * Drives the resource store against a made-up server, on fake timers. A test lists answers in
 * files, registers entries through index and starts loads; serve takes the place of fetch, notes
 * each address in asked and picks the answer. The list asked is emptied before each test, but
 * files keeps what earlier tests put in.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type ResourceIndex, resources, stepFrame, stopClock } from '../index';

/** Files of the server by address; each list entry answers one request, the last one all later ones. */
type Answer = string | number | 'hangs';
const files: Record<string, Answer[]> = {};
const asked: string[] = [];

/**
 * The version is cut off before the lookup, so files is keyed by the plain address while asked
 * keeps the full one.
 */
async function serve(url: string, { signal }: { signal: AbortSignal }): Promise<Response> {
  asked.push(url);
  const answers = files[url.replace(/[?&]v=.*/, '')] ?? [404];
  // The last answer is never taken out: ['hangs', 500] hangs once, then gives 500 for good.
  const answer = answers.length > 1 ? answers.shift() : answers[0];
  if (answer === 'hangs')
    return new Promise((_, reject) => signal.addEventListener('abort', () => reject(new Error('given up'))));
  return typeof answer === 'number' ? new Response('', { status: answer }) : new Response(answer);
}

const index = (...names: string[]): ResourceIndex => ({
  groups: [{ name: 'all', keys: names.join() }],
  resources: names.map((name) => ({ name, type: 'text', url: `${name}.txt` })),
});

const load = (key: string): Promise<unknown> => new Promise((resolve) => resources.load(key, resolve));

beforeEach(() => {
  vi.useFakeTimers();
  stopClock();
  vi.stubGlobal('fetch', serve);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  asked.length = 0;
});
afterEach(() => {
  resources.versionOf = null;
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a file that fails or hangs is asked for again; one that the server lacks is not', async () => {
  files['a/shaky.txt'] = [503, 'hangs', 'here'];
  files['a/broken.txt'] = [500];
  resources.addIndex(index('shaky', 'broken', 'missing'), 'a/');
  const loads = Promise.all(['shaky', 'broken', 'missing', 'unknown'].map(load));
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await loads).toEqual(['here', null, null, null]);
  const times = (name: string): number => asked.filter((url) => url.includes(name)).length;
  // Shaky takes 503, a hang and the text: 3 requests. Broken comes to null after 6. Missing has no
  // entry in files, and its 404 ends the tries at once. Unknown isn't in the index, so it gets
  // null without a request.
  expect([times('shaky'), times('broken'), times('missing')]).toEqual([3, 6, 1]);
});

test('six files load at a time, and those that wait for another try leave their place to others', async () => {
  const failing = Array.from({ length: 6 }, (_, i) => `failing${i}`);
  for (const name of failing) files[`${name}.txt`] = ['hangs', 500];
  files['good.txt'] = ['good'];
  resources.addIndex(index(...failing, 'good'), '');
  for (const name of failing) resources.load(name);
  const good = vi.fn();
  resources.load('good', good);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(asked).toHaveLength(6);
  // 10,000 + 5,001 ms is just past the 15,000 ms of silence after which readFile aborts, so the
  // six hanging requests give up their places and good gets in.
  await vi.advanceTimersByTimeAsync(5_001);
  expect(good).toHaveBeenCalledWith('good', 'good');
  await vi.advanceTimersByTimeAsync(60_000);
});

test('a group completes whatever is missing, names it, and tells its progress', async () => {
  files['one.txt'] = ['1'];
  resources.addIndex(index('one', 'none'), '');
  resources.createGroup('mixed', ['all', 'nowhere']);
  expect(resources.groupKeys('mixed')).toEqual(['one', 'none', 'nowhere']);
  const progress = vi.fn();
  const failed = new Promise((resolve) => resources.loadGroup('mixed', resolve, progress));
  await vi.advanceTimersByTimeAsync(60_000);
  // In the order of failing, not of the keys: nowhere has no resource and fails while loadGroup is
  // still looping, none only once its 404 is in.
  expect(await failed).toEqual(['nowhere', 'none']);
  expect(progress.mock.calls).toEqual([
    [1, 3],
    [2, 3],
    [3, 3],
  ]);
});

test('a later index replaces entries; who waits for the former file still gets it', async () => {
  files['old/text.txt'] = ['old'];
  files['new/text.txt'] = ['new'];
  resources.addIndex(index('text'), 'old/');
  const former = load('text');
  resources.addIndex(index('text'), 'new/');
  const later = load('text');
  expect(resources.get('text')).toBeNull();
  await vi.advanceTimersByTimeAsync(1);
  // The first callback holds on to the resource object it was started with, so it reads old
  // although the key now leads to the new entry.
  expect([await former, await later, resources.get('text')]).toEqual(['old', 'new', 'new']);
});

test('keys lead to the resource that holds them; releasing one of a group spares the others', () => {
  resources.addIndex(
    {
      groups: [{ name: 'Bag', keys: 'Bag,Common' }],
      resources: [
        { name: 'Bag', type: 'sheet', url: '', subkeys: 'sword,Common' },
        { name: 'Common', type: 'json', url: '' },
      ],
    },
    '',
  );
  const keys = ['Bag', 'sword', 'Bag.sword', 'Common', 'shield'];
  // Common is also a subkey of Bag, but a resource's own name wins.
  expect(keys.map(resources.resourceOf)).toEqual(['Bag', 'Bag', 'Bag', 'Common', null]);
  resources.put('Bag', {});
  resources.put('Common', {});
  // Bag is both a resource and a group; the resource is found first, so the group isn't walked and
  // Common stays.
  resources.release('Bag');
  expect([resources.get('Bag'), resources.get('Common')]).toEqual([null, {}]);
});

test('addresses carry the version that a rule gives', async () => {
  // The length of the address serves as its version: 5 and 7 show that the rule gets the address
  // before anything is added.
  resources.versionOf = (url) => `${url.length}`;
  resources.addIndex(
    {
      groups: [],
      resources: [
        { name: 'plain', type: 'text', url: 'a.txt' },
        { name: 'asking', type: 'text', url: 'a.txt?b' },
      ],
    },
    '',
  );
  resources.load('plain');
  resources.load('asking');
  await vi.advanceTimersByTimeAsync(1);
  expect(asked).toEqual(['a.txt?v=5', 'a.txt?b&v=7']);
});

test('what may come late waits until the line is free, and comes in the order of asking', async () => {
  for (const name of ['ground', 'music', 'world']) files[`${name}.txt`] = [name];
  resources.addIndex(index('ground', 'music', 'world'), '');
  resources.load('ground');
  resources.loadLast('music');
  resources.loadLast('world');
  const names = (): string[] => asked.map((url) => url.replace(/\.txt.*/, ''));
  for (let i = 0; i < 30; i++) {
    stepFrame(100);
    await vi.advanceTimersByTimeAsync(100);
  }
  expect(names()).toEqual(['ground', 'music', 'world']);
});
