// Rows of lists that show a text or two.
import { register } from '#core/registry';
import type { UI_EmperorGiftRecordCell, UI_TitleLabel_2 } from '#ui/bindings/CommonRes';
import type { UI_InteriorRecordCell } from '#ui/bindings/EmperorCityRes';
import { UIComponent } from '#ui/framework/UIComponent';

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
