import { beforeEach, expect, test, vi } from 'vitest';
import { secrets, storage } from '#engine/index';
import { AccountText, LocalStorageMgr, PlayerSetting } from './LocalStorageMgr';

const mgr = LocalStorageMgr.it();
const clear = new Map<string, string>();

beforeEach(() => {
  clear.clear();
  vi.spyOn(storage, 'get').mockImplementation((key) => clear.get(key) ?? null);
  vi.spyOn(storage, 'set').mockImplementation((key, text) => clear.set(key, text).has(key));
  vi.spyOn(storage, 'remove').mockImplementation((key) => void clear.delete(key));
});

test('passwords are never kept in the clear, even where the account is one', () => {
  clear.set('password', 'old');
  expect(mgr.getAccountText(AccountText.PASSWORD)).toBe('old');
  mgr.setAccount('lin', 'lantern', 1);
  expect([...clear.values()]).toEqual(['lin', '1']);
  mgr.setAccount('8261', '8261', 0);
  expect([...clear.values()]).toEqual(['0']);
  expect(mgr.getAccountText(AccountText.ACCOUNT)).toBe('8261');
  mgr.setAccount('lin', 'lantern', 1);
  expect(secrets.get(AccountText.ACCOUNT)).toBeNull();
  expect(mgr.getAccountText(AccountText.ACCOUNT)).toBe('lin');
});

test('each player has settings of his own; damaged ones count as absent', () => {
  clear.set(PlayerSetting.MUSIC_VOLUME, '{"7":30');
  expect(mgr.getSetting(PlayerSetting.MUSIC_VOLUME, 7)).toBeUndefined();
  mgr.setSetting(PlayerSetting.MUSIC_VOLUME, 7, 30);
  mgr.setSetting(PlayerSetting.MUSIC_VOLUME, 8, 60);
  expect(mgr.getSetting(PlayerSetting.MUSIC_VOLUME, 7)).toBe(30);
});
