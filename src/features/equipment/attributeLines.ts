// Lines that tell an attribute of a piece, in the looks of the windows that show them.
import { register } from '#core/registry';
import type { EquipAttr, EquipData } from '#protocol/index';
import type { UI_EquipAttribLine as UI_CommonLine } from '#ui/bindings/CommonRes';
import type { UI_EquipAttribLine, UI_EquipAttribSmallLine } from '#ui/bindings/EquipRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIComponent } from '#ui/framework/UIComponent';
import { attributesOf, type Bonuses, textsOf } from './worth';

const OF_STONES = 21533;

/** What stands above the lines of a piece's stones, if it has any. */
export const stonesTitle = (piece: EquipData | null | undefined): TextKey | 0 =>
  attributesOf(piece?.As).length > 0 ? OF_STONES : 0;

interface Line {
  isVisible: boolean;
  setData(attribute: EquipAttr, bonus: number): void;
}

/** As many of the piece's attributes as there are lines; the others are hidden. */
export function showAttributes(
  piece: EquipData | null | undefined,
  own: readonly Line[],
  further: readonly Line[],
  bonuses: Bonuses = { own: 0, further: 0 },
): void {
  for (const [lines, list, bonus] of [
    [own, piece?.AId, bonuses.own],
    [further, piece?.As, bonuses.further],
  ] as const) {
    const attributes = attributesOf(list);
    for (const [i, line] of lines.entries()) {
      const attribute = attributes[i];
      line.isVisible = attribute !== undefined;
      if (attribute) line.setData(attribute, bonus);
    }
  }
}

export class EquipAttribLine extends UIComponent<UI_EquipAttribLine> {
  static {
    register('EquipAttribLine', this);
  }

  setData(attribute: EquipAttr, bonus = 0): void {
    const texts = textsOf(attribute, bonus);
    if (!texts) return;
    const { view } = this;
    view.Quality.selectedIndex = texts.quality;
    view.txtName.text = texts.name;
    view.txtValue.text = texts.value;
    view.txtExtend.text = texts.extension;
  }
}

export class EquipAttribSmallLine extends UIComponent<UI_EquipAttribSmallLine> {
  static {
    register('EquipAttribSmallLine', this);
  }

  set isShowIcon(shown: boolean) {
    this.view.ShowIcon.isOn = shown;
  }

  setData(attribute: EquipAttr, bonus = 0): void {
    const texts = textsOf(attribute, bonus);
    if (!texts) return;
    this.view.Quality.selectedIndex = texts.quality;
    // The value first: long names may be cut. Stones stand below a title of their own.
    this.view.txtInfo.text = `${texts.value} ${texts.short}`;
  }

  setText(text: string): void {
    this.view.txtInfo.text = text;
  }
}

export class ComEquipAttribLine extends UIComponent<UI_CommonLine> {
  static {
    register('ComEquipAttribLine', this);
  }

  setData(attribute: EquipAttr, bonus = 0): void {
    const texts = textsOf(attribute, bonus);
    if (!texts) return;
    const { view } = this;
    view.Quality.selectedIndex = texts.quality;
    view.UseSlot.isOn = texts.extension !== '';
    view.txtName.text = texts.name;
    view.txtValue.text = texts.value;
    view.txtExtend.text = texts.extension;
  }
}
