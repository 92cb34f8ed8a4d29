// A diamond of dotted lines that grows around an object of the world, again and again.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { mapFiles } from '../data/mapFiles';
import { worldObjects } from '../data/worldObjects';
import { MapPicture, MIDDLE } from '../view/MapPicture';

/** Steps in which it grows by half a tile on each side. */
const STEPS = 10;
/**
 * Pixels left free between two dots; `draw` hands it on as `spacing`.
 */
const GAP = 2;
/**
 * Each row is a start and an end corner, in units of half the diamond's width and height. Every
 * side runs from left to right, so `drawLine` never turns a line further than 90 degrees either
 * way.
 */
const SIDES = [
  [-1, 0, 0, -1],
  [0, -1, 1, 0],
  [-1, 0, 0, 1],
  [0, 1, 1, 0],
] as const;

export class GMapViewRecMovieLine extends BaseSpriteLayer {
  static {
    register('GMapViewRecMovieLine', this);
  }

  private readonly dots: MapPicture[] = [];
  private url = '';

  constructor() {
    super('recLine');
  }

  setUrl(url: string): void {
    this.url = url;
    // Dots made later take the address from the field, in `dotAt`.
    for (const dot of this.dots) dot.show(url, true);
  }

  drawLine(x0: number, y0: number, x1: number, y1: number, spacing = 0): void {
    this.x = x0;
    this.y = y0;
    this.rotation = (Math.atan2(y1 - y0, x1 - x0) * 180) / Math.PI;
    // Asking for dot 0 makes it if need be, so that there is a width to measure. With dots 8 wide
    // and a spacing of 2, a side of 100 gets 11 dots, at 0 to 100.
    const pitch = this.dotAt(0).width + spacing;
    // Nothing is drawn until the picture is there.
    const count = pitch > spacing ? Math.floor(Math.hypot(x1 - x0, y1 - y0) / pitch) + 1 : 0;
    // Runs over the surplus dots too: a shorter line hides them and keeps them for the next
    // growth.
    for (let i = 0; i < Math.max(count, this.dots.length); i++) {
      const dot = this.dotAt(i);
      dot.visible = i < count;
      dot.x = Math.round(i * pitch);
    }
  }

  private dotAt(place: number): MapPicture {
    let dot = this.dots[place];
    if (!dot) {
      dot = new MapPicture(MIDDLE);
      dot.show(this.url, true);
      this.dots[place] = dot;
      this.addChild(dot);
    }
    return dot;
  }
}

export class GMapViewRecMovie extends BaseSpriteLayer {
  static {
    register('GMapViewRecMovie', this);
  }

  private readonly lines = SIDES.map(() => new GMapViewRecMovieLine());
  private readonly outer = SIDES.map(() => new GMapViewRecMovieLine());
  private unitId = '';
  private steps = 0;
  private step = 0;

  constructor() {
    super('recMovie');
    this.touchEnabled = this.touchChildren = false;
    // The outer lines go in first, so the growing ones are drawn over them.
    for (const line of [...this.outer, ...this.lines]) this.addChild(line);
    CGame.event.frameLoop(this.grow, this);
  }

  /** `size`: half tiles that it grows; with `hasEdge` its largest form stays in sight. */
  setData(unitId: string, size: number, url: string, hasEdge = false, edgeUrl = ''): void {
    this.unitId = unitId;
    // A `size` of 2 makes 20 steps; 0 makes none, and `grow` then draws nothing.
    this.steps = STEPS * size;
    this.step = 0;
    const unit = worldObjects.getWorldUnitByID(unitId);
    const [left, top] = unit ? mapFiles.getMapCellPosXY(unit.xTile, unit.yTile) : [0, 0];
    this.x = unit ? left + mapFiles.land.tileWidth / 2 : 0;
    this.y = top;
    for (const line of this.lines) line.setUrl(url);
    for (const line of this.outer) line.visible = hasEdge;
    if (hasEdge) for (const line of this.outer) line.setUrl(edgeUrl);
    this.grow();
  }

  getUnitID(): string {
    return this.unitId;
  }

  private grow(): void {
    if (this.steps === 0) return;
    // Wraps before the full size: with 20 steps it runs from 0 to 19, and only the outer lines are
    // drawn at 20.
    this.step = (this.step + 1) % this.steps;
    this.draw(this.lines, this.step);
    // Drawn anew each frame although its size stays the same, because its picture may arrive after
    // `setData`.
    if (this.outer[0]?.visible) this.draw(this.outer, this.steps);
  }

  private draw(lines: readonly GMapViewRecMovieLine[], step: number): void {
    const { tileWidth, tileHeight } = mapFiles.land;
    // With a tile 100 wide, `across` is 50 at step 0, 55 at step 1 and 100 at step 10.
    const [across, down] = [tileWidth, tileHeight].map((side) => Math.floor(side / 2) * (1 + step / STEPS));
    if (across === undefined || down === undefined) return;
    for (const [i, [x0, y0, x1, y1]] of SIDES.entries())
      lines[i]?.drawLine(x0 * across, y0 * down, x1 * across, y1 * down, GAP);
  }

  onDestroy(): void {
    // Ends the frame loop begun in the constructor, which would otherwise go on calling `grow`.
    CGame.event.clear(this);
    this.removeFromParent();
  }
}
