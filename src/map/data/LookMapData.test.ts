// What is told of a visited city.
import { expect, test } from 'vitest';
import '#data/index';
import { useSettings } from '#core/config/settings';
import { BuildType } from '#protocol/index';
import { TMapLayerType, TMapSpecialID } from '#types/map';
import { visitOffer } from '../objects/VisitMenu';
import { LookMapData } from './LookMapData';
import { openCity, unit } from './testing';
import { visits } from './visits';

const [AREA, FOUGHT_FOR] = [1, 2];
const NO_HELP = {
  BHelpArmNum: 0,
  BHelpHospitalNum: 0,
  BHelpCollegeNum: 0,
  BHelpGodBeastNum: 0,
  BVisitAwardNum: 0,
};

test('a visited city shows the areas that its ruler has opened, and leaves the player’s own as they are', () => {
  const own = openCity([]);
  const city = LookMapData.it();
  const mist = (x: number, y: number) => city.map.getLayerData(TMapLayerType.MASK, x, y);
  city.initLookData({
    UserId: 7,
    MainCity: { List: {}, Unlock: [AREA, FOUGHT_FOR] },
    Chapter: { List: { 1: { CId: 1, Pos: { X: 3, Y: 30 }, Stage: 0 } } },
  });
  expect([mist(6, 30), mist(6, 24)]).toEqual([0, 0]);
  expect([mist(3, 30), city.getNextUnlockPos()]).toEqual([TMapSpecialID.MASK_DUPLICATE, [3, 30]]);
  expect(own.cityMapData.getLayerData(TMapLayerType.MASK, 6, 30)).toBeGreaterThan(0);
});

test('help is offered while the ruler can take it, and once for each building', () => {
  openCity([]);
  useSettings({ Visit: { BHelpHospitalNum: 5 } });
  const city = LookMapData.it();
  const List = { sick: unit('sick', 5001, [5, 14]), house: unit('house', 4001, [8, 10]) };
  const offers = () => [...city.getAllUnit().values()].map((one) => visitOffer(one) !== 0);
  city.initLookData({ UserId: 7, MainCity: { List }, TarInfo: NO_HELP });
  expect(offers()).toEqual([true, false]);
  city.updateVisitInfo({ ...NO_HELP, BHelpHospitalNum: 99 });
  expect([offers(), city.getVisitCount(BuildType.House)]).toEqual([[false, false], 0]);
  city.updateVisitInfo(NO_HELP);
  visits.addVisitUnit('sick');
  expect(offers()).toEqual([false, false]);
  visits.beginVisit();
  expect(offers(), 'in the next city').toEqual([true, false]);
});
