// What the server knows of battles that clients fight: both sides, and a token that counts once.
import { randomUUID } from 'node:crypto';
import type { BattleArm, BattleInfo, BattleInfoEx } from '#protocol/records/battle';
import { troops } from '../city/rows';
import { kept, type Player } from '../players';
import { tables } from '../tables';

const NOBODY = { Info: { GodId: 0 } };
export const REFUSED = { Ret: 0, BattleToken: '', AttInfo: NOBODY, DefInfo: NOBODY };

type Kind = 'chapter' | 'expedition' | 'contest';

const openFight = (player: Player) => kept(player, 'battle', () => ({ token: '', kind: '', goal: 0 }));

/** `goal`: what is fought for, or against whom. */
export function beginFight(
  player: Player,
  kind: Kind,
  goal: number,
  AttInfo: BattleInfoEx,
  DefInfo: BattleInfoEx,
) {
  const fight = Object.assign(openFight(player), { token: randomUUID(), kind, goal });
  return { Ret: 1, BattleToken: fight.token, AttInfo, DefInfo };
}

/** The goal of the fight that the token was given for; a token that is unknown or used ends none. */
export function endFight(player: Player, kind: Kind, token: string): number | null {
  const fight = openFight(player);
  if (!token || token !== fight.token || kind !== fight.kind) return null;
  fight.token = '';
  return fight.goal;
}

// ---- both sides ----------------------------------------------------------------------------------------------------

const squad = (CId: number, Num: number): BattleArm => ({ CId, Num, Hp: 0, Type: troops(CId)?.Type ?? 0 });

/** Rows of table HeroSkillLevel. */
const skillRow = (skill: number, level: number): number => skill * 100 + level;

/** A player's plan with what the client doesn't send: heroes as they are, kinds of troops, attributes. */
export function sideOf({ user }: Player, { Plan = [], Hero = [], GodId }: BattleInfo): BattleInfoEx {
  const owned = Object.values(user.Hero.List ?? {});
  const heroes = Hero.flatMap(({ CId }) => {
    const hero = owned.find(({ Id }) => Id === CId);
    const skills = (hero?.Skills ?? []).flatMap((skill) => (skill?.Id ? [skillRow(skill.Id, skill.Lv)] : []));
    return hero ? [{ CId, Lv: hero.Lv, Star: hero.Star, Skills: skills }] : [];
  });
  const { Name, IdentityLv, Head, Attr } = user;
  const plan = Plan.map(({ CId, Num }) => squad(CId, Num));
  return { Info: { Name, Lv: IdentityLv, Head, GodId, Hero: heroes, Plan: plan }, Attr };
}

const monsters = new Map((tables.Monster ?? []).map((row) => [Number(row.Id), row]));
const heroSkills = new Map(
  (tables.Hero ?? []).map(({ Id, SkillId }) => [Number(Id), listOf<number>(SkillId)]),
);

function listOf<T>(cell: string | undefined): T[] {
  return JSON.parse(cell || '[]') as T[];
}

/** A row of table Monster, whose heroes know their own skill. */
export function guardsOf(monster: number): BattleInfoEx {
  const row = monsters.get(monster);
  const heroes = listOf<number[]>(row?.Hero).map(([CId = 0, Lv = 1, Star = 0]) => {
    const [skill = 0] = heroSkills.get(CId) ?? [];
    return { CId, Lv, Star, Skills: skill ? [skillRow(skill, 1)] : [] };
  });
  const plan = listOf<[number, number]>(row?.Arms).map(([CId, Num]) => squad(CId, Num));
  return { Info: { GodId: 0, Hero: heroes, Plan: plan } };
}
