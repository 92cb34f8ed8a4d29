// What a pub can bring: heroes or books, their fragments or pages, and other things.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { type AwardData, awardsOf } from '#data/items/AwardData';
import { getSortAwardList_2 } from '#data/items/awards';
import { itemInfo } from '#data/items/itemInfo';
import { Item_Type, type ItemPair } from '#protocol/index';
import { type UI_HeroPubViewAwardCell, UI_HeroPubViewPanel } from '#ui/bindings/HeroRes';
import type { TextKey } from '#ui/bindings/texts';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows what a pub can give as three groups of prizes, one below the other. The number given at
 * opening picks a pool, which names a table, the type of its rows and two kinds of items with
 * groups of their own. onInit joins the rewards of those rows, divides them by kind and gives each
 * group to a cell, which sizes its list and draws the icons. Each cell's height decides where the
 * next one stands, so they are filled from top to bottom.
 */
const COLUMNS = 4;
const ROW = 172;
const EMPTY = 20;

interface Pool {
  table: 'HeroGet' | 'HeroSkillGet';
  type: number;
  /** Kinds of items that have a group of their own, and how it's called; the third group has the others. */
  groups: readonly (readonly [Item_Type, TextKey])[];
}
const HEROES = [
  [Item_Type.Hero, 20599],
  [Item_Type.HeroMate, 54801],
] as const;
const OTHERS = 54802;

/** By what the window is opened with. */
const POOLS: { readonly [opened: number]: Pool } = {
  1: { table: 'HeroGet', type: 1, groups: HEROES },
  2: { table: 'HeroGet', type: 2, groups: HEROES },
  3: {
    table: 'HeroSkillGet',
    type: 1,
    groups: [
      [Item_Type.Skill, 54730],
      [Item_Type.SkillMate, 54803],
    ],
  },
  4: { table: 'HeroGet', type: 4, groups: HEROES },
};

class HeroPubViewAwardCell extends UIComponent<UI_HeroPubViewAwardCell> {
  private showPrizes!: ShowRows<AwardData>;

  override onInit(): void {
    // draw is handed over unbound, so it must not use this.
    this.showPrizes = this.rowsOf(this.view.lstHeros, CAwardIcon, this.draw);
  }

  setData(title: TextKey, prizes: readonly AwardData[]): void {
    const { titleCell, lstHeros } = this.view;
    titleCell.title = LMgr.TN(title);
    // Whole rows of four: 9 prizes make 3 rows, 516 high. No prizes make 0, which falls through to
    // EMPTY, so the group keeps a height of 20 under its title.
    lstHeros.setSize(lstHeros.width, Math.ceil(prizes.length / COLUMNS) * ROW || EMPTY);
    this.showPrizes(getSortAwardList_2(prizes));
  }

  private draw(icon: CAwardIcon, { itemCfgID, amount }: AwardData): void {
    const item = itemInfo(itemCfgID);
    icon.setLook({ name: true, amount: true });
    // A hero is drawn by the UseGain of his item's row and not by the item's id, and the amount
    // isn't passed on.
    if (item?.type === Item_Type.Hero) icon.setHeroInfo(item.row.UseGain);
    else icon.setConfigData(itemCfgID, amount);
  }
}

export class HeroPubViewAwardPanel extends UIWindow<UI_HeroPubViewPanel> {
  static {
    this.register(UI_HeroPubViewPanel, { name: 'HeroPubViewAwardPanel', title: 53512 });
  }

  override onInit(opened: number): void {
    const { ViewAward } = this.view;
    const pool = POOLS[opened];
    // A number without a pool leaves the view as it is, with no group filled.
    if (!pool) return;
    const rows = (csvMgr.getCsvDataArray(pool.table) ?? []).filter(({ Type }) => Type === pool.type);
    // One Rewards cell can hold several prizes, so the cells of all fitting rows are joined into a
    // single list first.
    const prizes = awardsOf(rows.flatMap(({ Rewards }) => listCell<ItemPair>(Rewards)));
    const typeOf = ({ itemCfgID }: AwardData): Item_Type | undefined => itemInfo(itemCfgID)?.type;
    // The kinds that have a group already; the last filter below leaves them out, so that no prize
    // stands in two groups.
    const named = pool.groups.map(([type]) => type);
    const groups = [
      ...pool.groups.map(
        ([type, title]) => [title, prizes.filter((prize) => typeOf(prize) === type)] as const,
      ),
      [OTHERS, prizes.filter((prize) => !named.includes(typeOf(prize) ?? Item_Type.Hero))] as const,
    ];
    let y = 0;
    for (const [index, view] of [ViewAward.comHeros, ViewAward.comFragment, ViewAward.comItem].entries()) {
      // The place in groups matches the place of the view: the two named kinds first, the rest
      // last.
      const [title, found] = groups[index] ?? [OTHERS, []];
      this.own(HeroPubViewAwardCell.on(view)).setData(title, found);
      view.y = y;
      // Read after setData, which sizes the list inside. Heights of 200 and 40 put the three cells
      // at 0, 200 and 240.
      y += view.height;
    }
  }
}
