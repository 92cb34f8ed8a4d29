// The academy: research of the city, the parts of the armies, and their weapons.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { CMapData } from '#map/data/CMapData';
import { buildingPicture } from '#map/objects/buildingLook';
import { BuildType } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_CollegeWnd } from '#ui/bindings/CollegeRes';
import { TabButton } from '#ui/common/controls/TabButton';
import { UIWindow } from '#ui/framework/UIWindow';
import { CollegeSubArmyPage } from './CollegeSubArmyPage';
import { CollegeSubListPage } from './CollegeSubListPage';
import { CollegeSubPartPage } from './CollegeSubPartPage';

/**
 * Shows three tabbed pages together with the city's main building and the player's resources. A
 * tab change first passes the check of the feature behind it, and only then does its page become
 * the current one. A refresh redraws the building, the current page alone and the four amounts,
 * while other events redraw just the amounts or the red dots. TABS, FEATURES, the array of pages
 * and the news share one index, so their orders must change together.
 */
const TABS = ['research.tree', 52503, 52502] as const;
const UPGRADE = 21390;
const ABOUT = 21391;
const PALACE = 21395;
/** What must be open for a page. */
const FEATURES = [0, FunOpenType.TYPE_1016, FunOpenType.TYPE_1017] as const;

export class CollegeWnd extends UIWindow<UI_CollegeWnd> {
  static {
    this.register(UI_CollegeWnd, { title: 20204, coversMap: true });
  }

  /**
   * The last page that was let through. While onTab checks a tap, the controller already stands on
   * the new page and this field still holds the old one.
   */
  private page = 0;
  private tabs: readonly TabButton[] = [];
  private pages: readonly { syncInfo(): void }[] = [];

  override onInit(page = 0): void {
    const { view } = this;
    this.tabs = [view.tButton1, view.tButton2, view.tButton3].map((tab) => this.own(TabButton.on(tab)));
    for (const [i, tab] of this.tabs.entries()) tab.setTabName(LMgr.TN(TABS[i]), false);
    this.pages = [
      this.own(CollegeSubListPage.on(view.subCollegeList)),
      this.own(CollegeSubPartPage.on(view.subPartList)),
      this.own(CollegeSubArmyPage.on(view.subArmyUpgradeList)),
    ];
    view.imgBgLoader.url = 'collegeBg_png';
    this.captions({ btnCityUpgrade: UPGRADE, txtCityDesc: ABOUT, txtCityLevelTitle: PALACE });
    // Set before the controller moves, so that onTab finds both equal and returns if it hears of
    // this move.
    this.page = page;
    view.PageIndex.selectedIndex = page;
  }

  protected override regEvent(): void {
    this.view.PageIndex.onChange(this.onTab, this);
    this.view.btnCityUpgrade.onClick(this.upgradeCity, this);
    this.listen(e.e20016, this.refresh);
    for (const event of [e.e11000, e.e63007, e.e11009] as const) this.listen(event, this.showResources);
    this.listen(e.e99999, this.showNews);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
    this.showNews();
  }

  /** A closed feature says why, and the page stays. */
  private onTab(): void {
    const { PageIndex } = this.view;
    const page = PageIndex.selectedIndex;
    if (page === this.page) return;
    // 0 means that the page has no condition, as for the first tab; the feature check is then
    // skipped.
    const feature = FEATURES[page] ?? 0;
    if (feature > 0 && !FunOpen.it().IsFunOpen(feature, true, true)) {
      // Puts the controller back. Should that raise onTab again, the index equals this.page and
      // the early return ends it.
      PageIndex.selectedIndex = this.page;
      return;
    }
    this.page = page;
    this.refresh();
  }

  private refresh(): void {
    this.showCity();
    // Pages out of sight aren't updated here; each catches up when onTab makes it the current one.
    this.pages[this.page]?.syncInfo();
    this.showResources();
  }

  private showCity(): void {
    const { view } = this;
    const palace = csvMgr.getDataById('Build', CMapData.it().getBuildID(BuildType.MainCity));
    // Without a row for the building, its level, picture and button stay as they were.
    if (!palace) return;
    view.txtCityLevel.text = LMgr.Targs(LV_SHORT, palace.Level);
    view.imgCity.url = buildingPicture(palace, null, App.P.getCastle()?.CId ?? 0);
    // The button needs a next level: a NextId of 0 turns it off.
    view.btnCityUpgrade.enabled = palace.NextId > 0;
  }

  private showResources(): void {
    const { txtResMoney, txtResFood, txtResWood, txtResIron } = this.view;
    txtResMoney.text = CMath.numToString(App.P.getAllMoney());
    txtResFood.text = CMath.numToString(App.P.getAllFood());
    txtResWood.text = CMath.numToString(App.P.getAllWood());
    txtResIron.text = CMath.numToString(App.P.getAllIron());
  }

  private showNews(): void {
    const { C } = App;
    const news = [C.IsHasCollectUpgrade(), C.IsHasArmyPartExchange(), C.IsHasArmyCollctUpgrade()];
    for (const [i, tab] of this.tabs.entries()) tab.setHideRed(news[i] ?? false);
  }

  private upgradeCity(): void {
    // Read at the tap and not kept from showCity, so the panel gets the building's id of that
    // moment; with 0 nothing opens.
    const palace = CMapData.it().getBuildID(BuildType.MainCity);
    if (palace > 0) CGame.ui.showPanel('BuildUpgradePanel', palace);
  }
}
