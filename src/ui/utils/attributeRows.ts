// Attributes as lines of windows: each with its name, its value as players read it, and whether it rises.
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import type { AttributeData } from '#data/attributes/AttributeData';
import { type AttrKey, attributeNameId, attributeUnit, Unit } from '#data/attributes/attributes';

/** The order of the lines, which isn't the one by which a set's first value is found. */
const LINES = `
  BAtt BDef BHp QAtt QDef QHp YAtt YDef YHp AAtt ADef AHp Dam DamDef Speed Crit CritDam Hit CityAtt CityDef
  BMiss QMiss YMiss Miss
  Gold Wood Food Iron GoldSpeed WoodSpeed FoodSpeed IronSpeed ResSpeed
  HospitalO WarehouseO ArmValO BArmValO QArmValO GArmValO
  MarchNum MarchOdds MarchQueue Hospital ArmSpeed MarchSpeed Warehouse Weight Strength HospitalSpeed MonMarchSpeed
  BArmSpeed QArmSpeed GArmSpeed ArmVal BArmVal QArmVal GArmVal BSquare QSquare YSquare
  BDam BDamDef BSpeed BCrit BCritDam QDam QDamDef QSpeed QCrit QCritDam YDam YDamDef YSpeed YCrit YCritDam
  CollegeSpeed BYDam QBDam YQDam`
  .trim()
  .split(/\s+/) as AttrKey[];

/** It has a name only here. */
const MARCH_ODDS = 21777;

export const enum Change {
  None = 0,
  Up = 1,
  Down = 2,
}

interface Line {
  attrTypeName: AttrKey;
  attrName: string;
  addState: Change;
}

/** Members that begin with `aSort` and the like are what is shown. */
export interface AttributeLine extends Line {
  aSortValue: number;
  aSortAttrValue: string | number;
}

export interface ComparisonLine extends Line {
  aAttrValue: number;
  aSortAttrValue: string | number;
  bAttrValue: number;
  bSortAttrValue: string | number;
  addAttrValue: number;
  addSortAttrValue: string | number;
}

/** In the order of the lines. */
type Lines<Row> = { [Key in AttrKey]?: Row };

const BUFF_ICONS: { [Key in AttrKey]?: number } = {
  AAtt: 1,
  ADef: 2,
  AHp: 3,
  ArmSpeed: 4,
  ResSpeed: 5,
  MarchSpeed: 6,
};

const line = (attrTypeName: AttrKey, change: number): Line => ({
  attrTypeName,
  attrName: LMgr.TN(attrTypeName === 'MarchOdds' ? MARCH_ODDS : attributeNameId(attrTypeName)),
  addState: change === 0 ? Change.None : change > 0 ? Change.Up : Change.Down,
});

const linesOf = <Row>(make: (key: AttrKey) => Row): Lines<Row> =>
  Object.fromEntries(LINES.map((key) => [key, make(key)]));

export const attributeRows = {
  /** A value in its own unit. */
  hidePercent(value: number, key: string): string | number {
    switch (attributeUnit(key)) {
      case Unit.Count:
        return Math.floor(100 * value) / 100;
      case Unit.Place:
        return CMath.getNumRoundString(value / 10_000, 2);
      default:
        return `${Math.floor(value) / 100}%`;
    }
  },

  getAttributeCompare(set: AttributeData | null, factor = 1): Lines<AttributeLine> {
    if (!set) return {};
    return linesOf((key) => {
      const value = set.getAttr(key) * factor;
      return {
        ...line(key, value),
        aSortValue: value,
        aSortAttrValue: attributeRows.hidePercent(value, key),
      };
    });
  },

  /** What a set raises, a line for each value. */
  getGains(set: AttributeData, factor = 1): string[] {
    return Object.values(attributeRows.getAttributeCompare(set, factor)).flatMap((value) =>
      value && value.aSortValue > 0 ? [`${value.attrName} +${value.aSortAttrValue}`] : [],
    );
  },

  /** What changes from `a` to `b`. */
  getAttributeCompare_2(
    a: AttributeData | null,
    b: AttributeData | null,
    aFactor = 1,
    bFactor = 1,
  ): Lines<ComparisonLine> {
    if (!a || !b) return {};
    return linesOf((key) => {
      const [before, after] = [a.getAttr(key) * aFactor, b.getAttr(key) * bFactor];
      const change = after - before;
      return {
        ...line(key, change),
        aAttrValue: before,
        aSortAttrValue: attributeRows.hidePercent(before, key),
        bAttrValue: after,
        bSortAttrValue: attributeRows.hidePercent(after, key),
        addAttrValue: change,
        addSortAttrValue: attributeRows.hidePercent(change, key),
      };
    });
  },

  /** Icon of an alliance's buff; 0 is none. */
  getUnionBuffIconIndex: (key: string): number => BUFF_ICONS[key as AttrKey] ?? 0,
};
