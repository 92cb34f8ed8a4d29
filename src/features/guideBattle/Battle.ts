// The field of the scripted battle: two armies that march, charge and strike with real movements, while the script
// decides who falls. Each tick is a step.
import { ArmType } from '#protocol/index';
import { Crowd } from './Crowd';
import { Deaths } from './Deaths';
import { GuideFightNewGroupAI as Group } from './GuideFightNewGroupAI';
import type { GuideFightNewRoleAI as Role } from './GuideFightNewRoleAI';
import { distance, type Place, GuideFightNewUtils as Utils } from './GuideFightNewUtils';
import { firstDeaths, groupsOf, inOrder, type Script, type Troops } from './script';
import { enemiesOf, goalOf, isFirstLine, LATE_PLACES, type PlaceOf, placesFor } from './slots';

/** Steps of a formation, and how far its leader stands ahead. */
const SPACING = { x: 35, y: 25 };
/** Added to the ids of groups that come later. */
const LATE = 50;

/** What shows the battle. */
export interface Scene {
  /** Where those of a slot stand at the beginning. */
  placeOf: PlaceOf;
  makeRole(armyId: number, type: number, isAttacker: boolean, isLeader: boolean): Role;
  /** An arrow flies there; `onLanded` when it has come. */
  shoot(from: Role, to: Place, onLanded: () => void): void;
  /** Somebody has fallen, and the losses of this part of the script are complete. */
  onPhaseOver(): void;
}

/** One side. */
class Side {
  readonly groups: Group[] = [];
  /** Who hasn't left the field yet, in order. */
  readonly standing: Role[] = [];

  constructor(
    readonly isAttacker: boolean,
    readonly deaths: Deaths,
  ) {}

  get strength(): number {
    let sum = 0;
    for (const role of this.standing) if (!role.IsDead) sum += role.baseHp;
    return sum;
  }

  get isBeaten(): boolean {
    return this.standing.every((role) => role.IsDead);
  }
}

export class Battle {
  readonly attacker: Side;
  readonly defender: Side;
  readonly roles: Role[] = [];
  private readonly crowd = new Crowd();
  private isLate = false;
  private hasCharged = false;

  constructor(
    private readonly script: Script,
    private readonly scene: Scene,
    private readonly random: () => number = Math.random,
  ) {
    const { armInfo, deadInfo } = script;
    const sideOf = (isAttacker: boolean): Side => {
      const [army, dead] = isAttacker
        ? [armInfo.atkRow, deadInfo?.atk ?? []]
        : [armInfo.defRow, deadInfo?.def ?? []];
      return new Side(isAttacker, new Deaths(firstDeaths(dead, army, isAttacker), isAttacker));
    };
    this.attacker = sideOf(true);
    this.defender = sideOf(false);
    this.place(this.attacker, groupsOf(armInfo.atkRow));
    this.place(this.defender, groupsOf(armInfo.defRow));
    this.chooseEnemies();
  }

  private enemyOf(side: Side): Side {
    return side.isAttacker ? this.defender : this.attacker;
  }

  private sideOf(role: Role): Side {
    return role.isAtkRole ? this.attacker : this.defender;
  }

  // ---- armies ------------------------------------------------------------------------------------------------------

  private place(side: Side, troops: readonly Troops[]): void {
    const taken = new Set<number>();
    for (const group of inOrder(troops)) {
      const slot = placesFor(group.type).find((place) => !taken.has(place));
      if (slot === undefined) continue;
      taken.add(slot);
      this.makeGroup(side, group, slot);
    }
  }

  private makeGroup(side: Side, { armyId, type, count }: Troops, slot: number, offset = 0): Group {
    const { isAttacker } = side;
    const { scene } = this;
    const base = scene.placeOf(slot, isAttacker);
    const ahead = isAttacker ? 1 : -1;
    const leader = scene.makeRole(armyId, type, isAttacker, true);
    leader.setPos(base.x + ahead * SPACING.x, base.y - ahead * SPACING.y);
    const places = Utils.getPosBase(
      SPACING.x,
      SPACING.y,
      Math.max(0, count - 1),
      isAttacker,
      Utils.GROUP_LINE_MAX,
    );
    const others = places.map(({ x, y }) => {
      const role = scene.makeRole(armyId, type, isAttacker, false);
      role.setPos(base.x + x, base.y + y);
      return role;
    });
    const onCarried = (group: Group): void => this.aimAnew(group);
    const group = new Group(isAttacker, slot, type, leader, others, offset, this.random, onCarried);
    group.isFirstLine = isFirstLine(slot);
    group.moveToPoint(scene.placeOf(goalOf(slot), !isAttacker));
    group.playStandMovie();
    side.groups.push(group);
    side.groups.sort((a, b) => a.groupID - b.groupID);
    for (const role of group.all) this.enlist(role, side);
    return group;
  }

  private enlist(role: Role, side: Side): void {
    this.roles.push(role);
    side.standing.push(role);
    role.comRoleObj.onStrike = () => this.strikeHome(role);
    role.comRoleObj.onShot = () => this.shoot(role);
    role.comRoleObj.onFallen = () => this.bury(role, side);
  }

  /** Friends come, and the script goes on: once. */
  createNewArms(): void {
    if (this.isLate) return;
    this.isLate = true;
    const { addArms, deadArms, newDead, killArms } = this.script.heroInfo;
    for (const [i, troops] of groupsOf(addArms).slice(0, LATE_PLACES.length).entries())
      this.makeGroup(this.attacker, troops, LATE_PLACES[i] as number, LATE).playNormalAttack();
    this.attacker.deaths.extend(deadArms);
    this.attacker.deaths.extend(newDead);
    this.defender.deaths.extend(killArms);
  }

  // ---- a step ------------------------------------------------------------------------------------------------------

  step(): void {
    this.crowd.gather(this.roles);
    this.chooseEnemies();
    this.hasCharged = false;
    for (const side of [this.attacker, this.defender]) for (const group of side.groups) this.act(group, side);
    if (!this.hasCharged) return;
    for (const side of [this.attacker, this.defender])
      for (const group of side.groups) if (!group.IsDead) group.syncEndPoint();
  }

  /** While somebody talks, only what is carried on goes on. */
  drift(): void {
    for (const group of this.attacker.groups) if (group.IsCanMove()) group.movePos();
  }

  /** Pictures move in any case. */
  animate(): void {
    for (const role of this.roles) if (role.comRoleObj.visible) role.comRoleObj.tick();
  }

  private chooseEnemies(): void {
    for (const side of [this.attacker, this.defender]) {
      for (const group of side.groups) {
        if (group.IsDead) continue;
        if (!group.targetObj || group.targetObj.IsDead) this.findEnemy(group, this.enemyOf(side));
        else if (group.IsNormalAttack) this.keepAim(group);
      }
    }
  }

  private findEnemy(group: Group, enemies: Side): void {
    if (group.targetObj) group.targetObj = null;
    if (group.IsPlayBaseSkill) group.playNormalAttack();
    for (const slot of enemiesOf(group.basePosIndex)) {
      const found = enemies.groups.find((enemy) => enemy.basePosIndex === slot && !enemy.IsDead);
      if (!found) continue;
      group.targetObj = found;
      return;
    }
    group.playStandMovie();
  }

  private keepAim(group: Group): void {
    for (const role of group.all)
      if (!role.IsDead && (role.isBigArmy || !role.target || role.target.IsDead))
        role.target = this.aimFor(role);
  }

  private aimAnew(group: Group): void {
    for (const role of group.all) if (!role.IsDead) role.target = this.aimFor(role);
  }

  /** One of those who fall next, if hardly anybody aims at him yet; else the last of those. */
  private aimFor(role: Role): Role | null {
    const { standing, deaths } = this.enemyOf(this.sideOf(role));
    const next = deaths.nextArmy;
    let least = Number.POSITIVE_INFINITY;
    for (const enemy of standing) if (!enemy.IsDead) least = Math.min(least, enemy.lockedCount);
    let found: Role | null = null;
    for (const enemy of standing) {
      if (enemy.IsDead || enemy.lockedCount > least) continue;
      if (enemy.armyID === next) return enemy;
      found = enemy;
    }
    return found;
  }

  private act(group: Group, side: Side): void {
    group.updateCount();
    if (group.IsDead) return;
    if (group.IsPlayBaseSkill && group.IsCanAttack()) this.charge(group, side);
    else this.fight(group);
    if (!group.targetObj || group.IsDead) return;
    if (group.IsCanPlayBaseSkill()) group.playBaseSkill();
    else if (!group.IsCanMove()) this.moveEach(group);
    else if (group.isFirstLine || this.isWayFree(group)) group.movePos();
    else group.playNormalAttack();
  }

  private charge(group: Group, side: Side): void {
    const struck = group.targetObj;
    if (!struck) return;
    const { deaths } = this.enemyOf(side);
    const { armyID, IsDead } = struck.bigArmy;
    const info = IsDead ? null : deaths.infoOf(armyID);
    const killed = struck.playReturnMove(group, info ? Math.min(info.deadSkill, info.lastCount) : 0);
    const isCavalry = group.armyType === ArmType.Cavalry;
    group.playNormalAttack(isCavalry ? Utils.CAVALRY_FASE_RUN_FRAME : Utils.INFANTRY_RETURN_FRAME);
    if (killed > 0) deaths.book(armyID, killed);
    this.hasCharged = true;
  }

  private fight(group: Group): void {
    const leader = group.bigArmy;
    if (!leader.IsDead && leader.IsCanAttack() && group.armyType === ArmType.Long && !group.IsNormalAttack)
      group.playNormalAttack();
    for (const role of group.all) if (!role.IsDead && role.IsCanAttack()) this.strike(role);
  }

  private strike(role: Role): void {
    const { target } = role;
    const isWorthIt = target && !target.IsDead && this.sideOf(target).deaths.mayStrike(target.armyID);
    if (isWorthIt) role.comRoleObj.playAttackMovie();
    else role.target = this.aimFor(role);
  }

  private isWayFree(group: Group): boolean {
    const next = group.getNextPos();
    if (!next) return false;
    const inWay = this.crowd.at(next.x, next.y, (role) => role.groupID !== group.groupID);
    return !inWay || (group.IsPlayBaseSkill && inWay.groupID === group.targetObj?.groupID);
  }

  // ---- soldier by soldier ------------------------------------------------------------------------------------------

  private moveEach(group: Group): void {
    for (const role of group.all) if (!role.IsDead && !role.IsCanAttack()) this.moveOne(role);
  }

  private moveOne(role: Role): void {
    const near = this.enemyInReach(role);
    if (near) {
      role.target = near;
      this.strike(role);
    } else if (!role.moveToNextPos() && !this.stepTowards(role)) {
      role.target = this.aimFor(role);
      this.stepTowards(role);
    }
  }

  private stepTowards(role: Role): boolean {
    const free = role.getFindPoints().find(({ x, y }) => !this.crowd.at(x, y, (other) => other !== role));
    if (!free) return false;
    const next = Utils.getLinePoint(role.x, role.y, free.x, free.y, role.moveSpeed);
    role.moveToPos(next.x, next.y);
    return true;
  }

  private enemyInReach(role: Role): Role | null {
    const { standing, deaths } = this.enemyOf(this.sideOf(role));
    const next = deaths.nextArmy;
    let found: Role | null = null;
    for (const enemy of standing) {
      if (enemy.IsDead || distance(role, enemy) > role.atkDistance) continue;
      if (enemy.armyID === next) return enemy;
      if (deaths.infoOf(enemy.armyID)) found = enemy;
    }
    return found;
  }

  // ---- blows and deaths --------------------------------------------------------------------------------------------

  /** Arrows strike when they land. */
  private strikeHome(role: Role): void {
    if (role.armyType !== ArmType.Long) this.hit(role.target);
  }

  private shoot(role: Role): void {
    const { target } = role;
    if (target) this.scene.shoot(role, { x: target.x, y: target.y }, () => this.hit(role.target));
  }

  private hit(role: Role | null): void {
    if (!role || role.IsDead) return;
    const side = this.sideOf(role);
    const group = side.groups.find(({ groupID }) => groupID === role.groupID);
    if (!group || group.IsDead || group.IsPlayBaseSkill) return;
    if (!side.deaths.takesBlow(role, this.enemyOf(side).deaths, this.isLate)) return;
    this.kill(role.isBigArmy ? this.whoFallsFor(role, group) : role);
  }

  /** A leader falls last. */
  private whoFallsFor(leader: Role, group: Group): Role {
    leader.hitCount++;
    const other = group.subArms.find((role) => !role.IsDead);
    if (other) leader.hitCount = 0;
    return other ?? leader;
  }

  kill(role: Role): void {
    if (!role.playDeadMovie()) return;
    if (role.isBigArmy) role.setCount(0, 1);
    this.sideOf(role).deaths.count(role);
  }

  private bury(role: Role, side: Side): void {
    role.leave();
    side.standing.splice(side.standing.indexOf(role), 1);
    if (this.attacker.isBeaten || this.defender.isBeaten || this.defender.deaths.isComplete)
      this.scene.onPhaseOver();
  }

  leaderOf(armyId: number): Role | null {
    return (
      this.attacker.standing.find((role) => role.isBigArmy && role.armyID === armyId && !role.IsDead) ?? null
    );
  }

  onDestroy(): void {
    for (const role of this.roles) role.onDestroy();
  }
}
