import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { stepFrame, stopClock } from '#engine/index';
import { S2C_Close } from '#protocol/index';
import { SceneConsts } from '#types/screens';
import { GameConfig } from '../config/GameConfig';
import { CGame } from '../hub/CGame';
import { register } from '../registry';
import { BaseScene } from '../scenes/BaseScene';
import { SceneManager } from '../scenes/SceneManager';
import { lineWatcher } from '../start/lineWatcher';
import { Connection } from './Connection';
import { FarEnd } from './testing';

const LOST = 'lost';
const NO_NETWORK = 'no network';

/** What the player and the login see of the connection. */
const seen: string[] = [];
let connection: Connection;

function newConnection(): Connection {
  const line = new Connection();
  line.watch(lineWatcher);
  return line;
}

/** A service that only remembers how it was called. */
function standIn(name: string, methods: Record<string, (...args: never[]) => unknown>): void {
  register(
    name,
    class {
      static it(): object {
        return methods;
      }
    },
  );
}

class EmptyScene extends BaseScene {
  override onEnter(): void {}
  override onExit(): void {}
}

function enter(scene: SceneConsts): void {
  SceneManager.it().register(scene, new EmptyScene());
  SceneManager.it().runScene(scene, false, false);
}

function dial(): FarEnd {
  connection.connect('game.example', 10410);
  stepFrame();
  FarEnd.latest.open();
  return FarEnd.latest;
}

beforeAll(() => {
  stopClock();
  vi.stubGlobal('WebSocket', FarEnd);
  GameConfig.config = { errorCode: { 0: { 10019: LOST, 10022: NO_NETWORK } } };
  standIn('CommonTip', { showNetErrorTip: (text: string) => seen.push(text) });
  standIn('LoginMgr', { autoConnect: () => seen.push('reconnects'), getLoginIpPort: () => [] });
  standIn('UIManage', { showDelayPanel: () => {}, hideAllPanel: () => {} });
});
afterAll(() => vi.unstubAllGlobals());

beforeEach(() => {
  seen.length = 0;
  connection = newConnection();
  enter(SceneConsts.City);
});

test('an address with a scheme takes the port as its path', () => {
  dial();
  expect(FarEnd.latest.url).toBe('ws://game.example:10410');
  connection = newConnection();
  connection.connect('wss://gate.example', 10410);
  stepFrame();
  expect(FarEnd.latest.url).toBe('wss://gate.example/10410');
});

test('messages travel in both directions; a damaged one costs no other', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const far = dial();
  const got: unknown[] = [];
  CGame.msg.on('S2C_OpenDay', (message) => got.push(message), got);
  connection.sendMsg('C2S_OpenDay', {});
  expect(far.received).toEqual(['{"C2S_OpenDay":{}}']);
  far.onmessage({ data: new Uint8Array([1, 2, 3]).buffer });
  far.say('S2C_OpenDay', { Day: 3 });
  stepFrame();
  expect(got).toEqual([{ Day: 3 }]);
  CGame.msg.offAll(got);
});

test('in the city the first loss heals by itself, a second before an opening is told', () => {
  dial().drop();
  expect(seen).toEqual(['reconnects']);
  connection.connect('game.example', 10410);
  stepFrame();
  FarEnd.latest.drop();
  expect(seen).toEqual(['reconnects', LOST]);
  dial().drop();
  expect(seen).toEqual(['reconnects', LOST, 'reconnects']);
});

test.each([
  ['after the server has thrown the player out', SceneConsts.City, S2C_Close.InnerError, [LOST]],
  ['after a farewell without a reason', SceneConsts.City, S2C_Close._0, ['reconnects']],
  ['outside the city', SceneConsts.Login, undefined, [LOST]],
] as const)('a loss %s', (_case, scene, reason, expected) => {
  enter(scene);
  const far = dial();
  if (reason !== undefined) far.say('S2C_Close', { Err: reason });
  far.drop();
  expect(seen).toEqual(expected);
});

test('a quiet close tells only who asked for it; the next dial waits for it', () => {
  const far = dial();
  connection.closeSocket(false, () => seen.push('closed'));
  connection.connect('next.example', 1, () => seen.push('open'));
  stepFrame();
  expect(FarEnd.latest).toBe(far);
  far.drop();
  stepFrame();
  expect(FarEnd.latest.url).toBe('ws://next.example:1');
  FarEnd.latest.open();
  expect(seen).toEqual(['closed', 'open']);
});

test('a line that was dialled ahead is taken over, open or not; one that failed is dialled anew', () => {
  const opened = (): void => void seen.push('open');
  connection.prepare('game.example', 1);
  const early = FarEnd.latest;
  early.open();
  expect(connection.getIsConnect()).toBe(false);
  connection.connect('game.example', 1, opened);
  stepFrame();
  expect([seen, FarEnd.latest]).toEqual([['open'], early]);

  connection = newConnection();
  connection.prepare('game.example', 1);
  const late = FarEnd.latest;
  connection.connect('game.example', 1, opened);
  stepFrame();
  late.open();
  expect([seen.length, FarEnd.latest]).toEqual([2, late]);

  connection = newConnection();
  connection.prepare('game.example', 1);
  FarEnd.latest.drop();
  connection.connect('game.example', 1, opened);
  stepFrame();
  FarEnd.latest.open();
  expect(seen).toEqual(['open', 'open', 'open']);
});
