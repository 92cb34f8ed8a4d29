// What buildings and troops add to the player himself: attributes, power and experience.
import { BuildType, type MainCityObj } from '#protocol/records/city';
import { MapObjType } from '#protocol/records/world';
import { cityTables } from '../../../content/city/tables';
import { WORTH } from '../../../content/city/troops';
import { talentTables } from '../../../content/rules/talents';
import type { Push } from '../answers';
import { type Attributes, addTo, giveBonus } from '../bonuses';
import type { Player } from '../players';
import { unitsOf } from './board';
import { type Building, building, troops } from './rows';

const attributes = new Map<number, object>(cityTables.Attribute.map((row) => [row.Id, row]));

/** Ruins give nothing until they are mended. */
const isStanding = ({ Type, State }: MainCityObj): boolean => Type === MapObjType.Build && State === 0;

/** Names of all attributes that buildings give. */
const NAMES = [...new Set([...attributes.values()].flatMap(Object.keys))].filter((name) => name !== 'Id');

function sumOf(player: Player): Attributes {
  const sum: Attributes = {};
  for (const unit of Object.values(unitsOf(player)))
    if (isStanding(unit)) addTo(sum, attributes.get(unit.CId) ?? {});
  return sum;
}

/** Takes over what the buildings give now. */
export function countAttributes(player: Player, push?: Push): void {
  const attr = player.user.Attr as Attributes;
  const fromStart = () => Object.fromEntries(NAMES.map((name) => [name, attr[name] ?? 0]));
  giveBonus(player, 'buildings', sumOf(player), push, fromStart);
}

const LEVEL_POWER = 120;
/** Of the first house; a house that has grown is worth more than the two that joined. */
const HOUSE_POWER = 20;

const powerOf = ({ Type, Level }: Building): number =>
  Type === BuildType.House ? Math.round(HOUSE_POWER * WORTH ** (Level - 1)) : Level * LEVEL_POWER;

export function countPower(player: Player, push?: Push): void {
  const { MainCity } = player.user;
  let Build = 0;
  let Arm = 0;
  for (const unit of Object.values(unitsOf(player))) {
    const row = isStanding(unit) ? building(unit.CId) : undefined;
    if (row) Build += powerOf(row);
    if (unit.Type === MapObjType.Arm) Arm += troops(unit.CId)?.Power ?? 0;
  }
  for (const { CId, Num } of Object.values(MainCity.Square ?? {})) Arm += (troops(CId)?.Power ?? 0) * Num;
  setPower(player, { Build, Arm }, push);
}

type Part = 'Build' | 'Arm' | 'College' | 'ArmPart' | 'Castle' | 'Hero' | 'GodBeast';

/** Parts of the player's power, which is their sum. */
export function setPower({ user }: Player, parts: { [Name in Part]?: number }, push?: Push): void {
  const { Power } = user;
  const names = Object.keys(parts) as Part[];
  if (names.every((name) => Power[name] === parts[name])) return;
  for (const name of names) {
    Power.Sum += (parts[name] ?? 0) - Power[name];
    Power[name] = parts[name] ?? 0;
  }
  Power.MaxSum = Math.max(Power.MaxSum ?? 0, Power.Sum);
  push?.('S2C_Power', { Power });
}

export const NO_BATTLES = { ZWin: 0, ZLose: 0, JWin: 0, JLose: 0, FWin: 0, Odds: 0, Kill: 0, Loss: 0 };

/** `beaten` and `lost`: soldiers of the other side and of one's own. */
export function countBattle(
  { user: { Power } }: Player,
  { attacks, wins, beaten, lost }: { attacks: boolean; wins: boolean; beaten: number; lost: number },
  push: Push,
): void {
  Power[wins ? 'ZWin' : 'ZLose']++;
  if (attacks) Power[wins ? 'JWin' : 'JLose']++;
  else if (wins) Power.FWin++;
  Power.Odds = Math.round((100 * Power.ZWin) / (Power.ZWin + Power.ZLose));
  Power.Kill += beaten;
  Power.Loss += lost;
  push('S2C_Power', { Power });
}

const roles = talentTables.Identity;
const neededBy = ({ user }: Player): number => roles.find(({ Id }) => Id === user.IdentityLv)?.Exp ?? 0;

/** False at the end of the last level. */
export const canLearn = (player: Player): boolean =>
  player.user.IdentityLv < roles.length || player.user.Exp < neededBy(player);

export function learn(player: Player, experience: number, push: Push): void {
  const { user } = player;
  user.Exp += experience;
  while (user.IdentityLv < roles.length && user.Exp >= neededBy(player)) {
    user.Exp -= neededBy(player);
    user.IdentityLv++;
  }
  user.Exp = Math.min(user.Exp, neededBy(player));
  push('S2C_Exp', { IdentityLv: user.IdentityLv, Exp: user.Exp });
}

/** The level of the main city is the player's own, too. */
export function raiseCity({ user }: Player, level: number, push: Push): void {
  user.MainLv = level;
  if (user.WorldMap.Obj) user.WorldMap.Obj.MLv = level;
  push('S2C_MainLv', { MainLv: level });
}
