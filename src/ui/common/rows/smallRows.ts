// Plain rows: a text, a bar with a button, and a clock of single digits.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import type { Row } from '#core/tables/Tables';
import type { UI_ComDesCell, UI_ComOneTimeCell, UI_ComResLine, UI_ComTimeCell } from '#ui/bindings/CommonRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { ComText } from '#ui/common/controls/ComText';
import { Tappable } from '#ui/common/controls/Tappable';
import { UIComponent } from '#ui/framework/UIComponent';

export class ComDesCell extends Tappable<UI_ComDesCell> {
  static {
    register('ComDesCell', this);
  }

  /**
   * The text is set only here, at the start; the class has no method to change it later.
   */
  override onInit(text = ''): void {
    this.own(ComText.on(this.view.comText)).setTextStr(text);
  }
}

export interface ResourceLine {
  btnName: string;
  barValue: number;
  barMaxValue: number;
  progressDes: string;
  /** 0 shows the resource, 1 a picture. */
  resmodelIndex: 0 | 1;
  /**
   * Read only on page 0.
   */
  resCfg?: Row<'Item'>;
  /**
   * Read only on page 1, where leaving it out empties the picture.
   */
  loadIcon?: string;
}

export class ComResLine extends Tappable<UI_ComResLine> {
  static {
    register('ComResLine', this);
  }

  private bar!: ComProgressbar;

  override onInit(): void {
    this.bar = this.own(ComProgressbar.on(this.view.bar));
  }

  /** Only the button calls back. */
  protected override regEvent(): void {
    this.view.btnJump.onClick(this.tapped, this);
  }

  upData({
    btnName,
    barValue,
    barMaxValue,
    progressDes,
    resmodelIndex,
    resCfg,
    loadIcon = '',
  }: ResourceLine): void {
    const { btnJump, ResModel, iconCost, imgLoader } = this.view;
    btnJump.title = btnName;
    // The maximum goes first, so the new value is never set against the maximum of the line shown
    // before.
    this.bar.max = barMaxValue;
    this.bar.value = barValue;
    this.bar.label = progressDes;
    ResModel.selectedIndex = resmodelIndex;
    // Only the part that the chosen page shows is filled. On page 0 without a `resCfg`, `iconCost`
    // isn't touched and keeps what it had.
    if (resmodelIndex === 1) imgLoader.url = loadIcon;
    else if (resCfg) App.U.setCommonCostInfo(iconCost, resCfg.Id);
  }
}

export class ComOneTimeCell extends UIComponent<UI_ComOneTimeCell> {
  static {
    register('ComOneTimeCell', this);
  }

  /**
   * The default also covers undefined, which `ComTimeCell` passes for a place that its text
   * doesn't have.
   */
  setTimeStr(text = ''): void {
    this.view.timeStr.text = text;
  }
}

/** Hours, minutes and seconds, two digits each. */
export class ComTimeCell extends UIComponent<UI_ComTimeCell> {
  static {
    register('ComTimeCell', this);
  }

  /**
   * In the order of the text's characters, not always in that of the view's names: where
   * `App.isRTFModel` holds, the first is `oneTimeCell_5`.
   */
  private digits: readonly ComOneTimeCell[] = [];

  override onInit(): void {
    const { oneTimeCell_0, oneTimeCell_1, oneTimeCell_2, oneTimeCell_3, oneTimeCell_4, oneTimeCell_5 } =
      this.view;
    const cells = [oneTimeCell_0, oneTimeCell_1, oneTimeCell_2, oneTimeCell_3, oneTimeCell_4, oneTimeCell_5];
    // Numbers run to the right in every language.
    if (App.isRTFModel) cells.reverse();
    this.digits = cells.map((cell) => this.own(ComOneTimeCell.on(cell)));
    // Shows zero until somebody sets a time. It has to come after `digits` is filled, or there
    // would be no cell to write to.
    this.setTime(0);
  }

  /**
   * Shows one moment and doesn't count by itself; the caller has to call again for each new
   * second.
   */
  setTime(seconds: number): void {
    // The empty separator leaves bare digits, so each character fits one cell. 3725 seconds are 1
    // hour, 2 minutes and 5 seconds, to be read as 010205.
    const text = CGame.time.formatSec(seconds, false, '');
    // The cells set the number of steps: characters beyond the sixth aren't shown, and cells
    // beyond the end of a shorter text are emptied.
    for (const [place, digit] of this.digits.entries()) digit.setTimeStr(text[place]);
  }
}
