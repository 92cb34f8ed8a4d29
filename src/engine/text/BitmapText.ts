// Text in a font of pictures: battle numbers and countdowns. A text set before its font arrives shows when it does.
import { Container as PixiContainer, Sprite as PixiSprite } from 'pixi.js';
import { DisplayObject } from '../display/DisplayObject';
import { drawGrey } from '../display/grey';
import { Rectangle } from '../display/Rectangle';
import { type Font, resources } from '../resources';
import { AFTools } from './AFTools';
import { type Align, heightOf, placeRuns, type VerticalAlign } from './placeRuns';

const PLAIN = {
  text: '',
  letterSpacing: 0,
  lineSpacing: 0,
  align: 'left' as Align,
  verticalAlign: 'top' as VerticalAlign,
};

interface GlyphLine {
  width: number;
  height: number;
  runs: { text: string; width: number }[];
}

export class BitmapText extends DisplayObject {
  private settings = PLAIN;
  private fontKey = '';
  private glyphs: Font | null = null;
  private lines: readonly GlyphLine[] = [];
  private readonly sprites: PixiSprite[] = [];

  constructor() {
    super(new PixiContainer());
  }

  private set(settings: Partial<typeof PLAIN>): void {
    this.settings = { ...this.settings, ...settings };
    this.lay();
  }

  get text(): string {
    return this.settings.text;
  }
  set text(text: string) {
    if (text !== this.settings.text) this.set({ text });
  }

  get letterSpacing(): number {
    return this.settings.letterSpacing;
  }
  set letterSpacing(letterSpacing: number) {
    this.set({ letterSpacing });
  }

  get lineSpacing(): number {
    return this.settings.lineSpacing;
  }
  set lineSpacing(lineSpacing: number) {
    this.set({ lineSpacing });
  }

  get align(): Align {
    return this.settings.align;
  }
  set align(align: Align) {
    this.set({ align });
  }

  get verticalAlign(): VerticalAlign {
    return this.settings.verticalAlign;
  }
  set verticalAlign(verticalAlign: VerticalAlign) {
    this.set({ verticalAlign });
  }

  /** Resource key. */
  get font(): string {
    return this.fontKey;
  }
  set font(key: string) {
    if (key === this.fontKey) return;
    this.fontKey = key;
    this.glyphs = null;
    this.lay();
    if (!key) return;
    resources.load<Font>(key, (font) => {
      if (this.fontKey !== key) return;
      this.glyphs = font;
      this.lay();
    });
  }

  get textWidth(): number {
    return this.lines.reduce((widest, line) => Math.max(widest, line.width), 0);
  }

  get textHeight(): number {
    return heightOf(this.lines, this.settings.lineSpacing);
  }

  measure(): Rectangle {
    return new Rectangle(0, 0, this.setWidth ?? this.textWidth, this.setHeight ?? this.textHeight);
  }

  protected override onSized(): void {
    this.lay();
  }

  protected override showGrey(grey: boolean): void {
    for (const sprite of this.sprites) drawGrey(sprite, grey);
  }

  private lay(): void {
    const { glyphs: font, settings } = this;
    this.lines = font ? settings.text.split('\n').map((line) => this.measureLine(line, font)) : [];
    let used = 0;
    if (font) {
      const { width, height } = this.measure();
      for (const run of placeRuns(this.lines, { ...settings, width, height, mirrored: AFTools.textRTL }))
        used = this.showLine(run.text, font, run.left, run.top, used);
    }
    for (const sprite of this.sprites.splice(used)) this.view.removeChild(sprite);
  }

  private measureLine(text: string, { glyphs, lineHeight }: Font): GlyphLine {
    const { letterSpacing } = this.settings;
    let width = -letterSpacing;
    for (const char of text) if (glyphs[char]) width += glyphs[char].advance + letterSpacing;
    return { width: Math.max(0, width), height: lineHeight, runs: [{ text, width }] };
  }

  private showLine(text: string, font: Font, left: number, top: number, from: number): number {
    let used = from;
    let x = left;
    for (const char of text) {
      const glyph = font.glyphs[char];
      const texture = font.textures.get(char);
      if (!glyph || !texture) continue;
      const sprite = this.sprites[used] ?? this.addSprite();
      sprite.texture = texture.source;
      sprite.position.set(x + glyph.offX, top + glyph.offY);
      x += glyph.advance + this.settings.letterSpacing;
      used++;
    }
    return used;
  }

  private addSprite(): PixiSprite {
    const sprite = this.view.addChild(new PixiSprite());
    if (this.isGrey) drawGrey(sprite, true);
    this.sprites.push(sprite);
    return sprite;
  }

  /** Cleared, for pools. */
  reset(): void {
    this.removeFromParent();
    this.settings = PLAIN;
    this.x = this.y = this.anchorX = this.anchorY = this.rotation = 0;
    this.scaleX = this.scaleY = this.alpha = 1;
    this.visible = true;
    this.resetSize();
  }
}
