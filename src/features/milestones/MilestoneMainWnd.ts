// The goals that all players of a world reach together, one after the other.
import { e } from '#types/events';
import { UI_MilestoneMainWnd } from '#ui/bindings/MilestoneRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { MilestoneMainCell } from './MilestoneMainCell';

/**
 * Hosts the one cell that does all the drawing: it creates and owns the cell, plays the movement
 * once and redraws on e69001. It holds no goal data itself, and its close button sits inside the
 * cell's view.
 */
export class MilestoneMainWnd extends UIWindow<UI_MilestoneMainWnd> {
  static {
    this.register(UI_MilestoneMainWnd);
  }

  private cell!: MilestoneMainCell;

  override onInit(): void {
    const { milestoneMainCell, playMove } = this.view;
    this.cell = this.own(MilestoneMainCell.on(milestoneMainCell));
    playMove.play();
  }

  protected override regEvent(): void {
    this.listen(e.e69001, () => this.cell.draw());
    this.view.milestoneMainCell.closeBtn.onClick(this.hiddenSelf, this);
  }
}
