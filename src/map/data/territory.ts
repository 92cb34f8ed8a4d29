// Land of alliances: each of their lands and towers claims the tiles around it, and what is built later takes over what
// both would claim.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { MapObjType } from '#protocol/index';
import { UnionBuildType } from '#types/cdef/index';
import { e } from '#types/events';
import { AT_CORNERS, SIDES } from './borderPieces';
import { type TileSet, TMapSpace } from './TMapSpace';
import { TMapTile } from './TMapTile';
import type { WorldMapUnitData } from './WorldMapUnitData';

const OWN = 100;
const OTHERS = 200;

/** What one building claims. */
export class CGangRecTileData {
  readonly fullPoints: TileSet;
  isValid = false;

  constructor(
    readonly gangID: number,
    readonly posTile: TMapTile,
    readonly builType: UnionBuildType,
    readonly posSize: number,
    readonly createTime: number,
    readonly configID: number,
    size = 4,
  ) {
    this.fullPoints = TMapSpace.getBuildRecFullArray(posTile.x, posTile.y, size, posSize);
  }

  get key(): string {
    return this.posTile.key;
  }
}

/** All land of an alliance. */
export class CGangRecData {
  private readonly tiles = new Map<string, TMapTile>();
  /** The alliance of the player for whom the border was drawn; nothing after a change of the tiles. */
  private drawnFor = Number.NaN;

  constructor(
    readonly gangID: number,
    readonly buildType: UnionBuildType,
  ) {}

  addTiles(tiles: TileSet | null): void {
    for (const { x, y, key } of tiles?.values ?? [])
      if (!this.tiles.has(key)) this.tiles.set(key, new TMapTile(x, y));
    this.drawnFor = Number.NaN;
  }

  removeTiles(tiles: TileSet | null): void {
    for (const { key } of tiles?.values ?? []) this.tiles.delete(key);
    this.drawnFor = Number.NaN;
  }

  has(key: string): boolean {
    return this.tiles.has(key);
  }

  /** Each tile's `arrow` names its piece of the border. */
  get fullTiles(): ReadonlyMap<string, TMapTile> {
    const own = App.P.getGangId();
    if (this.drawnFor !== own) {
      this.drawnFor = own;
      for (const tile of this.tiles.values()) tile.arrow = this.getArrow(tile.x, tile.y);
    }
    return this.tiles;
  }

  /** 100 for the player's own alliance, 200 for others, and the piece. */
  getArrow(x: number, y: number): number {
    const missing = (around: readonly (readonly [number, number])[]): number =>
      around.reduce((mask, [tx, ty]) => mask * 2 + (this.tiles.has(new TMapTile(tx, ty).key) ? 0 : 1), 0);
    const sides = missing(TMapSpace.getNearTiles(x, y));
    const corners = missing(TMapSpace.getExNearTiles(x, y));
    const piece = AT_CORNERS[sides === 15 ? 0 : sides]?.[corners] ?? SIDES[sides] ?? 0;
    return (this.gangID === App.P.getGangId() ? OWN : OTHERS) + piece;
  }
}

const claims = new Map<string, CGangRecTileData>();
/** By alliance: all its land; what is finished and standing; of that, what lands claim. */
const all = new Map<number, CGangRecData>();
const valid = new Map<number, CGangRecData>();
const validLand = new Map<number, CGangRecData>();

function landOf(lands: Map<number, CGangRecData>, { gangID, builType }: CGangRecTileData): CGangRecData {
  const land = lands.get(gangID) ?? new CGangRecData(gangID, builType);
  lands.set(gangID, land);
  return land;
}

const keyOf = ({ xTile, yTile }: WorldMapUnitData): string => new TMapTile(xTile, yTile).key;

const recordOf = ({ type, gangLangInfo, gangPagoda }: WorldMapUnitData) =>
  type === MapObjType.GangLand ? gangLangInfo : gangPagoda;

/** Finished, and not about to be torn down. */
function isFirm(unit: WorldMapUnitData): boolean {
  const build = recordOf(unit)?.BuildInfo;
  return !!build?.BGood && !build.Check;
}

/** Whether the building claims what it did before. */
function isKnown(unit: WorldMapUnitData): boolean {
  const claim = claims.get(keyOf(unit));
  return claim?.gangID === unit.gangId && claim.isValid === isFirm(unit);
}

export const territory = {
  cleanTerritory(): void {
    for (const lands of [claims, all, valid, validLand]) lands.clear();
  },

  addGangBuildRecInfo(unit: WorldMapUnitData, rebuild = true): void {
    const isLand = unit.type === MapObjType.GangLand;
    const record = recordOf(unit);
    const reach = isLand ? Global.it().getGangLandRecSize() : Global.it().getGangFlagRecSize();
    const claim = new CGangRecTileData(
      unit.gangId,
      new TMapTile(unit.xTile, unit.yTile),
      isLand ? UnionBuildType.GangLand : UnionBuildType.GangFlag,
      reach,
      record?.BuildInfo ? (record.Time ?? 0) : 0,
      unit.cfgID,
      isLand ? 4 : 1,
    );
    claim.isValid = isFirm(unit);
    claims.set(claim.key, claim);
    if (rebuild) territory.syncGangFullTiles();
  },

  /** After news of one building. */
  syncClaim(unit: WorldMapUnitData): void {
    if (!isKnown(unit)) territory.addGangBuildRecInfo(unit);
  },

  deleteGangBuildRecInfo(x: number, y: number): void {
    if (claims.delete(new TMapTile(x, y).key)) territory.syncGangFullTiles();
  },

  /** After a new list of the world: claims come and go with their buildings. */
  syncClaims(buildings: readonly WorldMapUnitData[]): void {
    const standing = new Set(buildings.map(keyOf));
    const added = buildings.filter((unit) => !isKnown(unit));
    const lost = [...claims.keys()].filter((key) => !standing.has(key));
    for (const key of lost) claims.delete(key);
    for (const unit of added) territory.addGangBuildRecInfo(unit, false);
    if (added.length + lost.length > 0) territory.syncGangFullTiles();
    else CGame.dispatchEvent(e.e20066);
  },

  syncGangFullTiles(tells = true): void {
    for (const lands of [all, valid, validLand]) lands.clear();
    for (const claim of [...claims.values()].sort((a, b) => a.createTime - b.createTime)) {
      for (const land of all.values()) land.removeTiles(claim.fullPoints);
      landOf(all, claim).addTiles(claim.fullPoints);
      if (!claim.isValid) continue;
      landOf(valid, claim).addTiles(claim.fullPoints);
      if (claim.builType === UnionBuildType.GangLand) landOf(validLand, claim).addTiles(claim.fullPoints);
    }
    if (tells) CGame.dispatchEvent(e.e20066);
  },

  getGangLands: (): ReadonlyMap<number, CGangRecData> => all,

  /** With its piece of the border; null on free land. */
  getGangLandTileInfo(x: number, y: number): TMapTile | null {
    const { key } = new TMapTile(x, y);
    for (const land of all.values()) if (land.has(key)) return land.fullTiles.get(key) ?? null;
    return null;
  },

  IsSelfGangLandTile(x: number, y: number, any = true): boolean {
    const gang = App.P.getGangId();
    return gang > 0 && ((any ? valid : validLand).get(gang)?.has(new TMapTile(x, y).key) ?? false);
  },

  checkBuildInGangLane: (x: number, y: number, size: number): boolean =>
    TMapSpace.getTileSpacArray(x, y, size).every(([tx, ty]) => territory.IsSelfGangLandTile(tx, ty)),
};
