// The plate under an object of the world: its name in the colour of whose it is, beside it the emblem of his alliance, and
// below it what happens there.
import { App } from '#core/hub/App';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { TextField } from '#engine/index';
import { ConstUI } from '#types/ConstUI';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import { MapPicture, MIDDLE } from '../view/MapPicture';
import { BeastLife } from './BeastLife';
import { isCounted, Owner, type PlateLine, type PlateText, plateOf, Tone } from './plateTexts';

const WIDTH = 320;
const NAME = 22;
const LINE = 18;
const LINE_HEIGHT = 22;
const LOOK = { stroke: 4, strokeColor: 0x2b1d14, bold: true, align: 'center', width: WIDTH } as const;
const COLORS = {
  [Owner.Nobody]: 0xfff3dc,
  [Owner.Player]: 0xffd873,
  [Owner.Ally]: 0xa8f0a0,
  [Owner.Other]: 0xfff3dc,
} as const;
const TONES = {
  [Tone.Plain]: 0xfff3dc,
  [Tone.Danger]: 0xff9c86,
  [Tone.Honour]: 0xfddf85,
  [Tone.Shame]: 0xed9a93,
} as const;
const EMBLEM = { scale: 0.36, gap: 22 } as const;
const LIFE = { x: -80, y: 16 } as const;

function line(size: number, y: number): TextField {
  // A name that is too long ends with "…" instead of a second line.
  const text = Object.assign(new TextField(), LOOK, { size, height: size * 1.5, cuts: true });
  text.x = -WIDTH / 2;
  text.y = y;
  return text;
}

export class SceneWorldTileNameMenu extends BaseSpriteLayer {
  private readonly text = line(NAME, -NAME / 2);
  /** Made when there's something to say, to show or to hunt for the first time. */
  private readonly lines: TextField[] = [];
  private emblem: readonly [ground: MapPicture, symbol: MapPicture] | null = null;
  private life: BeastLife | null = null;

  constructor() {
    super('objMenu');
    this.touchEnabled = this.touchChildren = false;
    this.addChild(this.text);
  }

  show(unit: WorldMapUnitData): void {
    const plate = plateOf(unit);
    this.name = `objMenu_${unit.type}_${unit.xTile}_${unit.yTile}`;
    this.text.text = plate.name;
    this.text.color = COLORS[plate.owner];
    this.visible = plate.name !== '';
    this.showLines(plate.lines);
    this.showEmblem(plate.emblem);
    this.showLife(plate.life);
  }

  private showLines(news: readonly PlateLine[] = []): void {
    while (this.lines.length < news.length) {
      const next = line(LINE, NAME / 2 + 4 + this.lines.length * LINE_HEIGHT);
      this.lines.push(next);
      this.addChild(next);
    }
    for (const [place, field] of this.lines.entries()) {
      const { text = '', tone = Tone.Plain } = news[place] ?? {};
      field.visible = text !== '';
      field.text = text;
      field.color = TONES[tone];
    }
  }

  private showEmblem(emblem: PlateText['emblem']): void {
    if (emblem && !this.emblem) this.emblem = [this.makeSign(), this.makeSign()];
    if (!this.emblem) return;
    const [ground, symbol] = this.emblem;
    ground.show(emblem ? ConstUI.getUnionBgImage(emblem[0]) : '', true);
    symbol.show(emblem ? ConstUI.getUnionTopImage(emblem[1]) : '', true);
    const side = App.isRTFModel ? 1 : -1;
    ground.x = symbol.x = side * (this.text.textWidth / 2 + EMBLEM.gap);
  }

  private makeSign(): MapPicture {
    const sign = new MapPicture(MIDDLE);
    sign.scaleX = sign.scaleY = EMBLEM.scale;
    sign.y = 2;
    this.addChild(sign);
    return sign;
  }

  private showLife(beast: PlateText['life']): void {
    if (beast && !this.life) {
      this.life = new BeastLife();
      const { displayObject } = this.life;
      if (displayObject) this.addChild(Object.assign(displayObject, LIFE));
    }
    const shown = this.life?.displayObject;
    if (shown) shown.visible = Boolean(beast);
    if (beast) this.life?.show(beast);
  }

  /** Each second. */
  count(unit: WorldMapUnitData): void {
    if (isCounted(unit)) this.show(unit);
  }
}
