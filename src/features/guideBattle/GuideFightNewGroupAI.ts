// A leader and up to 16 others of the scripted battle. They march, charge and are thrown back together; then each fights
// for himself.
import { ArmType } from '#protocol/index';
import type { GuideFightNewRoleAI as Role } from './GuideFightNewRoleAI';
import { distance, type Place, GuideFightNewUtils as Utils } from './GuideFightNewUtils';

/**
 * A group starts with March and ends in Fight. Charge and Carried lie between them for those who
 * charge or are struck; nothing leads back to March.
 */
const enum Step {
  March = 1,
  Charge = 2,
  /** Running on after a charge, or thrown back by one. */
  Carried = 3,
  Fight = 4,
}

/** Ticks of a charge. */
const CHARGE = 35;
/** Who is killed by a charge slides. */
const DRIFT = { struck: -2.5, thrown: 1.5 };
/**
 * Distance handed to getLinePoint() when getNextPos() looks towards the end; it doesn't change how
 * fast the group moves.
 */
const LOOK_AHEAD = 5;

/**
 * Archers have no entry. The fallback of 0 for the distance then keeps IsCanPlayBaseSkill() false
 * for them.
 */
const CHARGES: { readonly [Type in ArmType]?: readonly [speed: number, from: number] } = {
  [ArmType.Cavalry]: [Utils.BASE_SKILL_CAVALRY_SPEED, Utils.BASE_SKILL_CAVALRY_DISTANCE],
  [ArmType.Infantry]: [Utils.BASE_SKILL_INFANTRY_SPEED, Utils.BASE_SKILL_INFANTRY_DISTANCE],
};
/** They stand when such a charge comes. */
const HOLDS: { readonly [Type in ArmType]?: ArmType } = {
  [ArmType.Infantry]: ArmType.Cavalry,
  [ArmType.Cavalry]: ArmType.Long,
};

/**
 * The group has one velocity, reckoned from its leader, and its living soldiers are moved by it
 * together, which keeps the formation. On the march it is made anew from the end on each move; in
 * a charge it is set once and kept. The end must therefore be null whenever a velocity is to last.
 */
export class GuideFightNewGroupAI {
  readonly groupID: number;
  readonly all: readonly Role[];
  isFirstLine = false;
  private step = Step.March;
  private enemy: GuideFightNewGroupAI | null = null;
  private end: Place | null = null;
  private readonly velocity: Place = { x: 0, y: 0 };
  private chargeLeft = 0;
  private carriedLeft = 0;
  private hasCharged = false;

  constructor(
    readonly isAtkModel: boolean,
    readonly basePosIndex: number,
    readonly armyType: number,
    readonly bigArmy: Role,
    readonly subArms: readonly Role[],
    offset: number,
    private readonly random: () => number,
    private readonly onCarried: (group: GuideFightNewGroupAI) => void,
  ) {
    // Place 3 with offset 0 gives 1003 for an attacker and 2003 for a defender. The sides stay
    // apart as long as place and offset together are below 1000.
    this.groupID = (isAtkModel ? 1000 : 2000) + basePosIndex + offset;
    this.all = [bigArmy, ...subArms];
    for (const role of this.all) role.groupID = this.groupID;
  }

  get lastCount(): number {
    let count = 0;
    for (const role of this.all) if (!role.IsDead) count++;
    return count;
  }

  /** The dead still slide. */
  get IsDead(): boolean {
    // Counts as alive while it is being carried, even if nobody is left, so that movePos() goes on
    // sliding the fallen until carriedLeft is 0.
    return this.carriedLeft === 0 && this.all.every((role) => role.IsDead);
  }

  get IsPlayBaseSkill(): boolean {
    return this.step === Step.Charge;
  }

  get IsNormalAttack(): boolean {
    return this.step === Step.Fight;
  }

  private get speed(): number {
    return this.isAtkModel ? Utils.BASE_ATK_SPEED : Utils.BASE_DEF_SPEED;
  }

  /** To the leader of its enemy; far when there is none. */
  private get gap(): number {
    const { enemy } = this;
    // Infinity makes the comparisons in IsCanAttack() and IsCanPlayBaseSkill() fail without a
    // separate question for a missing enemy.
    return enemy && !enemy.IsDead ? distance(this.bigArmy, enemy.bigArmy) : Number.POSITIVE_INFINITY;
  }

  // ---- whom it fights ----------------------------------------------------------------------------------------------

  get targetObj(): GuideFightNewGroupAI | null {
    return this.enemy;
  }

  /**
   * A dead enemy is kept as the group's target, but the soldiers get none. After the march the
   * velocity is turned to the new enemy here, because movePos() does so only while there is an
   * end.
   */
  set targetObj(enemy: GuideFightNewGroupAI | null) {
    this.enemy = enemy;
    this.shareTargets(enemy && !enemy.IsDead ? enemy : null);
    if (!enemy) this.turn(0, 0);
    else if (this.step !== Step.March) this.head(enemy.bigArmy, this.speed);
  }

  private shareTargets(enemy: GuideFightNewGroupAI | null): void {
    for (const role of this.all) {
      if (role.IsDead) continue;
      // Leader aims at leader. For the others the choice is made one by one, by lockedCount at
      // that moment.
      role.target = enemy && (role === this.bigArmy ? enemy.bigArmy : enemy.leastAimedAt());
    }
  }

  /**
   * With equal counts the earlier one wins: of 2, 1, 1 it's the second. The leader is taken when
   * no other soldier lives.
   */
  private leastAimedAt(): Role {
    let found: Role | null = null;
    for (const role of this.subArms)
      if (!role.IsDead && (!found || role.lockedCount < found.lockedCount)) found = role;
    return found ?? this.bigArmy;
  }

  private turn(x: number, y: number): void {
    this.velocity.x = x;
    this.velocity.y = y;
  }

  private head({ x, y }: Place, speed: number): void {
    const from = this.bigArmy;
    const to = Utils.getLinePoint(from.x, from.y, x, y, speed);
    this.turn(to.x - from.x, to.y - from.y);
  }

  moveToPoint(end: Place): void {
    // A copy, because a leader given as the place walks on. To follow him syncEndPoint() has to be
    // called again.
    this.end = { x: end.x, y: end.y };
  }

  /** On the march its end follows the enemy. */
  syncEndPoint(): void {
    if (this.step === Step.March && this.enemy) this.moveToPoint(this.enemy.bigArmy);
  }

  // ---- what it may do ----------------------------------------------------------------------------------------------

  IsCanAttack(): boolean {
    // Archers may shoot on the march; the others must be charging or fighting.
    const mayStrike = this.IsPlayBaseSkill || this.IsNormalAttack || this.armyType === ArmType.Long;
    return mayStrike && this.gap <= this.bigArmy.atkDistance;
  }

  /**
   * The order matters. A group being carried has to move although an enemy is within reach, so
   * that is asked first. A charge stops when the enemy's leader is nearer than one step of it, or
   * it would run past him.
   */
  IsCanMove(): boolean {
    if (this.carriedLeft > 0) return true;
    if (this.IsCanAttack()) return false;
    if (this.end && distance(this.bigArmy, this.end) <= this.speed) return false;
    if (this.IsPlayBaseSkill && this.gap < (CHARGES[this.armyType as ArmType]?.[0] ?? 0)) return false;
    return !this.IsNormalAttack;
  }

  IsCanPlayBaseSkill(): boolean {
    const from = CHARGES[this.armyType as ArmType]?.[1] ?? 0;
    const { gap } = this;
    // Closer than twice the reach there is no room left for a charge.
    return this.step === Step.March && this.isFirstLine && gap <= from && gap > 2 * this.bigArmy.atkDistance;
  }

  /** Where its leader will be next. */
  getNextPos(): Place | null {
    const { x, y } = this.bigArmy;
    if (this.end) return Utils.getLinePoint(x, y, this.end.x, this.end.y, LOOK_AHEAD);
    const { velocity } = this;
    return velocity.x === 0 && velocity.y === 0 ? null : { x: x + velocity.x, y: y + velocity.y };
  }

  // ---- moving ------------------------------------------------------------------------------------------------------

  movePos(): void {
    // Before the question for IsDead, since the last slide sets carriedLeft to 0 and a group
    // without survivors is finished from then on.
    if (this.carriedLeft > 0) this.slide();
    if (this.IsDead) return;
    if (this.end) {
      this.head(this.end, this.speed);
      this.shift();
    }
    const isCharging = this.step === Step.Charge || this.step === Step.Carried;
    if (!isCharging || this.chargeLeft === 0 || !this.enemy || this.enemy.IsDead) return;
    // playBaseSkill() sets 35 and moves at once, so that call leaves 34. The group runs 34 steps
    // in full, and the 35th call turns the charge into a fight.
    if (--this.chargeLeft === 0) this.playNormalAttack();
    else this.shift();
  }

  private shift(): void {
    const { x, y } = this.velocity;
    for (const role of this.all) if (!role.IsDead) role.setPos(role.x + x, role.y + y);
  }

  private slide(): void {
    this.step = Step.Carried;
    const { x, y } = this.velocity;
    // Only the fallen are moved here; the living are moved by movePos(). Their drift comes on top
    // of the velocity. At a velocity of 2, those thrown back get -2 and a drift of -3, which makes
    // -5 a tick; those who were struck but held get 2 - 5 = -3.
    for (const role of this.all)
      if (role.IsDead && role.drift) role.setPos(role.x + x + role.drift.x, role.y + y + role.drift.y);
    if (--this.carriedLeft > 0) return;
    this.bigArmy.comRoleObj.clearRunEffect();
    this.turn(0, 0);
    this.step = Step.Fight;
    // Last, so that the listener finds the group standing and in Fight.
    this.onCarried(this);
  }

  // ---- charges -----------------------------------------------------------------------------------------------------

  playBaseSkill(): void {
    if (!this.IsCanPlayBaseSkill() || !this.enemy) return;
    this.step = Step.Charge;
    this.hasCharged = true;
    // With an end left, movePos() would replace the speed of the charge by that of the march.
    this.end = null;
    this.chargeLeft = CHARGE;
    this.head(this.enemy.bigArmy, CHARGES[this.armyType as ArmType]?.[0] ?? 0);
    this.bigArmy.comRoleObj.playRunEffect();
    this.movePos();
  }

  /** `ticks`: it's still carried on for so long. */
  playNormalAttack(ticks = 0): void {
    // Nothing else is changed yet: the group keeps its velocity, and slide() brings it to Fight
    // when the ticks have run out.
    if (ticks > 0) {
      this.carriedLeft = ticks;
      return;
    }
    // When a charge runs out while the group is still carried, it stops here, but the step is left
    // to slide().
    if (this.carriedLeft === 0) this.step = Step.Fight;
    if (this.hasCharged) this.bigArmy.comRoleObj.clearRunEffect();
    this.end = null;
    this.turn(0, 0);
  }

  /** A charge strikes it; tells how many fall, of so many at most. */
  playReturnMove(by: GuideFightNewGroupAI, share: number): number {
    // At least half of the share, rounded up: a share of 5 and a random value of 0.5 give 3.75, so
    // 4 are wanted.
    const wanted = Math.ceil(share * (0.5 + 0.5 * this.random()));
    // Reckoned before throwBack(), which turns the velocity round and then writes its own values
    // into this same object. The fallen share it.
    const drift = { x: this.velocity.x * DRIFT.struck, y: this.velocity.y * DRIFT.struck };
    if (HOLDS[by.armyType as ArmType] !== this.armyType) this.throwBack(by, drift);
    let killed = 0;
    // From the last soldier to the first, and the leader only if the others weren't enough,
    // because distances and the march are measured from him.
    for (let i = this.subArms.length - 1; i >= 0 && killed < wanted; i--) {
      if (this.fell(this.subArms[i] as Role, drift)) killed++;
    }
    if (killed < wanted && this.fell(this.bigArmy, drift)) {
      // updateCount() passes over a dead leader, so the 0 has to be shown here.
      this.bigArmy.setCount(0, 1);
      killed++;
    }
    this.end = null;
    return killed;
  }

  /**
   * Whoever doesn't fall now isn't counted and keeps the drift he may have from before.
   */
  private fell(role: Role, drift: Place): boolean {
    if (!role.playDeadMovie()) return false;
    role.drift = drift;
    return true;
  }

  private throwBack(by: GuideFightNewGroupAI, drift: Place): void {
    const isCavalry = by.armyType === ArmType.Cavalry;
    const half = Utils.CAVALRY_FASE_RUN_FRAME / 2;
    // Cavalry carries it for half of the frames and a random part of the other half; infantry for
    // a fixed time.
    this.carriedLeft = isCavalry ? half + Math.ceil(half * this.random()) : Utils.INFANTRY_RETURN_FRAME;
    const ahead = this.end ?? this.bigArmy.target;
    // A standing group has no velocity to turn round. So it is first headed towards its end or its
    // leader's target, and the lines below reverse that.
    if (ahead && (isCavalry || this.armyType === ArmType.Long)) this.head(ahead, this.speed);
    this.turn(-this.velocity.x, -this.velocity.y);
    drift.x = this.velocity.x * DRIFT.thrown;
    drift.y = this.velocity.y * DRIFT.thrown;
  }

  // ---- looks -------------------------------------------------------------------------------------------------------

  updateCount(): void {
    if (!this.bigArmy.IsDead) this.bigArmy.setCount(this.lastCount, this.all.length);
  }

  playStandMovie(): void {
    for (const role of this.all) role.comRoleObj.playStandMovie();
  }
}
