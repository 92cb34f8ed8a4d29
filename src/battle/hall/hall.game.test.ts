// The war hall, played by taps.
import { expect, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { ArrowType, type MarchData, MarchType } from '#protocol/records/world';
import { troopRow } from '../../../content/city/troops';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import { holdRequests } from '../../../tools/heldRequests';

const TROOPS = troopRow(ArmType.Infantry, 8);

const army = (Id: string): Partial<MarchData> => ({
  Id,
  Type: MarchType.Help,
  Arrow: ArrowType.Stop,
  Sta: { X: 1, Y: 1 },
  End: { X: 2, Y: 2 },
  Info: { Hero: [], Plan: [{ Arm: { CId: TROOPS, Num: 40 } }], Base: { Name: Id, Head: '1' } },
});

const help = (game: GamePage, ...ids: string[]): Promise<void> =>
  game.ask(({ App, CGame }, armies) => {
    App.P.getWarHall().updateGoList(armies as MarchData[]);
    CGame.dispatchEvent(26006);
  }, ids.map(army));

const heights = (game: GamePage): Promise<number[]> =>
  game.ask(
    ({ CGame }) =>
      CGame.ui
        .getPanel('FightHallWnd')
        ?.view.lstHelp.builtRows()
        .map(({ height }) => height) ?? [],
  );

gameTest('the player looks into an army that helps him; others come and go meanwhile', async ({ enter }) => {
  const game = await enter();
  const asked = game.ask(
    ({ CGame }) => new Promise<void>((done) => void CGame.event.on(26006, () => done(), window)),
  );
  await game.openWindow('FightHallWnd');
  // The server knows nobody who helps him: its answer would take them away again.
  await asked;
  await help(game, 'Mira');
  const [folded = 0] = await heights(game);
  await game.tap('FightHallWnd', 'lstHelp/btnShow');
  await expect.poll(async () => (await heights(game))[0]).toBeGreaterThan(folded + 100);

  await help(game, 'Lin', 'Mira');
  const [lin, mira = 0] = await heights(game);
  expect([lin, mira > folded + 100]).toEqual([folded, true]);

  await help(game, 'Mira', 'Lin');
  await game.tap('FightHallWnd', 'lstHelp/btnHidden');
  await expect.poll(() => heights(game)).toEqual([folded, folded]);
  expect(game.errors).toEqual([]);
});

gameTest(
  'who takes both heroes out of the defence at once has neither left in it',
  async ({ enter, servers }) => {
    const game = await enter(({ user }) => {
      const heroes = Object.values(user.Hero.List ?? {}).slice(0, 2);
      user.WarHall = {
        Info: { Hero: heroes.map(({ Id }) => ({ CId: Id })), Plan: [], GodId: 0 },
        GodIds: [0, 1],
      };
    });
    await game.openWindow('FightHallWnd');
    // Nobody keeps the first place of the beasts.
    const beast = game.ask(({ CGame }) => CGame.ui.getPanel('FightHallWnd')?.view.comGodBeastB.imgIcon.url);
    expect(await beast).toBe('godBeastIcon_1_png');
    servers.game.lag = 500;
    for (const hero of ['comHero1', 'comHero2']) await game.tap('FightHallWnd', `${hero}/btnDelete`);
    servers.game.lag = 0;
    await game.hearAnswers();
    const left = game.ask(({ App }) =>
      App.P.getWarHall()
        .getPlanInfo()
        ?.Hero?.map(({ CId }) => CId),
    );
    expect(await left).toEqual([0, 0]);
  },
);

gameTest('a hero whom the server keeps in the defence stands there again', async ({ enter, servers }) => {
  const game = await enter(({ user }) => {
    const heroes = Object.values(user.Hero.List ?? {}).slice(0, 2);
    user.WarHall.Info = { Hero: heroes.map(({ Id }) => ({ CId: Id })), Plan: [], GodId: 0 };
  });
  await game.openWindow('FightHallWnd');
  const names = () =>
    game.ask(({ CGame }) => {
      const { comHero1, comHero2 } = CGame.ui.getPanel('FightHallWnd')?.view ?? {};
      return [comHero1?.txtName.text, comHero2?.txtName.text];
    });
  const before = await names();
  const refuses = vi.spyOn(servers.game, 'refuses').mockImplementation((name) => name === 'C2S_WarHallPlan');
  const held = holdRequests(servers, 'C2S_WarHallPlan');
  await game.tap('FightHallWnd', 'comHero1/btnDelete');
  expect(await names()).toEqual(['', before[1]]);
  held.letGo();
  await expect.poll(names).toEqual(before);
  refuses.mockRestore();
});
