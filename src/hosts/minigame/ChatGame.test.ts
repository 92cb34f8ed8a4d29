/*
 * Drives ChatGame against a bare object in place of the platform, whose functions each test
 * supplies as needed. What the platform would call back is called by hand, so the tests decide
 * when and in which order things happen. They watch the position of the platform's button,
 * repeated logins and the datum a video is rewarded with.
 */
import { expect, test, vi } from 'vitest';
import { GameConfig } from '#core/config/GameConfig';
import { stage, stepFrame } from '#engine/index';
import { Component, root } from '#kit/index';
import { CommonTip } from '#ui/common/CommonTip';
import { Sharing } from '../Sharing';
import { ChatGame } from './ChatGame';

const cover = vi.hoisted(() => vi.fn());
/**
 * Hoisted because vi.mock runs before the imports and its factory needs this object by then.
 */
const platform = vi.hoisted((): Record<string, unknown> => ({ createUserInfoButton: cover }));
vi.mock('#core/channel/platform', () => ({ mayReadProfile: async () => false, platform }));

test('the platform’s button lies over the one of a window that has only begun to open', async () => {
  const button = new Component();
  new ChatGame().isShouQuanAc({ btnGropu: button });
  // Lets the promise of mayReadProfile settle while the button is still off the stage.
  await new Promise(setImmediate);
  root.attach(stage);
  root.setXY(0, 88);
  root.addChild(button);
  stepFrame();
  stepFrame();
  // The 88 is the root's offset, so the position was measured after attaching.
  expect(cover.mock.calls).toMatchObject([[{ otherData: { x: 0, y: 88 } }]]);
});

test('a platform without a login is asked as often as the player likes', () => {
  const ask = vi.spyOn(CommonTip, 'showNetErrorTip').mockImplementation(() => {});
  const nobody = ({ callback }: { callback: (...login: unknown[]) => void }) => callback();
  const unused = () => {};
  Object.assign(platform, { login: nobody, getSdkLoginInfo: nobody, inintShareSdkAc: unused });
  for (const name of ['getWXSystemInfo', 'onshowData', 'onShow', 'onWheel']) platform[name] = unused;
  GameConfig.config = { wxGameType: 2 };
  const game = new ChatGame();
  game.login();
  for (const times of [1, 2, 3]) {
    expect(ask).toHaveBeenCalledTimes(times);
    // Calls the tip's callback with its own this, as a tap would; each round must ask once more.
    ask.mock.lastCall?.[1].call(ask.mock.lastCall[2]);
  }
});

test('a video earns what it was asked for, though the player has asked for another one meanwhile', () => {
  const videos: (() => void)[] = [];
  platform['createRewardedVideoAd'] = ({ callback }: { callback: () => void }) => void videos.push(callback);
  vi.spyOn(Sharing.it(), 'isVideo').mockReturnValue(true);
  const earned = vi.spyOn(Sharing.it(), 'succeed').mockImplementation(() => {});
  const game = new ChatGame();
  for (const needData of [1, 2]) game.share({ shareType: 6, needData });
  // The first video ends after the second was asked for, and must earn datum 1, not 2.
  videos[0]?.();
  expect(earned.mock.calls).toEqual([[6, 1]]);
});
