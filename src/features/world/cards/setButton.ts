// Colour and title of a button on a card of the world map.
import { LMgr } from '#core/language/LMgr';
import type { ButtonColor } from '#types/cdef/index';
import type { UI_ButtonSmall } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';

export function setButton(button: UI_ButtonSmall, color: ButtonColor, title: TextKey): void {
  button.ButtonColor.selectedIndex = color;
  button.title = LMgr.TN(title);
}
