// Who is first in a contest. Whoever comes first after its end settles the places for everybody: they are kept until each
// has his prize, however late he returns.
import type { GameReplies } from '#protocol/catalogue';
import type { ById, ItemPair } from '#protocol/common';
import type { ActivitySwitchType } from '#protocol/records/activity';
import type { GangRankNode } from '#protocol/records/alliance';
import type { RankData } from '#protocol/records/player';
import { MapObjType } from '#protocol/records/world';
import { weeklyTables } from '../../../../content/activities';
import type { Activity } from '../../../../content/activities/form';
import { kept, now, type Player } from '../../players';
import { cityOf } from '../../world/land';
import { homeWorldOf, type World } from '../../world/World';
import type { Services } from '../index';
import { reward } from '../mail';
import {
  defineKind,
  type Ended,
  type Kind,
  phaseOf,
  progressOf,
  roundOf,
  weekName,
  weekOf,
} from './calendar';

const DAY = 86_400;
/** Shown, and ranked. */
const LISTED = 50;
const RANKED = 100;

type Contender = RankData & { gang?: Omit<GangRankNode, 'SumPower'> };
type Ranking = Pick<GameReplies['S2C_ActivitySwitchDInfo'], 'Arrs' | 'SelfRank' | 'GangArrs'>;

/** Rulers whom nobody plays go for the highest reward, too, each at a pace of his own. */
function paceOf(player: Player, activity: Activity, stage: number, isOver: boolean): (id: number) => number {
  const { opens, closes } = roundOf(player, activity);
  // The first score is that of all days; each of the others has a day of its own.
  const [from, to] = stage === 0 ? [opens, closes] : [opens + (stage - 1) * DAY, opens + stage * DAY];
  const passed = isOver ? 1 : Math.min(1, Math.max(0, (now() - from) / (to - from)));
  const awards = Object.values(weeklyTables)
    .flat()
    .filter((row) => row.SwitchId === activity.id && row.Reward);
  const highest = Math.max(100, ...awards.map(({ Value }) => Number(Value)));
  return (id) => Math.floor(highest * passed * (((id * 7919) % 89) / 89));
}

interface Stage {
  player: Player;
  activity: Activity;
  stage: number;
  week: number;
  isOver: boolean;
}

function contenders(world: World, { player, activity, stage, week, isOver }: Stage): Contender[] {
  const pace = paceOf(player, activity, stage, isOver);
  const players = world.citizens.map((one) => ({
    city: cityOf(one),
    vip: one.user.Vip,
    score: progressOf(one, activity, week)?.InNode?.InV?.[stage] ?? 0,
  }));
  const lords = world.land
    .all()
    .filter(({ Type, UId }) => Type === MapObjType.Player && UId)
    .map((city) => ({ city, vip: 0, score: pace(city.UId ?? 0) }));
  return [...players, ...lords]
    .map(({ city, vip, score }) => ({
      U: city.UId ?? 0,
      N: city.Name ?? '',
      H: city.Head ?? '',
      L: city.Lv ?? 1,
      I: vip,
      V: score,
      gang: city.Gang,
    }))
    .filter(({ V }) => V > 0)
    .sort((a, b) => b.V - a.V);
}

function alliancesOf(all: readonly Contender[]): GangRankNode[] {
  const found = new Map<number, GangRankNode>();
  for (const { gang, V } of all) {
    if (!gang || gang.Id <= 0) continue;
    const { Id, Name, Code, Flag, Color } = gang;
    const known = found.get(Id) ?? { Id, Name, Code, Flag, Color, SumPower: 0 };
    known.SumPower += V;
    found.set(Id, known);
  }
  return [...found.values()].sort((a, b) => b.SumPower - a.SumPower).slice(0, LISTED);
}

/** As each player sees it; one list for each of the scores that count. */
function rank(world: World, contest: Omit<Stage, 'stage'>): (player: Player) => Ranking {
  const { ranked = [0] } = contest.activity;
  const all = ranked.map((stage) => contenders(world, { ...contest, stage }));
  const Arrs = all.map((list) => list.slice(0, LISTED).map(({ gang, ...row }) => row));
  const GangArrs = all.map(alliancesOf);
  return ({ user }) => ({
    Arrs,
    GangArrs,
    SelfRank: all.map((list) => list.slice(0, RANKED).findIndex(({ U }) => U === user.UserID)),
  });
}

// ---- when it's over ----------------------------------------------------------------------------------------------------

/** What somebody wins by the last ranking. */
export type PrizesFor = (activity: Activity, ranking: Ranking, user: Player['user']) => ItemPair[];

interface Results {
  /** The latest ranking. */
  last?: { week: number; lists: Omit<Ranking, 'SelfRank'>; places: ById<number[]> };
  /** By week and player, until he has them. A week that is here is settled. */
  prizes: Record<number, ById<ItemPair[]>>;
}

const resultsOf = (world: World, { id }: Activity): Results =>
  (kept(world, 'contests', (): ById<Results> => ({}))[id] ??= { prizes: {} });

const prizesOf = new Map<number, PrizesFor>();

function settle(world: World, { player, activity, week }: Ended): void {
  const results = resultsOf(world, activity);
  const name = weekName(player, week);
  if (results.prizes[name]) return;
  const seenBy = rank(world, { player, activity, week, isOver: true });
  const { SelfRank: _, ...lists } = seenBy(player);
  const last = { week: name, lists, places: {} as ById<number[]> };
  const prizes: ById<ItemPair[]> = {};
  for (const one of world.citizens) {
    if (!progressOf(one, activity, week) || weekName(one, week) !== name) continue;
    const ranking = seenBy(one);
    const won = prizesOf.get(activity.family)?.(activity, ranking, one.user) ?? [];
    last.places[one.user.UserID] = ranking.SelfRank;
    if (won.length > 0) prizes[one.user.UserID] = won;
  }
  results.last = last;
  results.prizes[name] = prizes;
}

/** A kind of activity that pays for places in the end, by mail. */
export function defineContest(
  services: Services,
  family: ActivitySwitchType,
  kind: Kind,
  prizesFor: PrizesFor,
  mail = 'activity.mail.ranks',
): void {
  prizesOf.set(family, prizesFor);
  defineKind(family, {
    ...kind,
    settle: (ended) => settle(homeWorldOf(services, ended.player), ended),
    close({ player, activity, push }) {
      const { UserID } = player.user;
      const { prizes } = resultsOf(homeWorldOf(services, player), activity);
      for (const ofWeek of Object.values(prizes)) {
        const won = ofWeek[UserID];
        delete ofWeek[UserID];
        if (won) reward(player, mail, won, push);
      }
    },
  });
}

/** As it stands, or as it ended. */
export function rankingOf(services: Services, player: Player, activity: Activity): Ranking {
  const world = homeWorldOf(services, player);
  const week = weekOf(player);
  const isOver = phaseOf(player, activity) !== 'running';
  if (isOver) settle(world, { player, activity, week });
  const { last } = resultsOf(world, activity);
  if (!isOver || last?.week !== weekName(player, week))
    return rank(world, { player, activity, week, isOver })(player);
  return { ...last.lists, SelfRank: last.places[player.user.UserID] ?? last.lists.Arrs.map(() => -1) };
}
