// What the tables say of a kind of troops, read once for each battle.
import { csvMgr } from '#core/tables/csvMgr';
import { ArmType } from '#protocol/records/battle';

export interface Troop {
  kind: ArmType;
  level: number;
  /** Text key of what its leader says. */
  talk: string;
  Hp: number;
  Att: number;
  Def: number;
  Speed: number;
}

export function troopOf(id: number): Troop {
  const row = csvMgr.getDataById('Arms', id);
  const attributes = csvMgr.getDataById('ArmAttr', Number(row?.ArmAttrId ?? 0));
  return {
    kind: Number(row?.Type ?? ArmType.Infantry),
    level: Number(row?.Level ?? 1),
    talk: row?.Talk ?? '',
    Hp: Number(attributes?.Hp ?? 0),
    Att: Number(attributes?.Att ?? 0),
    Def: Number(attributes?.Def ?? 0),
    Speed: Number(attributes?.Speed ?? 0),
  };
}
