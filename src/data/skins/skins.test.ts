import { beforeEach, expect, test } from 'vitest';
import '../index';
import { App } from '#core/hub/App';
import { Item_Type } from '#protocol/index';
import { sampleItem, sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
import { forgetTables, useTables } from '../testing';
import { RoleSkinData } from './RoleSkinData';

beforeEach(() => {
  forgetTables();
  useTables({
    Item: [{ Id: 5, Type: Item_Type.Mate }],
    Castle: [
      { Id: 11, SkinType: 1 },
      { Id: 12, SkinType: 1 },
      { Id: 21, SkinType: 2 },
    ],
    CastleCost: [
      { Id: 1, CastleId: 11, Ok: [[5, 3]] },
      { Id: 2, CastleId: 21, Ok: [[5, 9]] },
      { Id: 3, CastleId: 99, Ok: [[5, 0]] },
    ],
  });
  takeLogin(sampleUser({ Bags: {} }));
});

test('a skin within reach lights up until the player has it; so does a kind of which he wears none', () => {
  const skins = RoleSkinData.it();
  const points = () => [
    skins.getRPJiHuoData(1).redNum,
    skins.getRPJiHuoData(2).redNum,
    skins.mainRoleSkinJiHuoRP,
  ];
  expect(points()).toEqual([0, 0, false]);
  App.B.itemUpdate({ 1: sampleItem(5, 3) });
  expect([points(), skins.getRPJiHuoIdData(1, 11).redState]).toEqual([[1, 0, true], true]);
  App.P.setCastleInfo({ CId: 11, State: 0, EndTime: 0 });
  App.P.setCastleInfo({ CId: 12, State: 0, EndTime: 0 });
  expect([points(), skins.getRPWearData(1), skins.getRPWearData(2)]).toEqual([
    [0, 0, false],
    true,
    undefined,
  ]);
  App.P.setCastle({ CId: 12, MCId: 0 });
  App.P.setCastleInfo_2();
  expect([skins.getRPWearData(1), skins.mainRoleSkinWearRP]).toEqual([false, false]);
});
