// A dotted line where the sea of a war ends.
import { BaseSpriteLayer } from '#core/scenes/layers';
import { mapFiles } from '../data/mapFiles';
import { GMapViewLine } from '../world/GMapViewLine';
import type { Ground } from '../world/Ground';
import type { Sight } from '../world/Sight';

const DOT = 'orangeDot';

export class MapBorder extends BaseSpriteLayer implements Ground {
  readonly isBare = false;
  /**
   * One for each side of the rectangle.
   */
  private readonly lines = Array.from({ length: 4 }, () => new GMapViewLine());

  constructor() {
    super('border');
    this.touchEnabled = this.touchChildren = false;
    for (const line of this.lines) this.addChild(line);
  }

  look(sight: Sight): void {
    const { mapRow, mapCol, tileWidth, tileHeight } = mapFiles.land;
    // Measured to the last tile's index, with rows half a tile apart. With 101 for mapRow and 201
    // for mapCol, tiles of 200 by 100 give 20000 by 10000.
    const [right, bottom] = [(mapRow - 1) * tileWidth, ((mapCol - 1) * tileHeight) / 2];
    // Five points as x and y in turn. The first is repeated at the end to close the ring.
    const corners = [0, 0, right, 0, right, bottom, 0, bottom, 0, 0];
    this.lines.forEach((line, i) => {
      const [x0 = 0, y0 = 0, x1 = 0, y1 = 0] = corners.slice(2 * i, 2 * i + 4);
      line.drawLine(x0, y0, x1, y1, DOT);
      line.look(sight);
    });
  }

  clear(): void {
    for (const line of this.lines) line.clear();
  }
}
