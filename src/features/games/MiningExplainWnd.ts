// How likely each find of the mine is.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { type UI_ChanceCell, UI_MiningExplainWnd } from '#ui/bindings/MiningRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Fills a list once, on opening, with names and their shares, which listCell reads out of the text
 * that the Rule table's CHANCES row points to.
 */
const CHANCES = 10004;

type Chance = readonly [name: string, share: string | number];

class ChanceCell extends UIComponent<UI_ChanceCell> {
  show([name, share]: Chance, row: number): void {
    this.view.nameLabel.text = name;
    this.view.numLabel.text = share;
    // Rows count from 0, so the first, third and fifth have the background and those between them
    // don't.
    this.view.cellBg.visible = row % 2 === 0;
  }
}

export class MiningExplainWnd extends UIWindow<UI_MiningExplainWnd> {
  static {
    this.register(UI_MiningExplainWnd, { title: 50006, closedBy: ['bgMask'] });
  }

  override onInit(): void {
    const { numList } = this.view;
    numList.setVirtual();
    const rule = csvMgr.getDataById('Rule', CHANCES);
    // rowsOf returns the function that fills the list; it is called at once and not kept, as the
    // rows don't change afterwards.
    this.rowsOf(numList, ChanceCell, (cell, chance: Chance, row) => cell.show(chance, row))(
      listCell<Chance>(rule && LMgr.TC(rule.Value)),
    );
  }
}
