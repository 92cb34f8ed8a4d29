// A field: what is left in it, who gathers there, and an army to send.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { MapMgr } from '#map/messages/MapMgr';
import { ArrowType, MapObjType, MarchType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { ButtonColor } from '#types/cdef/index';
import { e } from '#types/events';
import { UI_WorldResourceInfo } from '#ui/bindings/SceneRes';
import { askForShield, checks, march, say } from './marchChecks';
import { setButton } from './setButton';
import { WorldPopup } from './WorldPopup';

/**
 * Shows a resource field with its level, its contents and its gatherer, and lets the player send,
 * recall or scout an army. `draw` sets `endsAt` and, through `showButtons`, `gatherer`; then it
 * calls `count`, which also runs by itself at each `e99999` to move the clock and the bar. Two
 * buttons have a double meaning: their labels and their taps both follow `gatherer`, so the two
 * must be changed together. New armies pass the checks of `march` first and reach the plan window
 * through `plan`.
 */
const LEVEL = 10112;
const PLACE = 20435;
const LEFT = 52224;
const GATHER = 23202;
const AN_HOUR = 52927;
const OF = 54901;
const REFILLS_IN = 20637;
const DONE_IN = 20650;

const WHO = 20709;
const RECALL = 20638;
const DETAILS = 20636;
const SCOUT = 20400;
const ATTACK = 20401;

const NEEDS_CITY = 20841;
const ALREADY_THERE = 20654;
const EMPTY = 52226;
const SCOUT_ENDS_SHIELD = 20719;
const ATTACK_ENDS_SHIELD = 20718;

const HOUR = 3600;

/** Pages of the card. */
const enum Gatherer {
  /**
   * These numbers go straight into `ActModel.selectedIndex`, so they must follow the order of its
   * pages.
   */
  Nobody = 0,
  Player = 1,
  Other = 2,
  Ally = 3,
}

export class WorldRescourceInfoPanel extends WorldPopup<UI_WorldResourceInfo> {
  static {
    register('WorldRescourceInfoPanel', this);
  }

  /**
   * Kept from the last draw, so that a tap does what the label on the button says.
   */
  private gatherer = Gatherer.Nobody;
  /**
   * 0 means there's no time to show, and `count` then hides the clock with its title.
   */
  private endsAt = 0;

  constructor() {
    super(UI_WorldResourceInfo);
  }

  protected override prepare(): void {
    const { comInfo } = this.view;
    comInfo.txtDescTitle.text = LMgr.TN(LEFT);
    comInfo.btnStart.title = LMgr.TN(GATHER);
  }

  protected override regEvent(): void {
    super.regEvent();
    const { btnStart, btnAct1, btnAct2, btnAct3 } = this.view.comInfo;
    btnStart.onClick(this.gather, this);
    btnAct1.onClick(this.showGatherer, this);
    btnAct2.onClick(this.recallOrScout, this);
    btnAct3.onClick(this.detailsOrAttack, this);
    this.listen(e.e99999, this.count);
    this.listen(e.e20037, ({ xEnd, yEnd }) => {
      const { unit } = this;
      if (unit && unit.xTile === xEnd && unit.yTile === yEnd) this.syncDisplay();
    });
  }

  /**
   * There may be no row for the id, so `draw`, `count` and `gather` each stop without one.
   */
  private rowOf = ({ cfgID }: WorldMapUnitData) => csvMgr.getDataById('WorldMapResource', cfgID);

  /** The player's army that gathers there. */
  private ownMarch({ xTile, yTile }: WorldMapUnitData): WorldMarchData | null {
    // Asks for an army that stands at the field. `isFirst` leaves the arrow out, as it isn't
    // limited to armies that have arrived.
    return CMapData.it().getSelfMarchByPos(xTile, yTile, MarchType.Collection, ArrowType.Stop);
  }

  protected override draw(unit: WorldMapUnitData): void {
    const { comInfo } = this.view;
    const row = this.rowOf(unit);
    if (!row) return;
    comInfo.imgLoader.url = CMapData.it().getResURL(MapObjType.Resource, unit.cfgID);
    comInfo.txtUserName.text = LMgr.TC(row.Name);
    comInfo.txtUserLevel.text = LMgr.Targs(LEVEL, row.Level);
    comInfo.txtPos.text = LMgr.Targs(PLACE, unit.xTile, unit.yTile);
    comInfo.ResIcon.selectedIndex = Number(row.Type);
    const own = this.ownMarch(unit);
    if (own && !own.isFullInfo) MapMgr.it().sendQueryMarchInfo(own.objID);
    // The table's value is for an hour and the army's speed for a second: 7200 / 3600 is 2, and
    // the next line turns it back into 7200. The army's own speed is preferred where it's known.
    const speed = own?.collectInfo?.Speed ?? Number(row.Value) / HOUR;
    comInfo.speedStr.text = LMgr.Targs(AN_HOUR, CMath.numToString(speed * HOUR));
    // Three cases: the player's army shows when it will be done, a field owned by another shows no
    // time, and a free one shows when it refills.
    this.endsAt = own ? own.endTime : unit.userID > 0 ? 0 : unit.clearTime;
    comInfo.txtTimeTitle.text = LMgr.TN(own ? DONE_IN : REFILLS_IN);
    this.showButtons(unit);
    this.count();
  }

  private showButtons({ userID, gangId, xTile, yTile }: WorldMapUnitData): void {
    const { comInfo } = this.view;
    // This is asked before the owner: with no gathering army standing there, the page is `Nobody`
    // whatever `userID` says.
    const isTaken = CMapData.it().getMarchByPos(xTile, yTile, MarchType.Collection, ArrowType.Stop) !== null;
    const isAlly = gangId > 0 && gangId === App.P.getGangId();
    this.gatherer = !isTaken
      ? Gatherer.Nobody
      : userID === App.P.getUserId()
        ? Gatherer.Player
        : isAlly
          ? Gatherer.Ally
          : Gatherer.Other;
    comInfo.ActModel.selectedIndex = this.gatherer;
    const isOwn = this.gatherer === Gatherer.Player;
    setButton(comInfo.btnAct1, ButtonColor.BTN_COLOR_BLUE, WHO);
    setButton(comInfo.btnAct2, ButtonColor.BTN_COLOR_RED, isOwn ? RECALL : SCOUT);
    comInfo.btnAct2.visible = this.gatherer !== Gatherer.Ally;
    setButton(
      comInfo.btnAct3,
      isOwn ? ButtonColor.BTN_COLOR_BLUE : ButtonColor.BTN_COLOR_RED,
      isOwn ? DETAILS : ATTACK,
    );
  }

  /** Each second: the time, and what the player's army has already taken. */
  private count(): void {
    const { unit } = this;
    const row = unit && this.rowOf(unit);
    if (!unit || !row) return;
    const { progressBar, txtRefreshTime, txtTimeTitle } = this.view.comInfo;
    txtTimeTitle.visible = txtRefreshTime.visible = this.endsAt > 0;
    txtRefreshTime.text = CGame.time.formatSec(CGame.time.getLastSec(this.endsAt));
    // Without an own army, or before its details are known, all three are 0 and nothing is taken
    // off the field.
    const { Speed = 0, Time = 0, Num = 0 } = this.ownMarch(unit)?.collectInfo ?? {};
    // What was counted at `Time`, and what has been gathered since, rounded down. With `Num` 100,
    // `Speed` 1.5 and a server time 31 past `Time` it's 100 + floor(46.5) = 146.
    const taken = Speed > 0 ? Num + Math.floor((CGame.time.serverTime - Time) * Speed) : 0;
    const full = Number(row.GetMax);
    // The contents are capped before the army's share is taken off: with a `GetMax` of 1000, a
    // `cityCastle` of 1200 and 146 taken, 854 are left. The outer limit keeps the bar from going
    // below 0.
    const left = Math.max(0, Math.min(full, unit.cityCastle) - taken);
    progressBar.max = full;
    progressBar.value = left;
    progressBar.titleStr.text = LMgr.Targs(OF, CMath.numToString(left), CMath.numToString(full));
  }

  // ---- taps ------------------------------------------------------------------------------------------------------

  private gather(): void {
    const { unit } = this;
    const row = unit && this.rowOf(unit);
    if (!unit || !row) return;
    // Where no level is given it counts as 0, so the city's level doesn't hold the army back.
    const level = Number(Global.it().getResourceUnlockLev(Number(row.Type)) ?? 0);
    const isGrown = (): boolean =>
      App.P.getMainCityLev() >= level || say(NEEDS_CITY, level, LMgr.TC(row.Name));
    march(unit, [checks.hasTroops, checks.hasSlot, isGrown, this.isFirst, checks.mayFight], () =>
      this.plan(unit),
    );
  }

  /** One army of the player's gathers at a place. */
  private isFirst = ({ xTile, yTile }: WorldMapUnitData): boolean =>
    CMapData.it().getSelfMarchByPos(xTile, yTile, MarchType.Collection) === null || say(ALREADY_THERE);

  private plan(unit: WorldMapUnitData): void {
    // Both gathering and attacking end here, so an empty field is noticed only after their checks
    // and, for an attack, after the question about the shield. The card stays open then.
    if (unit.cityCastle <= 0) {
      say(EMPTY);
      return;
    }
    CGame.ui.showPanelByName('FightNewPlanWnd', [Kind.Type_6_WorldReource, this.unitId]);
    this.hiddenSelf();
  }

  private showGatherer(): void {
    const { unit } = this;
    // Nobody to show: a field without an owner has the id 0.
    if (!unit || unit.userID === 0) return;
    if (unit.userID !== App.P.getUserId()) App.U.showUserInfoPanel(unit.userID);
    else {
      CGame.ui.showPanelByName('RoleInfoWnd');
      this.hiddenSelf();
    }
  }

  private recallOrScout(): void {
    const { unit } = this;
    if (!unit) return;
    if (this.gatherer === Gatherer.Player) {
      // Searches by place alone, without the type and arrow that `ownMarch` gives. If the army has
      // left since the last draw nothing is sent, but the card still closes.
      const own = CMapData.it().getSelfMarchByPos(unit.xTile, unit.yTile);
      if (own) MapMgr.it().sendWorldMatchReturn(own.objID, 0);
      this.hiddenSelf();
      return;
    }
    // The callbacks keep the `unit` of the tap and don't read it again, however long the question
    // about the shield stays open. Scouting asks for a slot but not for troops.
    march(unit, [checks.hasSlot], () =>
      askForShield(SCOUT_ENDS_SHIELD, () =>
        march(unit, [checks.mayFight], () => {
          MapMgr.it().sendWorldLook(unit.xTile, unit.yTile);
          this.hiddenSelf();
        }),
      ),
    );
  }

  private detailsOrAttack(): void {
    const { unit } = this;
    if (!unit) return;
    if (this.gatherer === Gatherer.Player) {
      CGame.ui.showPanelByName('WorldMarchInfoPanel', [this.ownMarch(unit)?.objID ?? '']);
      return;
    }
    march(unit, [checks.hasTroops, checks.hasSlot, this.isFirst], () =>
      askForShield(ATTACK_ENDS_SHIELD, () => march(unit, [checks.mayFight], () => this.plan(unit))),
    );
  }
}
