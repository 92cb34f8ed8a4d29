// One object of the world map: a city, a monster, an alliance's building and the like.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import {
  type ItemPair,
  MapObjType,
  type Received,
  type WorldMapData,
  type WorldMapGang,
} from '#protocol/index';
import { MapUnitData } from './MapUnitData';

const isAhead = (time: number): boolean => CGame.time.getLastSec(time) > 0;

export class WorldMapUnitData extends MapUnitData {
  /** Owner; 0 is nobody. */
  userID = 0;
  userName = '';
  userLev = 0;
  userPower = 0;
  userServerID = 0;
  faceUrl = '';
  /** War between servers that the city takes part in, and the end of its protection there. */
  csCId = 0;
  csCoverTime = 0;
  /** When it disappears or is filled again. */
  clearTime = 0;
  mainCityLev = 0;
  /** The city burns until then. */
  fireTime = 0;
  cityDefine = 0;
  /** Skin of a city; of a gathering point, what is left in it. */
  cityCastle = 0;
  occupyGangId = 0;
  /** Despite its name: the player who occupies it. */
  occupyTime = 0;
  /** The city can't move until then. */
  fixedTime = 0;
  /** Who holds the city's lord captive. */
  masterInfo: WorldMapData['Master'] | null = null;
  gangId = 0;
  gangName = '';
  gangCode = '';
  gangFlag = 0;
  gangColor = 0;
  /** The alliance's building that it is. */
  gangLangInfo: WorldMapGang['Land'] | null = null;
  gangIronInfo: WorldMapGang['Iron'] | null = null;
  gangBagInfo: WorldMapGang['Bag'] | null = null;
  gangPagoda: WorldMapGang['Pagoda'] | null = null;

  static fromWorld(record: Received<WorldMapData>): WorldMapUnitData {
    const unit = new WorldMapUnitData();
    const { Id = '', Type = 0, CId = 0, Pos, Time = 0, Gang } = record;
    unit.setData(Id, Number(Type), Number(CId), Number(Pos?.X ?? 0), Number(Pos?.Y ?? 0));
    unit.userID = record.UId ?? 0;
    unit.userName = record.Name ?? '';
    unit.userLev = record.Lv ?? 0;
    unit.userPower = record.Power ?? 0;
    unit.userServerID = record.SvrId ?? 0;
    unit.faceUrl = record.Head ?? '';
    unit.csCId = record.CWCId ?? 0;
    unit.csCoverTime = record.CWTime ?? 0;
    unit.clearTime = Time;
    if (unit.type === MapObjType.Player || unit.type === MapObjType.FamousCity) unit.endTime = Time;
    unit.mainCityLev = record.MLv ?? 0;
    unit.fireTime = record.Fire ?? 0;
    unit.cityDefine = record.Def ?? Global.it().getPlayerCityMaxDefine();
    unit.cityCastle = record.Castle ?? 0;
    unit.occupyGangId = record.Flag ?? 0;
    unit.occupyTime = record.FTime ?? 0;
    unit.fixedTime = record.Fixed ?? 0;
    unit.masterInfo = record.Master ?? null;
    if (Gang) unit.setAlliance(Gang);
    return unit;
  }

  private setAlliance(gang: WorldMapGang): void {
    this.gangId = gang.Id;
    this.gangName = gang.Name;
    this.gangCode = gang.Code;
    this.gangFlag = gang.Flag;
    this.gangColor = gang.Color;
    this.gangLangInfo = gang.Land ?? null;
    this.gangIronInfo = gang.Iron ?? null;
    this.gangBagInfo = gang.Bag ?? null;
    this.gangPagoda = gang.Pagoda ?? null;
  }

  /** The place, its owner and his alliance. */
  clone(): WorldMapUnitData {
    const copy = new WorldMapUnitData();
    const { objId, type, cfgID, xTile, yTile, userID, userName, userLev, userPower, faceUrl } = this;
    const { mainCityLev, clearTime, endTime, fireTime, cityDefine, cityCastle, occupyGangId } = this;
    const { gangName, gangCode, gangFlag, gangId } = this;
    return Object.assign(copy, {
      objId,
      type,
      cfgID,
      xTile,
      yTile,
      userID,
      userName,
      userLev,
      userPower,
      faceUrl,
      mainCityLev,
      clearTime,
      endTime,
      fireTime,
      cityDefine,
      cityCastle,
      occupyGangId,
      gangName,
      gangCode,
      gangFlag,
      gangId,
    });
  }

  // ---- monsters --------------------------------------------------------------------------------------------------

  /** Rows of troops that exist, with their amounts. */
  private get monsterArms() {
    if (!this.IsWorldMonster) return [];
    const row = csvMgr.getDataById('WorldMapMonster', this.cfgID);
    return listCell<ItemPair>(row?.Arms).flatMap(([id, amount]) => {
      const arms = csvMgr.getDataById('Arms', id);
      return arms ? [{ arms, amount }] : [];
    });
  }

  getForce(): number {
    return this.monsterArms.reduce((sum, { arms, amount }) => sum + arms.Power * amount, 0);
  }

  getTotalArms(): number {
    return this.monsterArms.reduce((sum, { amount }) => sum + amount, 0);
  }

  // ---- states ----------------------------------------------------------------------------------------------------

  /** Its alliance claims the land around it. */
  IsGangLandRecUnit(): boolean {
    return this.type === MapObjType.GangLand || this.type === MapObjType.GangPagoda;
  }

  IsInvincibleState(): boolean {
    if (this.type === MapObjType.FamousCity) return isAhead(this.endTime);
    if (this.IsWorldPlayer) return isAhead(this.endTime) || isAhead(this.csCoverTime);
    const isEmperors = this.type === MapObjType.EmperorCity || this.type === MapObjType.EmperorCityTa;
    return isEmperors && !(service('EmperorData')?.emperorOpenActivity.isOpen ?? false);
  }

  IsCSInvincibleState(): boolean {
    return this.IsWorldPlayer && isAhead(this.csCoverTime);
  }

  IsFireEffect(): boolean {
    return this.IsWorldPlayer && isAhead(this.fireTime);
  }
}
