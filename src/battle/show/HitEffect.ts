// The flash of a blow, on whom it meets.
import { ObjectPool } from '#core/runtime/ObjectPool';
import { Bitmap, type Container, type Texture } from '#engine/index';
import type { Effect } from './Effect';

const FRAME_TIME = 80;

export class HitEffect extends Bitmap implements Effect {
  private frames: readonly Texture[] = [];
  private elapsed = 0;

  static create(
    parent: Container,
    frames: readonly Texture[],
    x: number,
    y: number,
    isMirrored: boolean,
  ): HitEffect {
    const hit = ObjectPool.it().pop(HitEffect);
    hit.frames = frames;
    // Without this a flash from the pool would go on from its old time and be over at once.
    hit.elapsed = 0;
    hit.x = x;
    hit.y = y;
    hit.scaleX = isMirrored ? -1 : 1;
    hit.draw();
    parent.addChild(hit);
    return hit;
  }

  play(ms: number): boolean {
    this.elapsed += ms;
    return this.draw();
  }

  private draw(): boolean {
    // 170 ms give index 2, the third frame. Past the last one there is no texture, which ends the
    // effect: five frames last 400 ms.
    const texture = this.frames[Math.floor(this.elapsed / FRAME_TIME)];
    if (!texture) return false;
    this.texture = texture;
    // Frames may differ in size, so each is centred anew.
    this.anchorX = texture.width / 2;
    this.anchorY = texture.height / 2;
    return true;
  }

  end(): void {
    this.removeFromParent();
    ObjectPool.it().push(this);
  }
}
