// As many are used, sold and bought as the player chose, for the price that he reads.
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import '#ui/utils/UIUtils';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { takeLogin } from '#data/player/newRecord';
import { forgetTables, useTables } from '#data/testing';
import { useWindows } from '#data/testingWindows';
import { resources, stage } from '#engine/index';
import { type Component, packages, root } from '#kit/index';
import { clearStage, tap } from '#kit/testing';
import { Item_Type, TokenType } from '#protocol/index';
import { sampleBag, sampleItem, sampleTokens, sampleUser } from '#protocol/samples/user';
import { ItemActionModel } from '#types/cdef/items';
import { e } from '#types/events';
import type { EasyBuyData } from '#types/records';
import type { UI_AccessCell } from '#ui/bindings/CommonRes';
import { CommonTip } from '#ui/common/CommonTip';
import { CommonBuyPanel, CustomBuyPanel } from './buyPanels';
import { CommonAccessPanel } from './CommonAccessPanel';
import { CommonItemUsePanel } from './CommonItemUsePanel';

vi.spyOn(Global.it(), 'getBagMaxUseCount').mockReturnValue(99);
vi.spyOn(Global.it(), 'getBagMaxSellCount').mockReturnValue(99);
vi.spyOn(Global.it(), 'getMaxFastBuyCount').mockReturnValue(99);
const [TEA, CASH] = [10, 5];
useWindows();
const sent = vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
vi.spyOn(CommonTip, 'showTip').mockImplementation((({ onOk }: { onOk?: (ticked: boolean) => void }) => {
  onOk?.(false);
  return null;
}) as never);

const offer = (Limit: number) => ({
  Id: 1,
  Type: 2,
  Item: [[TEA, 1]],
  Cost: [[CASH, 30]],
  Discount: 100,
  Limit,
  LimitType: 1,
});

/** What was asked for, and how many. */
const amounts = (): unknown[] =>
  sent.mock.calls.map(([name, message]) => [name, (message as { Num?: number }).Num]);

beforeAll(async () => {
  resources.put('CommonRes', await (await fetch('/resource/ui/CommonRes.json')).json());
  packages.add('CommonRes');
  root.attach(stage);
});

beforeEach(() => {
  sent.mockClear();
  forgetTables();
  useTables({
    Item: [
      { Id: TEA, Type: Item_Type.Mate, Name: 'tea', Description: 'tea', UseGain: 0, Price: 10 },
      { Id: CASH, Type: Item_Type.Token, ItemType: TokenType.Cash },
    ],
    NewShop: [offer(6)],
  });
  takeLogin(
    sampleUser({
      Bags: sampleBag({ [TEA]: 5 }),
      Tokens: sampleTokens({ [TokenType.Cash]: 100 }),
      NewShop: { List: { 1: { Num: 4 } } },
    } as never),
  );
});
afterEach(clearStage);

function open<Window extends Component & { createWnd(args: readonly unknown[]): void }>(
  cls: new () => Window,
  ...args: unknown[]
): Window {
  const window = new cls();
  window.createWnd(args);
  return root.addChild(window);
}

function press(button: Component, times = 1): void {
  const { x, y } = button.localToGlobal(button.width / 2, button.height / 2);
  for (let i = 0; i < times; i++) tap(x, y);
}

test.each([
  [ItemActionModel.ITEM_USE, 'btnUse', 'C2S_BagUseItem'],
  [ItemActionModel.ITEM_SELL, 'btnShell', 'C2S_BagSellItem'],
] as const)('two of five: %i', (action, button, name) => {
  const { view } = open(CommonItemUsePanel, TEA, action);
  press(view.barAmount.btnDel, 3);
  press(view[button]);
  expect(amounts()).toEqual([[name, 2]]);
});

test('two that the limit leaves, though three could be paid; the price is theirs', () => {
  const { view } = open(CommonBuyPanel, 1);
  press(view.barAmount.btnAdd, 3);
  expect(view.btnBuy.txtCost.text).toBe('60');
  press(view.btnBuy);
  expect(amounts()).toEqual([['C2S_NewShop', 2]]);
});

test('no more than can be paid', () => {
  useTables({ NewShop: [offer(9)] });
  const { view } = open(CommonBuyPanel, 1);
  press(view.barAmount.btnAdd, 9);
  expect(view.btnBuy.txtCost.text).toBe('90');
});

test('what the alliance has without end is sold as long as one can pay', () => {
  const endless = { DShopId: 1, DShopOdd: 100, DNum: -1 };
  useTables({ GDShop: [{ ...offer(0), Num: -1 }] });
  const row = csvMgr.getDataById('GDShop', 1);
  App.F.setDShopShows([endless]);
  const { view } = open(CustomBuyPanel, 0, 0, Number.POSITIVE_INFINITY, row, 0, endless);
  press(view.barAmount.btnAdd, 9);
  expect(view.btnBuy.txtCost.text).toBe('90');
});

test('jade is offered for what is still missing, until nothing is', () => {
  useTables({ NewJump: [{ Id: 70_001, HandleType: 7, NeedData: '[1]', UI: '["CostStep","fast"]' }] });
  const missing = (): number => 7 - App.U.getTotalAmount(TEA);
  const offer = (): EasyBuyData | null =>
    missing() > 0 ? { type: 1, cfgID: 1, index: 0, num: missing(), eMoney: missing() } : null;
  const { view } = open(CommonAccessPanel, TEA, 7, offer);
  const offered = () => view.lstAccess.children.map((row) => (row as UI_AccessCell).btnEMoney.txtCost.text);
  const shown = [offered()];
  for (const owned of [6, 7]) {
    App.P.getBagData().itemUpdate({ 1: sampleItem(TEA, owned) });
    CGame.dispatchEvent(e.e23001, ['1']);
    shown.push(offered());
  }
  expect(shown).toEqual([['2'], ['1'], []]);
});
