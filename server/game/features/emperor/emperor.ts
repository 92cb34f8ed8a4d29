// The war for the emperor's city: every few hours alliances fight for it and its towers. Whoever holds it when the war ends
// says who reigns.
import type { Point } from '#protocol/common';
import { ArrowType, MapObjType, MarchType, type WorldMapData } from '#protocol/records/world';
import { CAPITAL_ROW } from '../../../../content/world/towns';
import type { Answers } from '../../answers';
import { DONE, REFUSED } from '../../answers';
import { kept, now, type Player } from '../../players';
import { armiesIn, commanderOf } from '../../world/alliances/buildings';
import { isLeader } from '../../world/alliances/members';
import { ARRIVALS, type Arrival, ENDS } from '../../world/arrivals';
import { advance } from '../../world/clock';
import { depart, MARCHES, OPEN } from '../../world/departures';
import { driveOut, free, garrison, heldBy, isAllied, takeCommand } from '../../world/fights';
import { countOf, hasRoom } from '../../world/garrisons';
import { boundFor, stay, turnHome } from '../../world/marches';
import { holdCourt } from '../../world/samples/sampleCourt';
import { turnBack } from '../../world/turnBack';
import { homeWorldOf, type March, type World, worldOf } from '../../world/World';
import {
  conquer,
  courtierBy,
  courtOf,
  crownWinner,
  forgoCrown,
  tellCourt,
  tendCourt,
  warAt,
} from '../../world/wars/court';
import { shoot } from '../../world/wars/towers';
import type { Services } from '../index';
import { tellOutcome, writeTo } from './letters';
import { thankDonors } from './treasury';

/** Of the guards that nobody has sent. */
const GUARDS = 10;
const SEATS = [MapObjType.EmperorCity, MapObjType.EmperorCityTa] as const;

const seatsOf = (world: World): WorldMapData[] =>
  world.land.all().filter(({ Type }) => SEATS.some((seat) => seat === Type));

/** Nobody holds the city any longer, and who has given most has his reward. */
function beginWar(world: World): void {
  const court = courtOf(world);
  court.BattleLogs = [];
  forgoCrown(court);
  for (const seat of seatsOf(world)) world.put(free(seat));
  thankDonors(world);
}

/** Armies go home; the map remembers who held the city to the end, and nobody who had left it. */
function endWar(world: World): void {
  for (const seat of seatsOf(world)) {
    const holder = commanderOf(world, seat);
    if (seat.Type === MapObjType.EmperorCity) {
      const winner = holder && courtierBy(world, holder.record.UId);
      const { UId: emperor } = courtOf(world).OwnerCur;
      if (winner) conquer(world, winner);
      tellOutcome(world, winner, emperor);
    }
    world.put(holder ? heldBy(world, free(seat), holder) : free(seat));
    for (const army of armiesIn(world, seat)) turnHome(world, army);
  }
}

/** The longest chronicle of a war. */
const FIGHTERS = 50;
function noteFighter(world: World, { record: { UId, UName, UHead, GangId, GangCode } }: March): void {
  const court = courtOf(world);
  const others = court.BattleLogs.filter((one) => one.UName !== UName || one.GId !== GangId);
  if (UId > 0)
    court.BattleLogs = [...others, { UName, UHead, GId: GangId, GCode: GangCode }].slice(-FIGHTERS);
}

const storm: Arrival = (world, march, target) => {
  const foes = armiesIn(world, target).filter((other) => !isAllied(other, march));
  const isOurs = armiesIn(world, target).length > foes.length;
  if (!warAt(now()).isOn) {
    turnBack(world, march, 'over');
    return;
  }
  noteFighter(world, march);
  if (target.Type === MapObjType.EmperorCityTa) world.tell('S2C_NEmperorCityTaAttck', { Pos: target.Pos });
  if (!isOurs && !driveOut(world, march, target, foes, garrison(GUARDS))) return;
  stay(world, march, 0);
  takeCommand(world, target, march);
};

for (const type of SEATS) {
  MARCHES[type] = MarchType.EmperorCity;
  // Friends join who holds the throne.
  OPEN[type] = () => warAt(now()).isOn;
  ARRIVALS[type] = storm;
  ENDS[type] = (world, march) => turnHome(world, march);
}

/** Who is made for pictures reigns as soon as he looks. */
const forPictures = (player: Player) => kept(player, 'reigns', () => ({ soon: false }));
export function enrich(player: Player): void {
  forPictures(player).soon = true;
}

/** The alliance that has won may be gone, or think for too long, before it has crowned anybody. */
function succeed(world: World): void {
  const winner = warAt(now()).isOn ? undefined : crownWinner(world);
  if (!winner) return;
  writeTo(world, winner.player, 'crowned');
  tellCourt(world);
}

export function everySecond(world: World): void {
  const { isOn } = warAt(now());
  const court = courtOf(world);
  tendCourt(world);
  succeed(world);
  if (isOn) shoot(world, seatsOf);
  if (court.wasWar === isOn) return;
  court.wasWar = isOn;
  if (isOn) beginWar(world);
  else endWar(world);
  tellCourt(world);
}

export function answers(services: Services): Answers {
  const worldFor = (player: Player): World => advance(homeWorldOf(services, player));

  /** The player's army and those of his allies, inside or on their way. */
  const garrisonOf = (player: Player, Pos: Point): March[] => {
    const { GangId } = player.user;
    return boundFor(worldFor(player), Pos).filter(
      (army) => army.player === player || (GangId > 0 && army.record.GangId === GangId),
    );
  };

  return {
    C2S_EmperorCityInfo(player) {
      const world = worldFor(player);
      if (forPictures(player).soon) {
        forPictures(player).soon = false;
        holdCourt(world, player);
      }
      const { donors: _1, wasWar: _2, day: _3, ...EmperorCityData } = courtOf(world);
      const { isOn, start, end } = warAt(now());
      const Pos = world.land.objects.get('capital')?.Pos ?? { X: 0, Y: 0 };
      return {
        StartTime: start,
        EndTime: end,
        State: isOn ? 1 : 0,
        EmperorCityData,
        EmperorCity: { CId: CAPITAL_ROW, Pos },
      };
    },
    C2S_EmperorCityGo(player, { Pos, Info }, push) {
      const world = worldOf(services, player);
      const { UserID, GangId } = player.user;
      const seat = world.at(Pos);
      const isOurs = seat?.FTime === UserID || (GangId > 0 && seat?.Gang?.Id === GangId);
      // Who attacks it needs no room.
      const may = warAt(now()).isOn && (!isOurs || hasRoom(garrisonOf(player, Pos), Info));
      return may && depart(world, player, Pos, Info, push) ? DONE : REFUSED;
    },
    C2S_EmperorCityGoList: (player, { Pos }) => ({
      Ret: 1,
      List: garrisonOf(player, Pos).map(({ record }) => record),
    }),
    C2S_EmperorCityGoNum: (player, { Pos }) => ({
      Ret: 1,
      ...countOf(garrisonOf(player, Pos)),
    }),
    /** Everybody his own; the leader those of all. */
    C2S_EmperorCityRecall(player, { Id }) {
      const world = worldFor(player);
      const army = world.marches.get(Id);
      const isThere = army?.record.Arrow === ArrowType.Stop && army.record.Type === MarchType.EmperorCity;
      const isAllys = isLeader(player) && army?.record.GangId === player.user.GangId;
      if (!army || !isThere || !(army.player === player || isAllys)) return REFUSED;
      turnHome(world, army);
      return DONE;
    },
  };
}
