// The war for the emperor's city: every few hours alliances fight for it and its towers; who holds it when the war ends
// is crowned.
import type { ById, Point, Result, Time } from '#protocol/common';
import type { EmperorCityOwner, EmperorCityPos } from '#protocol/records/war';
import { ArrowType, MapObjType, MarchType } from '#protocol/records/world';
import { CAPITAL_ROW } from '../../../content/world/towns';
import type { Answers } from '../answers';
import { kept, now, type Player } from '../players';
import { ARRIVALS, type Arrival, driveOut, ENDS, garrison, takeCommand } from '../world/arrivals';
import { armiesIn } from '../world/buildings';
import { advance } from '../world/clock';
import { depart, MARCHES, OPEN } from '../world/departures';
import { lordOf } from '../world/lords';
import { boundFor, stay, turnHome } from '../world/marches';
import { isLeader } from '../world/members';
import { type March, type World, worldOf, worldsOf } from '../world/World';
import type { Services } from './index';

/**
 * In milliseconds, for setInterval. The lengths below are in seconds, like now().
 */
const SECOND = 1000;
const HOUR = 3600;
/** From one war to the next, and how long each lasts. */
const ROUND = 3 * HOUR;
const WAR = HOUR;
/** Of the guards that nobody has sent. */
const GUARDS = 10;
const MOST_TEAMS = 20;
/**
 * The city and its towers share the same rules for marches, but only an army in the city itself
 * can win the crown.
 */
const SEATS = [MapObjType.EmperorCity, MapObjType.EmperorCityTa] as const;

const OFFICES = 6;

const DONE: Result = { Ret: 1 };
const REFUSED: Result = { Ret: 0 };

/** The war that runs, or the next one. */
function warAt(time: Time): { isOn: boolean; start: Time; end: Time } {
  // Rounds are counted from time 0, and the war fills the first hour of each. At 12000 the round
  // began at 10800 and the war runs until 14400. At 15000 it is over, and the next one is given as
  // 21600 to 25200. The end itself already counts as peace.
  const round = time - (time % ROUND);
  const isOn = time < round + WAR;
  const start = isOn ? round : round + ROUND;
  return { isOn, start, end: start + WAR };
}

interface Throne {
  emperor: EmperorCityOwner;
  /**
   * The state seen at the last tick. Comparing it with the clock lets each change be handled once.
   */
  wasWar: boolean;
}

/** The first emperor is one of the other rulers. */
function begin(): Throne {
  const { UId = 0, Name = '', Head = '' } = lordOf({ x: 0, y: 0, level: 8, pick: 1 }, 0);
  const emperor = {
    UId,
    UName: Name,
    UHead: Head,
    GId: 0,
    GCode: '',
    Time: now(),
    Set: 1,
    Name: '',
  } as const;
  // Taken from the clock, so that a throne first set up in the middle of a war doesn't report a
  // beginning.
  return { emperor, wasWar: warAt(now()).isOn };
}

const throneOf = (world: World): Throne => kept(world, 'throne', begin);

/** The rulers around the middle of the world serve at court, whether they like their office or not. */
function courtOf(world: World): ById<EmperorCityPos> {
  // The first six in the order of the land get offices 1 to 6. The list is made anew for each
  // request and nothing of it is stored.
  const rulers = world.land.all().filter(({ Type }) => Type === MapObjType.Player);
  const court = rulers
    .slice(0, OFFICES)
    .map(({ UId = 0, Name = '', Head = '', Power = 0, Gang }, i) => [
      UId,
      { Pos: i + 1, UId, UName: Name, UHead: Head, GCode: Gang?.Code ?? '', Power },
    ]);
  return Object.fromEntries(court);
}

/** Armies go home when the war ends. */
function endWar(world: World, throne: Throne): void {
  const seats = world.land.all().filter(({ Type }) => SEATS.some((seat) => seat === Type));
  // Towers add nothing here. The first army in the city decides, and if the city is empty the old
  // emperor stays.
  const [holder] = seats.flatMap((seat) =>
    seat.Type === MapObjType.EmperorCity ? armiesIn(world, seat) : [],
  );
  if (holder) {
    const { UId, UName, UHead, GangId, GangCode } = holder.record;
    throne.emperor = { UId, UName, UHead, GId: GangId, GCode: GangCode, Time: now(), Set: 1, Name: '' };
  }
  // The holder has been read above, before his army is sent home with the others.
  for (const seat of seats) for (const army of armiesIn(world, seat)) turnHome(world, army);
}

/**
 * An army that arrives after the war turns back. During the war it joins a seat where one of its
 * own side already stands, and otherwise has to drive out whoever is there.
 */
const storm: Arrival = (world, march, target) => {
  const foes = armiesIn(world, target).filter(
    ({ record, player }) => player !== march.player && record.GangId !== march.record.GangId,
  );
  // Three armies with two foes leave one of ours, so there is no fight. An empty seat gives 0 > 0,
  // which isn't ours, and the guards have to be beaten first.
  const isOurs = armiesIn(world, target).length > foes.length;
  if (!warAt(now()).isOn) {
    turnHome(world, march);
    return;
  }
  if (target.Type === MapObjType.EmperorCityTa) world.tell('S2C_NEmperorCityTaAttck', { Pos: target.Pos });
  if (!isOurs && !driveOut(world, march, target, foes, garrison(GUARDS))) return;
  stay(world, march, 0);
  takeCommand(world, target, march);
};

// This runs when the module is loaded, so the marches know these seats before any request comes
// in.
for (const type of SEATS) {
  MARCHES[type] = MarchType.EmperorCity;
  // Friends join who holds the throne.
  OPEN[type] = () => warAt(now()).isOn;
  ARRIVALS[type] = storm;
  ENDS[type] = (world, march) => turnHome(world, march);
}

export function answers(services: Services): Answers {
  // The end of a war has to be noticed even if nobody asks for anything. unref lets the process
  // stop although the timer still runs.
  setInterval(() => {
    const { isOn } = warAt(now());
    for (const world of worldsOf(services).values()) {
      const throne = throneOf(world);
      if (throne.wasWar === isOn) continue;
      throne.wasWar = isOn;
      if (!isOn) endWar(world, throne);
      world.tell('S2C_NEmperorCityUpdate', {});
    }
  }, SECOND).unref();

  const worldFor = (player: Player): World => {
    const world = worldOf(services, player);
    advance(world);
    return world;
  };

  /** The player's army and those of his allies, inside or on their way. */
  const garrisonOf = (player: Player, Pos: Point): March[] => {
    const { GangId } = player.user;
    // GangId is 0 for a player without an alliance. Without the check, all such players would
    // count as allies of each other.
    return boundFor(worldFor(player), Pos).filter(
      (army) => army.player === player || (GangId > 0 && army.record.GangId === GangId),
    );
  };

  return {
    C2S_EmperorCityInfo(player) {
      const world = worldFor(player);
      const { isOn, start, end } = warAt(now());
      const Pos = world.land.objects.get('capital')?.Pos ?? { X: 0, Y: 0 };
      return {
        ...{ StartTime: start, EndTime: end, State: isOn ? 1 : 0 },
        EmperorCityData: {
          ...{ Money: 0, Dui: 0, ResAddType: 0, ResAddTime: 0 },
          OwnerCur: throneOf(world).emperor,
          PosList: courtOf(world),
        },
        EmperorCity: { CId: CAPITAL_ROW, Pos },
      };
    },
    // Outside the war depart isn't called at all, so no army leaves.
    C2S_EmperorCityGo: (player, { Pos, Info }, push) =>
      warAt(now()).isOn && depart(worldFor(player), player, Pos, Info, push) ? DONE : REFUSED,
    C2S_EmperorCityGoList: (player, { Pos }) => ({
      Ret: 1,
      List: garrisonOf(player, Pos).map(({ record }) => record),
    }),
    C2S_EmperorCityGoNum: (player, { Pos }) => ({
      ...{ Ret: 1, Num: garrisonOf(player, Pos).length, MNum: MOST_TEAMS },
    }),
    /** Everybody his own; the leader those of all. */
    C2S_EmperorCityRecall(player, { Id }) {
      const world = worldFor(player);
      const army = world.marches.get(Id);
      // Only an army that stands in a seat can be called back, not one still on its way.
      const isThere = army?.record.Arrow === ArrowType.Stop && army.record.Type === MarchType.EmperorCity;
      const isAllys = isLeader(player) && army?.record.GangId === player.user.GangId;
      if (!army || !isThere || !(army.player === player || isAllys)) return REFUSED;
      turnHome(world, army);
      return DONE;
    },
  };
}
