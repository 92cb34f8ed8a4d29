/*
 * Checks that a guest on the short-video platform is refused payment, and that the login starts
 * anew only once the platform reports an account. The mocked platform answers from one shared
 * table, filled before the game logs in. Pending promises are let through with `setImmediate`
 * before calls are counted.
 */
import { expect, test, vi } from 'vitest';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { GameConfig } from '#core/config/GameConfig';
import { ShortVideoGame } from './ShortVideoGame';

let isLogin = false;
const answers = vi.hoisted((): Record<string, unknown> => ({}));
/**
 * Methods without an entry do nothing and return undefined, so only the answers that matter need
 * listing.
 */
const platform = vi.hoisted(
  () => new Proxy(answers, { get: (all, name: string) => all[name] ?? (() => {}) }),
);
vi.mock('#core/channel/platform', () => ({ mayReadProfile: async () => false, platform }));

test('a guest has to log in before he pays; who closes the login stays in his game', async () => {
  const goOn = ({ callbackAc }: { callbackAc: () => void }) => callbackAc();
  const toutiaoIsLoginAccount = async () => ({ isLogin });
  Object.assign(answers, {
    createUserInfoButton: goOn,
    showModalAc: goOn,
    ttLoGinUIAc: goOn,
    toutiaoIsLoginAccount,
  });
  GameConfig.config = { touTiaoGameType: 1 };
  const leave = vi.spyOn(ChannelMgr.it(), 'loginInit').mockImplementation(() => {});
  const game = new ShortVideoGame();
  game.login();
  await new Promise(setImmediate);
  // Assigns the outer variable, which the mock reads at each call: false leaves `loginInit`
  // uncalled, true brings one call.
  for (isLogin of [false, true]) {
    expect(game.refusesPayment()).toBe(true);
    await new Promise(setImmediate);
    expect(leave).toHaveBeenCalledTimes(isLogin ? 1 : 0);
  }
});
