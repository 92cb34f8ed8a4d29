// Alliances as three rulers live them, each in a browser of his own.
import { afterEach, expect, vi } from 'vitest';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

const HOUR = 3_600_000;

afterEach(() => void vi.restoreAllMocks());

/** The servers' clock goes on from the beginning of an hour: nobody fights for the famous cities then. */
function beginHour(): void {
  const clock = Date.now.bind(Date);
  const passed = clock() % HOUR;
  vi.spyOn(Date, 'now').mockImplementation(() => clock() - passed);
}

async function write(game: GamePage, window: string, field: string, text: string): Promise<void> {
  await game.tap(window, field);
  await game.page.keyboard.type(text);
  await game.page.keyboard.press('Enter');
}

const allianceOf = (game: GamePage) =>
  game.ask(({ App }) => [App.F.getFamilyName(), App.F.getMyUnionJob()] as const);

gameTest(
  'an alliance is founded, joined, led by another, left and disbanded',
  async ({ borrow, servers }) => {
    beginHour();
    const [founder, friend, guest] = await Promise.all([borrow(), borrow(), borrow()]);
    const [ada, ben, cleo] = [servers.newPlayer(), servers.newPlayer(), servers.newPlayer()];
    for (const { player } of [ada, ben, cleo]) Object.assign(player.user, { IdentityLv: 20, MainLv: 6 });
    await Promise.all([founder.enterAs(ada), friend.enterAs(ben), guest.enterAs(cleo)]);

    await founder.openWindow('CreateAndJoinUnionWnd', 0);
    await founder.tap('CreateAndJoinUnionWnd', 'createTabBtn');
    await write(founder, 'CreateAndJoinUnionWnd', 'unionNameEditCell/editTextStr', 'Herons');
    // Phones put a blank behind each word.
    await write(founder, 'CreateAndJoinUnionWnd', 'unionDaiHaoEditCell/editTextStr', 'HeR ');
    await founder.tap('CreateAndJoinUnionWnd', 'zhaoMuBtn');
    await founder.tap('CreateAndJoinUnionWnd', 'createNoCostBtn');
    await founder.waitFor('UnionMainWnd');
    await expect.poll(() => allianceOf(founder)).toEqual(['Herons', 4]);

    // Two apply, and the founder lets in whoever has applied.
    for (const game of [friend, guest]) {
      await game.openWindow('CreateAndJoinUnionWnd', 0);
      await write(game, 'CreateAndJoinUnionWnd', 'checkEdit', 'Herons');
      await game.tap('CreateAndJoinUnionWnd', 'searchBtn');
      await expect
        .poll(() =>
          game.ask(({ CGame }) => CGame.ui.getPanel('CreateAndJoinUnionWnd')?.view.joinList.itemCount),
        )
        .toBe(1);
    }
    await friend.tap('CreateAndJoinUnionWnd', 'joinList/joinBtn');
    // Whoever applies from the alliance's card sees there that he has.
    await guest.tap('CreateAndJoinUnionWnd', 'joinList/ComUnionIcon');
    await guest.tap('CheckUnionBaseInfoWnd', 'applyBtn');
    const isWaiting = () =>
      guest.ask(({ CGame }) => CGame.ui.getPanel('CheckUnionBaseInfoWnd')?.view.applyBtn.grayed);
    await expect.poll(isWaiting).toBe(true);
    await founder.openWindow('ApplyMemberListUnionWnd');
    while ([ben, cleo].some(({ player }) => player.user.GangId === 0)) {
      await founder.tap('ApplyMemberListUnionWnd', 'list/passBtn');
      await founder.hearAnswers();
    }
    for (const game of [friend, guest]) await expect.poll(() => allianceOf(game)).toEqual(['Herons', 0]);
    // He who waits in the window of those without an alliance sees his own instead.
    for (const game of [friend, guest]) await game.waitFor('UnionMainWnd');

    const own = ada.player.user.GangId;
    const manage = async (game: GamePage, member: number): Promise<void> => {
      await game.closeWindows();
      await game.openWindow('UnionMemberListWnd', 2, own);
      await game.tap('UnionMemberListWnd', `member_${member}/sortBtn`);
    };
    await founder.openWindow('UnionMemberListWnd', 2, own);
    await founder.tap('UnionMemberListWnd', 'post_0');
    const isListed = () =>
      founder.ask(({ textsOf }, name) => textsOf('UnionMemberListWnd')?.includes(name), ben.player.user.Name);
    await expect.poll(isListed).toBe(false);
    await manage(founder, ben.player.user.UserID);
    await founder.tap('ManagementJobUnionWnd', 'changeJobBtn');
    // He holds his own post already: no question covers the others.
    await founder.tap('ChooseJobUnionWnd', 'changeJobBtn');
    await founder.tap('ChooseJobUnionWnd', 'jobIconType_4');
    await founder.tap('ChooseJobUnionWnd', 'changeJobBtn');
    await founder.tap('TipPanel', 'btnYes');
    await expect.poll(() => allianceOf(friend)).toEqual(['Herons', 3]);

    await founder.closeWindows();
    await founder.openWindow('UnionMainWnd');
    await founder.tap('UnionMainWnd', 'setBtn');
    await founder.tap('UnionSetListWnd', 'setting_4');
    await founder.tap('UnionMemberListWnd', `member_${ben.player.user.UserID}/sortBtn`);
    await founder.tap('TipPanel', 'btnYes');
    await expect.poll(() => allianceOf(friend)).toEqual(['Herons', 4]);
    await expect.poll(() => allianceOf(founder)).toEqual(['Herons', 0]);

    await guest.openWindow('UnionMainWnd');
    await manage(friend, cleo.player.user.UserID);
    await friend.tap('ManagementJobUnionWnd', 'zuChuBtn');
    await friend.tap('TipPanel', 'btnYes');
    await expect.poll(() => allianceOf(guest)).toEqual(['', -1]);
    expect(await guest.isOpen('UnionMainWnd')).toBe(false);

    const choose = async (game: GamePage, setting: number): Promise<void> => {
      await game.closeWindows();
      await game.openWindow('UnionMainWnd');
      await game.tap('UnionMainWnd', 'setBtn');
      await game.tap('UnionSetListWnd', `setting_${setting}`);
      await game.tap('TipPanel', 'btnYes');
    };
    await choose(founder, 3);
    await expect.poll(() => ada.player.user.GangId).toBe(0);
    await choose(friend, 5);
    await expect.poll(() => allianceOf(friend)).toEqual(['', -1]);
    expect([founder, friend, guest].flatMap(({ errors }) => errors)).toEqual([]);
  },
);
