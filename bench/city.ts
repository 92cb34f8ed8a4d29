// A large city beside the bare drawing library that shows the same pictures.
import { Container as PixiContainer } from 'pixi.js';
import '#data/index';
import '#ui/utils/UIUtils';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { csvMgr } from '#core/tables/csvMgr';
import { takeLogin } from '#data/player/newRecord';
import { useTables } from '#data/testing';
import { stage, stepFrame } from '#engine/index';
import { CityBoard } from '#map/city/CityBoard';
import { CityGround } from '#map/city/CityGround';
import { CMapData } from '#map/data/CMapData';
import { CMapResCache } from '#map/data/CMapResCache';
import { MapCamera } from '#map/view/MapCamera';
import { ArmState, type MainCityObj, MapObjType } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { CMapIndex } from '#types/map';
import { cityMap } from '../content/city/map';
import { cityTables } from '../content/city/tables';
import { renderer } from '../src/engine/stage/renderer';
import { bareRenderer } from './bareLibrary';
import { build, picturesOf, rounds, wait } from './beside';
import { kept } from './kept';
import { average, garbage } from './measure';
import { loadIndex, settled, startOurs } from './ourStage';
import type { BenchRow } from './row';

const UNITS = 400;
const FIGURES = 100;
const STAYS = 50;
/** Visits after which the browser has compiled both for good. */
const UNTIL_COMPILED = 60;
const PIECE = { width: 576, height: 576 };

/** A quarter of it houses, the rest soldiers, all over the map. */
function crowd(): MainCityObj[] {
  return Array.from({ length: UNITS }, (_, i) => {
    const isHouse = i % 4 === 0;
    return {
      Id: `${i}`,
      Type: isHouse ? MapObjType.Build : MapObjType.Arm,
      CId: isHouse ? 4001 + (i % 8) : 1001 + (i % 8),
      Pos: { X: 4 + (i % 16), Y: 14 + 2 * Math.floor(i / 16) + (i % 2) },
      Time: 0,
      State: 0,
      ArmState: ArmState.Standby,
    };
  });
}

function logIn(): void {
  useTables(cityTables as never);
  csvMgr.txt.maincitymap_json = JSON.stringify(cityMap);
  const List = Object.fromEntries(crowd().map((unit) => [unit.Id, unit]));
  takeLogin(sampleUser({ Chapter: {}, Hospital: { STime: 0 }, MainCity: { List, Unlock: [] } }));
  App.P.initBaseData();
  CMapData.it().currentMap = CMapIndex.CITY_MAP;
  CMapData.it().checkMapData(CMapIndex.CITY_MAP);
}

class City {
  readonly camera = new MapCamera(0.8, 2);
  readonly map = new BaseSpriteLayer('map');
  readonly ground = new CityGround('ground', this.camera, false);
  readonly board = new CityBoard(this.camera);

  constructor() {
    this.map.isLayer = true;
    this.map.addChild(this.ground);
    this.map.addChild(this.board);
    const { mapRow, mapCol, tileWidth, tileHeight } = CMapData.it().cityMapData;
    this.camera.setStage(750, 1334);
    this.camera.setMap(mapRow * tileWidth, (mapCol * tileHeight) / 2);
    this.camera.lookAt(1440, 1440);
  }

  enter(): void {
    stage.addChild(this.map);
    this.ground.fill(PIECE, 2880, 2880);
    this.board.fill();
    this.show();
  }

  show(time = 0): void {
    const { camera, map } = this;
    map.x = camera.stageWidth / 2 - camera.x * camera.scale;
    map.y = camera.stageHeight / 2 - camera.y * camera.scale;
    this.ground.sync();
    this.board.sync(time);
  }

  leave(): void {
    this.ground.clear();
    this.board.clear();
    this.map.removeFromParent();
    CMapResCache.it().clearAllRes();
  }
}

async function measure(): Promise<BenchRow[]> {
  const city = new City();
  // All of it once, so that every picture is there.
  city.enter();
  await settled(city);
  const { camera } = city;
  const near = picturesOf(city.map, city.map);
  camera.setStage(6000, 6000);
  await settled(city);
  const all = picturesOf(city.map, city.map);
  camera.setStage(750, 1334);

  const bareLibrary = await bareRenderer();
  const enterInTurn = (): [number, number] => {
    city.leave();
    const ours = average(() => {
      city.enter();
      stepFrame();
    }, 1);
    wait(renderer().gl);
    let root: PixiContainer | null = null;
    const bare = average(() => {
      root = build(all);
      bareLibrary.render(root);
    }, 1);
    wait(bareLibrary.gl);
    (root as PixiContainer | null)?.destroy({ children: true });
    return [ours, bare];
  };
  for (let i = 0; i < UNTIL_COMPILED; i++) enterInTurn();
  const entering = rounds(enterInTurn);

  const screen = new PixiContainer();
  const root = screen.addChild(build(near));
  root.position.set(city.map.x, city.map.y);
  let step = 0;
  const drag = (): void => {
    camera.pan(step++ % 40 < 20 ? 6 : -6, 3 * Math.sin(step));
    city.show(step * 16);
    stepFrame();
  };
  const dragBare = (): void => {
    root.x += step++ % 40 < 20 ? 6 : -6;
    bareLibrary.render(screen);
  };
  const dragging = rounds(() => {
    let [ours, bare] = [0, 0];
    for (let i = 0; i < 30; i++) {
      ours += average(drag, 1) / 30;
      wait(renderer().gl);
      bare += average(dragBare, 1) / 30;
      wait(bareLibrary.gl);
    }
    return [ours, bare];
  });
  const thrownAway = { ours: await garbage(drag), bare: await garbage(dragBare) };

  const rest = await atRest(city);
  const stay = (): void => {
    city.leave();
    city.enter();
    stepFrame();
  };
  for (let i = 0; i < 5; i++) stay();
  await settled(city);
  const before = await kept();
  for (let i = 0; i < STAYS; i++) stay();
  await settled(city);
  const after = await kept();
  bareLibrary.destroy();
  return [
    {
      label: `a city of ${UNITS} units (${all.length} pictures) is entered, all loaded`,
      ...entering,
      limit: 1.5,
    },
    { label: `dragged, one frame with ${near.length} pictures in sight`, ...dragging, limit: 1 },
    { label: 'thrown away by each such frame', ...thrownAway, unit: 'bytes', limit: 2 },
    rest,
    {
      label: `kept after ${STAYS} stays`,
      ours: (after.bytes - before.bytes) / 1024,
      unit: 'kB',
      limit: 1000,
    },
    { label: 'pictures kept after them', ours: after.pictures - before.pictures, unit: 'pictures', limit: 0 },
  ];
}

async function atRest(city: City): Promise<BenchRow> {
  CGame.IsShowMapUnitMovie = true;
  city.leave();
  city.camera.zoomAt(0.8);
  city.enter();
  await settled(city);
  let figures = 0;
  for (const cell of city.board.units) {
    const isSoldier = cell.cellData.resType === MapObjType.Arm && cell.parent !== null;
    if (isSoldier && ++figures > FIGURES) cell.visible = false;
  }
  const ours = rounds(() => {
    const time = average(() => {
      city.show();
      stepFrame();
    }, 1);
    wait(renderer().gl);
    return [time, 0];
  }).ours;
  CGame.IsShowMapUnitMovie = false;
  return { label: `at rest with ${Math.min(figures, FIGURES)} moving figures, one frame`, ours, limit: 1 };
}

export default {
  async run(): Promise<BenchRow[]> {
    await startOurs();
    await loadIndex();
    logIn();
    return measure();
  },
};
