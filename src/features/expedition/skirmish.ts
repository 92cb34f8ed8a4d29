// The camp's endless fight: the ground rolls by; in each line an enemy runs in, is struck, falls, drifts away and comes again.
import { CommonUtils } from '#core/runtime/CommonUtils';
import { CMovieActionType as Act } from '#types/guide';

/** Pixels for each update. */
export const m_bgRollSpeed = 4;
const RUN_SPEED = m_bgRollSpeed + 1;

/** Distances between both sides at which something happens. */
const m_playAttackJianJu = 146;
const m_playDieJianJu = 110;
const m_playRunJianJu = 50;
const m_dieJianJu = 4;

/** What has left the view joins the others again at their far end. */
export function roll(grounds: readonly { x: number; width: number }[], side: number, wide: number): void {
  const { length } = grounds;
  for (const ground of grounds) ground.x -= side * m_bgRollSpeed;
  for (let i = 0; i < length; i++) {
    const ground = grounds[i] as (typeof grounds)[number];
    const last = grounds[(i - side + length) % length] as typeof ground;
    if (side > 0 && ground.x + ground.width < 0) ground.x = last.x + last.width;
    else if (side < 0 && ground.x > wide) ground.x = last.x - ground.width;
  }
}

/** Who fights there: a figure that can be moved and told what to do. Without a picture he fights all the same, unseen. */
export interface Fighter {
  x: number;
  readonly width: number;
  /** Of his picture; 0 is none. */
  resId: number;
  play(action: string, resId?: number): void;
  show(isShown: boolean): void;
}

/** One line of the fight. */
export class Line {
  isMoving = false;
  private isDying = false;
  private isAttacking = false;
  private isStruck = false;
  private isPassed = false;

  constructor(
    readonly own: Fighter,
    readonly enemy: Fighter,
    private readonly blow: Fighter,
    /** 1, or -1 where everything comes from the left. */
    private readonly side: number,
    /** Pixels that are seen. */
    private readonly wide: number,
  ) {
    this.blow.show(false);
    this.comeAgain();
  }

  /** The enemy waits out of sight. */
  private comeAgain(): void {
    const far = this.wide + 100 + CommonUtils.it().getRandomNum(1, 50);
    this.enemy.x = this.side > 0 ? far : this.wide - far - this.enemy.width;
  }

  set(ownId: number, enemyId: number): void {
    this.own.resId = ownId;
    this.enemy.resId = enemyId;
    this.own.play(Act.RUN);
    this.enemy.play(Act.RUN);
  }

  /** True while there is somebody to fight. */
  update(): boolean {
    const { own, enemy, side } = this;
    if (this.isMoving) enemy.x -= side * (this.isDying ? m_bgRollSpeed : RUN_SPEED);
    const gap = (enemy.x - own.x) * side;
    if (!this.isAttacking && !this.isDying && gap <= m_playAttackJianJu) {
      this.isAttacking = true;
      own.play(Act.ATTACK);
    }
    if (!this.isMoving) return false;
    if (!this.isStruck && gap <= m_playAttackJianJu) {
      this.isStruck = true;
      this.blow.show(true);
      this.blow.play(Act.HIT, own.resId);
    }
    if (this.isDying && gap <= m_dieJianJu) {
      this.reset();
      return false;
    }
    if (!this.isDying && gap <= m_playDieJianJu) {
      this.isDying = true;
      enemy.play(Act.DIE);
    } else if (!this.isPassed && gap <= m_playRunJianJu) {
      this.isPassed = true;
      this.blow.show(false);
      own.play(Act.RUN);
    }
    return true;
  }

  private reset(): void {
    this.isMoving = this.isDying = this.isAttacking = this.isStruck = this.isPassed = false;
    this.comeAgain();
    this.enemy.play(Act.RUN);
    this.own.play(Act.RUN);
  }
}
