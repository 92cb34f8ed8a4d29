// A text of a package. Its size is right in the same call that sets the text.
import { BitmapText, type DisplayObject, type Line, resources, TextField } from '#engine/index';
import type { TextDescription } from './description';
import { KitObject } from './KitObject';

type AutoSize = NonNullable<TextDescription['autoSize']>;
type Align = 'left' | 'center' | 'right';
type VerticalAlign = 'top' | 'middle' | 'bottom';

/** Shrinking stops here: smaller text can't be read. */
const SMALLEST = 14;

export class TextView extends KitObject {
  declare readonly displayObject: DisplayObject;
  protected readonly field: TextField;
  private sizing: AutoSize = 'both';
  /** The size that was asked for; shrinking text may be drawn smaller. */
  private wanted = 30;

  constructor(description: TextDescription = {}, field = new TextField(), display: DisplayObject = field) {
    super(display);
    this.field = field;
    const {
      size = 24,
      color = 0xffffff,
      bold = false,
      stroke = 0,
      strokeColor = 0,
      lineSpacing = 0,
    } = description;
    Object.assign(field, { size, color, bold, stroke, strokeColor, lineSpacing });
    field.align = description.align ?? 'left';
    field.verticalAlign = description.verticalAlign ?? 'top';
    field.markup = description.markup ?? false;
    if (description.font) field.font = description.font;
    this.wanted = size;
    this.sizing = description.autoSize ?? 'none';
  }

  get text(): string {
    return this.field.text;
  }

  set text(text: string | number) {
    this.field.text = String(text ?? '');
    this.fit();
  }

  get font(): string {
    return this.field.font;
  }
  set font(font: string) {
    this.field.font = font;
    this.fit();
  }
  get size(): number {
    return this.wanted;
  }
  set size(size: number) {
    this.wanted = size;
    this.field.size = size;
    this.fit();
  }
  get bold(): boolean {
    return this.field.bold;
  }
  set bold(bold: boolean) {
    this.field.bold = bold;
    this.fit();
  }
  get color(): number {
    return this.field.color;
  }
  set color(color: number) {
    this.field.color = color;
  }
  get stroke(): number {
    return this.field.stroke;
  }
  set stroke(width: number) {
    this.field.stroke = width;
  }
  get strokeColor(): number {
    return this.field.strokeColor;
  }
  set strokeColor(color: number) {
    this.field.strokeColor = color;
  }
  get lineSpacing(): number {
    return this.field.lineSpacing;
  }
  set lineSpacing(spacing: number) {
    this.field.lineSpacing = spacing;
    this.fit();
  }
  get align(): Align {
    return this.field.align;
  }
  set align(align: Align) {
    this.field.align = align;
  }
  get verticalAlign(): VerticalAlign {
    return this.field.verticalAlign;
  }
  set verticalAlign(align: VerticalAlign) {
    this.field.verticalAlign = align;
  }
  /** Off: tags show as they are written. */
  get markup(): boolean {
    return this.field.markup;
  }
  set markup(markup: boolean) {
    this.field.markup = markup;
    this.fit();
  }
  get autoSize(): AutoSize {
    return this.sizing;
  }
  set autoSize(sizing: AutoSize) {
    this.sizing = sizing;
    this.fit();
  }

  get textWidth(): number {
    return this.field.textWidth;
  }
  get textHeight(): number {
    return this.field.textHeight;
  }
  get numLines(): number {
    return this.field.numLines;
  }
  get lines(): readonly Line[] {
    return this.field.lines;
  }

  protected override onSized(): void {
    this.fit();
  }

  private fit(): void {
    const { field, sizing } = this;
    if (sizing === 'both') {
      field.resetSize();
      this.adoptSize(field.textWidth, field.textHeight);
      return;
    }
    field.width = this.width;
    if (sizing === 'height') {
      field.height = field.textHeight;
      this.adoptSize(this.width, field.textHeight);
      return;
    }
    field.height = this.height;
    if (sizing === 'shrink') this.shrink();
  }

  /** Long names in other languages get smaller instead of leaving their place. */
  private shrink(): void {
    const { field, wanted, width, height } = this;
    field.size = wanted;
    if (width <= 0) return;
    for (let size = wanted; size > SMALLEST && (field.numLines > 1 || field.textHeight > height); size -= 2) {
      field.size = size - 2;
    }
  }
}

export class RichText extends TextView {
  constructor(description: TextDescription = {}) {
    super({ ...description, markup: true });
    this.field.links = true;
    this.field.touchEnabled = true;
  }

  /** A tap on a link hands over its text and does nothing else. */
  onLink(fn: (text: string) => unknown, owner?: object): void {
    this.field.on('link', fn, owner);
  }

  offLink(fn: (text: string) => unknown, owner?: object): void {
    this.field.off('link', fn, owner);
  }
}

/** Numbers in a font of pictures. */
export class PictureText extends KitObject {
  declare readonly displayObject: BitmapText;

  constructor({ font = '', align = 'left' as Align, verticalAlign = 'top' as VerticalAlign }) {
    super(new BitmapText());
    Object.assign(this.displayObject, { font, align, verticalAlign });
  }

  get text(): string {
    return this.displayObject.text;
  }

  set text(text: string | number) {
    this.displayObject.text = String(text ?? '');
  }
}

export const isPictureFont = (font: string | undefined): boolean => font !== undefined && resources.has(font);
