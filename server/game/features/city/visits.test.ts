import { expect, test } from 'vitest';
import { BuildType } from '#protocol/records/city';
import { MapObjType } from '#protocol/records/world';
import { building } from '../../city/rows';
import { playWith } from '../../testing';
import * as world from '../world/world';
import * as visits from './visits';

test('a visitor helps a ruler’s camp once, and is given something by the hall', () => {
  const { ask, user } = playWith([world, visits], { UserID: 100_001, Name: 'Mira' });
  const Pos = ask('C2S_WMSearch', { Type: MapObjType.Player, SType: 0, CId: -1 }).Pos;
  const all = ask('C2S_WMList', { Pos }).List;
  const UId = all.find((one) => one.Pos.X === Pos.X && one.Pos.Y === Pos.Y)?.UId ?? 0;
  const { List = {} } = ask('C2S_LookAttr', { UId }).MainCity;
  const idOf = (type: BuildType): string =>
    Object.values(List).find((unit) => unit.Type === MapObjType.Build && building(unit.CId)?.Type === type)
      ?.Id ?? '';
  const [camp, hall, house] = [BuildType.InfantryCamp, BuildType.MainCity, BuildType.House].map(idOf);
  const help = (OId = '') => ask('C2S_VisitHelp', { UId, OId }).Ret;
  expect([help(camp), help(camp), help(house)]).toEqual([1, 0, 0]);
  const take = () => ask('C2S_VisitGetAward', { UId, OId: hall ?? '' });
  expect(take()).toMatchObject({ Ret: 1, TarInfo: { BVisitAwardNum: 1 } });
  user.Visit.VisitAwardNum = 99;
  expect(take().Ret, 'he has had enough gifts today').toBe(3);
});
