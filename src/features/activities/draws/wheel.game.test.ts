// The wheel by taps: quick fingers pay for one turn, and whoever leaves before it has stopped still sees his prize.
import { expect, onTestFinished, vi } from 'vitest';
import { TokenType } from '#protocol/records/item';
import type { Player } from '../../../../server/game/players';
import { gameTest } from '../../../../tools/gameTest';

/**
 * Taps through the wheel window of a running game and compares the turns counted on the captured
 * player with what they cost. The callback of `enter` keeps that player object, so count and
 * balance are read from it and not from the window. Both tests close the window as soon as the
 * count has risen, then wait for the reward panel.
 */
const [ACTIVITY, WHEEL, FAMILY] = ['2501', 25_011, 49];

/** Jade. */
const TURN = 60;
/** ms that answers take on a bad line. */
const LATE = 1500;

/**
 * Gives back a function, so that `expect.poll` reads the count afresh at each try; it is undefined
 * while no entry for the wheel exists.
 */
const turnsOf = (ruler: Player | undefined) => () =>
  ruler?.user.ActivityCommMap[FAMILY]?.List?.[ACTIVITY]?.Datas?.[WHEEL]?.Value;

gameTest('a turn is paid once, and its prize comes even if the window closes', async ({ enter }) => {
  let ruler: Player | undefined;
  const game = await enter((player) => {
    ruler = player;
    player.user.Tokens[TokenType.Cash] = 1000;
  });
  const turns = turnsOf(ruler);
  await game.openSample('BigWheelWnd');
  await game.doubleTap('BigWheelWnd', 'btnOne');
  await expect.poll(turns).toBe(1);
  await game.tap('BigWheelWnd', 'closeBtn');
  await game.waitFor('CommonGetRewardPanel');
  expect([turns(), game.errors]).toEqual([1, []]);
});

gameTest(
  'money for two turns is enough for two, not for ten, on a bad line, too',
  async ({ enter, servers }) => {
    let ruler: Player | undefined;
    const game = await enter((player) => {
      ruler = player;
      // 2 × 60 = 120, so two single turns must leave exactly 0, as the last check expects.
      player.user.Tokens[TokenType.Cash] = 2 * TURN;
    });
    const turns = turnsOf(ruler);
    // Nobody wins jade.
    const chance = vi.spyOn(Math, 'random').mockReturnValue(0.1);
    onTestFinished(() => chance.mockRestore());
    await game.openSample('BigWheelWnd');
    const asked: number[] = [];
    // Refuses and counts purchases only. One request is expected after both buttons, so the
    // many-turn button has to end at the tip without asking.
    servers.game.refuses = (request) => {
      if (request === 'C2S_DZPBuy') asked.push(1);
      return request === 'C2S_DZPBuy';
    };
    await game.tap('BigWheelWnd', 'btnOneKey');
    await game.dismiss('TipPanel');
    await game.tap('BigWheelWnd', 'btnOne');
    await expect.poll(() => asked.length).toBe(1);
    servers.game.refuses = () => false;

    // The refusal has left the wheel free, and so does the turn.
    await game.tap('BigWheelWnd', 'btnOne');
    await game.dismiss('CommonGetRewardPanel');
    // Set only for the second paid turn: its answer may still be on the way when the window
    // closes.
    servers.game.lag = LATE;
    await game.tap('BigWheelWnd', 'btnOne');
    await expect.poll(turns).toBe(2);
    await game.tap('BigWheelWnd', 'closeBtn');
    await game.waitFor('CommonGetRewardPanel');
    servers.game.lag = 0;
    expect([turns(), ruler?.user.Tokens[TokenType.Cash], game.errors]).toEqual([2, 0, []]);
  },
);
