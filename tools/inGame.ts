// What tests ask of the running game. It stands in the page that tests get, and in no other.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { GameConfig } from '#core/config/GameConfig';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { questions } from '#core/net/questions';
import { classOf } from '#core/registry';
import { MaskLoading } from '#core/scenes/MaskLoading';
import { SceneManager } from '#core/scenes/SceneManager';
import { journey, Step } from '#core/start/journey';
import { csvMgr } from '#core/tables/csvMgr';
import { stepFrame } from '#engine/index';
import type { LoginMgr } from '#login/LoginMgr';
import { CMapManage } from '#map/CMapManage';
import type { CityMapMain } from '#map/city/CityMapMain';
import { CMapData } from '#map/data/CMapData';
import { deafParts } from './deafParts';
import { isServerLate } from './lateServer';
import { type Looks, lookFor, type Pace } from './looks';
import { middleOf, onPage, placeOf, placeOfText, placeOnMap, textsOf } from './places';
import { sampleOf } from './shots/samples';
import { openedWith, vainOpenings } from './vainOpenings';
import * as ruler from './walk/ruler';

const login = (): LoginMgr => (classOf('LoginMgr') as unknown as typeof LoginMgr).it();

/** The view of the player's city, while he's there. */
const city = () => CMapManage.it().cityMap as CityMapMain;

/** Nobody is there to call the server again. */
function hangUp(): void {
  Net.getConnection().closeSocket(false);
  journey.go(Step.Resting);
}

/**
 * The next frame, as if `ms` had passed; but while a server is asked, no time jumps: the game would soon believe that no
 * answer comes.
 */
function hurry(ms: number): void {
  const isOnTheWay = journey.isUnderWay && journey.step !== Step.Pauses;
  stepFrame(isOnTheWay || !questions.areAnswered || isServerLate() ? 0 : ms);
}

/** ms between two looks, and how much of the game's time goes by meanwhile where nobody watches. */
const [PAUSE, STEP] = [20, 100];

/** After so many looks a player doesn't wait any longer for what his last tap has brought. */
const LOOKS = 50;

/** One of many looks at a page that nobody watches. */
const goOn = (): void => hurry(STEP);

const wait = (ms: number) => new Promise<void>((passed) => void setTimeout(passed, ms));
const nextFrame = () => new Promise<void>((drawn) => void requestAnimationFrame(() => drawn()));

const WATCHED: Pace = { pause: () => wait(PAUSE), frame: nextFrame };
const UNWATCHED: Pace = {
  async pause() {
    await wait(PAUSE);
    goOn();
  },
  async frame() {
    // Who taps next has seen what came of his last tap, unless the line is bad.
    for (let looks = 0; questions.isPlayerWaiting && looks < LOOKS; looks++) await UNWATCHED.pause();
    goOn();
  },
};

/** Looks until something is there, for a while. `watched`: the game takes its time. */
const seek = <T>(look: () => T | null | false | undefined, watched: boolean, rests = 0): Promise<Looks<T>> =>
  lookFor(look, watched ? WATCHED : UNWATCHED, rests);

const inGame = {
  App,
  CGame,
  CMapData,
  ChannelMgr,
  GameConfig,
  MaskLoading,
  Net,
  SceneManager,
  city,
  classOf,
  csvMgr,
  deafParts,
  goOn,
  hangUp,
  hurry,
  journey,
  login,
  middleOf,
  moment: (): Promise<void> => UNWATCHED.pause(),
  onPage,
  openedWith,
  placeOf,
  placeOfText,
  placeOnMap,
  questions,
  ruler,
  sampleOf,
  seek,
  stepFrame,
  textsOf,
  vainOpenings,
};
export type InGame = typeof inGame;

Object.assign(globalThis, { inGame });
