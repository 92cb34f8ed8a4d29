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
  /** Who is out now and still counts: a team for later waits for them. */
  armyOut = 0;

  /** `armySetNum`: how many a team that fights on its own wants, be they here or not; 0 in all other plans. */
  constructor(
    readonly armyCfgID: number,
    public armyCount: number,
    public armySetNum = 0,
  ) {
    const row = csvMgr.getDataById('Arms', armyCfgID);
    this.armyName = row ? LMgr.TC(row.Name) : '';
    this.armyLevel = row?.Level ?? 0;
    this.armyType = row?.Type ?? ArmType.Infantry;
    this.armySpeed = csvMgr.getDataById('ArmAttr', row?.ArmAttrId ?? 0)?.Speed ?? 0;
    this.power = row?.Power ?? 0;
    this.weight = row?.Weight ?? 0;
  }

  /** How many count if they are chosen. */
  get available(): number {
    return this.armyCount + this.armyOut;
  }

  /** How many can be chosen. */
  get most(): number {
    return Math.max(this.available, this.armySetNum);
  }
}
