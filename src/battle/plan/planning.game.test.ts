import { afterEach, expect, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { BuildType } from '#protocol/records/city';
import { type HeroObj, HeroState } from '#protocol/records/hero';
import { MapObjType } from '#protocol/records/world';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import type { UI_FightPlanArmyCell } from '#ui/bindings/FightNewRes';
import { rowOf } from '../../../content/city/buildings';
import { troopRow } from '../../../content/city/troops';
import { addUnit } from '../../../server/game/city/board';
import type { Player } from '../../../server/game/players';
import { gameTest, type Surroundings } from '../../../tools/gameTest';
import { holdRequests } from '../../../tools/heldRequests';
import type { FightNewPlanWnd } from './FightNewPlanWnd';

const AREA = { CId: 3, Stage: 0, Pos: { X: 1, Y: 1 } };

afterEach(() => void vi.restoreAllMocks());

gameTest('who is chosen leaves the sliders of all others where they are', async ({ enter }) => {
  const game = await enter(({ user }) => {
    const row = (CId: number, Num: number) => ({ CId, Num, Standby: Num, SetOut: 0, Hurt: 0 });
    const [spears, bows] = [troopRow(ArmType.Infantry, 3), troopRow(ArmType.Long, 2)];
    user.MainCity.Square = { [spears]: row(spears, 400), [bows]: row(bows, 300) };
  });
  await game.openWindow('FightNewPlanWnd', Kind.Type_2_Chapter, AREA);
  const rows = () =>
    game.ask(({ CGame }) => {
      const { lstArms, txtArms } = (CGame.ui.getPanelByName('FightNewPlanWnd') as FightNewPlanWnd).view;
      const sliders = [0, 1].map(
        (place) => (lstArms.getChildAt(place) as UI_FightPlanArmyCell).barCount.slider,
      );
      const [room = 0] = txtArms.text.split('/').slice(1).map(Number);
      return { room, all: sliders.map(({ max }) => max), chosen: sliders.map(({ value }) => value) };
    });
  await expect.poll(async () => (await rows()).room).toBeGreaterThan(0);
  const { room } = await rows();
  expect(room).toBeLessThan(300);
  await game.tap('FightNewPlanWnd', 'lstArms/ArmyCell_0/btnMax');
  expect(await rows()).toEqual({ room, all: [400, 300], chosen: [room, 0] });
  // There's no room left for anybody else.
  await game.tap('FightNewPlanWnd', 'lstArms/ArmyCell_1/btnMax');
  expect((await rows()).chosen).toEqual([room, 0]);
  // The button that chooses them anew comes up under the finger.
  await game.doubleTap('FightNewPlanWnd', 'btnCancelAll');
  expect((await rows()).chosen).toEqual([0, 0]);
});

const SPEARS = troopRow(ArmType.Infantry, 3);
const withSpears = ({ user }: Player): void => {
  user.MainCity.Square = { [SPEARS]: { CId: SPEARS, Num: 400, Standby: 400, SetOut: 0, Hurt: 0 } };
};

/** Chooses an army and sends it off before the server has said how many can go. */
async function tapEarly({ enter, servers }: Pick<Surroundings, 'enter' | 'servers'>, choice = 'btnAuto') {
  const game = await enter(withSpears);
  const asked = vi.spyOn(servers.game, 'refuses');
  const plans = () => asked.mock.calls.filter(([request]) => request === 'C2S_WarHallPlan').length;
  const held = holdRequests(servers, 'C2S_PlanNum');
  await game.openWindow('FightNewPlanWnd', Kind.Type_3_City);
  await game.tap('FightNewPlanWnd', choice);
  await game.tap('FightNewPlanWnd', 'btnBattle');
  await game.until('The sign', ({ CGame }) => CGame.ui.isCovered);
  return { game, held, plans };
}

for (const choice of ['btnAuto', 'lstArms/ArmyCell_0/btnMax'])
  gameTest(
    `quick fingers on a slow line send off as many as can go: ${choice}`,
    async ({ enter, servers }) => {
      const { game, held, plans } = await tapEarly({ enter, servers }, choice);
      held.letGo();
      await expect.poll(plans).toBe(1);
      expect(game.errors).toEqual([]);
    },
  );

gameTest('who has given up waiting sends nobody off', async ({ enter, servers }) => {
  const { game, held, plans } = await tapEarly({ enter, servers });
  await game.ask(({ CGame }) => CGame.ui.hiddenDelayPanel());
  held.letGo();
  await game.until('The answer', ({ CGame }) => {
    const { txtArms } = (CGame.ui.getPanelByName('FightNewPlanWnd') as FightNewPlanWnd).view;
    return txtArms.text.includes('/');
  });
  await game.hearAnswers();
  expect(plans()).toBe(0);
  expect(game.errors).toEqual([]);
});

gameTest(
  'who isn’t told how many can go has his screen back, and may try again',
  async ({ enter, servers }) => {
    const game = await enter(withSpears);
    const refuses = vi.spyOn(servers.game, 'refuses').mockImplementation((name) => name === 'C2S_PlanNum');
    await game.openWindow('FightNewPlanWnd', Kind.Type_3_City);
    await game.tap('FightNewPlanWnd', 'btnAuto');
    await game.tap('FightNewPlanWnd', 'btnBattle');
    await game.until('The free screen', ({ CGame }) => !CGame.ui.isCovered);
    refuses.mockReturnValue(false);
    await expect
      .poll(async () => {
        if (await game.isOpen('FightNewPlanWnd')) await game.tap('FightNewPlanWnd', 'btnBattle');
        return refuses.mock.calls.filter(([name]) => name === 'C2S_WarHallPlan').length;
      })
      .toBe(1);
    expect(game.errors).toEqual([]);
  },
);

gameTest(
  'who looks into the war hall before it’s known how many can go still sends his army off afterwards',
  async ({ enter, servers }) => {
    const game = await enter(withSpears);
    const asked = vi.spyOn(servers.game, 'refuses');
    const held = holdRequests(servers, 'C2S_PlanNum');
    await game.openWindow('FightNewPlanWnd', Kind.Type_3_City);
    await game.tap('FightNewPlanWnd', 'btnAuto');
    await game.openWindow('FightHallWnd', 1);
    held.letGo();
    // Answers come in their order: after this one the number is there.
    await game.ask(({ Net }) => Net.ask('C2S_ServerTime', {}));
    await game.until('The answers', ({ questions }) => questions.areAnswered);
    await game.dismiss('FightHallWnd');
    await game.tap('FightNewPlanWnd', 'btnBattle');
    await expect.poll(() => asked.mock.calls.some(([name]) => name === 'C2S_WarHallPlan')).toBe(true);
    expect(game.errors).toEqual([]);
  },
);

gameTest(
  'a team that is saved late closes its own window, not that of the next one',
  async ({ enter, servers }) => {
    const game = await enter((player) => {
      withSpears(player);
      const Info = { GodId: 0, Plan: [{ CId: troopRow(ArmType.Infantry, 3), Num: 40, Hp: 0 }] };
      Object.assign(player.user, { MainLv: 10, Vip: 9 });
      player.user.SetTeam = { Arr: [0, 1].map((CId) => ({ CId, Idx: -1, Info, Name: '' })) };
    });
    const held = holdRequests(servers, 'C2S_SetTeam');
    await game.openWindow('FightTeamPlanWnd', Kind.TYPE_26_BattleTeamEdit, 0);
    await game.tap('FightTeamPlanWnd', 'btnBattle');
    await expect.poll(() => held.count).toBe(1);
    await game.ask(({ CGame }) => CGame.ui.hidePanelByName('FightTeamPlanWnd'));
    await game.openWindow('FightTeamPlanWnd', Kind.TYPE_26_BattleTeamEdit, 1);
    held.letGo();
    await game.until('The answers', ({ questions }) => questions.areAnswered);
    expect(await game.isOpen('FightTeamPlanWnd')).toBe(true);
    await game.tap('FightTeamPlanWnd', 'btnBattle');
    await game.seeClosed('FightTeamPlanWnd');
    expect(game.errors).toEqual([]);
  },
);

gameTest(
  'an answer that comes late closes its own plan, not that of the next army',
  async ({ enter, servers }) => {
    const game = await enter(withSpears);
    const held = holdRequests(servers, 'C2S_ArenaSetBattle');
    await game.openWindow('FightNewPlanWnd', Kind.TYPE_24_Arena, true);
    await game.tap('FightNewPlanWnd', 'btnBattle');
    await expect.poll(() => held.count).toBe(1);
    await game.dismiss('FightNewPlanWnd');
    await game.openWindow('FightNewPlanWnd', Kind.Type_3_City);
    held.letGo();
    await game.until('The answers', ({ questions }) => questions.areAnswered);
    expect(await game.isOpen('FightNewPlanWnd')).toBe(true);
    expect(game.errors).toEqual([]);
  },
);

gameTest('a plan that is opened for something else begins anew', async ({ enter }) => {
  const game = await enter(withSpears);
  const looks = () =>
    game.ask(({ CGame }) => {
      const { btnBattle, SelectType } = (CGame.ui.getPanelByName('FightNewPlanWnd') as FightNewPlanWnd).view;
      return [btnBattle.title, SelectType.isOn];
    });
  await game.openWindow('FightNewPlanWnd', Kind.TYPE_30_AutoBattleSet);
  await game.tap('FightNewPlanWnd', 'btnAuto');
  await game.openWindow('FightNewPlanWnd', Kind.TYPE_30_AutoBattleSet);
  expect(await looks()).toEqual(['Save', true]);
  await game.openWindow('FightNewPlanWnd', Kind.Type_2_Chapter, AREA);
  expect(await looks()).toEqual(['To battle', false]);
  expect(game.errors).toEqual([]);
});

gameTest('how many the own war hall holds says nothing of an ally’s', async ({ enter, servers }) => {
  const game = await enter((player) => {
    withSpears(player);
    player.user.Attr.MarchNum = 5000;
    addUnit(player, { Type: MapObjType.Build, CId: rowOf(BuildType.WarHall, 3), Pos: { X: 0, Y: 0 } });
  });
  const room = () =>
    game.ask(({ CGame }) => {
      const { txtArms } = (CGame.ui.getPanelByName('FightNewPlanWnd') as FightNewPlanWnd).view;
      return Number(txtArms.text.split('/')[1]);
    });
  const held = holdRequests(servers, 'C2S_WarHallGoNum');
  await game.openWindow('FightNewPlanWnd', Kind.Type_4_Help, { xTile: 1, yTile: 1 });
  await game.openWindow('FightHallWnd', 1);
  await expect.poll(() => held.count).toBe(2);
  await game.dismiss('FightHallWnd');
  held.letGo();
  // Answers come in their order: after this one all are there.
  await game.ask(({ Net }) => Net.ask('C2S_ServerTime', {}));
  await game.until('The answers', ({ questions }) => questions.areAnswered);
  expect(await room()).toBe(1000);
  expect(game.errors).toEqual([]);
});

gameTest('an open plan notices who comes home', async ({ enter }) => {
  let leader: HeroObj | undefined;
  const game = await enter((player) => {
    withSpears(player);
    [leader] = Object.values(player.user.Hero.List ?? {});
    if (!leader) return;
    leader.State = HeroState.SetOut;
    const Info = { Hero: [{ CId: leader.Id }], Plan: [{ CId: SPEARS, Num: 10, Hp: 0 }], GodId: 0 };
    player.user.AutoMonster = { Open: 0, MarchId: '', Info };
  });
  await game.openWindow('FightNewPlanWnd', Kind.TYPE_30_AutoBattleSet);
  await game.hearAnswers();
  const canBeSaved = () =>
    game.ask(({ CGame }) => {
      const { btnBattle } = (CGame.ui.getPanelByName('FightNewPlanWnd') as FightNewPlanWnd).view;
      return btnBattle.enabled;
    });
  expect(await canBeSaved()).toBe(false);
  const home = { ...leader, State: HeroState.Standby } as HeroObj;
  await game.ask(({ App }, hero) => App.P.getHeroData().updateHeroInfo(hero), home);
  await expect.poll(canBeSaved).toBe(true);
});

gameTest('a team that is edited over a plan keeps its own number of soldiers', async ({ enter, servers }) => {
  let leader: HeroObj | undefined;
  const game = await enter((player) => {
    withSpears(player);
    Object.assign(player.user, { MainLv: 10, Vip: 9 });
    player.user.SetTeam = { Arr: [{ CId: 0, Idx: -1, Info: { GodId: 0 }, Name: '' }] };
    [leader] = Object.values(player.user.Hero.List ?? {});
  });
  const asked = vi.spyOn(servers.game, 'refuses');
  const questions = () => asked.mock.calls.filter(([name]) => name === 'C2S_PlanNum').length;
  await game.openWindow('FightNewPlanWnd', Kind.Type_2_Chapter, AREA);
  await game.openWindow('FightTeamPlanWnd', Kind.TYPE_26_BattleTeamEdit, 0);
  await game.hearAnswers();
  const before = questions();
  const gone = { ...leader, State: HeroState.SetOut } as HeroObj;
  await game.ask(
    ({ App, CGame }, [hero, second]) => {
      App.P.getHeroData().updateHeroInfo(hero);
      CGame.dispatchEvent(second);
    },
    [gone, e.e99999] as const,
  );
  await game.hearAnswers();
  // The team has no heroes: an answer about those of the plan below would be taken for its own.
  expect(questions()).toBe(before);
  await game.dismiss('FightTeamPlanWnd');
  await expect.poll(questions).toBeGreaterThan(before);
  expect(game.errors).toEqual([]);
});
