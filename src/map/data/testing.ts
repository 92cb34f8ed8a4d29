// A small city for tests: open ground with a locked area, and the tables that its units need.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { takeLogin } from '#data/player/newRecord';
import { resetStores } from '#data/stores';
import { forgetTables, useTables } from '#data/testing';
import { ArmState, type MainCityObj, MapObjType, type UserData } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { CMapIndex, TMapSpecialID } from '#types/map';
import { CMapData } from './CMapData';

const WIDTH = 12;
const HEIGHT = 40;
/** Ids in the file. */
const GROUND = 1;
const BLOCKED = 2;
const HEAD = 3;
const MIST = 4;

const building = (Id: number, Type: number, Level: number, more: object = {}) => ({
  Id,
  Type,
  Level,
  NextId: 0,
  LvType: 0,
  MapResId: Type === 11 ? 9 : 4,
  Name: `build.${Type}`,
  Value: 0,
  ...more,
});

const troops = (Id: number, Level: number, NextId: number) => ({
  Id,
  Type: 0,
  Level,
  NextId,
  MapResId: 1,
  MakeTime: 10,
  Cost: [[1, 5]],
  Name: 'troops',
  ArmAttrId: Id,
});

const tables = {
  MapRes: [
    { Id: 1, Type: 3, Size: 1 },
    { Id: 4, Type: 3, Size: 4 },
    { Id: 9, Type: 3, Size: 9 },
    { Id: 100, Type: 1, SmallTypes: 2, PutFlag: 1, Size: 1 },
    ...[
      TMapSpecialID.ALPHA_TILE,
      TMapSpecialID.MASK_HEAD,
      TMapSpecialID.MASK_TILE,
      TMapSpecialID.MASK_DUPLICATE,
    ].map((Id) => ({
      Id,
      Type: 3,
    })),
  ],
  Build: [
    building(1001, 1, 1, { LvType: 1, Production: 2001 }),
    building(4001, 4, 1, { NextId: 4002, Value: 30 }),
    building(4002, 4, 2, { Value: 70 }),
    building(5001, 5, 1, { LvType: 1 }),
    building(11001, 11, 1, { LvType: 1 }),
  ],
  Arms: [troops(2001, 1, 2002), troops(2002, 2, 0)],
  College: [{ Id: 20, Value: 5 }],
  Sound: [8, 9, 12].map((Id) => ({ Id, Name: 'merge', File: 'mp3' })),
  MapMask: [
    { Id: 1, BasePos: [6, 30], ExtendTile: [[6, 24]], ExtendTileOpenId: 0, NearIndex: [2], UnlockIndex: 1 },
    { Id: 2, BasePos: [3, 30], ExtendTile: [], ExtendTileOpenId: 0, NearIndex: [1], UnlockIndex: 2 },
  ],
  MapUnlock: [
    { Id: 1, MainLv: 1, Cost: [[1, 100]], Chapter: 1 },
    { Id: 2, MainLv: 3, Cost: [[1, 200]], Chapter: 2 },
  ],
  Chapter: [{ Id: 1, BuildId: [4001] }],
};

/** Everything is open ground but the rim, and the two areas under mist. */
function mapFile(): string {
  const layer = (name: string, at: (x: number, y: number) => number) => ({
    name,
    width: WIDTH,
    height: HEIGHT,
    data: Array.from({ length: WIDTH * HEIGHT }, (_, i) => at(i % WIDTH, Math.floor(i / WIDTH))),
  });
  const isRim = (x: number, y: number) => x < 1 || y < 2 || x >= WIDTH - 1 || y >= HEIGHT - 2;
  const isHead = (x: number, y: number) => y === 30 && (x === 6 || x === 3);
  const rows = [100, TMapSpecialID.ALPHA_TILE, TMapSpecialID.MASK_HEAD, TMapSpecialID.MASK_TILE];
  return JSON.stringify({
    width: WIDTH,
    height: HEIGHT,
    tilewidth: 120,
    tileheight: 60,
    tilesets: [
      { firstgid: 1, tiles: rows.map((value, id) => ({ id, properties: [{ name: 'Id', value }] })) },
    ],
    layers: [
      layer('floor', () => GROUND),
      layer('alpha', (x, y) => (isRim(x, y) ? BLOCKED : 0)),
      layer('mask', (x, y) => (isHead(x, y) ? HEAD : y >= 24 && y <= 30 ? MIST : 0)),
    ],
  });
}

type Unit = Partial<MainCityObj> & { at?: [x: number, y: number] };

export const unit = (Id: string, CId: number, at: [number, number], more: Unit = {}): MainCityObj => ({
  Id,
  CId,
  Type: CId >= 2000 && CId < 3000 ? MapObjType.Arm : MapObjType.Build,
  Time: 0,
  State: 0,
  Pos: { X: at[0], Y: at[1] },
  ArmState: ArmState.Standby,
  ...more,
});

/** Logs a player in whose city has these units, and shows it. */
export function openCity(units: MainCityObj[], user: Partial<UserData> = {}) {
  forgetTables();
  resetStores();
  useTables(tables as never);
  csvMgr.txt.maincitymap_json = mapFile();
  const city = CMapData.it();
  city.cityMapData.clean();
  city.cleanData();
  takeLogin(
    sampleUser({
      Chapter: {},
      Hospital: { STime: 0 },
      College: { MaxNum: 1, List: { 2: { Type: 2, CId: 20, Time: 0 }, 5: { Type: 5, CId: 20, Time: 0 } } },
      MainCity: { List: Object.fromEntries(units.map((one) => [one.Id, one])), Unlock: [] },
      ...user,
    }),
  );
  App.P.initBaseData();
  city.currentMap = CMapIndex.CITY_MAP;
  return city;
}
