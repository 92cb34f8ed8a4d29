// Icons and amounts under the player's finger.
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import '#data/index';
import { CGame } from '#core/hub/CGame';
import { forgetTables, useTables } from '#data/testing';
import { useWindows } from '#data/testingWindows';
import { resources, stage } from '#engine/index';
import { type Component, createView, packages, root, type ViewClass } from '#kit/index';
import { clearStage, drag, finger, tap } from '#kit/testing';
import { FuncType, Item_Type } from '#protocol/index';
import { e } from '#types/events';
import { UI_ComAwardIcon, UI_ComAwardLine, UI_ComItemIcon, UI_GroupSlider } from '#ui/bindings/CommonRes';
import { CommonGroupSlider } from '#ui/common/controls/CommonGroupSlider';
import { ComAwardLine } from '#ui/common/rows/ComAwardLine';
import { CAwardIcon } from './CAwardIcon';
import { CItemIcon, IconClick } from './CItemIcon';

/**
 * Shared by the tests below, which read from `opened` the windows that the icons asked for.
 */
const windows = useWindows();

beforeAll(async () => {
  // The layout is stored under the package's name before the package is added by that same name.
  resources.put('CommonRes', await (await fetch('/resource/ui/CommonRes.json')).json());
  packages.add('CommonRes');
  root.attach(stage);
});

beforeEach(() => {
  // Old tables go before the small ones below are put in, so each test starts from the same rows.
  forgetTables();
  useTables({
    Item: [
      { Id: 10, Type: Item_Type.Mate, Quality: 3, Name: 'tea' },
      { Id: 11, Type: Item_Type.Function, ItemType: FuncType.ChoiceBox },
      { Id: 12, Type: Item_Type.Equip, Name: 'blade' },
      { Id: 13, Type: Item_Type.ArmPart, Show: 'II' },
    ],
    Arms: [{ Id: 3, Name: 'spears' }],
    MapRes: [],
    Hero: [{ Id: 7, Name: 'Lin' }],
  });
});

afterEach(clearStage);

/**
 * Puts a fresh view on the root, so that taps at stage coordinates can reach it.
 */
const show = <View extends Component>(cls: ViewClass<View>): View => root.addChild(createView(cls) as View);

/**
 * Moves the hold timing on by hand: one event is one step, so the tests need not wait for real
 * time.
 */
function ticks(count: number): void {
  for (let i = 0; i < count; i++) CGame.dispatchEvent(e.e97777);
}

test('a tap tells of the item, and of a choice box what it holds', () => {
  const icon = CItemIcon.on(show(UI_ComItemIcon));
  let taps = 0;
  // The 2 is passed back on each tap, which makes `taps` a sum of steps and not a plain count.
  icon.setCB((step: number) => (taps += step), {}, 2);
  icon.setConfigData(10, 1);
  tap(50, 50);
  icon.setConfigData(11, 1);
  tap(50, 50);
  // With the default tip off, the third tap must open no window but still reach the callback.
  icon.isShowDefaultTip = false;
  tap(50, 50);
  expect(windows.opened.map(([name]) => name)).toEqual(['TipAwardInfoPanel', 'CommonItemSelectPanel']);
  // Three taps of 2 each.
  expect(taps).toBe(6);
});

test('a finger that rests on an icon is heard again and again, until it scrolls or leaves', () => {
  const icon = CItemIcon.on(show(UI_ComItemIcon));
  let calls = 0;
  icon.setCB(() => calls++, {});
  icon.setConfigData(10, 1);
  icon.isCBValue = IconClick.HoldOn;
  finger.down(1, 50, 50);
  // The first call comes at the 20th tick: 19 stay silent, one more sets it off. By tick 42 two
  // repeats have followed, which makes 3.
  ticks(19);
  expect(calls).toBe(0);
  ticks(1);
  expect(calls).toBe(1);
  ticks(22);
  expect(calls).toBe(3);
  // The finger lifts far off the icon, so neither the release nor the ticks after it may add a
  // call.
  finger.up(1, 500, 500);
  ticks(40);
  expect(calls).toBe(3);
  icon.isCBValue = IconClick.TellOnHold;
  finger.down(1, 50, 50);
  ticks(80);
  expect(windows.opened).toHaveLength(4);
  // The icon is destroyed with the finger still down. Neither further ticks nor the release may
  // open another window, so the total stays at 4.
  icon.onDestroy();
  ticks(40);
  finger.up(1, 50, 50);
  expect(windows.opened).toHaveLength(4);
});

test('an icon that is filled again keeps nothing of the last item', () => {
  const icon = CItemIcon.on(show(UI_ComItemIcon));
  icon.isShowNum = true;
  icon.setConfigData(10, 1250);
  // Sixty seconds ahead of the server's time reads as 00:01:00.
  icon.setLastTime(CGame.time.serverTime + 60);
  expect([icon.view.ShowExValue.isOn, icon.view.txtExValue.text]).toEqual([true, '00:01:00']);
  icon.setConfigData(12, 5);
  // Sent after the refill to prove that the old countdown no longer writes to the icon.
  CGame.dispatchEvent(e.e99999);
  const { ShowExValue, numLabel, txtName } = icon.view;
  expect([ShowExValue.isOn, numLabel.text, txtName.text]).toEqual([false, '', 'blade']);
  // No item has id 404, so the name of the last known one stays.
  icon.setConfigData(404, 5);
  expect(txtName.text).toBe('blade');
});

test('a reward that turns out to be a hero or troops looks and answers as was asked for before', () => {
  const icon = CAwardIcon.on(show(UI_ComAwardIcon), { name: true, amount: true, selected: true });
  const tapped: unknown[] = [];
  // Size and callback are set before the kind of reward is known; the icon for troops or heroes
  // has to take them over later.
  icon.fontSizeNumber = 30;
  // The extra argument arrives inside an array, so spreading it gives one entry, 'hero'.
  icon.setCB((args: string[]) => tapped.push(...args), {}, 'hero');
  icon.setArmyInfo(3, 500);
  const { armyIcon, heroIcon } = icon.view;
  expect([armyIcon.ShowName.isOn, armyIcon.IsSelected.isOn, armyIcon.numLabel.size]).toEqual([
    true,
    true,
    30,
  ]);
  // Clearing drops the selection but not the other choices: the hero below shows its level and
  // answers the tap, yet isn't selected.
  icon.clear();
  icon.setHeroInfo(7);
  expect([heroIcon.ShowLevel.isOn, heroIcon.IsSelected.isOn]).toEqual([true, false]);
  tap(50, 50);
  expect(tapped).toEqual(['hero']);
});

test('a line shows what fits, and hands over the tapped reward', () => {
  const line = ComAwardLine.on(show(UI_ComAwardLine));
  const tapped: number[] = [];
  line.isShowTip = false;
  line.setCallBack((icon) => tapped.push(icon.itemCfgID), {});
  line.setData([
    [13, 1],
    [10, 7],
  ]);
  expect(line.getViewItems().map(({ view }) => view.AwardType.selectedPage)).toEqual(['part', 'item']);
  // A point within the second icon is turned into stage coordinates. The fallback only serves the
  // types: without a second icon the expectation below fails.
  const second = line.getViewItems()[1]?.view.localToGlobal(50, 50) ?? { x: 0, y: 0 };
  tap(second.x, second.y);
  line.setData([]);
  // The empty list leaves the two cells in getViewItems, and only the tap on item 10 was handed
  // over.
  expect([tapped, line.getViewItems().length]).toEqual([[10], 2]);
});

test('an amount stays in its range, and only the hand is told of', () => {
  const slider = CommonGroupSlider.on(show(UI_GroupSlider));
  let changes = 0;
  slider.setChangeFunction(() => changes++, {});
  // The order is lowest, highest, value: 9 is cut to 5, and setting it by code calls no change
  // function.
  slider.setRange(1, 5, 9);
  expect([slider.value, slider.valueLabel.text, changes]).toEqual([5, '5', 0]);
  // Taps the middle of a button, wherever the layout has put it.
  const press = (button: Component): void => {
    const { x, y } = button.localToGlobal(button.width / 2, button.height / 2);
    tap(x, y);
  };
  // At the top of the range adding changes nothing, so only the step down from 5 to 4 is counted.
  press(slider.view.btnAdd);
  press(slider.view.btnDel);
  expect([slider.value, changes]).toEqual([4, 1]);
  const { knob, width } = slider.view.slider;
  const at = knob?.localToGlobal(knob.width / 2, knob.height / 2) ?? { x: 0, y: 0 };
  // Pulling the knob left by the slider's whole width goes past the start, and the value stops at
  // the lowest, 1.
  drag([at.x, at.y], [at.x - width, at.y]);
  expect([slider.value, slider.valueLabel.text]).toEqual([1, '1']);
  // Here the highest lies below the lowest; the value becomes 0 and adding can't raise it.
  slider.setRange(1, 0, 1);
  press(slider.view.btnAdd);
  expect(slider.value).toBe(0);
});
