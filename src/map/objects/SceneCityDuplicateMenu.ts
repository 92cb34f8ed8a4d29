// Over the next area of the city: what opens it, the building that waits there, or the battle for it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { getCostCfgID } from '#data/items/amounts';
import { tell } from '#data/tell';
import { Point } from '#engine/index';
import { BuildType, TokenType } from '#protocol/index';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { ConstUI } from '#types/ConstUI';
import type { UI_SceneDuplicateMenu } from '#ui/bindings/SceneRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { CMapData } from '../data/CMapData';
import { UnlockState } from '../data/cityAreas';
import { tutorial } from '../data/tutorial';
import { MapMgr } from '../messages/MapMgr';

const OPEN = 20104;
const NEEDS_LEVEL = 20105;
const TOO_LOW = 20315;
const UNLOCKS = 20617;
/** Sharing in return for resources. */
const SHARE = 8;
/** Where the hand points, as a share of a button's height: below a price, or at what has none. */
const BELOW_PRICE = 0.75;
const MIDDLE = 0.5;
/** The first areas hold nothing new. */
const FIRST_WITH_BUILDING = 3;

const enum Page {
  None,
  Unlock,
  Locked,
  Battle,
}

export class SceneCityDuplicateMenu extends UIComponent<UI_SceneDuplicateMenu> {
  static {
    register('SceneCityDuplicateMenu', this);
  }

  private area = 0;

  override onInit(): void {
    const { btnUnlock, btnDuplicate } = this.view;
    btnUnlock.onClick(this.unlock, this);
    btnDuplicate.onClick(this.fight, this);
  }

  private get battle() {
    const record = App.P.getChapterData().getDataByUnlockIndex(this.area);
    const row = record && csvMgr.getDataById('Chapter', record.CId);
    return record && row ? { record, row, building: CMapData.it().getUnlockBuildCfg(row.BuildId) } : null;
  }

  // ---- what it shows ---------------------------------------------------------------------------------------------

  show(area: number): void {
    this.area = area;
    const { view } = this;
    view.ShowUnlockBuild.selectedIndex = 0;
    if (this.battle) this.showBattle(this.battle);
    else this.showLock();
  }

  private showBattle({ record, row, building }: NonNullable<SceneCityDuplicateMenu['battle']>): void {
    const { MenuType, duplicateInfo } = this.view;
    const stages = listCell(row.Stage).length;
    const step = Math.min(stages, record.Stage + 1);
    const name = LMgr.TC(row.Name);
    MenuType.selectedIndex = Page.Battle;
    duplicateInfo.title.text = building ? LMgr.Targs(UNLOCKS, name, LMgr.TC(building.Name)) : name;
    duplicateInfo.txtStep.text = `${step}/${stages}`;
    // Of a single battle there is nothing to count.
    duplicateInfo.txtStep.visible = duplicateInfo.bar.visible = stages > 1;
    duplicateInfo.bar.max = stages;
    duplicateInfo.bar.value = step;
  }

  private showLock(): void {
    const { MenuType, btnUnlock } = this.view;
    const city = CMapData.it();
    const row = city.getMapCurrentUnlockConfig();
    const isOffered = row !== null && tutorial.allowsUnlock && city.checkIsNearIndex(this.area);
    MenuType.selectedIndex = isOffered ? Page.Unlock : Page.Locked;
    if (!row) return;
    const isTooLow = city.checkIsCanUnlock().type === UnlockState.LevelTooLow;
    btnUnlock.title = isTooLow ? LMgr.Targs(NEEDS_LEVEL, row.MainLv) : LMgr.TN(OPEN);
    btnUnlock.txtCost.text = CMath.numToString(city.getMapUnlockCost(row));
    if (row.Id >= FIRST_WITH_BUILDING) this.showBuilding(csvMgr.getDataById('Chapter', row.Chapter)?.BuildId);
  }

  private showBuilding(ids: string | undefined): void {
    const building = CMapData.it().getUnlockBuildCfg(ids);
    if (!building) return;
    const { ShowUnlockBuild, buildInfo } = this.view;
    const desc = csvMgr.getDataById('BuildDesc', building.Type)?.LongDesc;
    ShowUnlockBuild.selectedIndex = 1;
    buildInfo.imgLoader.url = ConstUI.getBuildResPath(building.MapResId);
    buildInfo.txtInfo.text = desc ? LMgr.TC(desc) : App.U.getBuildDescInfo(building);
  }

  /** For the tutorial's hand, which hangs below what it points at: the price and the sign stay in sight. */
  getButtonPos(name: string): Point | null {
    const { btnDuplicate, btnUnlock } = this.view;
    const button = name === 'btnDuplicate' ? btnDuplicate : name === 'btnUnlock' ? btnUnlock : null;
    if (!button?.displayObject.stage || !button.isShown) return null;
    const depth = button === btnUnlock ? BELOW_PRICE : MIDDLE;
    return button.displayObject.localToGlobal(button.width / 2, button.height * depth, new Point());
  }

  // ---- taps ------------------------------------------------------------------------------------------------------

  /** The server decides; until it has, nothing changes here. */
  unlock(): void {
    const city = CMapData.it();
    if (!city.checkIsNearIndex(this.area)) return;
    const { type, costShareData } = city.checkIsCanUnlock();
    if (type === UnlockState.Ready) MapMgr.it().sendMapUnlock(this.area);
    else if (type === UnlockState.LevelTooLow) this.offerUpgrade(city.getMapUnlockMainCityLev());
    else if (!App.U.isShowShareResTip(costShareData, SHARE))
      App.U.showItemNotEnoughTip(costShareData[0] ?? getCostCfgID(TokenType.Gold));
  }

  private offerUpgrade(needed: number): void {
    if (needed <= 0) return;
    tell(TOO_LOW, needed);
    const hall = CMapData.it().getBuildID(BuildType.MainCity);
    CGame.ui.showPanel('BuildUpgradePanel', hall);
  }

  private fight(): void {
    const { battle } = this;
    if (!battle || CMapData.it().checkArmyFree()) return;
    if (battle.building) CGame.ui.showPanel('BuildUnlockInfoPanel', battle.record);
    else CGame.ui.showPanel('FightNewPlanWnd', ConstFightOpenType.Type_2_Chapter, battle.record);
  }
}
