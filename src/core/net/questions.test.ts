// What is asked once, however fast the player taps and however late the server answers.
import { beforeEach, expect, test, vi } from 'vitest';
import { stepFrame, stopClock } from '#engine/index';
import { CGame } from '../hub/CGame';
import { register } from '../registry';
import { Net } from './Net';
import { type FarEnd, openLine } from './testing';

/**
 * vi.mock is lifted above the imports, so its factory may only use what vi.hoisted has made by
 * then. Infinity means no tap: questions then count as not asked by the player.
 */
const clicked = vi.hoisted(() => ({ ago: Number.POSITIVE_INFINITY }));
vi.mock('#kit/index', async (load) => ({ ...(await load<object>()), sinceClick: () => clicked.ago }));

const sign = { show: vi.fn(), tellNoAnswer: vi.fn() };
register(
  'WaitingSign',
  class {
    static it = () => sign;
  },
);

let far: FarEnd;
const sell = (Id: string, Num = 1): boolean => Net.ask('C2S_BagSellItem', { Id, Num });
const feed = (Type: number): boolean => Net.askAlone('C2S_GodBeastEat', { CId: 1, Type });

/**
 * An answer takes effect only in the next frame, hence the step.
 */
function answer(name: string, Ret = 1): void {
  far.say(name, { Ret });
  stepFrame();
}

// openLine steps frames, so the clock must stop first. Mocks are cleared last, since ending the
// former line updates the sign.
beforeEach(() => {
  stopClock();
  far = openLine();
  clicked.ago = Number.POSITIVE_INFINITY;
  vi.clearAllMocks();
});

test('the same question waits for its answer; others go; each answer frees the oldest of its name', () => {
  expect([sell('1'), sell('1'), sell('2'), sell('1', 5)]).toEqual([true, false, true, true]);
  expect(far.received).toHaveLength(3);
  // The reply's name gives C2S_BagUseItem, for which nothing waits, so sell('1') stays barred.
  answer('S2C_BagUseItem');
  expect(sell('1')).toBe(false);
  answer('S2C_BagSellItem', 2); // a refusal, which nobody handles here
  expect([sell('2'), sell('1')]).toEqual([false, true]);
});

test('a line of who is muted is answered, too, by another name', () => {
  const line = { Type: 1, Msg: 'hello' } as never;
  expect([Net.ask('C2S_Chat', line), Net.ask('C2S_Chat', line)]).toEqual([true, false]);
  // Replacing S2C alone would give C2S_NoChat and leave the line waiting; QUESTIONS maps it to
  // C2S_Chat.
  answer('S2C_NoChat');
  expect(Net.ask('C2S_Chat', line)).toBe(true);
});

test('what costs something is asked alone, whatever its arguments', () => {
  expect([feed(1), feed(2), feed(1), sell('1')]).toEqual([true, false, false, true]);
  answer('S2C_GodBeastEat');
  expect([feed(2), feed(2)]).toEqual([true, false]);
});

test('handlers may ask again at once, but no tap comes between an answer and its handlers', () => {
  const again: boolean[] = [];
  const owner = {};
  // The question ends before its handlers run, so the first sell is asked anew and bars the
  // second.
  CGame.msg.on('S2C_BagSellItem', () => again.push(sell('1'), sell('1')), owner);
  sell('1');
  far.say('S2C_BagSellItem', { Ret: 1 });
  expect(sell('1')).toBe(false);
  stepFrame();
  expect(again).toEqual([true, false]);
  CGame.msg.offAll(owner);
});

test('a new line and twenty seconds open what was never answered', () => {
  sell('1');
  far = openLine();
  expect(sell('1')).toBe(true);
  // Patience counts from the asking, however late the slow timer runs: 20 000 - 19 000 leaves 1000
  // ms.
  stepFrame(19_000);
  expect(sell('1')).toBe(false);
  stepFrame(1000);
  stepFrame();
  expect(sell('1')).toBe(true);
});

test('without a line nothing is kept from being asked later', () => {
  Net.getConnection().closeSocket(false);
  far.drop();
  stepFrame();
  expect([sell('1'), sell('1')]).toEqual([true, true]);
});

test('the player sees that his question takes long, and hears when it was in vain', () => {
  sell('1');
  stepFrame(1500);
  expect(sign.show).toHaveBeenLastCalledWith(false);
  clicked.ago = 0;
  feed(1);
  stepFrame(900);
  expect(sign.show).toHaveBeenLastCalledWith(false);
  stepFrame(200);
  expect(sign.show).toHaveBeenLastCalledWith(true);
  answer('S2C_GodBeastEat');
  expect(sign.show).toHaveBeenLastCalledWith(false);
  feed(1);
  feed(2); // his second tap doesn't wait for the sign
  expect(sign.show).toHaveBeenLastCalledWith(true);
  // Both questions have run out by now; only the tapped one tells the player.
  stepFrame(20_001);
  expect([sign.show.mock.lastCall, sign.tellNoAnswer.mock.calls.length]).toEqual([[false], 1]);
});

test('a game’s start is asked once more on the next line, and only once at a time', () => {
  const start = (): boolean => Net.insist('C2S_MiningStart', { PlayNum: 3 });
  expect(start()).toBe(true);
  // At 25 000 ms the slow timer sets one of 20 000 - 25 000 = -5000 ms, hence the second step.
  // Giving up doesn't end a question that insists.
  stepFrame(25_000);
  stepFrame();
  expect(start()).toBe(false);
  // The first new line repeats the question and takes its insistence away, so the loss of that
  // line drops it.
  for (const repeats of [1, 0]) {
    far = openLine();
    Net.askAgain();
    expect([far.received.length, Net.isAsked('C2S_MiningStart')]).toEqual([repeats, repeats === 1]);
  }
  start();
  // A Ret of 0 ends the question as well, so nothing is left to repeat.
  answer('S2C_MiningStart', 0);
  far = openLine();
  Net.askAgain();
  expect([far.received.length, start()]).toEqual([0, true]);
});
