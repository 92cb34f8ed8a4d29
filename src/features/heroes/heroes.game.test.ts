/*
 * Plays through the windows of heroes as a player would: draws, levels, stars, skills, the lair
 * and the posts. Windows are opened by name and controls tapped by path; then the client's own
 * data is polled, because answers come some time after the tap. Two tests first bring the player's
 * stored data into a known state with `prepare`, and the last one sets its own. Where the moment
 * between a request and its answer matters, the requests are held back and let go later. Each test
 * ends by demanding that the game has gathered no errors.
 */
import { expect, vi } from 'vitest';
import type { Player } from '../../../server/game/players';
import { gameTest } from '../../../tools/gameTest';
import { holdRequests } from '../../../tools/heldRequests';

/** Of the hero who is still to be met. */
const [NOT_MET, FRAGMENT] = [1024, 151024];
/**
 * Spent only by the last test, which puts 90 of it into an otherwise empty bag.
 */
const SUMMONS = 110019;
const [BOOK, SPIRIT_WOOD, LAIR_STONE] = [190011, 110060, 110061];

/** Somebody with grown heroes, all but one, and with a lair that isn't built yet. */
function prepare({ user }: Player): void {
  // He has to be missing, or there would be nobody to join with the fragments given below.
  user.Hero.List = user.Hero.List?.filter(({ Id }) => Id !== NOT_MET);
  // The keys start with `given`, so these stacks lie beside what the bag holds already and replace
  // none of it.
  for (const [item, amount] of [
    [FRAGMENT, 80],
    [BOOK, 9],
    [SPIRIT_WOOD, 90],
    [LAIR_STONE, 90],
  ] as const)
    user.Bags[`given${item}`] = { ProData: [item, amount], Bind: 0 };
  // The empty `List` means that no beast has hatched, so building and hatching both have to happen
  // in the test.
  user.GodBeast = { State: 0, Lock: 0, ViewId: 0, Item: [0, 0], List: {} };
}

// One player goes through all steps, so each builds on the state that the step before has left.
gameTest('heroes are drawn, raised, and promoted with exchanged fragments', async ({ borrow, servers }) => {
  const game = await borrow();
  await game.enterAs(servers.newPlayer({ rich: true }));
  /** Notices of the main screen may come at any time. */
  const show = async (window: string, ...args: unknown[]): Promise<void> => {
    // Windows left open by the step before are closed first, so that taps meet only the window
    // under test.
    await game.closeWindows();
    await game.openWindow(window, ...args);
    await game.settle();
    await game.ask(({ CGame }) => CGame.ui.hidePanelByName('TipPanel'));
  };

  await show('HeroPubWnd', 0);
  const left = (): Promise<number | undefined> =>
    game.ask(({ App }) => App.P.getHeroData().getHeroGetData()?.LowNum);
  // The count starts at 0 for a new player, which makes the 1 expected after the draw meaningful.
  expect(await left()).toBe(0);
  await game.tap('HeroPubWnd', 'comPub/comNormalSingle/btn');
  await game.waitFor('HeroGetAwardPanel');
  await expect.poll(left).toBe(1);
  /** Whoever came presents himself first. */
  const isOffered = () =>
    game.ask(({ CGame }) => {
      // Each poll hides the panel of the new hero again, as it may appear between two polls and
      // hold back the offer.
      CGame.ui.hidePanelByName('HeroGetNewPanel');
      return CGame.ui.getPanelByName('TipPushGiftPanel') !== null;
    });
  await expect.poll(isOffered).toBe(true);

  await show('HeroInfoMainWnd', 1007, [1007]);
  const hero = (): Promise<[number, number, number]> =>
    game.ask(({ App }) => {
      // The defaults give [0, 0, 0] for a hero who isn't there, so polling goes on instead of
      // throwing.
      const { level = 0, exp = 0, star = 0 } = App.P.getHeroData().getDataByID(1007) ?? {};
      return [level, exp, star];
    });
  // Taken before anything is spent; later checks compare with these values and not with fixed
  // numbers.
  const [level, exp, star] = await hero();
  await game.tap('HeroInfoMainWnd', 'btnPage2');
  // The request for the single item is held until the panel for many levels is open, so that its
  // answer arrives while that panel is showing.
  const items = holdRequests(servers, 'C2S_HeroLevel');
  await game.tap('HeroInfoMainWnd', 'HeroInfoLevelObject/lstItems/HeroExpItemIcon');
  await game.openWindow('HeroUpgradeLevelPanel', 1, 1007);
  items.letGo();
  // Level and experience are compared together, since an item may raise the level and leave any
  // rest of experience. The star is left out.
  await expect.poll(async () => (await hero()).slice(0, 2)).not.toEqual([level, exp]);

  // Many levels at once are paid once, however long the answer takes; what one item has brought before ends nothing.
  const raises = holdRequests(servers, 'C2S_HeroLevel');
  await game.tap('HeroUpgradeLevelPanel', 'btnOK');
  // Gives false while the button is disabled and null once the panel is gone, so one poll can tell
  // waiting from finished.
  const raising = () =>
    game.ask(({ CGame }) => CGame.ui.getPanel('HeroUpgradeLevelPanel')?.view.btnOK.enabled ?? null);
  expect(await raising()).toBe(false);
  await expect.poll(() => raises.count).toBe(1);
  raises.letGo();
  await expect.poll(raising).toBe(null);
  // Counted again after the panel has closed, to catch a second request sent while the answer was
  // under way.
  expect(raises.count).toBe(1);

  await game.tap('HeroInfoMainWnd', 'btnPage3');
  await game.tap('HeroInfoMainWnd', 'HeroInfoStarObject/btnExchange');
  await game.tap('HeroFragmentExchangePanel', 'btnCheckRank');
  await game.tap('HeroFragmentExchangePanel', 'btnUpgrade');
  await game.waitFor('HeroUpgradeStarResultPanel');
  // The exchange and the promotion together add exactly one star to the value read at the start.
  expect((await hero())[2]).toBe(star + 1);
  expect(game.errors).toEqual([]);
});

gameTest(
  'heroes are made of fragments and taught; skills rise, are forgotten and split',
  async ({ borrow, servers }) => {
    const guest = servers.newPlayer({ rich: true });
    // Has to happen before the player enters, so that the client loads the changed heroes and bag.
    prepare(guest.player);
    const game = await borrow();
    await game.enterAs(guest);
    const show = async (window: string, ...args: unknown[]): Promise<void> => {
      await game.closeWindows();
      await game.openWindow(window, ...args);
    };

    await show('HeroInfoMainWnd', NOT_MET, [NOT_MET]);
    await game.tap('HeroInfoMainWnd', 'HeroInfoLockedObject/btnJoin');
    // The id is handed over as an argument, and the function uses nothing else from the test
    // around it.
    const isMet = () => game.ask(({ App }, id) => App.P.getHeroData().getDataByID(id) !== null, NOT_MET);
    await expect.poll(isMet).toBe(true);

    await show('HeroInfoMainWnd', 1001, [1001]);
    // Reads slot 2, which the window calls `skill_icon_3`: slots count from 0, names from 1. An
    // empty slot gives [0, 0, 0].
    const skill = () =>
      game.ask(({ App }) => {
        const { cfgID = 0, level = 0, exp = 0 } = App.P.getHeroData().getDataByID(1001)?.lstSkills[2] ?? {};
        return [cfgID, level, exp];
      });
    await game.tap('HeroInfoMainWnd', 'btnPage4');
    // His own can be raised, too, but not forgotten.
    await game.tap('HeroInfoMainWnd', 'skill_icon_1/btnUpgrade');
    await game.see('HeroSkillUpgradeLevelPanel', 'btnOneKey');
    const canForget = () =>
      game.ask(({ CGame }) => CGame.ui.getPanel('HeroSkillUpgradeLevelPanel')?.view.btnForget.visible);
    // The first skill was opened here, and its panel must not offer to forget it.
    expect(await canForget()).toBe(false);
    await game.tap('HeroSkillUpgradeLevelPanel', 'closeBtn');
    await game.tap('HeroInfoMainWnd', 'skill_icon_3/btnLearn');
    await game.tap('HeroSkillLearnPanel', 'btnPage4');
    await game.tap('HeroSkillLearnPanel', 'haveCell_00');
    await game.tap('HeroSkillLearnPanel', 'btnLearn');
    // A learnt skill carries the id of its book and starts at level 1 without experience.
    await expect.poll(skill).toEqual([BOOK, 1, 0]);
    await game.tap('HeroInfoMainWnd', 'skill_icon_3/btnUpgrade');
    await game.tap('HeroSkillUpgradeLevelPanel', 'lstItems/HeroExpItemIcon');
    await expect.poll(skill).not.toEqual([BOOK, 1, 0]);
    await game.tap('HeroSkillUpgradeLevelPanel', 'btnForget');
    await game.tap('HeroSkillForgetPanel', 'btnOK');
    // Forgetting brings the slot back to the zeros that it had before learning.
    await expect.poll(skill).toEqual([0, 0, 0]);

    await show('HeroSkillLearnPanel', 2, 0, 0);
    const books = () => game.ask(({ App }, id) => App.U.getTotalAmount(id), BOOK);
    await game.tap('HeroSkillLearnPanel', 'btnPage4');
    await game.tap('HeroSkillLearnPanel', 'haveCell_00');
    await game.tap('HeroSkillLearnPanel', 'btnSplite');
    await game.tap('HeroSkillSplitPanel', 'btnOK');
    // Of the 9 books given, one was learnt and one is split here, which leaves 7.
    await expect.poll(books).toBe(7);
    // The reply with the reward comes after the books.
    await game.dismiss('CommonGetRewardPanel');
    await game.tap('HeroSkillLearnPanel', 'btnSplitOneKey');
    await game.tap('HeroSkillSplitOneKeyPanel', 'btnOK');
    // Splitting everything of the kind takes the 7 that were left.
    await expect.poll(books).toBe(0);
    await game.waitFor('CommonGetRewardPanel');

    await show('HeroTJTypeAwardListWnd', 3);
    const claimed = () => game.ask(({ App }) => Object.keys(App.P.getHeroTJ()?.List ?? {}).length);
    // What is claimed already depends on the player's heroes, so only growth is checked.
    const before = await claimed();
    await game.tap('HeroTJTypeAwardListWnd', 'oneKeyBtn');
    await expect.poll(claimed).toBeGreaterThan(before);

    await show('HeroPubWnd', 0);
    await game.tap('HeroPubWnd', 'comPub/comSpecialTen/btn');
    await game.waitFor('HeroGetAwardPanel');
    const draws = () => game.ask(({ App }) => App.P.getHeroData().getHeroGetData()?.HighMax);
    // One draw of ten counts as ten, not as one.
    await expect.poll(draws).toBe(10);
    expect(game.errors).toEqual([]);
  },
);

gameTest(
  'a lair is built, a beast hatches in it and is fed, and heroes take all posts',
  async ({ borrow, servers }) => {
    const guest = servers.newPlayer({ rich: true });
    prepare(guest.player);
    const game = await borrow();
    await game.enterAs(guest);
    await game.closeWindows();
    await game.openWindow('GodBeastBuildPanel');
    await game.tap('GodBeastBuildPanel', 'btnLeft');
    await game.tap('GodBeastBuildPanel', 'btnRight');
    const isBuilt = () => game.ask(({ App }) => App.P.getGodBeastData().IsComplete);
    // Building is finished only with the answer; the main window is opened after that.
    await expect.poll(isBuilt).toBe(true);

    await game.openWindow('GodBeastMainWnd');
    await game.tap('GodBeastMainWnd', 'btnHatch');
    await game.tap('GodBeastUnlockPanel', 'btnUnlock');
    await game.tap('GodBeastUnlockPanel', 'btnFast');
    await game.tap('TipItemPanel', 'btnOK');
    const beast = () =>
      game.ask(({ App }) => {
        const store = App.P.getGodBeastData();
        return [store.getGodBeastUnlockedFlag(1), store.getData(1)?.Exp ?? 0];
      });
    // Hatched, and still without experience, which gives the feeding below a fixed start.
    await expect.poll(beast).toEqual([true, 0]);
    await game.tap('GodBeastMainWnd', 'btnRaise');
    await game.tap('GodBeastRaiseWnd', 'btnFree');
    // The free meal brings 20 experience; the next poll waits for a change from this value.
    await expect.poll(beast).toEqual([true, 20]);

    // Taps of an impatient player buy one meal: the next costs more.
    const meals = () => guest.player.user.GodBeast.List?.[1]?.HighNum;
    const asked = holdRequests(servers, 'C2S_GodBeastEat');
    // All four taps fall into the time in which the first request is still held.
    for (const button of ['btnOnce', 'btnOnce', 'btnTen', 'btnFree'])
      await game.tap('GodBeastRaiseWnd', button);
    await expect.poll(() => asked.count).toBeGreaterThan(0);
    // Still 0: the free meal isn't counted here, and the held request hasn't reached the player's
    // data.
    expect(meals()).toBe(0);
    asked.letGo();
    await expect.poll(beast).not.toEqual([true, 20]);
    // Checked after the answer has come: four taps have led to one request and one meal.
    expect([asked.count, meals()]).toEqual([1, 1]);
    // With the answer in, the button works again and the second meal is counted.
    await game.tap('GodBeastRaiseWnd', 'btnOnce');
    await expect.poll(meals).toBe(2);

    await game.closeWindows();
    await game.openWindow('AppointMainWnd', 0);
    // Heroes at their posts raise this attribute, so its growth shows that the appointment has
    // taken effect.
    const income = () => game.ask(({ App }) => App.P.getAttrib().getAttr('Gold'));
    const before = await income();
    await game.tap('AppointMainWnd', 'btnOneKey');
    await game.waitFor('OneKeyAppointWnd');
    await expect.poll(income).toBeGreaterThan(before);
    expect(game.errors).toEqual([]);
  },
);

gameTest('drawn twice at once, a new hero is new the first time', async ({ enter }) => {
  const game = await enter(({ user }) => {
    // Without any heroes the first card is sure to be a new one.
    user.Hero.List = [];
    user.Bags = { 1: { ProData: [SUMMONS, 90], Bind: 0 } };
  });
  await game.openWindow('HeroPubWnd', 0);
  // Ten times the first of all.
  const dice = vi.spyOn(Math, 'random').mockReturnValue(0);
  await game.tap('HeroPubWnd', 'comPub/comNormalTen/btn');
  await game.waitFor('HeroGetAwardPanel');
  dice.mockRestore();
  /** What is said of who is known already. */
  const nextCard = async (): Promise<string | undefined> => {
    await game.waitFor('HeroGetNewPanel');
    return game.ask(({ CGame }) => {
      const text = CGame.ui.getPanel('HeroGetNewPanel')?.view.txtDesc.text;
      CGame.ui.hidePanelByName('HeroGetNewPanel');
      return text;
    });
  };
  // The calls are awaited in turn, and each hides its card to make room for the next. The first
  // card has no text, as the hero is new; the second names a number, as he is known by then.
  expect([await nextCard(), await nextCard()]).toEqual(['', expect.stringMatching(/\d/)]);
  expect(game.errors).toEqual([]);
});
