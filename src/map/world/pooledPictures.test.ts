// The map gives up its pictures when it closes: what is kept for later must not believe that it still has them.
import { expect, test, vi } from 'vitest';
import { TMapLayerType } from '#types/map';
import { mapFiles } from '../data/mapFiles';
import type { MapPicture } from '../view/MapPicture';
import { Sight } from './Sight';
import { WorldScenery } from './WorldScenery';

test('a tree that went out of sight is shown anew the next time', () => {
  const { land } = mapFiles;
  vi.spyOn(land, 'tileWidth', 'get').mockReturnValue(100);
  vi.spyOn(land, 'tileHeight', 'get').mockReturnValue(100);
  vi.spyOn(land, 'mapRow', 'get').mockReturnValue(100);
  vi.spyOn(land, 'getLayerData').mockImplementation((_, x, y) => (x === 1 && y === 1 ? 5 : 0));
  vi.spyOn(land, 'getTileDataByID').mockReturnValue({ resURL: 'tree' } as never);
  const woods = new WorldScenery(TMapLayerType.FLOOR_TOP);
  const lookFrom = (left: number): void =>
    woods.look(Object.assign(new Sight(), { left, right: left + 500, top: 0, bottom: 500 }));
  lookFrom(0);
  const [tree] = woods.children as MapPicture[];
  const shown = [tree?.url];
  lookFrom(5000);
  shown.push(tree?.url);
  lookFrom(0);
  shown.push((woods.children[0] as MapPicture).url);
  expect(shown).toEqual(['tree', '', 'tree']);
});
