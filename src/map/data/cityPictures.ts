// The pictures that the city needs before it's drawn.
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import type { ById } from '#protocol/index';
import { CMapResCache } from './CMapResCache';
import { cityUnits } from './cityUnits';
import type { MapUnitData } from './MapUnitData';
import { mapFiles } from './mapFiles';
import { objectTables } from './objectTables';

/** Pieces of the background along each side, at most. */
const PIECES = 10;
const ARMY_ICONS = 'ArmyIcon_json';

/**
 * An army row that is missing or has no MapResId gives an empty name, which getMapInitResList
 * filters out and `add` ignores.
 */
const standingArmy = ({ cfgID }: MapUnitData): string => {
  const id = csvMgr.getDataById('Arms', cfgID)?.MapResId;
  return id ? `Army_${id}_stand_json` : '';
};

const pictureOf = (unit: MapUnitData): string =>
  unit.IsBuildUnit
    ? objectTables.getResURL(unit.type, unit.cfgID)
    : unit.IsArmyUnit
      ? standingArmy(unit)
      : '';

/**
 * The first method only lists names, standing armies included; the second also calls `hold` on
 * each name it adds from units and background.
 */
export const cityPictures = {
  getMapInitResList: (): string[] => [
    ...new Set([...cityUnits.getAllUnit().values()].map(pictureOf).filter((name) => name !== '')),
  ],

  /** Names as keys; the map holds them until it closes. */
  getInitRes(background = true, armyMovies = false): ById<true> {
    const names: ById<true> = { [ARMY_ICONS]: true };
    // Skipping names already in the record makes `hold` run once per picture in a call, however
    // many units share it.
    const add = (name: string): void => {
      if (!name || names[name]) return;
      names[name] = true;
      CMapResCache.it().hold(name);
    };
    // Buildings are added in any case, other units only when both armyMovies and the game's own
    // switch are on.
    for (const unit of cityUnits.getAllUnit().values())
      if (unit.IsBuildUnit || (armyMovies && CGame.IsShowMapUnitMovie)) add(pictureOf(unit));
    if (background)
      for (let x = 0; x < PIECES; x++)
        for (let y = 0; y < PIECES; y++) add(mapFiles.cityMapData.getBigMapUrl(x, y));
    return names;
  },
};
