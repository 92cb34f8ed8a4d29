// How far an alliance's building is: the server tells its points at one moment, and how they change a second.
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { type GangBuildInfo, MapObjType, type Received } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import type { WorldMapUnitData } from './WorldMapUnitData';

type Info = Received<GangBuildInfo>;

/** What the object is, if it is one. */
export function buildInfoOf(unit: WorldMapUnitData): Info | null {
  switch (unit.type) {
    case MapObjType.GangLand:
      return unit.gangLangInfo?.BuildInfo ?? null;
    case MapObjType.GangPagoda:
      return unit.gangPagoda?.BuildInfo ?? null;
    case MapObjType.GangIron:
      return unit.gangIronInfo?.BuildInfo ?? null;
    case MapObjType.GangBag:
      return unit.gangBagInfo?.BuildInfo ?? null;
    default:
      return null;
  }
}

/** Until it's finished it looks like a building site. */
export function buildingPicture(unit: WorldMapUnitData): string {
  const row = csvMgr.getDataById('GangBuild', unit.cfgID);
  return row ? ConstUI.getWorldResourceResPath(buildInfoOf(unit)?.BGood ? row.FResId : row.BResId) : '';
}

export interface BuildPoints {
  now: number;
  most: number;
  /** It has just gone up, or come down: the server's word on it is on its way. */
  isDone: boolean;
  /** A second; below 0 it's being torn down. */
  speed: number;
  /** Seconds until it's finished or lost; 0 while nothing changes. */
  left: number;
}

export function buildPoints({ HpCur = 0, HpMax = 0, Do = 0, DoTime = 0 }: Info, most = HpMax): BuildPoints {
  const passed = Math.max(0, CGame.time.serverTime - DoTime);
  const now = Math.max(0, Math.min(most, HpCur + passed * Do));
  const speed = now >= most && Do > 0 ? 0 : Do;
  const way = speed > 0 ? most - now : now;
  const isDone = Do > 0 ? now >= most : Do < 0 && now <= 0;
  return { now, most, isDone, speed, left: speed === 0 ? 0 : Math.ceil(way / Math.abs(speed)) };
}
