// Plays sounds by their number in the table of sounds: `SoundControl.playSoundE(SoundControl.sound_getMail)`.
import { csvMgr } from '../tables/csvMgr';
import { SoundManager } from './SoundManager';

/** Empty while the tables are on their way: the first taps on the login screen are silent. */
function keyOf(id: number): string {
  const row = csvMgr.hasData('Sound') ? csvMgr.getDataById('Sound', id) : null;
  return row ? `${row.Name}_${row.File}` : '';
}

export const SoundControl = {
  music_default: 1,
  music_fight: 2,
  sound_clientBtn: 3,
  sound_clientMoney: 4,
  sound_levelUp: 5,
  sound_clickGold: 6,
  sound_getMail: 7,
  sound_mcMerge: 8,
  sound_buildRepair: 9,
  sound_tipAWard: 10,
  sound_initMusic: 11,
  sound_mcMerge_2: 12,
  sound_sendRedBag: 13,

  /** Music without end. */
  playBgm(id: number): void {
    SoundManager.it().stopBg();
    const key = keyOf(id);
    if (key) SoundManager.it().playBg(key, 0);
  },

  /** `exclusive` ends the exclusive one before; `force` plays outside the city, too. */
  playSoundE(id: number, exclusive = false, force = false): void {
    SoundManager.it().playEffect(keyOf(id), exclusive, force);
  },
};
