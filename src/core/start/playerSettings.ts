// The player's own settings of sound and display, applied when his record arrives.
import { stage } from '#engine/index';
import { App } from '../hub/App';
import { CGame } from '../hub/CGame';
import { service } from '../hub/services';
import { LocalStorageMgr, PlayerSetting } from '../storage/LocalStorageMgr';

const ON = 1;

/** The hub's switches that "1" turns on. */
type Switch =
  | 'IsOpenMusic'
  | 'IsOpenSound'
  | 'IsShowMapTile'
  | 'IsShowMapUnitMovie'
  | 'IsShowMapLevel'
  | 'IsShowBuildName'
  | 'IsSLGModel';

/** The hub's numbers. */
type Volume = 'MusicVolume' | 'SouncVolume';

/** What a player gets who never chose, and what the value changes; in the order in which they are applied. */
const SETTINGS: [
  key: PlayerSetting,
  unset: string | number,
  changes: Switch | Volume | ((value: number) => void),
][] = [
  [PlayerSetting.MUSIC_STATE, '1', 'IsOpenMusic'],
  [PlayerSetting.MUSIC_VOLUME, '15', 'MusicVolume'],
  [PlayerSetting.SOUND_STATE, '1', 'IsOpenSound'],
  [PlayerSetting.SOUND_VOLUME, '80', 'SouncVolume'],
  [PlayerSetting.SHOW_MAP_TILES, '1', 'IsShowMapTile'],
  [PlayerSetting.SHOW_MAP_UNIT_MOVIE, '0', 'IsShowMapUnitMovie'],
  [PlayerSetting.SET_FRAMERATE, 60, setFrameRate],
  [PlayerSetting.SET_MAP_LEVEL, '1', 'IsShowMapLevel'],
  [
    PlayerSetting.SET_AUTO_MINING_FULL_GAME,
    '0',
    (value) => {
      App.P.getMiningData().IsAutoSelectedFullGame = value === ON;
    },
  ],
  [PlayerSetting.SET_CITY_FAST_DRAG_MODEL, '0', (value) => service('CMapData')?.setFastDrag(value !== ON)],
  [PlayerSetting.SHOW_CITY_BUILD_NAME, '1', 'IsShowBuildName'],
  [PlayerSetting.SET_USE_SLG_MENU_MODEL, '0', 'IsSLGModel'],
];

function setFrameRate(rate: number): void {
  stage.frameRate = rate;
}

function apply(changes: (typeof SETTINGS)[number][2], value: number): void {
  if (typeof changes === 'function') changes(value);
  else if (changes === 'MusicVolume' || changes === 'SouncVolume') CGame[changes] = value;
  else CGame[changes] = value === ON;
}

export function applyPlayerSettings(userId: string | number): void {
  const storage = LocalStorageMgr.it();
  for (const [key, unset, changes] of SETTINGS) {
    const stored = storage.getSetting<string | number>(key, userId);
    if (stored === undefined) storage.setSetting(key, userId, unset);
    apply(changes, Number(stored ?? unset));
  }
  CGame.sound?.setEffectOn(CGame.IsOpenSound);
  CGame.sound?.setBgVolume(CGame.MusicVolume / 100);
  CGame.sound?.setEffectVolume(CGame.SouncVolume / 100);
}
