// What the servers' messages change here, for `../messages.test.ts`.
import { App } from '#core/hub/App';
import type { TreasureData } from '#protocol/index';
import { e } from '#types/events';
import type { Change, Names } from '../testingMessages';

const treasure = (Id: string, GangId: number): TreasureData => ({
  Id,
  GangId,
  SId: 1,
  UserId: 9,
  UserName: 'Mei',
  ItemStr: '',
  Pos: { X: 3, Y: 5 },
  State: 0,
  ETime: 9e9,
  Wa: 3000,
  SecWa: 0,
  Arms: 0,
  MaxArms: 500,
});
const known = (): string[][] =>
  [App.F.getTeamTreasureListData(), App.F.getGangTeamTreasureListData()].map((map) => Object.keys(map));

const [OWN, FOREIGN] = [20_000, 20_001];

export const changes: readonly Change[] = [
  [
    'S2C_TreasureList',
    { Ret: 1, TreasurMap: { own: treasure('own', OWN), foreign: treasure('foreign', FOREIGN) } },
    known,
    [['own', 'foreign'], ['own']],
    [e.e24004],
  ],
  [
    'S2C_NTreasureInfo',
    { TreasureInfo: treasure('new', OWN), Do: 0 },
    known,
    [['new'], ['new']],
    [e.e24004, e.e64000],
  ],
  ['S2C_NTreasureInfo', { TreasureInfo: treasure('new', OWN), Do: 2 }, known, [[], []], [e.e24004, e.e64000]],
];

/** Their rewards are shown. */
export const rewards: Names = ['S2C_TreasureTS'];
