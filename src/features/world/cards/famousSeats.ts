// A famous city: alliances register for it, fight for it, and hold it until the next war.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { guardOf } from '#data/famousCities/FamousCities';
import type { MCCityInfo } from '#data/famousCities/MCCityInfo';
import { MCData } from '#data/famousCities/MCData';
import { MingChenMgr } from '#data/famousCities/MingChenMgr';
import { checks, march } from '#features/world/armies/marchChecks';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import type { Time } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import type { TextKey } from '#ui/bindings/texts';
import { type Action, BLUE, RED, YELLOW } from './ObjectCard';
import type { Seat, Seats } from './seats';
import type { WorldEmperorInfoPanel } from './WorldEmperorInfoPanel';

const PEACE = 20755;
const WAR = 20756;
const UNDER_SIEGE = 21712;

const REGISTRATION_ENDS = 20782;
const WAR_ENDS = 20783;
const REWARDS_END = 20784;
const SIEGE_ENDS = 21713;
const NEXT_WAR = 20811;

const NOBODY = 20780;
const GUARDED_BY = 20815;
const HELD_BY = 20788;
const TAKEN_BY = 21703;
const VICTORIES = 21702;

const RULES = 20752;
const GOVERNORS = 20753;
const REWARDS = 20754;
const GARRISON = 20787;
const HELP = 20411;
const REGISTER = 20751;
const SCOUT = 20400;
const ATTACK = 20401;
const RALLY = 20402;
const TASKS = 21693;

const RULE = 10003;
/** Pages of other windows. */
const HUB_TAB = 2;
const TASK_PAGE = 3;

/**
 * The city and the war each have a phase of their own, and title, lines, countdown and buttons
 * come from the two together. A change to the order of the cases in of must be matched in phaseOf,
 * or title and countdown will contradict each other.
 */
export const famousSeats = (card: WorldEmperorInfoPanel): Seats => ({
  ask: ({ cfgID }) => MingChenMgr.it().sendQueryCityInfo(cfgID),

  of(unit): Seat {
    // May be missing. The seat is then still built: peace in the title, the city's own hero in the
    // lines, no wins and a null countdown.
    const city = MCData.it().getCityInfoByID(unit.cfgID);
    // War needs both phases. With the city in Battle and the war in Reward, isWar is false and
    // isSiege true; with the war still in Apply both are false, and the title says peace.
    const isWar = Boolean(city?.IsBattleState()) && MCData.it().IsBattleState();
    // The city's new phase may come before the war's: until then alliances still register.
    const isSiege = Boolean(city?.IsBattleState()) && !isWar && !MCData.it().IsApplyState();
    // Null outside war, siege and rewards, and also when holderOf finds nobody. The lines then
    // fall back to the hero, who is left out only in a war in which hasDefPlayer is false.
    const holder = city && (isWar || isSiege || city.IsRewardState()) ? holderOf(city) : null;
    return {
      isWar,
      title: isWar ? WAR : isSiege ? UNDER_SIEGE : PEACE,
      lines: holder
        ? [holder, LMgr.TN(VICTORIES)]
        : [defenderOf(unit.cfgID, !city || !isWar || city.hasDefPlayer), ''],
      wins: holder && city ? { now: city.curWin, needed: city.maxWin } : null,
      // Works out the phase at each call, whereas title and lines stay as they were when the seat
      // was built.
      countdown: () => city && phaseOf(city),
      actions: [
        [BLUE, RULES, card.opens('ComRuleWnd', [RULE])],
        [YELLOW, GOVERNORS, card.opens('McTaiShouListWnd', [unit.cfgID])],
        [YELLOW, REWARDS, card.opens('McAwardAllWnd', [unit.cfgID, null])],
        ...actionsNow(card, unit, city),
      ],
    };
  },
});

/** The city's own hero, while he's there. */
function defenderOf(id: number, isThere: boolean): string {
  const hero = isThere && guardOf(id);
  return hero ? LMgr.Targs(GUARDED_BY, hero) : LMgr.TN(NOBODY);
}

/**
 * A player who occupies the city goes before an alliance that has taken it. With neither the
 * result is null, which also hides the count of wins.
 */
function holderOf(city: MCCityInfo): string | null {
  const owner = MCData.it().getCityNowOwnerByID(city.cityID);
  if (owner?.UName && city.IsOccupy()) return LMgr.Targs(HELD_BY, owner.GCode ?? '', owner.UName);
  return city.gangID > 0 ? LMgr.Targs(TAKEN_BY, city.gangName) : null;
}

/**
 * The order matters. Registration is asked first because the city may already be in Battle by
 * then; after the war's own case, a city still in Battle can only be under siege, and whatever
 * remains waits for the next war.
 */
function phaseOf(city: MCCityInfo): { text: TextKey; end: Time } {
  const war = MCData.it();
  const end = city.actTime;
  // Alliances register for all cities until the same moment; those that are taken are held for longer.
  if (war.IsApplyState()) return { text: REGISTRATION_ENDS, end: war.activityTime };
  if (war.IsBattleState() && city.IsBattleState()) return { text: WAR_ENDS, end };
  if (city.IsRewardState()) return { text: REWARDS_END, end };
  return { text: city.IsBattleState() ? SIEGE_ENDS : NEXT_WAR, end };
}

/**
 * Buttons beyond the three that are always there. An empty list means that the player has no part
 * in this city at the moment.
 */
function actionsNow(
  card: WorldEmperorInfoPanel,
  unit: WorldMapUnitData,
  city: MCCityInfo | null,
): (Action | null)[] {
  const war = MCData.it();
  const { cfgID: id } = unit;
  const isOurs = war.IsSelfDefCity(id);
  // While alliances register, only a free city has buttons: its defenders get theirs, and
  // everybody else can register.
  if (war.IsApplyState()) {
    if (!war.IsFreeCity(id)) return [];
    return isOurs ? defence(card, unit) : [[BLUE, REGISTER, register(card)]];
  }
  if (war.IsBattleState()) {
    // Having registered for the city or holding it for now lets the player in, but the city itself
    // must be in Battle too. IsSelfDefCity then picks the side.
    const isInIt = war.IsSelfApplyCity(id) || war.IsSelfTempOccupyCity(id);
    if (!isInIt || !city?.IsBattleState()) return [];
    return isOurs ? defence(card, unit) : siege(card, unit);
  }
  return war.IsSelfTempOccupyCity(id) ? [[YELLOW, TASKS, card.opens('UnionMCAwardWnd', [TASK_PAGE])]] : [];
}

/**
 * The alliance's master goes straight to registration, others to a page of the activity window.
 * The choice is made when the seat is built, not at the tap.
 */
const register = (card: WorldEmperorInfoPanel): (() => unknown) | null =>
  App.F.IsUnionMaster() ? card.opens('McBaoMingWnd') : card.opens('ActivityMainWnd', [HUB_TAB]);

const defence = (card: WorldEmperorInfoPanel, unit: WorldMapUnitData): Action[] => [
  [BLUE, GARRISON, card.opens('WorldCityArmyInfoPanel', [unit.cfgID])],
  [
    BLUE,
    HELP,
    () =>
      march(unit, [checks.hasSlot, checks.hasTroops, checks.mayFight], () =>
        card.plan(Kind.TYPE_17_WorldCityHelp, unit),
      ),
  ],
];

/**
 * Scouting and attacking wait for the tap to call the card, whereas card.rally is called at once
 * and what it returns becomes the handler.
 */
const siege = (card: WorldEmperorInfoPanel, unit: WorldMapUnitData): Action[] => [
  [BLUE, SCOUT, () => card.scout(unit, checks.hasSlot)],
  [
    RED,
    ATTACK,
    () =>
      card.attack(unit, [checks.hasSlot, checks.hasTroops], () =>
        card.plan(Kind.TYPE_15_MingChenSingleBattle),
      ),
  ],
  [
    RED,
    RALLY,
    card.rally(Kind.Type_11_StartArmyGroup, checks.hasTroops, checks.leadsNoRally(), checks.hasSlot),
  ],
];
