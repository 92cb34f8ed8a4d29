// From the mist over the next area to its building: the battle for it is planned, lost, won and paid out.
import { expect } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { troopRow } from '../../content/city/troops';
import type { GamePage } from '../../tools/GamePage';
import { gameTest } from '../../tools/gameTest';
import type { BattleMgr } from './BattleMgr';

const RECRUIT = troopRow(ArmType.Infantry, 1);
const RESERVES = { Num: 50, Standby: 50, SetOut: 0, Hurt: 0 };

/** Taps a button of the sign over the next area. */
async function tapSign(game: GamePage, button: 'btnUnlock' | 'btnDuplicate'): Promise<void> {
  const place = (): Promise<[number, number] | null> =>
    game.ask(({ CGame, city }, name) => {
      const { scale, left, top } = CGame.stageMain.layout;
      const spot = city().nextArea.getButtonPos(name);
      const menu = spot && CGame.stageMain.hitTest(spot.x, spot.y);
      let isSign = false;
      for (let at = menu; at; at = at.parent) isSign ||= at.name === 'duplicateMenu';
      return spot && isSign ? [spot.x * scale + left, spot.y * scale + top] : null;
    }, button);
  let spot: [number, number] | null = null;
  await expect
    .poll(async () => {
      await game.closeWindows();
      spot = await place();
      return spot;
    })
    .not.toBeNull();
  await game.page.mouse.click(...(spot as unknown as [number, number]));
}

/** Nobody waits for the charge: the battle runs at ten times its speed. */
const hurry = (game: GamePage): Promise<void> =>
  game.ask(({ classOf }) => (classOf('BattleMgr') as unknown as typeof BattleMgr).it().setJumpModel(true));

const isDecided = (game: GamePage): Promise<boolean> =>
  game.ask(({ classOf }) => {
    const layer = (classOf('BattleMgr') as unknown as typeof BattleMgr).it().getMapLayer();
    return layer?.field.isLive === false;
  });

const gold = (game: GamePage): Promise<number> => game.ask(({ App }) => App.P.getAllMoney());
const battles = (game: GamePage): Promise<number> =>
  game.ask(({ App }) => Object.keys(App.P.getUserData()?.Chapter?.List ?? {}).length);
const area = (game: GamePage): Promise<number> =>
  game.ask(({ CMapData }) =>
    CMapData.it().getMapUnlockIndex(...(CMapData.it().getNextUnlockPos() ?? [0, 0])),
  );

/** Plans a battle for the next area. */
async function goToBattle(game: GamePage, choice: string): Promise<void> {
  // What greets a player who has just come back may take the first tap.
  await expect
    .poll(async () => {
      await tapSign(game, 'btnDuplicate');
      await game.settle();
      return game.isOpen('BuildUnlockInfoPanel');
    })
    .toBe(true);
  await game.tap('BuildUnlockInfoPanel', 'btnBattle');
  await game.tap('FightNewPlanWnd', choice);
  await game.tap('FightNewPlanWnd', 'btnBattle');
}

const backInCity = (game: GamePage): Promise<void> =>
  expect
    .poll(() =>
      game.ask(
        ({ CGame, journey }) => journey.isReturning || Boolean(CGame.ui.getPanelByName('FightPVEWnd')),
      ),
    )
    .toBe(false);

gameTest(
  'the next area of the city is fought for: lost, won in spite of two broken lines, and paid out',
  async ({ borrow, servers }) => {
    const game = await borrow();
    const guest = servers.newPlayer();
    guest.player.user.MainCity.Square = { [RECRUIT]: { CId: RECRUIT, ...RESERVES } };
    await game.enterAs(guest);
    const first = await area(game);
    await tapSign(game, 'btnUnlock');
    await expect.poll(() => battles(game)).toBe(1);

    await goToBattle(game, 'lstArms/ArmyCell_0/btnMax');
    // One against many: he is asked whether he means it.
    await game.tap('HelpWnd', 'goFightBtn');
    await game.waitFor('FightPVEWnd');
    await hurry(game);
    await game.tap('FightDefeatWnd', 'BtnBack');
    await backInCity(game);
    expect(await battles(game)).toBe(1);

    // A line that breaks ends no battle.
    const before = await gold(game);
    await goToBattle(game, 'btnAuto');
    await game.waitFor('FightPVEWnd');
    await game.loseLine(servers);
    await game.waitFor('HudWnd');
    expect(await isDecided(game)).toBe(false);

    // It breaks again, when he has just won: the outcome is told when he is back.
    await hurry(game);
    await expect.poll(() => isDecided(game)).toBe(true);
    servers.game.closeSockets();
    await game.tap('FightVictoryWnd', 'BtnBack');
    await expect.poll(() => battles(game)).toBe(0);
    await expect.poll(() => gold(game)).toBeGreaterThan(before);
    await expect.poll(() => area(game)).not.toBe(first);
    expect(game.errors).toEqual([]);
  },
);
