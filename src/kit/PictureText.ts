// Numbers and signs in a font of pictures.
import { BitmapText, resources, TextField } from '#engine/index';
import type { TextDescription } from './description';
import { TextView } from './TextView';

/**
 * Without a font there is nothing to look up, so undefined gives false before the resources are
 * asked.
 */
export const isPictureFont = (font: string | undefined): boolean => font !== undefined && resources.has(font);

export class PictureText extends TextView {
  declare readonly displayObject: BitmapText;

  constructor(text: TextDescription = {}) {
    // The base class gets an empty font and no automatic sizing, whatever the description says.
    // The accessors below write to the BitmapText, which is there only once super has returned, so
    // font and both alignments are set after it.
    super({ ...text, font: '', autoSize: 'none' }, new TextField(), new BitmapText());
    this.font = text.font ?? '';
    this.align = text.align ?? 'left';
    this.verticalAlign = text.verticalAlign ?? 'top';
  }

  override get text(): string {
    return this.displayObject.text;
  }
  override set text(text: string | number) {
    // Null and undefined become an empty text, while the number 0 is kept and shows as "0".
    this.displayObject.text = String(text ?? '');
  }
  override get font(): string {
    return this.displayObject.font;
  }
  override set font(key: string) {
    this.displayObject.font = key;
  }
  override get align(): 'left' | 'center' | 'right' {
    return this.displayObject.align;
  }
  override set align(align: 'left' | 'center' | 'right') {
    this.displayObject.align = align;
  }
  override get verticalAlign(): 'top' | 'middle' | 'bottom' {
    return this.displayObject.verticalAlign;
  }
  override set verticalAlign(align: 'top' | 'middle' | 'bottom') {
    this.displayObject.verticalAlign = align;
  }
  override get textWidth(): number {
    // Width and height are those of the drawn signs as BitmapText reports them, not the size of
    // this object's box.
    return this.displayObject.textWidth;
  }
  override get textHeight(): number {
    return this.displayObject.textHeight;
  }
}
