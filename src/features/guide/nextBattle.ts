// Whether his soldiers are a match for those who hold the next area, and what would make them one.
import { strengthOf } from '#battle/plan/estimate';
import { guardsOf } from '#battle/plan/planKinds';
import { App } from '#core/hub/App';
import { canTrain } from '#map/city/troopOrders';
import { cityArmies } from '#map/data/cityArmies';
import { cityBuildings } from '#map/data/cityBuildings';
import { hospital } from '#map/data/hospital';
import { type ArmType, BuildType } from '#protocol/index';
import { GuideSoftType } from '#types/guide';

const KINDS: readonly ArmType[] = [0, 1, 2];

const campOf = (kind: ArmType): BuildType => BuildType.InfantryCamp + kind;

export function isMatchFor(area: number): boolean {
  const battle = App.P.getChapterData().getDataByUnlockIndex(area);
  const own = Object.entries(cityArmies.getStandArms()).map(([row, count]) => [Number(row), count]);
  return !battle || strengthOf(own).power >= strengthOf(guardsOf(battle)).power;
}

/** More soldiers first, then better ones, then those who are wounded. Null: he has done what he can. */
export function wayToStrength(): readonly [GuideSoftType, about: number] | null {
  const camp = KINDS.map(campOf).find((type) => {
    const unit = cityBuildings.getBuildUnitByType(type, false, true);
    return unit !== null && canTrain(unit.objId);
  });
  if (camp !== undefined) return [GuideSoftType.CREATE_ARMY, camp];
  const twins = KINDS.map((kind) => cityArmies.getGroupArmyByType(kind)).find((row) => row > 0);
  if (twins !== undefined) return [GuideSoftType.GROUP_ARMY, twins];
  return hospital.HasHospitalWoundedArmy() ? [GuideSoftType.HOSTOPAL, BuildType.Hospital] : null;
}
