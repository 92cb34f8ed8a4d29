import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import '#ui/utils/UIUtils';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { forgetLastGame } from '#core/start/beforeRecord';
import { journey, Step } from '#core/start/journey';
import { useWindows } from '#data/testingWindows';
import { stepFrame, stopClock } from '#engine/index';
import { greet } from './startOfDay';

const windows = useWindows();

beforeEach(() => void vi.restoreAllMocks());

test('who logs in is greeted once, with news and then gifts; who comes back after a broken line is not', () => {
  stopClock();
  journey.go(Step.Plays);
  const isReading = vi.spyOn(CGame.ui, 'hasPanelOpen');
  const news = vi.spyOn(App.U, 'showNoticAC').mockReturnValue(true);
  const gift = vi.spyOn(App.U, 'showDayGiftUIAC').mockReturnValue(true);
  const returns = vi.spyOn(journey, 'comesBack', 'get');
  const greetings = (comesBack: boolean): number[] => {
    returns.mockReturnValue(comesBack);
    forgetLastGame();
    isReading.mockReturnValue(true);
    greet(false);
    greet(false);
    stepFrame(5000);
    expect(gift).not.toHaveBeenCalled();
    isReading.mockReturnValue(false);
    stepFrame(1000);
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
