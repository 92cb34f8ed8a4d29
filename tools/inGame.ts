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
import { type DisplayObject, stepFrame } from '#engine/index';
import type { LoginMgr } from '#login/LoginMgr';
import { CMapManage } from '#map/CMapManage';
import type { CityMapMain } from '#map/city/CityMapMain';
import { CMapData } from '#map/data/CMapData';
import { sampleOf } from './shots/samples';
import * as ruler from './walk/ruler';

const login = (): LoginMgr => (classOf('LoginMgr') as unknown as typeof LoginMgr).it();

/** The view of the player's city, while he's there. */
const city = () => CMapManage.it().cityMap as CityMapMain;

function isIn(part: DisplayObject | null, whole: DisplayObject | null): boolean {
  for (let at = part; at; at = at.parent) if (at === whole) return true;
  return false;
}

/** What takes taps in an object's place, if something does, such as "btnOk of TipPanel". */
function coverOf(object: DisplayObject, x: number, y: number): string | null {
  const hit = CGame.stageMain.hitTest(x, y);
  if (isIn(hit, object) || isIn(object, hit)) return null;
  const cover: string[] = [];
  for (let at = hit; at; at = at.parent) if (at.name) cover.push(at.name);
  return cover.join(' of ') || 'nothing';
}

/** Nobody is there to call the server again. */
function hangUp(): void {
  Net.getConnection().closeSocket(false);
  journey.go(Step.Resting);
}

/** Time jumps, but not while the player waits for a server: the game would soon believe that no answer comes. */
function hurry(ms: number): boolean {
  const mayJump = !journey.isUnderWay || journey.step === Step.Pauses;
  if (mayJump) stepFrame(ms);
  return mayJump;
}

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
  coverOf,
  csvMgr,
  hangUp,
  hurry,
  journey,
  login,
  questions,
  ruler,
  sampleOf,
  stepFrame,
};
export type InGame = typeof inGame;

Object.assign(globalThis, { inGame });
