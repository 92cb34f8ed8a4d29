// What tests ask of the running game. It stands in the page that tests get, and in no other.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { classOf } from '#core/registry';
import { SceneManager } from '#core/scenes/SceneManager';
import { csvMgr } from '#core/tables/csvMgr';

const inGame = { App, CGame, ChannelMgr, SceneManager, classOf, csvMgr };
export type InGame = typeof inGame;

Object.assign(globalThis, { inGame });
