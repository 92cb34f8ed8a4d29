// What is told of a fight: who began it, who rose, and names that can't change the line.
import { beforeAll, expect, test, vi } from 'vitest';
import { App } from '#core/hub/App';
import type { ArenaLog } from '#protocol/index';
import { describe } from './ArenaRecordWnd';

/**
 * Checks the sentence that `describe` makes of a fight, without any window. Each case overrides
 * some fields of this base fight, and `plain` strips the colours before comparing. The name holds
 * markup and a placeholder on purpose: it must come out just as typed.
 */
const FIGHT: ArenaLog = {
  BattleTime: 1_700_000_000,
  Result: 1,
  BattleType: 1,
  OtherName: '[b]{3}',
  RankOld: 0,
  RankNew: 50,
};

beforeAll(() => {
  // None of these texts uses {0}, the time, because its wording depends on the current day and the
  // time zone.
  const texts: Record<string, string> = {
    52612: 'other same {1} {2}',
    52613: 'other {1} {2} {3} {4}',
    52614: 'own same {1} {2}',
    52615: 'own {1} {2} {3} {4}',
    52616: 'won',
    52617: 'lost',
    52618: 'up',
    52619: 'down',
  };
  vi.spyOn(App, 'getKey').mockImplementation((key) => texts[key] ?? '');
});

const plain = (fight: Partial<ArenaLog>): string =>
  describe({ ...FIGHT, ...fight }).replace(/\[\/?color[^\]]*\]|\u200b/g, '');

// In the first case 0 to 50 counts as a rise, as the player had no rank before. Were the {3} in
// the name filled in, "up" would stand there instead.
test.each<[Partial<ArenaLog>, string]>([
  [{}, 'own [b]{3} won up 50'],
  [{ RankOld: 9, RankNew: 12, Result: 0 }, 'own [b]{3} lost down 12'],
  [{ BattleType: 0, RankOld: 12, RankNew: 9 }, 'other [b]{3} won up 9'],
  [{ BattleType: 0, RankOld: 9, RankNew: 9, Result: 0 }, 'other same [b]{3} lost'],
])('%j', (fight, told) => {
  expect(plain(fight)).toBe(told);
});
