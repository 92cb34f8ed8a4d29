/*
 * Runs Connection against FarEnd, which replaces WebSocket and plays the server. A test opens,
 * drops or speaks through `FarEnd.latest`, the line that was dialled last, and notes in `seen`
 * which callbacks ran. Dialling, handling messages and reacting to a close all wait for a frame,
 * so `stepFrame` has to come between a cause and its check.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { stepFrame, stopClock } from '#engine/index';
import { CGame } from '../hub/CGame';
import { Connection } from './Connection';
import { FarEnd } from './testing';

const seen: string[] = [];
let connection: Connection;

/**
 * `connect` just schedules the dial, so a frame has to pass before `FarEnd.latest` is the new
 * line.
 */
function dial(): FarEnd {
  connection.connect('game.example', 10410);
  stepFrame();
  FarEnd.latest.open();
  return FarEnd.latest;
}

beforeAll(() => {
  stopClock();
  vi.stubGlobal('WebSocket', FarEnd);
});
afterAll(() => vi.unstubAllGlobals());

beforeEach(() => {
  seen.length = 0;
  connection = new Connection();
});

test('an address with a scheme takes the port as its path', () => {
  dial();
  expect(FarEnd.latest.url).toBe('ws://game.example:10410');
  // A connection that is open would keep its line and not dial the second address.
  connection = new Connection();
  connection.connect('wss://gate.example', 10410);
  stepFrame();
  expect(FarEnd.latest.url).toBe('wss://gate.example/10410');
});

test('messages travel in both directions; a damaged one costs no other', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const far = dial();
  const got: unknown[] = [];
  // The handler has to be there before the message arrives, as the queue decides on arrival
  // whether anyone hears it. The array serves as owner, too.
  CGame.msg.on('S2C_OpenDay', (message) => got.push(message), got);
  connection.sendMsg('C2S_OpenDay', {});
  expect(far.received).toEqual(['{"C2S_OpenDay":{}}']);
  far.onmessage({ data: new Uint8Array([1, 2, 3]).buffer });
  far.say('S2C_OpenDay', { Day: 3 });
  stepFrame();
  expect(got).toEqual([{ Day: 3 }]);
  CGame.msg.offAll(got);
});

test('a quiet close tells only who asked for it; the next dial waits for it', () => {
  const far = dial();
  connection.closeSocket(false, () => seen.push('closed'));
  connection.connect('next.example', 1, () => seen.push('open'));
  stepFrame();
  expect(FarEnd.latest).toBe(far);
  far.drop();
  // The first frame handles the close, which schedules the waiting dial; the second lets that dial
  // go out.
  stepFrame();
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
  // A line dialled ahead isn't the connection's own until `connect` takes it, even if it's open.
  expect(connection.getIsConnect()).toBe(false);
  connection.connect('game.example', 1, opened);
  stepFrame();
  expect([seen, FarEnd.latest]).toEqual([['open'], early]);

  connection = new Connection();
  connection.prepare('game.example', 1);
  const late = FarEnd.latest;
  connection.connect('game.example', 1, opened);
  stepFrame();
  // This line is taken over before it opens, so the callback comes from its open event and not
  // from the takeover.
  late.open();
  expect([seen.length, FarEnd.latest]).toEqual([2, late]);

  connection = new Connection();
  connection.prepare('game.example', 1);
  // A spare line that closes is forgotten, so `connect` has to dial a new one.
  FarEnd.latest.drop();
  connection.connect('game.example', 1, opened);
  stepFrame();
  FarEnd.latest.open();
  expect(seen).toEqual(['open', 'open', 'open']);
});
