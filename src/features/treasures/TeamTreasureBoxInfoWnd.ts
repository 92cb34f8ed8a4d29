// What may be in the chests of a treasure: for who finds it, explores and digs.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { contentOf } from '#data/items/contentOf';
import { itemInfo } from '#data/items/itemInfo';
import { aboutItem } from '#data/items/names';
import { chestsOf } from '#data/treasures/treasure';
import type { ItemPair } from '#protocol/index';
import { UI_TeamTreasureBoxInfoWnd } from '#ui/bindings/TeamTreasureRes';
import { TabBar } from '#ui/common/controls/TabBar';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows one chest of a treasure at a time, with its name, description and possible content. onInit
 * resolves the treasure's row into a list of item ids, and show draws the one at a given index,
 * both for the first chest and whenever a tab is chosen. The index is zero-based and serves as
 * tab, page of the view, place in the list and part of the image's name, so these must keep the
 * same order.
 */
const TABS = [{ title: 53104 }, { title: 53105 }, { title: 53106 }] as const;
const MAY_HOLD = 53107;

export class TeamTreasureBoxInfoWnd extends UIWindow<UI_TeamTreasureBoxInfoWnd> {
  static {
    this.register(UI_TeamTreasureBoxInfoWnd, { title: 53103 });
  }

  private chests: readonly number[] = [];
  private showContent!: ShowRows<Readonly<ItemPair>>;

  override onInit(chest: number, treasure: number): void {
    const { tabList, list } = this.view;
    const row = csvMgr.getDataById('Treasure', treasure);
    this.chests = row ? chestsOf(row) : [];
    this.own(TabBar.on(tabList, TABS, (index) => this.show(index), chest));
    this.captions({ desStr_2: MAY_HOLD });
    list.setVirtual();
    this.showContent = this.rowsOf(list, CItemIcon, null, { amount: true });
    // Comes last, because show needs both chests and showContent.
    this.show(chest);
  }

  private show(chest: number): void {
    const { tabType, desStr, boxBtn } = this.view;
    // An unknown treasure leaves the list empty, so the item is 0: the content is then empty and
    // contentOf isn't asked.
    const item = this.chests[chest] ?? 0;
    const row = itemInfo(item)?.row;
    tabType.selectedIndex = chest;
    desStr.text = row ? aboutItem(row) : '';
    boxBtn.title = row ? LMgr.TC(row.Name) : '';
    boxBtn.loadIcon.url = `teamTreasureBox_${chest}_png`;
    this.showContent(item ? contentOf(item) : []);
  }
}
