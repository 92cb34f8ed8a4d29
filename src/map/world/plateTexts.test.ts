import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import { EmperorData } from '#data/emperor/EmperorData';
import { MCData } from '#data/famousCities/MCData';
import { takeLogin } from '#data/player/newRecord';
import { MapObjType } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { WorldMapUnitData } from '../data/WorldMapUnitData';
import { Owner, plateOf } from './plateTexts';

beforeEach(() => {
  vi.restoreAllMocks();
  takeLogin(sampleUser({ UserID: 7 }));
});

const [GOVERNOR, CONQUEROR, AT_WAR] = ['20788', '21703', '20756'];

test.each([
  ['who governs it', { UName: 'Ann', GCode: 'CRN', GId: 3 }, 3, [GOVERNOR, AT_WAR]],
  ['who has taken it in the battle', { UName: '' }, 3, [CONQUEROR, AT_WAR]],
  ['nothing while nobody holds it', null, 0, [AT_WAR]],
])('a famous city that is fought for says %s', (_, governor, gangID, said) => {
  const cities = MCData.it();
  vi.spyOn(cities, 'getCityNowOwnerByID').mockReturnValue(governor as never);
  vi.spyOn(cities, 'IsBattleState').mockReturnValue(true);
  vi.spyOn(cities, 'getCityInfoByID').mockReturnValue({ gangID, IsBattleState: () => true } as never);
  const unit = Object.assign(new WorldMapUnitData(), { type: MapObjType.FamousCity });
  const { lines = [], owner } = plateOf(unit);
  expect(lines.map(({ text }) => text)).toEqual(said);
  expect(owner).toBe(gangID > 0 ? Owner.Other : Owner.Nobody);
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
