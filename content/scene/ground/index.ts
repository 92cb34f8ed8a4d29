// The whole ground of the city as one picture.
import { painted, pressAll, stamp } from '../render/stamps';
import { HEIGHT, WIDTH } from './outline';
import { growWoods, plants } from './plants';
import { paintTerrain } from './terrain';
import { gate, walls } from './walls';

export function paintGround(): Buffer {
  const ground = paintTerrain();
  const pictures = plants.map(({ faces, reach }) => ({ picture: painted(faces, reach), reach }));
  const woods = growWoods().flatMap(({ at, plant }) => {
    const grown = pictures[plant];
    return grown ? [stamp(grown.picture, at, grown.reach)] : [];
  });
  const built = [...walls(), ...gate].map(({ at, faces, reach }) => stamp(painted(faces, reach), at, reach));
  pressAll(ground, WIDTH, [...woods, ...built]);
  return ground;
}

export { HEIGHT, WIDTH };
