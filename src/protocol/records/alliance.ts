// Alliances: what is known of them, their members and their buildings on the world map.
import type { ById, Flag, Point, Time } from '../common';

export interface GangData {
  GangDataBase: GangDataBase;
  /** All members together. */
  Power: number;
}

export interface GangDataBase {
  GangId: number;
  Name: string;
  /** Short tag. */
  Code: string;
  /** Banner and its colour. */
  Flag: number;
  Color: number;
  OwerName: string;
  Notice: string;
  Liveness: number;
}

export const enum GangPosition {
  People = 0,
  Elites = 1,
  Tanger = 2,
  Elders = 3,
  Owner = 4,
}

// Buildings on the world map --------------------------------------------------------------------------------------

/** How far an alliance building is, or how long it holds out. */
export interface GangBuildInfo {
  /** Finished. */
  BGood: boolean;
  /** Durability at `DoTime`, and its change a second. */
  HpCur: number;
  Do: number;
  DoTime: Time;
  HpMax: number;
  /** It's removed then. */
  Check: Time;
  /** Troops inside, and the most allowed. */
  Arms: number;
  MaxArms: number;
}

interface GangBuilding {
  Id: string;
  /** Row of table GangBuild. */
  CId: number;
  Pos: Point;
  BuildInfo?: GangBuildInfo;
}

/** Territory. */
export interface GangLandObj extends GangBuilding {
  Time: Time;
  Exp: number;
}

/** Mine. */
export interface GangIronObj extends GangBuilding {
  Time: Time;
}

/** Warehouse. */
export interface GangBagObj extends GangBuilding {
  Exp: number;
  Save: number;
}

/** Banner. */
export interface GangPagodaObj extends GangBuilding {
  Time: Time;
}

export interface GangLand {
  List?: ById<GangLandObj>;
}

export interface GangIron {
  List?: ById<GangIronObj>;
}

export interface GangBag {
  List?: ById<GangBagObj>;
}

export interface GangPagoda {
  List?: ById<GangPagodaObj>;
}

// A player's own counters -----------------------------------------------------------------------------------------

export interface UserGangInfo {
  /** Donations to the territory and to the warehouse today, in premium currency and in gold. */
  LandCashNum: number;
  LandGoldNum: number;
  BagCashNum: number;
  BagGoldNum: number;
  /** Hero rentals today: rented, free ones used, bought ones, heroes used. */
  RentHeroNum: number;
  RentHeroFree: number;
  RentHeroBuy: number;
  RentHeroUse: number;
  /** City moves with the alliance; `MoveCityOneFlag` 1: the first one was offered. */
  MoveCity?: number;
  MoveCityOne?: number;
  MoveCityOneFlag?: Flag;
}
