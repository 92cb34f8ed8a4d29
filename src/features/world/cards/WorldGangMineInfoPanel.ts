// An alliance's mine: each member can dig there for himself.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { AT_PLACE, DETAILS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { checks, march } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { ArrowType, type ItemPair, MarchType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_WorldGangMineInfoPanel } from '#ui/bindings/SceneRes';
import type { Line } from './CardFlow';
import { BLUE, ObjectCard, RED, YELLOW } from './ObjectCard';

/**
 * Fills the card from the object's data and its GangBuild row, then offers a member of the holding
 * alliance either to gather or to call his army back. A redraw looks up the player's own army
 * standing on the tile, and that one result picks the end time, its caption and the last button.
 * draw leaves the end time in endsAt, and count turns it into text again at each e99999 without
 * redrawing the rest. prepare has to run before the first draw, because it supplies showSpoils.
 */
const RESERVES = 20639;
const SPOILS = 23215;
const DONE_IN = 20650;
const FULL_IN = 20637;
const GATHER = 23202;
const RECALL = 20638;
const ALREADY_THERE = 54192;

export class WorldGangMineInfoPanel extends ObjectCard<UI_WorldGangMineInfoPanel> {
  static {
    this.register(UI_WorldGangMineInfoPanel);
  }

  /**
   * With this set, syncDisplay closes the card when its id no longer finds an object, instead of
   * leaving the last text up.
   */
  protected override readonly goesWithObject = true;
  private showSpoils!: (items: readonly Readonly<ItemPair>[]) => void;
  private endsAt = 0;

  protected override prepare(): void {
    const { comInfo } = this.view;
    comInfo.titleCell.title = LMgr.TN(SPOILS);
    comInfo.txtDescTitle.text = LMgr.TN(RESERVES);
    this.showSpoils = this.spoilsIn(comInfo.lstAwards);
  }

  protected override lines(): Line[] {
    const { txtTimeTitle, txtRefreshTime, titleCell, lstAwards } = this.view.comInfo;
    return [[txtTimeTitle, txtRefreshTime], [titleCell], [lstAwards]];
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
    const row = csvMgr.getDataById('GangBuild', cfgID);
    comInfo.txtUserName.text = CMapData.it().getCfgTypeName(type, cfgID);
    comInfo.txtPos.text = LMgr.Targs(AT_PLACE, xTile, yTile);
    comInfo.imgLoader.url = CMapData.it().getResURL(type, cfgID);
    comInfo.txtDesc.text = CMath.numToString(row?.Value ?? 0);
    const kind = row?.SubType ?? 0;
    // A SubType up to 4 is the page itself, so 3 picks page 3. A 7 falls back to page 0, as does a
    // missing row.
    comInfo.ResIcon.selectedIndex = kind <= 4 ? kind : 0;
    const spoils = listCell<ItemPair>(csvMgr.getDataById('dropItem', row?.DropId ?? 0)?.Reward);
    comInfo.titleCell.visible = spoils.length > 0;
    comInfo.lstAwards.visible = spoils.length > 0;
    this.showSpoils(spoils.filter(([item]) => item > 0));
    const own = CMapData.it().getSelfMarchByPos(xTile, yTile, MarchType.GangIron, ArrowType.Stop);
    // The sum binds before ??, so the endTime of the player's own army wins outright. Without such
    // an army, a Time of 1000 in the object and 3600 in the row give 4600; a missing part counts
    // as 0.
    this.endsAt = own?.endTime ?? (unit.gangIronInfo?.Time ?? 0) + (row?.Time ?? 0);
    comInfo.txtTimeTitle.text = LMgr.TN(own ? DONE_IN : FULL_IN);
    this.showButtons(unit, own !== null);
    this.count();
  }

  private showButtons(unit: WorldMapUnitData, digs: boolean): void {
    // A player outside any alliance has id 0, which would equal the 0 of an object nobody holds;
    // the first half rules that out.
    const isOurs = unit.gangId > 0 && unit.gangId === App.P.getGangId();
    this.view.comInfo.ActModel.isOn = !isOurs;
    if (!isOurs) {
      this.showActions();
      return;
    }
    const needed = [
      checks.isFirst(MarchType.GangIron, ALREADY_THERE),
      ...[checks.hasTroops, checks.hasSlot, checks.mayFight],
    ];
    this.showActions(
      [BLUE, DETAILS, this.opens('UnionMineInfoWnd', [this.unitId], true)],
      digs
        ? [RED, RECALL, () => this.recall(unit)]
        : [YELLOW, GATHER, () => march(unit, needed, () => this.plan(Kind.TYPE_19_WorldGangIron))],
    );
  }

  private count(): void {
    this.view.comInfo.txtRefreshTime.text = CGame.time.formatSec(CGame.time.getLastSec(this.endsAt));
  }
}
