// A text with outline, colours and markup, measured at once and drawn when it is about to be seen.
import { DisplayObject } from '../display/DisplayObject';
import { Rectangle } from '../display/Rectangle';
import type { TouchEvent } from '../display/TouchEvent';
import { AFTools } from './AFTools';
import { breakLines, type Line, type LineRun, type MeasureWidth } from './breakLines';
import { cutLines } from './cutLines';
import { drawSoon, forgetDrawing, sharpnessOf } from './drawTexts';
import { faceOf } from './Face';
import { readMarkup } from './markup';
import { type Align, heightOf, type Placed, placeRuns, type VerticalAlign } from './placeRuns';
import { showRuns } from './showRuns';
import type { TextLook } from './TextLook';
import { TextNode } from './TextNode';
import type { TextRun } from './TextRun';

/**
 * Holds a text with its looks and layout settings, and turns them into lines only when somebody
 * asks for them. A setter that changes something ends in `change`, which throws the lines away
 * and, on the stage, queues the field for drawing. Sizes, line counts, drawing and taps then read
 * the same lines, so what is measured, seen and tapped agrees. Drawing comes later: the queue
 * calls `prepare` before a frame once the field is visible, and `discard` gives the pieces back
 * when it leaves the stage.
 */
export class TextField extends DisplayObject implements TextLook {
  declare view: TextNode;
  private content = '';
  private look: TextLook = { font: '', size: 30, bold: false, color: 0xffffff, stroke: 0, strokeColor: 0 };
  private settings = {
    lineSpacing: 0,
    align: 'left' as Align,
    verticalAlign: 'top' as VerticalAlign,
    wordWrap: true,
    markup: false,
    links: false,
    cuts: false,
  };
  /**
   * While null, the runs are made from `content`; once set, they win over it and over `markup`.
   */
  private ownRuns: readonly TextRun[] | null = null;
  /**
   * Null means that something has changed since the last layout; `lines` fills it again.
   */
  private laidOut: readonly Line[] | null = null;

  constructor(text = '') {
    super(new TextNode());
    this.content = text;
  }

  private change(): void {
    this.laidOut = null;
    this.redraw();
  }

  private redraw(): void {
    // Off the stage nothing is queued; `setStage` does that when the field joins it.
    if (this.stage) drawSoon(this);
  }

  get text(): string {
    return this.content;
  }

  set text(text: string) {
    // The same text still counts as a change while runs are set, since writing it must drop their
    // looks.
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
    // The array is kept, not copied, so later changes inside it bring no new layout by themselves.
    this.ownRuns = runs;
    // Reading `text` then gives the plain words of the runs, without their looks.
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
  /** Tells that the ground is light, where light colours become ink. */
  set onPaper(onPaper: boolean) {
    this.restyle('onPaper', onPaper);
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

  /** Whether a text that is longer than its place ends with "…" instead of leaving it. */
  get cuts(): boolean {
    return this.settings.cuts;
  }
  set cuts(cuts: boolean) {
    this.set('cuts', cuts);
  }

  get lines(): readonly Line[] {
    this.laidOut ??= this.layOut();
    return this.laidOut;
  }

  private layOut(): readonly Line[] {
    const { setWidth: width, setHeight: height } = this;
    const { wordWrap, lineSpacing, cuts } = this.settings;
    const measure: MeasureWidth = (text, run) => faceOf(run, this.look).measure(text);
    const rules = { width, wordWrap, rightToLeft: AFTools.textRTL, size: this.look.size };
    const lines = breakLines(this.runs, rules, measure);
    // Without both sizes there is no place that the text could be too long for, so nothing is cut.
    const isCut = cuts && width !== undefined && height !== undefined;
    return isCut ? cutLines(lines, { width, height, lineSpacing }, measure) : lines;
  }

  get numLines(): number {
    // In a width of 0 `breakLines` still returns one empty line, which isn't to be counted.
    return this.setWidth === 0 ? 0 : this.lines.length;
  }

  get textWidth(): number {
    return this.lines.reduce((widest, line) => Math.max(widest, line.width), 0);
  }

  get textHeight(): number {
    return heightOf(this.lines, this.settings.lineSpacing);
  }

  measure(): Rectangle {
    // A set size wins over the text's own, each side by itself: with only a width of 200 set, the
    // height still follows the lines.
    return new Rectangle(0, 0, this.setWidth ?? this.textWidth, this.setHeight ?? this.textHeight);
  }

  protected override onSized(): void {
    // The set width decides where lines break, and the set height how many stay when `cuts` is on,
    // so the old lines no longer hold.
    this.change();
  }

  override setStage(to: DisplayObject['stage']): void {
    super.setStage(to);
    // Leaving the stage gave the pieces back, so a field that returns has to be drawn anew.
    if (to) drawSoon(this);
    else forgetDrawing(this);
  }

  /** Draws the text as it is now. */
  override prepare(): void {
    // `sharpnessOf` also keeps books: on the stage it notes how sharp the field is drawn, so that
    // a change of scale can be noticed; off the stage it lists the field as a guest, to be
    // discarded some frames later if it is still off.
    showRuns(this.view, this.placedRuns(), this.look, sharpnessOf(this));
  }

  /** Gives the drawn text back. */
  discard(): void {
    // Ending at 0 releases the place of each piece; with no pieces left, a second call releases
    // nothing.
    this.view.end(0);
  }

  private placedRuns(): Placed<LineRun>[] {
    const { width, height } = this.measure();
    return placeRuns(this.lines, { ...this.settings, width, height, mirrored: AFTools.textRTL });
  }

  private onTap(touch: TouchEvent): void {
    const { x, y } = this.globalToLocal(touch.stageX, touch.stageY);
    const { lineSpacing } = this.settings;
    // The spacing below a line belongs to that line: with top 0, height 30 and spacing 6, a tap at
    // y 33 still hits it, one at 36 doesn't. A tap beside the runs finds nothing and leaves
    // `style` undefined.
    const { style } =
      this.placedRuns().find(
        ({ left, top, width, height }) =>
          x >= left && x < left + width && y >= top && y < top + height + lineSpacing,
      ) ?? {};
    if (style?.link !== undefined) this.emit('link', style.link);
  }
}
