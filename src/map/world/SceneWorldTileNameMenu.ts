// The plate under an object of the world: its name in the colour of whose it is, beside it the emblem of his alliance, and
// below it what happens there.
import { App } from '#core/hub/App';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { ConstUI } from '#types/ConstUI';
import { mapFiles } from '../data/mapFiles';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import { Caption } from '../view/Caption';
import { MapPicture, MIDDLE } from '../view/MapPicture';
import { BeastLife } from './BeastLife';
import { isCounted, Owner, type PlateLine, type PlateText, plateOf, Tone } from './plateTexts';

/** Names of neighbours never touch: each has the width of its ground, but at least of two tiles. */
const LEAST_TILES = 2;
const APART = 8;
const NAME = 22;
const LINE = 18;
const LINE_HEIGHT = 22;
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
const EMBLEM = { scale: 0.36, gap: 20, room: 36 } as const;
const LIFE = { x: -80, y: 16 } as const;

export class SceneWorldTileNameMenu extends BaseSpriteLayer {
  private readonly text = new Caption(NAME, -NAME / 2);
  /** Made when there's something to say, to show or to hunt for the first time. */
  private readonly lines: Caption[] = [];
  private emblem: readonly [ground: MapPicture, symbol: MapPicture] | null = null;
  private life: BeastLife | null = null;

  constructor() {
    super('objMenu');
    this.touchEnabled = this.touchChildren = false;
    this.addChild(this.text);
  }

  show(unit: WorldMapUnitData): void {
    const plate = plateOf(unit);
    const room = Math.max(LEAST_TILES, Math.sqrt(unit.resSize)) * mapFiles.land.tileWidth - APART;
    this.name = `objMenu_${unit.type}_${unit.xTile}_${unit.yTile}`;
    this.text.write(plate.name, room - (plate.emblem ? EMBLEM.room : 0));
    this.text.color = COLORS[plate.owner];
    this.showLines(room, plate.lines);
    this.showEmblem(plate.emblem);
    this.showLife(plate.life);
  }

  private showLines(room: number, news: readonly PlateLine[] = []): void {
    while (this.lines.length < news.length) {
      const next = new Caption(LINE, NAME / 2 + 4 + this.lines.length * LINE_HEIGHT);
      this.lines.push(next);
      this.addChild(next);
    }
    for (const [place, field] of this.lines.entries()) {
      const { text = '', tone = Tone.Plain } = news[place] ?? {};
      field.visible = text !== '';
      field.write(text, room);
      field.color = TONES[tone];
    }
  }

  /** Beside the name; both together stand in the middle. */
  private showEmblem(emblem: PlateText['emblem']): void {
    const { text } = this;
    const side = App.isRTFModel ? 1 : -1;
    const aside = emblem ? (side * EMBLEM.room) / 2 : 0;
    text.x = -text.width / 2 - aside;
    if (emblem && !this.emblem) this.emblem = [this.makeSign(), this.makeSign()];
    if (!this.emblem) return;
    const [ground, symbol] = this.emblem;
    ground.show(emblem ? ConstUI.getUnionBgImage(emblem[0]) : '', true);
    symbol.show(emblem ? ConstUI.getUnionTopImage(emblem[1]) : '', true);
    for (const sign of this.emblem) sign.dropOld();
    ground.x = symbol.x = side * (text.textWidth / 2 + EMBLEM.gap) - aside;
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
