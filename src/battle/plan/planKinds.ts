// What the planning window is opened for: its title, the enemy, who may go, where the march goes, and what is sent.
// A feature that marches adds its kinds: `planKinds[Kind.Type_5_WorldMonster] = { … }`.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { AutoBattData } from '#data/battle/AutoBattData';
import { FightMgr } from '#data/battle/FightMgr';
import { MonsterData } from '#data/battle/MonsterData';
import type { ExpeditionCfgData } from '#data/expedition/checkpoints';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import type { CaptureObj, ChapterObj, Point, SetTeamObj } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { BattleMgr } from '../BattleMgr';
import { Odds } from './estimate';
import type { Enemies, PlanKind } from './PlanKind';
import { bestTroops, planOf, withDefence, withGuards, withTeam, withWanted } from './pools';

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
  kept() {
    const defence = planOf(App.P.getUserData()?.ArenaArmInfo ?? {});
    return defence.Plan?.length ? defence : null;
  },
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

/** Against the great monsters of a level, and against one kind. Who has just been chosen may be on the way to the server. */
const group: PlanKind = {
  title: 21103,
  button: SAVE,
  alone: Odds.GroupIncomplete,
  pool: withWanted,
  kept: () =>
    AutoBattData.it().HasTeamBattle()
      ? null
      : (Net.lastAsked('C2S_AutoMonsterInfo')?.Info ?? AutoBattData.it().getAutoBattleInfo()),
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
  kept: () =>
    AutoBattData.it().HasMonsterBattle()
      ? null
      : (Net.lastAsked('C2S_AutoMonsterComInfo')?.Info ?? AutoBattData.it().getMonsterAutoBattleInfo()),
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
