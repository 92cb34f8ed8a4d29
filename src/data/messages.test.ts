// What each message of the servers changes in the stores, and who hears of it: once, after the change. Features say what
// theirs do in `<feature>/testedMessages.ts`.
import { beforeEach, expect, test, vi } from 'vitest';
import './index';
import '#map/messages/MapMgr';
import '#ui/utils/UIUtils';
import { CGame } from '#core/hub/CGame';
import { MessageCenter } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { stepFrame } from '#engine/index';
import { sampleUser } from '#protocol/samples/user';
import type { GameEvent } from '#types/events';
import { asItComes } from '../../server/asItComes';
import { takeLogin } from './player/newRecord';
import { resetStores } from './stores';
import { forgetTables } from './testing';
import type { TestedMessages } from './testingMessages';
import { useWindows } from './testingWindows';

const windows = useWindows();
/**
 * Loaded eagerly because test.each needs the complete lists while the tests are being declared,
 * before any hook runs.
 */
const features = Object.values(import.meta.glob<TestedMessages>('./*/testedMessages.ts', { eager: true }));

// The order matters. Tables and stores are emptied before the login fills them, old mocks are
// restored before new ones are set, and sending is silenced before the login can cause requests. A
// feature's prepare comes last, so it can build on the logged-in player.
beforeEach(() => {
  forgetTables();
  resetStores();
  vi.restoreAllMocks();
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  Net.registerMsg();
  takeLogin(sampleUser({ UserID: 7, GangName: 'Jade Gate', GangId: 20_000 }));
  for (const { prepare } of features) prepare?.();
});

test.each(features.flatMap(({ changes = [] }) => changes))('%s', (name, message, ask, answer, events) => {
  const raised: [GameEvent, unknown][] = [];
  // The answer is taken at the moment of each event, so an event raised before the store has
  // changed records the old answer and fails the last check.
  vi.spyOn(CGame, 'dispatchEvent').mockImplementation((...[id]) => void raised.push([id, ask()]));
  MessageCenter.it().dispatch(name, asItComes(name, message));
  stepFrame();
  expect(ask()).toEqual(answer);
  // Compares the whole list, so a second event, a missing one or another order fails too.
  expect(raised).toEqual(events.map((id) => [id, answer]));
});

test.each(features.flatMap(({ rewards = [] }) => rewards))(
  '%s shows what the player got, once; a refusal shows nothing',
  (name) => {
    const got = [[110013, 2]];
    // Replies name their rewards differently, so the same pair goes under each name and the
    // handler picks its own.
    const rewards = { Award: got, Items: got, Item: got, Reward: got, Rewards: got };
    // The refusal goes first: had it shown anything, the list would not be empty then.
    for (const Ret of [0, 1]) {
      MessageCenter.it().dispatch(name, { Ret, ...rewards, Task: { Id: 1 } });
      stepFrame();
      expect(windows.awards).toEqual(Ret ? [got] : []);
    }
  },
);

test.each(features.flatMap(({ covers = [] }) => covers))('a refused %s gives the screen back', (name) => {
  for (const Ret of [0, 2]) {
    // Covered anew for each result, so the second refusal also has something to lift.
    CGame.ui.showDelayPanel();
    MessageCenter.it().dispatch(name, { Ret });
    stepFrame();
    expect(windows.isCovered).toBe(false);
  }
});
