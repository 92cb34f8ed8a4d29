import { expect, test, vi } from 'vitest';
import { stage, storage } from '#engine/index';
import { CGame } from '../hub/CGame';
import { register } from '../registry';
import { PlayerSetting } from '../storage/LocalStorageMgr';
import { applyPlayerSettings } from './playerSettings';

test('a player gets his own settings, or the usual ones, and nobody else’s change', () => {
  const kept = new Map([
    [PlayerSetting.MUSIC_VOLUME as string, '{"7":"40"}'],
    [PlayerSetting.SHOW_MAP_TILES as string, '{"8":"0"}'],
  ]);
  vi.spyOn(storage, 'get').mockImplementation((key) => kept.get(key) ?? null);
  vi.spyOn(storage, 'set').mockImplementation((key, text) => kept.set(key, text).has(key));
  const mining = { IsAutoSelectedFullGame: true };
  register<string>(
    'Player',
    class {
      static it(): object {
        return { getMiningData: () => mining };
      }
    },
  );
  applyPlayerSettings(8);
  expect(stage.frameRate).toBe(60);
  expect([CGame.MusicVolume, CGame.SouncVolume, CGame.IsShowMapTile, CGame.IsShowMapLevel]).toEqual([
    15,
    80,
    false,
    true,
  ]);
  expect(mining.IsAutoSelectedFullGame).toBe(false);
  expect(kept.size).toBe(12);
  expect(JSON.parse(kept.get(PlayerSetting.MUSIC_VOLUME) ?? '')).toEqual({ 7: '40', 8: '15' });
  expect(kept.get(PlayerSetting.SHOW_MAP_TILES)).toBe('{"8":"0"}');
});
