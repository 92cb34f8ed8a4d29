/*
 * Checks how CArrow turns angles and points into directions, and how CMovie2D picks, loads, plays
 * and releases the frames of a unit. The clock is stopped, so time passes just through `steps`.
 * Loads are held back in `loads` until a test finishes them, which lets it play a movie before its
 * sheet is there or let sheets arrive in the wrong order. What `resources.get` is asked for lands
 * in `shown`, so the tests read the sequence of pictures from there.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { RenderTexture, resources, stage, stepFrame, stopClock } from '#engine/index';
import { CMovieActionType, CMovieUnitType } from '#types/guide';
import { LoadAsync } from '../resources/LoadAsync';
import { CArrow } from './CArrow';
import { CMovie2D } from './CMovie2D';

const { RUN, STAND } = { RUN: CMovieActionType.RUN, STAND: CMovieActionType.STAND };
const RUN_SHEET = 'Army_7_run_json';
const textures = new Map<string, RenderTexture>();
const loads: (() => void)[] = [];
/**
 * Empties the list before it calls anything, so a load that a callback starts waits for the next
 * call.
 */
const finishLoads = (): void => {
  for (const finish of loads.splice(0)) finish();
};

let movie: CMovie2D;
/** Names of the frames in the order in which they were shown. */
let shown: string[];

beforeAll(() => {
  stopClock();
  const sheet = (name: string, ...frames: string[]) =>
    ({ name, type: 'sheet', url: '', subkeys: frames.join() }) as const;
  // Number 303 is missing on purpose, and the effect has just its numbers 1 and 12. Effect names
  // are the part `Effect_3001_10` plus a number without padding, so they end in 101 and 1012.
  resources.addIndex(
    {
      groups: [],
      resources: [
        sheet(RUN_SHEET, 'Army_7_run_301', 'Army_7_run_302', 'Army_7_run_304', 'Army_7_run_101'),
        sheet('Army_7_stand_json', 'Army_7_stand_301'),
        sheet('Skin_5_run_7_json', 'Skin_5_run_701'),
        sheet('Effect_3001_json', 'Effect_3001_101', 'Effect_3001_1012'),
      ],
    },
    '',
  );
});

beforeEach(() => {
  shown = [];
  vi.spyOn(resources, 'load').mockImplementation((key, done, owner) => {
    loads.push(() => done?.call(owner, null, key));
  });
  vi.spyOn(resources, 'get').mockImplementation((key) => {
    // Three characters tell the frames of one sheet apart: `Army_7_run_301` is noted as 301 and
    // `Effect_3001_1012` as 012.
    shown.push(key.slice(-3));
    if (!textures.has(key)) textures.set(key, new RenderTexture(40, 60));
    return textures.get(key) as never;
  });
  movie = new CMovie2D();
  movie.initObject();
  stage.addChild(movie);
  movie.x = 100;
  movie.setData(CMovieUnitType.ARMY, 7);
});

afterEach(() => {
  // LoadAsync counts users across tests, so each movie has to let go of its sheets before the next
  // test counts them.
  movie.onDestroy();
  vi.restoreAllMocks();
  loads.length = 0;
});

const steps = (count: number): void => {
  for (let i = 0; i < count; i++) stepFrame(33);
};

test('directions of angles and of two points', () => {
  const { TOP, TOP_RIGHT, RIGHT, BOTTOM, TOP_LEFT, BOTTOM_LEFT, BOTTOM_RIGHT } = CArrow;
  // A direction covers 45 degrees around its middle and includes its lower edge: 22.5 is already
  // TOP_RIGHT and 337.5 already TOP. Angles beyond a full turn wrap, so 382.5 counts as 22.5.
  expect([-10, 22.5, 337.5, 382.5].map(CArrow.getArrow)).toEqual([TOP, TOP_RIGHT, TOP, TOP_RIGHT]);
  expect(CArrow.getArrowByPos(0, 0, 10, 0)).toBe(RIGHT);
  // y grows downwards, so a larger y means BOTTOM.
  expect(CArrow.getArrowByPos(0, 0, 0, 10)).toBe(BOTTOM);
  expect(CArrow.getArrowByPos(0, 0, 10, -10)).toBe(TOP_RIGHT);
  expect([0, 90, 180, 270, 337.4].map(CArrow.getFourArrow)).toEqual([
    TOP_RIGHT,
    TOP_LEFT,
    BOTTOM_LEFT,
    BOTTOM_RIGHT,
    BOTTOM_RIGHT,
  ]);
  expect([30, 100, 0].map(CArrow.getMovieRotation)).toEqual([-26.25, 10, -360]);
});

test('frames play in order whatever numbers are missing, and each pass tells its end', () => {
  const ended = vi.fn();
  const onSecond = vi.fn();
  movie.setCompleteFunc(ended, {}, ['march']);
  movie.setEvent(RUN, 2, onSecond, {});
  movie.setSpeed(1);
  movie.playMovie(RUN, CArrow.RIGHT);
  steps(3);
  expect(shown).toEqual([]);
  finishLoads();
  steps(6);
  // One picture comes as soon as the load ends and one with each of the six steps: two full passes
  // and the start of a third.
  expect(shown).toEqual(['301', '302', '304', '301', '302', '304', '301']);
  // The movie itself follows the arguments that were given to `setCompleteFunc`.
  expect(ended.mock.calls).toEqual([
    ['march', movie],
    ['march', movie],
  ]);
  expect(onSecond.mock.calls).toEqual([[movie], [movie]]);
});

test('five drawn directions serve eight, skins have eight of their own', () => {
  const frameOf = (direction: number): [string | undefined, number] => {
    movie.playMovie(RUN, direction);
    finishLoads();
    const picture = movie.getChildAt(0);
    return [shown.pop(), picture?.scaleX ?? 0];
  };
  expect(frameOf(CArrow.RIGHT)).toEqual(['301', 1]);
  // LEFT is direction 7 of eight, which becomes 10 - 7 = 3, the number of RIGHT, and the picture
  // is mirrored.
  expect(frameOf(CArrow.LEFT)).toEqual(['301', -1]);
  expect(frameOf(CArrow.BOTTOM)).toEqual(['101', 1]);
  movie.setData(CMovieUnitType.SKIN, 5);
  expect(frameOf(CArrow.LEFT)).toEqual(['701', 1]);
});

test('a movie that plays once clears its picture and ends once; without frames it ends at once', () => {
  const ended = vi.fn();
  movie.setCompleteFunc(ended, {});
  movie.playEffect(3001, false);
  finishLoads();
  expect(movie.objWidth).toBe(40);
  steps(10);
  expect(movie.objWidth).toBe(0);
  expect(shown).toEqual(['101', '012']);
  expect(ended).toHaveBeenCalledTimes(1);
  // The index has no frames for this action, so the end is told without any load or step.
  movie.playMovie('dance', CArrow.RIGHT);
  expect(ended).toHaveBeenCalledTimes(2);
});

test('a load that ends late disturbs neither the next action nor the next user of the movie', () => {
  movie.playMovie(RUN, CArrow.RIGHT);
  movie.playMovie(STAND, CArrow.RIGHT);
  const [run, stand] = loads.splice(0);
  // The later request ends first. Both actions start with a frame that ends in 301, so the length
  // of `shown` is what proves that the late run sheet added nothing.
  stand?.();
  run?.();
  expect(shown).toEqual(['301']);
  movie.playMovie(RUN, CArrow.RIGHT);
  movie.initObject();
  finishLoads();
  steps(3);
  expect(shown).toEqual(['301']);
});

test('out of sight frames go on without pictures; hidden or paused they wait', () => {
  movie.playMovie(RUN, CArrow.RIGHT);
  finishLoads();
  // Frame 302 falls due out of sight and is never fetched, but it still takes its turn: the next
  // picture is 304.
  movie.x = -1000;
  steps(1);
  movie.x = 0;
  steps(1);
  movie.visible = false;
  steps(5);
  movie.visible = true;
  movie.pause();
  steps(5);
  movie.continuePlay();
  steps(1);
  expect(shown).toEqual(['301', '304', '301']);
});

test('a movie keeps each of its sheets once, and lets go of them with its unit', () => {
  const users = (): number | null => LoadAsync.it().getResReference(RUN_SHEET);
  for (let i = 0; i < 3; i++) movie.playMovie(RUN, CArrow.RIGHT);
  // No load is finished in this test, so a sheet counts as used from the moment it's asked for,
  // and asking three times counts once.
  expect(users()).toBe(1);
  const other = new CMovie2D();
  other.initObject();
  other.setData(CMovieUnitType.ARMY, 7);
  other.playMovie(RUN, CArrow.LEFT);
  expect(users()).toBe(2);
  other.onDestroy();
  movie.setData(CMovieUnitType.SKIN, 5);
  expect(users()).toBe(0);
});
