// Bandits: their strength, what they guard, and an attack on them.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { AT_PLACE, LV_SHORT, POWER_IS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { dropAwardAndDrop } from '#data/items/awards';
import { inform } from '#data/tell';
import { checks, march, say, staminaOfAttack, staminaOfRally } from '#features/world/armies/marchChecks';
import type { Component } from '#kit/index';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { ArrowType, type ItemPair, MapObjType, MarchType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { WorldMonsterType } from '#types/cdef/world';
import { e } from '#types/events';
import { UI_WorldMonsterInfo } from '#ui/bindings/SceneRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import type { Line } from './CardFlow';
import { BLUE, ObjectCard, RED } from './ObjectCard';
import { setButton } from './setButton';

/**
 * Shows a monster from its WorldMapMonster row and lets its type decide the page, the caption of
 * the spoils and which buttons are visible. Taps take one of three paths: hunt for an ordinary
 * attack, callRally for one led with the alliance, and raid for the two buttons of the war between
 * servers. Each path hands a list of checks to march together with what to do afterwards, which
 * ends in a planning window. draw stores the time of leaving in leavesAt, and countDown reads it
 * again at each e99999.
 */
const TROOPS = 20924;
const ATTACK = 20606;
const RALLY = 20607;
const SPOILS = 23208;
const LEAVES_IN = 20637;
const STORM = 21833;
const GO_THERE = 21829;

const TOO_STRONG = 20626;
const OTHERS_MARCH = 20635;
const ALREADY_THERE = 20645;
const NEEDS_CITY = 21121;
const TOO_MANY_RALLIES = 21801;

/**
 * What depends on the type alone: the page of ActType, the text above the spoils, and whether the
 * level is written out.
 */
interface Look {
  page: number;
  spoils: TextKey;
  hasLevel: boolean;
}

/** Those with a page of their own, and what they guard. The last three live where servers fight each other. */
const KINDS: { readonly [Type in WorldMonsterType]?: Look } = {
  [WorldMonsterType.TYPE_4]: { page: 1, spoils: SPOILS, hasLevel: false },
  [WorldMonsterType.TYPE_7]: { page: 2, spoils: 21830, hasLevel: true },
  [WorldMonsterType.TYPE_8]: { page: 3, spoils: 21831, hasLevel: false },
  [WorldMonsterType.TYPE_9]: { page: 4, spoils: 21832, hasLevel: false },
};
/**
 * For types without an entry in KINDS; draw falls back to it with ??, so a type new to the table
 * still gets page 0 and its level.
 */
const USUAL = { page: 0, spoils: SPOILS, hasLevel: true } as const;

export class WorldMonsterInfoPanel extends ObjectCard<UI_WorldMonsterInfo> {
  static {
    this.register(UI_WorldMonsterInfo, { name: 'WorldMonsterInfoPanel' });
  }

  private showSpoils!: (items: readonly Readonly<ItemPair>[]) => void;
  /**
   * Zero means that it stays, and countDown then hides the time.
   */
  private leavesAt = 0;

  protected override prepare(): void {
    const { comInfo } = this.view;
    comInfo.txtTimeTitle.text = LMgr.TN(LEAVES_IN);
    comInfo.btnBattle.title = LMgr.TN(ATTACK);
    comInfo.btnBattle.txtStrength.text = staminaOfAttack();
    comInfo.btnGroupBattle.title = LMgr.TN(RALLY);
    comInfo.btnGroupBattle.txtStrength.text = staminaOfRally();
    setButton(comInfo.btnCSBattle, RED, STORM);
    setButton(comInfo.btnCSGo, BLUE, GO_THERE);
    this.showSpoils = this.spoilsIn(comInfo.lstAwards);
  }

  protected override lines(): Line[] {
    const { txtArmCount, txtInfo_1, lstAwards, txtTimeTitle, txtRefreshTime } = this.view.comInfo;
    return [[txtArmCount], [txtInfo_1], [lstAwards], [txtTimeTitle, txtRefreshTime]];
  }

  /**
   * These buttons sit on the card itself and aren't passed to showActions, so they are named here
   * and get their handlers in regEvent.
   */
  protected override otherButtons(): Component[] {
    const { btnBattle, btnGroupBattle, btnCSBattle, btnCSGo } = this.view.comInfo;
    return [btnBattle, btnGroupBattle, btnCSBattle, btnCSGo];
  }

  protected override regEvent(): void {
    super.regEvent();
    const { btnBattle, btnGroupBattle, btnCSBattle, btnCSGo } = this.view.comInfo;
    // One handler serves both, as draw shows at most one of them at a time.
    for (const button of [btnCSBattle, btnCSGo]) button.onClick(this.raid, this);
    btnBattle.onClick(this.hunt, this);
    btnGroupBattle.onClick(this.callRally, this);
    this.listen(e.e99999, this.countDown);
  }

  private rowOf = ({ cfgID }: WorldMapUnitData) => csvMgr.getDataById('WorldMapMonster', cfgID);

  protected override draw(unit: WorldMapUnitData): void {
    const { comInfo } = this.view;
    const row = this.rowOf(unit);
    // Without a row the card keeps what it showed before, leavesAt included.
    if (!row) return;
    const type = row.Type;
    const { page, spoils, hasLevel } = KINDS[type as WorldMonsterType] ?? USUAL;
    // Relies on the order of the enum: types from TYPE_7 on count as those of the war between
    // servers, so a new type placed after it would join them.
    const isAtSea = type >= WorldMonsterType.TYPE_7;
    comInfo.bgImage.url = CMapData.it().getResURL(MapObjType.Monster, unit.cfgID);
    comInfo.txtUserName.text = LMgr.TC(row.Name);
    comInfo.txtUserLevel.text = hasLevel ? LMgr.Targs(LV_SHORT, row.Level) : '';
    comInfo.txtPos.text = LMgr.Targs(AT_PLACE, unit.xTile, unit.yTile);
    comInfo.txtForce.text = LMgr.Targs(POWER_IS, CMath.numToString(unit.getForce(), 2));
    comInfo.txtArmCount.text = LMgr.Targs(TROOPS, unit.getTotalArms());
    comInfo.txtInfo_1.text = LMgr.TN(spoils);
    comInfo.ActType.selectedIndex = page;
    // Just one of btnBattle, btnCSBattle and btnCSGo is visible for a given type: below TYPE_7 the
    // first, at TYPE_7 the second, above it the third. The rally button is separate and belongs to
    // TYPE_4.
    comInfo.btnBattle.visible = !isAtSea;
    comInfo.btnGroupBattle.visible = type === WorldMonsterType.TYPE_4;
    comInfo.btnCSBattle.visible = type === WorldMonsterType.TYPE_7;
    comInfo.btnCSGo.visible = isAtSea && type !== WorldMonsterType.TYPE_7;
    // This changes the look only; the condition itself is enforced by hasAlliance in callRally.
    comInfo.btnGroupBattle.grayed = App.P.getGangId() === 0;
    const drop = csvMgr.getDataById('dropItem', row.DropId);
    // A missing dropItem row passes an empty list, so spoils of an earlier draw don't linger.
    this.showSpoils(drop ? dropAwardAndDrop(drop.DropList, listCell<ItemPair>(drop.Reward)) : []);
    this.leavesAt = unit.clearTime;
    // Writes the time at once instead of leaving it blank or stale until the next e99999.
    this.countDown();
  }

  /** Some stay until somebody beats them. */
  private countDown(): void {
    const { txtRefreshTime, txtTimeTitle } = this.view.comInfo;
    txtTimeTitle.visible = txtRefreshTime.visible = this.leavesAt > 0;
    txtRefreshTime.text = CGame.time.formatSec(CGame.time.getLastSec(this.leavesAt));
  }

  // ---- taps ------------------------------------------------------------------------------------------------------

  private hunt(): void {
    const { unit } = this;
    const row = unit && this.rowOf(unit);
    if (!unit || !row) return;
    // One level above the highest beaten so far: with 7 beaten the limit is 8, so level 8 passes
    // and level 9 brings up the message with 8 in it.
    const limit = CMapData.it().searchData.maxBattleMonsterLev + 1;
    const isBeatable = (): boolean => row.Level <= limit || say(TOO_STRONG, limit);
    // mayFight is left out here on purpose of order: askForOthers first looks at who is on the
    // way, and then calls march a second time with that check alone.
    march(unit, [checks.hasTroops, checks.hasSlot, isBeatable, checks.hasStamina], () =>
      this.askForOthers(unit),
    );
  }

  /** In a war between servers it takes neither levels nor stamina. */
  private raid(): void {
    const { unit } = this;
    const needed = [
      checks.hasTroops,
      checks.hasSlot,
      checks.isFirst(MarchType.Null, ALREADY_THERE),
      checks.mayFight,
    ];
    // The object may have gone since the card was drawn; the tap then does nothing.
    if (unit) march(unit, needed, () => this.plan(Kind.Type_5_WorldMonster));
  }

  /** Somebody may be on his way already. */
  private askForOthers(unit: WorldMapUnitData): void {
    // Looks for an army still moving towards the tile. One of the player's own ends the attempt
    // with a message, one of somebody else's asks for consent first, and with none the plan goes
    // ahead directly.
    const other = CMapData.it().getMarchByPos(unit.xTile, unit.yTile, MarchType.Null, ArrowType.Go);
    const plan = (): void => march(unit, [checks.mayFight], () => this.plan(Kind.Type_5_WorldMonster));
    if (!other) plan();
    else if (other.IsOwn) say(ALREADY_THERE);
    else CommonTip.showTip({ text: LMgr.TN(OTHERS_MARCH), type: TipType.TIP_TYPE_2, onOk: plan });
  }

  private callRally(): void {
    const { unit } = this;
    const row = unit && this.rowOf(unit);
    if (!unit || !row) return;
    const model = CMapData.it();
    // MainLv is the lowest city level allowed: with 12, a city of level 12 passes and one of 11
    // gets the message, which names the monster's level and the 12.
    const isGrown = (): boolean =>
      App.P.getMainCityLev() >= row.MainLv || say(NEEDS_CITY, row.Level, row.MainLv);
    // Asks the model when the check runs, and tells the player if he can't open another rally.
    const mayLead = (): boolean => {
      const may = model.isCanCreatePVEMuster();
      if (!may) inform(TOO_MANY_RALLIES);
      return may;
    };
    const needed = [checks.hasTroops, checks.hasSlot, checks.hasStamina, checks.hasAlliance];
    march(unit, [...needed, checks.leadsNoRally(ALREADY_THERE), isGrown, mayLead], () => {
      // The window gets the object's id, not the object, and the card closes only after the window
      // has been asked for.
      CGame.ui.showPanel('CommonFightGroupPlanWnd', Kind.Type_11_StartArmyGroup, this.unitId);
      this.hiddenSelf();
    });
  }
}
