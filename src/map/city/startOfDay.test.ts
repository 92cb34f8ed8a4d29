import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import '#ui/utils/UIUtils';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { forgetLastGame } from '#core/start/beforeRecord';
import { journey } from '#core/start/journey';
import { useWindows } from '#data/testingWindows';
import { greet } from './startOfDay';

const windows = useWindows();

beforeEach(() => void vi.restoreAllMocks());

test('who logs in is greeted once, with news and gifts; who comes back after a broken line is not', () => {
  const news = vi.spyOn(App.U, 'showNoticAC').mockReturnValue(true);
  const gift = vi.spyOn(App.U, 'showDayGiftUIAC').mockReturnValue(true);
  const returns = vi.spyOn(journey, 'comesBack', 'get');
  const greetings = (comesBack: boolean): number[] => {
    returns.mockReturnValue(comesBack);
    forgetLastGame();
    greet(false);
    greet(false);
    return [news, gift].map((greeting) => greeting.mock.calls.splice(0).length);
  };
  expect([false, true, false].map(greetings)).toEqual([
    [1, 1],
    [0, 0],
    [1, 1],
  ]);
});

test('the way to the chat platform’s club is there for whoever enters, busy or not', () => {
  vi.spyOn(ChannelMgr.it(), 'isWxGameAc').mockReturnValue(true);
  greet(true);
  expect(windows.opened.map(([name]) => name)).toEqual(['WxBtnMainWnd']);
});
