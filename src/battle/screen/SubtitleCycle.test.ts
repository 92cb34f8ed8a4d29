/*
 * Checks that a cycle hands out a group's lines in turn, puts the player's words in their place
 * and finds them again for the same kind and group. Each test builds its own cycles, but what is
 * kept is shared through local storage and therefore reset before each test. Time is passed in as
 * numbers, so nothing really waits.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { DeviceText, LocalStorageMgr } from '#core/storage/LocalStorageMgr';
import { useTables } from '#data/testing';
import { SubtitleCycle } from './SubtitleCycle';

const GROUP = 1;
const CHAPTER = 2;
const kept = (text: string): void => LocalStorageMgr.it().set(DeviceText.SUBTITLE, text);

beforeAll(() => {
  useTables({
    Subtitle: [1, 2, 3].map((Id) => ({ Id, Title: `line ${Id}` })),
    SubtitleGroup: [{ Id: GROUP, SubtitleIds: [1, 2, 3], Speeds: [4, 5, 6] }],
  });
});
beforeEach(() => kept(''));

/** The next lines, one a second. */
function lines(cycle: SubtitleCycle, count: number, from = 0): unknown[] {
  return Array.from({ length: count }, (_, i) => {
    // Steps of 1001 ms, because a wait of exactly the limit is not enough.
    const { speed, isMine, height } = cycle.next(2000 + 1001 * (from + i)) ?? {};
    return [isMine ? 'mine' : 'theirs', speed, height];
  });
}

test('what the player said comes back at its place in later battles', () => {
  const cycle = new SubtitleCycle(GROUP, CHAPTER);
  expect(lines(cycle, 1)).toEqual([['theirs', 4, 0]]);
  expect(cycle.next(2500)).toBeNull();
  expect(cycle.say('Charge!')).toEqual({ text: 'Charge!', speed: 2, isMine: true, height: -140 });
  // The player's words took place 1, so 4002 ms brings place 2 and 5003 ms starts again at place
  // 0.
  expect(lines(cycle, 2, 2)).toEqual([
    ['theirs', 6, 140],
    ['theirs', 4, 0],
  ]);
  cycle.isHidden = true;

  const later = new SubtitleCycle(GROUP, CHAPTER);
  expect(later.isHidden).toBe(true);
  expect(lines(later, 2)[1]).toEqual(['mine', 2, -140]);
  expect(lines(new SubtitleCycle(GROUP, 22), 2)[1]).toEqual(['theirs', 5, -140]);
});

// The last text fits the group and chapter, but has a number where a list belongs.
test.each(['{', '[]', '7', '{"objs":{"2":{"types":{"1":{"txts":3}}}}}'])(
  '%s counts as nothing kept',
  (text) => {
    kept(text);
    expect(lines(new SubtitleCycle(GROUP, CHAPTER), 1)).toEqual([['theirs', 4, 0]]);
  },
);
