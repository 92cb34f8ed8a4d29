// A treasure that the player's alliance has found: members explore the place, then dig, and keep others away.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { DETAILS, PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { contentOf } from '#data/items/contentOf';
import { checks, march } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { ArrowType, type ItemPair, MarchType, type TreasureData } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_WorldTeamTreasurePanel } from '#ui/bindings/SceneRes';
import type { Line } from './CardFlow';
import { type Action, BLUE, ObjectCard, RED, YELLOW } from './ObjectCard';

const LOST_IN = 53144;
const DIGS_SINCE = 53145;
const STILL_THERE = 53146;
const FOR_EXPLORING = 53160;
const FOR_DIGGING = 53170;

const RULES = 20752;
const EXPLORE = 53147;
const RALLY = 53148;
const RALLY_AGAINST = 20402;
const DIG = 53149;
const RECALL = 20634;
const SCOUT = 20400;
const ATTACK = 20606;

const RULE = 10017;
/** What a rally there is for. */
const [FOR_THE_TREASURE, AGAINST_DIGGERS] = [0, 1];

type Pair = Readonly<ItemPair>;

/**
 * The treasure's State decides nearly everything here: the title, the amount left, the spoils and
 * the buttons. draw joins the live treasure, found by object id, with its table row, found by
 * cfgID, and leaves lostAt and since for count, which event e99999 runs alone.
 */
export class WorldTeamTreasurePanel extends ObjectCard<UI_WorldTeamTreasurePanel> {
  static {
    this.register(UI_WorldTeamTreasurePanel);
  }

  protected override readonly goesWithObject = true;
  private showSpoils!: (items: readonly Pair[]) => void;
  private lostAt = 0;
  /**
   * When the player's own digging began; 0 while he doesn't dig, which keeps that line empty.
   */
  private since = 0;

  protected override prepare(): void {
    this.showSpoils = this.spoilsIn(this.view.comInfo.lstAwards);
  }

  protected override lines(): Line[] {
    const { gangNameStr, overTime, miningTime, titleCell, lstAwards } = this.view.comInfo;
    return [[gangNameStr], [overTime], [miningTime], [titleCell], [lstAwards]];
  }

  protected override regEvent(): void {
    super.regEvent();
    this.listen(e.e99999, this.count);
    this.listen(e.e64000, this.syncDisplay);
    this.listen(e.e20037, this.syncDisplay);
  }

  protected override draw(unit: WorldMapUnitData): void {
    const { comInfo } = this.view;
    const treasure = App.F.getTeamTreasureListData()[unit.objId];
    const row = csvMgr.getDataById('Treasure', unit.cfgID);
    // Both the live data and the table row are needed. Without either, draw stops before it
    // touches the texts, the times or the buttons.
    if (!treasure || !row) return;
    const digs = treasure.State === 1;
    comInfo.nameStr.text = CMapData.it().getCfgTypeName(unit.type, unit.cfgID);
    comInfo.txtPos.text = LMgr.Targs(PLACE, unit.xTile, unit.yTile);
    comInfo.imgLoader.url = CMapData.it().getResURL(unit.type, unit.cfgID);
    comInfo.titleCell.title = LMgr.TN(digs ? FOR_DIGGING : FOR_EXPLORING);
    // While the place is explored the amount comes from the table; once digging has begun it's the
    // live one, which the server's data carries.
    comInfo.gangNameStr.text = LMgr.Targs(STILL_THERE, CMath.numToString(digs ? treasure.Wa : row.Wa));
    // Only the first number of each entry is used, as an item whose contents are shown in its
    // stead: [[7, 1], [9, 1]] gives the contents of 7 followed by those of 9, in one flat list.
    const found = listCell<readonly number[]>(row.TSAward).flatMap(([item = 0]) => contentOf(item));
    this.showSpoils(digs ? contentOf(row.WaAwardItemId) : found);
    this.lostAt = treasure.ETime;
    const own = treasure.UserMap?.[App.P.getUserId()];
    // An entry in UserMap isn't enough: without a MarchesLog in it the player doesn't count as
    // digging.
    this.since = digs && own?.MarchesLog ? own.STime : 0;
    this.showButtons(unit, treasure);
    this.count();
  }

  private count(): void {
    const { overTime, miningTime } = this.view.comInfo;
    overTime.text = LMgr.Targs(LOST_IN, CGame.time.formatSec(CGame.time.getLastSec(this.lostAt)));
    // Never below zero, should the server's time be behind the start: a start of 1000 at time 998
    // gives 0, not -2. When since is 0 the result is large but unused.
    const passed = Math.max(0, CGame.time.serverTime - this.since);
    miningTime.text = this.since > 0 ? LMgr.Targs(DIGS_SINCE, CGame.time.formatSec(passed)) : '';
  }

  private showButtons(unit: WorldMapUnitData, treasure: TreasureData): void {
    const rules: Action = [BLUE, RULES, this.opens('ComRuleWnd', [RULE])];
    // Exploring needs no army, so the marches at the place are looked up only after this return.
    if (treasure.State === 0) {
      this.showActions(rules, [
        YELLOW,
        EXPLORE,
        this.opens('TeamTreasureExploreWnd', [treasure, unit.objId], true),
      ]);
      return;
    }
    const { xTile, yTile } = unit;
    // Only armies that have stopped count, and the first of them speaks for whoever holds the
    // place.
    const [first] = CMapData.it().getMarchByPosAllData(xTile, yTile, MarchType.Treasure, ArrowType.Stop);
    const own = CMapData.it().getSelfMarchByPos(xTile, yTile, MarchType.Treasure, ArrowType.Stop);
    // The place is open to the player if nobody digs, if he digs there himself, or if the first
    // army is of his alliance. The test for an id above 0 matters: two players without an alliance
    // both have 0, and would otherwise pass for allies.
    const isOurs = !first || own !== null || (first.gangID > 0 && first.gangID === App.P.getGangId());
    // Digging and attacking share this handler; only the label and colour of the button differ.
    // The plan window opens once march has accepted the checks.
    const go = (): void =>
      march(unit, [checks.hasTroops, checks.hasSlot, checks.mayFight], () =>
        this.plan(Kind.TYPE_27_TeamTreasure),
      );
    // An own army that has stopped makes isOurs true, so recall replaces digging and never stands
    // beside attack. The rally button is passed in both cases, with its purpose as the second
    // argument.
    this.showActions(
      rules,
      isOurs
        ? [YELLOW, DETAILS, this.opens('TeamTreasureMiningInfoWnd', [unit.objId], true)]
        : [RED, SCOUT, () => this.scout(unit, checks.hasSlot)],
      [
        RED,
        isOurs ? RALLY : RALLY_AGAINST,
        this.rally(
          [Kind.Type_11_StartArmyGroup, isOurs ? FOR_THE_TREASURE : AGAINST_DIGGERS],
          ...[checks.hasTroops, checks.hasAlliance, checks.hasSlot, checks.leadsNoRally()],
        ),
      ],
      own ? null : isOurs ? [YELLOW, DIG, go] : [RED, ATTACK, go],
      own && [RED, RECALL, () => this.recall(unit)],
    );
  }
}
