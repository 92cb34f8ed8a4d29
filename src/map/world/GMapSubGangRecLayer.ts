// Borders of alliances' land, drawn on the ground: the player's own in gold.
import { CGame } from '#core/hub/CGame';
import { ObjectPool } from '#core/runtime/ObjectPool';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import { mapFiles } from '../data/mapFiles';
import type { TMapTile } from '../data/TMapTile';
import { territory } from '../data/territory';
import { CORNER, MapPicture } from '../view/MapPicture';
import type { Sight } from './Sight';

/**
 * Lays border pieces on those tiles of alliance lands that are in sight. look and two events lead
 * to draw, which compares the wanted tiles with the cells already laid, by key: surplus cells go
 * back to the pool, lacking ones are taken from it, and each gets the picture for its tile's
 * arrow.
 */
class GMapSubGangRecCell extends MapPicture {
  constructor() {
    super(CORNER);
  }
}

/** Tiles inside the land have no piece of its border. */
const hasPiece = ({ arrow }: TMapTile): boolean => arrow % 100 > 0;

export class GMapSubGangRecLayer extends BaseSpriteLayer {
  private readonly cells = new Map<string, GMapSubGangRecCell>();
  private sight: Sight | null = null;

  constructor() {
    super('recLayer');
    this.touchChildren = false;
  }

  look(sight: Sight): void {
    // A null sight also means that nothing is subscribed yet, so clear has to reset both together.
    if (!this.sight)
      for (const change of [e.e20066, e.e68000] as const) CGame.event.on(change, this.draw, this);
    this.sight = sight;
    this.draw();
  }

  private draw(): void {
    const wanted = this.tilesInSight();
    for (const [key, cell] of this.cells) if (!wanted.has(key)) this.drop(key, cell);
    for (const [key, tile] of wanted) {
      const cell = this.cells.get(key) ?? this.lay(key, tile);
      // Also for cells that stay, as the arrow of their tile may have changed.
      cell.show(ConstUI.getGangRecTileURL(tile.arrow), true);
    }
  }

  private tilesInSight(): Map<string, TMapTile> {
    const tiles = new Map<string, TMapTile>();
    const { tileWidth, tileHeight } = mapFiles.land;
    for (const land of territory.getGangLands().values()) {
      // An arrow of 300 leaves 0 and is passed over, 304 leaves 4 and counts. Rows lie half a tile
      // height apart: with a height of 60, row 10 is at 300 pixels.
      for (const [key, tile] of land.fullTiles)
        if (hasPiece(tile) && this.sight?.has(tile.x * tileWidth, (tile.y * tileHeight) / 2))
          tiles.set(key, tile);
    }
    return tiles;
  }

  private lay(key: string, { x, y }: TMapTile): GMapSubGangRecCell {
    const cell = ObjectPool.it().pop(GMapSubGangRecCell);
    [cell.x, cell.y] = mapFiles.getMapCellPosXY(x, y);
    this.cells.set(key, cell);
    this.addChild(cell);
    return cell;
  }

  private drop(key: string, cell: GMapSubGangRecCell): void {
    this.cells.delete(key);
    cell.removeFromParent();
    // Emptied before it is pooled, so that its next tile doesn't start with the old picture.
    cell.show('');
    ObjectPool.it().push(cell);
  }

  clear(): void {
    CGame.event.clear(this);
    this.sight = null;
    for (const [key, cell] of this.cells) this.drop(key, cell);
  }
}
