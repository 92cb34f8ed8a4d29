// What the two sides' records add for a battle: whom each kind of troops beats, and what armies of several squads lose by
// the way in which squads strike.
import { ArmType, type AttributeConf, type BattleInfoEx } from '#protocol/records/battle';
import { troops } from '../city/rows';

/** Attributes count in ten-thousandths. */
const WHOLE = 10_000;

/** What a kind that beats the enemy's only one does more. */
const BETTER = 2500;
const BEATS: readonly (readonly [enemy: ArmType, damage: 'BDam' | 'QDam' | 'YDam'])[] = [
  [ArmType.Long, 'BDam'],
  [ArmType.Infantry, 'QDam'],
  [ArmType.Cavalry, 'YDam'],
];

/**
 * Who is struck strikes back, so a large squad answers each of the small ones that surround it, and would beat as many
 * soldiers in three squads with most of its own left. With this power of the number of squads they are its equals.
 */
const ANSWERS = 0.65;

/** As if all squads were of one size. */
function squadsOf({ Info: { Plan = [] } }: BattleInfoEx): number {
  const sizes = Plan.map(({ CId, Num }) => (troops(CId)?.Power ?? 0) * Num);
  const sum = sizes.reduce((all, size) => all + size, 0);
  return sum > 0 ? sum ** 2 / sizes.reduce((all, size) => all + size ** 2, 0) : 1;
}

export function recordAgainst(own: BattleInfoEx, enemy: BattleInfoEx): BattleInfoEx {
  const Attr: AttributeConf = { ...own.Attr };
  const more = squadsOf(own) ** (ANSWERS / 2);
  for (const gain of ['Dam', 'DamDef'] as const)
    Attr[gain] = Math.round((WHOLE + (Attr[gain] ?? 0)) * more - WHOLE);
  const kinds = new Set((enemy.Info.Plan ?? []).map(({ Type }) => Type));
  for (const [kind, damage] of BEATS)
    if (kinds.size === 1 && kinds.has(kind)) Attr[damage] = (Attr[damage] ?? 0) + BETTER;
  return { ...own, Attr };
}
