// Text in a font of pictures: battle numbers and countdowns. A text set before its font arrives shows when it does.
import { Container as PixiContainer, Sprite as PixiSprite } from 'pixi.js';
import { DisplayObject } from '../display/DisplayObject';
import { Rectangle } from '../display/Rectangle';
import { type Font, resources } from '../resources';

export class BitmapText extends DisplayObject {
  private content = '';
  private fontKey = '';
  private loaded: Font | null = null;
  private spacing = 0;
  private area = new Rectangle();
  private alignment: 'left' | 'center' | 'right' = 'left';
  private vertical: 'top' | 'middle' | 'bottom' = 'top';

  constructor() {
    super(new PixiContainer());
  }

  get text(): string {
    return this.content;
  }

  set text(text: string) {
    this.content = text;
    this.lay();
  }

  /** Resource key. */
  get font(): string {
    return this.fontKey;
  }

  set font(key: string) {
    this.fontKey = key;
    this.loaded = null;
    resources.load<Font>(key, (font) => {
      if (this.fontKey !== key) return;
      this.loaded = font;
      this.lay();
    });
  }

  get letterSpacing(): number {
    return this.spacing;
  }

  set letterSpacing(spacing: number) {
    this.spacing = spacing;
    this.lay();
  }

  get align(): 'left' | 'center' | 'right' {
    return this.alignment;
  }

  set align(align: 'left' | 'center' | 'right') {
    this.alignment = align;
    this.lay();
  }

  get verticalAlign(): 'top' | 'middle' | 'bottom' {
    return this.vertical;
  }

  set verticalAlign(align: 'top' | 'middle' | 'bottom') {
    this.vertical = align;
    this.lay();
  }

  get textWidth(): number {
    return this.area.width;
  }

  get textHeight(): number {
    return this.area.height;
  }

  measure(): Rectangle {
    return new Rectangle(0, 0, this.setWidth ?? this.area.width, this.setHeight ?? this.area.height);
  }

  protected override onSized(): void {
    this.lay();
  }

  private lay(): void {
    const font = this.loaded;
    const glyphs = this.view.children as PixiSprite[];
    let x = 0;
    let used = 0;
    for (const char of font ? this.content : '') {
      const glyph = font?.glyphs[char];
      const texture = font?.textures.get(char);
      if (!glyph || !texture) continue;
      const sprite = glyphs[used++] ?? this.view.addChild(new PixiSprite());
      sprite.texture = texture.source;
      sprite.position.set(x + glyph.offX, glyph.offY);
      x += glyph.advance + this.spacing;
    }
    if (used < glyphs.length) this.view.removeChildren(used);
    this.area = new Rectangle(0, 0, Math.max(0, x - this.spacing), font?.lineHeight ?? 0);
    this.shift(glyphs, used);
  }

  private shift(glyphs: PixiSprite[], count: number): void {
    const room = (this.setWidth ?? this.area.width) - this.area.width;
    const height = (this.setHeight ?? this.area.height) - this.area.height;
    const right = this.alignment === 'center' ? room / 2 : this.alignment === 'right' ? room : 0;
    const down = this.vertical === 'middle' ? height / 2 : this.vertical === 'bottom' ? height : 0;
    if (right === 0 && down === 0) return;
    for (let i = 0; i < count; i++) {
      const { position } = glyphs[i] as PixiSprite;
      position.set(position.x + right, position.y + down);
    }
  }

  /** Cleared, for pools. */
  reset(): void {
    this.removeFromParent();
    this.text = '';
    this.x = this.y = this.anchorX = this.anchorY = this.rotation = 0;
    this.scaleX = this.scaleY = this.alpha = 1;
    this.visible = true;
    this.resetSize();
  }
}
