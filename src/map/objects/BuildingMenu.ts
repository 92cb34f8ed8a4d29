// The buttons over one building: they show what it can do and what it waits for, and do it.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Armature } from '#core/movie/Armature';
import { csvMgr } from '#core/tables/csvMgr';
import { Point, Tween } from '#engine/index';
import { BuildType } from '#protocol/index';
import { e } from '#types/events';
import { CDefine } from '#types/map';
import { MenuCode, menuButtonName } from '#types/menuCode';
import type { UI_SceneMenuObj } from '#ui/bindings/SceneRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { CProgressBar } from '#ui/framework/CProgressBar';
import { UIComponent } from '#ui/framework/UIComponent';
import { boardLocks } from '../data/boardLocks';
import { captures } from '../data/captures';
import { cityUnits } from '../data/cityUnits';
import { houseIncome } from '../data/houseIncome';
import type { MapUnitData } from '../data/MapUnitData';
import { tutorial } from '../data/tutorial';
import { MapMgr } from '../messages/MapMgr';
import { runMenuAction } from './menuActions';
import { type MenuButton, menuButtons, menuPlaceName } from './menuButtons';
import { SceneFastMenu } from './SceneFastMenu';

/** Pages by the number of buttons, over small and large buildings. */
const SMALL = [0, 1, 2, 3];
const LARGE = [0, 4, 5, 8];
const REPAIR = 6;
/** Marks of three buttons around a building. */
const ARROWS = [1, 0, 2] as const;
const LARGE_TYPES: readonly number[] = [BuildType.MainCity, BuildType.BeastAltar, BuildType.HeroPub];

/** ms that a captive is questioned. */
const QUESTIONED = 1500;
const QUESTION = 'bianda';

/** Over a full city only these are large. */
const calls = ({ code, lit = false, time = 0, info = '' }: MenuButton): boolean =>
  lit || time > 0 || info !== '' || code === MenuCode.Repair;

export abstract class BuildingMenu<View extends UI_SceneMenuObj = UI_SceneMenuObj> extends UIComponent<View> {
  private unitId = '';
  private buttons: SceneFastMenu[] = [];
  private shown: readonly MenuButton[] = [];
  private ring: CProgressBar | null = null;
  private head: ComPlayerHeadIcon | null = null;
  private questioning: Armature | null = null;
  private isShaking = false;

  /** Whether the player has picked the building up: then everything is offered. */
  protected abstract readonly isPicked: boolean;

  override onInit(): void {
    const { btnOne, btnTwo, btnThree } = this.view;
    this.buttons = [btnOne, btnTwo, btnThree].map((view) => SceneFastMenu.on(view));
    for (const [i, { view }] of this.buttons.entries()) {
      view.on('touchBegin', () => this.namePlace(i), this);
      view.onClick(() => this.press(i), this);
    }
    this.ring = new CProgressBar(btnOne.comBar.displayObject);
  }

  protected get unit(): MapUnitData | null {
    return cityUnits.getCityUnitByID(this.unitId);
  }

  /** The tutorial finds the menu by its name. */
  show(unit: MapUnitData): void {
    this.unitId = unit.objId;
    this.viewName = `objMenu_${unit.buildType}_${unit.xTile}_${unit.yTile}`;
    this.refresh();
  }

  // ---- what it shows ---------------------------------------------------------------------------------------------

  /** Redraws when something has changed, and brings the times up to date; cheap enough for every second. */
  refresh(): void {
    const { unit, view } = this;
    const row = unit?.IsBuildUnit ? csvMgr.getDataById('Build', unit.cfgID) : null;
    if (!unit || !row) {
      this.clean();
      return;
    }
    if (unit.IsNeedRepair && unit.buildType !== BuildType.BeastAltar) {
      this.offerRepair();
      return;
    }
    const buttons = menuButtons(unit, row, this.isPicked);
    const pages = LARGE_TYPES.includes(unit.buildType) ? LARGE : SMALL;
    view.MenuType.selectedIndex = pages[buttons.length] ?? 0;
    this.showButtons(buttons);
    this.shown = buttons;
    this.showCaptive(unit);
    if (unit.buildType === BuildType.House) this.followHouse(unit);
  }

  private showButtons(looks: readonly MenuButton[]): void {
    const isArc = looks.length === this.buttons.length && this.unit?.buildType !== BuildType.MainCity;
    for (const [i, button] of this.buttons.entries()) {
      this.showButton(button, i, looks[i]);
      button.arrow = isArc ? (ARROWS[i] ?? 0) : 0;
    }
  }

  private showButton(button: SceneFastMenu, index: number, look?: MenuButton): void {
    if (!look) {
      if (this.shown[index]) button.clean();
      button.setTouchFunc(null);
      return;
    }
    button.btnIndex = look.code;
    button.view.name = menuButtonName(look.code);
    button.isQuiet = !this.isPicked && !calls(look);
    button.redHotFlag = look.lit ?? false;
    button.info = look.info ?? '';
    button.icon = look.icon ?? '';
    button.setTime(look.time ?? 0);
    button.setTouchFunc(look.holds ? () => this.press(index) : null);
  }

  private offerRepair(): void {
    // The last tap has asked for it: the button comes back if the answer doesn't.
    if (tutorial.playsOpening || boardLocks.checkIsActLocked(this.unitId)) return;
    const { MenuType, expBar } = this.view;
    const taps = Global.it().getRepairBtnMaxClickTime();
    const isNew = this.shown[0]?.code !== MenuCode.Repair;
    this.shown = [{ code: MenuCode.Repair }];
    MenuType.selectedIndex = REPAIR;
    this.showButtons(this.shown);
    expBar.max = taps;
    expBar.visible = taps > 1;
    if (isNew) expBar.value = 0;
  }

  private showCaptive({ objId, buildType }: MapUnitData): void {
    const captive = buildType === BuildType.Prison ? captures.getCaptureDataByID(objId)?.Obj : null;
    const { view } = this;
    view.IsCapture.selectedIndex = captive ? 1 : 0;
    view.txtUserName.text = captive?.UName ?? '';
    if (!captive || !CGame.initCommonRes) return;
    this.head ??= ComPlayerHeadIcon.on(view.userIcon);
    this.head.setIcon(App.U.getPlayerHeadUrl(captive.UHead));
  }

  // ---- houses ----------------------------------------------------------------------------------------------------

  /** The ring fills until there's gold; then the harvester takes it, or the seal shakes. */
  private followHouse(house: MapUnitData): void {
    const left = CGame.time.getLastSec(house.houseTime, false);
    this.ring?.setValue(
      Math.min(CDefine.HOUSE_GET_TIME, CDefine.HOUSE_GET_TIME - left),
      CDefine.HOUSE_GET_TIME,
    );
    const isDue = left <= 0 && tutorial.showsBuildButton && tutorial.allowsDrag;
    const isCollected = isDue && houseIncome.IsAutoGetMoney();
    if (isCollected) {
      if (left === 0) CGame.dispatchEvent(e.e20031, this.getButtonPos('btnOne'));
      houseIncome.updateHouseTime(house.objId, CGame.time.serverTime + CDefine.HOUSE_GET_TIME);
    }
    this.shake(isDue && !isCollected);
  }

  private shake(on: boolean): void {
    const [seal] = this.buttons;
    if (seal && this.unit?.buildType === BuildType.House) seal.isQuiet = !this.isPicked && !on;
    if (on === this.isShaking) return;
    this.isShaking = on;
    if (on) this.view.ShakeMoney.play(undefined, undefined, -1);
    else this.view.ShakeMoney.stop();
  }

  // ---- taps ------------------------------------------------------------------------------------------------------

  /** The tutorial reads the names of what was touched, and of what holds it. */
  private namePlace(index: number): void {
    const button = this.buttons[index]?.view;
    const look = this.shown[index];
    if (button && look && this.unit) button.displayObject.name = menuPlaceName(this.unit, look.code);
  }

  private press(index: number): void {
    const { unit } = this;
    const button = this.shown[index];
    if (!unit || !button) return;
    if (unit.IsNeedRepair && button.code === MenuCode.Repair && unit.buildType !== BuildType.BeastAltar)
      this.hammer(unit);
    else if (button.code === MenuCode.Question && captures.IsHasCaptureHit(unit.objId)) this.question(unit);
    else runMenuAction(button.code, unit);
    if (button.holds) this.buttons[index]?.setTouchFuncEnabled(App.U.checkArmyBuildWork(unit.objId));
  }

  private hammer({ objId }: MapUnitData): void {
    const { expBar, MenuType } = this.view;
    expBar.value++;
    if (expBar.value < expBar.max) return;
    MenuType.selectedIndex = 0;
    this.shown = [];
    MapMgr.it().sendBuildRepair(objId);
  }

  private question({ objId }: MapUnitData): void {
    if (this.questioning) return;
    const { displayListContainer: here, width } = this.view;
    this.questioning = Armature.create(here, QUESTION, QUESTION, width / 2, 50, 1);
    Tween.get(this)
      .wait(QUESTIONED)
      .call(() => {
        MapMgr.it().sendCaptureHitPlayer(objId);
        this.dropQuestioning();
      });
  }

  private dropQuestioning(): void {
    Tween.removeAll(this);
    this.questioning?.destroy();
    this.questioning = null;
  }

  /** The middle of a button on the stage, for the tutorial and for what flies there. */
  getButtonPos(name: string): Point | null {
    const { unit } = this;
    const index = this.shown.findIndex(
      ({ code }) => menuButtonName(code) === name || (unit && menuPlaceName(unit, code) === name),
    );
    const button = this.buttons[index]?.view;
    if (!button?.displayObject.stage || !button.isShown) return null;
    return button.displayObject.localToGlobal(button.width / 2, button.height / 2, new Point());
  }

  // ---- the end ---------------------------------------------------------------------------------------------------

  clean(): void {
    this.shake(false);
    this.dropQuestioning();
    this.view.MenuType.selectedIndex = 0;
    this.view.IsCapture.selectedIndex = 0;
    this.showButtons([]);
    this.shown = [];
  }

  protected override onDestroyChildren(): void {
    this.clean();
    this.ring?.onDestroy();
    this.head?.onDestroy();
    for (const button of this.buttons) button.onDestroy();
  }
}
