// Whom the troops hunt by themselves: an enemy of a level that the player has beaten already.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { AutoBattData } from '#data/battle/AutoBattData';
import { EmperorData } from '#data/emperor/EmperorData';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { ItemUseExtendType } from '#types/cdef/items';
import { e } from '#types/events';
import { UI_WorldMonsterSelectPanel } from '#ui/bindings/SceneRes';
import { CommonGroupSlider } from '#ui/common/controls/CommonGroupSlider';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { codeOfMonster } from './quarries';
import { WorldSearchCell } from './WorldSearchCell';

/**
 * Lets the player choose a type of monster from a list and a level on a slider, and shows what an
 * attack on it costs. Type and level together find one row of WorldMapMonster, which gives both
 * the cost and the id that is taken in the end. Each change of either one runs `showCost`. The
 * mode given to onInit decides whether the id goes to the server at once or is stored before the
 * planning window opens.
 */
const POINTS = 23204;
const COST = 23205;
const OK = 23203;
const UP_TO = 51805;

export const enum MonsterSelect {
  /** The hunt runs: only whom it hunts changes. */
  CHANGE = 0,
  /** The troops are chosen next. */
  OPEN = 1,
}

export class WorldMonsterSelectPanel extends UIWindow<UI_WorldMonsterSelectPanel> {
  static {
    this.register(UI_WorldMonsterSelectPanel, { title: 21239, closedBy: ['bgMask'] });
  }

  private mode = MonsterSelect.OPEN;
  private level!: CommonGroupSlider;
  private types: readonly number[] = [];
  private showTypes!: ShowRows<number>;
  /**
   * The type in the list; the level is kept by the slider alone.
   */
  private chosen = 0;

  override onInit(mode = MonsterSelect.OPEN): void {
    const { view } = this;
    this.mode = mode;
    this.captions({ txtInfo_1: POINTS, txtInfo_2: COST, btnOK: OK });
    // Slider and rows must exist before showTarget, which sets the slider's range and draws the
    // rows.
    this.level = this.own(CommonGroupSlider.on(view.sliderCount));
    this.level.setChangeFunction(this.showCost, this);
    this.showTypes = this.rowsOf(view.lstItems, WorldSearchCell, (cell, type) => {
      cell.show(codeOfMonster(type), type === this.chosen);
    });
    this.showTarget();
    this.showPoints();
  }

  protected override regEvent(): void {
    const { lstItems, btnAdd, btnOK } = this.view;
    // A row without a type chooses 0.
    lstItems.onRowClick((_, index) => this.choose(this.types[index] ?? 0), this);
    btnAdd.onClick(
      () => CGame.ui.showPanel('CommonItemUseExtendPanel', ItemUseExtendType.AUTO_BATTLE_MONSTER),
      this,
    );
    btnOK.onClick(this.take, this);
    // The points can change while the window is open, for example after buying more with btnAdd.
    this.listen(e.e63006, this.showPoints);
  }

  private showTarget(): void {
    const { searchData } = CMapData.it();
    const target = csvMgr.getDataById('WorldMapMonster', AutoBattData.it().getAutoBattleMonsterID());
    // At least 1, so that the range below is never empty, even for one who has beaten nobody.
    const highest = Math.max(1, searchData.maxBattleMonsterLev);
    // The present target's level comes first, then the saved one; a 0 falls through to the
    // highest. Without a target, with 0 saved and 12 beaten, the slider starts at 12.
    const level = (target?.Level ?? searchData.saveMonsterLev) || highest;
    this.types = Global.it().getWorldSearchMonsterTypes();
    // Must come before `choose`, whose cost depends on the slider's level.
    this.level.setRange(1, highest, level);
    this.view.txtMaxTip.text = LMgr.Targs(UP_TO, highest);
    this.choose(target?.Type ?? this.types[0] ?? 0);
  }

  private choose(type: number): void {
    this.chosen = type;
    // Redraws the rows, so that the mark moves from the old type to the new one.
    this.showTypes(this.types);
    this.showCost();
  }

  /**
   * Found anew at each reading, so it fits the current type and level; null where the table has no
   * such pair.
   */
  private get row(): Row<'WorldMapMonster'> | null {
    return csvMgr.getDataBy('WorldMapMonster', { Type: this.chosen, Level: this.level.value });
  }

  private showCost(): void {
    const { row } = this;
    if (row) this.view.txtUse.text = row.Sweep;
  }

  private showPoints(): void {
    this.view.txtLast.text = App.P.getSweep();
  }

  private take(): void {
    const id = this.row?.Id ?? 0;
    // Without a row there is no target to take, and the window stays open.
    if (id === 0) return;
    if (this.mode === MonsterSelect.CHANGE) MapMgr.it().sendMonsterAutoBattleChangeTarget(id);
    else if (EmperorData.it().isFightState(true)) {
      AutoBattData.it().updateMonsterTargetID(id);
      CGame.ui.showPanel(
        'FightNewPlanWnd',
        ConstFightOpenType.TYPE_37_AutoBattleMonsterSet,
        MonsterSelect.OPEN,
      );
    }
    this.hiddenSelf();
  }
}
