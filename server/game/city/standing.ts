// What buildings and troops add to the player himself: attributes, power and experience.
import type { AttributeConf } from '#protocol/records/battle';
import { MapObjType } from '#protocol/records/world';
import { cityTables } from '../../../content/city/tables';
import type { Push } from '../answers';
import type { Player } from '../players';
import { unitsOf } from './board';
import { building, troops } from './rows';

type Attributes = Record<string, number>;

const attributes = new Map<number, Attributes>(
  cityTables.Attribute.map(({ Id, ...more }) => [Id, more as unknown as Attributes]),
);

function sumOf(player: Player): Attributes {
  const sum: Attributes = {};
  for (const unit of Object.values(unitsOf(player))) {
    if (unit.Type !== MapObjType.Build || unit.State !== 0) continue;
    for (const [name, value] of Object.entries(attributes.get(unit.CId) ?? {}))
      sum[name] = (sum[name] ?? 0) + value;
  }
  return sum;
}

/** Names of all attributes that buildings give. */
const NAMES = [...new Set([...attributes.values()].flatMap(Object.keys))];

/** Takes over what the buildings give now. */
export function countAttributes(player: Player, push?: Push): void {
  const sum = sumOf(player);
  const attr = player.user.Attr as Attributes;
  if (NAMES.every((name) => attr[name] === (sum[name] ?? 0))) return;
  for (const name of NAMES) attr[name] = sum[name] ?? 0;
  push?.('S2C_Attr', { Attr: player.user.Attr as AttributeConf });
}

const LEVEL_POWER = 120;

export function countPower(player: Player, push?: Push): void {
  const { Power, MainCity } = player.user;
  let Build = 0;
  let Arm = 0;
  for (const { Type, CId } of Object.values(unitsOf(player))) {
    if (Type === MapObjType.Build) Build += (building(CId)?.Level ?? 0) * LEVEL_POWER;
    if (Type === MapObjType.Arm) Arm += troops(CId)?.Power ?? 0;
  }
  for (const { CId, Num } of Object.values(MainCity.Square ?? {})) Arm += (troops(CId)?.Power ?? 0) * Num;
  if (Power.Build === Build && Power.Arm === Arm) return;
  const Sum = Power.Sum + Build + Arm - Power.Build - Power.Arm;
  Object.assign(Power, { Build, Arm, Sum, MaxSum: Math.max(Power.MaxSum ?? 0, Sum) });
  push?.('S2C_Power', { Power });
}

/** Experience that a role needs for its next level. */
const needed = (level: number): number => 100 * level;

export function learn({ user }: Player, experience: number, push: Push): void {
  user.Exp += experience;
  while (user.Exp >= needed(user.IdentityLv)) {
    user.Exp -= needed(user.IdentityLv);
    user.IdentityLv++;
  }
  push('S2C_Exp', { IdentityLv: user.IdentityLv, Exp: user.Exp });
}

/** The level of the main city is the player's own, too. */
export function raiseCity({ user }: Player, level: number, push: Push): void {
  user.MainLv = level;
  if (user.WorldMap.Obj) user.WorldMap.Obj.MLv = level;
  push('S2C_MainLv', { MainLv: level });
}
