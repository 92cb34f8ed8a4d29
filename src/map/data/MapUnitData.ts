// One unit of a city: a building, troops or a box.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { ArmState, ArmType, BuildType, type MainCityObj, MapObjType, type Received } from '#protocol/index';
import { CDefine } from '#types/map';
import { objectTables } from './objectTables';

const NONE = -1;

export const isCamp = (type: number): boolean =>
  type === BuildType.InfantryCamp || type === BuildType.CavalryCamp || type === BuildType.ArcherCamp;

/** Camps stand in the order of the troops that they train. */
export const armyTypeOfCamp = (type: number): ArmType | -1 =>
  isCamp(type) ? type - BuildType.InfantryCamp + ArmType.Infantry : NONE;

export class MapUnitData {
  objId = '';
  type: MapObjType = MapObjType.MapTile;
  /** Row of table Build, or of Arms. */
  cfgID = 0;
  /** Its lowest tile; both below 0 for troops on the drill ground. */
  xTile = 0;
  yTile = 0;
  /** 1: the building needs repair. */
  buildModel = 0;
  /** Of troops, the end of what they're doing; of a house, the start of its yield. */
  endTime = 0;
  statue: ArmState = ArmState.Make;
  /** When a house can be collected next. */
  houseTime = 0;
  private size = 0;

  static from(record: Received<MainCityObj>): MapUnitData {
    const unit = new MapUnitData();
    const { Id = '', Type = 0, CId = 0, Pos } = record;
    unit.setData(Id, Type, CId, Pos?.X ?? 0, Pos?.Y ?? 0);
    unit.update(record);
    return unit;
  }

  /** Everything but its id and kind. */
  update({ CId = 0, Pos, Time = 0, ArmState: state = 0, State = 0 }: Received<MainCityObj>): void {
    if (CId !== this.cfgID) this.size = 0;
    this.cfgID = CId;
    this.xTile = Pos?.X ?? 0;
    this.yTile = Pos?.Y ?? 0;
    this.endTime = Number(Time);
    this.houseTime = Number(Time) + CDefine.HOUSE_GET_TIME;
    this.statue = state;
    this.buildModel = Number(State);
  }

  setData(id: string, type: MapObjType, cfgId: number, x: number, y: number): void {
    this.objId = id;
    this.type = type;
    this.cfgID = cfgId;
    this.xTile = x;
    this.yTile = y;
  }

  toString(): string {
    return `(id:${this.objId},x:${this.xTile},y:${this.yTile},type:${this.type},cfg:${this.cfgID})`;
  }

  // ---- kinds -----------------------------------------------------------------------------------------------------

  get IsArmyUnit(): boolean {
    return this.type === MapObjType.Arm;
  }
  get IsBuildUnit(): boolean {
    return this.type === MapObjType.Build;
  }
  get IsMapBox(): boolean {
    return this.type === MapObjType.MapBox;
  }
  get IsWorldBoss(): boolean {
    return this.type === MapObjType.DragonComing;
  }
  get IsWorldMonster(): boolean {
    return this.type === MapObjType.Monster;
  }
  get IsWorldPlayer(): boolean {
    return this.type === MapObjType.Player;
  }
  get IsInSchoolYard(): boolean {
    return this.xTile < 0 && this.yTile < 0;
  }

  // ---- troops ----------------------------------------------------------------------------------------------------

  private isIn(state: ArmState): boolean {
    return this.IsArmyUnit && this.statue === state;
  }

  get IsInHospital(): boolean {
    return this.isIn(ArmState.Hospital);
  }
  /** Its turn in the hospital hasn't come. */
  get IsNeedHospital(): boolean {
    return this.IsInHospital && this.endTime === 0;
  }
  get IsHurt(): boolean {
    return this.isIn(ArmState.Hurt);
  }
  get IsSetOut(): boolean {
    return this.isIn(ArmState.SetOut);
  }
  /** Only troops can be unready. */
  get IsComplete(): boolean {
    return !this.IsArmyUnit || this.statue === ArmState.Standby;
  }

  // ---- what the tables say ---------------------------------------------------------------------------------------

  private get build(): Row<'Build'> | null {
    return this.IsBuildUnit ? csvMgr.getDataById('Build', this.cfgID) : null;
  }

  private get arms() {
    return this.IsArmyUnit || this.IsMapBox ? csvMgr.getDataById('Arms', this.cfgID) : null;
  }

  get buildType(): number {
    return this.build?.Type ?? NONE;
  }

  /** The troops that a camp trains. */
  get buildArmyType(): number {
    return armyTypeOfCamp(this.buildType);
  }

  get armyType(): number {
    return this.arms?.Type ?? NONE;
  }

  get level(): number {
    return (this.build ?? (this.IsArmyUnit ? this.arms : null))?.Level ?? 1;
  }

  get name(): string {
    const key = (this.build ?? (this.IsArmyUnit ? this.arms : null))?.Name;
    return key ? LMgr.TC(key) : '';
  }

  /** Tiles that it covers. */
  get resSize(): number {
    this.size ||= objectTables.getResSize(this.type, this.cfgID);
    return this.size;
  }

  get IsArmyBuildUnit(): boolean {
    return isCamp(this.buildType);
  }

  /** Whether merging raises its level. */
  get IsCanUpgradeUnit(): boolean {
    return this.IsArmyUnit || this.IsArmyBuildUnit || this.buildType === BuildType.House;
  }

  get IsCanDelete(): boolean {
    const isFixed = (this.build?.LvType ?? 0) >= 1 && this.buildType !== BuildType.Prison;
    return !isFixed && !this.IsSetOut;
  }

  get IsHasMenu(): boolean {
    return this.IsBuildUnit && this.buildType !== BuildType.House;
  }

  get IsNeedRepair(): boolean {
    return this.IsBuildUnit && this.buildModel === 1;
  }

  get IsMaxLevel(): boolean {
    return (this.build?.NextId ?? NONE) === 0;
  }
}
