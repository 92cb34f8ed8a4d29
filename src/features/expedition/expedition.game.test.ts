// The expedition by taps: a checkpoint lost, recruits, the victory, and all that it opens.
import { expect } from 'vitest';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import { holdRequests } from '../../../tools/heldRequests';
import { LineUpOf } from './lineUps';

/**
 * Plays the expedition through its windows in a running game, with a prepared player on the test's
 * server. The first test is one long story whose steps build on each other: the defeat uses up the
 * army, the recruits make the victory possible, and the victory opens the chapter's award. The
 * second holds back a reply to see how the line-up's window waits for it.
 */
const HOUR = 3600;
const RECRUIT = 110064;

/**
 * Copies the record as it is now, so a later state needs a new call; that's why the polls below
 * call it each time.
 */
const state = (game: GamePage) => game.ask(({ App }) => ({ ...App.P.getExpedition() }));

/** Nobody waits for the charge: the battle runs at ten times its speed. */
const hurry = (game: GamePage): Promise<void> =>
  game.ask(({ classOf }) => {
    const battles = classOf('BattleMgr') as unknown as { it(): { setJumpModel(isOn: boolean): void } };
    battles.it().setJumpModel(true);
  });

/**
 * Stops after the tap on btnBattle, because what follows differs: with ArmNum at 1 HelpWnd comes
 * up first, while after the recruits FightPVEWnd is awaited directly.
 */
async function fight(game: GamePage): Promise<void> {
  await game.tap('ExpeditionMainWnd', 'fightBtn');
  await game.tap('ChallengeCheckPointWnd', 'challengeBtn');
  await game.tap('FightNewPlanWnd', 'btnAuto');
  await game.tap('FightNewPlanWnd', 'btnBattle');
}

gameTest(
  'the last checkpoint of a place is lost, then won with recruits; the next place opens, and awards wait',
  async ({ borrow, servers }) => {
    const guest = servers.newPlayer({ rich: true });
    const { user } = guest.player;
    // The player is changed before enterAs, so the game already starts from this state.
    user.MainLv = 8;
    // CId is the last checkpoint taken, so 30 is fought next. An ArmNum of 1 is meant to lose, and
    // a FastNum of 0 keeps the first sweep free.
    Object.assign(user.Expedition, { CId: 29, ArmNum: 1, HeroArr: [], FastNum: 0, ChapterAward: {} });
    // FastTime counts in seconds, hence the division: the start lies 10800 seconds back, enough
    // for a reward to wait.
    user.Expedition.FastTime = Math.floor(Date.now() / 1000) - 3 * HOUR;
    user.Bags.recruits = { ProData: [RECRUIT, 400], Bind: 0 };
    const game = await borrow();
    await game.enterAs(guest);
    await game.closeWindows();
    await game.openWindow('ExpeditionMainWnd');

    await fight(game);
    await game.tap('HelpWnd', 'goFightBtn');
    await game.waitFor('FightPVEWnd');
    // ArmNum is still 1 while the battle runs; it's expected to reach 0 only after the defeat.
    expect((await state(game)).ArmNum).toBe(1);
    expect(await game.ask(({ CGame }) => CGame.ui.getPanelByName('ExpeditionMainWnd')?.visible)).toBe(false);
    await hurry(game);
    await game.tap('FightDefeatWnd', 'BtnBack');
    await expect.poll(async () => (await state(game)).ArmNum).toBe(0);
    // Who loses is offered help.
    await game.dismiss('TipPushGiftPanel');

    await game.tap('ExpeditionMainWnd', 'barracksBtn');
    await game.tap('ExpeditionBarracksWnd', 'useBtn');
    await game.tap('CommonItemUsePanel', 'btnUse');
    // Polled, since the army grows only some time after the tap; 400 recruits are in the bag, and
    // more than 300 must arrive.
    await expect.poll(async () => (await state(game)).ArmNum).toBeGreaterThan(300);
    await game.tap('ExpeditionBarracksWnd', 'closeBtn');

    await fight(game);
    await game.waitFor('FightPVEWnd');
    await hurry(game);
    await game.tap('FightVictoryWnd', 'BtnBack');
    await expect.poll(async () => (await state(game)).CId).toBe(30);

    await game.tap('ExpeditionMainWnd', 'chapterBtn');
    await game.tap('ChapterWnd', 'chapterBtn_0');
    await game.tap('GoCheckPointWnd', 'goBtn');
    await game.dismiss('CommonGetRewardPanel');
    // The key is 30, the Id of the checkpoint just won, not the number of the chapter.
    expect((await state(game)).ChapterAward).toEqual({ 30: 1 });
    await game.tap('GoCheckPointWnd', 'closeBtn');
    await game.tap('ChapterWnd', 'closeBtn');

    // What the camp found in three hours, then a free sweep.
    await game.tap('ExpeditionMainWnd', 'getAwardBtn');
    await game.tap('ChapterGetAwardWnd', 'qdBtn');
    // The start lay three hours back; less than one hour now shows that fetching the reward began
    // a new wait.
    expect(Date.now() / 1000 - ((await state(game)).FastTime ?? 0)).toBeLessThan(HOUR);
    await game.tap('ExpeditionMainWnd', 'saoDangBtn');
    await game.tap('ExpeditionSweepingWnd', 'freeBtn');
    await game.tap('ChapterGetAwardWnd', 'qdBtn');
    expect((await state(game)).FastNum).toBe(1);
    await game.tap('ExpeditionSweepingWnd', 'closeBtn');

    await game.tap('ExpeditionMainWnd', 'heroIcon_1');
    await game.tap('ExpeditionChooseHeroWnd', 'heroList/CHeroIcon');
    await game.tap('ExpeditionChooseHeroWnd', 'qdBtn');
    // The tap on heroIcon_1 chose slot 1, so the hero must appear at index 1 of HeroArr.
    await expect.poll(async () => (await state(game)).HeroArr?.[1]).toBeGreaterThan(0);
    expect(game.errors).toEqual([]);
  },
);

gameTest(
  'a line-up shows nothing until all of it is known; a tap on a skill tells what it does',
  async ({ enter, servers }) => {
    const game = await enter();
    const [hero] = await game.ask(({ App }) => App.P.getHeroData().getHerosByType(1));
    const skill = await game.ask(
      ({ App }, id) => App.P.getHeroData().getDataByID(id)?.lstSkills[0]?.cfgID,
      hero ?? 0,
    );
    const Hero = [{ Id: hero, Lv: 9, Star: 2, Skills: [{ Id: skill, Lv: 3 }] }];
    // Set up before the window opens, so that no request for equipment can be answered too early.
    const held = holdRequests(servers, 'C2S_GetEquipData');
    await game.openWindow('ExpeditionCheckFightInfoWnd', LineUpOf.checkType_rankPlayer, {
      rankQuery: { Ret: 1, Info: { Base: { UId: 7 }, Hero } },
    });
    // Not awaited yet: the tap is expected to succeed only after the reply is let go, and waiting
    // here would keep the release below from running.
    const tapped = game.tap('ExpeditionCheckFightInfoWnd', 'CHeroSkillIcon');
    await game.pass(700);
    held.letGo();
    await tapped;
    await game.waitFor('TipHeroSkillDescPanel');
    expect(game.errors).toEqual([]);
  },
);
