// What the planning window is opened for: its title, the enemy, who may go, where the march goes, and what is sent.
// A feature that marches adds its kinds: `planKinds[Kind.Type_5_WorldMonster] = { … }`.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { AutoBattData } from '#data/battle/AutoBattData';
import { FightMgr } from '#data/battle/FightMgr';
import { MonsterData } from '#data/battle/MonsterData';
import type { ExpeditionCfgData } from '#data/expedition/checkpoints';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import type { BattleInfo, CaptureObj, ChapterObj, CollectType, Point, SetTeamObj } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import type { TextKey } from '#ui/bindings/texts';
import { BattleMgr } from '../BattleMgr';
import { Odds } from './estimate';
import { bestTroops, type Pool, planOf, withDefence, withGuards, withTeam, withWanted } from './pools';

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

export interface Field {
  type: CollectType;
  left: number;
  /** By somebody who must be driven off first. */
  isHeld?: boolean;
}

/** `More`: what whoever opens the window hands on besides the target. */
export interface PlanKind<Target = unknown, More = unknown> {
  title: TextKey | 0;
  /** Some targets have a title of their own; 0 is none. */
  titleOf?(target: Target, more: More): TextKey | 0;
  /** The button, when it isn't "To battle". */
  button?: TextKey;
  /** Whom the player fights; his strength is compared with theirs. */
  enemies?(target: Target, more: More): Enemies;
  /** What strengthens the enemy beside his troops. */
  enemyLead?(target: Target): number;
  /** The most troops that the place takes; without it what the heroes can lead counts. */
  capacity?(target: Target): number | null;
  /** For how many the place still has room; null isn't known. */
  room?(target: Target): number | null;
  /** Asks how many others are there already: when the answer comes, fewer may go. */
  askRoom?(target: Target): void;
  /** Where the march goes. */
  goal?(target: Target): Point | null;
  /** What is gathered there. */
  field?(target: Target): Field | null;
  /** What the player has kept for it. */
  kept?(target: Target): BattleInfo | null;
  /** Whom it may take; without it those who wait in the city. `capacity`: how many can go. */
  pool?(kept: BattleInfo | null, capacity: number): Pool;
  /** Soldiers come with the heroes, the best of each kind: none of the city's. */
  isLent?: true;
  /** Soldiers for all battles of this kind together. */
  reserve?(): { left: number; most: number };
  /** Asks how many the heroes lead, where it's another number than in the world. */
  askCapacity?(heroes: number[]): void;
  /** Who led last time. */
  lastHeroes?(): readonly number[];
  /** Allies' heroes may be hired for it. */
  hires?: true;
  /** Kept for battles of any kind, with a name and talents of its own. */
  isTeam?: true;
  /** Heroes that are out may be planned, too. */
  plansOnly?: boolean;
  /** Of troops that will fight on their own: what is said while some of them are out. */
  alone?: Odds.GroupIncomplete | Odds.HuntIncomplete;
  /** What is said while nobody is chosen. */
  nobody?: TextKey;
  /** It is meant to look hopeless. */
  isStory?(target: Target): boolean;
  /** Text of what forbids it; 0 is nothing. */
  fault?(target: Target, more: More): TextKey | 0;
  /** Text of what the player should think over; 0 is nothing. `march`: seconds until they are there. */
  doubt?(target: Target, march: number): TextKey | 0;
  /** True closes the window; else the server's answer does. */
  send(planned: Planned, target: Target, more: More): boolean;
}

/** Of places that tell how many soldiers are there, and how many there may be. */
export const roomIn = ({ Num = 0, MNum = 0 }: { readonly Num?: number; readonly MNum?: number }) =>
  MNum > 0 ? Math.max(0, MNum - Num) : null;

const DEFENCE = 52610;
const SAVE = 21104;
const GONE = 21322;

const chapterStages = ({ CId }: ChapterObj): readonly number[] =>
  listCell<number>(csvMgr.getDataById('Chapter', CId)?.Stage);

const stageRow = (chapter: ChapterObj, stage: number) => {
  const id = chapterStages(chapter)[stage];
  return id ? csvMgr.getDataById('ChapterStage', id) : null;
};

/** Who holds an area of the city. */
export const guardsOf = (chapter: ChapterObj): Enemies =>
  MonsterData.it().getMonsterIdData(stageRow(chapter, 0)?.Arms ?? 0)?.sortArms ?? [];

/** The battle that gives the first hero is meant to look hopeless. */
export const isStory = ({ CId }: ChapterObj): boolean => CId === Global.it().getHeroUnlockChapterIndex();

const chapter: PlanKind<ChapterObj> = {
  title: 20904,
  enemies: guardsOf,
  capacity: (target) => (stageRow(target, target.Stage)?.PlanNum ?? 0) || null,
  isStory,
  send({ info }, target) {
    App.P.getChapterData().saveBattleChapter(target);
    BattleMgr.it().C2SChapterBattleEx(info, target.CId);
    return false;
  },
};

/** Heroes who are out may lead, too. */
const lent = { isLent: true, plansOnly: true, pool: (_: unknown, most: number) => bestTroops(most) } as const;

const expedition: PlanKind<ExpeditionCfgData | null> = {
  title: 52543,
  ...lent,
  reserve() {
    const { ArmNum = 0, CId = 0 } = App.P.getExpedition() ?? {};
    return { left: ArmNum, most: csvMgr.getDataById('Expedition', Math.max(1, CId))?.ArmMax ?? 0 };
  },
  askCapacity: (heroes) => FightMgr.it().sendC2SExpeditionMarchNum(heroes),
  lastHeroes: () => ExpeditionMgr.it().getSaveHeroData(),
  hires: true,
  enemies: (checkpoint) => checkpoint?.monsterHeroData?.sortArms ?? [],
  enemyLead(checkpoint) {
    const guard = checkpoint?.monsterHeroData;
    if (!guard) return 0;
    const { sortArmAdd, sortAddPart, godBeastID, godBeastLev } = guard;
    return (
      App.U.getArmAddPower(sortArmAdd) +
      App.U.getArmPartPower(sortAddPart) +
      App.U.getGodBeastPower(godBeastID, godBeastLev)
    );
  },
  send({ info, rentedHero }) {
    ExpeditionMgr.it().setSaveHeroData((info.Hero ?? []).map(({ CId }) => CId));
    BattleMgr.it().C2SExpeditionBattleEx(info, rentedHero);
    return false;
  },
};

const contest: PlanKind = {
  title: DEFENCE,
  button: SAVE,
  ...lent,
  pool: withDefence,
  nobody: 52611,
  kept: () => planOf(App.P.getUserData()?.ArenaArmInfo ?? {}),
  send({ info, power }) {
    FightMgr.it().sendC2SArenaSetBattle(info, power);
    return false;
  },
};

const challenge: PlanKind<{ UserId: number } | null> = {
  title: 52609,
  ...lent,
  send({ info }, opponent) {
    if (opponent) BattleMgr.it().C2SArenaBattleEx(info, opponent.UserId);
    return false;
  },
};

const team: PlanKind<number> = {
  title: 21269,
  button: SAVE,
  plansOnly: true,
  isTeam: true,
  pool: withTeam,
  kept: (id) => App.P.getWarHall().getTeamInfoById(Number(id))?.Info ?? { GodId: 0 },
  send({ info, talents, name }, id = 0) {
    const saved: SetTeamObj = { CId: id, Idx: talents, Info: info, Name: name };
    FightMgr.it().C2SSetTeam(id, saved);
    return false;
  },
};

/** Against the great monsters of a level, and against one kind. */
const group: PlanKind = {
  title: 21103,
  button: SAVE,
  alone: Odds.GroupIncomplete,
  pool: withWanted,
  kept: () => (AutoBattData.it().HasTeamBattle() ? null : AutoBattData.it().getAutoBattleInfo()),
  send({ info }) {
    MapMgr.it().sendAutoBattleTeamSet(info);
    CGame.ui.showPanel('AutoBattleSetPanel');
    return true;
  },
};
const hunt: PlanKind = {
  title: 21242,
  button: SAVE,
  alone: Odds.HuntIncomplete,
  pool: withWanted,
  kept: () => (AutoBattData.it().HasMonsterBattle() ? null : AutoBattData.it().getMonsterAutoBattleInfo()),
  send({ info }) {
    MapMgr.it().sendMonsterAutoBattleTeamSet(info);
    CGame.ui.showPanel('AutoBattleMonsterSetPanel');
    return true;
  },
};

/** Who has beaten a player may hold him for a ransom; his guards can change, and he can break free. */
const capture: PlanKind<{ data?: { UId: number }; money?: number | string; mailID?: string }> = {
  title: 21354,
  button: 21356,
  send({ info }, { data, money = 0, mailID = '' }) {
    if (data) MapMgr.it().sendCaptureStart(data.UId, info, Number(money), mailID);
    return data !== undefined;
  },
};
/** As he is held now: some of his guards may have fallen, or he is free again. */
const heldNow = (prisoner: CaptureObj | null): CaptureObj | null =>
  CMapData.it().getCaptureDataByUserID(prisoner?.Obj.UId ?? 0);
const guard: PlanKind<CaptureObj | null> = {
  title: 21355,
  button: 21334,
  plansOnly: true,
  pool: withGuards,
  kept: (prisoner) => planOf(heldNow(prisoner)?.Info ?? {}, 'Alive'),
  fault: (prisoner) => (heldNow(prisoner) ? 0 : GONE),
  send({ info }, prisoner) {
    if (prisoner) MapMgr.it().sendCaptureChangeArmy(prisoner.Id, info);
    return prisoner !== null;
  },
};
const revolt: PlanKind = {
  title: 21357,
  button: 21358,
  send({ info }, captor) {
    if (captor) MapMgr.it().sendCaptureFightBack(info);
    return Boolean(captor);
  },
};

/** Troops that stay with an ally, as many as his war hall has room for. */
const help = <Target>(goal: (target: Target) => Point): PlanKind<Target> => ({
  title: 20907,
  goal,
  askRoom: (target) => FightMgr.it().C2SWarHallGoNum(goal(target)),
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
  [Kind.TYPE_24_Arena]: contest,
  [Kind.TYPE_25_Arena_Challenge]: challenge,
  [Kind.TYPE_26_BattleTeamEdit]: team,
  [Kind.TYPE_30_AutoBattleSet]: group,
  [Kind.TYPE_31_RuinsHelp]: help<{ xEnd: number; yEnd: number }>(({ xEnd, yEnd }) => ({ X: xEnd, Y: yEnd })),
  [Kind.TYPE_37_AutoBattleMonsterSet]: hunt,
  [Kind.TYPE_38_CaptureSet]: capture,
  [Kind.TYPE_39_CaptureChange]: guard,
  [Kind.TYPE_40_CaptureRevoltBattle]: revolt,
} as { [K in Kind]?: PlanKind<never, never> };
