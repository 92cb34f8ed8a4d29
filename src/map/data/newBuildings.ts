// Which buildings the player can put up.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { FunOpen } from '#data/progress/FunOpen';
import type { FunOpenData } from '#data/progress/FunOpenData';
import { BuildType } from '#protocol/index';
import type { HCInfo } from '#types/records';
import { cityAreas } from './cityAreas';
import { cityBuildings } from './cityBuildings';
import { isCamp } from './MapUnitData';

/** Features that open a type. */
const FEATURES: Partial<Record<BuildType, number>> = {
  [BuildType.CavalryCamp]: 1001,
  [BuildType.ArcherCamp]: 1002,
  [BuildType.InfantryGround]: 1018,
  [BuildType.CavalryGround]: 1018,
  [BuildType.ArcherGround]: 1018,
  [BuildType.Mine]: 1011,
  [BuildType.Arena]: 1027,
  [BuildType.BeastAltar]: 1026,
  [BuildType.Milestone]: 1044,
  [BuildType.GiftShop]: 1034,
  [BuildType.GameHall]: 1033,
  [BuildType.Expedition]: 1019,
  [BuildType.Prison]: 1047,
  [BuildType.EquipResearch]: 1049,
};

/** In the order of the list. */
const OFFERED: readonly BuildType[] = [
  BuildType.InfantryCamp,
  BuildType.CavalryCamp,
  BuildType.ArcherCamp,
  BuildType.House,
  BuildType.InfantryGround,
  BuildType.CavalryGround,
  BuildType.ArcherGround,
  BuildType.Mine,
  BuildType.Arena,
  BuildType.BeastAltar,
  BuildType.Milestone,
  BuildType.GameHall,
  BuildType.Expedition,
  BuildType.Prison,
  BuildType.EquipResearch,
];

/** A second one can't be built. */
const standsAlone = ({ Level, NextId, LvType }: Row<'Build'>): boolean =>
  (Level === 1 && NextId === 0) || LvType === 1;

/** The row that the list offers for a type. */
function offerOf(type: BuildType): Row<'Build'> | null {
  const owned = cityBuildings.getBuildID(type);
  if (owned === 0) return csvMgr.getDataBy('Build', { Type: type, Level: 1 });
  const row = csvMgr.getDataById('Build', owned);
  if (!row || (type === BuildType.House && !cityAreas.IsUnlockHouse())) return null;
  const isOnce = type === BuildType.BeastAltar || isCamp(type);
  const isTaken = isOnce || (type !== BuildType.Prison && standsAlone(row));
  return isTaken && cityBuildings.checkBuildByCfgID(owned) ? null : row;
}

export const newBuildings = {
  /** The feature that gates a type; most have none. */
  getFunOpenData: (type: BuildType): FunOpenData | null => FunOpen.it().getDataByID(FEATURES[type] ?? 0),

  getCreateBuildTypeList(): HCInfo[] {
    const channel = ChannelMgr.it();
    const hidesShop = channel.hidePayAc() || channel.delayHidePayAc();
    const types = hidesShop ? OFFERED : [...OFFERED, BuildType.GiftShop];
    return types.flatMap((type) => {
      const row = offerOf(type);
      return row ? [{ cfgID: row.Id, buildType: type, isUnlocked: App.U.getBuildUnlocked(row.Id) }] : [];
    });
  },

  /** It stands in the list, whether or not it can be built yet. */
  isOffered: (type: BuildType): boolean =>
    newBuildings.getCreateBuildTypeList().some(({ buildType }) => buildType === type),

  /** Whether it's worth a red point: it can be built now and doesn't stand yet. */
  checkNewBuildCreateFlag(cfgId: number): boolean {
    const row = csvMgr.getDataById('Build', cfgId);
    const type = row?.Type ?? 0;
    if (!row || type === BuildType.InfantryCamp || type === BuildType.House) return false;
    const isAllowed =
      type === BuildType.BeastAltar
        ? App.P.getGodBeastData().IsUnLocked
        : App.P.getRoleLev() >= row.MakeLimit;
    const isOpen = newBuildings.getFunOpenData(type)?.IsOpen(false) ?? true;
    return isAllowed && isOpen && cityBuildings.getBuildUnitByType(type) === null;
  },

  IsNewBuildCanCreate: (): boolean =>
    newBuildings.getCreateBuildTypeList().some(({ cfgID }) => newBuildings.checkNewBuildCreateFlag(cfgID)),

  /** Whether a type can be used now. */
  IsUnlockBuildByType: (type: BuildType): boolean => isUnlocked(type),
};

const isUnlocked = (type: BuildType): boolean =>
  cityBuildings.isHasBuildBuilding(type) ||
  (newBuildings.getFunOpenData(type)?.IsOpen(false) ?? cityAreas.IsBuildUnLockedByType(type));
