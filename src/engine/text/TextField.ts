// A text with outline, colours and markup, measured at once and drawn when it is about to be seen.
import { Rectangle as PixiRectangle, Sprite as PixiSprite, Texture as PixiTexture } from 'pixi.js';
import { DisplayObject } from '../display/DisplayObject';
import { Rectangle } from '../display/Rectangle';
import type { TouchEvent } from '../display/TouchEvent';
import { beforeDrawing } from '../stage/beforeDrawing';
import { stage } from '../stage/Stage';
import { AFTools } from './AFTools';
import { breakLines, type Line } from './breakLines';
import { readMarkup } from './markup';
import { drawLines, type FieldStyle, measureText } from './pen';
import { type Place, release, takePlace, uploadTexts } from './TextAtlas';
import type { TextRun } from './TextRun';

/** Letters reach over the line's height by this share of the size. */
const OVERHANG = 0.35;
const MAX_DENSITY = 3;

/** Texts on the stage whose picture is out of date. */
const stale = new Set<TextField>();
const shown = new Set<TextField>();
let density = 1;

function drawStale(): void {
  const needed = Math.min(
    MAX_DENSITY,
    Math.ceil(stage.layout.scale * (globalThis.devicePixelRatio || 1) * 2) / 2,
  );
  if (needed !== density) {
    density = needed;
    for (const field of shown) stale.add(field);
  }
  if (stale.size > 0) {
    for (const field of stale) field.prepare();
    stale.clear();
  }
  uploadTexts();
}
beforeDrawing.push(drawStale);

export class TextField extends DisplayObject implements FieldStyle {
  declare view: PixiSprite;
  private content = '';
  private style: FieldStyle = { font: '', size: 30, bold: false, color: 0xffffff, stroke: 0, strokeColor: 0 };
  private settings = {
    lineSpacing: 0,
    align: 'left' as 'left' | 'center' | 'right',
    verticalAlign: 'top' as 'top' | 'middle' | 'bottom',
    wordWrap: true,
    markup: false,
    links: false,
  };
  private ownRuns: readonly TextRun[] | null = null;
  private laidOut: readonly Line[] | null = null;
  private place: Place | null = null;

  constructor(text = '') {
    super(new PixiSprite(PixiTexture.EMPTY));
    this.content = text;
  }

  private change(): void {
    this.laidOut = null;
    this.redraw();
  }

  private redraw(): void {
    if (this.stage) stale.add(this);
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

  private restyle<K extends keyof FieldStyle>(key: K, value: FieldStyle[K]): void {
    if (this.style[key] === value) return;
    this.style[key] = value;
    this.change();
  }

  private set<K extends keyof TextField['settings']>(key: K, value: TextField['settings'][K]): void {
    if (this.settings[key] === value) return;
    this.settings[key] = value;
    this.change();
  }

  get font(): string {
    return this.style.font;
  }
  set font(font: string) {
    this.restyle('font', font);
  }
  get size(): number {
    return this.style.size;
  }
  set size(size: number) {
    this.restyle('size', size);
  }
  get bold(): boolean {
    return this.style.bold;
  }
  set bold(bold: boolean) {
    this.restyle('bold', bold);
  }
  get color(): number {
    return this.style.color;
  }
  set color(color: number) {
    this.restyle('color', color);
  }
  /** Outline width. */
  get stroke(): number {
    return this.style.stroke;
  }
  set stroke(stroke: number) {
    this.restyle('stroke', stroke);
  }
  get strokeColor(): number {
    return this.style.strokeColor;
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
  get align(): 'left' | 'center' | 'right' {
    return this.settings.align;
  }
  set align(align: 'left' | 'center' | 'right') {
    this.set('align', align);
  }
  get verticalAlign(): 'top' | 'middle' | 'bottom' {
    return this.settings.verticalAlign;
  }
  set verticalAlign(align: 'top' | 'middle' | 'bottom') {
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
        size: this.style.size,
      },
      (text, run) => measureText(text, run, this.style),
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
    if (to) stale.add(this);
    else this.free();
  }

  private free(): void {
    stale.delete(this);
    shown.delete(this);
    if (!this.place) return;
    release(this.place);
    this.place = null;
    this.view.texture.destroy();
    this.view.texture = PixiTexture.EMPTY;
  }

  /** Draws the text into the atlas and shows its place there. */
  override prepare(): void {
    const { lines, style } = this;
    const { align, verticalAlign, lineSpacing } = this.settings;
    const textWidth = Math.ceil(this.textWidth);
    const textHeight = Math.ceil(this.textHeight);
    this.free();
    if (textWidth === 0 || textHeight === 0) return;
    const border = Math.ceil(this.biggestSize() * OVERHANG + this.widestStroke());
    const width = textWidth + border * 2;
    const height = textHeight + border * 2;
    const key = JSON.stringify([density, AFTools.textRTL, style, align, lineSpacing, textWidth, lines]);
    const place = takePlace(key, width * density, height * density, (pen) => {
      pen.scale(density, density);
      pen.translate(border, border);
      drawLines(pen, lines, { width: textWidth, align, lineSpacing }, style);
    });
    this.place = place;
    shown.add(this);
    const { width: boxWidth, height: boxHeight } = this.measure();
    this.view.texture = new PixiTexture({
      source: place.page.source,
      frame: new PixiRectangle(place.x, place.y, width * density, height * density),
      orig: new PixiRectangle(0, 0, boxWidth, boxHeight),
      trim: new PixiRectangle(
        sideShift(align, boxWidth - textWidth) - border,
        shift(verticalAlign, boxHeight - textHeight) - border,
        width,
        height,
      ),
    });
  }

  private biggestSize(): number {
    return this.runs.reduce((size, run) => Math.max(size, run.size ?? 0), this.style.size);
  }

  private widestStroke(): number {
    return this.runs.reduce((stroke, run) => Math.max(stroke, run.stroke ?? 0), this.style.stroke);
  }

  private onTap(touch: TouchEvent): void {
    const { x, y } = this.globalToLocal(touch.stageX, touch.stageY);
    const link = this.linkAt(x, y);
    if (link !== undefined) this.emit('link', link);
  }

  private linkAt(x: number, y: number): string | undefined {
    const { align, verticalAlign, lineSpacing } = this.settings;
    const box = this.measure();
    let top = shift(verticalAlign, box.height - this.textHeight);
    for (const line of this.lines) {
      let left = shift(align, box.width - line.width);
      for (const { width, style } of line.runs) {
        const from = AFTools.textRTL ? box.width - left - width : left;
        if (y >= top && y < top + line.height + lineSpacing && x >= from && x < from + width)
          return style.link;
        left += width;
      }
      top += line.height + lineSpacing;
    }
    return undefined;
  }
}

/** Right-to-left languages mirror the box: what would begin at its left edge ends at its right one. */
function sideShift(align: 'left' | 'center' | 'right', room: number): number {
  const usual = shift(align, room);
  return AFTools.textRTL ? room - usual : usual;
}

/** How far text moves into the room that is left. */
function shift(align: 'left' | 'center' | 'right' | 'top' | 'middle' | 'bottom', room: number): number {
  if (align === 'center' || align === 'middle') return room / 2;
  if (align === 'right' || align === 'bottom') return room;
  return 0;
}
