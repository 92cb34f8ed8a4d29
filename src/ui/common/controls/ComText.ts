// A long text that may be tapped.
import { register } from '#core/registry';
import type { UI_ComText } from '#ui/bindings/CommonRes';
import { Tappable } from './Tappable';

/**
 * Hands text, colour, size and spacing to one text field of the view; taps are left to the base
 * class.
 */
export class ComText extends Tappable<UI_ComText> {
  static {
    register('ComText', this);
  }

  setTextStr(text = ''): void {
    this.view.desStr.text = text;
  }

  /** Pixels between lines. */
  setLeading(pixels: number): void {
    this.view.desStr.lineSpacing = pixels;
  }

  /**
   * Both are written on each call, so leaving out `bold` turns it off again.
   */
  setTextFontSize(size = 26, bold = false): void {
    this.view.desStr.size = size;
    this.view.desStr.bold = bold;
  }

  setColor(color: number): void {
    this.view.desStr.color = color;
  }
}
