// Sheets beside the UI packages: what tables and code name by picture, such as the icons of items.
import { activitySigns } from './activities';
import { auction } from './auction';
import { battlePieces } from './battle/pieces';
import { court } from './court';
import { divinationSigns } from './divination';
import { emblems } from './emblems';
import { equipment } from './equipment';
import { features } from './features';
import { gameSigns } from './games';
import { gatheringSigns } from './gatherings';
import { guide } from './guide';
import { hunting } from './hunting';
import { items } from './items';
import { journeySigns } from './journey';
import { logos } from './logo';
import { mapSigns } from './map';
import { milestoneSigns } from './milestones';
import { offerPictures } from './offers';
import type { Pictures } from './Picture';
import { portraits } from './portraits';
import { heroHeads } from './portraits/heroes';
import { reveals } from './reveals';
import { todaySigns } from './today';
import { treasureSigns } from './treasures';
import { unionSigns } from './unionSigns';
import { war, warStreaks } from './war';
import { wheelSigns } from './wheel';
import { bossSigns } from './worldBoss';

/**
 * Gathers finished pictures into named sheets, and gives one logo all the names it is asked for
 * by. The tables are filled as the module loads, so the three logos are painted then, one for the
 * common sheet and one for each language that has its own. Where a sheet is spread from two
 * sources, a name found in both takes the picture of the later one. As logoSheet gives the same
 * names each time, a language's sheet can stand in for the common one without leaving a name out.
 */
const logoSheet = (logo: () => Pictures[string]): Pictures => {
  // Called once, outside the map: the five names share one Picture object, so a change made to it
  // through one name would show under the others.
  const picture = logo();
  const names = ['login_logo_png', 'login_logo_1_png', 'login_logo_2_png', 'login_logo_3_png'];
  return Object.fromEntries([...names, 'adFirstLoading_png'].map((name) => [name, picture]));
};

/** By resource name. */
export const sheets: Record<string, Pictures> = {
  ItemA_json: items,
  ItemB_json: equipment,
  Head_json: { ...portraits, ...heroHeads },
  Union_json: emblems,
  Court_json: court,
  Features_json: features,
  Reveal_json: reveals,
  Activities_json: { ...activitySigns, ...todaySigns },
  Gatherings_json: gatheringSigns,
  Auction_json: auction,
  UnionSigns_json: unionSigns,
  Hunting_json: hunting,
  Games_json: gameSigns,
  Offers_json: { ...offerPictures, ...treasureSigns },
  Battle_json: battlePieces,
  Guide_json: guide,
  Logo_json: logoSheet(logos.chinese),
  MapSigns_json: mapSigns,
  War_json: war,
  WarStreaks_json: warStreaks,
  Journey_json: journeySigns,
  Wheel_json: wheelSigns,
  Divination_json: divinationSigns,
  Milestones_json: { ...milestoneSigns, ...bossSigns },
};

/** What a language shows in place of the sheet of the same name. */
export const languageSheets: Record<string, Record<string, Pictures>> = {
  en: { Logo_json: logoSheet(logos.english) },
  ar: { Logo_json: logoSheet(logos.arabic) },
};
