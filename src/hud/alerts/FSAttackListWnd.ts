// Who marches towards the player, who comes to help, and what the ruins send.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { CMapData } from '#map/data/CMapData';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { e } from '#types/events';
import { UI_AtkListWnd } from '#ui/bindings/HudRes';
import type { TextKey } from '#ui/bindings/texts';
import { TabButton } from '#ui/common/controls/TabButton';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { FSAttackListCell } from './FSAttackListCell';
import { FSRuinsInfo } from './FSRuinsInfo';

/**
 * Lists warnings on three pages, of which the view's PageIndex is the only record. refresh reads
 * the page, takes the marches from the matching entry of TABS and sets the rows, the red marks and
 * the buttons; it runs at the start, on a change of page and on e10023. The page of the ruins
 * leaves the common list empty and hands over to FSRuinsInfo. On e36003 the window may close
 * itself.
 */
const IGNORE_ALL = 54822;

/**
 * The numbers serve as pages of the view and as positions in TABS, and the buttons in onInit stand
 * in the same order, so all of these have to change together.
 */
export const enum AlertPage {
  Attacks = 0,
  Help = 1,
  Ruins = 2,
}

/**
 * What a page needs from the data. News and marches are functions, so each refresh asks CMapData
 * again instead of keeping an old answer.
 */
interface Tab {
  title: TextKey;
  hasNews: () => boolean;
  marches: () => WorldMarchData[];
}

const TABS: readonly Tab[] = [
  {
    title: 20517,
    hasNews: () => CMapData.it().IsHasFSAttack(true),
    marches: () => CMapData.it().getFSAttackList(),
  },
  {
    title: 54208,
    hasNews: () => CMapData.it().IsHasFSHelp(true),
    marches: () => CMapData.it().getFSHelpList(),
  },
  // Its marches stand in the ruins' own list.
  { title: 20596, hasNews: () => CMapData.it().IsHasFSRuinsProbeAttack(true), marches: () => [] },
];

export class FSAttackListWnd extends UIWindow<UI_AtkListWnd> {
  static {
    this.register(UI_AtkListWnd, { name: 'FSAttackListWnd', title: 20838, coversMap: true });
  }

  private marches: readonly WorldMarchData[] = [];
  private showMarches!: ShowRows<WorldMarchData>;
  private tabs: readonly TabButton[] = [];
  private ruins!: FSRuinsInfo;

  override onInit(page = AlertPage.Attacks): void {
    const { view } = this;
    this.ruins = this.own(FSRuinsInfo.on(view.RuinsInfo));
    this.tabs = [view.btnPage1, view.btnPage2, view.btnPage3].map((button) => this.own(TabButton.on(button)));
    for (const [index, tab] of this.tabs.entries()) tab.setTabName(LMgr.TN(TABS[index]?.title), false);
    this.captions({ btnCancelAll: IGNORE_ALL, txtNone: 'hud.noMarches' });
    // Set before refresh, which reads the page from here.
    view.PageIndex.selectedIndex = page;
    // Has to exist before the refresh below, which calls it.
    this.showMarches = this.rowsOf(view.lstPlayer, FSAttackListCell);
    this.refresh();
  }

  protected override regEvent(): void {
    const { PageIndex, btnCancelAll } = this.view;
    PageIndex.onChange(this.refresh, this);
    // Cancels the marches of the open page only, as the last refresh found them.
    btnCancelAll.onClick(() => CMapData.it().setFSMarchCancel(this.marches.map(({ objID }) => objID)), this);
    this.listen(e.e10023, this.refresh);
    this.listen(e.e36003, this.onRuinsChanged);
  }

  private refresh(): void {
    const { view } = this;
    const page = view.PageIndex.selectedIndex;
    const showsRuins = page === AlertPage.Ruins && App.P.getRuinsData().IsActivityRun();
    // The open page carries no mark, even if it has news: with page 0 open and news on 0 and 1,
    // only the second tab is marked.
    for (const [index, tab] of this.tabs.entries())
      tab.setHideRed(index !== page && (TABS[index]?.hasNews() ?? false));
    // The ruins give an empty list here, so HasMarches goes off and the button to cancel all is
    // hidden on that page.
    this.marches = TABS[page]?.marches() ?? [];
    view.ActivityTye.isOn = showsRuins;
    this.showMarches(this.marches);
    view.HasMarches.isOn = this.marches.length > 0;
    view.btnCancelAll.visible = this.marches.some(({ isShowTip }) => isShowTip);
    // Filled only while it is on show; other pages spare the work.
    if (showsRuins) this.ruins.syncInfo();
  }

  /** The alliance has finished: there's nothing left to defend. */
  private onRuinsChanged(): void {
    const isOver = App.P.getRuinsData().IsGaneActivityEnd() && App.P.getGangId() > 0;
    // Only the page of the ruins closes the window; a player who reads another page keeps it.
    if (this.view.PageIndex.selectedIndex === AlertPage.Ruins && isOver) this.hiddenSelf();
  }
}
