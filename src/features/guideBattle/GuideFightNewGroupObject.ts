// Soldiers of the scripted battle who glide to a place together.
import type { FrameSheets } from '#battle/show/frames';
import { CGame } from '#core/hub/CGame';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { e } from '#types/events';
import { GuideFightNewRoleObject } from './GuideFightNewRoleObject';
import type { Place } from './GuideFightNewUtils';
import { armyTypeOf } from './script';

/** Pixels between two places of the formation. */
const APART = { x: 28, y: 20 };
/**
 * Ticks into which the way is divided, however long it is.
 */
const STEPS = 50;
/** Pixels from the end at which it stops. */
const THERE = 5;

/**
 * Moves itself on the game's tick from the moment it is made, so onDestroy() must be called to end
 * that. It stays where it is put until moveToPos() gives it a step.
 */
export class GuideFightNewGroupObject extends BaseSpriteLayer {
  private soldiers: readonly GuideFightNewRoleObject[] = [];
  private readonly end: Place = { x: 0, y: 0 };
  private readonly step: Place = { x: 0, y: 0 };

  constructor(
    private readonly sheets: FrameSheets,
    private readonly formation: readonly Place[] = [],
  ) {
    super('group');
    CGame.event.on(e.e97777, this.tick, this);
  }

  setArmy(armyId: number, isAttacker: boolean): void {
    // The former soldiers go first, so another army can be set at any time. Place (2, 1) of the
    // formation lies at (56, 20).
    this.dismiss();
    this.soldiers = this.formation.map(({ x, y }) => {
      const soldier = new GuideFightNewRoleObject(armyTypeOf(armyId), isAttacker, false, this.sheets, this);
      soldier.x = x * APART.x;
      soldier.y = y * APART.y;
      return this.addChild(soldier);
    });
  }

  playAttackMovie(): void {
    for (const soldier of this.soldiers) soldier.playAttackMovie();
  }

  moveToPos(x: number, y: number): void {
    Object.assign(this.end, { x, y });
    // The step is fixed here from the present place. From 0 to 200 it is 4 a tick.
    Object.assign(this.step, { x: (x - this.x) / STEPS, y: (y - this.y) / STEPS });
  }

  private tick(): void {
    for (const soldier of this.soldiers) soldier.tick();
    for (const axis of ['x', 'y'] as const) {
      // Each axis stops by itself, up to 5 pixels short and without jumping to the end: on the way
      // from 0 to 200 it rests at 196. A way of 5 pixels or less isn't gone at all.
      if (Math.abs(this.end[axis] - this[axis]) > THERE) this[axis] += this.step[axis];
      else this.step[axis] = 0;
    }
  }

  private dismiss(): void {
    for (const soldier of this.soldiers) soldier.onDestroy();
    this.soldiers = [];
  }

  onDestroy(): void {
    // The sheets were handed in and are left to their owner.
    CGame.event.clear(this);
    this.dismiss();
    this.removeFromParent();
  }
}
