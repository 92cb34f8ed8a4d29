// What the list of new buildings offers.
import { expect, test } from 'vitest';
import '#data/index';
import '#ui/utils/UIUtils';
import { useTables } from '#data/testing';
import { kinds } from '../../../content/city/buildings';
import { cityTables } from '../../../content/city/tables';
import { newBuildings } from './newBuildings';
import { openCity } from './testing';

test('every kind that the ruler builds himself is offered to him, and opens with its feature', () => {
  openCity([]);
  const { Build, FunOpen } = cityTables;
  useTables({ Build, FunOpen });
  const built = kinds.filter(({ from }) => from !== undefined);
  const offered = newBuildings.getCreateBuildTypeList().map(({ buildType }) => buildType);
  expect(offered.sort((a, b) => a - b)).toEqual(built.map(({ type }) => type));
  for (const { type, feature } of built)
    expect(newBuildings.getFunOpenData(type)?.funID, `building ${type}`).toBe(feature?.id);
});
