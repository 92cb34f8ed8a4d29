// What attributes do for troops of a kind, in battles that players watch and in those on the world map.
import type { AttrKey } from '#data/attributes/attributes';
import type { ArmType, AttributeConf } from '#protocol/records/battle';

/** Attributes are ten-thousandths. */
const WHOLE = 10_000;

/** The attribute for all troops, and those for infantry, cavalry and ranged troops. */
export type Bonus = readonly [all: AttrKey, infantry: AttrKey, cavalry: AttrKey, long: AttrKey];

export const BONUS = {
  hp: ['AHp', 'BHp', 'QHp', 'YHp'],
  attack: ['AAtt', 'BAtt', 'QAtt', 'YAtt'],
  damage: ['Dam', 'BDam', 'QDam', 'YDam'],
  defence: ['ADef', 'BDef', 'QDef', 'YDef'],
  protection: ['DamDef', 'BDamDef', 'QDamDef', 'YDamDef'],
} as const satisfies Record<string, Bonus>;

/** As a share. */
export function shareFor(names: Bonus, kind: ArmType, attributes: AttributeConf | null | undefined): number {
  const own = names[kind + 1];
  if (!own || !attributes) return 0;
  return (Number(attributes[names[0]] ?? 0) + Number(attributes[own] ?? 0)) / WHOLE;
}

/** How many times as strong they make an army whose battle nobody watches: it strikes harder and stands longer. */
export function strengthFor(kind: ArmType, attributes: AttributeConf): number {
  const of = (bonus: keyof typeof BONUS): number => Math.max(0, 1 + shareFor(BONUS[bonus], kind, attributes));
  const attack = of('attack') * of('damage');
  const defence = Math.sqrt(of('defence') * of('hp')) * of('protection');
  return Math.sqrt(attack * defence);
}
