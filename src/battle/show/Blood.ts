// What a strike has cost: a number that drifts off a squad and fades.
import { ObjectPool } from '#core/runtime/ObjectPool';
import { BitmapText, type Container } from '#engine/index';
import type { Effect } from './Effect';

/** ms */
const DRIFT = 1000;
const REST = 500;
const FADE = 200;
/**
 * Pixels of the main drift; a tenth more follows during the rest.
 */
const WAY = 40;
const FAINT = 0.1;

export class Blood extends BitmapText implements Effect {
  private elapsed = 0;
  private startY = 0;
  private way = 0;
  private size = 1;

  /** Upwards over the enemy, downwards under one's own. */
  static show(
    parent: Container,
    font: string,
    isUpwards: boolean,
    x: number,
    y: number,
    value: number,
    size = 1,
  ): Blood {
    // The number comes from the pool with the values of its last use, so all that `play` changes
    // is set again here.
    const blood = ObjectPool.it().pop(Blood);
    blood.font = font;
    blood.text = `-${value}`;
    // Measured after font and text are set, because the width depends on both.
    blood.anchorX = blood.width / 2;
    blood.anchorY = blood.height / 2;
    blood.size = size;
    blood.elapsed = 0;
    blood.alpha = 1;
    blood.x = x;
    blood.startY = blood.y = y;
    blood.way = isUpwards ? -WAY : WAY;
    parent.addChild(blood);
    return blood;
  }

  play(ms: number): boolean {
    this.elapsed += ms;
    const rest = Math.max(0, this.elapsed - DRIFT);
    // 40 pixels in the first 1000 ms, then 4 more over the next 500.
    this.y = this.startY + this.way * (Math.min(1, this.elapsed / DRIFT) + 0.1 * Math.min(1, rest / REST));
    // Opaque until 1500 ms, then down to 0.1 at 1700: at 1600 ms it is 0.55.
    this.alpha = 1 - (1 - FAINT) * Math.min(1, Math.max(0, rest - REST) / FADE);
    // It springs out of the blow.
    const spring =
      this.elapsed < 120 ? 0.6 + (this.elapsed / 120) * 0.6 : Math.max(1, 1.2 - (this.elapsed - 120) / 600);
    // Grows from 0.6 to 1.2 in 120 ms and is back at 1 after 240, each time multiplied by its own
    // size.
    this.scaleX = this.scaleY = this.size * spring;
    return this.elapsed < DRIFT + REST + FADE;
  }

  end(): void {
    this.text = '';
    this.removeFromParent();
    ObjectPool.it().push(this);
  }
}
