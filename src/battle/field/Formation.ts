// One side of a battle: up to six squads.
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { ArmType, type BattleArm, type BattleInfoEx } from '#protocol/records/battle';
import type { Battlefield } from './Battlefield';
import { Consts } from './Consts';
import { FRONT_ROW, IN_FRONT_OF, MOST_SQUADS, MOVES, type Offset, Side } from './FormationDefine';
import { FormationView } from './FormationView';
import type { View } from './View';

/**
 * Keeps the living squads of one side by slot and passes the battle's steps on to them. Line-up
 * order decides the slot, and the slot decides the row, the opponent and the way at the charge.
 * Skills reach the squads either as a buff on each fitting one or as a storm whose blows fall
 * later in battle time. A squad leaves the map with its last soldier, and the battlefield reads
 * defeat from an empty map, while `sent` keeps what came so that losses can still be counted.
 */
const enum Range {
  Squads = 1,
  Side = 2,
}
/**
 * `Target` of a skill effect; any other value means the caster's own side.
 */
const ENEMY = 2;
/** `ViewType` of skills that strike. */
const STRIKES = 3;
const REINFORCEMENT_PLACE = 4;

/** Infantry leads, riders beside it, archers behind. */
function inOrder(plan: readonly BattleArm[]): BattleArm[] {
  // An army without a `Type` counts as infantry; one with no troops gets no slot.
  const of = (kind: ArmType): BattleArm[] =>
    plan.filter(({ Type = ArmType.Infantry, Num }) => Type === kind && Num > 0);
  const [first, ...infantry] = of(ArmType.Infantry);
  // Two infantry A and B, riders C and archers D stand as A, C, B, D: slots 0 to 2 are the front
  // row, and D comes behind in slot 3. With fewer infantry and riders, archers move up into the
  // front row.
  return [...(first ? [first] : []), ...of(ArmType.Cavalry), ...infantry, ...of(ArmType.Long)];
}

export class Formation {
  /** By slot. */
  readonly squads = new Map<number, FormationView>();
  /** Troops that came, by kind. */
  private readonly sent = new Map<number, number>();

  /**
   * The battlefield builds the attacker first, so at that time it has no defender yet; its scene
   * and its luck are already set.
   */
  constructor(
    private readonly field: Battlefield,
    readonly side: Side,
    private readonly record: BattleInfoEx,
  ) {
    // Cut after sorting, so of more than six armies the last in order, archers first, stay out.
    const armies = inOrder(record.Info.Plan ?? []).slice(0, MOST_SQUADS);
    for (const [slot, army] of armies.entries()) this.add(slot, army);
  }

  private add(slot: number, army: BattleArm, place = slot): FormationView {
    const squad = new FormationView(this.field, this.side, slot, army, this.record.Attr, place);
    // Armies that share a `CId` add up, and later help is counted too.
    this.sent.set(army.CId, (this.sent.get(army.CId) ?? 0) + army.Num);
    this.squads.set(slot, squad);
    return squad;
  }

  update(ms: number): void {
    for (const squad of this.squads.values()) squad.update(ms);
  }

  skillUpdate(ms: number): void {
    for (const squad of this.squads.values()) squad.skillUpdate(ms);
  }

  // ---- sums --------------------------------------------------------------------------------------------------------

  private sum(count: (squad: FormationView) => number): number {
    let sum = 0;
    for (const squad of this.squads.values()) sum += count(squad);
    return sum;
  }

  /**
   * Compared once, when the battlefield is built, to settle which side acts first.
   */
  getAllSpeed(): number {
    return this.sum((squad) => squad.getSpeed());
  }

  getCurHp(): number {
    // Rounded up, so a last 0.4 of health still shows as 1 and not as nobody left.
    return Math.ceil(this.sum((squad) => squad.curHp));
  }

  getMaxHp(): number {
    return Math.floor(this.sum((squad) => squad.maxHp));
  }

  /** Troops lost, by kind. */
  getLostNums(): Record<number, number> {
    const lost = Object.fromEntries(this.sent);
    // Squads that are gone subtract nothing and so count as lost whole: of 100 sent in two squads,
    // one gone and 20 left in the other make 80.
    for (const { army, count } of this.squads.values()) lost[army.CId] = (lost[army.CId] ?? 0) - count;
    return lost;
  }

  // ---- the opening ---------------------------------------------------------------------------------------------------

  talk(): void {
    this.squads.get(0)?.hero.say();
  }

  setAtkFirst(isFirst: boolean): void {
    for (const squad of this.squads.values()) squad.atkFirst = isFirst;
  }

  /** The front row runs at whoever stands opposite; the back row closes up, but not into those before it. */
  chargeFormation(enemies: ReadonlyMap<number, FormationView>): void {
    // `ways` remembers how far each front squad goes. The map runs in the order of adding, slot 0
    // upwards, so these are known before the back row asks for them.
    const { gather, advance } = MOVES[this.side];
    const farthest: Offset = [gather[0] + advance[0], gather[1] + advance[1]];
    const ways = new Map<number, Offset>();
    for (const [slot, squad] of this.squads) {
      if (slot < FRONT_ROW) ways.set(slot, squad.moveChargeFormation(enemies.get(slot) ?? null));
      else {
        // With nobody in front the back row goes its full way, for the lower side [142, -224],
        // about 265 long. If the squad before it moves just [35, -59], about 69, it takes that
        // shorter way instead.
        const before = ways.get(IN_FRONT_OF[slot] ?? 0) ?? farthest;
        squad.moveFormation(
          Math.hypot(...before) < Math.hypot(...farthest) ? before : farthest,
          Consts.RUN_TIME,
        );
      }
    }
  }

  /** Help in the battle that unlocks the first hero. The enemy turns to it. */
  addSingleUnit(enemies: ReadonlyMap<number, FormationView>): FormationView | null {
    const plan = this.record.Info.Plan ?? [];
    const [first] = plan;
    if (!first) return null;
    // The opening slots end at `plan.length - 1` at the latest, so this one is free of them: a
    // plan of 3 gives slot 4. Where the squad stands is given apart from that, as the last
    // argument.
    const squad = this.add(plan.length + 1, { ...first, Num: 1 }, REINFORCEMENT_PLACE);
    // Help never goes through `chargeFormation`, so leader and soldiers are marked ready by hand.
    squad.isReady = squad.hero.isReady = true;
    for (const soldier of squad.soldiers) soldier.isReady = true;
    for (const enemy of enemies.values()) {
      squad.setTFView(enemy);
      enemy.setTFView(squad);
      enemy.skill.rest();
    }
    return squad;
  }

  // ---- heroes' skills ------------------------------------------------------------------------------------------------

  addSkillBuff(buff: number): void {
    const effectId = csvMgr.getDataById('HeroSkillBuff', buff)?.EffectId ?? 0;
    const effect = effectId > 0 ? csvMgr.getDataById('HeroSkillBuffEffect', effectId) : null;
    // A skill without `StartEff` ends here, so it gives no buff and no blow either.
    if (!effect?.StartEff) return;
    const range = effect.Range;
    if (range === Range.Squads) {
      const side = effect.Target === ENEMY ? this.field.enemies(this.side) : this;
      side.bless(buff, listCell<number>(effect.ArmyType), effect);
    } else if (range === Range.Side) this.storm(buff, effect);
  }

  private bless(buff: number, kinds: readonly number[], effect: Row<'HeroSkillBuffEffect'>): void {
    for (const squad of this.squads.values()) {
      // An empty list of kinds matches no squad.
      if (!squad.isAlive || !kinds.includes(squad.troop.kind)) continue;
      squad.addBuffId(buff);
      for (const soldier of [squad.hero, ...squad.soldiers]) this.field.scene.blessed(soldier, effect);
    }
  }

  /** Every squad strikes; twice, when the player has hit the moment. */
  private storm(buff: number, effect: Row<'HeroSkillBuffEffect'>): void {
    // The place is fixed at the cast, but squads and targets are read when the delay is over: who
    // falls in between no longer strikes.
    const { x, y } = this.stormCentre();
    this.field.scene.cast(x, y, effect);
    if (effect.ViewType !== STRIKES) return;
    this.field.after(effect.DFirstTime, () => {
      if (this.field.isHeroUnlock && this.side === Side.Down) {
        this.strikeAll();
        return;
      }
      // Read after the delay, so a moment hit in the meantime still counts.
      const strikes = this.field.qteBuffs.includes(buff) ? 2 : 1;
      let isFirst = true;
      for (const squad of this.squads.values()) {
        // Only the very first blow of the storm passes true: three squads with two strikes each
        // make six calls, one of them with true.
        for (let i = 0; i < strikes; i++) squad.skill.skillAtk(squad.target, isFirst && i === 0);
        isFirst = false;
      }
    });
  }

  /** The first hero comes when hardly anybody is left, and decides the battle alone. */
  private strikeAll(): void {
    const [squad] = this.squads.values();
    // The copy holds every enemy present at the start, even if blows empty the map meanwhile.
    for (const enemy of [...this.field.enemies(this.side).squads.values()])
      squad?.skill.skillAtk(enemy, true);
  }

  /** The enemy nearest to what the player looks at. */
  private stormCentre(): { x: number; y: number } {
    const { focus } = this.field;
    // Stays the focus itself when no squad has a target. Only targets of this side's squads are
    // compared, and at equal distance the earlier squad's wins.
    let centre: { x: number; y: number } = focus;
    let least = Infinity;
    for (const { target } of this.squads.values()) {
      if (!target) continue;
      const distance = Math.hypot(target.hero.x - focus.x, target.hero.y - focus.y);
      if (distance >= least) continue;
      least = distance;
      centre = target.hero;
    }
    return centre;
  }

  // ---- losses ------------------------------------------------------------------------------------------------------

  /** A squad is gone with its last soldier. */
  delView(soldier: View): void {
    const squad = this.squads.get(soldier.squad);
    if (!squad) return;
    // Must come before the count, or the last soldier would still be in it and the squad would
    // stay.
    squad.delView(soldier);
    if (squad.soldiers.length > 0) return;
    this.squads.delete(soldier.squad);
    squad.clearUp();
  }

  clearFView(): void {
    for (const squad of this.squads.values()) squad.clearUp();
    this.squads.clear();
  }
}
