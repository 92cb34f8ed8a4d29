// What the servers' messages change here, for `../messages.test.ts`.
import { App } from '#core/hub/App';
import { e } from '#types/events';
import type { Change, Names } from '../testingMessages';
import { MiniGameData } from './MiniGameData';

/**
 * Each row gives a message, its body, a reading of the data afterwards, the value expected there
 * and the events that go with it. The first reading also asks for game 1, which the message
 * doesn't name: null shows that no such game is held.
 */
export const changes: readonly Change[] = [
  [
    'S2C_CircusTroupeInfo',
    { Ret: 1, CircusTroupeMap: { 4: { Id: 4, Free: 2, Play: 0, ScoreT: 0 } } },
    () => [MiniGameData.it().getInfoByID(4)?.Free, MiniGameData.it().getInfoByID(1)],
    [2, null],
    [e.e28001],
  ],
  [
    'S2C_CircusTroupeStart',
    { Ret: 1, Node: { Id: 3, Free: 1, Play: 0, ScoreT: 0 } },
    () => MiniGameData.it().getInfoByID(3)?.Free,
    1,
    [e.e28002, e.e28004],
  ],
  [
    'S2C_NMiningGet',
    { MiningArr: [[110013, 2]] },
    () => App.P.getMiningData().getMiningArr(),
    [[110013, 2]],
    [e.e14001],
  ],
];

/** Their rewards are shown. */
export const rewards: Names = ['S2C_MiningEnd'];
