// Servers may tell of goods long after the answer that they go with. Once all has come, a window says what one that is
// opened anew says.
import { expect } from 'vitest';
import type { GameRequests } from '#protocol/index';
import { ItemId } from '#protocol/samples/items';
import { ItemUseExtendType } from '#types/cdef/items';
import type { Player } from '../../../server/game/players';
import { gameTest } from '../../../tools/gameTest';
import type { InGame } from '../../../tools/inGame';

const MOULD = 212_002;
/** Page of the bag. */
const RESOURCES = 5;

/** ms */
const LAG = 150;

/** A button of the window, or of another one that has come. */
type Tap = string | readonly [window: string, button: string];

interface Deed {
  asks: keyof GameRequests;
  window: string;
  /** Else it opens with a sample. */
  args?: readonly unknown[];
  /** To the page on which it's done. */
  way?: readonly Tap[];
  taps: readonly Tap[];
  /** Opens then, and tells of the goods. */
  shows?: string;
}

const YES = ['TipPanel', 'btnYes'] as const;

const DEEDS: readonly Deed[] = [
  {
    asks: 'C2S_BagUseItem',
    window: 'CommonItemUseExtendPanel',
    args: [ItemUseExtendType.STRENGTH],
    taps: ['lstItems/btnBuy', YES],
  },
  {
    asks: 'C2S_BagUseItem',
    window: 'CommonItemSelectPanel',
    args: [ItemId.CasketOfChoice, false],
    taps: ['btnUse'],
  },
  { asks: 'C2S_HeroGet', window: 'HeroPubWnd', args: [0], taps: ['comPub/comSpecialSingle/btn', YES] },
  {
    asks: 'C2S_HeroLevel',
    window: 'HeroInfoMainWnd',
    way: ['btnPage2'],
    taps: ['HeroInfoLevelObject/lstItems/HeroExpItemIcon'],
  },
  {
    asks: 'C2S_SkillSplit',
    window: 'HeroSkillLearnPanel',
    args: [2, 0, 0],
    way: ['btnPage4'],
    taps: ['btnSplitOneKey', ['HeroSkillSplitOneKeyPanel', 'btnOK']],
  },
  { asks: 'C2S_GodBeastEat', window: 'GodBeastRaiseWnd', taps: ['btnOnce', YES] },
  { asks: 'C2S_CastleState', window: 'RoleInfoWnd', taps: ['useBtn'] },
  {
    asks: 'C2S_EquipMake',
    window: 'EquipMainWnd',
    args: [1],
    taps: ['btnMouldSelected', 'EquipMainArtifacePage/btnMouldMake'],
    shows: 'ComEquipGetNewPanel',
  },
  { asks: 'C2S_EquipLock', window: 'ComEquipInfoPanel', taps: ['btnLocked'] },
  { asks: 'C2S_Tax', window: 'TaxHallWnd', taps: ['btnFreeBuy'] },
  { asks: 'C2S_SquareMerge', window: 'SchoolYardCompNewPanel', taps: ['btnComOneKey'] },
  { asks: 'C2S_DZPBuy', window: 'BigWheelWnd', taps: ['btnOne'] },
  {
    asks: 'C2S_BagUseItem',
    window: 'BagWnd',
    args: [RESOURCES],
    way: ['lstItem/awIcon1'],
    taps: ['btnUse', ['CommonItemUsePanel', 'btnUse']],
  },
];

/** These lie over the window in which he has got something. */
const PRESENTED = ['CommonGetRewardPanel', 'HeroGetAwardPanel', 'HeroGetNewPanel', 'TipPushGiftPanel'];

/** What he lacks he buys on the way. */
const LACKED: readonly number[] = [ItemId.RevivingTea, ItemId.GoldenSummons, ItemId.HuntingRations];
const OWNED = [ItemId.CasketOfChoice, MOULD];

function prepare({ user }: Player): void {
  const stacks = Object.entries(user.Bags).filter(([, { ProData }]) => !LACKED.includes(ProData[0]));
  user.Bags = Object.fromEntries(stacks);
  for (const item of OWNED) user.Bags[item] = { ProData: [item, 1], Bind: 0 };
  for (const castle of Object.values(user.CastleInfos)) castle.State = 0;
  // Who sets out by himself would spend stamina between two looks.
  Object.assign(user.AutoMonster ?? {}, { Open: 0 });
}

/** ms of the game in which what rises and fades is gone. */
const FADES = 3000;

const pause = (ms: number) => new Promise((passed) => void setTimeout(passed, ms));

gameTest('what comes after the answer is seen in the windows that are open', async ({ borrow, servers }) => {
  const guest = servers.newPlayer({ rich: true });
  prepare(guest.player);
  const game = await borrow();
  await game.enterAs(guest);
  servers.game.newsLag = LAG;
  const asked = new Set<string>();
  servers.game.delayOf = (request) => {
    asked.add(request);
    return 0;
  };
  const tapAll = async (window: string, taps: readonly Tap[] = []): Promise<void> => {
    for (const tap of taps) await (typeof tap === 'string' ? game.tap(window, tap) : game.tap(...tap));
  };
  const read = async (window: string): Promise<string[] | null> => {
    await game.hearAnswers();
    await game.ask(({ CGame }, names) => {
      for (const name of names) CGame.ui.hidePanelByName(name);
    }, PRESENTED);
    await game.settle();
    await game.pass(FADES);
    const look = ({ textsOf }: InGame, name: string) => ({ texts: textsOf(name) });
    return (await game.until(window, look, window, 3)).texts;
  };
  const openAnew = (window: string): Promise<void> =>
    game.ask(({ CGame, openedWith }, name) => {
      CGame.ui.hideAllPanel();
      CGame.ui.showPanelByName(name, openedWith(name));
    }, window);

  const wrong: object[] = [];
  for (const { asks, window, args, way, taps, shows = window } of DEEDS) {
    await game.closeWindows();
    await (args ? game.openWindow(window, ...args) : game.openSample(window));
    await tapAll(window, way);
    asked.clear();
    await tapAll(window, taps);
    await expect.poll(() => [...asked]).toContain(asks);
    await game.hearAnswers();
    await pause(LAG);
    const after = await read(shows);
    await openAnew(shows);
    if (after) await tapAll(window, way);
    const anew = await read(shows);
    if (String(after) !== String(anew)) wrong.push({ asks, window: shows, after, anew });
  }
  expect(wrong).toEqual([]);
});
