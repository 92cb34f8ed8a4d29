// The windows of buildings in the running game: what they ask of the server, and what they make of its answers.
import { expect } from 'vitest';
import { BuildType } from '#protocol/records/city';
import { rowOf } from '../../../content/city/buildings';
import { healingLeft } from '../../../server/game/city/healing';
import { building } from '../../../server/game/city/rows';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

const PALACE = rowOf(BuildType.MainCity, 2);
const CAMP = rowOf(BuildType.InfantryCamp, 1);

/** They heal for five minutes. */
const HERBS = 100010;
const MINUTES = 300;

const owned = (game: GamePage, items: number[]): Promise<number[]> =>
  game.ask(({ App }, ids) => ids.map((id) => App.U.getTotalAmount(id)), items);

const levels = (game: GamePage): Promise<(number | undefined)[]> =>
  game.ask(
    ({ App }, types) => types.map((type) => App.M?.getAllBuildTypeMaxLv()[type]),
    [BuildType.MainCity, BuildType.InfantryCamp],
  );

gameTest('an upgrade leads to what must come first, and is paid once', async ({ borrow, servers }) => {
  const game = await borrow();
  await game.enterAs(servers.newPlayer());
  const cost = building(CAMP)?.LvCost ?? [];
  const items = cost.map(([item = 0]) => item);
  const before = await owned(game, items);

  await game.openWindow('BuildUpgradePanel', PALACE);
  // Who is led to the palace's upgrade is shown what must come first.
  const [pointed, way] = await game.ask(({ CGame }) =>
    ['btnStart', 'CResLine#btnJump'].map((name) =>
      CGame.ui.getPanelByName('BuildUpgradePanel')?.getButtonPos(name),
    ),
  );
  expect(pointed).toEqual(way);
  await game.tap('BuildUpgradePanel', 'CResLine/btnJump');
  await game.doubleTap('BuildUpgradePanel', 'btnStart');

  await expect.poll(() => levels(game)).toEqual([2, 2]);
  await game.seeClosed('BuildUpgradePanel');
  // Each second the warehouse takes in what lies about: in between it's told twice.
  const left = cost.map(([, amount = 0], i) => (before[i] ?? 0) - amount);
  await expect.poll(() => owned(game, items)).toEqual(left);
  expect(game.errors).toEqual([]);
});

gameTest(
  'speed-ups heal the wounded, and the window closes once all are well',
  async ({ borrow, servers }) => {
    const game = await borrow();
    const guest = servers.newPlayer({ rich: true });
    const { AutoMonster, AutoMonsterCom, Hospital } = guest.player.user;
    // Teams that hunt by themselves would have others healed meanwhile.
    for (const team of [AutoMonster, AutoMonsterCom]) if (team) team.Open = 0;
    // No archers.
    Hospital.List = Hospital.List?.slice(0, 3);
    await game.enterAs(guest);
    await game.openWindow('HospitalPanel');
    // They heal everybody, whatever the page shows.
    await game.tap('HospitalPanel', 'btnPage4');
    await game.tap('HospitalPanel', 'btnAll');
    const left = healingLeft(guest.player);
    const healing = () => guest.player.user.Hospital.List?.length;
    const patients = healing() ?? 0;
    const [herbs = 0] = await owned(game, [HERBS]);
    // As many as fit, however fast the taps, and then one that is longer than what is left.
    await game.doubleTap('SpeedUpPanel', 'comFast/btnFast');
    await expect.poll(healing).toBeLessThan(patients);
    await game.hearAnswers();
    await game.tap('SpeedUpPanel', 'lstSpeedItem/ItemCell_0');
    await expect.poll(healing).toBe(0);
    await expect.poll(async () => herbs - (await owned(game, [HERBS]))[0]!).toBe(Math.ceil(left / MINUTES));
    await game.seeClosed('SpeedUpPanel');
    expect(game.errors).toEqual([]);
  },
);
