// Looking into other players' cities: help for their camps, sick and scholars, and a gift from the hall.
import type { ItemPair } from '#protocol/common';
import { GHelp } from '#protocol/records/alliance';
import { BuildType, type MainCityObj, type Visit, type VisitRecord, VisitType } from '#protocol/records/city';
import { MapObjType } from '#protocol/records/world';
import { ItemId } from '#protocol/samples/items';
import { sampleUser } from '#protocol/samples/user';
import settings from '../../../../content/settings/limits/city.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { unitsOf } from '../../city/board';
import { building } from '../../city/rows';
import { settleIn } from '../../city/start';
import { supplyCamp } from '../../city/supply';
import { dayOf } from '../../day';
import { kept, now, type Player } from '../../players';
import { earn } from '../../purse';
import { hurry } from '../../world/alliances/helps';
import { type World, worldOf } from '../../world/World';
import { feedFromOutside } from '../beasts';
import type { Services } from '../index';

/**
 * Thanks go to the visitor for each help that counted; the gift below is for a visit to the hall.
 */
const THANKS: ItemPair[] = [[ItemId.Gold, 200]];
const GIFT: ItemPair[] = [
  [ItemId.Gold, 500],
  [ItemId.Food, 800],
];
/** Visits that a city remembers. */
const REMEMBERED = 30;
/** `TIRED`: the visitor has done all he may today. */
const [REFUSED, DONE, ENOUGH, TIRED] = [0, 1, 2, 3];

/**
 * These count what a host has received today. VisitAwardNum is left out because it counts the
 * gifts a visitor has taken himself.
 */
type Counter = Exclude<keyof Visit, 'VisitAwardNum'>;
/**
 * Ties a building to the host's daily counter, the kind of visit written in his log, and the gain
 * itself.
 */
interface Help {
  counter: Counter;
  type: VisitType;
  /** What the host gains. */
  give(host: Player, world: World, push: Push): void;
}

/** Hundredths of what a camp holds. */
const SUPPLIES = 10;
/**
 * The three camps share one counter, so help for one uses up the host's allowance for the others
 * too.
 */
const camp = (building: BuildType): Help => ({
  counter: 'BHelpArmNum',
  type: VisitType._1,
  give: (host, _, push) => supplyCamp(host, building, SUPPLIES, push),
});

/**
 * A type without an entry can't be helped.
 */
const HELP: { readonly [Type in BuildType]?: Help } = {
  [BuildType.InfantryCamp]: camp(BuildType.InfantryCamp),
  [BuildType.CavalryCamp]: camp(BuildType.CavalryCamp),
  [BuildType.ArcherCamp]: camp(BuildType.ArcherCamp),
  [BuildType.Hospital]: {
    counter: 'BHelpHospitalNum',
    type: VisitType._2,
    give: (host, world) => hurry(world, host, GHelp.Hospital),
  },
  [BuildType.Research]: {
    counter: 'BHelpCollegeNum',
    type: VisitType._3,
    give: (host, world) => hurry(world, host, GHelp.ArmEnhance),
  },
  [BuildType.BeastAltar]: {
    counter: 'BHelpGodBeastNum',
    type: VisitType._4,
    give: (host, _, push) => feedFromOutside(host, push),
  },
};

/**
 * One record for both roles: the log holds visits received as a host, while today and helped
 * belong to the player as a visitor.
 */
const visitsOf = (player: Player) =>
  kept(player, 'visits', () => ({ log: [] as VisitRecord[], today: 0, helped: [] as string[] }));

/** Also of rulers who aren't here when a new day begins. */
function renew(host: Player): Player {
  // Starts from the day the host was last seen, so counters left from an earlier day are cleared
  // at the first look.
  const visited = kept(host, 'visited', () => ({ on: dayOf(host.lastSeen) }));
  const { Visit } = host.user;
  // Clears each counter once a day: last cleared on day 10 and looked at on day 12, they go to 0,
  // and a second look that day changes nothing. The day must be compared before it is overwritten.
  if (visited.on < dayOf(now())) for (const counter in Visit) Visit[counter as keyof Visit] = 0;
  visited.on = dayOf(now());
  return host;
}

/** Cities of rulers whom nobody plays look like that of a newcomer. */
const strangers = new WeakMap<World, Map<number, Player>>();
/**
 * Only an id that has a city on the map gets one. The made-up ruler is kept for as long as the
 * world, so that later requests find the same buildings and the counters of earlier visits.
 */
function strangerOf(world: World, id: number): Player | undefined {
  const lord = world.land.all().find(({ UId, Type }) => UId === id && Type === MapObjType.Player);
  if (!lord) return undefined;
  const known = strangers.get(world) ?? new Map<number, Player>();
  strangers.set(world, known);
  let stranger = known.get(id);
  if (!stranger) {
    const user = sampleUser({ UserID: id, Name: lord.Name ?? '', Head: lord.Head ?? '' }, now());
    stranger = { world: world.id, user, features: {}, lastSeen: now() };
    // Settled in before he is stored, so later lookups get a finished city.
    settleIn(stranger);
    known.set(id, stranger);
  }
  return stranger;
}

export function answers(services: Services): Answers {
  const hostOf = (player: Player, id: number): Player | undefined => {
    const world = worldOf(services, player);
    // A ruler among the world's people comes first; a made-up one is used only when nobody there
    // has the id. Either way the day's counters are brought up to date before use.
    const host = world.people.find(({ user }) => user.UserID === id) ?? strangerOf(world, id);
    return host && renew(host);
  };
  // Undefined for a missing unit and for soldiers, so both are refused in the same way.
  const typeOf = (unit: MainCityObj | undefined): BuildType | undefined =>
    unit?.Type === MapObjType.Build ? building(unit.CId)?.Type : undefined;

  /** Each building once a day from each visitor, and only as often as the host may get it. */
  function visit(player: Player, host: Player, id: string, counter: Counter): number {
    const visits = visitsOf(player);
    const day = player.user.TotalDay;
    // A new day on the visitor's own count of days empties his list of places helped.
    if (visits.today !== day) Object.assign(visits, { today: day, helped: [] });
    // The host's id is part of the key, so that equal unit ids in two cities aren't taken for one
    // building.
    const key = `${host.user.UserID}_${id}`;
    if (host === player || visits.helped.includes(key)) return REFUSED;
    // Both refusals come before anything is counted: a visitor turned away because the host has
    // had enough may still help elsewhere.
    if (host.user.Visit[counter] >= settings.Visit[counter]) return ENOUGH;
    host.user.Visit[counter]++;
    visits.helped.push(key);
    return DONE;
  }

  function remember(host: Player, guest: Player, Type: VisitType): void {
    const { log } = visitsOf(host);
    // The newest visit stands first, so the cut below drops the oldest.
    log.unshift({ Time: now(), Type, Name: guest.user.Name });
    // Without the minimum, a short log would be stretched to 30 with empty places.
    log.length = Math.min(log.length, REMEMBERED);
    // Goes to the host, not to the visitor who made the request.
    services.pushTo(host)('S2C_VisitInfo', { Visit: host.user.Visit });
  }

  return {
    C2S_LookAttr(player, { UId }) {
      const host = hostOf(player, UId);
      // For an unknown id the reply is filled from the visitor's own city, and Ret alone tells
      // that it was refused.
      const { Name, Head, MainCity, Chapter, Castle, GodBeast, Visit: TarInfo } = (host ?? player).user;
      // Without a beast on show the field is left out of the reply, as spreading undefined adds
      // nothing.
      const GodBeastObj = GodBeast.List?.[GodBeast.ViewId];
      return {
        Ret: host ? DONE : REFUSED,
        UserId: UId,
        Name,
        Head,
        MainCity,
        Chapter,
        Castle,
        TarInfo,
        ...(GodBeastObj && { GodBeastObj }),
      };
    },

    C2S_VisitHelp(player, { UId, OId }, push) {
      const host = hostOf(player, UId);
      // House stands in for an unknown type: it has no entry in HELP, so the lookup finds nothing
      // and the help is refused.
      const help = HELP[typeOf(host && unitsOf(host)[OId]) ?? BuildType.House];
      const TarInfo = (host ?? player).user.Visit;
      if (!host || !help) return { Ret: REFUSED, TarInfo, OId, Award: [] };
      // Counts the visit as well as checking it, so it must come after the other refusals and run
      // once for each request.
      const Ret = visit(player, host, OId, help.counter);
      if (Ret !== DONE) return { Ret, TarInfo, OId, Award: [] };
      remember(host, player, help.type);
      // The host's gains are told through his own push, and the visitor's thanks through the push
      // of the request.
      help.give(host, worldOf(services, player), services.pushTo(host));
      earn(player, THANKS, push);
      return { Ret, TarInfo, OId, Award: THANKS };
    },

    C2S_VisitGetAward(player, { UId, OId }, push) {
      const host = hostOf(player, UId);
      const TarInfo = (host ?? player).user.Visit;
      const isHall = typeOf(host && unitsOf(host)[OId]) === BuildType.MainCity;
      const { Visit } = player.user;
      const { VisitAwardNum: taken = 0 } = Visit;
      const none = { Ret: REFUSED, TarInfo, OId, Award: [] };
      if (!host || !isHall) return none;
      // Tested before visit(), so a visitor who has had enough doesn't use up one of the host's
      // gifts.
      if (taken >= settings.Visit.VisitAwardNum) return { ...none, Ret: TIRED };
      const Ret = visit(player, host, OId, 'BVisitAwardNum');
      if (Ret !== DONE) return { ...none, Ret };
      // Two counts go up for a gift: the host's in visit(), and here the visitor's, which is why
      // the push goes to him. Unlike help, a gift isn't written in the host's log.
      Visit.VisitAwardNum = taken + 1;
      push('S2C_VisitInfo', { Visit });
      earn(player, GIFT, push);
      return { Ret, TarInfo, OId, Award: GIFT };
    },

    // Visits that others made to this player, the newest first.
    C2S_VisitRecord: (player) => ({ Ret: DONE, List: visitsOf(player).log }),
  };
}
