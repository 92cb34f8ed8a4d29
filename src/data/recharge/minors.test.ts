/*
 * Checks which refusal a minor gets for a purchase, with the text lookups replaced so that a
 * refusal reads as its text number followed by its arguments. Each row sets the age on the shared
 * channel object before it asks.
 */
import { expect, test, vi } from 'vitest';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { LMgr } from '#core/language/LMgr';
import { overSpendingLimit } from './minors';

vi.spyOn(LMgr, 'TN').mockImplementation(String);
vi.spyOn(LMgr, 'Targs').mockImplementation((text, ...args) => [text, ...args].join(' '));
vi.spyOn(Global.it(), 'getAntiAddictionLimitMoney').mockReturnValue([
  [0, 8, 0, 0],
  [8, 16, 50, 200],
  [16, 18, 100, 400],
]);

// A price of 60 after 150 passes the monthly limit of 200 but exceeds 50 per payment; 50 itself is
// allowed. Age 16 already belongs to the last band, and 18 to none.
test.each([
  ['small children buy nothing', 5, 6, 0, '53302 8'],
  ['nothing more once the month is spent', 10, 6, 200, '53303'],
  ['nothing dear', 10, 60, 150, '53304 50'],
  ['what both limits allow', 10, 50, 150, ''],
  ['the next age may spend more', 16, 60, 200, ''],
  ['grown-ups buy what they like', 18, 648, 9000, ''],
])('%s', (_, age, price, spent, refusal) => {
  const channel = ChannelMgr.it();
  channel.agent = 'kvxAndroid';
  channel.setIsNeedFangChenMi(true);
  channel.setFangChenMiAga(age);
  expect(overSpendingLimit(price, spent)).toBe(refusal);
});
