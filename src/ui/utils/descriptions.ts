// What buildings, research and tasks say of themselves, with the numbers of their row filled in.
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { AttributeData } from '#data/attributes/AttributeData';
import { BuildType, type TaskData } from '#protocol/index';
import { CollegeType } from '#types/CollegeType';
import { attributeRows, Change } from './attributeRows';

/** "{0} ({1}/{2})" */
const PROGRESS = 54525;

const CAMPS = [BuildType.InfantryCamp, BuildType.CavalryCamp, BuildType.ArcherCamp];
const WITH_ATTRIBUTES = [
  BuildType.InfantryGround,
  BuildType.CavalryGround,
  BuildType.ArcherGround,
  BuildType.MainCity,
];

/** By what a research's value is divided; all others count in hundredths, of their own level. */
const RESEARCH_UNITS: { [Type in CollegeType | 17]?: number } = {
  [CollegeType.TYPE_2]: 1,
  [CollegeType.TYPE_3]: 1,
  [CollegeType.TYPE_4]: 1,
  [CollegeType.TYPE_5]: 1,
  [CollegeType.TYPE_6]: 1,
  [CollegeType.TYPE_7]: 1,
  [CollegeType.TYPE_8]: 1,
  [CollegeType.TYPE_9]: 1,
  [CollegeType.TYPE_13]: 1,
  [CollegeType.TYPE_15]: 1,
  [CollegeType.TYPE_10]: 100,
  [CollegeType.TYPE_11]: 100,
  [CollegeType.TYPE_12]: 100,
  [CollegeType.TYPE_14]: 100,
  17: 100,
  [CollegeType.TYPE_16]: 10_000,
};

/** The first attribute that a row of table Attribute raises, in its own unit. */
function firstGain(attributeId: number): string | number | null {
  // The set is built from the row alone, with factor 1, so the lines hold what the row itself
  // gives.
  const lines = attributeRows.getAttributeCompare(
    new AttributeData().formatFromConfigID(Number(attributeId)),
  );
  // The lines keep the order of `attributeRows`, so with several raised attributes the earliest
  // there wins. Null means that none rises.
  return Object.values(lines).find(({ addState }) => addState === Change.Up)?.aSortAttrValue ?? null;
}

export const descriptions = {
  getPlotTaskInfoString(task: TaskData | null | undefined, withProgress: boolean): string {
    // Without a task, or without a row for its id, the text is empty.
    const row = task && csvMgr.getDataById('TaskPlot', task.Id);
    if (!row) return '';
    const text = LMgr.TC(row.Describe);
    return withProgress ? LMgr.Targs(PROGRESS, text, task.CurC, row.Condition) : text;
  },

  getBuildDescInfo(row: Row<'Build'> | null): string {
    if (!row) return '';
    const fill = (...values: (string | number)[]): string => LMgr.TargsStr(LMgr.TC(row.Desc), ...values);
    const type: BuildType = row.Type;
    // Camps fill in their value and the name of the soldier they train; without that soldier's row
    // there is no text at all.
    if (CAMPS.includes(type)) {
      const troops = csvMgr.getDataById('Arms', row.Production);
      return troops ? fill(row.Value, LMgr.TC(troops.Name)) : '';
    }
    if (WITH_ATTRIBUTES.includes(type)) {
      const gain = firstGain(row.AttrId);
      return gain === null ? '' : fill(row.Value, gain);
    }
    // A hospital's value is kept in ten-thousandths and rounded down: 35000 shows as 3.
    return fill(type === BuildType.Hospital ? Math.floor(row.Value / 10_000) : row.Value);
  },

  /** The next level's, while there is one. */
  getCollegeDescInfo(row: Row<'College'> | null): string {
    if (!row) return '';
    const unit = RESEARCH_UNITS[row.Type as CollegeType];
    // Types that aren't in the table have no unit, so `next` stays undefined and they show the
    // value of their own row.
    const next = unit && csvMgr.getCsvData('College')?.[row.NextId];
    // At the last level there is no next row, and the current value stands in.
    const value = (next || row).Value;
    // Unit 1 passes the value on as it is. With unit 100 a value of 250 becomes 2.5, and types
    // without a unit are divided by 100 too.
    return LMgr.TargsStr(LMgr.TC(row.Desc), unit === 1 ? value : CMath.numToString(value / (unit ?? 100)));
  },

  // The name is taken from the row of level 1, whatever level the building has.
  getBuildNameByType(type: BuildType): string {
    const row = csvMgr.getDataBy('Build', { Type: type, Level: 1 });
    return row ? LMgr.TC(row.Name) : '';
  },
};
