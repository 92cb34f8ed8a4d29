// What was gained flies to where it's counted.
import { register } from '#core/registry';
import { LoadAsync } from '#core/resources/LoadAsync';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { itemInfo } from '#data/items/itemInfo';
import { type Point, type Texture, Tween } from '#engine/index';
import { createView } from '#kit/index';
import type { ItemPair } from '#protocol/index';
import { UI_ComCostIcon } from '#ui/bindings/CommonRes';
import { pictures } from '#ui/utils/pictures';

/** Pages of the cost icon. */
export const enum Gain {
  Money = 7,
  Experience = 8,
  RedPacket = 9,
}

/** How each icon of a burst leaves the start, and how it ends up turned. */
const LEGS = [
  { time: 240, x: -17, y: 40, turn: 720 },
  { time: 320, x: -81, y: 0, turn: -720 },
  { time: 440, x: -60, y: -47, turn: 720 },
  { time: 520, x: 54, y: 98, turn: -720 },
  { time: 600, x: 56, y: 0, turn: 720 },
  { time: 680, x: 23, y: -87, turn: -720 },
] as const;
const PAUSE = 100;
const TILT = 45;

export class HudMovieLayer extends BaseSpriteLayer {
  static {
    register('HudMovieLayer', this);
  }

  constructor() {
    super('hudMovies');
    this.touchEnabled = this.touchChildren = false;
  }

  /** From point to point of the stage. */
  playMovie(gain: Gain, from: Point, to: Point): void {
    for (const leg of LEGS) {
      const icon = createView(UI_ComCostIcon);
      if (!icon) return;
      icon.Type.selectedIndex = gain;
      const { displayObject } = icon;
      icon.setPivot(0.5, 0.5);
      displayObject.x = from.x;
      displayObject.y = from.y;
      displayObject.rotation = (2 * Math.random() - 1) * TILT;
      displayObject.visible = false;
      this.addChild(displayObject);
      Tween.get(displayObject)
        .wait(PAUSE)
        .set({ visible: true })
        .to({ x: Math.floor(from.x + leg.x), y: Math.floor(from.y + leg.y) }, leg.time)
        .to({ x: to.x, y: to.y }, 1000)
        .call(() => icon.dispose());
      Tween.get(displayObject).wait(PAUSE).to({ rotation: leg.turn }, 1000);
    }
  }

  playItemFlyMovie(rewards: readonly ItemPair[], from: Point, to: Point): void {
    for (const [index, [id]] of rewards.entries()) {
      const picture = itemInfo(id)?.row.Icon;
      const leg = LEGS[index % LEGS.length] ?? LEGS[0];
      if (picture)
        LoadAsync.it().load(picture, (texture: Texture | null) => this.flyItem(texture, leg, from, to), this);
    }
  }

  private flyItem(texture: Texture | null, leg: (typeof LEGS)[number], from: Point, to: Point): void {
    if (!texture || !this.stage) return;
    const bitmap = pictures.getCacheBitmapData();
    bitmap.texture = texture;
    bitmap.x = from.x;
    bitmap.y = from.y;
    bitmap.scaleX = bitmap.scaleY = 0.8;
    this.addChild(bitmap);
    Tween.get(bitmap, { override: true })
      .to({ x: from.x + leg.x, y: from.y + leg.y }, leg.time)
      .to({ x: to.x, y: to.y, scaleX: 0.3, scaleY: 0.5 }, 500)
      .call(() => pictures.pushCacheBitmap(bitmap));
  }
}
