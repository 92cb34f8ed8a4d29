// One soldier, or the leader of a squad: where he is, what he does, whom he fights.
import type { CrowdAgent } from '#engine/index';
import type { ArmType } from '#protocol/records/battle';
import type { Battlefield } from './Battlefield';
import { type Action, Consts, getAtkDis } from './Consts';
import { getFDir, getFIdx, getIdx, isMelee, type Offset, Side } from './FormationDefine';
import { type Facing, facingOf, RADIANS } from './facing';
import { March } from './March';

const GATHER_TIME = 1000;
const CHARGE_TIME = 1000;
const REBOUND_TIME = 250;
const PASS_TIME = 1250;
const RUN_OUT_TIME = 1500;

const THROW = { distance: 100, ms: 200, spread: Math.PI / 6 };
const FLIGHT = { distance: 50, least: 1500, most: 2000, fade: 0.8 };
const TALK = { every: 3000, odds: 0.5 };
/** After the charge, those who have run into each other come apart first. */
const SPREAD_TIME = 800;
/** Standing in a crowd, nobody follows every little push. */
const PUSH = 2;
const STEP_ASIDE = 0.1;

/** How a soldier comes to his end. */
export const enum Fall {
  None = 0,
  Dying = 1,
  Thrown = 2,
  Fleeing = 3,
}

export class View {
  readonly side: Side;
  readonly squad: number;
  readonly isHero: boolean;
  // Numbers from the start, so that a step writes them where they are.
  x = 0;
  y = 0;
  action: Action = 'stand';
  facing: Facing;
  target: View | null = null;
  isAlive = true;
  fall = Fall.None;
  /** Of his fall, from 0 to 1. */
  fallen = 0;
  /** He has made his opening move and now fights on his own. */
  isReady = false;
  /** What he says first. */
  line = '';
  private march: March | null = null;
  private sinceArrival = 0;
  private sinceShot = 0;
  private sinceTalk = 0;
  private fallTime: number = Consts.DIE_TIME;
  private readonly agent: CrowdAgent;

  constructor(
    private readonly field: Battlefield,
    readonly id: number,
    readonly kind: ArmType,
    x: number,
    y: number,
  ) {
    this.x = x;
    this.y = y;
    this.side = getFDir(id);
    this.squad = getFIdx(id);
    this.isHero = getIdx(id) === 0;
    this.facing = this.side === Side.Up ? 'LeftDown' : 'RightUp';
    // Leaders don't all speak at once.
    if (this.isHero) this.sinceTalk = TALK.every * field.random();
    this.agent = field.crowd.add(x, y);
    this.agent.tag = id;
    field.scene.joined(this);
  }

  update(ms: number): void {
    if (this.march?.go(ms)) this.march = null;
    if (this.fall !== Fall.None) this.sink(ms);
    else if (!this.march) this.act(ms);
  }

  private act(ms: number): void {
    if (!this.field.isLive || !this.isReady) {
      this.halt('stand', Consts.AGENT_maxNeighbors);
      return;
    }
    this.sinceArrival += ms;
    this.steer();
    if (this.action === 'attack' && !isMelee(this.kind)) this.shoot(ms);
    if (this.isHero) this.talk(ms);
  }

  // ---- fighting ----------------------------------------------------------------------------------------------------

  private steer(): void {
    const { agent, target } = this;
    if (!target) this.halt('stand', Consts.AGENT_maxNeighbors);
    else {
      this.lookAlong(target.x - this.x, target.y - this.y);
      if (!this.isInReach(target)) this.run(target);
      else if (this.sinceArrival < SPREAD_TIME) this.makeRoom();
      else this.halt('attack', 0);
    }
    const pushed = Math.abs(agent.x - this.x) + Math.abs(agent.y - this.y);
    if (this.action !== 'run' && pushed <= PUSH) return;
    this.x = agent.x;
    this.y = agent.y;
  }

  private run(target: View): void {
    const { agent } = this;
    const dx = target.x - agent.x;
    const dy = target.y - agent.y;
    const length = Math.max(1, Math.sqrt(dx * dx + dy * dy));
    agent.preferredX = dx / length;
    agent.preferredY = dy / length;
    agent.maxNeighbours = Consts.AGENT_maxNeighbors;
    this.action = 'run';
  }

  /** Who is pushed aside takes steps. */
  private makeRoom(): void {
    const { velocityX, velocityY } = this.agent;
    const isPushed = Math.abs(velocityX) + Math.abs(velocityY) > STEP_ASIDE;
    this.halt(isPushed ? 'run' : 'attack', Consts.AGENT_maxNeighbors);
  }

  /** Those who strike stand fast, and others go round them. */
  private halt(action: Action, neighbours: number): void {
    this.agent.preferredX = this.agent.preferredY = 0;
    this.agent.maxNeighbours = neighbours;
    this.action = action;
  }

  isInReach(target: View): boolean {
    const reach = getAtkDis(this.kind);
    return (target.x - this.x) ** 2 + (target.y - this.y) ** 2 <= reach * reach;
  }

  private shoot(ms: number): void {
    this.sinceShot += ms;
    if (this.sinceShot < Consts.ATK_TIME) return;
    this.sinceShot -= Consts.ATK_TIME;
    if (this.target) this.field.scene.shot(this, this.target);
  }

  private talk(ms: number): void {
    this.sinceTalk += ms;
    if (this.sinceTalk <= TALK.every) return;
    this.sinceTalk = 0;
    if (this.field.random() > TALK.odds) this.say();
  }

  /** His troop's own line at first, later whatever comes to his mind. */
  say(): void {
    this.field.scene.said(this, this.line);
    this.line = '';
  }

  private lookAlong(dx: number, dy: number): void {
    if (dx !== 0 || dy !== 0) this.facing = facingOf(dx, dy);
  }

  // ---- moves of the whole squad --------------------------------------------------------------------------------------

  moveTween([dx, dy]: Offset, ms: number, ended?: () => void): void {
    const x = this.x + dx;
    const y = this.y + dy;
    this.setOut(x, y)?.to(x, y, ms, () => this.settle(ended));
  }

  /** Gathers, runs at the enemy, and bounces back from him, breaks through or runs out. */
  moveChargeTween(
    gather: Offset,
    charge: Offset,
    after: Offset,
    ended?: () => void,
    onGathered?: () => void,
    onClash?: () => void,
  ): void {
    const gatherX = this.x + gather[0];
    const gatherY = this.y + gather[1];
    const x = gatherX + charge[0];
    const y = gatherY + charge[1];
    const march = this.setOut(x, y)?.to(gatherX, gatherY, GATHER_TIME, onGathered);
    const settle = (): void => this.settle(ended);
    if (onClash) {
      march
        ?.to(x, y, CHARGE_TIME, onClash)
        .to(x - charge[0] / 4, y - charge[1] / 4, REBOUND_TIME, settle, true);
    } else if (this.target) march?.to(x + after[0], y + after[1], PASS_TIME, settle);
    else march?.to(x, y, CHARGE_TIME).to(x + after[0], y + after[1], RUN_OUT_TIME, settle, true);
  }

  private setOut(x: number, y: number): March | null {
    if (!this.isAlive) return null;
    this.lookAlong(x - this.x, y - this.y);
    this.halt('run', 0);
    this.march = new March(this);
    return this.march;
  }

  private settle(ended?: () => void): void {
    this.place(this.x, this.y);
    this.sinceArrival = 0;
    this.isReady = true;
    ended?.();
    this.field.scene.arrived(this);
  }

  private place(x: number, y: number): void {
    this.agent.x = x;
    this.agent.y = y;
  }

  // ---- the end ------------------------------------------------------------------------------------------------------

  death(): void {
    this.end(Fall.Dying, Consts.DIE_TIME);
    this.action = 'die';
  }

  /** Thrown by riders, roughly the way they look (counter-clockwise from the right). */
  hitFly(angle: number): void {
    this.end(Fall.Thrown, THROW.ms);
    const way = angle + THROW.spread * (2 * this.field.random() - 1);
    const x = this.x + THROW.distance * Math.cos(way);
    const y = this.y - THROW.distance * Math.sin(way);
    this.place(x, y);
    this.march = new March(this).to(x, y, THROW.ms, () => this.death());
  }

  /** Runs away from a place until nobody sees him any more. */
  fear(x: number, y: number): void {
    const dx = this.x - x;
    const dy = this.y - y;
    const stretch = FLIGHT.distance / (Math.sqrt(dx * dx + dy * dy) || 1);
    const ms = FLIGHT.least + (FLIGHT.most - FLIGHT.least) * this.field.random();
    this.end(Fall.Fleeing, ms);
    this.action = 'run';
    this.lookAlong(dx, dy);
    this.march = new March(this).to(this.x + dx * stretch, this.y + dy * stretch, ms);
    this.field.scene.fled(this);
  }

  private end(fall: Fall, ms: number): void {
    this.isAlive = false;
    this.fall = fall;
    this.fallTime = ms;
    this.fallen = 0;
    this.march = null;
    this.halt('stand', 0);
  }

  private sink(ms: number): void {
    if (this.fallen >= 1) return;
    this.fallen = Math.min(1, this.fallen + ms / this.fallTime);
    if (this.fallen < 1 || this.fall === Fall.Thrown) return;
    this.field.crowd.remove(this.agent);
    if (!this.isHero) this.field.formation(this.side).delView(this);
  }

  get radian(): number {
    return RADIANS[this.facing];
  }

  /** Of those who run away, less and less is seen. */
  get alpha(): number {
    return this.fall === Fall.Fleeing ? 1 - FLIGHT.fade * this.fallen : 1;
  }

  clearUp(): void {
    this.field.crowd.remove(this.agent);
    this.march = null;
    this.target = null;
    this.field.scene.left(this);
  }
}
