import { beforeAll, expect, test } from 'vitest';
import { useTables } from '#data/testing';
import { ArmType, type AttributeConf, type BattleInfoEx } from '#protocol/records/battle';
import { Battlefield } from './Battlefield';
import { type BattleScene, NOBODY } from './BattleScene';
import { Side } from './FormationDefine';

const Infantry = ArmType.Infantry;
const Cavalry = ArmType.Cavalry;
const Long = ArmType.Long;
const HEALTH = 1;
const STORM = 2;

beforeAll(() => {
  useTables({
    Arms: [Infantry, Cavalry, Long].map((Type) => ({ Id: Type + 1, Type, ArmAttrId: Type + 1, Level: 1 })),
    ArmAttr: [
      { Id: 1, Hp: 400, Att: 1000, Def: 100, Speed: 10 },
      { Id: 2, Hp: 400, Att: 1100, Def: 90, Speed: 15 },
      { Id: 3, Hp: 300, Att: 1200, Def: 80, Speed: 8 },
    ],
    Attribute: [{ Id: 7, AHp: 10_000 }],
    HeroSkillBuff: [
      { Id: HEALTH, EffectId: 1, AttrId: 7 },
      { Id: STORM, EffectId: 2 },
    ],
    HeroSkillBuffEffect: [
      { Id: 1, Range: 1, Target: 1, StartEff: 'bless', ArmyType: [Infantry] },
      { Id: 2, Range: 2, Target: 2, StartEff: 'storm', DFirstTime: 500, ViewType: 3 },
    ],
  });
});

/** Park and Miller's; the same seed, the same luck. */
function luck(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
}

const side = (plan: readonly (readonly [ArmType, count: number])[], Attr?: AttributeConf): BattleInfoEx => ({
  Info: { GodId: 0, Plan: plan.map(([Type, Num]) => ({ CId: Type + 1, Type, Num })) },
  ...(Attr && { Attr }),
});

const MIXED = [
  [Infantry, 120],
  [Cavalry, 80],
  [Long, 100],
] as const;

function fight(attacker: BattleInfoEx, defender: BattleInfoEx, seed = 1, scene: Partial<BattleScene> = {}) {
  let isWon: boolean | null = null;
  const field = new Battlefield(attacker, defender, {
    random: luck(seed),
    scene: {
      ...NOBODY,
      ...scene,
      ended: (won) => {
        isWon = won;
      },
    },
  });
  field.charge();
  for (let i = 0; i < 12_000 && isWon === null; i++) field.step();
  return { field, isWon, lost: field.attacker.getLostNums(), seconds: 180 - field.timeLeft / 1000 };
}

test('squads take their places: infantry leads, riders beside it, archers behind, no more than six', () => {
  const plan = [Long, Long, Cavalry, Infantry, Infantry, Infantry, Cavalry] as const;
  const { attacker } = new Battlefield(side(plan.map((kind) => [kind, 5])), side(MIXED));
  const kinds = [...attacker.squads.values()].map((squad) => squad.troop.kind);
  expect(kinds).toEqual([Infantry, Cavalry, Cavalry, Infantry, Infantry, Long]);
  expect(attacker.squads.get(0)?.soldiers).toHaveLength(5);
});

test('the same luck fights the same battle, and every army fights to an end', () => {
  const [first, again] = [7, 7].map((seed) => fight(side(MIXED), side(MIXED), seed));
  expect(again?.lost).toEqual(first?.lost);
  expect(again?.seconds).toBe(first?.seconds);
  expect(first?.seconds).toBeGreaterThan(10);
  expect(first?.seconds).toBeLessThan(60);
});

test('who is stronger wins, and how much stronger shows in the losses', () => {
  const against = (share: number) =>
    fight(side(MIXED.map(([kind, count]) => [kind, count * share])), side(MIXED));
  expect([0.5, 0.8].map((share) => against(share).isWon)).toEqual([false, false]);
  const losses = [1.3, 2, 4].map((share) => {
    const { isWon, lost } = against(share);
    expect(isWon).toBe(true);
    return Object.values(lost).reduce((sum, count) => sum + count, 0);
  });
  expect(losses).toEqual([...losses].sort((a, b) => b - a));
});

test('a thousand battles, each with luck of its own: whoever has one soldier more in each squad wins them all', () => {
  const army = (count: number) =>
    side(
      [Infantry, Cavalry, Long].map((kind) => [kind, count]),
      { AAtt: -8000 },
    );
  const [more, fewer] = [army(7), army(6)];
  const surprises = Array.from({ length: 500 }, (_, i) => i + 1).filter(
    (seed) => !fight(more, fewer, seed * 7919).isWon || fight(fewer, more, seed * 7919).isWon,
  );
  expect(surprises).toEqual([]);
});

test('one strike kills by both sides’ strength and numbers', () => {
  const { attacker, defender } = new Battlefield(side([[Infantry, 400]]), side([[Infantry, 16]]));
  const [a, d] = [attacker.squads.get(0)!, defender.squads.get(0)!];
  expect(a.skill.getAtkNum(d)).toBeCloseTo(50);
  d.addBuffId(HEALTH);
  expect(a.skill.getAtkNum(d)).toBeCloseTo(50 / Math.SQRT2);
  // Those nearest to the blow fall, and a part of a soldier fights on.
  d.delHP(1.5 * d.singleHp, a.hero.x, a.hero.y, -1);
  expect(d.count).toBe(15);
  expect(d.soldiers.filter((soldier) => !soldier.isAlive)).toHaveLength(1);
});

test('a hero’s storm strikes every opponent after its moment', () => {
  const field = new Battlefield(side(MIXED), side(MIXED), { random: luck(3) });
  field.charge();
  for (let i = 0; i < 200; i++) field.step();
  const health = (): number => field.defender.getCurHp();
  field.attacker.addSkillBuff(STORM);
  const before = health();
  for (let i = 0; i < 28; i++) field.step();
  const waited = health();
  for (let i = 0; i < 4; i++) field.step();
  expect(before - waited).toBeLessThan(waited - health());
});

test('nobody wins by waiting, an empty side loses at once, and help brings new time', () => {
  expect(fight(side([]), side(MIXED)).isWon).toBe(false);
  expect(fight(side(MIXED), side([])).isWon).toBe(true);
  const strong = side([[Infantry, 20]], { AHp: 900_000_000 });
  const late = fight(strong, strong);
  expect([late.isWon, late.seconds]).toEqual([false, 180]);
  expect(late.field.resume()).not.toBeNull();
  const enemy = late.field.defender.squads.get(0)!;
  const before = enemy.curHp;
  for (let i = 0; i < 1200; i++) late.field.step();
  expect(late.field.isLive).toBe(true);
  expect(enemy.curHp).toBeLessThan(before);
});

test('the first hero turns a battle that is lost', () => {
  let isWon: boolean | null = null;
  const ended = (won: boolean): void => {
    isWon = won;
  };
  const field = new Battlefield(side([[Infantry, 1]]), side(MIXED), {
    random: luck(2),
    isHeroUnlock: true,
    scene: { ...NOBODY, ended },
  });
  field.charge();
  for (let i = 0; i < 5000 && isWon === null; i++) field.step();
  expect(isWon).toBe(false);
  field.resume();
  field.attacker.addSkillBuff(STORM);
  for (let i = 0; i < 200; i++) field.step();
  expect(isWon).toBe(true);
});

test('soldiers who run or fight never stand inside each other', () => {
  let closest = Infinity;
  const field = new Battlefield(side(MIXED), side(MIXED), { random: luck(5) });
  field.charge();
  for (let i = 0; i < 900; i++) {
    field.step();
    if (i < 180 || i % 50) continue;
    const alive = [Side.Up, Side.Down]
      .flatMap((of) => [...field.formation(of).squads.values()])
      .flatMap((squad) => [squad.hero, ...squad.soldiers])
      .filter((soldier) => soldier.isAlive);
    for (const a of alive)
      for (const b of alive) if (a !== b) closest = Math.min(closest, Math.hypot(a.x - b.x, a.y - b.y));
  }
  expect(closest).toBeGreaterThan(20);
});

test.each<[what: string, own: object, theirs: object, damage: number]>([
  ['his own defence', { ADef: 30_000 }, {}, 1],
  ['the enemy’s defence', {}, { ADef: 30_000 }, 0.5],
  ['strength of his kind of troops', { QAtt: 10_000 }, {}, 2],
  ['strength of another kind', { BAtt: 10_000 }, {}, 1],
  ['the enemy’s protection from his kind', {}, { QDamDef: 10_000 }, 0.5],
])('what a rider does to another: %s', (_, own, theirs, damage) => {
  const losses = (...[attack, defence]: object[]): number => {
    const field = new Battlefield(
      side([[Cavalry, 16]], attack as AttributeConf),
      side([[Cavalry, 16]], defence as AttributeConf),
    );
    const [rider, enemy] = [field.attacker.squads.get(0), field.defender.squads.get(0)];
    return (enemy && rider?.skill.getAtkNum(enemy)) ?? 0;
  };
  expect(losses(own, theirs) / losses({}, {})).toBe(damage);
});

test('at equal speed the player strikes first', () => {
  const field = new Battlefield(side([[Cavalry, 16]]), side([[Cavalry, 16]]));
  const first = [field.attacker, field.defender].map(({ squads }) => squads.get(0)?.atkFirst);
  expect(first).toEqual([true, false]);
});

test('a hero’s skill strikes harder when the player hit its moment', () => {
  const losses = (...hit: number[]): number => {
    const field = new Battlefield(side(MIXED), side(MIXED), { random: luck(3) });
    const run = (steps: number): void => {
      for (let i = 0; i < steps; i++) field.step();
    };
    field.qteBuffs.push(...hit);
    field.charge();
    run(200);
    field.attacker.addSkillBuff(STORM);
    const before = field.defender.getCurHp();
    run(32);
    return before - field.defender.getCurHp();
  };
  expect(losses(STORM)).toBeGreaterThan(1.3 * losses());
});
