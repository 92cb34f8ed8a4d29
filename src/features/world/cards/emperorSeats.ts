// The emperor's city and its towers: offices and chronicle while there is peace, marches while alliances fight for the
// throne.
import { App } from '#core/hub/App';
import { ALLIANCE_IS, TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { EmperorData } from '#data/emperor/EmperorData';
import { EmperorMgr } from '#data/emperor/EmperorMgr';
import { checks, march } from '#features/world/armies/marchChecks';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { MapObjType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { type Action, BLUE, RED, YELLOW } from './ObjectCard';
import type { Seat, Seats } from './seats';
import type { WorldEmperorInfoPanel } from './WorldEmperorInfoPanel';

const PEACE = 20755;
const WAR = 20756;
const WAR_ENDS = 20783;
const BEGINS_IN = 21109;
const CLOSED = 55022;

const EMPEROR = 55020;
const NOBODY_REIGNS = 52007;
const KEEPS_WATCH = 55007;

const CHRONICLE = 54912;
const RULES = 20752;
const OFFICES = 54913;
const INTERIOR = 54948;
const GARRISON = 20787;
const HELP = 20411;
const SCOUT = 20400;
const ATTACK = 20401;
const RALLY = 20402;

const TOWER_RULE = 1043;

/**
 * Without a tag, be it undefined or empty, the name stands alone.
 */
const withTag = (tag: string | undefined, name: string): string =>
  tag ? LMgr.Targs(TAGGED, tag, name) : name;

function emperorLine(): string {
  const emperor = EmperorData.it().isEmperorData();
  if (!emperor) return LMgr.TN(NOBODY_REIGNS);
  // The code is used only with an alliance id above 0, so an emperor without an alliance is named
  // without a tag, even if a code came with him.
  return LMgr.Targs(EMPEROR, withTag(emperor.GId > 0 ? emperor.GCode : '', emperor.UName));
}

/** Held by the player or his alliance. */
function isOurs({ occupyTime, occupyGangId }: WorldMapUnitData): boolean {
  // occupyTime is compared with the player's id, so here it holds who occupies the place, not a
  // moment. The alliance must be above 0, or a player without one would match a place whose
  // occupyGangId is 0.
  const alliance = App.P.getGangId();
  return occupyTime === App.P.getUserId() || (alliance > 0 && occupyGangId === alliance);
}

/**
 * ask requests the city's data, and of builds the seat from what EmperorData holds by then. Until
 * the city's info is there, of gives null rather than a half-filled seat.
 */
export const emperorSeats = (card: WorldEmperorInfoPanel): Seats => ({
  ask: () => EmperorMgr.it().C2SEmperorCityInfo(),

  of(unit): Seat | null {
    const data = EmperorData.it();
    if (!data.getCityInfo()) return null;
    const isCity = unit.type === MapObjType.EmperorCity;
    // Read once for each seat. The countdown checks anew whether the feature is open, but keeps
    // this phase and end time, so a change of phase shows only in a newly built seat.
    const { isOpen, endTime } = data.emperorOpenActivity;
    const first: Action = isCity
      ? [BLUE, CHRONICLE, card.opens('EmperorStatueWnd')]
      : [BLUE, RULES, card.opens('ComRuleWnd', [TOWER_RULE])];
    return {
      isWar: isOpen,
      title: isOpen ? WAR : PEACE,
      lines: isCity ? cityLines(unit, isOpen) : towerLines(unit, isOpen),
      countdown: () =>
        data.getEmperorFunOpen()
          ? { text: isOpen ? WAR_ENDS : BEGINS_IN, end: endTime }
          : { text: CLOSED, end: 0 },
      actions: [first, ...(isOpen ? warActions(card, unit, isCity) : isCity ? peaceActions(card, unit) : [])],
    };
  },
});

/**
 * In war the throne counts as empty, whoever reigned before; in peace the first line names the
 * alliance, or stays empty without a code, and the second the emperor.
 */
function cityLines({ gangCode, gangName }: WorldMapUnitData, isWar: boolean): [string, string] {
  if (isWar) return ['', LMgr.TN(NOBODY_REIGNS)];
  return [gangCode ? LMgr.Targs(ALLIANCE_IS, withTag(gangCode, gangName)) : '', emperorLine()];
}

/**
 * The other way round from the city: a tower names its holder in war, and has a fixed text in
 * peace.
 */
function towerLines({ gangCode, userName }: WorldMapUnitData, isWar: boolean): [string, string] {
  return ['', isWar ? withTag(gangCode, userName) : LMgr.TN(KEEPS_WATCH)];
}

/**
 * For the city only; in peace a tower keeps just its rules button.
 */
const peaceActions = (card: WorldEmperorInfoPanel, { objId }: WorldMapUnitData): Action[] => [
  [YELLOW, OFFICES, card.opens('EmperorOfficialWnd', [objId])],
  [BLUE, INTERIOR, card.opens('EmperorMainWnd')],
];

/**
 * Those who hold the place can send help, and in the city also see the garrison. Everybody else
 * may scout, attack or rally, with plan kinds that differ between city and tower.
 */
function warActions(card: WorldEmperorInfoPanel, unit: WorldMapUnitData, isCity: boolean): (Action | null)[] {
  if (isOurs(unit)) {
    const help = isCity ? Kind.TYPE_43_WorldCityHelp : Kind.TYPE_46_WorldCityHelp;
    return [
      [BLUE, HELP, () => march(unit, [checks.hasSlot, checks.mayFight], () => card.plan(help, unit))],
      isCity ? [BLUE, GARRISON, card.opens('WorldCityArmyInfoPanel', [0, 2, unit])] : null,
    ];
  }
  const storm = isCity ? Kind.TYPE_41_EmperorSingleBattle : Kind.TYPE_45_EmperorTowersSingleBattle;
  // Without an alliance the rally entry is still passed, but with null for its handler.
  const isMember = App.P.getGangId() > 0;
  return [
    [BLUE, SCOUT, () => card.scout(unit, checks.hasSlot)],
    [RED, ATTACK, () => card.attack(unit, [checks.hasSlot], () => card.plan(storm, unit))],
    [
      RED,
      RALLY,
      isMember ? card.rally(Kind.Type_11_StartArmyGroup, checks.leadsNoRally(), checks.hasSlot) : null,
    ],
  ];
}
