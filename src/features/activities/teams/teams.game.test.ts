// Two rulers in a team, each in a browser of his own: one founds it and invites, both work for the box.
import { expect } from 'vitest';
import type { UI_TeamTaskActivityCell } from '#ui/bindings/ActivityRes';
import { setCalendar } from '../../../../server/game/features/activities/calendar';
import type { Player } from '../../../../server/game/players';
import type { GamePage } from '../../../../tools/GamePage';
import { gameTest } from '../../../../tools/gameTest';

const GOLD = 400_001;
const TEAM = { UIMaxType: 15 };

interface Part {
  Task: { Id: number; Do: number; CurC: number };
  Exp: number;
}

function prepare(player: Player): void {
  Object.assign(player.user, { GangId: 20_002, GangName: 'Iron Lotus', GangCode: 'LOT', IdentityLv: 8 });
  setCalendar(player, 1.5);
}

/** What the page says of the team: how many belong to it, and how full its box is. */
const team = (game: GamePage) => () =>
  game.ask(({ CGame }) => {
    const page = CGame.ui.getPanelByName('ActivityMainWnd')?.find('TeamTaskActivityCell');
    if (!page) return '';
    const { isTeam, curNumStr, jinDuStr } = page as unknown as UI_TeamTaskActivityCell;
    return isTeam.isOn ? `${curNumStr.text}, ${jinDuStr.text}` : '';
  });

/** What the player can do about the task that is shown. */
const button = (game: GamePage) => () =>
  game.ask(({ CGame }) => {
    const page = CGame.ui.getPanelByName('ActivityMainWnd')?.find('TeamTaskActivityCell');
    return (page as unknown as UI_TeamTaskActivityCell | null)?.checkPlayerCell.jumpBtn.title;
  });

const chosenPlace = (game: GamePage) =>
  game.ask(({ CGame }) => {
    const page = CGame.ui.getPanelByName('ActivityMainWnd')?.find('TeamTaskActivityCell');
    return (page as unknown as UI_TeamTaskActivityCell | null)?.choosePlayerIndex.selectedIndex;
  });

gameTest('a team is founded, grows, reminds, fills its box and is disbanded', async ({ borrow, servers }) => {
  const guests = [servers.newPlayer(), servers.newPlayer()] as const;
  for (const { player } of guests) prepare(player);
  const [lin, wei] = await Promise.all([borrow(), borrow()]);
  await Promise.all([lin.enterAs(guests[0]), wei.enterAs(guests[1])]);

  await lin.openWindow('ActivityMainWnd', null, TEAM);
  await lin.doubleTap('ActivityMainWnd', 'createTeamBtn');
  await expect.poll(team(lin)).toContain('1/5');
  await lin.tap('ActivityMainWnd', 'playerList'); // its middle is an empty place
  // Whoever is the strongest at this hour stands first, perhaps he himself, whom nobody invites.
  await lin.see('TeamTaskInviteListWnd', 'list/TeamTaskInviteListCell');
  await lin.tap('TeamTaskInviteListWnd', 'searchStr');
  await lin.page.keyboard.type(guests[1].player.user.Name);
  await lin.tap('TeamTaskInviteListWnd', 'searchBtn');
  await lin.tap('TeamTaskInviteListWnd', 'list/btn');
  await wei.tap('TeamTaskTipPanel', 'btnYes');
  await expect.poll(team(lin)).toContain('2/5');
  // The hub shows him another event, and turns to his team.
  await wei.openWindow('ActivityMainWnd');
  await lin.tap('TeamTaskInviteListWnd', 'closeBtn');

  const part = guests[0].player.features.teamTask as Part;
  part.Task = { Id: 1, Do: 0, CurC: 3 };
  await wei.openWindow('ActivityMainWnd', null, TEAM);
  await wei.tap('ActivityMainWnd', 'playerList/TeamTaskHeadCell');
  await expect.poll(button(wei)).toBe('Remind');
  await wei.doubleTap('ActivityMainWnd', 'jumpBtn');
  const letters = () => Object.keys(guests[0].player.features.mails ?? {}).length;
  await expect.poll(letters).toBe(2);

  part.Task = { Id: 1, Do: 1, CurC: 10 };
  await lin.closeWindows();
  await lin.openWindow('ActivityMainWnd', null, TEAM);
  const gold = () => lin.ask(({ App }, item) => App.U.getTotalAmount(item), GOLD);
  const before = await gold();
  await expect.poll(button(lin)).toBe('Claim');
  await lin.doubleTap('ActivityMainWnd', 'jumpBtn');
  await expect.poll(gold).toBe(before + 5000);
  await lin.dismiss('CommonGetRewardPanel');
  await expect.poll(team(wei)).toContain('3%');
  expect([part.Exp, letters()]).toEqual([20, 2]);

  await lin.closeWindows();
  await lin.openWindow('ActivityMainWnd', null, TEAM);
  await lin.tap('ActivityMainWnd', 'manegeBtn');
  await lin.tap('TeamTaskManegeListWnd', 'list/btn');
  await lin.tap('TipPanel', 'btnYes');
  await expect.poll(team(lin)).toBe('');
  await expect.poll(team(wei)).toBe('');

  // The next one is found in the alliance's chat.
  await lin.tap('ActivityMainWnd', 'createTeamBtn');
  await expect.poll(team(lin)).toContain('1/5');
  expect(await chosenPlace(lin), 'his own').toBe(0);
  await lin.tap('ActivityMainWnd', 'playerList');
  await lin.doubleTap('TeamTaskInviteListWnd', 'shareBtn');
  await wei.closeWindows();
  await wei.openWindow('ChatWnd');
  await wei.tap('ChatWnd', 'btnPage2');
  await wei.tap('ChatWnd', 'chatList/otherWishBtn');
  await expect.poll(team(wei)).toContain('2/5');
  expect([...lin.errors, ...wei.errors]).toEqual([]);
});
