// The attributes by which heroes, research, buildings, equipment and buffs change the player's numbers: their texts and
// units. B stands for infantry, Q for cavalry, Y and G for ranged troops, A for all of them.
import type { AttributeName } from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';

export type AttrKey = Exclude<AttributeName, 'Id'>;

export const enum Unit {
  /** Hundredths of a percent. */
  Share = 0,
  Count = 1,
  /** Ten-thousandths of a place. */
  Place = 2,
}

/** Text of the name (0 has none) and unit. The order decides which of several attributes comes first. */
const ATTRIBUTES: Readonly<Record<AttrKey, readonly [name: TextKey | 0, unit?: Unit]>> = {
  BAtt: [20658],
  BDef: [20659],
  BHp: [20660],
  QAtt: [20661],
  QDef: [20662],
  QHp: [20663],
  YAtt: [20664],
  YDef: [20665],
  YHp: [20666],
  AAtt: [20667],
  ADef: [20668],
  AHp: [20669],
  Dam: [20670],
  DamDef: [20671],
  Speed: [20672],
  Crit: [20673],
  CritDam: [20674],
  Hit: [20675],
  CityAtt: [20676],
  CityDef: [20677],
  BMiss: [51426],
  QMiss: [51427],
  YMiss: [51428],
  Miss: [20678],
  MarchNum: [20679, Unit.Count],
  MarchOdds: [0],
  MarchQueue: [20680, Unit.Count],
  Hospital: [20681, Unit.Place],
  ArmSpeed: [20682],
  MarchSpeed: [20683],
  Gold: [20684],
  Wood: [20685],
  Food: [20686],
  Iron: [20687],
  GoldSpeed: [20688],
  WoodSpeed: [20689],
  FoodSpeed: [20690],
  IronSpeed: [20691],
  Warehouse: [20692, Unit.Count],
  Weight: [20693],
  Strength: [20694],
  HospitalSpeed: [51401],
  MonMarchSpeed: [51402],
  BArmSpeed: [51403],
  QArmSpeed: [51404],
  GArmSpeed: [51405],
  ArmVal: [51429, Unit.Count],
  BArmVal: [51430, Unit.Count],
  QArmVal: [51431, Unit.Count],
  GArmVal: [51432, Unit.Count],
  BSquare: [20930, Unit.Count],
  YSquare: [20932, Unit.Count],
  QSquare: [20931, Unit.Count],
  ResSpeed: [21807],
  HospitalO: [22038],
  WarehouseO: [22039],
  ArmValO: [22040],
  BArmValO: [22035],
  QArmValO: [22036],
  GArmValO: [22037],
  BDam: [51406],
  BDamDef: [51407],
  BSpeed: [51408],
  BCrit: [51409],
  BCritDam: [51410],
  QDam: [51411],
  QDamDef: [51412],
  QSpeed: [51413],
  QCrit: [51414],
  QCritDam: [51415],
  YDam: [51416],
  YDamDef: [51417],
  YSpeed: [51418],
  YCrit: [51419],
  YCritDam: [51420],
  CollegeSpeed: [51421],
  BYDam: [51423],
  QBDam: [51424],
  YQDam: [51425],
};

export const ATTRIBUTE_KEYS = Object.keys(ATTRIBUTES) as readonly AttrKey[];
export const isAttribute = (key: string): key is AttrKey => Object.hasOwn(ATTRIBUTES, key);
export const attributeNameId = (key: string): TextKey | 0 => (isAttribute(key) ? ATTRIBUTES[key][0] : 0);
export const attributeUnit = (key: string): Unit => (isAttribute(key) && ATTRIBUTES[key][1]) || Unit.Share;
