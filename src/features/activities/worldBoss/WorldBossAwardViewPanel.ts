// What the hunt of the dragon brings: for damage, by luck and by rank.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row, Tables } from '#core/tables/Tables';
import type { ItemPair } from '#protocol/index';
import {
  type UI_WorldBossAwardCell,
  UI_WorldBossAwardViewPanel,
  type UI_WorldBossDamageAwardCell,
} from '#ui/bindings/ActivityRes';
import { ItemRewards } from '#ui/common/rows/Rewards';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { showPlace } from './places';

/**
 * Shows the prize tables of the hunt on the pages of one window. `onInit` binds two virtual lists
 * to their cells and draws once; after that each change of `PageIndex` runs `draw`, which reads
 * the table of that page and fills the matching list. Damage and luck rows are both turned into
 * `Prize` and so share a list and a cell, while rank rows keep their own, since they carry a range
 * of places. Both cells parse the reward text themselves and pass the sorted items to
 * `ItemRewards`.
 */
const DAMAGE = 20951;
const LUCK = 20952;

/**
 * `reward` is still the raw text of the table cell; `WorldBossAwardCell` parses it when a row is
 * drawn.
 */
interface Prize {
  title: string;
  reward: string;
}
type RankRow = Row<'DragonComingRankAward'>;

/** Pages of `PageIndex`. */
const enum Page {
  Damage = 0,
  Luck = 1,
  Ranks = 2,
}

/**
 * A table that is not there gives an empty list, so the callers can map over the result without a
 * check.
 */
const rowsIn = <Name extends keyof Tables>(name: Name): readonly Tables[Name][] =>
  csvMgr.getCsvDataArray(name) ?? [];

export class WorldBossAwardViewPanel extends UIWindow<UI_WorldBossAwardViewPanel> {
  static {
    this.register(UI_WorldBossAwardViewPanel, { title: 20946 });
  }

  private showPrizes!: ShowRows<Prize>;
  private showRanks!: ShowRows<RankRow>;

  override onInit(): void {
    const { lstAwards, lstRankAwards } = this.view;
    this.captions({ btnPage1: 54634, btnPage2: 54635, btnPage3: 54636 });
    lstAwards.setVirtual();
    lstRankAwards.setVirtual();
    this.showPrizes = this.rowsOf(lstAwards, WorldBossAwardCell);
    this.showRanks = this.rowsOf(lstRankAwards, WorldBossDamageAwardCell);
    this.draw();
  }

  protected override regEvent(): void {
    this.view.PageIndex.onChange(this.draw, this);
  }

  /**
   * Both lists go back to the top first: the damage and luck pages share `lstAwards`, so the
   * second could otherwise open at the scroll position of the first.
   */
  private draw(): void {
    const { PageIndex, lstAwards, lstRankAwards } = this.view;
    lstAwards.scrollToRow(0);
    lstRankAwards.scrollToRow(0);
    const page = PageIndex.selectedIndex;
    if (page === Page.Ranks) this.showRanks(rowsIn('DragonComingRankAward'));
    else this.showPrizes(page === Page.Damage ? damagePrizes() : luckyPrizes());
  }
}

/**
 * The helpers and cells below the window are set only once the module has run to its end. Methods
 * may use them, but the static block of the window may not.
 */
const damagePrizes = (): Prize[] =>
  rowsIn('DragonComingScoreAward').map(({ Value, Reward }) => ({
    title: LMgr.Targs(DAMAGE, Value),
    reward: Reward,
  }));

const luckyPrizes = (): Prize[] =>
  rowsIn('DragonComingLuckyAward').map(({ Title, Desc, Reward }) => ({
    title: LMgr.Targs(LUCK, LMgr.TC(Title), LMgr.TC(Desc)),
    reward: Reward,
  }));

class WorldBossAwardCell extends UIComponent<UI_WorldBossAwardCell> {
  private awards!: ItemRewards;

  override onInit(): void {
    this.awards = this.own(ItemRewards.on(this.view.lstAward));
  }

  setData({ title, reward }: Prize): void {
    this.view.strTitle.text = title;
    this.awards.show(App.U.getSortAwardList(listCell<ItemPair>(reward)));
  }
}

class WorldBossDamageAwardCell extends UIComponent<UI_WorldBossDamageAwardCell> {
  private awards!: ItemRewards;

  override onInit(): void {
    this.awards = this.own(ItemRewards.on(this.view.lstAward));
  }

  setData({ MinNum, MaxNum, Award }: RankRow): void {
    // Only a single place can earn a medal. A row from 1 to 1 passes place 1, while one from 4 to
    // 10 passes 0 and the text "4-10".
    if (MinNum === MaxNum) showPlace(this.view, MinNum, MinNum);
    else showPlace(this.view, 0, `${MinNum}-${MaxNum}`);
    this.awards.show(App.U.getSortAwardList(listCell<ItemPair>(Award)));
  }
}
