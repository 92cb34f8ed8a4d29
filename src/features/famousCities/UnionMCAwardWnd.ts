// The alliance and the famous cities: what its small and great ones yield, who governs all of them, and the tasks of those
// that it hasn't taken yet.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import type { MCCityAwardInfo } from '#data/famousCities/MCCityAwardInfo';
import { MCData } from '#data/famousCities/MCData';
import { MingChenMgr } from '#data/famousCities/MingChenMgr';
import { FCRewardType } from '#protocol/index';
import { MingChenType } from '#types/cdef/world';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { UI_UnionMcAwardWnd } from '#ui/bindings/UnionRes';
import { TabButton } from '#ui/common/controls/TabButton';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { entry, type MCViewAwardData, MCViewType, treasureOf } from './awardEntries';
import { CITY_TYPES } from './cities';
import { DueRewards } from './DueRewards';
import { MCCityTaskInfoCell } from './MCCityTaskInfoCell';
import { MCGuiShuCell } from './MCGuiShuCell';
import { UnionMCAwardCell } from './UnionMCAwardCell';

const RULE = 10046;
const FOR_TAKING = 20759;
/**
 * The same text as `TRIBUTE.title`: once it heads the section, once it names the award in its
 * rows.
 */
const FOR_HOLDING = 20760;
const SHARES = { title: 20763, desc: 20768 } as const;
const TREASURE = { title: 20776, desc: 20777 } as const;
const TRIBUTE = { title: 20760, desc: 20770 } as const;

/**
 * The numbers serve as tab indexes, as positions in `tabs` and `news`, and, for the first two, as
 * offsets into `ActState`. Changing the order means changing all of these.
 */
const enum Page {
  Small = 0,
  Great = 1,
  Governors = 2,
  Tasks = 3,
}

/** Pages of `ActState`; those of great cities follow those of small ones. */
const enum Awards {
  NoWar = 0,
  Registering = 1,
  Listed = 2,
  NoCity = 4,
  OnTheirWay = 6,
}
/**
 * Keyed by the index of `ActState`. 0 and 2 are missing on purpose of the lookup in `refresh`,
 * which falls back to `NO_WAR` for them.
 */
const ABOUT: Readonly<Record<number, TextKey>> = { 1: 23056, 4: 23058, 5: 23059, 6: 23060, 7: 23061 };
const NO_WAR = 23055;

/**
 * Each page goes through the same two steps: `ask` sends the query that belongs to it, and
 * `refresh` draws what `MCData` knows so far. When answers or news arrive as events, the open page
 * is drawn again. The first two pages share one list and differ only in the kind of city.
 */
export class UnionMCAwardWnd extends UIWindow<UI_UnionMcAwardWnd> {
  static {
    this.register(UI_UnionMcAwardWnd, {
      name: 'UnionMCAwardWnd',
      title: 23054,
      coversMap: true,
      is: ['membersOnly'],
    });
  }

  private tabs: readonly TabButton[] = [];
  /** Of the page's kind, taken by the alliance. */
  private cities: readonly number[] = [];
  /**
   * Belongs to the window and not to a page, so it lasts while the leader goes back and forth
   * between the tabs.
   */
  private readonly due = new DueRewards();
  private showAwards!: ShowRows<MCViewAwardData>;
  private showGovernors!: ShowRows<MingChenType>;
  private showTasks!: ShowRows<number>;

  override onInit(page = Page.Small): void {
    const { view } = this;
    this.frame.setRuleId(RULE);
    this.captions({
      recordBtn: 23050,
      btnTaskRank: 21724,
      txtTaskDesc: 21728,
      tab_cjBtn: 23051,
      tab_gjBtn: 23052,
      tab_gsBtn: 23053,
      tab_tsBtn: 21693,
    });
    // Listed in the order of `Page`, because `refresh` matches tabs and news by index.
    this.tabs = [view.tab_cjBtn, view.tab_gjBtn, view.tab_gsBtn, view.tab_tsBtn].map((tab) =>
      this.own(TabButton.on(tab)),
    );
    for (const list of [view.lstAward, view.lstCity, view.lstTask]) list.setVirtual();
    this.showAwards = this.rowsOf(view.lstAward, UnionMCAwardCell, null, this.due);
    this.showGovernors = this.rowsOf(view.lstCity, MCGuiShuCell, (row, type: MingChenType) =>
      row.setType(type),
    );
    this.showTasks = this.rowsOf(view.lstTask, MCCityTaskInfoCell);
    view.tabType.selectedIndex = page;
    this.openPage();
  }

  protected override regEvent(): void {
    const { view } = this;
    // News for a page that isn't open is skipped; `openPage` draws it from the data anyway when
    // its turn comes.
    const redraw = (...pages: Page[]) => pages.includes(this.page) && this.refresh();
    view.tabType.onChange(this.openPage, this);
    view.recordBtn.onClick(() => CGame.ui.showPanel('MCRecordWnd'), this);
    view.btnTaskRank.onClick(() => CGame.ui.showPanel('MCTaskRankPanel'), this);
    this.listen(e.e32004, () => redraw(Page.Small, Page.Great));
    this.listen(e.e32002, () => redraw(Page.Small, Page.Great, Page.Tasks));
    this.listen(e.e32006, () => redraw(Page.Governors));
    // Owners may have changed, which concerns the tasks at once. The award pages are drawn again
    // only if the alliance's own list of cities differs.
    this.listen(e.e32003, () => {
      redraw(Page.Tasks);
      this.askForNewOnes();
    });
    this.listen(e.e32028, () => redraw(Page.Tasks));
    this.listen(e.e32011, (city) => MCData.it().IsCanSyncInfo(city) && this.ask());
  }

  private get page(): Page {
    return this.view.tabType.selectedIndex;
  }

  /**
   * Every page but the first gives great cities, so the result means something only on the two
   * award pages. Callers check the page before they use it.
   */
  private get type(): MingChenType {
    return this.page === Page.Small ? MingChenType.TYPE_1 : MingChenType.TYPE_2;
  }

  private openPage(): void {
    // `ask` must come first: it sets `cities`, from which `refreshAwards` builds the list. The
    // other way round, the page would be drawn with the cities of the one before.
    this.ask();
    this.refresh();
    const { lstAward, lstCity, lstTask } = this.view;
    // A list without rows has no row 0 to scroll to.
    for (const list of [lstAward, lstCity, lstTask]) if (list.itemCount > 0) list.scrollToRow(0);
  }

  private ask(): void {
    const mgr = MingChenMgr.it();
    if (this.page === Page.Governors) mgr.sendQueryAllCityOwnerInfo();
    else if (this.page === Page.Tasks) mgr.sendQueryFullCityInfo();
    else {
      // Set at once, without waiting for an answer, and kept for `askForNewOnes` to compare with.
      // With no cities there is nothing to query.
      this.cities = MCData.it().getSelfOccutyCityList(this.type);
      if (this.cities.length > 0) mgr.sendQueryCityAward([...this.cities]);
    }
  }

  /** A city was taken or lost while its page is open. */
  private askForNewOnes(): void {
    // Joined to text, so that two arrays can be compared by content: [3, 5] becomes "3,5". The
    // order counts too, so the same cities in another order are asked for again.
    const known = `${this.cities}`;
    if (this.page > Page.Great || known === `${MCData.it().getSelfOccutyCityList(this.type)}`) return;
    this.ask();
    this.refresh();
  }

  // ---- what it shows -----------------------------------------------------------------------------------------------

  private refresh(): void {
    const { view, page } = this;
    if (page === Page.Governors) this.showGovernors(CITY_TYPES);
    else if (page === Page.Tasks) this.refreshTasks();
    else this.refreshAwards();
    const war = MCData.it();
    // One entry for each tab, in the order of `Page`; governors never have news. The open tab gets
    // no mark even if it has some, since the player is looking at it.
    const news = [
      war.IsHasCityAward(MingChenType.TYPE_1),
      war.IsHasCityAward(MingChenType.TYPE_2),
      false,
      war.IsHasCityTask(),
    ];
    for (const [i, tab] of this.tabs.entries()) tab.setHideRed(i !== page && news[i] === true);
    // Stands at the end because `refreshAwards` sets `ActState` first. The pages of governors and
    // tasks don't touch it, so there the index is still the one from before.
    view.txtDesc.text = LMgr.TN(ABOUT[view.ActState.selectedIndex] ?? NO_WAR);
  }

  private refreshTasks(): void {
    const cities = MCData.it().getSelfCityTaskList();
    this.view.HasTask.isOn = cities.length > 0;
    this.showTasks(cities);
    // Once tasks have been listed they count as seen. This happens before `refresh` gathers the
    // news for the tabs.
    if (cities.length > 0 && MCData.it().IsShowMCTaskRedHotFlag()) MCData.it().updateShowMCTaskFlag(false);
  }

  private refreshAwards(): void {
    const war = MCData.it();
    // Adding the page gives the variant for its kind: for great cities, page 1, `NoCity` becomes 5
    // and `OnTheirWay` 7.
    const [noCity, onTheirWay] = [Awards.NoCity + this.page, Awards.OnTheirWay + this.page];
    const entries = war.IsActivityOpen() && this.cities.length > 0 ? this.awardEntries() : [];
    this.showAwards(entries);
    // The first condition that holds wins: no activity, no city, something to list, registration,
    // and at last awards still to come. `entries` is empty in the first two cases, so the list is
    // cleared there as well.
    this.view.ActState.selectedIndex = !war.IsActivityOpen()
      ? Awards.NoWar
      : this.cities.length === 0
        ? noCity
        : entries.length > 0
          ? Awards.Listed
          : war.IsApplyState()
            ? Awards.Registering
            : onTheirWay;
  }

  /**
   * There are three outcomes: sections of awards if the data has any, placeholders under both
   * titles during the battle, and otherwise nothing, which leaves it to `refreshAwards` to explain
   * the empty page.
   */
  private awardEntries(): MCViewAwardData[] {
    const awards = MCData.it().getCityListAwardInfo(this.cities);
    if (awards.length > 0) return [...this.forTaking(awards), ...treasures(awards), ...forHolding(awards)];
    if (!MCData.it().IsBattleState()) return [];
    const later = entry(MCViewType.DescFree);
    return [entry(MCViewType.RedTitle, FOR_TAKING), later, entry(MCViewType.GrayTitle, FOR_HOLDING), later];
  }

  private forTaking(awards: readonly MCCityAwardInfo[]): MCViewAwardData[] {
    const rules = Global.it();
    const shares =
      this.page === Page.Small ? rules.getMCLowAttSplitReward() : rules.getMCHighAttSplitReward();
    // Every city keeps its row, even when its count has reached 0, unlike in the other two
    // sections. The award type isn't given, because `entry` already presets `AttSplitReward`.
    const rows = awards.map(({ cityID, attSplitRewardCount }) =>
      entry(MCViewType.Award, SHARES.title, {
        awards: shares,
        desc: LMgr.TN(SHARES.desc),
        cityID,
        fenPeiAwardAmount: attSplitRewardCount,
      }),
    );
    return [entry(MCViewType.RedTitle, FOR_TAKING), ...rows];
  }
}

/**
 * Keeps a title from standing alone over an empty section.
 */
const titled = (title: MCViewAwardData, rows: readonly MCViewAwardData[]): readonly MCViewAwardData[] =>
  rows.length > 0 ? [title, ...rows] : [];

function treasures(awards: readonly MCCityAwardInfo[]): readonly MCViewAwardData[] {
  // A treasure that has been handed out disappears from the list.
  const left = awards.filter(({ specialRewardCount }) => specialRewardCount > 0);
  const rows = left.map(({ cityID, specialRewardCount }) =>
    entry(MCViewType.Award, TREASURE.title, {
      awards: treasureOf(cityID),
      desc: LMgr.TN(TREASURE.desc),
      cityID,
      fenPeiAwardType: FCRewardType.SpecialReward,
      fenPeiAwardAmount: specialRewardCount,
    }),
  );
  return titled(entry(MCViewType.RedTitle, TREASURE.title), rows);
}

function forHolding(awards: readonly MCCityAwardInfo[]): readonly MCViewAwardData[] {
  // A city stays listed with nothing to hand out as long as it has a time for the next payment: a
  // count of 0 with a `rewardTime` is kept for its countdown, and only 0 and 0 drops out.
  const paid = awards.filter(({ holdRewardCount, rewardTime }) => holdRewardCount > 0 || rewardTime > 0);
  // `NextReward` makes `UnionMCAwardCell` show the countdown; it looks up the time by `cityID`, so
  // the entry doesn't carry it.
  const rows = paid.map(({ cityID, holdRewardCount }) =>
    entry(MCViewType.NextReward, TRIBUTE.title, {
      awards: Global.it().getMCHoldSplitReward(),
      desc: LMgr.TN(TRIBUTE.desc),
      cityID,
      fenPeiAwardType: FCRewardType.HoldSplitReward,
      fenPeiAwardAmount: holdRewardCount,
    }),
  );
  return titled(entry(MCViewType.GrayTitle, FOR_HOLDING), rows);
}
