// A page that isn't loaded anew: what one player may not leave to the next, and what he himself finds on a new day.
import { expect } from 'vitest';
import { Step } from '#core/start/journey';
import type { CommonRollContent } from '#data/broadcast/CommonRollContent';
import { ArmType, type BattleInfoEx } from '#protocol/records/battle';
import { BCST_TYPE, BROADCAST } from '#types/broadcast';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { troopRow } from '../../content/city/troops';
import { pass } from '../../server/clock';
import { secondsToMidnight } from '../../server/game/day';
import { now } from '../../server/game/players';
import type { Guest } from '../../server/main';
import type { GamePage } from '../../tools/GamePage';
import { gameTest } from '../../tools/gameTest';
import type { InGame } from '../../tools/inGame';
import type { BattleMgr } from '../battle/BattleMgr';

const DAY = 86_400;
const SOON = { timeout: 8000 };

const ARMY: BattleInfoEx = {
  Info: {
    GodId: 0,
    Hero: [],
    Plan: [{ CId: troopRow(ArmType.Infantry, 1), Type: ArmType.Infantry, Num: 5, Hp: 0 }],
  },
  Attr: { AHp: 900_000_000 },
};

/** As "More → Account → OK" does. */
const logOut = (game: GamePage): Promise<void> => game.ask(({ ChannelMgr }) => ChannelMgr.it().logoutAc());

const showNews = (game: GamePage, news: string[]): Promise<void> =>
  game.ask(
    ({ classOf }, [texts, type, bcstFlag]) => {
      const roll = classOf('CommonRollContent') as unknown as typeof CommonRollContent;
      for (const text of texts) roll.showRollContent({ text, rollNum: 1, type, bcstFlag });
    },
    [news, BCST_TYPE.Bcst_Type_Base, BROADCAST.TYPE_0] as const,
  );

gameTest(
  'a beginner’s battles don’t run at the speed of the player before him',
  async ({ open, servers }) => {
    const game = await open();
    await game.enterAs(servers.newPlayer());
    await game.ask(({ classOf }) =>
      (classOf('BattleMgr') as unknown as typeof BattleMgr).it().setMulSpeed(2),
    );
    await logOut(game);
    const beginner = servers.newPlayer();
    // Too young to choose a speed: he can't take it back.
    beginner.player.user.IdentityLv = 2;
    await game.enterAs(beginner);
    const fight = [ARMY, Kind.Type_2_Chapter] as const;
    await game.ask(({ classOf }, [army, kind]) => {
      (classOf('BattleMgr') as unknown as typeof BattleMgr).it().enterBattle(army, army, kind, 3);
    }, fight);
    await game.waitFor('FightPVEWnd');
    const speed = await game.ask(({ classOf }) =>
      (classOf('BattleMgr') as unknown as typeof BattleMgr).it().getMulSpeed(),
    );
    expect(speed).toBe(1);
  },
);

gameTest('news of another world don’t roll over this one', async ({ open, servers }) => {
  const game = await open();
  await game.enterAs(servers.newPlayer({ rich: true }));
  await showNews(game, ['first of the old world', 'second of the old world']);
  await logOut(game);
  await game.enterAs(servers.newPlayer());
  await showNews(game, ['news of the new world']);
  const text = (): Promise<string | undefined> =>
    game.ask(
      ({ CGame }) => CGame.ui.getPanel('RollContentWnd')?.view.rollContentCellBg.contentCell.desStr.text,
    );
  await expect.poll(text, SOON).toMatch(/world/);
  expect(await text()).toBe('news of the new world');
});

gameTest(
  'what was to open in the world doesn’t open in the next player’s city',
  async ({ open, servers }) => {
    const game = await open();
    await game.enterAs(servers.newPlayer());
    // He is on his way into the world, to look for monsters there.
    await game.ask(({ CMapData }) => {
      CMapData.it().setAutoOpenWnd('WorldSearchPanel', [1]);
      // Nor is a building of his alliance offered there.
      Object.assign(CMapData.it(), { gangBuildCfgID: 1, gangBuildUnitID: 'tower' });
    });
    await logOut(game);
    await game.enterAs(servers.newPlayer());
    expect(await game.isOpen('WorldSearchPanel')).toBe(false);
    const building = ({ CMapData }: InGame) => [CMapData.it().gangBuildCfgID, CMapData.it().gangBuildUnitID];
    expect(await game.ask(building)).toEqual([0, '']);
  },
);

gameTest('also whoever waits long for his first way in is taken for himself', async ({ open, servers }) => {
  const game = await open();
  await game.enterAs(servers.newPlayer());
  await game.ask(({ CMapData }) => CMapData.it().setAutoOpenWnd('WorldSearchPanel', [1]));
  await logOut(game);
  servers.game.silent = true;
  const isIn = game.enterAs(servers.newPlayer());
  await game.until('The way into the game', ({ journey }, enters) => journey.step === enters, Step.Enters);
  // Until the game tries again by itself.
  await game.pass(21_000);
  servers.game.silent = false;
  await isIn;
  expect(await game.isOpen('WorldSearchPanel')).toBe(false);
});

gameTest('another account comes to its own city on channels without a choice', async ({ open, servers }) => {
  const game = await open();
  const guest = servers.newPlayer();
  await game.enterAs(guest);
  const logIn = async ({ name, password }: Guest): Promise<string> => {
    await logOut(game);
    await game.see('LoginWindow', 'btnLogin');
    await game.ask(({ login }, account) => login().C2SLogin(...account), [name, password] as const);
    await game.reachCity();
    return game.ask(({ App }) => App.P.getName());
  };
  // He moves to another server, in the window for that, and begins anew there.
  await game.ask(({ ChannelMgr, login }) => {
    ChannelMgr.it().agent = 'deraderEDI';
    login().chooseServer(login().getServerInfoByIndex(3));
  });
  expect(await logIn(guest)).not.toBe(guest.player.user.Name);
  const next = servers.newPlayer();
  expect(await logIn(next)).toBe(next.player.user.Name);
});

gameTest('a new day greets whoever comes back by himself, too', async ({ open, servers }) => {
  const game = await open();
  await game.enterAs(servers.newPlayer());
  const login = await game.ask(({ login }) => login().getLoginKey());
  servers.game.closeSockets();
  pass(DAY);
  await game.until(
    'The way back',
    ({ journey, login }, old) => login().getLoginKey() !== old && !journey.isAway,
    login,
  );
  await expect.poll(() => game.isOpen('ServerDayGiftWnd'), SOON).toBe(true);
});

gameTest('after midnight other cities have gifts again', async ({ open, servers }) => {
  const game = await open();
  const guest = servers.newPlayer();
  guest.player.user.Visit.VisitAwardNum = 99;
  await game.enterAs(guest);
  const left = (): Promise<number> =>
    game.ask(({ CMapData }) => CMapData.it().getVisitMainCityAwardLastNum());
  expect(await left()).toBe(0);
  pass(secondsToMidnight(now()) + 1);
  servers.game.newDay();
  await expect.poll(left, SOON).toBeGreaterThan(0);
});
