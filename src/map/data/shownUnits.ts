// The units of the city that is drawn: the player's own, or one that he visits.
import { cityUnits } from './cityUnits';
import { LookMapData } from './LookMapData';
import type { MapUnitData } from './MapUnitData';

export const shownUnits = (isVisit: boolean): ReadonlyMap<string, MapUnitData> =>
  isVisit ? LookMapData.it().getAllUnit() : cityUnits.getAllUnit();

export const shownUnit = (id: string, isVisit: boolean): MapUnitData | null =>
  shownUnits(isVisit).get(id) ?? null;
