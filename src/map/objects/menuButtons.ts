// Which buttons stand over a building, and which of them call the player. The menu of the building that he has picked
// up offers everything; the menus of the board leave out what can't be done now.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { ActivityData } from '#data/activities/ActivityData';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { MiniGameData } from '#data/games/MiniGameData';
import { MilestoneData } from '#data/milestones/MilestoneData';
import { AppointData } from '#data/posts/AppointData';
import { FunOpen } from '#data/progress/FunOpen';
import { BuildType, GHelp, type ItemPair, MapObjType } from '#protocol/index';
import { ActivityGroup, ActivityPage } from '#types/activities';
import { FunOpenType } from '#types/features';
import { MenuCode } from '#types/menuCode';
import { captures } from '../data/captures';
import { cityArmies } from '../data/cityArmies';
import { cityBuildings } from '../data/cityBuildings';
import { hospital } from '../data/hospital';
import { houseIncome } from '../data/houseIncome';
import type { MapUnitData } from '../data/MapUnitData';
import { objectTables } from '../data/objectTables';
import { tutorial } from '../data/tutorial';
import { isOffered } from './menuWindows';

export interface MenuButton {
  code: MenuCode;
  /** Has a red dot. The compact menu shows only these. */
  lit?: boolean;
  /** Seconds that are left. */
  time?: number;
  /**
   * Text beside the button, such as the sum that Collect would bring.
   */
  info?: string;
  icon?: string;
  /** Repeats while it's held. */
  holds?: boolean;
  /** The compact menu has it otherwise than by its dot. */
  compact?: boolean;
}

/**
 * Leaves out the second argument that the actions pass as true: menus are rebuilt often and must
 * only ask.
 */
const isOpen = (feature: FunOpenType): boolean => FunOpen.it().IsFunOpen(feature);
const inAlliance = (): boolean => App.P.getGangId() > 0;

/** Whether the next level can be paid for, and everything else that it needs is there. */
function canUpgrade(unit: MapUnitData, row: Row<'Build'>): boolean {
  // Written as a negated comparison so that a row without NextId, where undefined > 0 is false,
  // counts as having no next level.
  if (!isOpen(FunOpenType.TYPE_1042) || unit.IsCanDelete || !(row.NextId > 0)) return false;
  // A palace exactly at the limit is enough: with LvLimit 5, level 5 passes and level 4 doesn't.
  if (App.P.getMainCityLev() < row.LvLimit) return false;
  // MakeLimit is the id of another row of the same table, whose type and level must have been
  // reached. Zero, or an id that the table lacks, sets no condition.
  const needed = row.MakeLimit > 0 ? csvMgr.getCsvData('Build')?.[row.MakeLimit] : null;
  if (needed) {
    const built = cityBuildings.getMaxLevelBuildUnitByType(needed.Type);
    // The highest building of that type counts, and none at all counts as level 0. If level 3 is
    // needed, one of level 4 will do.
    if ((built?.level ?? 0) < needed.Level) return false;
  }
  const research = row.CollegeLimit;
  if (research > 0 && !App.C.checkCollegeIsSuccess(research)) return false;
  // An empty cost list passes, as `every` is true for no items. An entry without an amount doesn't
  // stand in the way either.
  return listCell<ItemPair>(row.LvCost).every(
    ([id, amount]) => amount === undefined || App.U.getTotalAmount(id) >= amount,
  );
}

/** A camp has supplies for one soldier of its kind. */
function hasSupplies(row: Row<'Build'>): boolean {
  const troops = csvMgr.getDataById('Arms', row.Production);
  const supplies = cityArmies.getArmyBuildInfoByType(row.Type);
  // MakeTime is compared with the stock as the price of one soldier: with MakeTime 30, a stock of
  // 30 is enough and 29 isn't. A missing row or missing supplies means no.
  return troops !== null && supplies !== null && supplies.Cur >= troops.MakeTime;
}

/** Seconds until a camp is full. */
function secondsToFull(type: BuildType): number {
  const supplies = cityArmies.getArmyBuildInfoByType(type);
  return supplies
    ? CGame.time.getLastSec(supplies.Time + supplies.Second * (supplies.Max - supplies.Cur))
    : 0;
}

/** Of what a kind of building can do. */
type Rule = (unit: MapUnitData, row: Row<'Build'>, picked: boolean) => MenuButton[];

/**
 * For buildings with one fixed button. `lit` is a function because RULES is built once, when the
 * module loads; a plain value would freeze the dot as it was then.
 */
const only =
  (code: MenuCode, lit: () => boolean = () => false): Rule =>
  () => [{ code, lit: lit() }];

/**
 * The order must match the indexes that RULES passes to camp: 0 infantry, 1 cavalry, 2 archers.
 */
const TROOPS = [MenuCode.Infantry, MenuCode.Cavalry, MenuCode.Archers] as const;

const camp =
  (index: 0 | 1 | 2): Rule =>
  (unit, row, picked) => {
    const lit = hasSupplies(row);
    const icon = objectTables.getResConfig(MapObjType.Arm, row.Production)?.BuildIcon ?? '';
    // Holding the button repeats the training only if that feature is open and there are supplies
    // for at least one soldier.
    const train = { code: MenuCode.Train, lit, icon, holds: isOpen(FunOpenType.TYPE_1048) && lit };
    // The board shows Train alone. The picked-up menu adds the button for the troops, with the
    // seconds until the camp is full.
    return picked ? [train, { code: TROOPS[index], time: secondsToFull(unit.buildType) }] : [train];
  };

/** Others of the alliance can shorten what is under way. */
const askHelp = (kind: GHelp, compact?: boolean): MenuButton[] =>
  App.F.isHelping(kind) ? [{ code: MenuCode.AskHelp, ...(compact !== undefined && { compact }) }] : [];

/** Tables of other servers may have more. */
const RULES: Record<BuildType, Rule> = {
  [BuildType.InfantryCamp]: camp(0),
  [BuildType.CavalryCamp]: camp(1),
  [BuildType.ArcherCamp]: camp(2),
  // Waiting gold sets `compact` and not `lit`, so the house calls in the compact menu without a
  // red dot.
  [BuildType.House]: (house) => [{ code: MenuCode.House, compact: houseIncome.isWaiting(house) }],

  [BuildType.Hospital](unit, row) {
    const time = hospital.getTotalHospotalTime();
    const waits = hospital.HasHospitalWoundedArmy();
    // Decides whether the request for help shows in the compact menu: only while wounded wait and
    // the next level is within reach too.
    const isBusy = waits && canUpgrade(unit, row);
    return [
      { code: MenuCode.Heal, time, lit: time > 0 || hospital.IsHospitalWork() || waits, compact: waits },
      ...askHelp(GHelp.Hospital, isBusy),
    ];
  },

  [BuildType.InfantryGround]: only(MenuCode.Infantry),
  [BuildType.CavalryGround]: only(MenuCode.Cavalry),
  [BuildType.ArcherGround]: only(MenuCode.Archers),

  [BuildType.Research]() {
    const [running] = App.C.getCurrentUpgraceCollege();
    const time = running ? CGame.time.getLastSec(running.Time) : 0;
    // Research under way puts the dot out, and with it the button in the compact menu. The request
    // for help, marked compact, can still show there.
    const lit = !running && App.C.checkRedFlag();
    return [{ code: MenuCode.Research, time, lit }, ...askHelp(GHelp.ArmEnhance, true)];
  },

  [BuildType.TaxHall]: only(
    MenuCode.TaxHall,
    () => Global.it().getTaxFreeNum() > (App.P.getUserData()?.TaxTHit ?? 0),
  ),

  [BuildType.MainCity]: (unit) => [
    ...(isOpen(FunOpenType.TYPE_1012)
      ? [{ code: MenuCode.Appoint, lit: AppointData.it().getAppointMainCityTypeValue(unit.buildType) }]
      : []),
    ...(inAlliance() && App.F.checkHelpRp() ? [{ code: MenuCode.AskHelp, lit: true }] : []),
  ],

  [BuildType.SupplyHall]: () => [
    { code: MenuCode.Supply, lit: isSupplyReady() },
    ...askHelp(GHelp.Collection, false),
  ],

  [BuildType.WarHall]: () => [
    { code: MenuCode.WarHall },
    ...(inAlliance() && isOpen(FunOpenType.TYPE_1006)
      ? [{ code: MenuCode.Probe, lit: App.F.HasGangProbeEvent() }]
      : []),
  ],

  [BuildType.Harvester]() {
    const money = houseIncome.getHarvesteMoney();
    // Three cases by sign. A positive sum offers Collect with the sum as text; zero offers the
    // plain Harvester button; a negative value lights that button, though `compact: false` still
    // keeps it off the compact menu.
    return money > 0
      ? [{ code: MenuCode.Collect, lit: true, info: CMath.numToString(money) }]
      : [{ code: MenuCode.Harvester, lit: money < 0, compact: false }];
  },

  [BuildType.Mine]: only(
    MenuCode.Mine,
    () => App.P.getMiningData().getMiningGameCount() > 0 || App.P.getMiningData().IsShowMakeRedHotFlag(),
  ),
  [BuildType.MagicBox]: () => [
    {
      code: MenuCode.MagicBox,
      lit: Global.it()
        .getMagicalBoxArr()
        .some((id) => App.U.getTotalAmount(id) > 0),
      compact: false,
    },
  ],
  [BuildType.Arena]: only(MenuCode.Arena, () => service('ArenaMgr')?.isChanllege ?? false),

  [BuildType.BeastAltar]() {
    const beasts = App.P.getGodBeastData();
    // Until the altar is complete, Repair is its only button, and it has no dot.
    return beasts.IsComplete
      ? [{ code: MenuCode.Beast, lit: beasts.IsCanFreeUpgrade() }]
      : [{ code: MenuCode.Repair }];
  },

  [BuildType.HeroPub]: () => [
    { code: MenuCode.HeroPub, lit: App.P.getHeroData().getHeroPubFreeFlag() },
    { code: MenuCode.SkillPub, lit: App.P.getHeroData().getSkillPubFreeFlag() },
  ],
  [BuildType.Milestone]: only(MenuCode.Milestone, () => MilestoneData.it().getMilestoneRP()),
  [BuildType.GiftShop]: only(MenuCode.Shop, () => App.P.getShopData().IsTimeLimitOpen()),
  [BuildType.GameHall]: only(MenuCode.Games, () => MiniGameData.it().IsShowRedFlag()),

  [BuildType.Expedition](_, __, picked) {
    const expedition = ExpeditionData.it();
    const award = expedition.IsCanGetExpedtionAward();
    const buttons = [{ code: MenuCode.Expedition, lit: expedition.IsHasRedFlag() }];
    // The picked-up menu always has the award button; the board only while there is something to
    // get.
    return picked || award ? [...buttons, { code: MenuCode.ExpeditionAward, lit: award }] : buttons;
  },

  [BuildType.Prison]({ objId }, _, picked) {
    // Without a captive there is neither tax nor a question, so the rule ends here with the one
    // button.
    if (!captures.getCaptureDataByID(objId)?.Obj) return [{ code: MenuCode.Capture }];
    const tax = captures.GetCaptureTax(objId);
    const time = captures.GetCaptureNextHitTime(objId);
    // Has its dot as soon as the time is up, but calls in the compact menu only if there is tax as
    // well.
    const question = { code: MenuCode.Question, lit: time === 0, time, compact: time === 0 && tax > 0 };
    const collect = { code: MenuCode.Collect, lit: tax > 0, info: tax > 0 ? CMath.numToString(tax) : '' };
    const captive = { code: MenuCode.Captive };
    // With everything possible, or in the picked-up menu, all three stand in a fixed order with
    // the captive in the middle. Otherwise the captive comes first: time 0 and tax 0 give captive
    // and question, time 90 and tax 500 give captive and collect.
    if (picked || (tax > 0 && time === 0)) return [question, captive, collect];
    return [captive, ...(time === 0 ? [question] : []), ...(tax > 0 ? [collect] : [])];
  },

  [BuildType.EquipResearch]: () => [
    { code: MenuCode.EquipResearch },
    { code: MenuCode.Equip },
    { code: MenuCode.Wear },
  ],
};

function isSupplyReady(): boolean {
  const supply = App.P.getSupplyData();
  // Either reason is enough: the wait for supplies is over, or a daily gift is ready. Without
  // supply data only the gift counts.
  return (supply && CGame.time.getLastSec(supply.Time ?? 0) === 0) || hasDailyGift();
}

const hasDailyGift = (): boolean =>
  ActivityData.it()
    .getUITypeAllAcData(ActivityGroup.SupplyHall, ActivityPage.DailyRecharge)
    .some(
      ({ cfg: { IsMain, UIMaxType, ActivityId } }) =>
        App.P.getlimitRechargeData().getDailyBuJiTypeRPData(IsMain, UIMaxType, ActivityId).redState,
    );

/** The others only look different on their next rows, or grow by merging. */
const RAISED: readonly BuildType[] = [
  BuildType.InfantryCamp,
  BuildType.CavalryCamp,
  BuildType.ArcherCamp,
  BuildType.Hospital,
  BuildType.InfantryGround,
  BuildType.CavalryGround,
  BuildType.ArcherGround,
  BuildType.MainCity,
  BuildType.WarHall,
];

/**
 * The defaults do the work: `compact` falls back to `lit`, and `lit` to false. So a lit button
 * calls, a lit one with `compact: false` doesn't, and an unlit one with `compact: true` does.
 */
const isCalling = ({ lit = false, compact = lit }: MenuButton): boolean => compact;

/** At most three. The one that raises the level comes first. */
export function menuButtons(unit: MapUnitData, row: Row<'Build'>, picked: boolean): MenuButton[] {
  const type: BuildType = row.Type;
  const lit = canUpgrade(unit, row);
  const isBeginner = type === BuildType.MainCity && tutorial.isNewUser;
  // On the board Upgrade stands only if it can be done now. The picked-up menu also shows it
  // unlit, when something is still lacking, unless the building is at its highest level or can be
  // deleted.
  const grows = RAISED.includes(type) && (lit || (picked && !unit.IsMaxLevel && !unit.IsCanDelete));
  const upgrade = grows && !isBeginner ? [{ code: MenuCode.Upgrade, lit }] : [];
  // A new player's palace has no buttons at all while it's picked up; on the board it loses only
  // Upgrade. The `?.` covers types from the tables that have no rule.
  const own = picked && isBeginner ? [] : (RULES[type]?.(unit, row, picked) ?? []);
  const buttons = [...upgrade, ...own.filter(({ code }) => isOffered(code))];
  // Both filters run before the cut, so a button that drops out gives its place to the next one. A
  // fourth button would be lost from the end.
  return (picked || !CGame.IsSLGModel ? buttons : buttons.filter(isCalling)).slice(0, 3);
}

/**
 * As many names as menuButtons returns at most; raising that limit needs another name here.
 */
const PLACES = ['btnOne', 'btnTwo', 'btnThree'];

/** Lessons may also name a button by its place among all that its building offers; some are missing on the board. */
export function menuPlaceName(unit: MapUnitData, code: MenuCode): string {
  const row = csvMgr.getDataById('Build', unit.cfgID);
  // Asks as if the building were picked up, so the place doesn't depend on what the board shows
  // now. A code that isn't found gives -1, which becomes 0 below, so the first button is named, as
  // it is without a row.
  const place = row ? menuButtons(unit, row, true).findIndex((button) => button.code === code) : 0;
  return PLACES[Math.max(place, 0)] ?? '';
}
