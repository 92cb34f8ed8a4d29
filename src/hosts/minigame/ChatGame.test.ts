import { expect, test, vi } from 'vitest';
import { stage, stepFrame } from '#engine/index';
import { Component, root } from '#kit/index';
import { ChatGame } from './ChatGame';

const cover = vi.hoisted(() => vi.fn());
vi.mock('#core/channel/platform', () => ({
  mayReadProfile: async () => false,
  platform: { createUserInfoButton: cover },
}));

test('the platform’s button lies over the one of a window that has only begun to open', async () => {
  const button = new Component();
  new ChatGame().isShouQuanAc({ btnGropu: button });
  await new Promise(setImmediate);
  root.attach(stage);
  root.setXY(0, 88);
  root.addChild(button);
  stepFrame();
  stepFrame();
  expect(cover.mock.calls).toMatchObject([[{ otherData: { x: 0, y: 88 } }]]);
});
