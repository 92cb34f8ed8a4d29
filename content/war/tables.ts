// Tables of the war between servers: the war itself, and its reefs.
import { REEFS } from './isles';

/** The war that the stand-in server holds. */
export const SCUFFLE = 1;

export const warTables = {
  /** `Rank`: the worst that may fight; `KickSec`: seconds that the winners are shown. */
  CrossWar: [{ Id: SCUFFLE, Type: 1, Rank: 200, KickSec: 30 }],
  MapRes: REEFS.map((Id) => ({
    ...{ Id, Type: 1, SmallTypes: 3, PutFlag: 0, RemoveFlag: 0, Size: 1 },
    ...{ BuildIcon: '', UiIcon: '', LongPoint: '' },
  })),
};
