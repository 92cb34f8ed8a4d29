// Rows of lists that show a text or two.
import { register } from '#core/registry';
import type { UI_ArenaRecordCell } from '#ui/bindings/ArenaRes';
import type { UI_ConquerLineCell, UI_PartAttrCell } from '#ui/bindings/CollegeRes';
import type { UI_EmperorGiftRecordCell, UI_TitleLabel_2 } from '#ui/bindings/CommonRes';
import type { UI_InteriorRecordCell } from '#ui/bindings/EmperorCityRes';
import type { UI_PlotTaskAttrText } from '#ui/bindings/TaskRes';
import type { UI_RoomLine } from '#ui/bindings/TaxHallRes';
import type { UI_WeekDesCell } from '#ui/bindings/WelfareRes';
import { UIComponent } from '#ui/framework/UIComponent';

/** A fight in the arena's log. */
export class ArenaRecordCell extends UIComponent<UI_ArenaRecordCell> {
  static {
    register('ArenaRecordCell', this);
  }

  setDesStr(text = ''): void {
    this.view.desStr.text = text;
  }
}

/** A line between two buffs of the conquest. */
export class ConquerLineCell extends UIComponent<UI_ConquerLineCell> {
  static {
    register('ConquerLineCell', this);
  }

  setIsLock(page: number): void {
    this.view.isLock.selectedIndex = page;
  }
}

/** What an army part gives; state 0 is a part that is fitted, others stand for an empty place. */
export class PartAttrCell extends UIComponent<UI_PartAttrCell> {
  static {
    register('PartAttrCell', this);
  }

  upData({ des, state }: { des: string; state: number }): void {
    this.view.isData.selectedIndex = state === 0 ? 0 : 1;
    this.view.desStr_0.text = this.view.desStr_1.text = des;
  }
}

/** The two titles of a milestone. */
export class TitleLabel_2 extends UIComponent<UI_TitleLabel_2> {
  static {
    register('TitleLabel_2', this);
  }

  private static readonly OUTLINES = [0x176db4, 0xa72a09];

  setType(type: number): void {
    const [first = 0, other = 0] = TitleLabel_2.OUTLINES;
    this.view.Type.selectedIndex = type;
    this.view.desStr.strokeColor = type === 0 ? first : other;
  }

  setDesStr(text: string): void {
    this.view.desStr.text = text;
  }
}

/** What happened in the emperor's city, and when. */
export class InteriorRecordCell extends UIComponent<UI_InteriorRecordCell> {
  static {
    register('InteriorRecordCell', this);
  }

  upData({ timeStr, desStr }: { timeStr: string; desStr: string }): void {
    this.view.txtTime.text = timeStr;
    this.view.txtDesc.text = desStr;
  }
}

/** The same for gifts, and for famous cities. */
export class EmperorGiftRecordCell extends UIComponent<UI_EmperorGiftRecordCell> {
  static {
    register('EmperorGiftRecordCell', this);
  }

  setTimeStr(text = ''): void {
    this.view.timeDes.text = text;
  }

  setDesStr(text = ''): void {
    this.view.desStr.text = text;
  }
}

/** A bonus of a plot chapter, of this one or the next. */
export class PlotTaskAttrText extends UIComponent<UI_PlotTaskAttrText> {
  static {
    register('PlotTaskAttrText', this);
  }

  setDes(text: string): void {
    this.view.desStr.text = text;
  }

  setIsNext(page: number): void {
    this.view.isNext.selectedIndex = page;
  }
}

/** Houses of one kind that pay taxes. */
export class RoomLine extends UIComponent<UI_RoomLine> {
  static {
    register('RoomLine', this);
  }

  setBuildName(name: string): void {
    this.view.txtName.text = name;
  }

  setBuildNum(count: string): void {
    this.view.txtCount.text = count;
  }
}

/** A privilege of a week card. */
export class WeekDesCell extends UIComponent<UI_WeekDesCell> {
  static {
    register('WeekDesCell', this);
  }

  upData({ desStr }: { desStr: string }): void {
    this.view.desStr.text = desStr;
  }
}
