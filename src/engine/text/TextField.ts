// A text with outline, colours and markup, measured at once and drawn when it is about to be seen.
import { Sprite as PixiSprite, Texture as PixiTexture } from 'pixi.js';
import { DisplayObject } from '../display/DisplayObject';
import { Rectangle } from '../display/Rectangle';
import type { TouchEvent } from '../display/TouchEvent';
import { AFTools } from './AFTools';
import { breakLines, type Line } from './breakLines';
import { drawSoon, forgetDrawing, sharpnessOf } from './drawTexts';
import { readMarkup } from './markup';
import { measure } from './measure';
import { type Align, type PlacedRun, placeRuns, shift, type VerticalAlign } from './placeRuns';
import type { TextLook } from './TextLook';
import { TextPicture } from './TextPicture';
import type { TextRun } from './TextRun';

export class TextField extends DisplayObject implements TextLook {
  declare view: PixiSprite;
  private content = '';
  private look: TextLook = { font: '', size: 30, bold: false, color: 0xffffff, stroke: 0, strokeColor: 0 };
  private settings = {
    lineSpacing: 0,
    align: 'left' as Align,
    verticalAlign: 'top' as VerticalAlign,
    wordWrap: true,
    markup: false,
    links: false,
  };
  private ownRuns: readonly TextRun[] | null = null;
  private laidOut: readonly Line[] | null = null;
  private readonly picture: TextPicture;

  constructor(text = '') {
    super(new PixiSprite(PixiTexture.EMPTY));
    this.picture = new TextPicture(this, this.view);
    this.content = text;
  }

  private change(): void {
    this.laidOut = null;
    this.redraw();
  }

  private redraw(): void {
    if (this.stage) drawSoon(this);
  }

  get text(): string {
    return this.content;
  }

  set text(text: string) {
    if (text === this.content && !this.ownRuns) return;
    this.content = text;
    this.ownRuns = null;
    this.change();
  }

  /** The text in pieces with looks of their own; writing `text` replaces them. */
  get runs(): readonly TextRun[] {
    if (this.ownRuns) return this.ownRuns;
    return this.settings.markup ? readMarkup(this.content, this.settings.links) : [{ text: this.content }];
  }

  set runs(runs: readonly TextRun[]) {
    this.ownRuns = runs;
    this.content = runs.map((run) => run.text).join('');
    this.change();
  }

  private restyle<K extends keyof TextLook>(key: K, value: TextLook[K]): void {
    if (this.look[key] === value) return;
    this.look[key] = value;
    this.change();
  }

  private set<K extends keyof TextField['settings']>(key: K, value: TextField['settings'][K]): void {
    if (this.settings[key] === value) return;
    this.settings[key] = value;
    this.change();
  }

  get font(): string {
    return this.look.font;
  }
  set font(font: string) {
    this.restyle('font', font);
  }
  get size(): number {
    return this.look.size;
  }
  set size(size: number) {
    this.restyle('size', size);
  }
  get bold(): boolean {
    return this.look.bold;
  }
  set bold(bold: boolean) {
    this.restyle('bold', bold);
  }
  get color(): number {
    return this.look.color;
  }
  set color(color: number) {
    this.restyle('color', color);
  }
  /** Outline width. */
  get stroke(): number {
    return this.look.stroke;
  }
  set stroke(stroke: number) {
    this.restyle('stroke', stroke);
  }
  get strokeColor(): number {
    return this.look.strokeColor;
  }
  set strokeColor(color: number) {
    this.restyle('strokeColor', color);
  }
  get lineSpacing(): number {
    return this.settings.lineSpacing;
  }
  set lineSpacing(spacing: number) {
    this.set('lineSpacing', spacing);
  }
  get align(): Align {
    return this.settings.align;
  }
  set align(align: Align) {
    this.set('align', align);
  }
  get verticalAlign(): VerticalAlign {
    return this.settings.verticalAlign;
  }
  set verticalAlign(align: VerticalAlign) {
    this.set('verticalAlign', align);
  }
  /** In a fixed width, breaks between words; else between characters. */
  get wordWrap(): boolean {
    return this.settings.wordWrap;
  }
  set wordWrap(wrap: boolean) {
    this.set('wordWrap', wrap);
  }
  /** Off: tags show as they are written. */
  get markup(): boolean {
    return this.settings.markup;
  }
  set markup(markup: boolean) {
    this.set('markup', markup);
  }
  /** Whether tapping a link of the markup raises `link`. */
  get links(): boolean {
    return this.settings.links;
  }
  set links(links: boolean) {
    if (links && !this.settings.links) this.on('touchTap', this.onTap, this);
    this.set('links', links);
  }

  get lines(): readonly Line[] {
    this.laidOut ??= breakLines(
      this.runs,
      {
        width: this.setWidth,
        wordWrap: this.settings.wordWrap,
        rightToLeft: AFTools.textRTL,
        size: this.look.size,
      },
      (text, run) => measure(text, run, this.look).width,
    );
    return this.laidOut;
  }

  get numLines(): number {
    return this.setWidth === 0 ? 0 : this.lines.length;
  }

  get textWidth(): number {
    return this.lines.reduce((widest, line) => Math.max(widest, line.width), 0);
  }

  get textHeight(): number {
    const { lines } = this;
    return lines.reduce((sum, line) => sum + line.height, 0) + this.settings.lineSpacing * (lines.length - 1);
  }

  measure(): Rectangle {
    return new Rectangle(0, 0, this.setWidth ?? this.textWidth, this.setHeight ?? this.textHeight);
  }

  protected override onSized(): void {
    this.change();
  }

  override setStage(to: DisplayObject['stage']): void {
    super.setStage(to);
    if (to) drawSoon(this);
    else forgetDrawing(this);
  }

  protected override showGrey(grey: boolean): void {
    super.showGrey(grey);
    if (this.ownNodes > 0) this.redraw();
  }

  /** Draws the text as it is now. */
  override prepare(): void {
    this.picture.draw({
      runs: this.placedRuns(),
      look: this.look,
      rightToLeft: AFTools.textRTL,
      ...this.corner(),
      density: sharpnessOf(this),
    });
  }

  /** Gives the drawn text back. */
  discard(): void {
    this.picture.clear();
  }

  /** The runs in a box as wide as the text. */
  private placedRuns(): PlacedRun[] {
    const { align, lineSpacing } = this.settings;
    return placeRuns(this.lines, this.textWidth, align, lineSpacing, AFTools.textRTL);
  }

  /** Where that box lies. In right-to-left languages it's mirrored, as the runs are. */
  private corner(): { left: number; top: number } {
    const { align, verticalAlign } = this.settings;
    const { width, height } = this.measure();
    const room = width - this.textWidth;
    const before = shift(align, room);
    return {
      left: AFTools.textRTL ? room - before : before,
      top: shift(verticalAlign, height - this.textHeight),
    };
  }

  private onTap(touch: TouchEvent): void {
    const { x, y } = this.globalToLocal(touch.stageX, touch.stageY);
    const { left, top } = this.corner();
    const { lineSpacing } = this.settings;
    const tapped = this.placedRuns().find(
      (run) =>
        x >= left + run.left &&
        x < left + run.right &&
        y >= top + run.top &&
        y < top + run.bottom + lineSpacing,
    );
    if (tapped?.style.link !== undefined) this.emit('link', tapped.style.link);
  }
}
