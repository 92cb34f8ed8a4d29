import { afterEach, expect, test, vi } from 'vitest';
import { capabilities, type Runtime } from '#engine/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { GameConfig } from '../config/GameConfig';
import { CGame } from '../hub/CGame';
import { Net } from '../net/Net';
import { register } from '../registry';
import { ChannelMgr } from './ChannelMgr';
import { Host } from './Host';
import { page } from './page';

const channel = ChannelMgr.it();

afterEach(() => {
  capabilities.runtime = 'web';
  GameConfig.config = null;
  delete page.ZorvGameType;
  delete page.mz;
  channel.host = new Host();
  channel.setIsIOSOpen(false);
});

test('each build is told from the others', () => {
  const kinds = (): string[] =>
    (['isWxGameAc', 'isTouTiaoGameAc', 'isXiaomiGameAc', 'isOppoGameAc', 'isNativeSDK'] as const).filter(
      (kind) => channel[kind](),
    );
  const builds: [runtime: Runtime, mark: number | undefined, kinds: string[]][] = [
    ['web', undefined, []],
    ['minigame', undefined, ['isWxGameAc']],
    ['minigame', 1, ['isTouTiaoGameAc']],
    ['minigame', 2, []],
    ['quickgame1', undefined, ['isXiaomiGameAc']],
    ['quickgame2', undefined, ['isOppoGameAc']],
    ['native', undefined, ['isNativeSDK']],
  ];
  for (const [runtime, mark, expected] of builds) {
    capabilities.runtime = runtime;
    if (mark === undefined) delete page.ZorvGameType;
    else page.ZorvGameType = mark;
    expect(kinds()).toEqual(expected);
  }
});

test('who adds the game to his favourites asks for the reward, and red points hear of it', () => {
  const asked = vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  const player = { setWeiDuan: vi.fn(), getUserId: () => 7 };
  register<string>(
    'Player',
    class {
      static it = () => player;
    },
  );
  const heard = vi.spyOn(CGame, 'dispatchEvent');
  channel.weiDuanRet(false);
  expect(player.setWeiDuan).not.toHaveBeenCalled();
  channel.weiDuanRet(true);
  expect([player.setWeiDuan.mock.calls, asked.mock.calls]).toEqual([[[1]], [['C2S_WeiDuan', { Userid: 7 }]]]);
  expect(heard.mock.calls).toEqual([[e.e50004, ActivityTab.collectionGame, true], [e.e10019]]);
});

test('payment hides in review builds, on all devices or on one maker’s', () => {
  GameConfig.config = { tiShenType: true };
  expect(channel.hidePayAc()).toBe(false);
  channel.setIsIOSOpen(true);
  expect(channel.hidePayAc()).toBe(true);
  GameConfig.config = { hideAndroidPay: true };
  expect(channel.hidePayAc()).toBe(false);
});

test('only builds with a channel’s login reach the host', () => {
  const logins: string[] = [];
  channel.host = new (class extends Host {
    override login(): void {
      logins.push('login');
    }
  })();
  channel.login();
  GameConfig.config = { use_sdk: true };
  channel.login();
  expect(logins).toEqual(['login']);
});
