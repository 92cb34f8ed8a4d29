// What stands behind the rows of the help list: whether the player can do it, and what it says of itself at the moment.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { MCData } from '#data/famousCities/MCData';
import { FunOpen } from '#data/progress/FunOpen';
import { DragonComingData } from '#data/worldBoss/DragonComingData';
import { CMapData } from '#map/data/CMapData';
import { BuildType, LEVIES_A_DAY, type Time } from '#protocol/index';
import { HelpCellType as Help } from '#types/cdef/screens';
import { FunOpenType } from '#types/features';
import type { TextKey } from '#ui/bindings/texts';

/**
 * Turns a kind of help row into whether it's locked and the one text it shows. KINDS holds
 * functions rather than values; helpState picks the entry, asks isOpen first, and then takes the
 * text from locked, from until together with left, or from open. Nothing is kept between calls, so
 * a countdown moves on only when helpState is called again. The functions are taken off their
 * entry before they're called, so an entry must not use this.
 */
interface HelpKind {
  isOpen(): boolean;
  /** What it says while it's locked. */
  locked?(): string;
  open?(): string;
  /** What is counted down to while it's open; the text for the seconds that are left. */
  until?(): Time;
  left?(seconds: number): string;
}

const CLOSED = 20557;
const ANY_TIME = 20741;
const PLAYS_LEFT = 21100;
const LEVIES = 20736;
const READY = 20739;
const READY_IN = 20740;
const NOT_YET = 20842;
/** The war for the cities: registration, battle, rewards. */
const APPLY_ENDS = 20782;
const BATTLE_ENDS = 20783;
const REWARDS_END = 20784;
const ENDS_IN = 52412;
const BEGINS_IN = 52413;

/**
 * Gives back a function, so that LMgr is asked when the text is shown and not while KINDS is being
 * built.
 */
const text =
  (id: TextKey, ...args: number[]) =>
  (): string =>
    LMgr.Targs(id, ...args);
const stands = (type: BuildType) => (): boolean => CMapData.it().getBuildUnitByType(type, false) !== null;
const opens = (feature: FunOpenType) => (): boolean => FunOpen.it().IsFunOpen(feature);

const building = (type: BuildType): HelpKind => ({ isOpen: stands(type) });
const inTheWorld: HelpKind = {
  isOpen: opens(FunOpenType.TYPE_1006),
  locked: text(ANY_TIME),
  open: text(ANY_TIME),
};

/**
 * With no seconds left it gives NOT_YET instead of a time: 90 is formatted into the text, while 0
 * and -5 aren't.
 */
const counting = (id: TextKey, seconds: number): string =>
  seconds > 0 ? LMgr.Targs(id, CGame.time.formatSec(seconds)) : LMgr.TN(NOT_YET);
const hasEvents = opens(FunOpenType.TYPE_1010);

/**
 * Whatever is neither registration nor battle counts as the time of rewards. That holds only
 * because helpState comes here after isOpen has found the activity open.
 */
function cityWarText(seconds: number): string {
  const war = MCData.it();
  if (war.IsApplyState()) return counting(APPLY_ENDS, seconds);
  return counting(war.IsBattleState() ? BATTLE_ENDS : REWARDS_END, seconds);
}

const KINDS: { readonly [Kind in Help]: HelpKind } = {
  [Help.TYPE_ORE]: {
    isOpen: stands(BuildType.Mine),
    locked: text(CLOSED),
    open: () =>
      LMgr.Targs(PLAYS_LEFT, App.P.getMiningData().getMiningGameCount(), Global.it().getMiningGameMaxCount()),
  },
  [Help.TYPE_MONSTER]: inTheWorld,
  [Help.TYPE_YIJIWAJUE]: inTheWorld,
  [Help.TYPE_DARKFORTRESS]: inTheWorld,
  [Help.TYPE_GOLD]: {
    isOpen: stands(BuildType.TaxHall),
    locked: text(LEVIES, 0, 0),
    open: () => LMgr.Targs(LEVIES, App.P.getTaxTHit(), LEVIES_A_DAY),
  },
  [Help.TYPE_TAX]: {
    isOpen: stands(BuildType.Harvester),
    locked: text(READY),
    // An end that is missing or no number becomes 0, so getLastSec never gets NaN.
    until: () => Number(App.P.getHarvesterEndTime()) || 0,
    // No seconds left means ready here. That case has to be taken before counting, which would
    // answer NOT_YET.
    left: (seconds) => (seconds > 0 ? counting(READY_IN, seconds) : LMgr.TN(READY)),
  },
  [Help.TYPE_MINGCHEN]: {
    isOpen: () => MCData.it().IsActivityOpen() && hasEvents(),
    locked: text(NOT_YET),
    until: () => MCData.it().activityTime,
    left: cityWarText,
  },
  [Help.TYPE_YIJISHILIAN]: {
    isOpen: hasEvents,
    locked: text(NOT_YET),
    // This kind is open between events too: it counts to the end while one runs, and to the
    // beginning otherwise. The text in left is chosen by the same IsActivityRun, so both must
    // change together.
    until() {
      const ruins = App.P.getRuinsData();
      return ruins.IsActivityRun() ? ruins.getActivityEndTime() : ruins.getActivityBeginTime();
    },
    left: (seconds) => counting(App.P.getRuinsData().IsActivityRun() ? ENDS_IN : BEGINS_IN, seconds),
  },
  [Help.TYPE_DRAGCOMMING]: {
    // Both limits belong to the event: from 100 to 200, second 200 is still open and 201 isn't.
    isOpen() {
      const { startTime, endTime } = DragonComingData.it();
      const { serverTime } = CGame.time;
      return serverTime >= startTime && serverTime <= endTime && hasEvents();
    },
    locked: text(NOT_YET),
    until: () => DragonComingData.it().endTime,
    left: (seconds) => counting(ENDS_IN, seconds),
  },
  [Help.TYPE_ARENA]: building(BuildType.Arena),
  [Help.TYPE_EXPEDITION]: { isOpen: opens(FunOpenType.TYPE_1019) },
  [Help.TYPE_GANGHUNTING]: { isOpen: () => App.F.getHasFamily() },
  [Help.TYPE_BuildType_9]: building(BuildType.Research),
  [Help.TYPE_BuildType_19]: building(BuildType.HeroPub),
  [Help.TYPE_Hero]: { isOpen: opens(FunOpenType.TYPE_1020) },
  [Help.BuildType_1]: building(BuildType.InfantryCamp),
  [Help.BuildType_2]: building(BuildType.CavalryCamp),
  [Help.BuildType_3]: building(BuildType.ArcherCamp),
  [Help.BuildType_18]: building(BuildType.BeastAltar),
  [Help.BuildType_25]: building(BuildType.EquipResearch),
};

export interface HelpState {
  isLocked: boolean;
  status: string;
}

/** As it is this second. */
export function helpState(kind: Help): HelpState {
  const { isOpen, locked, open, until, left }: HelpKind = KINDS[kind] ?? { isOpen: () => false };
  if (!isOpen()) return { isLocked: true, status: locked?.() ?? '' };
  // A countdown goes before open, but only if the entry has both until and left; with one of them
  // alone, open is used.
  const status = until && left ? left(CGame.time.getLastSec(until())) : open?.();
  return { isLocked: false, status: status ?? '' };
}
