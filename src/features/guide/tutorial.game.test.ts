// A new ruler finds his way by what he sees, and through the tutorial whatever happens on it.
import { expect } from 'vitest';
import type { BattleMgr } from '#battle/BattleMgr';
import type { Component } from '#kit/index';
import type { MapCamera } from '#map/view/MapCamera';
import { GuideKey } from '#types/guide';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import { walk } from '../../../tools/walk/walk';
import type { GuideManage } from './GuideManage';
import type { GuideWnd } from './GuideWnd';

/** Of the story: he comes as far as its beginning. */
const CHAPTER = 2;
const LESSONS = 10;
const TRIES = 300;
/** ms between looks; a battle isn't waited for. */
const LOOK = 250;

type Spot = readonly [x: number, y: number];

interface Drawing {
  hint: { way: { from: Spot; to: Spot } | null };
  camera: MapCamera;
}

/** Where he is, and what his finger does: a tap, or a way along which he draws. */
const look = (game: GamePage) =>
  game.ask(({ CGame, classOf, city }) => {
    const { position } = (classOf('GuideManage') as unknown as typeof GuideManage).it();
    const { ui, stageMain } = CGame;
    const { scale, left, top } = stageMain.layout;
    const onPage = (x: number, y: number): Spot => [x * scale + left, y * scale + top];
    const middle = [onPage(CGame.stageWidth / 2, CGame.stageHeight / 2)];
    const found = (way: readonly Spot[]) => ({ node: position.isMain ? position.node : 0, way });
    if (ui.getPanelByName('FightPVEWnd'))
      (classOf('BattleMgr') as unknown as typeof BattleMgr).it().setJumpModel(true);
    if (ui.getPanelByName('GuideBeginPanel')?.isInited) return found(middle);
    // What he has got is shown until he has read it.
    for (const [news, button] of [
      ['CommonFunOpenUnlockPanel', 'btnOK'],
      ['CommonGetRewardPanel', 'btnRevice'],
    ] as const) {
      const panel = ui.getPanelByName(news);
      const ok = panel?.visible ? (panel.find(button) as Component | null) : null;
      const place = ok?.localToGlobal(ok.width / 2, ok.height / 2);
      if (place) return found([onPage(place.x, place.y)]);
    }
    if (ui.getPanelByName('GuideTalkPanel')?.visible) return found(middle);
    const overlay = ui.getPanelByName('GuideWnd') as GuideWnd | null;
    const view = overlay?.visible ? overlay.view : null;
    if (view?.TipType.selectedIndex === 1) return found(middle);
    if (view?.ShowHand.selectedIndex === 1) return found([onPage(view.comHand.x, view.comHand.y)]);
    // In the city itself a hand draws one thing onto another.
    const { hint, camera } = city() as unknown as Drawing;
    const { from, to } = hint.way ?? {};
    return found(
      from && to
        ? [from, to].map(([x, y]) => {
            const across = (x - camera.x) * camera.scale + camera.stageWidth / 2;
            return onPage(across, (y - camera.y) * camera.scale + camera.stageHeight / 2);
          })
        : [],
    );
  });

async function follow({ page: { mouse } }: GamePage, [from, to]: readonly Spot[]): Promise<void> {
  if (!from) return;
  if (!to) return mouse.click(...from);
  await mouse.move(...from);
  await mouse.down();
  await mouse.move((from[0] + to[0]) / 2, (from[1] + to[1]) / 2, { steps: 3 });
  await mouse.move(...to, { steps: 3 });
  await mouse.up();
}

/** What happens when a lesson begins. */
type Events = Readonly<Record<number, () => unknown>>;

/** `until`: a lesson that isn't taken any more. */
async function learn(game: GamePage, events: Events = {}, until = 0): Promise<number[]> {
  const lessons: number[] = [];
  for (let i = 0; i < TRIES; i++) {
    const { node, way } = await look(game);
    if (node === until || node === 0) break;
    if (lessons.at(-1) !== node) {
      lessons.push(node);
      if (events[node]) {
        await events[node]();
        continue;
      }
    }
    await follow(game, way);
    await game.page.waitForTimeout(LOOK);
  }
  return lessons;
}

const ALL = Array.from({ length: LESSONS }, (_, i) => i + 1);

gameTest('a new ruler who takes what he is offered gets on', async ({ servers, sharedPage }) => {
  const guest = servers.newPlayer({ isNew: true });
  await sharedPage.enterAs(guest);
  await walk(sharedPage, guest, { until: ({ user }) => user.Plot >= CHAPTER, minutes: 15 });
  expect(guest.player.user.GuideId).toContain(GuideKey.MAIN_GUIDE_END_IDX);
  expect(sharedPage.errors).toEqual([]);
});

gameTest(
  'a new page and lost lines in the middle of lessons keep nobody from the end',
  { timeout: 180_000 },
  async ({ servers, sharedPage: game }) => {
    const guest = servers.newPlayer({ isNew: true });
    await game.enterAs(guest);
    const comeBack = async (): Promise<void> => {
      await game.page.reload();
      await game.enterAs(guest);
    };
    const hangUp = (): void => servers.game.closeSockets();
    const lessons = await learn(game, { 2: hangUp, 3: comeBack, 5: hangUp, 6: comeBack, 8: hangUp });
    expect(lessons).toEqual(ALL);
  },
);

gameTest(
  'what the server turns down once is done at the next try',
  { timeout: 240_000 },
  async ({ servers, sharedPage: game }) => {
    const guest = servers.newPlayer({ isNew: true });
    await game.enterAs(guest);
    const asked = new Set<string>();
    servers.game.refuses = (request) => {
      const isFirst = !asked.has(request);
      asked.add(request);
      return isFirst;
    };
    const lessons = await learn(game);
    servers.game.refuses = () => false;
    expect(lessons).toEqual(ALL);
    expect([...asked]).toEqual(
      expect.arrayContaining(['C2S_MCRepair', 'C2S_MCUnlock', 'C2S_ChapterBattleRet']),
    );
  },
);

gameTest('who skips the tutorial is free, and stays free', async ({ servers, sharedPage: game }) => {
  const guest = servers.newPlayer({ isNew: true });
  await game.enterAs(guest);
  await learn(game, {}, 2);
  await game.tap('GuideWnd', 'btnJump');
  await expect.poll(async () => (await look(game)).node).toBe(0);
  await game.page.reload();
  await game.enterAs(guest);
  expect((await look(game)).node).toBe(0);
});
