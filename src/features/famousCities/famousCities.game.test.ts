// A round of the war for the famous cities, as a leader and a member of his alliance play it.
import { afterEach, expect, vi } from 'vitest';
import { GangPosition } from '#protocol/records/alliance';
import { ArmType } from '#protocol/records/battle';
import { FamousCityState } from '#protocol/records/war';
import { CMapIndex } from '#types/map';
import { troopRow } from '../../../content/city/troops';
import { townTables } from '../../../content/world/towns';
import type { Player } from '../../../server/game/players';
import { allianceSeats } from '../../../server/game/world/alliances/alliances';
import { postOf } from '../../../server/game/world/alliances/members';
import { arrive } from '../../../tools/arrive';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

const HOUR = 3_600_000;
const MINUTE = 60_000;
const ROW = troopRow(ArmType.Infantry, 8);
const OURS = { GangId: 20_002, GangName: 'Iron Lotus', GangCode: 'LOT' };
const HUB_TAB = 2;
const GREAT = 2;
const cities = townTables.FamousCity.slice(0, -2);

afterEach(() => void vi.restoreAllMocks());

/** The servers' clock starts with a round, and can be set forward. */
function beginRound(): (ms: number) => void {
  const clock = Date.now.bind(Date);
  let shift = -(clock() % HOUR);
  vi.spyOn(Date, 'now').mockImplementation(() => clock() + shift);
  return (ms) => {
    shift += ms;
  };
}

function enlist(player: Player, post: GangPosition): void {
  Object.assign(player.user, OURS, { IdentityLv: 20, MainLv: 6 });
  player.user.MainCity.Square = { [ROW]: { CId: ROW, Num: 300, Standby: 300, SetOut: 0, Hurt: 0 } };
  postOf(player).position = post;
}

const registered = (game: GamePage): Promise<number[]> =>
  game.ask(({ classOf }) => {
    const { it } = classOf('MCData') as never as { it(): { applyCity: number[] } };
    return it().applyCity;
  });

const isIn = (game: GamePage, phase: FamousCityState): Promise<boolean> =>
  game.ask(({ classOf }, wanted) => {
    const { it } = classOf('MCData') as never as { it(): { activytState: number } };
    return it().activytState === wanted;
  }, phase);

/** Whether the player's alliance holds a city, and who governs it. */
const holds = (game: GamePage, city: number) =>
  game.ask(({ classOf }, id) => {
    const { it } = classOf('MCData') as never as {
      it(): {
        IsSelfDefCity(city: number): boolean;
        getCityNowOwnerByID(city: number): { UName?: string } | null;
      };
    };
    return [it().IsSelfDefCity(id), it().getCityNowOwnerByID(id)?.UName ?? ''];
  }, city);

gameTest(
  'an alliance registers for a city, storms it, governs it and shares what it yields',
  async ({ borrow, servers }) => {
    const setForward = beginRound();
    const [leader, member] = [servers.newPlayer(), servers.newPlayer()];
    enlist(leader.player, GangPosition.Owner);
    enlist(member.player, GangPosition.People);
    const [first, second] = await Promise.all([borrow(), borrow()]);
    await Promise.all([first.enterAs(leader), second.enterAs(member)]);
    const forward = async (ms: number): Promise<void> => {
      setForward(ms);
      for (const game of [first, second]) await game.ask(({ Net }) => Net.ask('C2S_ServerTime', {}));
    };

    // The leader withdraws one of the cities and takes another; the member reads of it.
    await first.openWindow('ActivityMainWnd', HUB_TAB);
    await first.tap('ActivityMainWnd', 'baoMingBtn');
    const before = await registered(first);
    const wanted = cities.find(({ Id }) => !before.includes(Id));
    const city = wanted?.Id ?? 0;
    for (const id of [before[0], city]) await first.tap('McBaoMingWnd', `city_${id}`);
    await first.tap('McBaoMingWnd', 'btnSend');
    await expect.poll(() => registered(first)).toEqual([before[1] ?? 0, city].sort((a, b) => a - b));
    await second.openWindow('ActivityMainWnd', HUB_TAB);
    await expect.poll(() => registered(second)).toContain(city);

    // In the battle his army takes the city, and holds it long enough.
    await forward(11 * MINUTE);
    await expect.poll(() => isIn(first, FamousCityState.Battle)).toBe(true);
    await first.closeWindows();
    await first.showMap(CMapIndex.WORLD_MAP);
    const [x = 0, y = 0] = wanted?.Pos ?? [];
    await first.ask(
      ({ classOf }, [column, row]) => {
        const { it } = classOf('MapMgr') as never as {
          it(): { sendWorldMapInfo(...where: unknown[]): void };
        };
        it().sendWorldMapInfo(column, row, true);
      },
      [x, y] as const,
    );
    await first.tap('WorldEmperorInfoPanel', 'comInfo/btnAct5');
    await first.tap('FightNewPlanWnd', 'btnAuto');
    await first.tap('FightNewPlanWnd', 'btnBattle');
    await arrive(leader);
    await expect.poll(() => holds(second, city)).toEqual([true, '']);
    await forward(16 * MINUTE);
    await expect.poll(() => holds(second, city)).toEqual([true, leader.player.user.Name]);

    // He gives the member a share, who reads of it in the chronicle.
    await first.closeWindows();
    await first.openWindow('UnionMCAwardWnd', wanted?.Type === GREAT ? 1 : 0);
    await first.tap('UnionMCAwardWnd', 'award_0/fenPeibtn');
    await first.tap('MCFenPeiWnd', `member_${member.player.user.UserID}`);
    await first.tap('MCFenPeiWnd', 'btn');
    await second.closeWindows();
    await second.openWindow('UnionMCAwardWnd', 2);
    await second.tap('UnionMCAwardWnd', 'recordBtn');
    await second.tap('MCRecordWnd', 'tab_fpBtn');
    await expect
      .poll(() =>
        second.ask(({ CGame }) => {
          const panel = CGame.ui.getPanelByName('MCRecordWnd') as never as {
            view: { list: { itemCount: number } };
          };
          return panel.view.list.itemCount;
        }),
      )
      .toBe(1);

    // Between the battles members work for a city that isn't taken yet: with the last donation it is.
    const next = cities.find(({ Id }) => Id !== city)?.Id ?? 0;
    const { features, user } = member.player;
    features.citiesGiven = [[next, 19]];
    // The client hears of it with the next phase.
    await forward(25 * MINUTE);
    await expect.poll(() => holds(first, next)).toEqual([true, '']);
    features.cityWork = [['donate', 9]];
    await second.closeWindows();
    await second.openWindow('UnionMainWnd', 0);
    await second.openWindow('UnionScienceWnd');
    await second.tap('UnionScienceWnd', 'science_1');
    await second.tap('UnionDonateWnd', 'donateBtn2');
    await expect.poll(() => holds(first, next)).toEqual([true, user.Name]);

    // In the next round what he took in this one doesn't keep him from registering for others.
    await forward(10 * MINUTE);
    await expect.poll(() => isIn(first, FamousCityState.Apply)).toBe(true);
    await expect.poll(() => registered(first)).not.toContain(city);
    const proposed = await registered(first);
    const another = cities.find(({ Id }) => ![city, next, ...proposed].includes(Id))?.Id ?? 0;
    await first.closeWindows();
    await first.openWindow('McBaoMingWnd');
    for (const id of [...proposed, another]) await first.tap('McBaoMingWnd', `city_${id}`);
    await first.tap('McBaoMingWnd', 'btnSend');
    await expect.poll(() => registered(first)).toEqual([another]);
    expect([first, second].flatMap(({ errors }) => errors)).toEqual([]);
  },
);

/** What windows ask about the cities. */
const QUESTIONS = ['C2S_FCState', 'C2S_FCApply', 'C2S_FCALL', 'C2S_FCQuery', 'C2S_FCRewardQuery'] as const;

/** Tells what is asked about the cities while the game's clock goes through the minute around a moment. */
const askedAround = async (game: GamePage, moment: number): Promise<string[]> =>
  game.ask(
    async ({ CGame, Net, stepFrame }, [end, questions]) => {
      const answers = async (): Promise<void> => {
        do {
          await new Promise((goOn) => setTimeout(goOn, 10));
          stepFrame();
        } while (questions.some((name) => Net.isAsked(name)));
      };
      // What the window has asked for when it opened, and again as its news came.
      for (let frame = 0; frame < 20; frame++) await answers();
      const send = Net.sendMsg;
      const asked: string[] = [];
      Object.assign(Net, {
        sendMsg(name: string, message: object) {
          asked.push(name);
          Reflect.apply(send, Net, [name, message]);
        },
      });
      for (let second = -30; second < 30; second++) {
        // The clock waits for answers, however long they take.
        Object.defineProperty(CGame.time, 'serverTime', { value: end + second, configurable: true });
        CGame.dispatchEvent(99_999);
        await answers();
      }
      Reflect.deleteProperty(CGame.time, 'serverTime');
      Object.assign(Net, { sendMsg: send });
      return asked.filter((name) => name.startsWith('C2S_FC'));
    },
    [moment, QUESTIONS] as const,
  );

gameTest('countdowns wait for news; only those of rewards ask, and not all the time', async ({ enter }) => {
  beginRound();
  const { gang } = allianceSeats.find((seat) => seat.gang.Id !== OURS.GangId) ?? {};
  const great = cities.findLast(({ Type }) => Type === GREAT)?.Id ?? 0;
  const game = await enter((player) => {
    enlist(player, GangPosition.Owner);
    // The other alliance has cities of its own by now.
    Object.assign(player.user, { GangId: gang?.Id, GangName: gang?.Name, GangCode: gang?.Code });
    player.features.citiesGiven = [[great, 20]];
  });
  const times = (): Promise<readonly [phase: number, reward: number]> =>
    game.ask(({ classOf }, city) => {
      const { it } = classOf('MCData') as never as {
        it(): { activityTime: number; getCityInfoByID(id: number): { rewardTime: number } | null };
      };
      return [it().activityTime, it().getCityInfoByID(city)?.rewardTime ?? 0] as const;
    }, great);
  await expect.poll(async () => (await times()).every((time) => time > 0)).toBe(true);
  const [phase, reward] = await times();

  await game.openWindow('ActivityMainWnd', HUB_TAB);
  await game.see('ActivityMainWnd', 'checkRuleBtn');
  // The page also asks when news come; a countdown would ask each time.
  await expect.poll(() => askedAround(game, phase)).toEqual([]);
  await game.closeWindows();
  await game.openWindow('UnionMCAwardWnd', 1);
  await game.see('UnionMCAwardWnd', 'award_1/fenPeibtn');
  expect(await askedAround(game, reward)).toEqual(Array.from({ length: 3 }, () => 'C2S_FCRewardQuery'));
  await game.closeWindows();
  await game.openWindow('McAwardAllWnd', great, null);
  await game.tap('McAwardAllWnd', 'tab_zlAward');
  expect(await askedAround(game, reward)).toEqual(Array.from({ length: 3 }, () => 'C2S_FCQuery'));
});
