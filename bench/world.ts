// A full screen of the world while it's dragged, beside the bare drawing library that shows the same pictures.
import { Container as PixiContainer } from 'pixi.js';
import '#data/index';
import '#ui/utils/UIUtils';
import { App } from '#core/hub/App';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { csvMgr } from '#core/tables/csvMgr';
import { takeLogin } from '#data/player/newRecord';
import { useTables } from '#data/testing';
import { stage, stepFrame } from '#engine/index';
import { CMapData } from '#map/data/CMapData';
import { mapFiles } from '#map/data/mapFiles';
import { MapCamera } from '#map/view/MapCamera';
import { GMapSubMarchLayer } from '#map/world/GMapSubMarchLayer';
import { GMapSubWorldObjectLayer } from '#map/world/GMapSubWorldObjectLayer';
import { Sight } from '#map/world/Sight';
import { WorldMeadow } from '#map/world/WorldMeadow';
import { WorldScenery } from '#map/world/WorldScenery';
import { ArrowType, MapObjType, MarchType, type WorldMapData } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { CMapIndex, TMapLayerType } from '#types/map';
import { cityTables } from '../content/city/tables';
import { worldMap } from '../content/world/map';
import { worldTables } from '../content/world/tables';
import { renderer } from '../src/engine/stage/renderer';
import { bareRenderer } from './bareLibrary';
import { build, picturesOf, rounds, wait } from './beside';
import { kept } from './kept';
import { average, garbage } from './measure';
import { loadIndex, settled, startOurs } from './ourStage';
import type { BenchRow } from './row';

const MIDDLE = { x: 120, y: 240 };
const OBJECTS = 500;
const NEAR = 300;
const MARCHES = 60;
/** Frames of dragging after which the browser has compiled both for good. */
const UNTIL_COMPILED = 1500;
/** Frames of an hour's dragging, at one look a second at other places. */
const HOUR = 3600;
/** Ours also moves the marches, writes the names and brings what comes into sight. Without a layer of its own for the map it's 1.8. */
const DRAGGING_LIMIT = 1.3;

/** The first 300 stand on the screen, closer together than they ever do; the others around. */
function objects(seed = 0): WorldMapData[] {
  return Array.from({ length: OBJECTS }, (_, i) => {
    const wide = i < NEAR ? 8 : 30;
    const Pos = { X: MIDDLE.x - (wide >> 1) + (i % wide), Y: MIDDLE.y - 20 + Math.floor(i / wide) };
    const kind = (i + seed) % 3;
    const Type = [MapObjType.Monster, MapObjType.Resource, MapObjType.Player][kind] ?? MapObjType.Monster;
    const rows = kind === 0 ? worldTables.WorldMapMonster : worldTables.WorldMapResource;
    const CId = kind === 2 ? 0 : (rows[i % rows.length]?.Id ?? 1);
    return {
      Id: `o${i}`,
      Type,
      CId,
      Pos,
      UId: kind === 2 ? 1000 + i : 0,
      Name: `Ruler ${i}`,
      MLv: 1 + (i % 8),
    };
  });
}

function logIn(): void {
  useTables({
    ...cityTables,
    ...worldTables,
    MapRes: [...cityTables.MapRes, ...worldTables.MapRes],
  } as never);
  csvMgr.txt.worldmapclient_json = JSON.stringify(worldMap);
  takeLogin(sampleUser({ Chapter: {}, Hospital: { STime: 0 } }));
  App.P.initBaseData();
  const map = CMapData.it();
  map.currentMap = CMapIndex.WORLD_MAP;
  map.checkMapData(CMapIndex.WORLD_MAP);
  map.replaceWorldObjects({ ...MIDDLE, objects: objects(), buildings: [] });
  const now = Math.floor(Date.now() / 1000);
  map.syncWorldMarchList(
    Array.from({ length: MARCHES }, (_, i) => ({
      A: `m${i}`,
      B: MarchType.Monster,
      C: ArrowType.Go,
      F: now - 60,
      G: now + 6000,
      H: 6060,
      L: 1000 + i,
      D: { X: MIDDLE.x - 3 + (i % 6), Y: MIDDLE.y - 10 + (i % 20) },
      E: { X: MIDDLE.x + 3 - (i % 5), Y: MIDDLE.y + 12 - (i % 17) },
    })),
  );
}

class World {
  readonly camera = new MapCamera(0.8, 1.5);
  readonly map = new BaseSpriteLayer('map');
  private readonly sight = new Sight();
  private readonly grounds = [new WorldMeadow(), new WorldScenery(TMapLayerType.FLOOR_TOP)];
  private readonly plates = new BaseSpriteLayer('plates');
  readonly objects = new GMapSubWorldObjectLayer(this.sight, this.plates);
  private readonly marches = new GMapSubMarchLayer(this.sight);

  constructor() {
    this.map.isLayer = true;
    for (const layer of [...this.grounds, this.objects, this.marches.ways, this.plates, this.marches])
      this.map.addChild(layer);
    const { mapRow, mapCol, tileWidth, tileHeight } = mapFiles.land;
    this.camera.setStage(750, 1334);
    this.camera.setMap((mapRow - 1) * tileWidth, ((mapCol - 1) * tileHeight) / 2);
    this.home();
    this.marches.listen();
    stage.addChild(this.map);
  }

  home(): void {
    this.camera.lookAt(MIDDLE.x * mapFiles.land.tileWidth, (MIDDLE.y * mapFiles.land.tileHeight) / 2);
  }

  show(time = 0): void {
    const { camera, map, sight } = this;
    map.x = camera.stageWidth / 2 - camera.x * camera.scale;
    map.y = camera.stageHeight / 2 - camera.y * camera.scale;
    if (sight.follow(camera)) {
      for (const ground of this.grounds) ground.look(sight);
      this.objects.moveOn();
      this.marches.look();
    }
    this.marches.follow(time);
  }
}

async function measure(): Promise<BenchRow[]> {
  const world = new World();
  await settled(world);
  const near = picturesOf(world.map, world.map);
  const bareLibrary = await bareRenderer();
  const screen = new PixiContainer();
  const root = screen.addChild(build(near));
  root.position.set(world.map.x, world.map.y);
  let step = 0;
  let worst = 0;
  const script = (): void => {
    world.camera.pan(step++ % 80 < 40 ? 14 : -14, 6 * Math.sin(step));
    world.show(step * 16);
  };
  const drag = (): void => {
    worst = Math.max(worst, average(script, 1));
    stepFrame();
  };
  const dragBare = (): void => {
    root.x += step++ % 80 < 40 ? 14 : -14;
    bareLibrary.render(screen);
  };
  /** Ours and the bare library's, a frame of each in turn. */
  const inTurn = (frames: number): [number, number] => {
    let [ours, bare] = [0, 0];
    for (let i = 0; i < frames; i++) {
      ours += average(drag, 1) / frames;
      wait(renderer().gl);
      bare += average(dragBare, 1) / frames;
      wait(bareLibrary.gl);
    }
    return [ours, bare];
  };
  inTurn(UNTIL_COMPILED);
  worst = 0;
  const dragging = rounds(() => inTurn(40));
  const slowest = worst;
  const thrownAway = await garbage(script);
  const list = rounds(() => {
    const records = objects(++step);
    const time = average(() => {
      CMapData.it().replaceWorldObjects({ ...MIDDLE, objects: records, buildings: [] });
      world.objects.look();
    }, 1);
    stepFrame();
    return [time, 0];
  }).ours;

  const { tileWidth, tileHeight } = mapFiles.land;
  const wander = (seconds: number): void => {
    for (let i = 0; i < seconds; i++) {
      world.camera.lookAt((20 + ((i * 37) % 200)) * tileWidth, ((40 + ((i * 53) % 400)) * tileHeight) / 2);
      world.show(i * 1000);
      if (i % 60 === 0) stepFrame();
    }
    world.home();
  };
  // Each kind of picture has been seen once.
  wander(HOUR);
  await settled(world);
  const before = await kept();
  wander(HOUR);
  await settled(world);
  const after = await kept();
  bareLibrary.destroy();
  return [
    {
      label: `dragged, one frame with ${NEAR} objects, ${MARCHES} marches (${near.length} pictures)`,
      ...dragging,
      limit: DRAGGING_LIMIT,
    },
    { label: 'script of the slowest such frame', ours: slowest, limit: 8 },
    { label: 'thrown away by each', ours: thrownAway, unit: 'bytes', limit: 4000 },
    { label: `a list of ${OBJECTS} objects is taken in and shown`, ours: list, limit: 8 },
    {
      label: 'kept after an hour of dragging',
      ours: (after.bytes - before.bytes) / 1024,
      unit: 'kB',
      limit: 1000,
    },
    { label: 'pictures kept after it', ours: after.pictures - before.pictures, unit: 'pictures', limit: 0 },
  ];
}

export default {
  async run(): Promise<BenchRow[]> {
    await startOurs();
    await loadIndex();
    logIn();
    return measure();
  },
};
