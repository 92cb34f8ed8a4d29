// How likely each find of the mine is.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { type UI_ChanceCell, UI_MiningExplainWnd } from '#ui/bindings/MiningRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    MiningExplainWnd: MiningExplainWnd;
  }
}

const TITLE = 50006;
const CHANCES = 10004;

type Chance = readonly [name: string, share: string | number];

class ChanceCell extends UIComponent<UI_ChanceCell> {
  show([name, share]: Chance, row: number): void {
    this.view.nameLabel.text = name;
    this.view.numLabel.text = share;
    this.view.cellBg.visible = row % 2 === 0;
  }
}

export class MiningExplainWnd extends UIWindow<UI_MiningExplainWnd> {
  static {
    register('MiningExplainWnd', this);
  }

  constructor() {
    super(UI_MiningExplainWnd);
  }

  override onInit(): void {
    const { titleBg, numList } = this.view;
    this.own(CommonWindow.on(titleBg, LMgr.TN(TITLE), this));
    numList.setVirtual();
    const rule = csvMgr.getDataById('Rule', CHANCES);
    this.rowsOf(numList, ChanceCell, (cell, chance: Chance, row) => cell.show(chance, row))(
      listCell<Chance>(rule && LMgr.TC(rule.Value)),
    );
  }

  protected override regEvent(): void {
    this.view.bgMask.onClick(this.hiddenSelf, this);
  }
}
