// Ways out of the lessons: for who can't pay for one, and for who has had enough.
import { expect } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { BuildType } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { TaskState } from '#protocol/records/task';
import { ItemId } from '#protocol/samples/items';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { FunOpenType } from '#types/features';
import { GuideKey, GuideSoftType, GuideType } from '#types/guide';
import { CMapIndex } from '#types/map';
import { troopRow } from '../../../content/city/troops';
import { itemOf, owned } from '../../../server/game/purse';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import { holdRequests } from '../../../tools/heldRequests';
import { lessonOf } from '../../../tools/walk/lessons';
import { walk } from '../../../tools/walk/walk';
import type { GuideManage } from './GuideManage';

const isLed = (game: GamePage): Promise<boolean> =>
  game.ask(({ CGame }) => CGame.guild?.isMainGuildEnd === false);

gameTest('who can’t pay for a lesson is free until he can', async ({ servers, sharedPage: game }) => {
  const guest = servers.newPlayer({ isNew: true });
  const { Tokens } = guest.player.user;
  const gold = owned(guest.player, itemOf(TokenType.Gold));
  Object.assign(Tokens, { [TokenType.Gold]: 0, [TokenType.BindGold]: 0 });
  await game.enterAs(guest);
  await walk(game, guest, { until: (player) => lessonOf(player) === 3, minutes: 5 });
  await game.see('HudWnd', 'btnBag');
  Tokens[TokenType.Gold] = gold;
  await game.page.reload();
  await game.enterAs(guest);
  await walk(game, guest, { until: (player) => lessonOf(player) === 4, minutes: 5 });
});

gameTest('who is pointed at a building can look around first', async ({ enter }) => {
  const game = await enter(({ user }) => {
    for (const unit of Object.values(user.MainCity.List ?? {})) unit.State = 0;
    user.GuideId = user.GuideId.filter((id) => id !== GuideKey.FUN_AUTO_GET_GOLD);
  });
  /** Where the hand points, and the view's middle. */
  const look = () =>
    game.ask(({ CGame, city }) => {
      const { x, y } = CGame.ui.getPanel('GuideWnd')?.view.comHand ?? { x: 0, y: 0 };
      return { hand: [x, y], view: [city().camera.x, city().camera.y] };
    });
  await game.until(
    'The hand',
    ({ CGame }) => CGame.ui.getPanel('GuideWnd')?.view.ShowHand.isOn,
    undefined,
    10,
  );
  const before = await look();
  await game.ask(({ city }) => city().camera.pan(0, 900));
  for (let second = 0; second < 8; second++) await game.pass(1000);
  const after = await look();
  expect(after.view).not.toEqual(before.view);
  expect(after.hand[1]).toBeGreaterThan(1334);

  // Over the buttons at the foot of the screen it would open one of them.
  await game.ask(({ city }, way) => city().camera.pan(0, way), 1280 - (after.hand[1] ?? 0));
  await game.until('No hand', ({ CGame }) => CGame.ui.getPanel('GuideWnd')?.view.ShowHand.isOn === false);
  expect(game.errors).toEqual([]);
});

gameTest(
  'who would rather build than follow the hand finds the list of buildings open',
  async ({ enter }) => {
    const game = await enter(({ user }) => {
      for (const unit of Object.values(user.MainCity.List ?? {})) unit.State = 0;
      user.GuideId = user.GuideId.filter((id) => id !== GuideKey.FUN_AUTO_GET_GOLD);
    });
    await game.until('The hand', ({ CGame }) => CGame.ui.getPanel('GuideWnd')?.view.ShowHand.isOn);
    await game.tap('HudWnd', 'btnBuild');
    for (let second = 0; second < 3; second++) await game.pass(1000);
    expect(await game.ask(({ CGame }) => CGame.ui.getPanel('HudWnd')?.view.createList.isShown)).toBe(true);
  },
);

/** A lesson, from its second step on. */
const begin = (game: GamePage, kind: GuideType, node: number): Promise<void> =>
  game.ask(
    ({ CGame }, [ofKind, lesson]) => {
      const guide = CGame.guild as GuideManage;
      guide.position.begin(ofKind, lesson);
      guide.position.step = 2;
      guide.showGuideInfo();
    },
    [kind, node] as const,
  );

const handAt = (game: GamePage, window: string, button: string) =>
  game.until(
    `The hand at ${button}`,
    ({ CGame }, [name, target]) => {
      const { ShowHand, comHand } = CGame.ui.getPanel('GuideWnd')?.view ?? {};
      return ShowHand?.isOn && comHand?.x === CGame.ui.getPanelByName(name)?.getButtonPos(target)?.x;
    },
    [window, button] as const,
  );

gameTest(
  'a lesson shows its building beside the icons, and who leaves it for the world the way back',
  async ({ servers, sharedPage: game }) => {
    await game.enterAs(servers.newPlayer({ rich: true }));
    const handOnMap = () =>
      game.until(
        'The hand',
        ({ CGame }) => {
          const { ShowHand, comHand } = CGame.ui.getPanel('GuideWnd')?.view ?? {};
          const { x = 0, y = 0 } = comHand ?? {};
          const isPointing = ShowHand?.isOn && x > 0;
          return isPointing && CGame.getFullPath(CGame.stageMain.hitTest(x, y)).includes('menu_');
        },
        undefined,
        5,
      );
    // One building stands beneath this icon at first, the other beside the screen.
    await game.see('HudWnd', 'HudMenu_31', 3);
    for (const lesson of [GuideKey.FUN_GET_FREE_GIFT, GuideKey.FUN_ARENA]) {
      await game.ask(
        ({ CGame }, [kind, node]) => {
          const guide = CGame.guild as GuideManage;
          guide.position.begin(kind, node);
          guide.showGuideInfo();
        },
        [GuideType.GUIDE_TYPE_FUN, lesson] as const,
      );
      await handOnMap();
    }
    await game.showMap(CMapIndex.WORLD_MAP);
    await handAt(game, 'HudWnd', 'btnCityMain');
    await game.showMap(CMapIndex.CITY_MAP);
    await handOnMap();
  },
);

gameTest('who chooses his soldiers himself is led to battle, not back to nobody', async ({ enter }) => {
  const spears = troopRow(ArmType.Infantry, 3);
  const game = await enter(({ user }) => {
    user.MainCity.Square = { [spears]: { CId: spears, Num: 400, Standby: 400, SetOut: 0, Hurt: 0 } };
  });
  await game.openWindow('FightNewPlanWnd', Kind.Type_2_Chapter, { CId: 3, Stage: 0, Pos: { X: 1, Y: 1 } });
  const pointsAt = (button: string) => handAt(game, 'FightNewPlanWnd', button);
  await game.ask(({ CGame }, node) => {
    const guide = CGame.guild as GuideManage;
    guide.position.beginSoft(node, 0);
    // The way there is behind him.
    while (guide.position.current?.BtnName !== 'btnAuto') guide.position.softStep++;
    guide.showGuideInfo();
  }, GuideSoftType.DUPLICATE);
  await pointsAt('btnAuto');
  await game.tap('FightNewPlanWnd', 'lstArms/ArmyCell_0/btnMax');
  await pointsAt('btnBattle');
  await game.tap('FightNewPlanWnd', 'btnCancelAll');
  await pointsAt('btnAuto');
  // Also if he changes his mind at once.
  await game.tap('FightNewPlanWnd', 'lstArms/ArmyCell_0/btnMax');
  await game.tap('FightNewPlanWnd', 'btnCancelAll');
  await pointsAt('btnAuto');
  expect(game.errors).toEqual([]);
});

gameTest('who looks at another hero than the one pointed at is led on with him', async ({ enter }) => {
  const game = await enter();
  await game.openWindow('HeroMainWnd');
  await begin(game, GuideType.GUIDE_TYPE_FUN, GuideKey.FUN_HERO_SKILL_LEARN);
  await handAt(game, 'HeroMainWnd', 'heroIcon0');
  await game.tap('HeroMainWnd', 'heroIcon1');
  await handAt(game, 'HeroInfoMainWnd', 'btnPage4');
  await game.tap('HeroInfoMainWnd', 'btnPage4');
  // He is too young to learn more: there's no button, and nothing else to point at.
  for (let second = 0; second < 8; second++) await game.pass(1000);
  expect(await game.ask(({ CGame }) => CGame.ui.getPanel('GuideWnd')?.view.ShowHand.isOn)).toBe(false);
  expect(game.errors).toEqual([]);
});

gameTest('nobody is told of alliances while he looks for the place of a house', async ({ enter }) => {
  const game = await enter();
  const invite = (isDue: boolean) =>
    game.ask(({ App }, due) => {
      App.F.showJoinFamilyTip = due;
    }, isDue);
  await invite(false);
  await game.closeWindows();
  await game.tap('HudWnd', 'btnBuild');
  await game.tap('HudWnd', `createCell_${BuildType.House}`);
  await invite(true);
  for (let second = 0; second < 8; second++) await game.pass(1000);
  expect(await game.isOpen('GuideTipPanel')).toBe(false);
});

gameTest('a quick finger skips no words, and reaches nothing beneath them', async ({ enter }) => {
  const game = await enter();
  await game.openWindow('TexCollectionPanel');
  const { x, y } = await game.see('TexCollectionPanel', 'btnUpgrade', 1);
  await begin(game, GuideType.GUIDE_TYPE_FUN, GuideKey.FUN_AUTO_GET_GOLD);
  await game.pass(1000);
  await game.page.mouse.dblclick(x, y);
  await game.until('The end of the lesson', ({ CGame }) => CGame.guild?.isInSoftGuide);
  expect(await game.isOpen('TexCollectionUpgradePanel')).toBe(false);

  const lines = ['One', 'Two', 'Three'].map((info) => ({
    arrow: 0,
    info,
    soundUrl: '',
    autoPlayDelayTime: 0,
  }));
  await game.openWindow('GuideTalkPanel', lines);
  await game.doubleTap('GuideTalkPanel', 'sprMask');
  expect(await game.ask(({ textsOf }) => textsOf('GuideTalkPanel'))).toContain('Two');
});

gameTest('the reward of a task comes before the next words of the tutorial', async ({ enter, servers }) => {
  const game = await enter(({ user }) => {
    for (const task of user.PTaskDatas) task.Do = TaskState.Done;
  });
  await begin(game, GuideType.GUIDE_TYPE_MAIN, 9);
  await handAt(game, 'HudWnd', 'btnTaskInfo');
  servers.game.lag = 500;
  await game.tap('HudWnd', 'btnTaskInfo');
  const leads = await game.ask(async ({ CGame, moment, questions }) => {
    const seen = [];
    while (questions.isPlayerWaiting) {
      seen.push(CGame.ui.getPanel('GuideWnd')?.view.ShowHand.isOn);
      await moment();
    }
    return seen.slice(1);
  });
  servers.game.lag = 0;
  expect(new Set(leads)).toEqual(new Set([true]));
  await game.dismiss('CommonGetRewardPanel');
  await game.until('The next words', ({ textsOf }) => textsOf('GuideWnd')?.some((text) => text.length > 40));
});

gameTest(
  'what a new level has opened is told before the next words of a lesson',
  async ({ enter, servers }) => {
    const game = await enter();
    const held = holdRequests(servers, 'C2S_OpenFlag');
    await game.ask(({ Net }, Ids) => Net.ask('C2S_OpenFlag', { Ids }), [`${FunOpenType.TYPE_1004}`]);
    await game.ask(
      ({ CGame }, kind) => (CGame.guild as GuideManage).position.begin(kind, 9),
      GuideType.GUIDE_TYPE_MAIN,
    );
    await expect.poll(() => held.count).toBe(1);
    held.letGo();
    const hasSpoken = await game.ask(async ({ CGame, stepFrame }) => {
      let isShown = false;
      while (!CGame.ui.getPanel('CommonFunOpenUnlockPanel')) {
        // As when a window closes just then.
        CGame.guild?.showGuideInfo();
        isShown ||= CGame.ui.getPanel('GuideWnd')?.isShowing === true;
        await new Promise((done) => setTimeout(done, 5));
        stepFrame(10);
      }
      return isShown;
    });
    expect(hasSpoken).toBe(false);
    await game.dismiss('CommonFunOpenUnlockPanel');
    await game.until('The next words', ({ CGame }) => CGame.ui.getPanel('GuideWnd')?.isShowing);
  },
);

gameTest('a lesson waits for the rewards behind a new level', async ({ servers, sharedPage: game }) => {
  const guest = servers.newPlayer({ isNew: true });
  await game.enterAs(guest);
  await walk(game, guest, { until: (player) => lessonOf(player) === 2, minutes: 5 });
  await game.openWindow('CommonGetRewardPanel', [[ItemId.Jade, 5]]);
  await game.openSample('PlayerUpgradePanel');
  await game.dismiss('PlayerUpgradePanel');
  await game.seeClosed('PlayerUpgradePanel');
  for (let second = 0; second < 3; second++) await game.pass(1000);
  await game.tap('CommonGetRewardPanel', 'btnRevice');
  await game.until('The lesson', ({ CGame }) => CGame.ui.getPanel('GuideWnd')?.isShowing);
});

gameTest('who skips the tutorial is free, and stays free', async ({ servers, sharedPage: game }) => {
  const guest = servers.newPlayer({ isNew: true });
  await game.enterAs(guest);
  await walk(game, guest, { until: (player) => lessonOf(player) === 2, minutes: 5 });
  await game.tap('GuideWnd', 'btnJump');
  await expect.poll(() => isLed(game)).toBe(false);
  await game.page.reload();
  await game.enterAs(guest);
  expect(await isLed(game)).toBe(false);
});
