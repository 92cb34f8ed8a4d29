// A text of a package. Its size is right in the same call that sets the text.
import { type DisplayObject, isLight, type Line, TextField } from '#engine/index';
import type { TextDescription } from './description';
import { KitObject } from './KitObject';
import { ownersOf } from './touched';

type AutoSize = NonNullable<TextDescription['autoSize']>;
type Align = 'left' | 'center' | 'right';
type VerticalAlign = 'top' | 'middle' | 'bottom';

/** Smaller text can't be read; of a number one sees at least how long it is. */
const SMALLEST = 18;
const SMALLEST_NUMBER = 14;
/** How far letters stand out below their line, as a share of their size. */
const TAILS = 0.4;
/** Also "1.2M/10". */
const NUMBER = /^[x×+-]?[\d\s.,:/%]+\p{L}?(\/[\d.,]+\p{L}?)?$/u;

export class TextView extends KitObject {
  protected readonly field: TextField;
  private sizing: AutoSize;
  /** The size that was asked for; shrinking text may be drawn smaller. */
  private wanted: number;
  private isHeard = false;

  constructor(text: TextDescription = {}, field = new TextField(), display: DisplayObject = field) {
    super(display);
    this.field = field;
    this.wanted = text.size ?? 24;
    this.sizing = text.autoSize ?? 'none';
    field.size = this.wanted;
    field.color = text.color ?? 0xffffff;
    field.onPaper = !isLight(field.color);
    field.bold = text.bold ?? false;
    field.stroke = text.stroke ?? 0;
    field.strokeColor = text.strokeColor ?? 0;
    field.lineSpacing = text.lineSpacing ?? 0;
    field.align = text.align ?? 'left';
    field.verticalAlign = text.verticalAlign ?? 'top';
    field.markup = text.markup ?? false;
    if (text.font) field.font = text.font;
    if (text.anyGround) display.on('addedToStage', () => this.suitGround(text.stroke ?? 0));
  }

  private suitGround(outline: number): void {
    const grounds = ownersOf(this.displayObject).map((owner) => ('liesOn' in owner ? owner.liesOn : null));
    const isOnPaper = grounds.find((ground) => ground !== null) === 'paper';
    this.field.onPaper = isOnPaper;
    this.field.stroke = isOnPaper ? 0 : outline;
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
  /** Width of the outline. */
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
    this.field.resetSize();
    this.fitDisplay();
    this.fit();
  }

  get textWidth(): number {
    return this.field.textWidth;
  }
  get textHeight(): number {
    return this.field.textHeight;
  }
  /** Down to the tails of the last line's letters, which are long in Arabic. */
  get writtenHeight(): number {
    return this.field.textHeight + TAILS * this.field.size;
  }
  get numLines(): number {
    return this.field.numLines;
  }
  get lines(): readonly Line[] {
    return this.field.lines;
  }

  /** Texts that size themselves take only the width, or nothing. */
  override setSize(width: number, height: number): void {
    const { field, sizing } = this;
    if (sizing === 'height') field.width = width;
    if (sizing === 'both') super.setSize(field.textWidth, field.textHeight);
    else super.setSize(width, sizing === 'height' ? field.textHeight : height);
    if (this.isShrinking) this.shrink();
  }

  private get isShrinking(): boolean {
    return this.sizing === 'shrink';
  }

  private fit(): void {
    if (this.isShrinking) this.shrink();
    else if (this.sizing !== 'none') this.setSize(this.width, this.height);
    this.parent?.closeRanks();
  }

  protected override fitDisplay(): void {
    if (this.sizing === 'both') return;
    this.displayObject.width = this.width;
    if (this.sizing !== 'height') this.displayObject.height = this.height;
  }

  /**
   * Long texts wrap as far as their place allows, then get smaller. What can't be read any smaller ends with "…", but
   * for numbers: half a number would lie.
   */
  private shrink(): void {
    const { field, wanted } = this;
    field.cuts = false;
    field.size = wanted;
    if (this.width <= 0 || this.fits()) return;
    let fitting = Math.min(wanted, NUMBER.test(field.text) ? SMALLEST_NUMBER : SMALLEST);
    field.size = fitting;
    field.cuts = !this.fits();
    if (field.cuts) return;
    for (let tooLarge = wanted; tooLarge - fitting > 1; ) {
      const size = Math.floor((fitting + tooLarge) / 2);
      field.size = size;
      if (this.fits()) fitting = size;
      else tooLarge = size;
    }
    field.size = fitting;
  }

  private fits(): boolean {
    const { lines, textHeight } = this.field;
    return textHeight <= this.height && !lines.some((line) => line.splitsWord);
  }

  /** A text lets touches through unless someone wants to hear of them. */
  protected override beTouchable(): void {
    this.isHeard = true;
    this.updateTouch();
  }

  protected override takeTouches(takes: boolean): void {
    super.takeTouches(takes && this.isHeard);
  }
}
