import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import { EmperorData } from '#data/emperor/EmperorData';
import { takeLogin } from '#data/player/newRecord';
import { MapObjType } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { WorldMapUnitData } from '../data/WorldMapUnitData';
import { plateOf } from './plateTexts';

beforeEach(() => {
  vi.restoreAllMocks();
  takeLogin(sampleUser({ UserID: 7 }));
});

const [EMPEROR, VACANT, ALLIANCE] = ['55020', '52007', '20643'];

test.each([
  ['with an emperor', { UName: 'Ann' }, false, EMPEROR],
  ['while nobody reigns', null, false, VACANT],
  ['in war, when nobody does', { UName: 'Ann' }, true, VACANT],
])('the capital says whose it is %s', (_, emperor, isOpen, reigns) => {
  const court = EmperorData.it();
  vi.spyOn(court, 'emperorOpenActivity', 'get').mockReturnValue({ isOpen, endTime: 0, cityType: 0 });
  vi.spyOn(court, 'isEmperorData').mockReturnValue(emperor as never);
  vi.spyOn(court, 'getEmperorFunOpen').mockReturnValue(true);
  const held = { type: MapObjType.EmperorCity, gangCode: 'CRN', gangName: 'Crane Banner' };
  const { lines = [] } = plateOf(Object.assign(new WorldMapUnitData(), held));
  expect(lines.map(({ text }) => text).slice(0, 2)).toEqual([reigns, ALLIANCE]);
});
