// Round each land of the player's alliance a dotted diamond grows outwards, again and again.

import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { MapObjType } from '#protocol/index';
import { e } from '#types/events';
import { mapFiles } from '../data/mapFiles';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import { worldObjects } from '../data/worldObjects';
import { CORNER, MapPicture } from '../view/MapPicture';
import type { Ground } from './Ground';
import type { Sight } from './Sight';

/**
 * Keeps one cell of four dotted lines for each land of the player's alliance. The first look
 * subscribes to events; from then on each look or event compares the cells with the world's units,
 * so that gone lands lose their cell, new ones get one and all are put in place. play then resizes
 * the cells from the time alone, so all diamonds have the same size. clear gives up listeners and
 * cells, and a later look starts over.
 */
const DOTS = 'greenDot';
const THICK = 3;
/** ms in which it grows by a tile. */
const TILE = 1500;
const CORNERS = [
  [-1, -1],
  [-1, 1],
  [1, -1],
  [1, 1],
] as const;

export class GMapSubGangLandEffectCell extends BaseSpriteLayer {
  private readonly lines = CORNERS.map(() => new MapPicture(CORNER));

  constructor() {
    super('landEffect');
    this.touchEnabled = this.touchChildren = false;
    for (const line of this.lines) {
      line.show(DOTS, true);
      this.addChild(line);
    }
  }

  stand({ xTile, yTile }: WorldMapUnitData): void {
    const [left, top] = mapFiles.getMapCellPosXY(xTile, yTile);
    this.x = left + mapFiles.land.tileWidth / 2;
    this.y = top;
  }

  /** In tiles from the middle. */
  grow(tiles: number): void {
    const [across, down] = [tiles * mapFiles.land.tileWidth, tiles * mapFiles.land.tileHeight];
    const angle = (Math.atan2(down, across) * 180) / Math.PI;
    // Each line starts at the left or right corner and leans to the top (end -1) or the bottom
    // (end 1), as y runs downwards. With land tiles of 100 by 60 and tiles = 1 the corners lie at
    // x = -100 and 100, the rotations are about -31, 31, 211 and 149 degrees, and each line is
    // about 117 long.
    CORNERS.forEach(([side, end], i) => {
      const line = this.lines[i] as MapPicture;
      line.x = side * across;
      line.rotation = side < 0 ? end * angle : 180 - end * angle;
      line.width = Math.hypot(across, down);
      line.height = THICK;
    });
  }
}

export class GMapSubGangLandEffectLayer extends BaseSpriteLayer implements Ground {
  readonly isBare = false;
  private readonly cells = new Map<string, GMapSubGangLandEffectCell>();
  private hears = false;

  constructor() {
    super('recEffectLayer');
    this.touchEnabled = this.touchChildren = false;
  }

  look(_sight: Sight): void {
    // Keeps a second look from subscribing again; clear resets it.
    if (!this.hears)
      for (const change of [e.e20043, e.e68000, e.e20066, e.e20102] as const)
        CGame.event.on(change, this.syncDisplay, this);
    this.hears = true;
    this.syncDisplay();
  }

  private syncDisplay(): void {
    const gang = App.P.getGangId();
    // A gang id of 0 matches no land, not even one whose gangId is 0, so all cells go.
    const lands = [...worldObjects.getWorldUnits().values()].filter(
      ({ type, gangId }) => type === MapObjType.GangLand && gang > 0 && gangId === gang,
    );
    const standing = new Set(lands.map(({ objId }) => objId));
    for (const [id, cell] of this.cells) if (!standing.has(id)) this.drop(id, cell);
    for (const land of lands) (this.cells.get(land.objId) ?? this.surround(land.objId)).stand(land);
  }

  private surround(id: string): GMapSubGangLandEffectCell {
    const cell = new GMapSubGangLandEffectCell();
    this.cells.set(id, cell);
    this.addChild(cell);
    return cell;
  }

  private drop(id: string, cell: GMapSubGangLandEffectCell): void {
    this.cells.delete(id);
    cell.removeFromParent();
  }

  /** Up to the border of the land, then anew from its middle. */
  play(time: number): void {
    if (this.cells.size === 0) return;
    const reach = Global.it().getGangLandRange() + 1;
    // With a range of 3 reach is 4: after 7500 ms the diamond would be 5 tiles large, and 5 % 4
    // leaves 1.
    const tiles = (time / TILE) % reach;
    for (const cell of this.cells.values()) cell.grow(tiles);
  }

  clear(): void {
    CGame.event.clear(this);
    this.hears = false;
    for (const [id, cell] of this.cells) this.drop(id, cell);
  }
}
