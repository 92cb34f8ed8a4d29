// Ruins: what may lie in them, and an army to dig there for as long as the player likes.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { AT_PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { type Check, checks, march, say } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { recallMarch } from '#map/messages/recallMarch';
import { ArrowType, type ItemPair, MarchType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_WorldRuinsPanel } from '#ui/bindings/SceneRes';
import type { TextKey } from '#ui/bindings/texts';
import type { Line } from './CardFlow';
import { BLUE, ObjectCard, RED, YELLOW } from './ObjectCard';

const ABOUT = 23196;
const GONE_IN = 20867;
const STILL_DIGS = 20868;
const RULES = 20752;
const DIG = 53149;
const RECALL = 21325;
const ALREADY_THERE = 20654;
const TOO_LATE = 52118;

const RULE = 10008;
const MINUTE = 60;

/**
 * draw copies two end times out of the unit and the player's march, and count turns them into
 * text. Event e99999 runs count alone, so the times move on without the unit, the tables or the
 * buttons being read again; the other two events go through syncDisplay.
 */
export class WorldRuinsInfoPanel extends ObjectCard<UI_WorldRuinsPanel> {
  static {
    this.register(UI_WorldRuinsPanel, { name: 'WorldRuinsInfoPanel' });
  }

  private showSpoils!: (items: readonly Readonly<ItemPair>[]) => void;
  /**
   * Zero stands for no such moment, and count then leaves the line empty.
   */
  private goneAt = 0;
  private doneAt = 0;

  protected override prepare(): void {
    const { comInfo } = this.view;
    comInfo.txtDesc.text = LMgr.TN(ABOUT);
    this.showSpoils = this.spoilsIn(comInfo.lstAwards);
  }

  protected override lines(): Line[] {
    const { txtLastTime, txtWorkTime } = this.view.comInfo;
    return [[txtLastTime], [txtWorkTime]];
  }

  protected override regEvent(): void {
    super.regEvent();
    this.listen(e.e99999, this.count);
    this.listen(e.e20037, this.syncDisplay);
    this.listen(e.e20039, this.syncDisplay);
  }

  protected override draw(unit: WorldMapUnitData): void {
    const { comInfo } = this.view;
    const { type, cfgID, xTile, yTile } = unit;
    comInfo.txtUserName.text = CMapData.it().getCfgTypeName(type, cfgID);
    comInfo.txtPos.text = LMgr.Targs(AT_PLACE, xTile, yTile);
    comInfo.imgLoader.url = CMapData.it().getResURL(type, cfgID);
    // A ruin without a table row looks up drop 0. Pairs whose item id isn't above zero are left
    // out of the list.
    const drop = csvMgr.getDataById('dropItem', csvMgr.getDataById('WorldMapRuins', cfgID)?.DropId ?? 0);
    this.showSpoils(listCell<ItemPair>(drop?.Reward).filter(([item]) => item > 0));
    // The army found need not have stopped, but only one that has counts as digging. Any other
    // still swaps the dig button for recall, while doneAt stays 0 and no digging time is shown.
    const own = CMapData.it().getSelfMarchByPos(xTile, yTile);
    const digs = own?.arrow === ArrowType.Stop;
    this.goneAt = unit.clearTime;
    this.doneAt = digs ? own.endTime : 0;
    comInfo.ActModel.isOn = digs;
    this.showActions(
      [BLUE, RULES, this.opens('ComRuleWnd', [RULE])],
      own ? null : [YELLOW, DIG, this.dig(unit)],
      own && [RED, RECALL, () => recallMarch(own.objID)],
    );
    this.count();
  }

  private count(): void {
    const { txtLastTime, txtWorkTime } = this.view.comInfo;
    const left = (text: TextKey, time: number): string =>
      time > 0 ? LMgr.Targs(text, CGame.time.formatSec(CGame.time.getLastSec(time))) : '';
    txtLastTime.text = left(GONE_IN, this.goneAt);
    // Compared anew at each count, so the line empties by itself once the end has passed, without
    // a redraw.
    const digs = this.doneAt > CGame.time.serverTime;
    txtWorkTime.text = digs ? left(STILL_DIGS, this.doneAt) : '';
  }

  /**
   * If opens gives nothing for the window, that is returned in place of a handler. Otherwise a tap
   * marches to this.unit as it is at that moment, or does nothing if there is none, while hasTime
   * keeps the clear time of the unit that was drawn.
   */
  private dig({ clearTime }: WorldMapUnitData) {
    const choose = this.opens('CommonFightGroupPlanWnd', [Kind.TYPE_18_WorldRuins, this.unitId], true);
    const [shortest = 0] = Global.it().getRuinsTimes();
    // The times are in minutes: with a shortest of 30, ruins with 1800 seconds left pass, and with
    // 1799 the player gets TOO_LATE. A clear time of 0 sets no limit.
    const hasTime: Check = () =>
      clearTime === 0 || CGame.time.getLastSec(clearTime) >= shortest * MINUTE || say(TOO_LATE);
    const isFirst = checks.isFirst(MarchType.Null, ALREADY_THERE);
    return (
      choose &&
      (() => this.unit && march(this.unit, [checks.hasTroops, isFirst, checks.hasSlot, hasTime], choose))
    );
  }
}
