// Posts that heroes hold in the city's buildings, and which of their attributes count there.
import { BuildType } from '../../src/protocol/records/city';

const [AFFAIRS, ARMY] = [0, 1];
/**
 * The same numbers as Kind in heroes.ts, and the order in which BaseAttr there lists its three
 * values.
 */
const [WAR, GROWTH, SUPPORT] = [1, 2, 3];

/** Levels of the building that open the two places. */
type Post = readonly [
  building: BuildType,
  page: number,
  opens: [number, number],
  by: number,
  counts: string[],
];

/**
 * A building may appear only once, since it becomes the row's Id. The names counted here all have
 * a value in POSTS of heroes.ts; a new one needs an entry there as well.
 */
const POSTS: readonly Post[] = [
  [BuildType.MainCity, AFFAIRS, [2, 8], GROWTH, ['Gold', 'Food', 'Wood', 'Iron']],
  [BuildType.House, AFFAIRS, [3, 6], GROWTH, ['Gold']],
  [BuildType.Research, AFFAIRS, [1, 1], GROWTH, ['CollegeSpeed']],
  [BuildType.Hospital, AFFAIRS, [3, 8], SUPPORT, ['HospitalSpeed']],
  [BuildType.InfantryCamp, ARMY, [3, 8], WAR, ['BArmSpeed']],
  [BuildType.CavalryCamp, ARMY, [3, 8], WAR, ['QArmSpeed']],
  [BuildType.ArcherCamp, ARMY, [3, 8], WAR, ['GArmSpeed']],
  [BuildType.WarHall, ARMY, [2, 6], SUPPORT, ['CityDef', 'MarchSpeed']],
];

/**
 * SortType follows the order of POSTS, so moving a row changes its place but not its Id.
 */
const Appoint = POSTS.map(([building, page, opens, by, counts], i) => ({
  Id: building,
  WRType: page,
  Level: opens,
  AttrNames: counts,
  HeroBaseAttr: by,
  AttrOdds: 600,
  SortType: i + 1,
  LevelDes: `build.${building}`,
  WRTypeName: `post.${building}`,
  WRDesc: `post.about.${building}`,
  WRIcon: `buildType_${building}`,
}));

export const postTables = { Appoint };
