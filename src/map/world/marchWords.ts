// What an army calls as it marches out: it depends on where it's going.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { MapObjType } from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';
import type { WorldMarchData } from '../data/WorldMarchData';

/** By the `Type` of the target's row. */
const HUNTS: Readonly<Record<string, TextKey>> = { 1: 21123, 2: 21124, 3: 21125, 4: 21122 };
const GATHERS: Readonly<Record<string, TextKey>> = { 1: 21127, 2: 21128, 3: 21129, 4: 21126 };

const OTHERS: Partial<Record<MapObjType, TextKey>> = {
  [MapObjType.Ruins]: 21130,
  [MapObjType.DarkFortress]: 21131,
  [MapObjType.FamousCity]: 21132,
};

function callOf({ targetType, targetCfgID }: WorldMarchData): TextKey | undefined {
  if (targetType === MapObjType.Monster)
    return HUNTS[csvMgr.getDataById('WorldMapMonster', targetCfgID)?.Type ?? ''];
  if (targetType === MapObjType.Resource)
    return GATHERS[csvMgr.getDataById('WorldMapResource', targetCfgID)?.Type ?? ''];
  return targetCfgID ? OTHERS[targetType as MapObjType] : undefined;
}

/** Empty when it has nothing to say. */
export const wordsOf = (march: WorldMarchData): string => LMgr.TN(callOf(march));
