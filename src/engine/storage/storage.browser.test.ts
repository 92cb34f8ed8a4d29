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
  await expect.poll(() => localStorage).toHaveLength(2);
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

test('pages that have no safe keys lock passwords, too', async () => {
  const { subtle } = crypto;
  Object.defineProperty(crypto, 'subtle', { value: undefined, configurable: true });
  expect(await (await restart()).set('server', 'password')).toBe(true);
  expect(kept()).toMatch(/server/);
  expect(kept()).not.toMatch(/password/);
  expect((await restart()).get('server')).toBe('password');
  Object.defineProperty(crypto, 'subtle', { value: subtle, configurable: true });
});

test('a host keeps them where it likes; what another window wrote is found', async () => {
  const chain = new Map([['server', 'password']]);
  const store = {
    readAll: async () => new Map(chain),
    write: async (name: string, text: string) => chain.set(name, text).has(name),
    remove: (name: string) => void chain.delete(name),
  };
  const secrets = new Secrets(store);
  await secrets.ready();
  expect(secrets.get('server')).toBe('password');
  await secrets.set('other', 'text');
  chain.set('server', 'new');
  await secrets.refresh();
  expect([chain.get('other'), secrets.get('server'), localStorage.length]).toEqual(['text', 'new', 0]);
});

test('without a safe place for the key, passwords last as long as the page and are written nowhere', async () => {
  vi.stubGlobal('indexedDB', undefined);
  const secrets = await restart();
  expect(await secrets.set('server', 'password')).toBe(false);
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
