// Who digs at a treasure, how far they are, and room for more.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { DateUtils } from '#core/time/DateUtils';
import { contentOf } from '#data/items/contentOf';
import { tell } from '#data/tell';
import { chestsOf, type Dig, digAt, renewed, rowOf } from '#data/treasures/treasure';
import { checks, march } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { worldObjects } from '#map/data/worldObjects';
import { ArrowType, MarchType, type TreasureData } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_TeamTreasureMiningInfoWnd } from '#ui/bindings/TeamTreasureRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { Preview } from '#ui/common/dialogs/awardPreviews';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { type DigRow, Fold, ROW_HEIGHT, TeamTreasureMiningInfoCell } from './TeamTreasureMiningInfoCell';

/**
 * Shows the progress of a dig with a row for each digger and lets the player send troops there.
 * onInit needs the map unit, the treasure and its table row, and closes the window if one is
 * missing. refresh then works out the dig from the newest record and the marches standing on the
 * tile, and hands it on to the bar, the countdown and the rows. Between refreshes, count alone
 * keeps the remaining time up to date from the stored end.
 */
const WHO_DIGS = 53131;
const MORE_IS_BETTER = 53132;
const LEFT = 53102;
const CHEST = 53133;
const SPOILS = 53134;
const ENDS_IN = 53135;
const TROOPS = 53136;
const GONE = 53139;
const DUG = 3;
const BACKDROP = 'teamTreasureBg_3_png';
const NIGHT = 'SN_blackBg_png';

const gold = (text: string): string => `[color=#FCE66D]${text}[/color]`;

export class TeamTreasureMiningInfoWnd extends UIWindow<UI_TeamTreasureMiningInfoWnd> {
  static {
    this.register(UI_TeamTreasureMiningInfoWnd, { coversMap: true });
  }

  private unitId = '';
  private treasure: TreasureData | undefined;
  /**
   * When the dig ends, as digAt last worked it out; 0 or less leaves the countdown blank.
   */
  private ends = 0;
  private bar!: ComProgressbar;
  private rows: DigRow[] = [];
  private showRows!: ShowRows<DigRow>;

  override onInit(unitId: string): void {
    const { view } = this;
    this.unitId = unitId;
    this.treasure = App.F.getTeamTreasureListData()[unitId];
    const { unit, treasure } = this;
    const row = treasure && rowOf(treasure);
    if (!unit || !treasure || !row) {
      this.hiddenSelf();
      return;
    }
    this.frame.setTitle(CMapData.it().getCfgTypeName(unit.type, unit.cfgID));
    this.frame.setExtendBackground(NIGHT);
    this.frame.setExtendBackgroundVisible(true);
    this.captions({ desStr: WHO_DIGS, desStr_2: MORE_IS_BETTER });
    view.jinduStr.text = LMgr.Targs(LEFT, '');
    view.loadBg.url = BACKDROP;
    view.loadIcon.url = CMapData.it().getResURL(unit.type, unit.cfgID);
    // The third chest, at index 2, is the one for digging; its name is asked for by DUG, which
    // counts from 1, and its image by the index.
    const [, , chest] = chestsOf(row);
    const kind = Global.it().getTeamTreaseTypeLabel(row.Type);
    view.boxBtn.title = LMgr.Targs(CHEST, Global.it().getTeamTreaseBoxName(DUG), kind);
    view.boxBtn.loadIcon.url = 'teamTreasureBox_2_png';
    view.boxBtn.onClick(
      () => CGame.ui.showPanel('ComCheckAwardWnd', contentOf(chest), LMgr.TN(SPOILS), Preview.Plain),
      this,
    );
    this.bar = this.own(ComProgressbar.on(view.progressbar));
    this.showRows = this.rowsOf(view.list, TeamTreasureMiningInfoCell, (cell, row, index) => {
      cell.viewName = `digger_${index}`;
      cell.show(row, { fold: () => this.fold(index), join: () => this.join() });
    });
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.count);
    this.listen(e.e64000, this.refresh);
    this.listen(e.e20038, this.refresh);
    // A change on some tile. If the unit is gone the window closes, whichever tile it was;
    // otherwise only a change on the unit's own tile matters.
    this.listen(e.e20049, (x, y) => {
      const { unit } = this;
      if (!unit) this.hiddenSelf();
      else if (unit.xTile === x && unit.yTile === y) this.refresh();
    });
  }

  /**
   * Looked up each time and never stored, so that a unit that has left the map is noticed.
   */
  private get unit(): WorldMapUnitData | null {
    return worldObjects.getWorldUnitByID(this.unitId);
  }

  private refresh(): void {
    const { unit, view } = this;
    if (!unit || !this.treasure) return;
    this.treasure = renewed(this.treasure);
    // Only treasure marches that have stopped on this tile are taken; their ids tell digAt who is
    // there.
    const marches = CMapData.it().getMarchByPosAllData(
      ...([unit.xTile, unit.yTile, MarchType.Treasure, ArrowType.Stop] as const),
    );
    const dig = digAt(this.treasure, CGame.time.serverTime, new Set(marches.map(({ objID }) => objID)));
    this.ends = dig.ends;
    this.bar.max = this.treasure.Wa;
    // The amount left may fall below zero, and the bar then stands at 0.
    this.bar.value = Math.max(0, dig.left);
    this.bar.label = `${dig.percent}%`;
    const { Arms, MaxArms } = this.treasure;
    view.saveArmsStr.text = `${LMgr.TN(TROOPS)}\n${gold(`${Arms}/${MaxArms}`)}`;
    // Needs the new value of ends, so it comes after digAt.
    this.count();
    // New rows begin folded, so a refresh folds up whatever was open.
    this.rows = this.rowsFor(dig);
    this.showRows(this.rows);
  }

  /** There is always a place to join. */
  private rowsFor({ diggers }: Dig): DigRow[] {
    // Reckoned with folded rows. In a list 740 high there's room for 5: two diggers leave 3 free
    // places, while seven would give -2 and so get 1.
    const inView = Math.floor(this.view.list.height / ROW_HEIGHT);
    const free = Math.max(1, inView - diggers.length);
    return [
      ...diggers.map((digger): DigRow => ({ digger, fold: Fold.Folded })),
      ...Array.from({ length: free }, (): DigRow => ({ digger: null, fold: Fold.Free })),
    ];
  }

  private count(): void {
    const isDug = this.ends > 0;
    this.view.hasTimeStr.text = isDug
      ? `${LMgr.TN(ENDS_IN)}\n${gold(DateUtils.countTimeAc(this.ends).sortTimeStr)}`
      : '';
  }

  /**
   * The row is changed in place and all rows are drawn again. Several can be open at once, because
   * the others aren't touched.
   */
  private fold(index: number): void {
    const row = this.rows[index];
    if (row) row.fold = row.fold === Fold.Folded ? Fold.Open : Fold.Folded;
    this.showRows(this.rows);
  }

  private join(): void {
    const { unit } = this;
    if (!unit || !this.treasure) return;
    // The end itself is already too late: with ETime 500, joining works at 499 and not at 500.
    if (this.treasure.ETime <= CGame.time.serverTime) tell(GONE);
    else
      march(unit, [checks.hasTroops, checks.hasSlot, checks.mayFight], () => {
        // Handed to march along with the three checks, so the window stays open unless this step
        // is reached.
        CGame.ui.showPanel('FightNewPlanWnd', Kind.TYPE_27_TeamTreasure, this.unitId);
        this.hiddenSelf();
      });
  }
}
