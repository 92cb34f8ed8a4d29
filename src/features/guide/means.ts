// What a lesson costs. Who can't pay isn't held: he has to look for gold and wood first.
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { GuideStep } from '#data/guide/GuideStep';
import { guideSteps } from '#data/guide/guideSteps';
import { getTotalAmount } from '#data/items/amounts';
import { cityAreas } from '#map/data/cityAreas';
import { cityBuildings } from '#map/data/cityBuildings';
import type { ItemPair } from '#protocol/index';
import { GuideActType } from '#types/guide';

/** The step that builds or raises something names the building. */
function priceOf({ Type, BuildType }: GuideStep): readonly ItemPair[] {
  if (Type === GuideActType.TYPE_MAP_UNLOCK) return listCell(cityAreas.getMapCurrentUnlockConfig()?.Cost);
  const row = BuildType > 0 ? csvMgr.getDataById('Build', cityBuildings.getBuildID(BuildType)) : null;
  if (Type === GuideActType.TYPE_CITY_MENU) return listCell(row?.Cost);
  return Type === GuideActType.TYPE_CLICK_BTN ? listCell(row?.LvCost) : [];
}

export const isPayable = ({ GuideType, NodeIndex }: GuideStep): boolean =>
  guideSteps
    .ofKind(GuideType)
    .filter((step) => step.NodeIndex === NodeIndex)
    .every((step) => priceOf(step).every(([item, amount]) => getTotalAmount(item) >= amount));
