// Minors are sent to rest when the hour or their day's time is over, and asked once.
import { beforeEach, expect, test, vi } from 'vitest';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { DateUtils } from '#core/time/DateUtils';
import { CommonTip } from '#ui/common/CommonTip';
import { PlayTime } from './playTime';

const HOUR = 3600;
const MIDNIGHT = DateUtils.getFormatBySecond16(1_800_000_000);

const say = vi.spyOn(CommonTip, 'showNetErrorTip').mockImplementation(() => {});
const channel = ChannelMgr.it();
const age = vi.spyOn(channel, 'getFangChenMiAga');
const agent = vi.spyOn(channel, 'agent', 'get');
vi.spyOn(channel, 'getIsNeedFangChenMi').mockReturnValue(true);
const loginAgain = vi.spyOn(channel, 'loginInit').mockImplementation(() => {});
const settings = Global.it();
vi.spyOn(settings, 'getAntiAddictionLimitMoney').mockReturnValue([[16, 18, 100, 400]]);
const hours = vi.spyOn(settings, 'getAntiAddictionLimitDayTime');
vi.spyOn(settings, 'getAntiAddictionDayTime').mockReturnValue(5400);

beforeEach(() => {
  say.mockClear();
  age.mockReturnValue(12);
  agent.mockReturnValue('kvxAndroid');
  hours.mockReturnValue([8 * HOUR, 2 * HOUR]);
});

const playAt = (time: number, before = 0): PlayTime => {
  CGame.time.syncServerTime(MIDNIGHT + time);
  const playTime = new PlayTime(before);
  playTime.check();
  return playTime;
};

test.each([
  ['before the morning', 8 * HOUR, 0, true],
  ['in the morning', 8 * HOUR + 1, 0, false],
  ['in the evening', 22 * HOUR, 0, true],
  ['with a minute left', 12 * HOUR, 5340, false],
  ['when the day is used up', 12 * HOUR, 5401, true],
])('%s', (_, time, before, isStopped) => {
  playAt(time, before);
  expect(say).toHaveBeenCalledTimes(isStopped ? 1 : 0);
});

test('grown-ups and other channels play on', () => {
  age.mockReturnValue(18);
  playAt(HOUR);
  age.mockReturnValue(12);
  agent.mockReturnValue('else');
  playAt(HOUR);
  expect(say).not.toHaveBeenCalled();
});

test('the question stands until it is answered, and leads back to the login', () => {
  const playTime = playAt(HOUR);
  playTime.check();
  expect(say).toHaveBeenCalledOnce();
  say.mock.calls[0]?.[1]();
  expect(loginAgain).toHaveBeenCalledOnce();
  // The city is still there for a moment.
  playTime.check();
  expect(say).toHaveBeenCalledOnce();
});

test('what was played before midnight belongs to yesterday', () => {
  hours.mockReturnValue([0, 0]);
  const playTime = playAt(23 * HOUR, 5000);
  CGame.time.syncServerTime(MIDNIGHT + 25 * HOUR);
  playTime.check();
  expect(say).not.toHaveBeenCalled();
  CGame.time.syncServerTime(MIDNIGHT + 26 * HOUR);
  playTime.check();
  expect(say).toHaveBeenCalledOnce();
});
