// The plate under an object of the world: its name in the colour of whose it is, and below it what happens there.
import { BaseSpriteLayer } from '#core/scenes/layers';
import { TextField } from '#engine/index';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import { isCounted, Owner, plateOf } from './plateTexts';

const WIDTH = 320;
const NAME = 22;
const NEWS = 18;
const LOOK = { stroke: 4, strokeColor: 0x2b1d14, bold: true, align: 'center', width: WIDTH } as const;
const COLORS = {
  [Owner.Nobody]: 0xfff3dc,
  [Owner.Player]: 0xffd873,
  [Owner.Ally]: 0xa8f0a0,
  [Owner.Other]: 0xfff3dc,
} as const;

function line(size: number, y: number): TextField {
  const text = Object.assign(new TextField(), LOOK, { size });
  text.wordWrap = false;
  text.x = -WIDTH / 2;
  text.y = y;
  return text;
}

export class SceneWorldTileNameMenu extends BaseSpriteLayer {
  private readonly text = line(NAME, -NAME / 2);
  private readonly news = line(NEWS, NAME / 2 + 4);

  constructor() {
    super('objMenu');
    this.touchEnabled = this.touchChildren = false;
    this.addChild(this.text);
    this.addChild(this.news);
  }

  show(unit: WorldMapUnitData): void {
    const { name, news = '', owner } = plateOf(unit);
    this.name = `objMenu_${unit.type}_${unit.xTile}_${unit.yTile}`;
    this.text.text = name;
    this.text.color = COLORS[owner];
    this.news.text = news;
    this.news.visible = news !== '';
    this.visible = name !== '';
  }

  /** Each second. */
  count(unit: WorldMapUnitData): void {
    if (isCounted(unit)) this.show(unit);
  }
}
