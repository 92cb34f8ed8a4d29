// What many marching armies cost the main thread.
import { CArrow } from '#core/movie/CArrow';
import { CMovie2D } from '#core/movie/CMovie2D';
import { resources, stage, stepFrame } from '#engine/index';
import { CMovieActionType, CMovieUnitType } from '#types/guide';
import { renderer } from '../src/engine/stage/renderer';
import { average, garbage, median, ROUNDS } from './measure';
import { loadIndex, startOurs } from './ourStage';
import type { BenchRow } from './row';

const MOVIES = 200;
const FRAMES = 30;

const SHEETS = [101, 201, 301].map((army) => `Army_${army}_run_json`);

async function load(): Promise<void> {
  await loadIndex();
  resources.createGroup('armies', SHEETS);
  await new Promise((done) => resources.loadGroup('armies', done));
}

function march(): CMovie2D[] {
  return Array.from({ length: MOVIES }, (_, i) => {
    const movie = new CMovie2D();
    movie.initObject();
    stage.addChild(movie);
    movie.setData(CMovieUnitType.ARMY, 101 + (i % 3) * 100);
    movie.setSpeed(3);
    movie.playMovie(CMovieActionType.RUN, CArrow.TOP_LEFT + (i % 8));
    return movie;
  });
}

export default {
  async run(): Promise<BenchRow[]> {
    await startOurs();
    await load();
    const movies = march();
    let frame = 0;
    const draw = (): void => {
      frame++;
      movies.forEach((movie, i) => {
        movie.x = (i * 37 + frame) % 750;
        movie.y = (i * 71 + frame) % 1334;
      });
      stepFrame(33);
    };
    draw();
    if (movies.some((movie) => movie.objWidth === 0)) throw new Error('Nothing is shown.');
    const { gl } = renderer();
    const frameTime = (): number => {
      let sum = 0;
      for (let i = 0; i < FRAMES; i++) {
        sum += average(draw, 1);
        // Waits for the graphics card, which isn't counted.
        gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
      }
      return sum / FRAMES;
    };
    const ours = median(Array.from({ length: ROUNDS }, frameTime));
    return [
      { label: `${MOVIES} marching armies, one frame`, ours, limit: 2 },
      { label: 'thrown away by each such frame', ours: await garbage(draw), unit: 'bytes' },
    ];
  },
};
