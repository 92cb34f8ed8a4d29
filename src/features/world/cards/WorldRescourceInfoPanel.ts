// A field: what is left in it, who gathers there, and an army to send.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { AT_PLACE, LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { checks, march, say } from '#features/world/armies/marchChecks';
import type { Component } from '#kit/index';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { MapMgr } from '#map/messages/MapMgr';
import { ArrowType, CollectAddType, type ItemPair, MapObjType, MarchType } from '#protocol/index';
import { ColorDef } from '#types/ColorDef';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_WorldResourceInfo } from '#ui/bindings/SceneRes';
import type { Line } from './CardFlow';
import { type Action, BLUE, ObjectCard, RED } from './ObjectCard';

/**
 * Shows what is left in a field and at what speed it is gathered, and offers what fits its state:
 * to gather when no army stands there, to recall the player's own, or to scout and attack a
 * stranger's. draw looks up the own army and stores endsAt, while count works out the remaining
 * time and stock again at each e99999. The amount taken since the last report is reckoned here
 * from the army's speed, not fetched each second. gather and driveOff both end in send, which
 * refuses an empty field.
 */
const SPOILS = 23199;
const LEFT = 52224;
const GATHER = 23202;
const AN_HOUR = 52927;
const HELPED = 21156;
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

const HOUR = 3600;

/** Of the speed. */
const TEN_THOUSANDTH = 0.0001;

export class WorldRescourceInfoPanel extends ObjectCard<UI_WorldResourceInfo> {
  static {
    this.register(UI_WorldResourceInfo, { name: 'WorldRescourceInfoPanel' });
  }

  private showSpoils!: (items: readonly Readonly<ItemPair>[]) => void;
  /**
   * Zero when there is no time to tell; count then hides both the caption and the time.
   */
  private endsAt = 0;

  protected override prepare(): void {
    const { comInfo } = this.view;
    comInfo.txtDescTitle.text = LMgr.TN(LEFT);
    comInfo.txtTitleDesc.text = LMgr.TN(SPOILS);
    comInfo.btnStart.title = LMgr.TN(GATHER);
    this.showSpoils = this.spoilsIn(comInfo.lstAwards);
  }

  protected override lines(): Line[] {
    const { txtDescTitle, progressBar, txtTimeTitle, txtRefreshTime, txtTitleDesc, lstAwards } =
      this.view.comInfo;
    return [[txtDescTitle], [progressBar], [txtTimeTitle, txtRefreshTime], [txtTitleDesc], [lstAwards]];
  }

  protected override otherButtons(): Component[] {
    return [this.view.comInfo.btnStart];
  }

  protected override regEvent(): void {
    super.regEvent();
    this.view.comInfo.btnStart.onClick(this.gather, this);
    this.listen(e.e99999, this.count);
    // The event concerns any march, so the card redraws only when the end of that march is its own
    // tile.
    this.listen(e.e20037, ({ xEnd, yEnd }) => {
      const { unit } = this;
      if (unit && unit.xTile === xEnd && unit.yTile === yEnd) this.syncDisplay();
    });
  }

  private rowOf = ({ cfgID }: WorldMapUnitData) => csvMgr.getDataById('WorldMapResource', cfgID);

  /** The player's army that gathers there. */
  private ownMarch({ xTile, yTile }: WorldMapUnitData): WorldMarchData | null {
    // Stop restricts this to an army already standing at the field; one still on its way isn't
    // found, and the card then treats the player as absent.
    return CMapData.it().getSelfMarchByPos(xTile, yTile, MarchType.Collection, ArrowType.Stop);
  }

  protected override draw(unit: WorldMapUnitData): void {
    const { comInfo } = this.view;
    const row = this.rowOf(unit);
    // Without a row nothing is redrawn, and count stops at the same condition.
    if (!row) return;
    comInfo.imgLoader.url = CMapData.it().getResURL(MapObjType.Resource, unit.cfgID);
    comInfo.txtUserName.text = LMgr.TC(row.Name);
    comInfo.txtUserLevel.text = LMgr.Targs(LV_SHORT, row.Level);
    comInfo.txtPos.text = LMgr.Targs(AT_PLACE, unit.xTile, unit.yTile);
    const spoils = listCell<ItemPair>(csvMgr.getDataById('dropItem', row.DropId)?.Reward);
    this.showSpoils(spoils.filter(([item]) => item > 0));
    comInfo.txtTitleDesc.visible = comInfo.lstAwards.visible = spoils.length > 0;
    const own = this.ownMarch(unit);
    // A march known only in part may lack its collectInfo, so the rest is requested. Until then
    // speedOf falls back to the usual speed.
    if (own && !own.isFullInfo) MapMgr.it().sendQueryMarchInfo(own.objID);
    comInfo.speedStr.text = speedOf(row.Value, own);
    // Three cases: the player's own army gives its endTime, a field held by somebody else gives 0
    // and so shows no time, and a free one gives its clearTime.
    this.endsAt = own ? own.endTime : unit.userID > 0 ? 0 : unit.clearTime;
    comInfo.txtTimeTitle.text = LMgr.TN(own ? DONE_IN : REFILLS_IN);
    this.showButtons(unit, own);
    this.count();
  }

  private showButtons(unit: WorldMapUnitData, own: WorldMarchData | null): void {
    const { userID, gangId, xTile, yTile } = unit;
    // Unlike ownMarch this finds an army of whichever player, so a field held by a stranger also
    // loses its start button.
    const isTaken = CMapData.it().getMarchByPos(xTile, yTile, MarchType.Collection, ArrowType.Stop) !== null;
    this.view.comInfo.btnStart.visible = !isTaken;
    // Shared by the two cases with an army present, where it comes first.
    const holder: Action = [BLUE, WHO, this.profileOf(userID)];
    if (!isTaken) this.showActions();
    else if (userID === App.P.getUserId())
      this.showActions(
        holder,
        [RED, RECALL, () => this.recall(unit)],
        [BLUE, DETAILS, own && this.opens('WorldMarchInfoPanel', [own.objID])],
      );
    else {
      // An ally's army can't be scouted or attacked from here: both entries become null and only
      // the holder remains. The test for more than 0 keeps two rulers without an alliance from
      // counting as allies.
      const isAlly = gangId > 0 && gangId === App.P.getGangId();
      this.showActions(
        holder,
        isAlly ? null : [RED, SCOUT, () => this.scout(unit, checks.hasSlot)],
        isAlly ? null : [RED, ATTACK, () => this.driveOff(unit)],
      );
    }
  }

  /** Each second: the time, and what the player's army has already taken. */
  private count(): void {
    const { unit } = this;
    const row = unit && this.rowOf(unit);
    if (!unit || !row) return;
    const { progressBar, txtRefreshTime, txtTimeTitle } = this.view.comInfo;
    txtTimeTitle.visible = txtRefreshTime.visible = this.endsAt > 0;
    txtRefreshTime.text = CGame.time.formatSec(CGame.time.getLastSec(this.endsAt));
    // Without an own army, or before its details are known, these are all 0, and nothing is
    // subtracted. What a stranger's army has gathered isn't reckoned here either.
    const { Speed = 0, Time = 0, Num = 0 } = this.ownMarch(unit)?.collectInfo ?? {};
    // Num is what had been gathered at Time, and Speed is per second. With Num 200, Speed 2 and 30
    // seconds since then, 200 + 60 = 260 is taken.
    const taken = Speed > 0 ? Num + Math.floor((CGame.time.serverTime - Time) * Speed) : 0;
    const full = row.GetMax;
    // The stock is capped at GetMax before the subtraction: with a maximum of 1000, a cityCastle
    // of 1200 and 260 taken, 740 is left. The outer limit stops the bar at 0 when the reckoning
    // runs past the stock.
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
    // The level is set per type of resource, not per field, so fields of one type share it
    // whatever their own level.
    const level = Global.it().getResourceUnlockLev(row.Type);
    const isGrown = (): boolean =>
      App.P.getMainCityLev() >= level || say(NEEDS_CITY, level, LMgr.TC(row.Name));
    march(unit, [checks.hasTroops, checks.hasSlot, isGrown, isFirst, checks.mayFight], () => this.send(unit));
  }

  private driveOff(unit: WorldMapUnitData): void {
    this.attack(unit, [checks.hasTroops, checks.hasSlot, isFirst], () => this.send(unit));
  }

  private send(unit: WorldMapUnitData): void {
    // Checked last, after the conditions on the army, for a free field and for one to be won
    // alike.
    if (unit.cityCastle > 0) this.plan(Kind.Type_6_WorldReource);
    else say(EMPTY);
  }
}

/** One army of the player's gathers at a place. */
const isFirst = checks.isFirst(MarchType.Collection, ALREADY_THERE);

/** An hour, as it is or as the army there does it. What friends add stands apart. */
function speedOf(usual: number, march: WorldMarchData | null): string {
  // Without an army or its details the usual hourly amount is broken down to seconds, only to be
  // multiplied up again below; a Speed of 0 that was reported stays 0.
  const { Speed = usual / HOUR, Adds = {} } = march?.collectInfo ?? {};
  // Reckoned from the usual speed, not from the army's: with 7200 an hour and an added 500, the
  // help is 7200 × 500 × 0.0001 = 360.
  const help = usual * (Adds[CollectAddType.Help] ?? 0) * TEN_THOUSANDTH;
  // The army's Speed includes the help, so it is taken out before the base is written: 2.1 a
  // second makes 7560 an hour, less 360 leaves 7200, with +360 shown beside it. The limit keeps
  // the base from going below 0.
  const base = LMgr.Targs(AN_HOUR, CMath.numToString(Math.max(0, Speed * HOUR - help)));
  if (help <= 0) return base;
  const helped = `+${LMgr.Targs(HELPED, CMath.numToString(help))}`;
  return `${base} ${LMgr.TargsStr(ColorDef.defaule_type.green_3, helped)}`;
}
