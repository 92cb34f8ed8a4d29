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
  const attributes = csvMgr.getDataById('ArmAttr', row?.ArmAttrId ?? 0);
  return {
    kind: row?.Type ?? ArmType.Infantry,
    level: row?.Level ?? 1,
    talk: row?.Talk ?? '',
    Hp: attributes?.Hp ?? 0,
    Att: attributes?.Att ?? 0,
    Def: attributes?.Def ?? 0,
    Speed: attributes?.Speed ?? 0,
  };
}
