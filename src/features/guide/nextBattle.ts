// Whether his soldiers are a match for those who hold the next area, and what would make them one.
import { strengthOf } from '#battle/plan/estimate';
import { guardsOf, isStory } from '#battle/plan/planKinds';
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { getTotalAmount } from '#data/items/amounts';
import { canTrain } from '#map/city/troopOrders';
import { cityArmies } from '#map/data/cityArmies';
import { cityBuildings } from '#map/data/cityBuildings';
import { hospital } from '#map/data/hospital';
import { newBuildings } from '#map/data/newBuildings';
import { type ArmType, BuildType, type ChapterObj, type ItemPair } from '#protocol/index';
import { GuideSoftType } from '#types/guide';

const KINDS: readonly ArmType[] = [0, 1, 2];
const CAMPS = KINDS.map((kind): BuildType => BuildType.InfantryCamp + kind);

/** As strong as the enemy may still lose. */
const SURE = 1.2;

export function canWin(battle: ChapterObj): boolean {
  const own = Object.entries(cityArmies.getStandArms()).map(([row, count]) => [Number(row), count]);
  return strengthOf(own) >= (isStory(battle) ? 1 : SURE * strengthOf(guardsOf(battle)));
}

export function isMatchFor(area: number): boolean {
  const battle = App.P.getChapterData().getDataByUnlockIndex(area);
  return !battle || canWin(battle);
}

function hasSoldiers(camp: BuildType): boolean {
  const unit = cityBuildings.getBuildUnitByType(camp, false, true);
  return unit !== null && canTrain(unit.objId);
}

const canPay = (cost: string | undefined): boolean =>
  listCell<ItemPair>(cost).every(([id, amount]) => getTotalAmount(id) >= amount);

function canBuild(camp: BuildType): boolean {
  const row = csvMgr.getDataBy('Build', { Type: camp, Level: 1 });
  return newBuildings.checkNewBuildCreateFlag(row?.Id ?? 0) && canPay(row?.Cost);
}

/** A higher camp trains better soldiers. */
function canRaise(camp: BuildType): boolean {
  const row = csvMgr.getDataById('Build', cityBuildings.getMaxLevelBuildUnitByType(camp)?.cfgID ?? 0);
  const isOpen = row !== null && row.NextId > 0 && App.P.getMainCityLev() >= row.LvLimit;
  return isOpen && canPay(row.LvCost);
}

/** What brings most at once comes first. Where nothing does, his camp tells how long its supplies take. */
export function wayToStrength(): readonly [GuideSoftType, about: number] {
  if (hospital.HasHospitalWoundedArmy()) return [GuideSoftType.HOSTOPAL, BuildType.Hospital];
  const ready = CAMPS.find(hasSoldiers);
  if (ready) return [GuideSoftType.CREATE_ARMY, ready];
  const twins = KINDS.map((kind) => cityArmies.getGroupArmyByType(kind)).find((row) => row > 0);
  if (twins) return [GuideSoftType.GROUP_ARMY, twins];
  const missing = CAMPS.find(canBuild);
  if (missing) return [GuideSoftType.CREATE_BUILD, missing];
  const low = CAMPS.find(canRaise);
  if (low) return [GuideSoftType.UPGRADE_BUILD, low];
  return [GuideSoftType.CREATE_ARMY, BuildType.InfantryCamp];
}
