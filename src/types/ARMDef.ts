// Names of the skeletal animations; their files are the name + "_ske_json", "_tex_json" and "_tex_png".

export const ARMDef = {
  DIKUAI: 'dikuai',
  YOUXIA_1: 'youxia1',
  YOUXIA_2: 'youxia2',
  YOUSHANG_1: 'youshang1',
  YOUSHANG_2: 'youshang2',
  ZUO: 'zuo',
  /** The full-screen effect of the view of another player's city. */
  NIAO: 'niao',
  /** The pointing hand of the tutorial, the drag hint on the city map and two activity cells. */
  SHOUZHI: 'shouzhi',
  /** The state effect on map units and army cells (actions such as "zhiliao" and "siwang"). */
  ARM_ZHUANTAI: 'zhuangtai',
  /** The group effect on map units (actions "1", "1_1", "2", "2_1" or "3" by unit size). */
  HECHEN: 'hecheng',
  /** The selection effect on map units. */
  YANWU: 'yanwu',
  /** The healing effect on map units; also an action of "zhuangtai". */
  ZHILIAO: 'zhiliao',
  /** An action of "zhuangtai" for a unit in hospital that is not being healed. */
  SHIWANG: 'siwang',
  /** The idle action name (used with the map box). */
  BUILD_DAIJI: 'daiji',
  /** A burning city on the maps. */
  CITY_FIRE: 'chengbaohuo',
  /** The protection shield on the maps. */
  CITY_FANHUZHAO: 'fanghuzhao',
  /** The same in a war between servers. */
  CITY_FANHUZHAO_JIN: 'fanghuzhaojin',
  /** A city whose ruler is held captive, and one that can't be moved. */
  CITY_LUNXIAN: 'lunxian',
  CITY_JINGU: 'jingu',
  /** The cloud transition of the mask panel (action "guan"). */
  COULD: 'yun',
  /** The box on the city map. */
  BAOXIANG: 'baoxiang',
  /** The light effect on research army icons and on one kind of reward cell. */
  COLLEGE_RUN: 'jnguangxiao',
  /** The defeat window. */
  BATTLE_LOST: 'shibai',
  /** The victory window. */
  BATTLE_WIN: 'shengliXin',
  /** The player level-up panel. */
  SHENJI: 'shengji',
  CHUZHEN: 'chuzheng',
  RENWUGUANGXIAO: 'renwuguangxiao',
  /** A hero skill in the tutorial battle. */
  HERO_SKILL_RUN: 'wujiang',
  HERO_SKILL_BG: 'beijin',
  HERO_SKILL_ICON: 'jineng',
  /** The cavalry charge in battle. */
  ARM_CHARGE: 'qibing',
  /** The feature-unlock effect. */
  FUN_OPEN: 'GNjiesuo',
  CHOUJIANG_1: 'choujiang1',
  CHOUJIANG_2: 'choujiang2',
  CHOUJIANG_3: 'choujiang3',
  /** The effect around a hero image of purple quality (actions "xia" below and "shang" above). */
  HERO_FOOT_ZHI: 'zi',
  /** The same for orange quality; also under the hero image of the first-recharge and divine-beast windows. */
  HERO_FOOT_CHEN: 'cheng',
  /** Reward and star-upgrade results. */
  UPGRADE_SUCCESS: 'shengli',
  /** The two task buttons of the main menu. */
  TASK_COMPLETE: 'renwu',
  /** On the main screen's icon of the first purchase. */
  FIRST_RECHARGE: 'shouchong',
  MINING_CAIKUANG: 'caikuang',
  /** The box buttons of invitation and fortune-bag cells. */
  GANG_BOX: 'LMbaoxiang',
  /** The marker on a city tile that carries the duplicate mask (action of the same name). */
  DUPLICATEE_MOV: 'jsdikuai',
  /** An object being built on the world map and in rally cells (action "1x1" for size 1, else "2x2"). */
  MODIFY_BUILD: 'JZyanwu',
  /** Light over a card of the oracle that was turned. */
  ORACLE_CARD: 'xingzuo',
} as const;
