/*
 * Checks the leap gifts' row of rightIcons against data set up the way a login would leave it. The
 * tables, the login, the recharge and the running activities are filled before the test; the row's
 * keys then list both gifts, and its shown drops the one already bought.
 */
import { beforeEach, expect, test } from 'vitest';
import '#ui/utils/UIUtils';
import { ActivityData } from '#data/activities/ActivityData';
import { takeLogin } from '#data/player/newRecord';
import { FirstRechargeData } from '#data/recharge/FirstRechargeData';
import { useTables } from '#data/testing';
import { AwardStatu, type Recharge2 } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { ActivityGroup, ActivityPage } from '#types/activities';
import { HUDMenuType as Icon } from '#types/cdef/screens';
import { rightIcons } from './rightIcons';

/**
 * These ids are used as activity ids too, which links the table rows, the award records and the
 * row's keys.
 */
const [LEFT, BOUGHT] = [1, 2];
const gifts = [LEFT, BOUGHT].map((id) => ({
  Id: `${id}`,
  IsMain: ActivityGroup.LeapGifts,
  UIMaxType: ActivityPage.LeapGift,
  ActivityId: id,
  UIMinType: 0,
}));

beforeEach(() => {
  useTables({ ActivitySwitch: gifts });
  // One day with one award is enough: Running leaves something to claim, Claimed leaves nothing.
  const state = (AwardStatu: AwardStatu) => ({ DayRechData: { 1: { AwardID: 1, AwardStatu } } });
  const DaRecList = { [LEFT]: state(AwardStatu.Running), [BOUGHT]: state(AwardStatu.Claimed) };
  takeLogin(sampleUser({ DayAward: { DaRecList } } as never));
  // The row also asks IsRecharged, so a first recharge is recorded.
  FirstRechargeData.it().syncRechargeInfo({ Time: 1 } as Recharge2);
  ActivityData.it().setAllActivityData(gifts.map(({ Id }) => ({ Id })) as never);
});

test('leap gifts have an icon as long as one of them is left', () => {
  const icon = rightIcons.find(({ type }) => type === Icon.Type_29);
  // Keys are filtered as [1, 2] down to [1]: both gifts run, but hasLeapGift holds for the first
  // alone.
  expect(icon?.keys?.().filter((id) => icon.shown(id))).toEqual([LEFT]);
  expect(icon?.args?.(LEFT)).toMatchObject([{ cfg: gifts[0] }]);
});
