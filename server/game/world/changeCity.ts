// What becomes of a city on the map, be it a player's or that of another ruler.
import type { WorldMapData } from '#protocol/records/world';
import { cityOf } from './land';
import type { World } from './World';

export function changeCity(world: World, city: WorldMapData, changes: Partial<WorldMapData>): void {
  const owner = world.ownerOf(city);
  const { WorldMap } = owner?.user ?? {};
  if (!owner || !WorldMap?.Obj) {
    world.put({ ...city, ...changes });
    return;
  }
  Object.assign(WorldMap.Obj, changes);
  world.push(owner)('S2C_WorldMap', { WorldMap });
  world.tell('S2C_WMObjUp', { List: [cityOf(owner)] });
}
