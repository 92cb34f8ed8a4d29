// What the servers' messages change here, for `../messages.test.ts`.
import { App } from '#core/hub/App';
import { e } from '#types/events';
import type { Change, Names } from '../testingMessages';
import { ExpeditionData } from './ExpeditionData';

export const changes: readonly Change[] = [
  [
    'S2C_ExpeditionChapterGet',
    { Ret: 1, CId: 6, Items: [] },
    () => App.P.getExpedition()?.ChapterAward?.[6],
    1,
    [e.e54000, e.e54001, e.e54002],
  ],
  [
    'S2C_ExpeditionMingQuery',
    { Ret: 1, MingAward: { 6: { Head: '', Name: 'Wei' } } },
    () => ExpeditionData.it().mrtRP,
    true,
    [e.e54012, e.e54013],
  ],
];

/** Their rewards are shown. */
export const rewards: Names = ['S2C_ExpeditionChapterGet', 'S2C_ExpeditionMingGet'];
