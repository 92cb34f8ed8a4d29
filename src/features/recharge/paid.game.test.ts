// Offers for money, by taps: each is paid once, however fast the taps, and brings what it says, once.
import { expect } from 'vitest';
import { AwardStatu } from '#protocol/records/activity';
import { SHeroGiftState } from '#protocol/records/item';
import type { UserData } from '#protocol/records/player';
import { ActivityPage, ActivityTab } from '#types/activities';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import { decide, pause } from './testing';

/** The activity with the offers of the day. */
const TODAY = 1002;

/**
 * One case of the test. buy and claim are paths of elements inside the window; without claim the
 * case ends with the purchase, and claimed is not asked.
 */
interface Offer {
  window: string;
  args?: unknown[];
  /** Gifts of the first shelf that are chosen before. */
  choices?: number;
  buy: string;
  claim?: string;
  /** What the server has noted: bought, then claimed. */
  bought(user: UserData): unknown;
  claimed?(user: UserData): unknown;
}

/**
 * Counts the gifts of the day's activity in one state. Data that isn't there yet counts as 0, so a
 * poll may start before the server has noted anything.
 */
const offersIn = ({ DayAward }: UserData, state: AwardStatu): number =>
  Object.values(DayAward?.DaRecList?.[TODAY]?.DayRechData ?? {}).filter(
    ({ AwardStatu: one }) => one === state,
  ).length;

/**
 * All cases run in this order on one player, so each finds what the earlier ones left. The number
 * of keys is also the number of purchases expected at the end.
 */
const OFFERS: Readonly<Record<string, Offer>> = {
  'the first purchase': {
    window: 'FirstRechargWnd',
    buy: 'comInfo/btnPay',
    claim: 'comInfo/btnGet',
    bought: ({ Recharge2 }) => Recharge2?.Time,
    claimed: ({ Recharge2 }) => Recharge2?.Gift?.[0],
  },
  'the fund': {
    window: 'WelfareMainWnd',
    args: [ActivityTab.growthGund],
    buy: 'buyBtn',
    claim: 'taskList/getBtn',
    bought: ({ GrowFundTime }) => GrowFundTime,
    claimed: ({ GrowFundAward }) => GrowFundAward?.length,
  },
  'the card of choice': {
    window: 'WelfareMainWnd',
    args: [ActivityTab.MakeWeek],
    choices: 3,
    buy: 'buyBtn',
    claim: 'buyBtn',
    // The same button buys and then claims, so the second double tap has to wait until the
    // purchase is noted.
    bought: ({ WeekSTime }) => WeekSTime,
    claimed: ({ WeekSDayAward }) => WeekSDayAward,
  },
  'a pack with a hero': {
    window: 'SuperShopWnd',
    buy: 'btnAction',
    claim: 'btnAction',
    bought: ({ SHeroGift }) => SHeroGift?.List?.[0]?.State,
    claimed: ({ SHeroGift }) => SHeroGift?.List?.[0]?.State === SHeroGiftState._2,
  },
  'an offer of the day': {
    window: 'WelfareMainWnd',
    args: [null, { UIMaxType: ActivityPage.Offer2 }],
    buy: 'offerList/getBtn',
    claim: 'offerList/getBtn',
    // Exactly one gift has to be claimable: at 0 the poll goes on waiting, and 2 would not pass
    // either.
    bought: (user) => offersIn(user, AwardStatu.Claimable) === 1,
    claimed: (user) => offersIn(user, AwardStatu.Claimed) === 1,
  },
  'the gift of a VIP level': {
    window: 'VipMainWnd',
    args: [1],
    buy: 'giftList/buyBtn',
    bought: ({ VipAward }) => VipAward?.includes(1),
  },
};

/** From one gift of a shelf to the next. */
const STEP = 126.5;

async function choose(game: GamePage, count: number): Promise<void> {
  const { x, y } = await game.see('WelfareMainWnd', 'list/itemCell');
  const scale = await game.ask(({ CGame }) => CGame.stageMain.layout.scale);
  // STEP is in units of the stage, the mouse in those of the page. At a scale of 2, three choices
  // are clicked 0, 253 and 506 to the right of the first.
  for (let i = 0; i < count; i++) await game.page.mouse.click(x + i * STEP * scale, y);
}

gameTest('what is paid for arrives once', async ({ enter }) => {
  let user = {} as UserData;
  const game = await enter((player) => {
    // Keeps the player object itself, so the polls below see what is written to it later. Vip 1 is
    // needed for the last case, since the window refuses to sell the gift of a level above the
    // player's.
    user = player.user;
    Object.assign(user, { Vip: 1, MainLv: 5 });
  });
  // Has to come before the first purchase, as it replaces the channel's pay function.
  await decide(game, true);
  for (const [name, offer] of Object.entries(OFFERS)) {
    const open = () => game.openWindow(offer.window, ...(offer.args ?? []));
    await pause(game);
    await open();
    if (offer.choices) await choose(game, offer.choices);
    await game.doubleTap(offer.window, offer.buy);
    await expect.poll(() => offer.bought(user), { message: name }).toBeTruthy();
    await game.dismiss('TipPanel');
    await pause(game);
    if (!offer.claim) continue;
    await open();
    await game.doubleTap(offer.window, offer.claim);
    await expect.poll(() => offer.claimed?.(user), { message: name }).toBeTruthy();
  }
  // Six offers have to leave six entries with a count of 1. A double tap that paid twice would
  // show as a higher count or an extra entry.
  expect(user.RechArr?.map(([, count]) => count)).toEqual(Object.keys(OFFERS).map(() => 1));
  expect(game.errors).toEqual([]);
});
