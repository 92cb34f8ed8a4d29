// Small widgets on the views of the game's own packages.
import { beforeAll, expect, test } from 'vitest';
import '#data/index';
import { forgetTables, useTables } from '#data/testing';
import { resources } from '#engine/index';
import { type Component, createView, packages, type ViewClass } from '#kit/index';
import { Item_Type, TokenType } from '#protocol/index';
import { UI_ExBagWnd } from '#ui/bindings/BagRes';
import { UI_ComCostIcon, UI_ComRankAwardCell, UI_ComRankCell_4, UI_TabButton } from '#ui/bindings/CommonRes';
import { ScuffleRankAwardCell } from '#ui/common/rows/rankAwards';
import { ComRankCell_4 } from '#ui/common/rows/rankRows';
import { costs } from '#ui/utils/costs';
import { TabBar } from './TabBar';
import { TabButton } from './TabButton';

// Builds real views from the packages' descriptions, puts the widgets on them and reads back
// pages, widths and texts. Views can only be made once their packages are loaded, so that happens
// here, before the first test. Tests that need items first forget the tables of earlier ones and
// then set up their own few rows, which keeps them independent of each other.
beforeAll(async () => {
  for (const name of ['CommonRes', 'BagRes']) {
    resources.put(name, await (await fetch(`/resource/ui/${name}.json`)).json());
    packages.add(name);
  }
});

const make = <View extends Component>(cls: ViewClass<View>): View => createView(cls) as View;

test('a tab is as wide as its name needs, and never narrow', () => {
  const tab = TabButton.on(make(UI_TabButton));
  const widthOf = (name: string): number => {
    tab.setTabName(name);
    return tab.view.width;
  };
  // The short name and its padding stay below the least width, so that one counts.
  expect(widthOf('No')).toBe(140);
  const long = widthOf('A rather long name');
  expect(long).toBeCloseTo((tab.view.titleField?.textWidth ?? 0) + 50);
  expect(long).toBeGreaterThan(200);
  tab.setTabName('No', false);
  // With `false` only the name changes; the tab keeps the width that the long name gave it.
  expect(tab.view.width).toBe(long);
});

test('tabs share the width of their bar, also when it changes', () => {
  const { tabList } = make(UI_ExBagWnd);
  TabBar.on(tabList, [{ title: 10101 }, { title: 10102, hasNews: () => true }], () => {});
  const widths = (): number[] => tabList.builtRows().map((tab) => tab.width);
  tabList.setSize(600, 64);
  // Each of the two tabs gets half the bar less the gap: 600 / 2 - 6 = 294, and after the resize
  // 500 / 2 - 6 = 244.
  expect(widths()).toEqual([294, 294]);
  tabList.setSize(500, 64);
  expect(widths()).toEqual([244, 244]);
  expect(tabList.rowAt(1)?.ShowRedDot.isOn).toBe(true);
});

test('the first three ranks have pages of their own, and so has the own row', () => {
  const row = ComRankCell_4.on(make(UI_ComRankCell_4));
  const pageOf = (rank: number, isOwn = false): number => {
    row.setRankIndex(rank, isOwn);
    return row.view.RankIndex.selectedIndex;
  };
  // Being the own row outweighs the rank: 2 gives page 3, but page 5 as the own row. Ranks after
  // the third share page 1, and -1 gives page 0.
  expect([pageOf(-1), pageOf(1), pageOf(2), pageOf(3), pageOf(7), pageOf(2, true)]).toEqual([
    0, 2, 3, 4, 1, 5,
  ]);
});

test('awards stand for one rank with a medal, or for a range', () => {
  forgetTables();
  useTables({ Item: [{ Id: 10, Type: Item_Type.Mate, Quality: 3, Icon: '' }] });
  const row = ScuffleRankAwardCell.on(make(UI_ComRankAwardCell));
  row.setData({ MinNum: 2, MaxNum: 2, Award: '[[10,5],[10,1500]]' });
  // Equal ends mean a single rank, here page 2, and the two pairs in `Award` make two rows in the
  // list.
  expect([row.view.RankIndex.selectedIndex, row.view.listAward.itemCount]).toEqual([2, 2]);
  row.setData({ MinNum: 4, MaxNum: 10, Award: '[]' });
  // Different ends give page 0, where the range is written out as text.
  expect([row.view.RankIndex.selectedIndex, row.view.txtRank.text]).toEqual([0, '4-10']);
});

test('a cost shows the sign of its currency, or else the picture of the item', () => {
  forgetTables();
  useTables({
    Item: [
      { Id: 1, Type: Item_Type.Token, ItemType: TokenType.BindWood, Icon: 'wood' },
      { Id: 2, Type: Item_Type.Token, ItemType: TokenType.Hunting, Icon: 'medal' },
      { Id: 3, Type: Item_Type.Mate, Icon: 'tea' },
    ],
  });
  const icon = make(UI_ComCostIcon);
  // One icon serves all four ids in turn, so the order matters: 404 has no row and leaves what
  // item 3 put there.
  const shown = [1, 2, 3, 404].map((id) => {
    costs.setCommonCostInfo(icon, id);
    return [icon.Type.selectedIndex, icon.imgLoader.url];
  });
  expect(shown).toEqual([
    [4, ''],
    [0, 'medal'],
    [0, 'tea'],
    [0, 'tea'],
  ]);
});
