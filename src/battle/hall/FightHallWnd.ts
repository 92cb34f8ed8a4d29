// The war hall: the city's defence, who has come to help, and the teams that are kept for battles.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { FightMgr } from '#data/battle/FightMgr';
import { CMapData } from '#map/data/CMapData';
import { BuildType } from '#protocol/index';
import { e } from '#types/events';
import { UI_FightHallWnd } from '#ui/bindings/FightRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { Defence } from './Defence';
import { FightHallHelpCell } from './FightHallHelpCell';
import { FightTeamCell } from './FightTeamCell';

const HELPERS = 20554;

const enum Page {
  Defence = 0,
  Teams = 1,
}

export class FightHallWnd extends UIWindow<UI_FightHallWnd> {
  static {
    this.register(UI_FightHallWnd, { title: 30027, coversMap: true });
  }

  private defence!: Defence;
  private showTeams!: ShowRows<number>;
  private helpers = 0;
  /** Armies whose heroes and troops are shown. */
  private readonly unfolded = new Set<string>();

  override onInit(page = Page.Defence): void {
    const { view } = this;
    this.defence = this.own(new Defence(view));
    const titled = [
      [view.btnUpgrade, 54724],
      [view.btnRecord, 20571],
      [view.titleCell_0, 20599],
      [view.titleCell_1, 20982],
      [view.tButton1, 54728],
      [view.tButton2, 54729],
    ] as const;
    for (const [part, text] of titled) part.title = LMgr.TN(text);
    this.captions({ desStr_0: 54725, txtTotal2: 54726, desStr_1: 54727 });
    view.lstHelp.setVirtual();
    view.lstTeams.setVirtual();
    this.list(view.lstHelp, FightHallHelpCell, (cell, index) =>
      cell.setData(App.P.getWarHall().getGoList()[index], this.unfolded),
    );
    this.showTeams = this.rowsOf(view.lstTeams, FightTeamCell);
    view.PageIndex.selectedIndex = page;
  }

  protected override regEvent(): void {
    const { view } = this;
    view.PageIndex.onChange(this.syncPage, this);
    view.btnRecord.onClick(() => CGame.ui.showPanel('FightHallRecordPanel'), this);
    view.btnUpgrade.onClick(this.upgrade, this);
    this.listen(e.e26005, this.syncPage);
    this.listen(e.e26011, this.syncPage);
    this.listen(e.e26006, this.showHelpers);
    this.listen(e.e26010, this.showHelpers);
    this.listen(e.e26007, ({ Num, MNum }) => this.showCount(Num ?? 0, MNum ?? 0));
    this.listen(e.e10025, this.ask);
    this.listen(e.e26009, this.ask);
    this.listen(e.e20016, () => {
      this.syncPage();
      this.ask();
    });
    this.listen(e.e15004, () => this.defence.showTalents());
    this.listen(e.e26003, (slot, hero) => this.isDefence && this.defence.setHero(slot - 1, hero));
    this.listen(e.e29005, (beast) => this.isDefence && this.defence.setBeast(beast));
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.syncPage();
    this.ask();
  }

  private get isDefence(): boolean {
    return this.view.PageIndex.selectedIndex === Page.Defence;
  }

  private ask(): void {
    const { selfInfo } = CMapData.it();
    if (selfInfo) FightMgr.it().C2SWarHallGoNum({ X: selfInfo.xTile, Y: selfInfo.yTile });
    FightMgr.it().C2SWarHallGoList();
  }

  private syncPage(): void {
    if (this.isDefence) {
      this.view.btnUpgrade.visible = this.hall?.IsMaxLevel === false;
      this.defence.show();
      this.showHelpers();
    } else {
      this.showTeams(
        App.P.getWarHall()
          .getTeamCfgData()
          .map(({ cfgID }) => cfgID),
      );
    }
  }

  private showHelpers(): void {
    const { length } = App.P.getWarHall().getGoList();
    this.view.lstHelp.itemCount = length;
    this.view.ShowList.isOn = length > 0;
  }

  /** When some have come or gone, the list is asked for again. */
  private showCount(troops: number, most: number): void {
    const hasChanged = this.helpers > 0 && this.helpers !== troops;
    this.helpers = troops;
    this.view.txtTotal.text = LMgr.Targs(HELPERS, troops, most);
    if (hasChanged) FightMgr.it().C2SWarHallGoList();
  }

  private get hall() {
    return CMapData.it().getBuildUnitByType(BuildType.WarHall, false);
  }

  private upgrade(): void {
    const { hall } = this;
    if (hall) CGame.ui.showPanel('BuildUpgradePanel', hall.cfgID);
  }
}
