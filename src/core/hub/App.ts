// The way to the player's stores and the UI utilities, and the console log.
import { GameMultilingual } from '../language/GameMultilingual';
import { formatServerTime } from '../time/serverZone';
import type { Ports } from './ports';
import { service } from './services';

const excluded = new Set<string>();

export const App = {
  get U(): Ports['UIUtils'] | null {
    return service('UIUtils');
  },
  get M(): Ports['CMapData'] | null {
    return service('CMapData');
  },
  get CS(): Ports['CSMapData'] | null {
    return service('CSMapData');
  },

  /** Windows mirror their layout in right-to-left languages. */
  isRTFModel: false,

  getKey(key: string | number): string {
    return GameMultilingual.getKey(key);
  },

  /** Lines with this text aren't logged. */
  addExcludeKey(key: string): void {
    excluded.add(key);
  },

  checkExclude(line: string): boolean {
    for (const key of excluded) if (line.includes(key)) return true;
    return false;
  },

  log(...args: unknown[]): void {
    const time = formatServerTime(Date.now(), 'HH:MM:SS.sss');
    const line = args.reduce<string>((text, arg) => `${text}${arg || ''} , `, `[${time}] `);
    if (!App.checkExclude(line)) console.log(line);
  },
};
