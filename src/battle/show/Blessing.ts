// A hero's skill on a soldier: its light at first, then what stays on him.
import { Armature } from '#core/movie/Armature';
import type { Container } from '#engine/index';
import type { SkillEffect } from '../field/BattleScene';
import { Fall, type View } from '../field/View';
import type { Effect } from './Effect';

const SOLDIER = 0.8;

export class Blessing implements Effect {
  private light: Armature;
  private isOver = false;

  constructor(
    private readonly parent: Container,
    private readonly soldier: View,
    private readonly effect: SkillEffect,
    private readonly speed: number,
  ) {
    // Played once; its end calls `stay`, which chooses between a lasting light and the end of the
    // effect.
    this.light = this.create(effect.StartEff, effect.StartAction, 1);
    this.light.setCompleteCallBack(this.stay, this);
    // The light is created at 0, 0, so it is put on the soldier before the first frame.
    this.play();
  }

  private create(name: string, action: string, times?: number): Armature {
    const light = Armature.create(this.parent, name, action, 0, 0, times, this.speed);
    // Heroes keep the full size; others get a light at 0.8 of it.
    if (!this.soldier.isHero) light.setScale(SOLDIER);
    return light;
  }

  private stay(): void {
    const { BodyEff } = this.effect;
    // With nothing to stay on him, the next `play` returns false, and the first light is left for
    // `end` to destroy.
    this.isOver = !BodyEff;
    if (this.isOver) return;
    // The finished light goes before its field is overwritten, since `end` destroys just the one
    // held there.
    this.light.destroy();
    this.light = this.create(BodyEff, BodyEff);
  }

  /** It goes with him, and falls with him. */
  play(): boolean {
    const { light, soldier } = this;
    light.x = soldier.x;
    light.y = soldier.y;
    return !this.isOver && soldier.fall === Fall.None;
  }

  end(): void {
    this.light.destroy();
  }
}
