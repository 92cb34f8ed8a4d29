// The alliance's mine: who digs there, and what each has so far.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { tell } from '#data/tell';
import { checks } from '#features/world/armies/marchChecks';
import { demolish } from '#features/world/cards/buildingActions';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { worldObjects } from '#map/data/worldObjects';
import { MapMgr } from '#map/messages/MapMgr';
import { ArrowType, MarchType } from '#protocol/index';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_UnionMineInfoWnd } from '#ui/bindings/UnionRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { UnionMineHeroCell } from './UnionMineHeroCell';

const RULE = 10058;
const GATHER = 54193;
const RECALL = 20638;
const ON_ITS_WAY = 54192;
const SPEED = 54199;
const ENDS = 54197;
const GATHERED = 54198;
const PER_SECOND = 21195;
const HOUR = 3600;

/**
 * refresh draws the mine and its diggers when the map's data changes, and tick rewrites the
 * numbers that move with time. Both look up the mine and the own march anew, so neither works on
 * an old object.
 */
export class UnionMineInfoWnd extends UIWindow<UI_UnionMineInfoWnd> {
  static {
    this.register(UI_UnionMineInfoWnd, { title: 54113, is: ['membersOnly'] });
  }

  private unitId = '';
  /**
   * The players whose cards are unfolded, by userID. Kept outside the cells so that it outlasts a
   * redraw of the list.
   */
  private readonly open = new Set<number>();
  private showDiggers!: ShowRows<WorldMarchData>;

  override onInit(unitId: string): void {
    const { view } = this;
    this.unitId = unitId;
    this.captions({ titleCell: 54196, delBtn: 54194, txtNone: 'alliance.nobodyDigs' });
    this.showDiggers = this.rowsOf(view.list, UnionMineHeroCell, (cell, march) =>
      cell.upData(march, this.open.has(march.userID), () => this.turn(march.userID)),
    );
    this.refresh();
  }

  protected override regEvent(): void {
    const { view } = this;
    this.listen(e.e99999, this.tick);
    this.listen(e.e20037, this.refresh);
    this.listen(e.e20038, this.refresh);
    // The mine itself may be gone after this event, and then there is nothing left to show.
    this.listen(e.e20049, () => (this.unit ? this.refresh() : this.hiddenSelf()));
    view.collectBtn.onClick(this.gather, this);
    // The window closes from the callback of demolish, not at the tap.
    view.delBtn.onClick(() => this.unit && demolish(this.unit, () => this.hiddenSelf()), this);
    view.btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULE), this);
  }

  private get unit(): WorldMapUnitData | null {
    return worldObjects.getWorldUnitByID(this.unitId);
  }

  /**
   * Only a march that has stopped at the mine counts as digging. One still under way gives null
   * here, and gather looks for it separately.
   */
  private get ownMarch(): WorldMarchData | null {
    const { unit } = this;
    return unit
      ? CMapData.it().getSelfMarchByPos(unit.xTile, unit.yTile, MarchType.GangIron, ArrowType.Stop)
      : null;
  }

  private refresh(): void {
    const { unit, view, ownMarch } = this;
    if (!unit) return;
    // The details are asked for here; until collectInfo is there, tick shows 0 for speed and
    // amount.
    if (ownMarch && !ownMarch.isFullInfo) MapMgr.it().sendQueryMarchInfo(ownMarch.objID);
    // The page and the title go by the own march together: with one there, the button recalls it,
    // otherwise it sends one.
    view.collectState.selectedIndex = ownMarch ? 0 : 1;
    view.collectBtn.title = LMgr.TN(ownMarch ? RECALL : GATHER);
    view.playerName.text = unit.gangId > 0 ? `[${unit.gangCode}] ${unit.gangName}` : '';
    view.loadIcon.url = CMapData.it().getResURL(unit.type, unit.cfgID);
    // Of the marches on this tile, only those that mine and have stopped are listed.
    const diggers = CMapData.it()
      .getMarchByPosAllData(unit.xTile, unit.yTile)
      .filter(({ type, IsStopModel }) => type === MarchType.GangIron && IsStopModel);
    view.hasAny.isOn = diggers.length > 0;
    this.showDiggers(diggers);
    // Fills in the times and amounts at once, which would otherwise wait for the next e99999.
    this.tick();
  }

  /** It grows by itself. */
  private tick(): void {
    const { unit, view, ownMarch } = this;
    if (!unit) return;
    const { time } = CGame;
    const lasts = csvMgr.getDataById('GangBuild', unit.cfgID)?.Time ?? 0;
    // Start plus duration: a Time of 1000 and 3600 from the table end at 4600. A missing part
    // counts as 0.
    const end = (unit.gangIronInfo?.Time ?? 0) + lasts;
    view.overTimeDest.text = LMgr.TN(ENDS) + time.formatSec(time.getLastSec(end));
    const { Speed = 0, Time = 0, Num = 0 } = ownMarch?.collectInfo ?? {};
    // Cut to two decimals for display only: 1.239 shows as 1.23, while the hourly figure below
    // uses the full speed and gives 4461.
    const perSecond = LMgr.Targs(PER_SECOND, Math.floor(Speed * 100) / 100);
    view.collectSpeed.text = `${LMgr.TN(SPEED)}${CMath.numToString(Math.ceil(Speed * HOUR))} (${perSecond})`;
    // What was counted at Time, plus what has come since. With Num 20, Time 1000 and Speed 0.5, a
    // server time of 1060 gives 50. Without an own march it is 0.
    const gathered = Math.floor((time.serverTime - Time) * Speed + Num);
    view.hasCollectValue.text = LMgr.TN(GATHERED) + CMath.numToString(gathered);
  }

  private turn(player: number): void {
    // delete returns true if the player was in the set, so one call both tests and folds;
    // otherwise the card is unfolded.
    if (!this.open.delete(player)) this.open.add(player);
    this.refresh();
  }

  private gather(): void {
    const { unit, ownMarch } = this;
    if (!unit) return;
    // Three cases in turn: a march that digs is called back, one on its way is only reported, and
    // otherwise a new one is planned, given troops and leave to fight.
    if (ownMarch) {
      MapMgr.it().sendWorldMatchReturn(ownMarch.objID, 0);
      this.hiddenSelf();
      // The mine's panel on the map is closed along with this window.
      CGame.ui.hidePanelByName('WorldGangMineInfoPanel');
    } else if (CMapData.it().getSelfMarchByPos(unit.xTile, unit.yTile, MarchType.GangIron)) tell(ON_ITS_WAY);
    else if (checks.hasTroops() && checks.mayFight()) {
      // The window closes only when planning really opens; if one of the checks fails, it stays.
      CGame.ui.showPanel('FightNewPlanWnd', ConstFightOpenType.TYPE_19_WorldGangIron, this.unitId);
      this.hiddenSelf();
    }
  }
}
