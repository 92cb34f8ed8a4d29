import { expect, test, vi } from 'vitest';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { identity } from '#core/channel/identity';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { GameMultilingual } from '#core/language/GameMultilingual';
import { CheckVersion } from '#core/update/CheckVersion';
import { useTables } from '#data/testing';
import { root, TextView } from '#kit/index';
import { UIBase } from '../framework/UIBase';
import { badges } from './badges';
import { durations } from './durations';
import { listCells } from './listCells';
import { notices } from './notices';
import { safeArea } from './safeArea';

class Cell extends UIBase {
  destroyed = 0;

  override onDestroy(): void {
    this.destroyed++;
  }
}

test('the cells of a window go with it, and only they', () => {
  class Wnd {}
  const [first, second] = [new Wnd(), new Wnd()];
  const cells = [first, first, second].map((owner) => listCells.addGListCell(owner, new Cell()));
  listCells.clearGListCell(first);
  listCells.clearGListCell(first);
  expect(cells.map(({ destroyed }) => destroyed)).toEqual([1, 1, 0]);
});

test('counts above 99 are cut and written smaller', () => {
  const field = new TextView();
  badges.setRedNumAc(field, 100);
  expect([field.text, field.scaleX]).toEqual(['99+', 0.7]);
  badges.setRedNumAc(field, 99);
  expect([field.text, field.scaleX]).toEqual(['99', 1]);
});

test("windows stand below the host's buttons, and nowhere else", () => {
  const place = (top: number): number => {
    ChannelMgr.it().userInfo.wxSystemInfo = {
      screenHeight: CGame.stageHeight / 2,
      safeArea: { top },
      platform: '',
    };
    safeArea.syncUIRootTop();
    return root.y;
  };
  safeArea.syncUIRootTop();
  expect([root.y, place(44), CGame.uiTopOffset, place(-3)]).toEqual([0, 88, 88, 0]);
});

test('durations name their two largest units', () => {
  const texts = [7200, 90_061, 61, 60, 0].map((seconds) => durations.formatSecSortInfo(seconds));
  expect(texts).toEqual(['21766', '2176521766', '2176721768', '2176721768', '21768']);
});

test('an announcement opens by itself once, and again when its words are new', () => {
  const news = vi.spyOn(notices, 'getNotice');
  const opened: string[] = [];
  vi.spyOn(CGame, 'ui', 'get').mockReturnValue({
    showPanel: (name: string) => opened.push(name),
  } as never);
  const words = vi.spyOn(App, 'getKey');
  for (const text of ['open', 'open', 'new']) {
    news.mockReturnValue({ Title: '', Content: 'key' });
    words.mockReturnValue(text);
    notices.showNoticAC();
  }
  expect(opened).toEqual(['NoticWnd', 'NoticWnd']);
});

test.each([
  ['an app', 'kvxAndroid_2', '', false, 'all'],
  ['an app with one for each language', 'deraderEDI', '', false, 'Arabic'],
  ['the store’s app', 'kvxAndroid_2', 'vuzevazA5', true, 'Arabic row'],
  ['a page', '', 'deraderEDI', false, 'row for all'],
])('%s has its own announcement', (_, channelName, agent, isStoreBuild, expected) => {
  vi.restoreAllMocks();
  Object.assign(ChannelMgr.it().host, { channelName });
  Object.assign(identity, { user: { agent, loginData: {} }, isStoreBuild });
  vi.spyOn(GameMultilingual, 'getCurrentLanguageIdx').mockReturnValue(4);
  const published: Record<number, string> = { 1: 'all', 4: 'Arabic' };
  useTables({
    notic: [
      { Id: 1, Content: 'row for all' },
      { Id: 4, Content: 'Arabic row' },
    ],
  });
  vi.spyOn(CheckVersion.it(), 'getNativeNotic').mockImplementation((id) => ({
    Title: '',
    Content: published[id] ?? '',
  }));
  expect(notices.getNotice()?.Content).toBe(expected);
});
