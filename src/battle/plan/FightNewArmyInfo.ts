// A kind of troops that can go into battle, and how many there are.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { ArmType } from '#protocol/records/battle';

export class FightNewArmyInfo {
  readonly armyName: string;
  readonly armyLevel: number;
  readonly armyType: ArmType;
  readonly armySpeed: number;
  /** Of one. */
  readonly power: number;
  readonly weight: number;

  /**
   * `armySetNum`: how many a kept line-up of the automatic battles wants; 0 in all others.
   * `isHere`: off for those whom the line-up wants though nobody of the kind waits in the city.
   */
  constructor(
    readonly armyCfgID: number,
    public armyCount: number,
    public armySetNum = 0,
    readonly isHere = true,
  ) {
    const row = csvMgr.getDataById('Arms', armyCfgID);
    this.armyName = row ? LMgr.TC(row.Name) : '';
    this.armyLevel = Number(row?.Level ?? 0);
    this.armyType = Number(row?.Type ?? ArmType.Infantry);
    this.armySpeed = Number(csvMgr.getDataById('ArmAttr', row?.ArmAttrId ?? 0)?.Speed ?? 0);
    this.power = Number(row?.Power ?? 0);
    this.weight = Number(row?.Weight ?? 0);
  }
}
