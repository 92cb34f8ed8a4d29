// What a step asks for may have happened though nobody heard of it: the line broke, or the player came back later.
import type { GuideStep } from '#data/guide/tables';
import { cityAreas } from '#map/data/cityAreas';
import { cityBuildings } from '#map/data/cityBuildings';
import { cityUnits } from '#map/data/cityUnits';
import { GuideActType } from '#types/guide';

function isRepaired(row: number): boolean {
  const type = cityBuildings.getBuildTypeByID(row);
  const units = [...cityUnits.getAllUnit().values()].filter(
    (unit) => unit.IsBuildUnit && unit.buildType === type,
  );
  return units.length > 0 && units.every((unit) => !unit.IsNeedRepair);
}

export function isDoneAlready({ Type, BuildType }: GuideStep): boolean {
  if (Type === GuideActType.TYPE_REPAIR) return isRepaired(BuildType);
  return Type === GuideActType.TYPE_MAP_UNLOCK && cityAreas.isUnlocked(BuildType);
}
