// The trial at the ruins: an alliance wakes their army, which then comes in waves, a part of it against each member's city.
// Who withstands it earns points, for himself and for his alliance.
import { randomUUID } from 'node:crypto';
import type { ItemPair, Point, Time } from '#protocol/common';
import { ArrowType, MapObjType, MarchType } from '#protocol/records/world';
import { LAST_DEFEAT } from '#protocol/supplement/numbers';
import { ruinsTables } from '../../../../content/rules/ruinsProbe';
import { reward } from '../../features/mail';
import { kept, now, type Player } from '../../players';
import { alliesIn } from '../alliances/members';
import { armyOf, woundGuards } from '../armies';
import { PURPOSES } from '../arrivals';
import { clash, fateOf } from '../clash';
import { defendersOf } from '../fights';
import { cityOf } from '../land';
import { announce, turnHome, warn } from '../marches';
import { guarding, helping, reportBattle } from '../reports';
import type { World } from '../World';
import { distance, secondsFor } from '../ways';

const MINUTE = 60;
/** Until the first wave, and from one to the next. */
const REST = MINUTE;
const PAUSE = 3 * MINUTE;
/** For each wave that is beaten, by its number. */
const POINTS = 10;

export interface Trial {
  alliance: number;
  /** The day's time for it. */
  opens: Time;
  closes: Time;
  ruins: Point;
  /** Waves that have set out. */
  step: number;
  /** The next one; 0 when it's over. */
  next: Time;
  isPaid?: boolean;
  /** By player. */
  points: Record<number, number>;
  defeats: Record<number, number>;
}

/** Until the day's ranks are paid. */
const trials = (world: World): Trial[] => kept(world, 'trialsAtRuins', () => []);

export const trialsOn = (world: World, opens: Time): Trial[] =>
  trials(world).filter((trial) => trial.opens === opens);

export const trialOf = (world: World, alliance: number, opens: Time): Trial | undefined =>
  trialsOn(world, opens).find((trial) => trial.alliance === alliance);

export const pointsOf = ({ points }: Trial, { user }: Player): number => points[user.UserID] ?? 0;
export const sumOf = ({ points }: Trial): number => Object.values(points).reduce((sum, one) => sum + one, 0);

/** False when the alliance has had its trial today. */
export function begin(
  world: World,
  player: Player,
  { opens, closes }: Pick<Trial, 'opens' | 'closes'>,
): boolean {
  const alliance = player.user.GangId;
  const home = cityOf(player).Pos;
  if (trialOf(world, alliance, opens)) return false;
  const [ruins] = world.land
    .all()
    .filter(({ Type }) => Type === MapObjType.Ruins)
    .sort((a, b) => distance(a.Pos, home) - distance(b.Pos, home));
  const next = now() + REST;
  const start = { ruins: ruins?.Pos ?? home, step: 0, next, points: {}, defeats: {} };
  trials(world).push({ alliance, opens, closes, ...start });
  return true;
}

const isOut = ({ defeats }: Trial, { user }: Player): boolean => (defeats[user.UserID] ?? 0) >= LAST_DEFEAT;

function send(world: World, trial: Trial, wave: (typeof ruinsTables.RuinsProbe)[number]): void {
  for (const member of alliesIn(world, trial.alliance)) {
    if (isOut(trial, member)) continue;
    const { Pos: End, UId = 0 } = cityOf(member);
    const Sec = secondsFor(trial.ruins, End);
    const record = {
      Id: randomUUID(),
      Type: MarchType.RuinsProbe,
      Arrow: ArrowType.Go,
      Sta: trial.ruins,
      End,
      STime: now(),
      ETime: now() + Sec,
      Sec,
      Info: armyOf(wave.Mons),
      UId: 0,
      UName: '',
      UHead: '',
      ULv: wave.Id,
      GangId: 0,
      GangCode: '',
      EndUId: UId,
      EndGangId: trial.alliance,
      TType: MapObjType.Player,
      TCId: 0,
      Tiles: 1,
    };
    const march = { record, player: null };
    world.marches.set(record.Id, march);
    announce(world, march);
    warn(world, record);
  }
}

/** Everybody who has earned points gets what he and the alliance have reached, also if he has left it. */
function payFor(world: World, trial: Trial): void {
  trial.isPaid = true;
  for (const player of world.citizens) {
    const reached = ruinsTables.RuinsProbeScoreAward.filter(
      ({ PS, GS }) => pointsOf(trial, player) >= PS && sumOf(trial) >= GS,
    );
    const items: ItemPair[] = reached.flatMap(({ Award }) => Award);
    if (items.length > 0) reward(player, 'ruins.mail', items, world.push(player));
  }
  world.save();
}

/** Days whose time is over and whose last armies have fought. */
export const endedDays = (world: World): Time[] =>
  [...new Set(trials(world).map(({ opens }) => opens))].filter((opens) =>
    trialsOn(world, opens).every(({ isPaid, closes }) => isPaid && closes <= now()),
  );

export function forgetDay(world: World, opens: Time): void {
  const all = trials(world);
  all.splice(0, all.length, ...all.filter((trial) => trial.opens !== opens));
}

/** The last waves may have a long way to members who live far off. */
const isFoughtOut = (world: World, { next, alliance }: Trial): boolean =>
  next === 0 &&
  ![...world.marches.values()].some(
    ({ record: { Type, Arrow, EndGangId } }) =>
      Type === MarchType.RuinsProbe && Arrow === ArrowType.Go && EndGangId === alliance,
  );

/** Sends the waves that are due. */
export function goOn(world: World): void {
  for (const trial of trials(world)) {
    const isLost = alliesIn(world, trial.alliance).every((member) => isOut(trial, member));
    if (isLost || trial.closes <= now()) trial.next = 0;
    while (trial.next > 0 && trial.next <= now()) {
      const wave = ruinsTables.RuinsProbe[trial.step];
      if (!wave) trial.next = 0;
      else {
        trial.step++;
        trial.next += PAUSE;
        send(world, trial, wave);
      }
    }
    if (!trial.isPaid && isFoughtOut(world, trial)) payFor(world, trial);
  }
}

PURPOSES[MarchType.RuinsProbe] = (world, march, target) => {
  const { owner, own, helpers, all } = defendersOf(world, target);
  const trial = trials(world).find(({ alliance, isPaid }) => alliance === march.record.EndGangId && !isPaid);
  const wins = clash(march.record.Info ?? {}, all);
  world.tell('S2C_WMAttackAnim', { Ret: wins ? 1 : 0, Id: [march.record.Id], Obj: target });
  if (owner && trial) {
    const { UserID } = owner.user;
    woundGuards(owner, own, world.push(owner));
    if (wins) trial.defeats[UserID] = (trial.defeats[UserID] ?? 0) + 1;
    else trial.points[UserID] = pointsOf(trial, owner) + POINTS * march.record.ULv;
    // Twenty waves that broke on strong walls would only fill the letter box of who is away.
    const haveFallen = (own.Plan ?? []).some((squad) => fateOf(squad).Hurt > 0);
    if (wins || haveFallen || world.isOnline(owner))
      reportBattle(world, march, target, [guarding(target, own, owner), ...helping(helpers)], wins);
  }
  turnHome(world, march);
};
