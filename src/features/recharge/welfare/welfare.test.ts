// Gifts that the player chooses himself, and until when the treasure bowl is sold.
import { afterEach, expect, test, vi } from 'vitest';
import '#data/index';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CGame } from '#core/hub/CGame';
import type { Entry } from '#data/activities/entries';
import { takeLogin } from '#data/player/newRecord';
import { useTables } from '#data/testing';
import type { ItemPair } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { ActivityTab } from '#types/activities';
import { Phase, phaseOf } from './JuBaoPenCell';
import { Picks } from './Picks';
import { welfareTabs } from './tabs';

afterEach(() => void vi.restoreAllMocks());

const gift = (id: number): ItemPair => [id, id * 10];

test('three plain gifts fill the first free places, better ones their own', () => {
  const picks = new Picks();
  for (const id of [1, 2, 3]) expect(picks.toggle(2, gift(id))).toBe(true);
  expect(picks.toggle(0, gift(4))).toBe(false);
  expect(picks.complete(0)).toEqual([1, 2, 3].map(gift));
  expect(picks.complete(1)).toBeNull();
  // The second is given back; what comes next takes its place.
  picks.toggle(1, gift(2));
  expect(picks.complete(0)).toBeNull();
  picks.toggle(0, gift(4));
  picks.toggle(3, gift(7));
  expect(picks.toggle(3, gift(8))).toBe(false);
  expect(picks.complete(1)).toEqual([1, 4, 3, 7].map(gift));
});

test('where nothing can be paid, only gift codes are left', () => {
  useTables({ growfundAward: [] });
  takeLogin(sampleUser({}));
  const types = (): unknown[] => welfareTabs().map(({ type }) => type);
  expect(types()).toContain(ActivityTab.weekCard);
  vi.spyOn(ChannelMgr.it(), 'delayHidePayAc').mockReturnValue(true);
  expect(types()).toEqual([ActivityTab.ActivityKey]);
});

test('a bowl is sold, then emptied, and then it’s over: nothing is sold any more', () => {
  const entry = { serverData: { CloseTime: 100, RewardTime: 200 } } as Entry;
  const at = (now: number) => {
    vi.spyOn(CGame.time, 'getLastSec').mockImplementation((end) => Math.max(0, Number(end) - now));
    return phaseOf(entry);
  };
  expect([99, 100, 199, 200, 900].map(at)).toEqual([
    ...[Phase.Buying, Phase.Claiming, Phase.Claiming, Phase.Over, Phase.Over],
  ]);
});
