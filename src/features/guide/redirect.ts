// A step of the city can't be done in the world, and the other way round: the way there comes first.

import type { GuideStep } from '#data/guide/GuideStep';
import { guideSteps } from '#data/guide/guideSteps';
import { mapFiles } from '#map/data/mapFiles';
import { GuideSoftType, GuideType } from '#types/guide';

/** Values of `MapType`. */
const enum Place {
  City = 1,
  World = 2,
}

const wayTo = (place: GuideSoftType): GuideStep | null => guideSteps.at(GuideType.GUIDE_TYPE_SOFT, place, 1);

export function hereOrWayThere(step: GuideStep): GuideStep {
  if (step.MapType === Place.City && mapFiles.IsInWorldMap)
    return wayTo(GuideSoftType.GOTO_CITY_SCENE) ?? step;
  if (step.MapType === Place.World && mapFiles.IsInCityMap)
    return wayTo(GuideSoftType.GOTO_WORLD_SCENE) ?? step;
  return step;
}
