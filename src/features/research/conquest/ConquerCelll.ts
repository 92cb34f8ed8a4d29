// A tier of conquest: how far the player is, and the buffs that it opens. No table holds tiers yet.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type {
  UI_ConquerBuffCell,
  UI_ConquerBuffGroupCell,
  UI_ConquerCelll,
  UI_ConquerLineCell,
} from '#ui/bindings/CollegeRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Draws a tier as a progress bar above a list of buff groups, each with four buffs and a line for
 * every buff. Data runs downwards: the tier hands a group and its place to ConquerBuffGroupCell,
 * which locks its lines and shows or hides its buffs. The tier passes an empty list here, so no
 * group is drawn.
 */
const TIER = 'conquest.tier';
const BUFF = 'conquest.buff';
const HIGHEST = 'conquest.highest';
const POINTS = 52307;

/** Whether the way to each of four buffs is locked; null shows none. */
type BuffGroup = readonly boolean[] | null;

export class ConquerLineCell extends UIComponent<UI_ConquerLineCell> {
  static {
    register('ConquerLineCell', this);
  }

  setLocked(isLocked: boolean): void {
    this.view.isLock.isOn = isLocked;
  }
}

export class ConquerBuffCell extends UIComponent<UI_ConquerBuffCell> {
  /**
   * Does nothing until the cell's user puts a handler here.
   */
  onTap: () => void = () => {};

  protected override regEvent(): void {
    const { view } = this;
    view.buffName.text = LMgr.TN(BUFF);
    view.lvStr.text = LMgr.TN(HIGHEST);
    // The arrow looks up onTap at each tap, so a handler set after regEvent still works; passing
    // this.onTap itself would bind the empty one.
    view.onClick(() => this.onTap(), this);
  }
}

export class ConquerBuffGroupCell extends UIComponent<UI_ConquerBuffGroupCell> {
  private lines!: readonly ConquerLineCell[];
  private buffs!: readonly ConquerBuffCell[];

  override onInit(): void {
    const { view } = this;
    const { lineCell_0, lineCell_1, lineCell_2, lineCell_3 } = view;
    const { buffCell_0, buffCell_1, buffCell_2, buffCell_3 } = view;
    // Lines and buffs are paired by index in setData, so both arrays must keep the same order.
    this.lines = [lineCell_0, lineCell_1, lineCell_2, lineCell_3].map((line) =>
      this.own(ConquerLineCell.on(line)),
    );
    this.buffs = [buffCell_0, buffCell_1, buffCell_2, buffCell_3].map((buff) =>
      this.own(ConquerBuffCell.on(buff)),
    );
  }

  setData(group: BuffGroup, place: number): void {
    // Only the group at place 0 gets page 0; the later ones get page 1.
    this.view.isFirst.selectedIndex = place === 0 ? 0 : 1;
    for (const [i, { view }] of this.buffs.entries()) {
      view.visible = group !== null;
      // Null hides the four buffs and locks their lines. [false, true, true, true] opens only the
      // first line, and a group that is too short leaves the rest locked.
      this.lines[i]?.setLocked(group?.[i] ?? true);
    }
  }
}

export class ConquerCelll extends UIComponent<UI_ConquerCelll> {
  override onInit(): void {
    const { view } = this;
    const points = App.P.getVipExp();
    const needed = 0;
    view.nameStr.text = LMgr.TN(TIER);
    view.getBtn.ShowRedDot.isOn = false;
    this.own(ComProgressbar.on(view.progress)).label = LMgr.Targs(POINTS, points, needed);
    this.rowsOf(view.buffList, ConquerBuffGroupCell, (cell, group: BuffGroup, place) =>
      cell.setData(group, place),
    )([]);
  }
}
