// The catalogue of heroes: its pages, the heroes met on each, and the goals that bring rewards.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { BUY, CLAIM, NOTHING_YET } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { cataloguePage } from '#data/heroes/cataloguePage';
import { HeroMgr } from '#data/heroes/HeroMgr';
import { type CatalogueGoal, HeroTJData } from '#data/heroes/HeroTJData';
import { getItemName } from '#data/items/names';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { tell } from '#data/tell';
import { type Flag, HeroTJ_FunType, HeroTJ_TagType, type ItemPair, RechType } from '#protocol/index';
import { e } from '#types/events';
import {
  type UI_HeroTJListLine,
  type UI_HeroTJTypeAwardListCell,
  UI_HeroTJTypeAwardListWnd,
  UI_HeroTJTypeInfoListWnd,
  type UI_HeroTJTypeListCell,
  UI_HeroTJTypeListWnd,
} from '#ui/bindings/HeroRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { TabBar } from '#ui/common/controls/TabBar';
import { SecondTabButton } from '#ui/common/controls/TabButton';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { ComKMAwardCell } from '#ui/common/rows/awardCells';
import { inLines } from '#ui/framework/inLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { showBanner } from './heroBanner';

const TITLE = 53601;
const ABOUT_1 = 53602;
const ABOUT_2 = 53603;
const MET = 53605;
const STARS = 53606;
const REWARDS = 53622;
const HEROES = 20599;
const COMMON = 53609;
const SPECIAL = 53610;
const BY_HEROES = 53612;
const BY_STARS = 53613;
const PAGE = 53618;
const ALL_STARS = 53611;
const GOAL_HEROES = 53616;
const GOAL_STARS = 53617;
const SPECIAL_IS_OPEN = 53619;
const OPEN_SPECIAL = 53620;
const ALL = 54101;
const NOTHING = 53621;
const BUY_FOR_ITEMS = 53614;
const BUY_FOR_MONEY = 53615;
/**
 * Must equal the number of icons in HeroTJListLine; with a larger number the surplus heroes of a
 * line would not be shown.
 */
const PER_ROW = 4;

/**
 * The order is that of the cards and of the tabs. The tab bar works with indexes into this list,
 * so it also translates a tab back into its page.
 */
const PAGES = [HeroTJ_TagType._1, HeroTJ_TagType._2, HeroTJ_TagType._3] as const;
type Page = (typeof PAGES)[number];
/** Behind the cards of the pages. */
const BANNERS: Record<number, string> = {
  1: 'bannerSpecial_png',
  2: 'bannerPurple_png',
  3: 'bannerNormal_png',
};

const nameOf = (page: Page): string => LMgr.byNumber(Global.it().getTJTypeName()[page]?.[0] ?? '');
/**
 * Falls back to zeros when there are no counts for the page, so callers can read or destructure
 * the result without a check.
 */
const countOf = (page: number) =>
  HeroTJData.it().heroTJNumData[page] ?? { getHeroNum: 0, maxHeroNum: 0, getStarNum: 0, maxStarNum: 0 };
/**
 * Anything but 1 counts as not bought, including data that has not arrived yet.
 */
const isBought = (page: number): boolean => App.P.getHeroTJ()?.Tag?.[page] === 1;
const metText = (page: Page): string =>
  LMgr.Targs(MET, nameOf(page), countOf(page).getHeroNum, countOf(page).maxHeroNum);
const starsText = (page: number): string =>
  LMgr.Targs(STARS, countOf(page).getStarNum, countOf(page).maxStarNum);

// ---- the pages -------------------------------------------------------------------------------------------------------

class HeroTJTypeListCell extends UIComponent<UI_HeroTJTypeListCell> {
  /**
   * Just a starting value; show replaces it.
   */
  private page: Page = HeroTJ_TagType._1;

  override onInit(): void {
    this.captions({ checkAwardBtn: REWARDS, checkInfo: HEROES });
  }

  protected override regEvent(): void {
    const { checkAwardBtn, checkInfo } = this.view;
    // The page is read at the moment of the click, so a cell that has been given another page
    // opens the right window.
    checkAwardBtn.onClick(() => CGame.ui.showPanel('HeroTJTypeAwardListWnd', this.page), this);
    checkInfo.onClick(() => CGame.ui.showPanel('HeroTJTypeInfoListWnd', this.page), this);
  }

  show(page: Page): void {
    this.page = page;
    const { view } = this;
    showBanner(view.loadBg, BANNERS[page] ?? '');
    view.titleStr.text = nameOf(page);
    view.hasHeroNumStr.text = `${LMgr.TN(BY_HEROES)} ${countOf(page).getHeroNum}/${countOf(page).maxHeroNum}`;
    view.hasStarNumStr.text = starsText(page);
    view.IsBought.selectedIndex = isBought(page) ? 1 : 0;
    // The mark comes ready from HeroTJData and is not worked out from the goals here, unlike the
    // marks on the kind tabs of the rewards window.
    App.U.setGObjectRedFlag(view.checkAwardBtn, HeroTJData.it().heroTJTypeRP[page] ?? false);
  }
}

export class HeroTJTypeListWnd extends UIWindow<UI_HeroTJTypeListWnd> {
  static {
    this.register(UI_HeroTJTypeListWnd, { title: TITLE, coversMap: true });
  }

  override onInit(): void {
    const { getNumStr, list } = this.view;
    getNumStr.text = `${LMgr.TN(ABOUT_1)}\n${LMgr.TN(ABOUT_2)}`;
    this.rowsOf(list, HeroTJTypeListCell)(PAGES);
    // The pages themselves do not change, so on this event it is enough to draw the same rows
    // again with new counts.
    this.listen(e.e61000, () => list.refresh());
  }
}

// ---- who has been met ------------------------------------------------------------------------------------------------

class HeroTJListLine extends UIComponent<UI_HeroTJListLine> {
  /**
   * In the order of the places on the line, as show matches them to heroes by index.
   */
  private icons: readonly CHeroIcon[] = [];

  override onInit(): void {
    const { heroIcon1, heroIcon2, heroIcon3, heroIcon4 } = this.view;
    this.icons = [heroIcon1, heroIcon2, heroIcon3, heroIcon4].map((icon) => this.own(CHeroIcon.on(icon)));
  }

  show(heroes: readonly number[]): void {
    for (const [place, icon] of this.icons.entries()) {
      const hero = heroes[place];
      // Set both ways, because a line may be reused: with two heroes the third and fourth places
      // are hidden, and a later full line shows them again.
      icon.isVisible = hero !== undefined;
      if (hero) icon.setData(hero);
    }
  }
}

export class HeroTJTypeInfoListWnd extends UIWindow<UI_HeroTJTypeInfoListWnd> {
  static {
    this.register(UI_HeroTJTypeInfoListWnd, { closedBy: ['bgMask'] });
  }

  override onInit(page: Page): void {
    const { hasHeroNumStr, hasStarNumStr, noDateStr, list } = this.view;
    this.frame.setTitle(nameOf(page));
    hasHeroNumStr.text = metText(page);
    hasStarNumStr.text = starsText(page);
    // Lists the heroes in the player's data whose quality belongs to this page, highest id first.
    // The sort works on the new array from map, so the stored data keeps its order.
    const heroes = App.P.getHeroData()
      .getQDictionaryHeroData()
      .values.filter(({ quality }) => cataloguePage(quality) === page)
      .map(({ cfgID }) => cfgID)
      .sort((a, b) => b - a);
    noDateStr.text = heroes.length > 0 ? '' : LMgr.TN(NOTHING_YET);
    // The ids are cut into lines of PER_ROW, and each list row draws one line.
    this.rowsOf(list, HeroTJListLine)(inLines(heroes, PER_ROW));
  }
}

// ---- goals -----------------------------------------------------------------------------------------------------------

/** How far a reward is. */
const enum State {
  /**
   * Covers more than a goal not yet reached: also a goal without rewards of this kind, and special
   * rewards on a page that has not been bought.
   */
  Waiting = 0,
  Open = 1,
  Taken = 2,
}

/** Pages of `isGet`, by which of the two rewards can be claimed, and of `hasAward`, by which there are. */
const pageOfDue = (common: boolean, special: boolean): number => (common ? 1 : 0) + (special ? 2 : 0);
/**
 * The same sum as above, turned by one place: common alone gives 0, special alone 1, both 2 and
 * none 3. Adding 3 before the remainder does what subtracting 1 would, without going below zero.
 */
const pageOfAwards = (common: boolean, special: boolean): number => (pageOfDue(common, special) + 3) % 4;

/**
 * Kind 0 is the common reward and kind 1 the special one. The cells, the marks on the tabs and the
 * check before claiming all go by this answer, so a change here reaches them together.
 */
function stateOf({ cfg, ptAwardData, gjAwardData }: CatalogueGoal, kind: Flag): State {
  const page = cfg.TagType;
  const { getHeroNum, getStarNum } = countOf(page);
  // FunType decides what is counted, heroes met or stars. A goal of 10 is still waiting at 9 and
  // reached at exactly 10.
  const reached = cfg.FunType === HeroTJ_FunType._1 ? getHeroNum : getStarNum;
  const awards = kind === 0 ? ptAwardData : gjAwardData;
  if (reached < cfg.Num || awards.length === 0 || (kind === 1 && !isBought(page))) return State.Waiting;
  // Asked last, once the reward is known to be due. A goal without a record has not been taken yet
  // and is therefore open.
  return App.P.getHeroTJ()?.List?.[cfg.Id]?.Get?.[kind] ? State.Taken : State.Open;
}

const canClaim = (goal: CatalogueGoal): boolean =>
  stateOf(goal, 0) === State.Open || stateOf(goal, 1) === State.Open;

class HeroTJTypeAwardListCell extends UIComponent<UI_HeroTJTypeAwardListCell> {
  /**
   * Null until the first show. The reward rows and claim read it when they run, so they follow
   * whichever goal the cell holds at that time.
   */
  private goal: CatalogueGoal | null = null;
  private showNormal!: ShowRows<Readonly<ItemPair>>;
  private showSpecial!: ShowRows<Readonly<ItemPair>>;

  override onInit(): void {
    const { lstNormal, lstSpecial } = this.view;
    this.captions({ ptClick: CLAIM, gjClick: CLAIM });
    // Builds the drawing function for one of the two reward lists. The state is worked out for
    // each drawn reward from the current goal, and all rewards of one kind share it.
    const rows = (list: typeof lstNormal, kind: Flag) =>
      this.rowsOf(list, ComKMAwardCell, (cell, [item, amount]: Readonly<ItemPair>) =>
        cell.upData(item, amount, this.goal ? stateOf(this.goal, kind) : State.Waiting),
      );
    this.showNormal = rows(lstNormal, 0);
    this.showSpecial = rows(lstSpecial, 1);
  }

  protected override regEvent(): void {
    this.view.ptClick.onClick(() => this.claim(0), this);
    this.view.gjClick.onClick(() => this.claim(1), this);
  }

  show(goal: CatalogueGoal): void {
    // Has to come before showNormal and showSpecial, whose rows read this field; otherwise they
    // would show the state of the previous goal.
    this.goal = goal;
    const { view } = this;
    const isOfHeroes = goal.cfg.FunType === HeroTJ_FunType._1;
    view.hasNumStr.text = LMgr.Targs(isOfHeroes ? GOAL_HEROES : GOAL_STARS, goal.cfg.Num);
    // Pages of the view count from 0 and TagType from 1, so type 3 selects page 2.
    view.heroType.selectedIndex = goal.cfg.TagType - 1;
    view.hasAward.selectedIndex = pageOfAwards(goal.ptAwardData.length > 0, goal.gjAwardData.length > 0);
    // Only open rewards count here. With the common one open and the special one already taken the
    // result is 1.
    view.isGet.selectedIndex = pageOfDue(stateOf(goal, 0) === State.Open, stateOf(goal, 1) === State.Open);
    this.showNormal(goal.ptAwardData);
    this.showSpecial(goal.gjAwardData);
  }

  private claim(kind: Flag): void {
    // Sends the request and changes nothing on the cell; the window draws its goals again on
    // e.e61001.
    if (this.goal) HeroMgr.it().C2SHeroTJGetOne(this.goal.cfg.Id, kind);
  }
}

/**
 * The chosen tab sets the page, tabType the kind, and refresh redraws everything from these two
 * and HeroTJData. Tabs, switches and events all end in refresh, so no other place has to keep the
 * view in step.
 */
export class HeroTJTypeAwardListWnd extends UIWindow<UI_HeroTJTypeAwardListWnd> {
  static {
    this.register(UI_HeroTJTypeAwardListWnd, { title: TITLE, coversMap: true });
  }

  private page: Page = HeroTJ_TagType._1;
  /**
   * The goals now in the list, of one page and one kind. claimAll checks these and no others.
   */
  private goals: readonly CatalogueGoal[] = [];
  private showGoals!: ShowRows<CatalogueGoal>;
  private pages!: TabBar;
  private kinds: readonly SecondTabButton[] = [];

  override onInit(page: Page): void {
    this.page = page;
    const { view } = this;
    // Titles and marks are functions, so that pages.refresh can ask for their present values
    // instead of those from the opening.
    const tabs = PAGES.map((tag) => ({
      title: () => nameOf(tag),
      hasNews: () => HeroTJData.it().heroTJTypeRP[tag] ?? false,
    }));
    // Calls refresh, which needs this.pages and this.showGoals. Both are unset while TabBar.on
    // runs, so this must not be called before onInit has filled them.
    const open = (index: number): void => {
      this.page = PAGES[index] ?? this.page;
      this.refresh();
    };
    this.pages = this.own(TabBar.on(view.tabList, tabs, open, PAGES.indexOf(page)));
    this.kinds = [view.tabBtn_0, view.tabBtn_1].map((tab) => this.own(SecondTabButton.on(tab)));
    this.kinds[0]?.setTabName(LMgr.TN(BY_HEROES), false);
    this.kinds[1]?.setTabName(LMgr.TN(BY_STARS), false);
    this.captions({
      desStr_1: COMMON,
      desStr_2: SPECIAL,
      hasStarStr: ALL_STARS,
      buyBtn: OPEN_SPECIAL,
      buyStr: SPECIAL_IS_OPEN,
      checkInfo: HEROES,
      oneKeyBtn: ALL,
    });
    // A virtual list makes cells for the visible part and reuses them while scrolling.
    // HeroTJTypeAwardListCell.show must therefore set everything that differs between goals.
    view.list.setVirtual();
    this.showGoals = this.rowsOf(view.list, HeroTJTypeAwardListCell);
    // Asks for the current state, while the refresh below already draws what is known, so the
    // window is not empty in the meantime.
    HeroMgr.it().C2SHeroTJQuery();
    this.refresh();
  }

  protected override regEvent(): void {
    const { tabType, oneKeyBtn, buyBtn, checkInfo } = this.view;
    tabType.onChange(this.refresh, this);
    checkInfo.onClick(() => CGame.ui.showPanel('HeroTJTypeInfoListWnd', this.page), this);
    oneKeyBtn.onClick(this.claimAll, this);
    buyBtn.onClick(this.buy, this);
    this.listen(e.e61001, this.refresh);
  }

  /**
   * Read from the view's switch each time, so there is no second copy that could disagree with
   * what is shown.
   */
  private get kind(): HeroTJ_FunType {
    return this.view.tabType.selectedIndex === 0 ? HeroTJ_FunType._1 : HeroTJ_FunType._2;
  }

  private refresh(): void {
    const { view, page } = this;
    const ofPage = HeroTJData.it().getHeroTJTabTypeData(page);
    // The goals of a page are kept by kind; a page or kind without data gives an empty list.
    this.goals = ofPage?.[this.kind] ?? [];
    this.pages.refresh();
    // Tab 0 looks at entry 1 and tab 1 at entry 2. Both kinds are checked, not just the open one,
    // so the other tab can show that something waits there.
    for (const [index, kind] of this.kinds.entries())
      kind.setHideRed((ofPage?.[index + 1] ?? []).some(canClaim));
    view.isBuy.selectedIndex = isBought(page) ? 1 : 0;
    view.heroType.selectedIndex = page - 1;
    const { getHeroNum, maxHeroNum, getStarNum, maxStarNum } = countOf(page);
    view.hasHeroStr.text = LMgr.Targs(PAGE, nameOf(page));
    view.hasHeroNumStr.text = `${getHeroNum}/${maxHeroNum}`;
    view.hasStarNumStr.text = `${getStarNum}/${maxStarNum}`;
    this.showGoals(this.goals);
  }

  private claimAll(): void {
    // The request covers the page and kind on show, not the whole catalogue. Checking the goals
    // first spares a request that could bring nothing, and the player gets a message instead.
    if (this.goals.some(canClaim)) HeroMgr.it().C2SHeroTJGetAll(this.page, this.kind);
    else tell(NOTHING);
  }

  /** The last page costs items, the others money. */
  private buy(): void {
    // Both ways of paying share this question; they differ in the text and in what happens on
    // agreement.
    const ask = (text: string, onOk: () => void): unknown =>
      CommonTip.showTip({ text, type: TipType.TIP_TYPE_2, okName: LMgr.TN(BUY), onOk });
    if (this.page === HeroTJ_TagType._3) {
      // The first pair of the cost list is the price; an empty list gives item 0 and amount 0.
      const [[item, amount] = [0, 0]] = Global.it().getTJLowCost();
      ask(LMgr.Targs(BUY_FOR_ITEMS, amount, getItemName(item)), () => {
        // The stock is counted when the player agrees, not when the question opens, so items
        // gained in between count. Having exactly the amount is enough; with less, the shop opens
        // instead.
        if (App.U.getTotalAmount(item) >= amount) HeroMgr.it().C2SHeroTJBuy(this.page);
        else App.U.gotoShopUI();
      });
      return;
    }
    // The first offer for this page is taken. If there is none, no question appears and nothing is
    // bought.
    const [offer] = RechargeMgr.it().getRechargeCfg(RechType.HeroTJ, this.page);
    if (offer)
      ask(LMgr.Targs(BUY_FOR_MONEY, offer.UIMoney, LMgr.TC(offer.Name)), () =>
        RechargeMgr.it().requireRechangeAc(offer),
      );
  }
}
