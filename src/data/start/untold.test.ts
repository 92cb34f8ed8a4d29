// What a server tells only when it's asked: who stays in the game learns of it all the same.
import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#core/hub/App';
import { Net } from '#core/net/Net';
import { useWindows } from '#data/testingWindows';
import { advance } from '#engine/index';
import { worldMarches } from '#map/data/worldMarches';
import { MapMgr } from '#map/messages/MapMgr';
import { GHelp } from '#protocol/records/alliance';
import { TokenType } from '#protocol/records/item';
import { FamousCityState } from '#protocol/records/war';
import { MarchType } from '#protocol/records/world';
import { army } from '../../../server/game/league';
import { now, type Player } from '../../../server/game/players';
import { announce, setOut } from '../../../server/game/world/marches';
import { joined } from '../../../tools/joined';
import { MCData } from '../famousCities/MCData';
import { DragonComingData } from '../worldBoss/DragonComingData';

useWindows();
await import('#login/LoginMgr');
const game = await joined();

const HOUR = 3600;
let accounts = 0;
let me: Player;
let other: Player;

beforeEach(() => {
  [me, other] = [game.enter(++accounts, 1), game.enter(++accounts, 1)];
  for (const one of [me, other]) game.drill(one, 10_000);
  const letter = String.fromCharCode(64 + accounts);
  game.found(other, `Team${letter}`, letter.repeat(3));
  game.join(me, other);
});

test('the phases of the war for the cities, each time', () => {
  game.until(HOUR, 50 * 60, 60);
  game.show(me);
  const phases = [0, 10 * 60, 40 * 60, 0].map((begins) => {
    game.until(HOUR, begins, 60);
    game.wait(5);
    return MCData.it().activytState;
  });
  expect(phases).toEqual([
    FamousCityState.Apply,
    FamousCityState.Battle,
    FamousCityState.Reward,
    FamousCityState.Apply,
  ]);
});

test('that his alliance’s trial at the ruins has begun, how it goes on, and that it’s over', () => {
  game.until(24 * HOUR, 20 * HOUR, 600);
  game.show(me);
  game.ask(other, 'C2S_RuinsProbeStart', {});
  const trial = () => App.P.getRuinsData();
  game.wait(65);
  expect([trial().IsGangActivityOpen(), trial().getGangCurrentStep()]).toEqual([true, 1]);
  game.wait(180);
  expect(trial().getGangCurrentStep()).toBe(2);
  game.wait(2 * HOUR, 30);
  expect(trial().IsGaneActivityEnd()).toBe(true);
});

test('that his call for help is over when the research is, so that he can call again', () => {
  me.user.College.List = { 1: { Type: 1, CId: 1, Time: now() + 60 } };
  game.show(me);
  game.play('C2S_GangSendHelp', { Type: GHelp.ArmEnhance, Text: '', Arr: [] });
  const ownCalls = () => App.F.getGangHelpList().filter(({ UId }) => UId === me.user.UserID);
  expect(ownCalls()).toHaveLength(1);
  game.wait(65);
  expect(ownCalls()).toEqual([]);
});

test('that the travelling merchant has come', () => {
  me.user.ShopUpdate = { Flag: 0, OTime: 0, ETime: now() + 60, Num: 0 };
  game.show(me);
  game.wait(65);
  expect(App.P.getShopData().IsTimeLimitOpen()).toBe(true);
});

test('a server that has nothing new yet, or only what is over again, isn’t asked again and again', () => {
  me.user.ShopUpdate.ETime = now() + 60;
  game.show(me);
  const ask = vi.spyOn(Net, 'ask').mockReturnValue(true);
  const questions = () => ask.mock.calls.filter(([name]) => name === 'C2S_ShopList').length;
  game.wait(120);
  expect(questions()).toBe(1);
  ask.mockImplementation(() => {
    App.P.getShopData().setUpgradeData({ Flag: 0, OTime: 0, ETime: now() - 1, Num: 0 });
    return true;
  });
  Net.ask('C2S_ShopList', {});
  ask.mockClear();
  game.wait(150);
  expect(questions(), 'once a minute').toBe(3);
  ask.mockRestore();
});

test('the armies that were on their way before he looked at the world, and who has hurried since', () => {
  const world = game.world(1);
  const march = setOut(world, other, { type: MarchType.Camp, at: { X: 1, Y: 1 } });
  game.show(me);
  const seen = () => worldMarches.getWorldMarchByID(march.record.Id);
  const lookAround = () => {
    MapMgr.it().sendWorldMapRefresh(50, 50);
    // Marches are asked for once the view rests.
    advance(1000);
    game.settle();
  };
  expect(seen()).toBeNull();
  lookAround();
  expect(seen()?.userName).toBe(other.user.Name);
  // Once all is known of it, lists bring what has changed.
  announce(world, march);
  march.record.ETime -= 60;
  lookAround();
  expect(seen()).toMatchObject({ isFullInfo: true, endTime: march.record.ETime });
});

test('what his alliance’s shop has left after he has bought, and how often he may still attack the dragon', () => {
  game.until(2 * HOUR, 120, 60);
  me.user.Tokens[TokenType.GangContr] = 1e6;
  game.show(me);
  const left = () => App.F.getDShopShows()[0]?.DNum ?? 0;
  const before = left();
  game.play('C2S_GDShopBuy', { Idx: 0, Num: 2, Type: 0 });
  expect(left()).toBe(before - 2);

  const dragon = DragonComingData.it();
  const attacks = dragon.lastBattleTime;
  const Pos = dragon.getMonsterList()[0]?.Pos ?? { X: 0, Y: 0 };
  expect(game.play('C2S_WMDragonComing', { Pos, Info: army(5) }).Ret).toBe(1);
  expect(dragon.lastBattleTime).toBe(attacks - 1);
});
