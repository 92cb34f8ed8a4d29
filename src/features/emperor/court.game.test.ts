// The throne as two rulers of one alliance see it: they win the city, one is crowned, and both make use of it.
import { expect } from 'vitest';
import type { List, TextView } from '#kit/index';
import type { ItemPair, Point } from '#protocol/common';
import { GangPosition } from '#protocol/records/alliance';
import { ArmType } from '#protocol/records/battle';
import { ArmState } from '#protocol/records/city';
import { ArrowType, MapObjType } from '#protocol/records/world';
import { ActivityTab } from '#types/activities';
import { troopRow } from '../../../content/city/troops';
import { Matter } from '../../../content/rules/court';
import { now, pass } from '../../../server/clock';
import { addUnit } from '../../../server/game/city/board';
import { allianceSeats } from '../../../server/game/world/alliances/alliances';
import { postOf } from '../../../server/game/world/alliances/members';
import type { Guest } from '../../../server/main';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

const WAR = 3600;
/**
 * A round lasts 3 * 3600 = 10800. The first test storms the city from 1800 on, and the second
 * counts on peace at 5400. passTo() adds a whole round before taking the remainder, so the wait is
 * never negative: at 9000, asking for 1800 waits 3600.
 */
const ROUND = 3 * WAR;
const CHANCELLOR = 2;
const MEDALS = 16;
const RICH = 9000;
const GOLD = 400_001;
const INFANTRY = troopRow(ArmType.Infantry, 8);
const ARMY = 60;

/** Lets the servers' clock run until it's so late in a round of wars. */
const passTo = (moment: number): void => pass((ROUND + moment - (now() % ROUND)) % ROUND);

/**
 * Only what the tests call. The class is fetched by its name inside the page, so its type has to
 * be asserted.
 */
interface Store {
  it(): { getEmperorCityData(): Court; getEmperorCity(): { Pos: Point } | null };
}

/** What the game knows of the court. */
const court = (game: GamePage) =>
  game.ask(({ classOf }) => (classOf('EmperorData') as unknown as Store).it().getEmperorCityData());

/**
 * The maps have different keys: PosList goes by player, GCZLMap by decree, GiftLogs by gift and
 * then by player, DLPHData by kind of trouble. An entry may be absent, hence the undefined.
 */
interface Court {
  Money: number;
  Dui: number;
  OwnerCur: { UId: number; Set: number; Name: string; Notice: string };
  ResAddType: number;
  PosList: Record<string, { Pos: number } | undefined>;
  GCZLMap: Record<string, { State: number; Money: number } | undefined>;
  BoxLogs: { Items: ItemPair[] }[];
  GiftLogs: Record<string, object | undefined>;
  DLPHData: Record<string, { Time: number } | undefined>;
}

/** Before he enters: soldiers of a new kind would be presented. */
function recruit({ player }: Guest): void {
  // Each soldier is a unit of his own and gets his own X, from 0 to 59.
  for (let i = 0; i < ARMY; i++)
    addUnit(player, { Type: MapObjType.Arm, CId: INFANTRY, Pos: { X: i, Y: 0 }, ArmState: ArmState.Standby });
}

/** Sends an army that is strong enough, and waits until it stands in the city. */
async function storm(game: GamePage, { player }: Guest): Promise<void> {
  // Reads the server's record of the player, not the page, and does so afresh at each call, so
  // that polling sees changes.
  const marches = () => Object.values(player.user.WorldMap.Marches ?? {});
  const { Pos } = await game.until("The emperor's city", ({ classOf }) =>
    (classOf('EmperorData') as unknown as Store).it().getEmperorCity(),
  );
  // Doesn't wait for the answer; that the army has left is seen from the march that appears on the
  // server.
  await game.ask(({ Net }, army) => void Net.ask('C2S_EmperorCityGo', army), {
    Pos,
    Info: { Plan: [{ CId: INFANTRY, Num: ARMY, Hp: 0 }], GodId: 0 },
  });
  // Has to come before the clock is moved: without a march ETime would count as 0 and the step
  // would be negative.
  await expect.poll(() => marches().length).toBe(1);
  // One more than the time that is left, so the clock stands just past the arrival: with 100 to go
  // it moves by 101.
  pass((marches()[0]?.ETime ?? 0) - now() + 1);
  // Asks for the city before each look at the arrow, so the server has a request to handle after
  // its clock was moved.
  const arrow = async () => {
    await lookAgain(game);
    return marches()[0]?.Arrow;
  };
  await expect.poll(arrow).toBe(ArrowType.Stop);
}

const enterCourt = async (game: GamePage): Promise<void> => {
  await game.openWindow('ActivityMainWnd', ActivityTab.emperor);
  await game.tap('ActivityMainWnd', 'baoMingBtn');
  await game.tap('WorldEmperorInfoPanel', 'btnAct2');
};

/**
 * Resolves once the request is sent, not once it's answered, so whoever waits for a change has to
 * poll for it.
 */
const lookAgain = (game: GamePage) => game.ask(({ Net }) => void Net.ask('C2S_EmperorCityInfo', {}));

// Two pages play at once, so that what one ruler does can be checked in what the other's game
// knows of the court.
gameTest(
  'who wins the throne crowns, appoints, decrees and gives; others pay, and stir up trouble',
  async ({ borrow, servers }) => {
    passTo(WAR / 2);
    const [first, second] = await Promise.all([borrow(), borrow()]);
    const [ada, ben] = [servers.newPlayer(), servers.newPlayer()];
    const { Id: GangId = 0, Name: GangName, Code: GangCode } = allianceSeats[0]?.gang ?? {};
    // Both get the same alliance, level and medals before they enter, so their games start with
    // these values.
    for (const { player } of [ada, ben]) {
      Object.assign(player.user, { GangId, GangName, GangCode, IdentityLv: 20, MainLv: 6 });
      player.user.Tokens[MEDALS] = RICH;
    }
    // Ada's post puts her at the head of the list when the ruler to be crowned is chosen.
    postOf(ada.player).position = GangPosition.Owner;
    recruit(ada);
    await Promise.all([first.enterAs(ada), second.enterAs(ben)]);
    const [adaId, benId] = [ada.player.user.UserID, ben.player.user.UserID];

    // The war begins for them, too.
    pass(1);
    await storm(first, ada);
    // The war had at most half its length left, so a whole WAR more ends it and still stays short
    // of the next round.
    pass(WAR);
    // The city is won but nobody is crowned yet; the crowning below turns Set into 1.
    await expect.poll(async () => (await court(second)).OwnerCur.Set).toBe(0);

    // From the page of activities to the city, and into the court.
    await enterCourt(first);
    await first.tap('EmperorOfficialWnd', 'btnJoin');
    // No row is tapped: the first one is marked from the start, and the list goes by post, so this
    // chooses Ada.
    await first.tap('EmperorUserSelectWnd', 'btn');
    await first.tap('TipPanel', 'btnYes');
    await expect.poll(async () => (await court(second)).OwnerCur).toMatchObject({ UId: adaId, Set: 1 });

    // Searches for a ruler and confirms the first row. For an office its holder would be listed
    // first, so this works only while the office is free or is his already.
    const choose = async (name: string): Promise<void> => {
      await first.tap('EmperorUserSelectWnd', 'editTxt');
      await first.page.keyboard.type(name);
      await first.tap('EmperorUserSelectWnd', 'searchBtn');
      // The old list stays until the result arrives. Confirming sooner would choose whoever headed
      // it, so the first name shown has to match.
      await expect
        .poll(() =>
          first.ask(({ CGame }) => {
            const shown = CGame.ui.getPanelByName('EmperorUserSelectWnd')?.find('playerName');
            return (shown as TextView | null)?.text;
          }),
        )
        .toBe(name);
      await first.tap('EmperorUserSelectWnd', 'btn');
    };

    // An office, a gift, another name for the realm.
    await first.closeWindows();
    await first.openWindow('EmperorOfficeInfoWnd', CHANCELLOR);
    await first.tap('EmperorOfficeInfoWnd', 'appointBtn');
    await choose(ben.player.user.Name);
    await expect.poll(async () => (await court(second)).PosList[benId]?.Pos).toBe(CHANCELLOR);
    await first.openWindow('EmperorGiftWnd', 2);
    await first.tap('EmperorGiftWnd', 'lstGift/btnUse');
    await choose(ben.player.user.Name);
    // The keys of an object are strings, so the id is turned into one. Being the only key, it also
    // shows that nobody else got this gift.
    await expect.poll(async () => Object.keys((await court(second)).GiftLogs[1] ?? {})).toEqual([`${benId}`]);
    await first.closeWindows();
    await first.openWindow('EmperorMainWnd', 1);
    await first.tap('EmperorMainWnd', 'recordBtn');
    await choose(ben.player.user.Name);
    await first.tap('EmperorResDistributionWnd', 'list/btnAdd');
    // Somebody donates meanwhile.
    await first.ask(({ CGame }) => void CGame.dispatchEvent(71005));
    await first.tap('EmperorResDistributionWnd', 'btn');
    // The one piece added before the event has to survive it: a list reset by the donation would
    // give no such log.
    await expect.poll(async () => (await court(second)).BoxLogs.at(-1)?.Items).toEqual([[GOLD, 1]]);
    await first.closeWindows();
    await first.openWindow('EmperorChangeNameWnd');
    // Empties the field first; otherwise the new name would be typed into the old one.
    await first.tap('EmperorChangeNameWnd', 'clearBtn');
    await first.tap('EmperorChangeNameWnd', 'editDes');
    await first.page.keyboard.type('Lotus Land');
    await first.tap('EmperorChangeNameWnd', 'changeBtn');
    await expect.poll(async () => (await court(second)).OwnerCur.Name).toBe('Lotus Land');

    // The chancellor gives to the treasury and begins to collect for a policy.
    const { Money } = await court(second);
    await second.openWindow('EmperorMainWnd', 0);
    await second.tap('EmperorMainWnd', 'donationBtn');
    await second.tap('EmperorDonateWnd', 'tenDonationBtn');
    // Compared with the sum read just before, so it doesn't matter what the treasury already held.
    await expect.poll(async () => (await court(first)).Money).toBe(Money + 2000);
    // He pays exactly what the treasury gains: 9000 - 2000 = 7000.
    expect(ben.player.user.Tokens[MEDALS]).toBe(RICH - 2000);
    // While nothing is funded there is nothing to give to.
    await second.closeWindows();
    // Called directly and without waiting for the window, since it's expected to close by itself.
    await second.ask(({ CGame }) => void CGame.ui.showPanel('EmperorDonateWnd', 1));
    await second.seeClosed('EmperorDonateWnd');
    await second.openWindow('EmperorMainWnd', 2);
    await second.tap('EmperorMainWnd', `decree_${Matter.Harvest}`);
    await second.tap('EmperorStrategyWnd', 'oneBtn');
    // Without an entry this would be undefined, so 0 proves that collecting for the decree has
    // begun.
    await expect.poll(async () => (await court(first)).GCZLMap[Matter.Harvest]?.State).toBe(0);

    // The emperor trades on the black market, until trouble that others have paid for closes it.
    await first.closeWindows();
    await first.openWindow('EmperorMainWnd', 2);
    await first.tap('EmperorMainWnd', 'tabBtn_1');
    const trade = async (): Promise<void> => {
      await first.tap('EmperorMainWnd', `decree_${Matter.BlackMarket}`);
      await first.tap('EmperorStrategyWnd', 'oneBtn');
    };
    await trade();
    await expect.poll(async () => (await court(second)).Dui).toBe(1);
    // Sends 4000 / 50 - 1 = 79 payments, 3950 in all, which leaves the trouble one payment short
    // of 4000. The tap below gives the last one through the window.
    await second.ask(
      ({ Net }, payments) => {
        for (let i = 0; i < payments; i++)
          Net.getConnection().sendMsg('C2S_EmperorCityDLPH', { DLPH: 4, Money: 50 });
      },
      4000 / 50 - 1,
    );
    await second.closeWindows();
    await second.openWindow('EmperorMakeTroubleWnd');
    await second.tap('EmperorMakeTroubleWnd', 'trouble_4/BtnCostIcon_2');
    await expect.poll(async () => (await court(first)).DLPHData[4]?.Time ?? 0).toBeGreaterThan(0);
    await trade();
    await lookAgain(first);
    // The second trade was tapped just like the first, but the count stays at 1, because the
    // trouble has closed the market.
    expect((await court(first)).Dui).toBe(1);
    // An error on either page fails the test, even if each step above went through.
    expect([first, second].flatMap(({ errors }) => errors)).toEqual([]);
  },
);

gameTest(
  'who reigns dismisses, writes to all, changes what is funded, takes its money and enacts a bonus',
  async ({ enter }) => {
    // In the peace after the next war: the trouble of the test before is over.
    passTo(1.5 * WAR);
    // The callback prepares the player before he enters, with a reign that is due soon, so no city
    // has to be stormed here.
    const game = await enter(({ user, features }) => {
      Object.assign(user, { IdentityLv: 20, MainLv: 6 });
      features.reigns = { soon: true };
    });
    await lookAgain(game);
    // The list goes by player, so an office is looked for among its values.
    const officeHolder = async (office: number) =>
      Object.values((await court(game)).PosList).some((holder) => holder?.Pos === office);
    // The chancellor has to be there first, or his absence after the dismissal would prove
    // nothing.
    await expect.poll(() => officeHolder(CHANCELLOR)).toBe(true);

    await game.openWindow('EmperorOfficeInfoWnd', CHANCELLOR);
    await game.tap('EmperorOfficeInfoWnd', 'outgoingBtn');
    await expect.poll(() => officeHolder(CHANCELLOR)).toBe(false);

    await game.closeWindows();
    await game.openWindow('EmperorMainWnd', 0);
    await game.tap('EmperorMainWnd', 'editBtn');
    await game.tap('EmperorChangeNoticWnd', 'editDes');
    // Selects the old notice, so that typing replaces it.
    await game.page.keyboard.press('Control+A');
    await game.page.keyboard.type('Bread for all');
    await game.tap('EmperorChangeNoticWnd', 'changeBtn');
    await expect.poll(async () => (await court(game)).OwnerCur.Notice).toBe('Bread for all');

    // What was given for the harvest goes to the roads, and from there into the treasury.
    const { Money, GCZLMap } = await court(game);
    const given = GCZLMap[Matter.Harvest]?.Money ?? 0;
    // With nothing given, the sums compared below would match even if no money had moved.
    expect(given).toBeGreaterThan(0);
    await game.tap('EmperorMainWnd', 'btnPage3');
    await game.tap('EmperorMainWnd', `decree_${Matter.Roads}`);
    await game.tap('EmperorStrategyWnd', 'oneBtn');
    await game.tap('TipPanel', 'btnYes');
    // The whole sum moves with the change, so the roads hold exactly what the harvest had.
    await expect.poll(async () => (await court(game)).GCZLMap[Matter.Roads]?.Money).toBe(given);
    await game.tap('EmperorMainWnd', 'useBtn');
    await game.tap('TipPanel', 'btnYes');
    await expect.poll(async () => (await court(game)).Money).toBe(Money + given);
    // Once its money is taken the decree loses its entry, rather than staying with a sum of 0.
    expect((await court(game)).GCZLMap[Matter.Roads]).toBeUndefined();

    await game.closeWindows();
    await enterCourt(game);
    await game.waitFor('EmperorOfficialWnd');
    // The bonus stands in the last row, so the list is scrolled there before anything in it is
    // tapped.
    await game.ask(({ CGame }) => {
      const list = CGame.ui.getPanelByName('EmperorOfficialWnd')?.find('list') as List;
      list.scrollToRow(list.itemCount - 1);
    });
    await game.tap('EmperorOfficialWnd', 'resCell_1');
    await game.tap('EmperorOfficialWnd', 'EmperorEnactCell/btn');
    // The cell picked above decides the kind of bonus, and resCell_1 has to end as type 2.
    await expect.poll(async () => (await court(game)).ResAddType).toBe(2);
    expect(game.errors).toEqual([]);
  },
);
