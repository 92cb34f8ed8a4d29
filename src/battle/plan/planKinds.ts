// What the planning window is opened for: its title, the enemy, who may go, where the march goes, and what is sent.
// A feature that marches adds its kinds: `planKinds[Kind.Type_5_WorldMonster] = { … }`.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { FightData } from '#data/battle/FightData';
import { FightMgr } from '#data/battle/FightMgr';
import { MonsterData } from '#data/battle/MonsterData';
import type { BattleInfo, ChapterObj, Point, SetTeamObj } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { BattleMgr } from '../BattleMgr';

/** Pairs of [kind of troops, amount]. */
export type Enemies = readonly (readonly number[])[];

/** What the window has when the player sends his troops off. */
export interface Planned {
  info: BattleInfo;
  power: number;
  /** Of a team that is kept: its talents and name. */
  talents: number;
  name: string;
  rentedHero: string;
}

/** `More`: what whoever opens the window hands on besides the target. */
export interface PlanKind<Target = unknown, More = unknown> {
  title: number;
  /** The button, when it isn't "To battle". */
  button?: number;
  /** Whom the player fights; his strength is compared with theirs. */
  enemies?(target: Target, more: More): Enemies;
  /** The most troops that the place takes; without it what the heroes can lead counts. */
  capacity?(target: Target): number | null;
  /** Where the march goes. */
  goal?(target: Target): Point | null;
  /** In the contest everybody fights with the same numbers. */
  troops?: 'city' | 'contest' | 'expedition';
  /** Heroes that are out may be planned, too. */
  plansOnly?: boolean;
  /** True closes the window; else the server's answer does. */
  send(planned: Planned, target: Target, more: More): boolean;
}

const DEFENCE = 52610;
const SAVE = 21104;

const chapterStages = ({ CId }: ChapterObj): readonly number[] =>
  listCell<number>(csvMgr.getDataById('Chapter', CId)?.Stage);

const stageRow = (chapter: ChapterObj, stage: number) => {
  const id = chapterStages(chapter)[stage];
  return id ? csvMgr.getDataById('ChapterStage', id) : null;
};

const chapter: PlanKind<ChapterObj> = {
  title: 20904,
  enemies: (target) => MonsterData.it().getMonsterIdData(stageRow(target, 0)?.Arms ?? 0)?.sortArms ?? [],
  capacity: (target) => Number(stageRow(target, target.Stage)?.PlanNum ?? 0) || null,
  send({ info }, target) {
    App.P.getChapterData().saveBattleChapter(target);
    FightData.it().isDuplicateModel = true;
    BattleMgr.it().C2SChapterBattleEx(info, target.CId);
    return false;
  },
};

const expedition: PlanKind<{ monsterHeroData?: { sortArms: Enemies } } | null> = {
  title: 52543,
  troops: 'expedition',
  enemies: (checkpoint) => checkpoint?.monsterHeroData?.sortArms ?? [],
  send({ info, rentedHero }) {
    BattleMgr.it().C2SExpeditionBattleEx(info, rentedHero);
    return false;
  },
};

const challenge: PlanKind<{ UserId: number } | null> = {
  title: 52609,
  troops: 'contest',
  plansOnly: true,
  send({ info }, opponent) {
    if (opponent) BattleMgr.it().C2SArenaBattleEx(info, opponent.UserId);
    return false;
  },
};

const team: PlanKind<number> = {
  title: 21269,
  button: SAVE,
  plansOnly: true,
  send({ info, talents, name }, id = 0) {
    const saved: SetTeamObj = { CId: id, Idx: talents, Info: info, Name: name };
    FightMgr.it().C2SSetTeam(id, saved);
    return false;
  },
};

/** Troops that stay with an ally. */
const help = <Target>(goal: (target: Target) => Point): PlanKind<Target> => ({
  title: 20907,
  goal,
  send({ info }, target) {
    FightMgr.it().C2SWarHallGo(goal(target), info);
    return false;
  },
});

type Unit = { xTile: number; yTile: number };

export const planKinds = {
  [Kind.Type_2_Chapter]: chapter,
  [Kind.Type_3_City]: {
    title: DEFENCE,
    button: SAVE,
    plansOnly: true,
    send({ info }) {
      FightMgr.it().C2SWarHallPlan(info);
      return true;
    },
  },
  [Kind.Type_4_Help]: help<Unit>(({ xTile, yTile }) => ({ X: xTile, Y: yTile })),
  [Kind.TYPE_20_GangBeatenHelp]: help<{ Pos: Point }>(({ Pos }) => Pos),
  [Kind.TYPE_22_Expedition]: expedition,
  [Kind.TYPE_25_Arena_Challenge]: challenge,
  [Kind.TYPE_26_BattleTeamEdit]: team,
  [Kind.TYPE_31_RuinsHelp]: help<{ xEnd: number; yEnd: number }>(({ xEnd, yEnd }) => ({ X: xEnd, Y: yEnd })),
} as { [K in Kind]?: PlanKind<never, never> };

/** Power and number of a list of troops. */
export function strengthOf(enemies: Enemies): { power: number; amount: number } {
  let [power, amount] = [0, 0];
  for (const [id = 0, count = 0] of enemies) {
    const row = csvMgr.getDataById('Arms', id);
    if (!row) continue;
    power += Number(row.Power) * count;
    amount += count;
  }
  return { power, amount };
}
