// Names of the UI packages (each is also the resource group of its files) and the keys of pictures.

const threeDigits = (level: number): string => `000${level}`.slice(-3);

const packages = {
  CommonRes: 'CommonRes',
  /** Its pictures that no step of the login shows. */
  CommonMore: 'CommonMore',
  /** What each player's city shows first. */
  CityFirst: 'CityFirst',
  /** What he sees when he goes out. */
  WorldFirst: 'WorldFirst',
  LoginRes: 'LoginRes',
  LoadingRes: 'LoadingRes',
  HudRes: 'HudRes',
  UnionRes: 'UnionRes',
  FirstTopUpRes: 'FirstTopUpRes',
  WelfareRes: 'WelfareRes',
  FunOpenRes: 'FunOpenRes',
  SetRes: 'SetRes',
  EmperorCityRes: 'EmperorCityRes',
  PlayerUpLvRes: 'PlayerUpLvRes',
  RedPackHouseRes: 'RedPackHouseRes',
  PlotTaskRes: 'PlotTaskRes',
  ExpeditionRes: 'ExpeditionRes',
  ArenaRes: 'ArenaRes',
  UnionRedBagRes: 'UnionRedBagRes',
  TeamTreasureRes: 'TeamTreasureRes',
  OnlineGiftRes: 'OnlineGiftRes',
  ChooseServerListRes: 'ChooseServerListRes',
  YuYueRes: 'YuYueRes',
  MilestoneRes: 'MilestoneRes',
  BigWheelRes: 'BigWheelRes',
  CheckVersionRes: 'CheckVersionRes',
  SceneRes: 'SceneRes',
  FightRes: 'FightRes',
  CollegeRes: 'CollegeRes',
  MailRes: 'MailRes',
  GuideRes: 'GuideRes',
  ShopRes: 'ShopRes',
  MiningRes: 'MiningRes',
  RankRes: 'RankRes',
  VipRes: 'VipRes',
  RoleInfoRes: 'RoleInfoRes',
  PowerRes: 'PowerRes',
  ChatRes: 'ChatRes',
  TaxHallRes: 'TaxHallRes',
  TaskRes: 'TaskRes',
  HeroRes: 'HeroRes',
  BagRes: 'BagRes',
  TestRes: 'TestRes',
  FriendsRes: 'FriendsRes',
  AppointRes: 'AppointRes',
  ActivityRes: 'ActivityRes',
  HelpRes: 'HelpRes',
  WorldMapRes: 'WorldMapRes',
  FightNewRes: 'FightNewRes',
  GodBeastRes: 'GodBeastRes',
  GameHallRes: 'GameHallRes',
  SuperShop: 'SuperShopRes',
  EquipRes: 'EquipRes',
  CrossServiceRes: 'CrossServiceRes',
  ExperienceRoadRes: 'ExperienceRoadRes',
  FightPVERes: 'FightPVERes',
} as const;

/** Pictures with a fixed key. */
const pictures = {
  /** Group loaded when the world map is first set up. */
  WorldMapFloor: 'WorldMapFloor',
  INIT_GAME_RES: 'mapInitRes',
  shadowResName: 'shadow_png',
  battleBg: 'fight_jpg',
  battleSmallBg: 'fight_small_jpg',
  battleBgGuide: 'fightBg2_jpg',
  miniMapNewUser: 'NewUserCityMiniMap_jpg',
  miniMapCityMain: 'CityMiniMap_png',
  imgDefaultUnit: 'DefaultUnit_png',
  newGuideTopImage: 'guideTopImage_png',
  cityMainBgLoop: 'CityBgLoop_jpg',
  armyIconShandowImage: 'Army_icon_bg_png',
  armyStatueFlag1: 'Army_icon_flag1_png',
  /** Flag on an army that has set out. */
  armyStatueFlag2: 'Army_icon_flag2_png',
} as const;

/** Keys made of configuration ids. */
const keys = {
  getBigMapLoopImagePath: (id: number) => `floor_${id}`,
  /** One piece of the city background, a grid of 10 by 10. */
  getBigMapCellPath: (a: number, b: number) => `${b}_${a}`,
  getBigMapWellCellPath: (a: number, b: number) => `well_${b}_${a}_png`,
  getFloorTilePath: (id: number) => `floor_${id}`,
  getBuildResPath: (id: number) => `build_${id}_png`,
  getBuildNameResPath: (type: number) => `buildType_${type}_png`,
  getWorldPlayerSkinPath: (id: number) => `citySkin_${id}_png`,
  getWorldMonsterResPath: (id: number) => `Monster_${id}_icon`,
  /** Resource points, alliance buildings and ruins. */
  getWorldResourceResPath: (id: number) => `build_${id}`,
  getLevelImageResPath: (level: number) => `Level_${threeDigits(level)}`,
  getArmyLevelImageResPath: (level: number) => `CBLevel_${threeDigits(level)}_png`,
  getCityBuildLevelImageResPath: (level: number) => `CBLevel_${threeDigits(level)}_png`,
  getItemIconPage: (id: number) => `item_${id}`,
  getHeroImageResPath: (id: number) => `HeroImage_${id}_png`,
  getGangRecTileURL: (n: number) => `recBox_${n}`,
  /** A famous city or the emperor's city. */
  getWorldCityResPath: (id: number) => `city_${id}_png`,
  getWorldCityIconName: (id: number) => `icon_${id}`,
  getArmyStaticImage: (id: number) => `Army_${id}_icon_png`,
  getMonsterStaticImage: (id: number) => `Monster_${id}_icon`,
  getUnionBgImage: (n: number) => `union_iconBg_${n}`,
  getUnionTopImage: (n: number) => `union_iconTop_${n}`,
  getEmperorCityNameIcon: (id: number) => `cityName_${id}`,
  getEmperorCityNameBgIcon: (type: number) => `cityNameBgType${type}`,
  getMCityOccupyBgIcon: (type: number) => `userNameBgType${type}`,
};

export const ConstUI = { ...packages, ...pictures, ...keys };
