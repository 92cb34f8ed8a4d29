// What the servers' messages change here, for `../messages.test.ts`.
import { Global } from '#core/config/Global';
import { e } from '#types/events';
import type { Change } from '../testingMessages';
import { ArenaMgr } from './ArenaMgr';

const attempts = { ArenaUseFree: 10, ArenaBuyNum: 0, ArenaFreeTime: [1_700_000_500] };

export function prepare(): void {
  Global.it().setData({ Arena: { ArenaNum: 10 } });
}

export const changes: readonly Change[] = [
  ['S2C_ArenaGSR', { Ret: 1, Rank: 7 }, () => ArenaMgr.it().getMyArenaData()?.Rank, 7, [e.e52001]],
  ['S2C_NArenaInfo', attempts, () => ArenaMgr.it().isChanllege, false, [e.e52000]],
  [
    'S2C_ArenaBuy',
    { Ret: 1, ...attempts, ArenaBuyNum: 2 },
    () => ArenaMgr.it().countChanllegeNum(),
    2,
    [e.e52000],
  ],
];
