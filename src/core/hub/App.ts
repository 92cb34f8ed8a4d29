// The way to the player's stores and the UI utilities, and the console log.
import type { FamilyData } from '#data/alliance/FamilyData';
import type { UnionTaskData } from '#data/alliance/UnionTaskData';
import type { BagData } from '#data/bag/BagData';
import type { Player } from '#data/player/Player';
import type { CollegeData } from '#data/research/CollegeData';
import type { UIUtils } from '#ui/utils/UIUtils';
import { formatServerTime } from '../time/serverZone';
import type { Ports } from './ports';
import { service } from './services';

const excluded = new Set<string>();

export const App = {
  // These are there as soon as the game's script is.
  get P(): Player {
    return service('Player') as Player;
  },
  get B(): BagData {
    return App.P.getBagData();
  },
  get C(): CollegeData {
    return App.P.getCollegeData();
  },
  get F(): FamilyData {
    return service('FamilyData') as FamilyData;
  },
  get U(): UIUtils {
    return service('UIUtils') as UIUtils;
  },

  get UTask(): UnionTaskData {
    return service('UnionTaskData') as UnionTaskData;
  },

  get M(): Ports['CMapData'] | null {
    return service('CMapData');
  },
  get CS(): Ports['CSMapData'] | null {
    return service('CSMapData');
  },

  /** Windows mirror their layout in right-to-left languages. */
  isRTFModel: false,

  /** The texts of the language by key. */
  texts: new Map<string, string>(),

  getKey: (key: string | number): string => App.texts.get(String(key)) ?? '',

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
