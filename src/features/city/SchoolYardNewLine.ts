// Four kinds of troops side by side.
import { register } from '#core/registry';
import type { UI_SchoolYardNewLine } from '#ui/bindings/SceneRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { SchoolYardNewCell, type Troops } from './SchoolYardNewCell';

/**
 * The panel cuts its troops into lines of this length. It has to agree with the number of cells
 * that onInit picks from the view.
 */
export const KINDS_PER_LINE = 4;

export class SchoolYardNewLine extends UIComponent<UI_SchoolYardNewLine> {
  static {
    register('SchoolYardNewLine', this);
  }

  private cells: readonly SchoolYardNewCell[] = [];

  override onInit(): void {
    const { cell_1, cell_2, cell_3, cell_4 } = this.view;
    this.cells = [cell_1, cell_2, cell_3, cell_4].map((cell) => this.own(SchoolYardNewCell.on(cell)));
  }

  setData(kinds: readonly Troops[]): void {
    // Goes through the cells and not the kinds, so a short last line hides what it doesn't fill.
    // Six kinds make lines of 4 and 2, and the second line hides two cells.
    for (const [place, cell] of this.cells.entries()) {
      const kind = kinds[place];
      cell.view.visible = kind !== undefined;
      if (kind) cell.setArmyInfo(kind);
    }
  }
}
