// What would make the player stronger, and the way to each. Before a battle against a stronger enemy it warns him.
import { App } from '#core/hub/App';
import { CANCEL, GO, OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { NewJumpData } from '#data/jumps/NewJumpData';
import { type HelpCellType, HelpForm } from '#types/cdef/screens';
import { e } from '#types/events';
import { type UI_HelpCell, UI_HelpWnd } from '#ui/bindings/HelpRes';
import { ComText } from '#ui/common/controls/ComText';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { helpState } from './helpKinds';

/**
 * Lists ways to grow stronger, each with a lock, a status and a jump, and can double as a warning
 * before a battle. The form given to onInit decides which: only the warning form keeps the text
 * and the callback. Rows are sorted once on opening, while each cell renews its own lock and
 * status on e99999.
 */
const STRONGER_BY = 54313;
const TO_BATTLE = 20916;

interface Warning {
  desStr: string;
  /** Goes on to the battle, and closes the window. */
  callback(): void;
}

/**
 * The row's Id is itself the kind, so the table's ids and HelpCellType have to agree.
 */
const kindOf = ({ Id }: Row<'helpConfig'>): HelpCellType => Id;

/** Those that the player can use stand first. */
function sortedRows(): Row<'helpConfig'>[] {
  const all = csvMgr.getCsvDataArray('helpConfig') ?? [];
  // Sorts a copy, since sort works in place and would reorder the array that the table manager
  // handed out.
  const rows = [...all].sort((a, b) => a.SortId - b.SortId);
  const usable = rows.filter((row) => App.U.CheckHelpFunOpen(kindOf(row)));
  // Both halves keep their order by SortId: if the second of three rows is not usable, the result
  // is first, third, second.
  return [...usable, ...rows.filter((row) => !usable.includes(row))];
}

export class HelpWnd extends UIWindow<UI_HelpWnd> {
  static {
    this.register(UI_HelpWnd, { title: 23504, closedBy: ['cancelBtn'], is: ['question'] });
  }

  private warning: Warning | null = null;

  override onInit(form = HelpForm.List, warning: Warning | null = null): void {
    const { view } = this;
    const warns = form === HelpForm.Warning;
    // In the list form a warning is dropped even when one was passed, so the battle button has no
    // callback to run.
    this.warning = warns ? warning : null;
    this.captions({
      desStr: STRONGER_BY,
      cancelBtn: warns ? CANCEL : OK,
      goFightBtn: this.warning ? TO_BATTLE : OK,
    });
    view.desStr_2.text = this.warning?.desStr ?? '';
    view.uiType.isOn = warns;
    view.lstCells.setVirtual();
    this.rowsOf(view.lstCells, HelpListCell)(sortedRows());
  }

  protected override regEvent(): void {
    this.view.goFightBtn.onClick(() => this.warning?.callback(), this);
  }
}

const TEXT_SIZE = 24;

class HelpListCell extends UIComponent<UI_HelpCell> {
  private text!: ComText;
  private row: Row<'helpConfig'> | null = null;

  override onInit(): void {
    this.text = this.own(ComText.on(this.view.comText));
    this.text.setTextFontSize(TEXT_SIZE, true);
    this.captions({ btnJump: GO });
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.count);
    this.view.btnJump.onClick(this.go, this);
  }

  setData(row: Row<'helpConfig'>): void {
    const { imgLoader, btnJump, txtDesc } = this.view;
    this.row = row;
    this.text.setTextStr(LMgr.TC(row.Content));
    imgLoader.url = row.Image;
    // A row without a jump has no button at all; a locked one keeps it, but gray.
    btnJump.visible = row.JumpId > 0;
    txtDesc.text = LMgr.TC(row.UnlockDesc);
    this.count();
  }

  private count(): void {
    // The event can come before setData has given the cell a row.
    if (!this.row) return;
    const { isLocked, status } = helpState(kindOf(this.row));
    // The gray state is more than looks: go reads it to refuse the jump of a locked row.
    this.view.IsLocked.isOn = this.view.btnJump.grayed = isLocked;
    this.view.txtTimes.text = status;
  }

  private go(): void {
    if (this.row && !this.view.btnJump.grayed) NewJumpData.jumpByID(this.row.JumpId);
  }
}
