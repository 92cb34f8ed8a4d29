// What a lesson takes. Who can't pay isn't held: he has to look for gold and wood first, or for soldiers.
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { GuideStep } from '#data/guide/GuideStep';
import { guideSteps } from '#data/guide/guideSteps';
import { getTotalAmount } from '#data/items/amounts';
import { cityAreas } from '#map/data/cityAreas';
import { cityBuildings } from '#map/data/cityBuildings';
import type { ItemPair } from '#protocol/index';
import { GuideActType } from '#types/guide';
import { isMatchFor } from './nextBattle';

/** The step that builds or raises something names the building. */
function priceOf({ Type, BuildType }: GuideStep): readonly ItemPair[] {
  if (Type === GuideActType.TYPE_MAP_UNLOCK) return listCell(cityAreas.getMapCurrentUnlockConfig()?.Cost);
  const row = BuildType > 0 ? csvMgr.getDataById('Build', cityBuildings.getBuildID(BuildType)) : null;
  if (Type === GuideActType.TYPE_CITY_MENU) return listCell(row?.Cost);
  return Type === GuideActType.TYPE_CLICK_BTN ? listCell(row?.LvCost) : [];
}

const isPayable = (step: GuideStep): boolean =>
  priceOf(step).every(([item, amount]) => getTotalAmount(item) >= amount);

/** Nobody is led into a battle that he would lose. */
const isWinnable = ({ Type, BuildType }: GuideStep): boolean =>
  Type !== GuideActType.TYPE_MAP_UNLOCK_COMPLETE || isMatchFor(BuildType);

/** All of the lesson to which a step belongs. */
export const isWithinMeans = ({ GuideType, NodeIndex }: GuideStep): boolean =>
  guideSteps
    .ofKind(GuideType)
    .filter((step) => step.NodeIndex === NodeIndex)
    .every((step) => isPayable(step) && isWinnable(step));
