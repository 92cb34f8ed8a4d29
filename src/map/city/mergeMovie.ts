// Shows how units became one of the next level. The model has the result already: what is played here only catches up.
import { Ease, Tween } from '#engine/index';
import type { GameReplies, Received } from '#protocol/index';
import { cityUnits } from '../data/cityUnits';
import { mapFiles } from '../data/mapFiles';
import type { Tile } from '../data/TMapSpace';
import type { GMapSubCityObjectCell } from '../layers/GMapSubCityObjectCell';
import type { CityScene } from './CityScene';

const SWING_MS = 200;
const PAUSE_MS = 50;
const GATHER_MS = 150;
/** What the merge brought besides pops out of it. */
const POP = { aside: 35, high: 100, low: 50, wait: 100, ms: 200, home: 300 };

export function playMerge(scene: CityScene, reply: Received<GameReplies['S2C_MCMerge']>): void {
  const { board, menus } = scene;
  const { Objs = [], Dels = [], Adds = [] } = reply;
  const results = Objs.map(({ Id = '' }) => Id);
  const place = Objs.map(({ Pos }) => Pos).find((at) => at && (at.X !== 0 || at.Y !== 0));
  if (!place) {
    board.catchUp();
    return;
  }
  const goal: Tile = mapFiles.getMapCellPosXY(place.X, place.Y);
  for (const id of [...results, ...Dels]) menus.removeUnit(id);
  const cells = results.flatMap((id) => board.cellOf(id) ?? []);
  // Whoever is used up is no unit any longer, just a picture on its way.
  const used = Dels.flatMap((id) => board.release(id) ?? []);
  const finish = (): void => {
    for (const cell of used) board.drop(cell);
    for (const [i, id] of results.entries()) settle(scene, id, i === 0, Adds.length > 0, goal);
    for (const { Id = '' } of Adds) pop(scene, Id, goal);
    menus.look();
  };
  const all = [...cells, ...used];
  if (results.length + Dels.length === 2) swing(all, goal, finish);
  else gather(all, goal, finish);
}

/** The two part once more and clap together. */
function swing(pair: readonly GMapSubCityObjectCell[], [x, y]: Tile, done: () => void): void {
  const half = mapFiles.getTileWidth() / 2;
  for (const [i, cell] of pair.entries()) {
    cell.x = x;
    cell.y = y;
    const tween = Tween.get(cell, { override: true })
      .to({ x: x + (i === 0 ? -half : half) }, SWING_MS, Ease.circIn)
      .wait(PAUSE_MS)
      .to({ x }, SWING_MS, Ease.circIn);
    if (i === 0) tween.call(done);
  }
  if (pair.length === 0) done();
}

function gather(group: readonly GMapSubCityObjectCell[], [x, y]: Tile, done: () => void): void {
  for (const [i, cell] of group.entries()) {
    const tween = Tween.get(cell, { override: true }).to({ x, y }, GATHER_MS);
    if (i === 0) tween.wait(PAUSE_MS).call(done);
  }
  if (group.length === 0) done();
}

/** From the middle of the merge to its own tile. */
function settle(
  { board, menus }: CityScene,
  id: string,
  isFirst: boolean,
  bringsMore: boolean,
  [x, y]: Tile,
) {
  const unit = cityUnits.getCityUnitByID(id);
  if (!unit) return;
  const cell = board.showUnit(unit);
  const home = { x: cell.x, y: cell.y };
  if (home.x !== x || home.y !== y) {
    cell.x = x;
    cell.y = y;
    Tween.get(cell, { override: true }).to(home, GATHER_MS).call(board.disorder, board);
  }
  if (isFirst) cell.playGroupEffect(0, bringsMore);
  menus.showUnit(unit);
}

function pop({ board }: CityScene, id: string, [x, y]: Tile): void {
  const unit = cityUnits.getCityUnitByID(id);
  if (!unit) return;
  const cell = board.showUnit(unit);
  const home = { x: cell.x, y: cell.y };
  cell.x = x + POP.aside;
  cell.y = y;
  cell.alpha = 0;
  Tween.get(cell, { override: true })
    .wait(POP.wait)
    .to({ y: y - POP.high, alpha: 1 }, POP.ms)
    .to({ y: y - POP.low }, POP.ms)
    .to(home, POP.home)
    .call(board.disorder, board);
}
