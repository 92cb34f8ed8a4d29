// The ground of the city, in bands from one side to the other.
import { painted, pressAll, type Reach, stamp } from '../render/stamps';
import { HEIGHT, type Point, WIDTH } from './outline';
import { growWoods, plants } from './plants';
import { paintTerrain } from './terrain';
import { gate, walls } from './walls';

/**
 * Paints the ground one horizontal band at a time: the terrain first, then the plants and walls
 * that reach into the band, pressed on together. Places are those of the whole picture until the
 * band's top is taken off. What straddles an edge is stamped in both bands, so growWoods has to
 * give the same list on each call.
 */
export interface Band {
  top: number;
  height: number;
}

interface Standing {
  at: Point;
  reach: Reach;
}

const touches =
  ({ top, height }: Band) =>
  ({ at: [, y], reach: [, up, down] }: Standing): boolean =>
    y + Math.ceil(down) > top && y - Math.ceil(up) - 1 < top + height;

export function paintGround(band: Band): Buffer {
  const ground = paintTerrain(band);
  const place = ([x, y]: Point): Point => [x, y - band.top];
  const pictures = plants.map(({ faces, reach }) => painted(faces, reach));
  const woods = growWoods()
    .flatMap(({ at, plant }) => {
      const [grown, picture] = [plants[plant], pictures[plant]];
      return grown && picture ? [{ at, picture, reach: grown.reach }] : [];
    })
    .filter(touches(band))
    .map(({ at, picture, reach }) => stamp(picture, place(at), reach));
  // Filtering comes first here, so only pieces that reach into this band are painted.
  const built = [...walls(), ...gate]
    .filter(touches(band))
    .map(({ at, faces, reach }) => stamp(painted(faces, reach), place(at), reach));
  pressAll(ground, WIDTH, [...woods, ...built]);
  return ground;
}

export { HEIGHT, WIDTH };
