import { beforeEach, expect, test, vi } from 'vitest';
import { Secrets } from './secrets';
import { storage } from './storage';

/** The same device after a restart of the page. */
async function restart(): Promise<Secrets> {
  const secrets = new Secrets();
  await secrets.ready();
  return secrets;
}

const kept = (): string => JSON.stringify(localStorage);

beforeEach(() => localStorage.clear());

test('a password survives a restart, but lies nowhere in the clear', async () => {
  const first = await restart();
  first.set('server 1', 'pass wörd');
  first.set('server 2', 'other');
  expect(first.get('server 1')).toBe('pass wörd');
  await vi.waitFor(() => expect(localStorage).toHaveLength(2));
  expect(kept()).not.toMatch(/pass|other/);

  const second = await restart();
  expect([second.get('server 1'), second.get('server 2'), second.get('server 3')]).toEqual([
    'pass wörd',
    'other',
    null,
  ]);
  second.remove('server 1');
  expect((await restart()).get('server 1')).toBeNull();
});

test('without a safe place for the key, passwords last as long as the page and are written nowhere', async () => {
  vi.stubGlobal('indexedDB', undefined);
  const secrets = await restart();
  secrets.set('server', 'password');
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect([secrets.get('server'), localStorage.length]).toEqual(['password', 0]);
  vi.unstubAllGlobals();
});

test('texts that the device refuses last as long as the page', () => {
  expect([storage.get('a'), storage.set('a', ''), storage.get('a')]).toEqual([null, true, '']);
  const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  expect([storage.set('a', 'new'), storage.get('a')]).toEqual([false, 'new']);
  full.mockRestore();
  storage.remove('a');
  expect(storage.get('a')).toBeNull();
});
