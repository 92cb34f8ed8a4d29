// A squad: a leader and his soldiers, who share one health. It chooses its enemy, charges, and loses soldiers as its
// health falls.

import { LMgr } from '#core/language/LMgr';
import { BONUS } from '#data/battle/armyBonus';
import { ArmType, type AttributeConf, type BattleArm } from '#protocol/records/battle';
import type { Battlefield } from './Battlefield';
import {
  fanOffset,
  getAtkFormation,
  getObjId,
  isMelee,
  MOST_SOLDIERS,
  MOVES,
  type Offset,
  type Side,
  SLOTS,
} from './FormationDefine';
import { bonusOf, Skill } from './Skill';
import { type Troop, troopOf } from './troops';
import { View } from './View';

const SHOT_CHARGE_TIME = 2250;
/** Archers who are run into give way. */
const PUSH_TIME = 250;
const STAND: Offset = [0, 0];

const scaled = ([x, y]: Offset, factor: number): Offset => [x * factor, y * factor];
const plus = (a: Offset, b: Offset): Offset => [a[0] + b[0], a[1] + b[1]];

/** How a blow came: -1 is any but a charge. */
type By = ArmType | -1;

export class FormationView {
  readonly troop: Troop;
  readonly hero: View;
  /** Also those who fall just now. */
  readonly soldiers: View[] = [];
  readonly skill = new Skill(this);
  readonly singleHp: number;
  readonly maxHp: number;
  curHp: number;
  target: FormationView | null = null;
  isAlive = true;
  /** Its side is the faster one. */
  atkFirst = false;
  /** Its leader has made his opening move: it may look for enemies. */
  isReady = false;
  readonly buffs: number[] = [];
  private readonly bonuses = new Map<keyof typeof BONUS, number>();
  /** Health that one drawn soldier stands for. */
  private readonly soldierHp: number;

  constructor(
    readonly field: Battlefield,
    readonly side: Side,
    readonly slot: number,
    readonly army: Readonly<BattleArm>,
    readonly attributes: AttributeConf | undefined,
    place = slot,
  ) {
    const [x, y] = SLOTS[side][place] ?? SLOTS[side][0]!;
    const drawn = Math.min(army.Num, MOST_SOLDIERS);
    this.troop = troopOf(army.CId);
    this.hero = this.enlist(0, x, y);
    for (let i = 1; i <= drawn; i++) {
      const [dx, dy] = fanOffset(side, i);
      this.soldiers.push(this.enlist(i, x + dx, y + dy));
    }
    const health = bonusOf(BONUS.hp, this.troop.kind, attributes);
    this.singleHp = Math.max(1, Math.floor(this.troop.Hp * (1 + health)));
    this.maxHp = this.curHp = this.singleHp * army.Num;
    this.soldierHp = Math.max(1, Math.floor(this.maxHp / drawn));
  }

  private enlist(place: number, x: number, y: number): View {
    const { side, slot, troop, field } = this;
    const soldier = new View(field, getObjId(side, slot, place), troop.kind, x, y);
    if (soldier.isHero && troop.talk) soldier.line = LMgr.TC(troop.talk);
    return soldier;
  }

  /** Troops left; what is left of the last one fights on. */
  get count(): number {
    return Math.ceil(this.curHp / this.singleHp);
  }

  update(ms: number): void {
    this.hero.update(ms);
    for (let i = this.soldiers.length - 1; i >= 0; i--) this.soldiers[i]?.update(ms);
    if (this.isAlive && this.isReady && !this.target?.isAlive) this.findFView();
  }

  /** Nobody strikes before both have finished their opening moves. */
  skillUpdate(ms: number): void {
    if (this.isAlive && this.isReady && (!this.target || this.target.isReady)) this.skill.update(ms);
  }

  // ---- heroes' skills ------------------------------------------------------------------------------------------------

  addBuffId(id: number): void {
    this.buffs.push(id);
    this.bonuses.clear();
  }

  bonus(name: keyof typeof BONUS): number {
    let bonus = this.bonuses.get(name);
    if (bonus === undefined) {
      bonus = bonusOf(BONUS[name], this.troop.kind, this.attributes, this.buffs, this.field.qteBuffs);
      this.bonuses.set(name, bonus);
    }
    return bonus;
  }

  // ---- the enemy ---------------------------------------------------------------------------------------------------

  /** Who stands in the same column, else whoever is nearest. */
  findFView(): void {
    const enemies = this.field.enemies(this.side).squads;
    for (const slot of getAtkFormation(this.slot)) {
      const opposite = enemies.get(slot);
      if (opposite?.isAlive) {
        this.setTFView(opposite);
        return;
      }
    }
    let nearest: FormationView | null = null;
    let least = Infinity;
    for (const enemy of enemies.values()) {
      const distance = Math.hypot(enemy.hero.x - this.hero.x, enemy.hero.y - this.hero.y);
      if (!enemy.isAlive || distance > least) continue;
      least = distance;
      nearest = enemy;
    }
    this.setTFView(nearest);
  }

  setTFView(target: FormationView | null): void {
    this.target = target;
    this.hero.target = target?.hero ?? null;
    this.aim();
  }

  /** Each soldier picks his man. */
  private aim(): void {
    for (const soldier of this.soldiers) soldier.target = this.target?.getRandomView() ?? null;
  }

  getRandomView(): View | null {
    const alive = this.soldiers.filter((soldier) => soldier.isAlive);
    return alive[Math.floor(this.field.random() * alive.length)] ?? null;
  }

  /** A squad has lost soldiers or is gone: those who fought them turn to others. */
  onLoss(squad: FormationView): void {
    if (this.target !== squad) return;
    if (squad.isAlive) this.aim();
    else this.findFView();
  }

  // ---- the charge --------------------------------------------------------------------------------------------------

  /** Gives how far it will have come. */
  moveChargeFormation(target: FormationView | null): Offset {
    this.setTFView(target);
    const { gather, charge } = MOVES[this.side];
    const meetsMelee = target !== null && isMelee(target.troop.kind);
    if (!isMelee(this.troop.kind)) {
      const way = plus(gather, scaled(charge, meetsMelee ? 1 / 4 : 1));
      this.moveFormation(way, SHOT_CHARGE_TIME);
      return way;
    }
    const after = meetsMelee ? STAND : scaled(charge, target ? 3 / 4 : 1);
    const clash = meetsMelee ? () => this.onClash() : undefined;
    const bounce = meetsMelee ? () => {} : undefined;
    const start = (): void => this.field.scene.charging(this, true);
    this.hero.moveChargeTween(gather, charge, after, () => this.onChargeEnd(), start, clash);
    for (const soldier of this.soldiers)
      soldier.moveChargeTween(gather, charge, after, undefined, undefined, bounce);
    return plus(gather, meetsMelee ? scaled(charge, 3 / 4) : plus(charge, after));
  }

  moveFormation(way: Offset, ms: number): void {
    this.hero.moveTween(way, ms, () => {
      this.isReady = true;
    });
    for (const soldier of this.soldiers) soldier.moveTween(way, ms);
  }

  private onClash(): void {
    this.field.scene.charging(this, false);
    if (this.atkFirst && this.target) this.skill.firstAtk(this.target, this.troop.kind);
  }

  private onChargeEnd(): void {
    this.isReady = true;
    this.field.scene.charging(this, false);
    const { target } = this;
    if (!target || isMelee(target.troop.kind)) return;
    target.moveFormation(scaled(MOVES[target.side].charge, -1 / 2), PUSH_TIME);
    if (this.atkFirst) this.skill.firstAtk(target, this.troop.kind);
    else target.skill.firstAtk(this, ArmType.Long);
  }

  // ---- losses ------------------------------------------------------------------------------------------------------

  /** Soldiers fall where the blow came from. */
  delHP(damage: number, x: number, y: number, by: By): void {
    this.curHp = Math.max(0, this.curHp - damage);
    this.isAlive = this.curHp > 0;
    if (!this.isAlive) {
      this.field.scene.beaten(this, by, x, y);
      this.hero.death();
    }
    this.thin(Math.ceil(this.curHp / this.soldierHp), x, y, by);
    this.field.scene.hurt(this);
    this.field.onLoss(this);
  }

  private thin(left: number, x: number, y: number, by: By): void {
    const alive = this.soldiers.filter((soldier) => soldier.isAlive);
    if (alive.length <= left) return;
    const distance = (soldier: View): number => (soldier.x - x) ** 2 + (soldier.y - y) ** 2;
    alive.sort((a, b) => distance(b) - distance(a));
    for (const soldier of alive.slice(left)) this.fell(soldier, by);
  }

  private fell(soldier: View, by: By): void {
    if (by === ArmType.Cavalry) soldier.hitFly(this.target?.hero.radian ?? soldier.radian + Math.PI);
    else if (by === ArmType.Infantry && !this.isAlive) soldier.fear(this.hero.x, this.hero.y);
    else soldier.death();
  }

  /** A soldier has fallen for good. */
  delView(soldier: View): void {
    const index = this.soldiers.indexOf(soldier);
    if (index < 0) return;
    this.soldiers.splice(index, 1);
    soldier.clearUp();
  }

  clearUp(): void {
    for (const soldier of this.soldiers.splice(0)) soldier.clearUp();
    this.hero.clearUp();
    this.target = null;
  }

  getSpeed(): number {
    return Math.floor(this.troop.Speed);
  }
}
