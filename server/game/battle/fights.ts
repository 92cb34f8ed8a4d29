// What the server knows of battles that clients fight: both sides, and a token that counts once.
import { randomUUID } from 'node:crypto';
import type {
  AttributeConf,
  BattleArm,
  BattleHero,
  BattleInfo,
  BattleInfoEx,
} from '#protocol/records/battle';
import { addTo } from '../bonuses';
import { partGains } from '../city/parts';
import { researchGains } from '../city/research';
import { troops } from '../city/rows';
import { attributesUnder, leadersGains, leadersOf } from '../heroes/gains';
import { skillRow } from '../heroes/rank';
import { kept, type Player } from '../players';
import { tables } from '../tables';
import { recordAgainst } from './records';

const NOBODY = { Info: { GodId: 0 } };
export const REFUSED = { Ret: 0, BattleToken: '', AttInfo: NOBODY, DefInfo: NOBODY };

type Kind = 'chapter' | 'expedition' | 'contest';

interface Fight {
  token: string;
  kind: Kind | '';
  /** What is fought for, or against whom. */
  goal: number;
  /** The last one that was reported, and what was answered. */
  reported?: { token: string; answer: unknown };
}

const openFight = (player: Player) => kept<Fight>(player, 'battle', () => ({ token: '', kind: '', goal: 0 }));

export function beginFight(
  player: Player,
  kind: Kind,
  goal: number,
  AttInfo: BattleInfoEx,
  DefInfo: BattleInfoEx,
) {
  const fight = Object.assign(openFight(player), { token: randomUUID(), kind, goal });
  return {
    Ret: 1,
    BattleToken: fight.token,
    AttInfo: recordAgainst(AttInfo, DefInfo),
    DefInfo: recordAgainst(DefInfo, AttInfo),
  };
}

const givenAgain = new WeakSet<object>();
/** An answer that had been given before: the deed behind it has counted. */
export const isGivenAgain = (answer: unknown): boolean => givenAgain.has(answer as object);

/** For who lost it with his line. */
export function giveAgain<Answer extends object>(answer: Answer): Answer {
  const copy = { ...answer };
  givenAgain.add(copy);
  return copy;
}

/**
 * Each token ends one fight, and only that for which it was given. Who lost the answer with his line reports again: he
 * gets the same one, and nothing is paid or counted twice.
 */
export function endFight<Answer extends object>(
  player: Player,
  kind: Kind,
  token: string,
  refusal: Answer,
  conclude: (goal: number) => Answer,
): Answer {
  const fight = openFight(player);
  if (token && token === fight.reported?.token) return giveAgain(fight.reported.answer as Answer);
  if (!token || token !== fight.token || kind !== fight.kind) return refusal;
  fight.token = '';
  const answer = conclude(fight.goal);
  fight.reported = { token, answer };
  return answer;
}

// ---- both sides ----------------------------------------------------------------------------------------------------

export const squad = (CId: number, Num: number): BattleArm => ({
  CId,
  Num,
  Hp: 0,
  Type: troops(CId)?.Type ?? 0,
});

/** A player's plan with what the client doesn't send: heroes as they are, kinds of troops, attributes. */
export function sideOf(player: Player, { Plan = [], Hero = [], GodId }: BattleInfo): BattleInfoEx {
  const { Name, IdentityLv, Head } = player.user;
  const ids = Hero.map(({ CId }) => CId);
  const plan = Plan.map(({ CId, Num }) => squad(CId, Num));
  return {
    Info: { Name, Lv: IdentityLv, Head, GodId, Hero: leadersOf(player, ids), Plan: plan },
    Attr: attributesUnder(player, ids, [GodId]),
  };
}

const monsters = new Map(tables.Monster.map((row) => [row.Id, row]));
const heroSkills = new Map(tables.Hero.map(({ Id, SkillId }) => [Id, listOf<number>(SkillId)]));

function listOf<T>(cell: string | undefined): T[] {
  return JSON.parse(cell || '[]') as T[];
}

/** A hero of nobody's who knows his own skill. */
export function captain(CId: number, Lv: number, Star: number): BattleHero {
  const [skill = 0] = heroSkills.get(CId) ?? [];
  return { CId, Lv, Star, Skills: skillRow(skill, 1) ? [skill * 100 + 1] : [] };
}

/** A row of table Monster, whose heroes know their own skill and whose armies bear what they have researched and put on. */
export function guardsOf(monster: number): BattleInfoEx {
  const row = monsters.get(monster);
  const heroes = listOf<number[]>(row?.Hero).map(([CId = 0, Lv = 1, Star = 0]) => captain(CId, Lv, Star));
  const plan = listOf<[number, number]>(row?.Arms).map(([CId, Num]) => squad(CId, Num));
  const Attr = researchGains(listOf<number[]>(row?.ArmAdd).flat());
  addTo(Attr, partGains(listOf(row?.AddPart)));
  addTo(Attr, leadersGains(heroes));
  return { Info: { GodId: 0, Hero: heroes, Plan: plan }, Attr: Attr as AttributeConf };
}
