// An alliance's building with the armies that stand in it: how far it is, and who guards or raises it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { AT_PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { demolish, hasOwnCard, Relation, relationTo } from '#features/world/cards/buildingActions';
import { buildInfoOf, buildingPicture, buildPoints } from '#map/data/buildPoints';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { WorldMarchData } from '#map/data/WorldMarchData';
import { worldObjects } from '#map/data/worldObjects';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_WorldGangBuildInfoMorePanel } from '#ui/bindings/SceneRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { GangBuildMarchInfoCell } from './GangBuildMarchInfoCell';
import { checks, march } from './marchChecks';

/**
 * Shows a building's points, their change a second and the armies inside. Only the unit's id is
 * kept, and the unit is looked up for each use, so the window follows the map's present data.
 * `ask` sends the query, and the event with the marches fills `armies` and calls `refresh`. That
 * runs `count` before it draws the rows, since `count` sets the speed that each row is given.
 * Between answers the clock event runs `count` alone.
 */
const DURABILITY = 21235;
const DEMOLISH = 23216;
const SEND_TROOPS = 23217;
const TROOPS = 21175;
const ALLIANCE = 21183;
const DONE_IN = 21178;
const FALLS_IN = 21177;
const PROGRESS = 21193;
const DAMAGE = 21194;
const A_SECOND = 21195;
const NONE_INSIDE = 'world.alliance.empty';

/** Rules by the building's `Type`. */
const FIRST_RULE = 10055;

/**
 * Page indexes of `ActModel`.
 */
const enum Buttons {
  None = 0,
  Officer = 1,
  Member = 2,
}

/** Pages of the building's flag. */
const enum Flag {
  None = 0,
  Grows = 1,
  Guarded = 2,
  Falls = 3,
}

export class WorldGangBuildInfoMorePanel extends UIWindow<UI_WorldGangBuildInfoMorePanel> {
  static {
    this.register(UI_WorldGangBuildInfoMorePanel);
  }

  private unitId = '';
  private armies: readonly WorldMarchData[] = [];
  private showArmies!: ShowRows<WorldMarchData>;
  /**
   * Written by `count` and read by the row callback, so a row gets the value of the moment it is
   * drawn.
   */
  private speed = 0;

  override onInit(unitId: string): void {
    const { view } = this;
    this.unitId = unitId;
    this.captions({
      txtTitle1: DURABILITY,
      btnDelete: DEMOLISH,
      txtNone: NONE_INSIDE,
      btnAddArmy: SEND_TROOPS,
    });
    this.showArmies = this.rowsOf(view.lstMarch, GangBuildMarchInfoCell, (cell, army) =>
      cell.setData(army, this.speed),
    );
  }

  protected override regEvent(): void {
    const { btnAddArmy, btnDelete, btnRule } = this.view;
    btnAddArmy.onClick(this.sendTroops, this);
    // The window closes through the callback handed to `demolish`, not on the click itself.
    btnDelete.onClick(() => this.unit && demolish(this.unit, () => this.hiddenSelf()), this);
    btnRule.onClick(this.showRule, this);
    this.listen(e.e99999, this.count);
    this.listen(e.e33012, (marches = []) => {
      // The cells call methods of `WorldMarchData`, so the plain messages are converted first.
      // `map` makes a new array, which `sort` may then reorder without touching the event's own;
      // the highest level comes first.
      this.armies = marches.map((one) => WorldMarchData.from(one)).sort((a, b) => b.userLevel - a.userLevel);
      this.refresh();
    });
    this.listen(e.e20050, (id) => {
      if (id === this.unitId) this.ask();
    });
    this.listen(e.e20051, (id) => {
      if (id === this.unitId) this.hiddenSelf();
    });
  }

  protected override onShowDone(): void {
    super.onShowDone();
    // Shows what the map already knows, with no armies yet, and then asks for the rest.
    this.refresh();
    this.ask();
  }

  /**
   * Null once the map no longer holds the unit, so each user has to check it.
   */
  private get unit(): WorldMapUnitData | null {
    return worldObjects.getWorldUnitByID(this.unitId);
  }

  private rowOf = ({ cfgID }: WorldMapUnitData) => csvMgr.getDataById('GangBuild', cfgID);

  private ask(): void {
    const { unit } = this;
    if (unit) UnionMgr.it().sendQueryGangBuildInfo(unit.xTile, unit.yTile);
  }

  private refresh(): void {
    const { unit, view } = this;
    const row = unit && this.rowOf(unit);
    // Without the unit or its table row the window stays as it was.
    if (!unit || !row) return;
    const info = buildInfoOf(unit);
    this.frame.setTitle(CMapData.it().getCfgTypeName(unit.type, unit.cfgID));
    view.imgLoader.url = buildingPicture(unit);
    view.txtPos.text = LMgr.Targs(AT_PLACE, unit.xTile, unit.yTile);
    view.txtGangName.text = LMgr.Targs(ALLIANCE, unit.gangName);
    // Building info that hasn't arrived shows as 0/0.
    view.txtArmys.text = LMgr.Targs(TROOPS, `${info?.Arms ?? 0}/${info?.MaxArms ?? 0}`);
    this.count();
    this.showArmies(this.armies);
    view.HasArmies.isOn = this.armies.length > 0;
    const buttons = this.buttonsFor(unit);
    view.ActModel.selectedIndex = buttons;
  }

  private buttonsFor(unit: WorldMapUnitData): Buttons {
    const relation = relationTo(unit);
    // Strangers get no buttons. Officers' buttons need both the player's own alliance and the
    // office; the remaining cases get the member page.
    if (relation === Relation.Foreign) return Buttons.None;
    return relation === Relation.Own && App.F.IsUnionManageUser() ? Buttons.Officer : Buttons.Member;
  }

  private count(): void {
    const { unit, view } = this;
    const info = unit && buildInfoOf(unit);
    if (!info) return;
    // `||` turns a `BuildValue` of 0 into undefined too, so that 0 is never passed on as a value.
    const points = buildPoints(info, this.rowOf(unit)?.BuildValue || undefined);
    const { now, most, isDone, speed, left } = points;
    // A building that has fallen closes the window, and so does a finished one that has a card of
    // its own; other finished buildings stay on show.
    if (isDone && (speed < 0 || hasOwnCard(unit))) {
      this.hiddenSelf();
      return;
    }
    this.speed = speed;
    // Rounded down, so that the full number appears only when it is reached: 99.9 of 100 reads
    // 99/100.
    view.txtInfo1.text = `${Math.floor(now)}/${most}`;
    view.icon2.visible = view.icon3.visible = speed !== 0;
    view.icon2.Type.selectedIndex = view.icon3.Type.selectedIndex = 3;
    // At a standstill four empty strings wipe the texts of an earlier change.
    const lines = speed === 0 ? ['', '', '', ''] : this.change(speed, left);
    // Goes by position: `change` must return title, time, title, speed in just this order.
    [view.txtTitle2.text, view.txtInfo2.text, view.txtTitle3.text, view.txtInfo3.text] = lines as [
      string,
      string,
      string,
      string,
    ];
    const isGuarded = (info.Arms ?? 0) > 0;
    // Movement comes before guards: a growing building with armies inside shows `Grows`, and
    // `Guarded` appears only at speed 0.
    view.StatueFlag.selectedIndex =
      speed > 0 ? Flag.Grows : speed < 0 ? Flag.Falls : isGuarded ? Flag.Guarded : Flag.None;
  }

  private change(speed: number, left: number): string[] {
    // A speed of 5 is written as +5 under the words for progress; -5 brings its own sign and gets
    // those for damage.
    return [
      LMgr.TN(speed > 0 ? DONE_IN : FALLS_IN),
      CGame.time.formatSec(left),
      LMgr.TN(speed > 0 ? PROGRESS : DAMAGE),
      LMgr.Targs(A_SECOND, speed > 0 ? `+${speed}` : speed),
    ];
  }

  private sendTroops(): void {
    const { unit } = this;
    if (!unit) return;
    // The window for the troops opens, and this one closes, only when `march` calls back; until
    // then this one stays.
    march(unit, [checks.hasTroops, checks.hasSlot, checks.mayFight], () => {
      CGame.ui.showPanel('FightNewPlanWnd', Kind.TYPE_32_GangBuildHelp, unit);
      this.hiddenSelf();
    });
  }

  private showRule(): void {
    const row = this.unit && this.rowOf(this.unit);
    // The rule's number is an offset: a building of `Type` 3 opens 10055 + 3 = 10058.
    if (row) CGame.ui.showPanel('ComRuleWnd', FIRST_RULE + row.Type);
  }
}
