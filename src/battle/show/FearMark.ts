// The drop of sweat over a soldier who runs away.
import { ObjectPool } from '#core/runtime/ObjectPool';
import { Bitmap, type Container, resources, type Texture } from '#engine/index';
import type { View } from '../field/View';
import type { Effect } from './Effect';

export const FEAR = 'pve_fear_png';
const HEIGHT = 44;
const SIZE = 0.6;

export class FearMark extends Bitmap implements Effect {
  private soldier: View | null = null;

  static create(parent: Container, soldier: View): FearMark {
    // A mark from the pool may have served another soldier, so whatever depends on him is set
    // anew.
    const mark = ObjectPool.it().pop(FearMark);
    mark.soldier = soldier;
    mark.texture = resources.get<Texture>(FEAR);
    mark.scaleX = mark.scaleY = SIZE;
    mark.anchorX = (mark.texture?.width ?? 0) / 2;
    mark.anchorY = mark.texture?.height ?? 0;
    // Takes the soldier's place and alpha before the mark is first seen.
    mark.play();
    parent.addChild(mark);
    return mark;
  }

  play(): boolean {
    const { soldier } = this;
    if (!soldier || soldier.fallen >= 1) return false;
    this.x = soldier.x;
    this.y = soldier.y - HEIGHT;
    this.alpha = soldier.alpha;
    return true;
  }

  end(): void {
    // Let go before the mark returns to the pool, which would otherwise keep the soldier in
    // memory.
    this.soldier = null;
    this.removeFromParent();
    ObjectPool.it().push(this);
  }
}
