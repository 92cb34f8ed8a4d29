// How the goals of a world follow each other: one runs at a time, until it's reached or its time is over.
import type { Time } from '#protocol/common';
import type { MilestoneData } from '#protocol/game/tasks';
import { MilestoneKind, milestoneTables } from '../../../../content/rules/milestones';
import { VETERANS } from '../../../worlds';
import { kept, now } from '../../players';
import { alliesOf } from '../../world/alliances/members';
import type { World } from '../../world/World';
import { type Standings, standingsIn } from './standings';

const { Milestone, MilestoneRank } = milestoneTables;
export type Row = (typeof Milestone)[number];

export interface Stage {
  record: Required<MilestoneData>;
  /** Of everybody whom the ranks reward, by user. */
  places: Record<number, number>;
  /** Its ranks were looked at when its time was over. */
  isSettled?: boolean;
}

const HOUR = 3600;
const DAY = 24 * HOUR;
const ALLIANCES = 2;
/** How many the veterans' world has behind it. */
const REACHED_LONG_AGO = 3;

export const rowOf = ({ record }: Stage): Row | undefined => Milestone.find(({ Id }) => Id === record.Id);
const isByAlliances = ({ Comin }: Row): boolean => Comin === ALLIANCES;

function open({ Id, Hours }: Row, from: Time): Stage {
  const record = { Id, OpenTime: from, CloseTime: from + Hours * HOUR, OkTime: 0, InMapSum: 0 };
  return {
    record: { ...record, InMapOne: {}, OkMap: {}, UserArr: [], UserRank: [], GangRank: [] },
    places: {},
  };
}

function begin(world: World): Stage[] {
  const past = world.id === VETERANS ? Milestone.slice(0, REACHED_LONG_AGO) : [];
  const reached = past.map((row, i) => {
    const CloseTime = now() - (past.length - i) * DAY;
    const stage = open(row, CloseTime - DAY);
    Object.assign(stage.record, { CloseTime, OkTime: CloseTime, InMapSum: row.SumCondition });
    return stage;
  });
  const next = Milestone[past.length];
  return next ? [...reached, open(next, now())] : reached;
}

/** Those that have begun, in their order. The last one may still run. */
export const stagesOf = (world: World): Stage[] => kept(world, 'milestones', () => begin(world));

/** The one that runs. */
export function currentOf(world: World): Stage | undefined {
  const last = stagesOf(world).at(-1);
  return last && last.record.CloseTime > now() ? last : undefined;
}

// ---- rankings ----------------------------------------------------------------------------------------------------------

/** As they were in the end, or as they are now. */
export function standingsOf(world: World, stage: Stage): Standings {
  const row = rowOf(stage);
  const isOver = stage.record.CloseTime <= now();
  return isOver || !row ? stage.record : standingsIn(world, row.SType, isByAlliances(row));
}

/** Who holds a city or the throne is first, however many others there are. */
const placeOf = ({ SType }: Row, index: number): number => (SType === MilestoneKind.Ranks ? index + 1 : 1);

const prizeFor = ({ Id }: Row, place: number) =>
  MilestoneRank.find(
    ({ MilestoneId, MinNum, MaxNum }) => MilestoneId === Id && MinNum <= place && place <= MaxNum,
  );

export function awardOf(stage: Stage, user: number) {
  const row = rowOf(stage);
  const place = row?.SType === MilestoneKind.Deeds ? 1 : (stage.places[user] ?? 0);
  return (row && prizeFor(row, place)?.Award) ?? [];
}

function settleRanks(world: World, stage: Stage, row: Row): void {
  const { record, places } = stage;
  Object.assign(record, standingsIn(world, row.SType, isByAlliances(row)));
  const ranked = isByAlliances(row)
    ? record.GangRank.map(({ Id }) => alliesOf(world, Id).map(({ user }) => user.UserID))
    : record.UserRank.map(({ U }) => [U]);
  record.InMapSum = ranked.length;
  if (ranked.length < row.SumCondition) return;
  record.OkTime = record.CloseTime;
  for (const [index, users] of ranked.entries())
    for (const user of users) if (prizeFor(row, placeOf(row, index))) places[user] ??= placeOf(row, index);
  record.UserArr = Object.keys(places).map(Number);
}

// ---- time and deeds ----------------------------------------------------------------------------------------------------

/** Ends what is over and begins what comes next; answers what has changed. */
export function goOn(world: World): Stage[] {
  const stages = stagesOf(world);
  const changed: Stage[] = [];
  for (let last = stages.at(-1); last && last.record.CloseTime <= now(); last = stages.at(-1)) {
    const row = rowOf(last);
    const next = Milestone[stages.length];
    if (row && row.SType !== MilestoneKind.Deeds && !last.isSettled && last.record.OkTime === 0) {
      last.isSettled = true;
      settleRanks(world, last, row);
      changed.push(last);
    }
    if (!next) break;
    stages.push(open(next, last.record.CloseTime));
    changed.push(...stages.slice(-1));
  }
  return changed;
}

/** A deed that the goal asks for; it's reached at once when there are enough. */
export function countDeed(
  world: World,
  deed: string,
  count: number,
  user: number,
  alliance: number,
): Stage[] {
  const stage = currentOf(world);
  const row = stage && rowOf(stage);
  const who = row && isByAlliances(row) ? alliance : user;
  if (!stage || row?.Deed !== deed || who <= 0) return [];
  const { record } = stage;
  record.InMapSum += count;
  record.InMapOne[who] = (record.InMapOne[who] ?? 0) + count;
  if (record.InMapSum >= row.SumCondition) record.OkTime = record.CloseTime = now();
  return [stage, ...goOn(world)];
}
