// Whether something can be done right now, asked before a button is enabled.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { service } from '#core/hub/services';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { getTotalAmount } from '#data/items/amounts';
import { FunOpen } from '#data/progress/FunOpen';
import { BuildType, type ItemPair, MapObjType } from '#protocol/index';
import { HelpCellType } from '#types/cdef/screens';
import { WorldMonsterType } from '#types/cdef/world';
import { FunOpenType } from '#types/features';

/**
 * Answers yes or no from what the player has, what stands and what the tables say. Help entries
 * are kept as functions and run only when asked, so each answer reads `App.M` and the open
 * features afresh. Attacks compare stamina with a cost, while buildings and camps start from their
 * row of table Build. What a missing row or a missing `App.M` means differs from check to check,
 * so callers can't rely on one default.
 */
const isOpen = (feature: FunOpenType) => (): boolean => FunOpen.it().IsFunOpen(feature);
const stands = (build: BuildType) => (): boolean => Boolean(App.M?.getBuildUnitByType(build));

/** What isn't here never is. */
const HELP: { readonly [Type in HelpCellType]?: () => boolean } = {
  [HelpCellType.TYPE_ORE]: stands(BuildType.Mine),
  [HelpCellType.TYPE_GOLD]: stands(BuildType.TaxHall),
  [HelpCellType.TYPE_TAX]: stands(BuildType.Harvester),
  [HelpCellType.TYPE_BuildType_9]: stands(BuildType.Research),
  [HelpCellType.TYPE_BuildType_19]: stands(BuildType.HeroPub),
  [HelpCellType.BuildType_1]: stands(BuildType.InfantryCamp),
  [HelpCellType.BuildType_2]: stands(BuildType.CavalryCamp),
  [HelpCellType.BuildType_3]: stands(BuildType.ArcherCamp),
  [HelpCellType.BuildType_18]: stands(BuildType.BeastAltar),
  [HelpCellType.BuildType_25]: stands(BuildType.EquipResearch),
  [HelpCellType.TYPE_MONSTER]: isOpen(FunOpenType.TYPE_1006),
  [HelpCellType.TYPE_YIJIWAJUE]: isOpen(FunOpenType.TYPE_1006),
  [HelpCellType.TYPE_DARKFORTRESS]: isOpen(FunOpenType.TYPE_1006),
  [HelpCellType.TYPE_DRAGCOMMING]: isOpen(FunOpenType.TYPE_1006),
  [HelpCellType.TYPE_YIJISHILIAN]: isOpen(FunOpenType.TYPE_1010),
  [HelpCellType.TYPE_Hero]: isOpen(FunOpenType.TYPE_1020),
  // Both must hold: the activity is open and so is the feature. While the service is absent the
  // answer is no.
  [HelpCellType.TYPE_MINGCHEN]: () =>
    (service('MCData')?.IsActivityOpen() ?? false) && FunOpen.it().IsFunOpen(FunOpenType.TYPE_1010),
};

/** Stamina for an attack on a monster; other kinds cost nothing. */
function monsterCost(type: WorldMonsterType): number {
  // This kind has to be picked out before the range check below, because its cost comes from a
  // setting of its own.
  if (type === WorldMonsterType.TYPE_4) return Global.it().getWorldMonsterGroupBattleStrength();
  return type <= WorldMonsterType.TYPE_3 ? Global.it().getWorldMonsterBattleStrength() : 0;
}

export const availability = {
  CheckHelpFunOpen: (type: HelpCellType): boolean => HELP[type]?.() ?? false,

  /** Whether the player has the stamina for an attack. */
  getIsCanBattle(type: MapObjType, cfgId: number, otherwise = false): boolean {
    const strength = App.P.getStrength();
    switch (type) {
      case MapObjType.Monster:
      case MapObjType.DragonComing: {
        const monster = csvMgr.getDataById('WorldMapMonster', cfgId);
        // An id without a row is refused, even where the cost would be 0.
        return monster !== null && strength >= monsterCost(monster.Type);
      }
      case MapObjType.DarkFortress:
        // Here a missing row counts as a cost of 0, unlike the monsters above.
        return strength >= (csvMgr.getDataById('WorldMapDarkFortress', cfgId)?.Strength ?? 0);
      default:
        return otherwise;
    }
  },

  /** By row of table Build. */
  getBuildUnlocked(cfgId: number): boolean {
    const row = csvMgr.getDataById('Build', cfgId);
    if (!row) return false;
    const type: BuildType = row.Type;
    // The altar has a lock of its own, which is asked before the general one.
    if (type === BuildType.BeastAltar && !App.P.getGodBeastData().IsUnLocked) return false;
    // A building without an opening rule counts as unlocked, and so does any while `App.M` is
    // absent.
    return App.M?.getFunOpenData(type)?.IsOpen() ?? true;
  },

  /** Whether a camp can drill at once: room, supplies and the price of one soldier. */
  checkArmyBuildWork(unitId: string): boolean {
    const unit = App.M?.getUnitByID(unitId);
    const build = unit?.IsArmyBuildUnit ? csvMgr.getDataById('Build', unit.cfgID) : null;
    const troops = build && build.Production > 0 ? csvMgr.getDataById('Arms', build.Production) : null;
    // A unit that is no camp, or a camp whose row names no soldier, ends here as well, since
    // `build` or `troops` is then null.
    if (!App.M || !build || !troops || App.M.getTotalSpaceTiles() <= 0) return false;
    const supplies = App.M.getArmyBuildInfoByType(build.Type);
    // Supplies are measured against the `MakeTime` of one soldier: with 30 needed, 29 refuse and
    // 30 pass.
    if (!supplies || supplies.Cur < troops.MakeTime) return false;
    // Each entry is an item and its amount, and all must be covered. An entry without an amount is
    // passed over, and an empty list costs nothing.
    return listCell<ItemPair>(troops.Cost).every(
      (cost) => cost.length < 2 || getTotalAmount(cost[0]) >= cost[1],
    );
  },
};
