// Pictures and sounds that a new player sees and hears first, by their addresses without endings: they are made before all
// others.

/** `index.html` asks for them, and the game's scripts would wait behind them. In all languages. */
export const ON_PAGE = [
  'image/loginBg_big',
  'ui/CommonRes_atlas0',
  ...['image/Logo0', 'image/Logo_en0', 'image/Logo_ar0'],
  ...['image/CityMiniMap', 'image/CityBgLoop'],
];

const AT_LOGIN = ['ui/CommonRes_atlas10', 'image/bgCloud', 'movies/yun', 'assets/image/common/bg_top_blank'];

const IN_CITY = [
  ...['city/1_0', 'city/2_0', 'city/3_0'],
  ...['ui/SceneRes_atlas0', 'ui/HudRes_atlas0', 'ui/GuideRes_atlas0', 'ui/TaskRes_atlas0'],
  ...['image/MapSigns0', 'image/Head0', 'image/Features0', 'image/Guide0', 'image/guideTopImage'],
  ...['city/build_99003', 'city/build_1001', 'city/build_4001', 'city/build_99002'],
  ...['city/mist_0', 'city/mist_1', 'city/mist_2'],
  ...['movies/ArmyIcon0', 'movies/zhuangtai', 'movies/baoxiang', 'movies/shouzhi', 'movies/renwu'],
  ...['sound/start', 'sound/city', 'war/chart'],
];

export const FIRST_PICTURES: readonly string[] = [...ON_PAGE, ...AT_LOGIN, ...IN_CITY];
