// What tests ask of the running game. It stands in the page that tests get, and in no other.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { classOf } from '#core/registry';
import { MaskLoading } from '#core/scenes/MaskLoading';
import { SceneManager } from '#core/scenes/SceneManager';
import { journey } from '#core/start/journey';
import { csvMgr } from '#core/tables/csvMgr';
import { stepFrame } from '#engine/index';
import type { LoginMgr } from '#login/LoginMgr';
import { CMapManage } from '#map/CMapManage';
import type { CityMapMain } from '#map/city/CityMapMain';
import { CMapData } from '#map/data/CMapData';
import { sampleOf } from './shots/samples';
import * as ruler from './walk/ruler';

const login = (): LoginMgr => (classOf('LoginMgr') as unknown as typeof LoginMgr).it();

/** The view of the player's city, while he's there. */
const city = () => CMapManage.it().cityMap as CityMapMain;

const inGame = {
  App,
  CGame,
  CMapData,
  ChannelMgr,
  MaskLoading,
  Net,
  SceneManager,
  city,
  classOf,
  csvMgr,
  journey,
  login,
  ruler,
  sampleOf,
  stepFrame,
};
export type InGame = typeof inGame;

Object.assign(globalThis, { inGame });
