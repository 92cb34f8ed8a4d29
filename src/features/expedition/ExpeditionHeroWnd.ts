// Who watches over the camp, whom the week recommends, and what is found there.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { getSortAwardList_3 } from '#data/items/awards';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import {
  type UI_ExpeditionHeroDropAwardCell,
  type UI_ExpeditionHeroDropAwardLineCell,
  UI_ExpeditionHeroWnd,
} from '#ui/bindings/ExpeditionRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { inLines } from '#ui/framework/inLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { ownHero, watchingHeroes, watchOfAll } from './watchers';

/**
 * Shows the recommended and the watching heroes, their total against a goal, and the finds of the
 * current checkpoint. The lists are built in onInit, which also asks for the week's heroes; they
 * are filled when the event in regEvent calls refresh, which reads everything again each time.
 * Finds pass through sorted first, and the common ones are then split into lines, each drawn by a
 * cell with a fixed set of icons.
 */
const RARE = 52506;
const COMMON = 52507;
const RULES = 10011;
/**
 * Has to match the five icons of ExpeditionHeroDropAwardLineCell; with a larger number the end of
 * each line would not be shown.
 */
const PER_LINE = 5;

type Pairs = readonly Readonly<ItemPair>[];
/**
 * Pairs with an id of 0 or below are dropped before sorting. The sorted entries wrap their pairs,
 * so awardData takes them out again.
 */
const sorted = (pairs: Pairs): Pairs =>
  getSortAwardList_3(pairs.filter(([id]) => id > 0)).map(({ awardData }) => awardData);

class ExpeditionHeroDropAwardLineCell extends UIComponent<UI_ExpeditionHeroDropAwardLineCell> {
  private icons!: CItemIcon[];

  override onInit(): void {
    const { item_0, item_1, item_2, item_3, item_4 } = this.view;
    this.icons = [item_0, item_1, item_2, item_3, item_4].map((item) => this.own(CItemIcon.on(item)));
  }

  upData(pairs: Pairs): void {
    // Runs over the icons and not over the pairs: a last line with 2 pairs has to hide the other 3
    // icons. Visibility is set both ways, so a hidden icon comes back when the cell gets a full
    // line.
    for (const [i, icon] of this.icons.entries()) {
      const pair = pairs[i];
      icon.isVisible = pair !== undefined;
      icon.isShowNum = true;
      if (pair) icon.setConfigData(...pair);
    }
  }
}

class ExpeditionHeroDropAwardCell extends UIComponent<UI_ExpeditionHeroDropAwardCell> {
  private showRare!: ShowRows<Readonly<ItemPair>>;
  private showLines!: ShowRows<Pairs>;

  override onInit(): void {
    const { titleCell_0, xyList, gqList } = this.view;
    this.captions({ titleCell_0: RARE, titleCell_1: COMMON });
    titleCell_0.loadIcon.url = 'expeditionBox_png';
    this.showRare = this.rowsOf(xyList, CAwardIcon, null, { amount: true });
    this.showLines = this.rowsOf(gqList, ExpeditionHeroDropAwardLineCell);
  }

  upData(rare: Pairs, common: Pairs): void {
    this.showRare(sorted(rare));
    // Sorted before it is split, so the order runs on from line to line; 12 finds need three
    // lines, the last with 2.
    this.showLines(inLines(sorted(common), PER_LINE));
  }
}

export class ExpeditionHeroWnd extends UIWindow<UI_ExpeditionHeroWnd> {
  static {
    this.register(UI_ExpeditionHeroWnd, { title: 52518, coversMap: true });
  }

  private bar!: ComProgressbar;
  private finds!: ExpeditionHeroDropAwardCell;
  private showRecommended!: ShowRows<number>;
  private showWatching!: ShowRows<number>;

  override onInit(): void {
    const { view } = this;
    this.captions({ desStr_0: 52519, desStr_1: 52517, titleCell_0: 52520, titleCell_1: 52516 });
    this.bar = this.own(ComProgressbar.on(view.progressBar));
    this.finds = this.own(ExpeditionHeroDropAwardCell.on(view.awardCell));
    // Star and level are fixed at 1 here, whatever the player's own hero has.
    this.showRecommended = this.rowsOf(view.tuiJianHeroList, CHeroIcon, (icon, id: number) =>
      icon.setData(id, { checkOwn: false, star: 1, level: 1 }),
    );
    this.showWatching = this.rowsOf(view.chooseHeroList, CHeroIcon, (icon, id: number) => {
      // An empty place, or a hero whom the player doesn't own, gets a cleaned icon, so the row
      // keeps its places.
      if (ownHero(id)) icon.setData(id, { picks: true });
      else icon.clean(false, true);
    });
    ExpeditionMgr.it().C2SExpeditionWeekHero();
  }

  protected override regEvent(): void {
    this.view.ruleBtn.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES), this);
    this.listen(e.e54003, this.refresh);
  }

  private refresh(): void {
    // Copied first, because reverse works in place and would turn the manager's own list around at
    // each refresh.
    this.showRecommended([...ExpeditionMgr.it().getWeekHeroListData()].reverse());
    // Uses || so that a CId of 0 leads to row 1 as well, not only a missing one.
    const row = csvMgr.getDataById('Expedition', App.P.getExpedition()?.CId || 1);
    // Without a row the finds, the watching heroes and the bar keep what they showed; the
    // recommended heroes are already drawn by then.
    if (!row) return;
    // A checkpoint that isn't found leads to two empty lists of finds, which clears those of an
    // earlier one.
    const place = ExpeditionData.it().getCheckPointData(row.Chapter)?.cfgData[row.Stage];
    this.finds.upData(place?.sortGRare ?? [], place?.sortGItem ?? []);
    const watching = watchingHeroes();
    this.showWatching(watching);
    const [total, goal] = [watchOfAll(watching), row.JianJun];
    this.bar.max = goal;
    // The bar stops at the goal while its label tells the real total: 130 of 100 fills the bar and
    // reads 130/100.
    this.bar.value = Math.min(total, goal);
    this.bar.label = `${total}/${goal}`;
  }
}
