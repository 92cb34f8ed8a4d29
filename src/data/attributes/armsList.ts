// What strengthens an army, as lists show it: by kind of troop, then for all.
import { LMgr } from '#core/language/LMgr';
import type { AttributeData } from './AttributeData';
import { type AttrKey, attributeNameId, attributeUnit, Unit } from './attributes';

export interface ArmyAttribute {
  name: string;
  /** Of a share: percent, with one decimal. */
  value: number;
  isPercent: boolean;
}

const KEYS = `
  BAtt BDef BHp BDam BDamDef BSpeed BCrit BCritDam BYDam BMiss BArmVal BArmValO
  QAtt QDef QHp QDam QDamDef QSpeed QCrit QCritDam QBDam QMiss QArmVal QArmValO
  YAtt YDef YHp YDam YDamDef YSpeed YCrit YCritDam YQDam YMiss GArmVal GArmValO
  AAtt ADef AHp Dam DamDef Speed Crit CritDam Hit CityAtt CityDef Miss ArmVal ArmValO`
  .trim()
  .split(/\s+/) as AttrKey[];

/** Hundredths of a percent as percent: rounded up to one decimal, so that little isn't nothing. Captives have less than 0. */
export const percentOf = (share: number): number => Math.ceil(share / 10) / 10;

export const shownValue = ({ value, isPercent }: ArmyAttribute): string => `${value}${isPercent ? '%' : ''}`;

const PLACE = 10_000;

export const attributeRows = (set: AttributeData, keys: readonly AttrKey[]): ArmyAttribute[] =>
  keys.map((key) => {
    const unit = attributeUnit(key);
    const stored = set.getAttr(key);
    const isPercent = unit === Unit.Share;
    const value = isPercent ? percentOf(stored) : unit === Unit.Place ? Math.floor(stored / PLACE) : stored;
    return { name: LMgr.TN(attributeNameId(key)), value, isPercent };
  });

export const getArmsListData = (set: AttributeData): ArmyAttribute[] => attributeRows(set, KEYS);
