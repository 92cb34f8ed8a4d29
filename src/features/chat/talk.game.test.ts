// Two rulers meet in the chat: each plays in a browser of his own, by taps.
import { expect } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { troopRow } from '../../../content/city/troops';
import type { Player } from '../../../server/game/players';
import { arrive, marchOf } from '../../../tools/arrive';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import { holdRequests } from '../../../tools/heldRequests';
import type { RankPlayerInfoWnd } from '../friends/RankPlayerInfoWnd';

const ROW = troopRow(ArmType.Infantry, 6);
const ALLIANCE = { GangId: 20_002, GangName: 'Iron Lotus', GangCode: 'LOT' };
const enlist = ({ user }: Player): void => void Object.assign(user, { ...ALLIANCE, IdentityLv: 8 });

const findText = (game: GamePage, window: string, text: string): Promise<object | null> =>
  game.ask(({ placeOfText }, given) => placeOfText(...given), [window, text] as const);

const reads = (game: GamePage, window: string, text: string): Promise<void> =>
  expect.poll(() => findText(game, window, text), { message: text }).not.toBeNull();

async function write(game: GamePage, window: string, text: string): Promise<void> {
  await game.tap(window, 'txtInput');
  await game.page.keyboard.type(text);
  // Who speaks too fast is told to wait, and keeps his words.
  const send = async (): Promise<unknown> => {
    await game.tap(window, 'btnSend');
    return game.ask(
      ({ CGame }, name) =>
        (CGame.ui.getPanelByName(name) as unknown as { view: { txtInput: { text: string } } }).view.txtInput
          .text,
      window,
    );
  };
  await expect.poll(send, { interval: 100 }).toBe('');
}

gameTest('rulers talk everywhere, and point at places', async ({ borrow, servers }) => {
  const guests = [servers.newPlayer(), servers.newPlayer()] as const;
  for (const { player } of guests) enlist(player);
  const [lin, wei] = await Promise.all([borrow(), borrow()]);
  await Promise.all([lin.enterAs(guests[0]), wei.enterAs(guests[1])]);

  await Promise.all([lin.openWindow('ChatWnd'), wei.openWindow('ChatWnd')]);
  for (const [tab, words] of [
    ['btnPage1', 'Good morning, world!'],
    ['btnPage4', '各位好 [color=#ff0000]x'],
    ['btnPage2', 'Who guards the pass?'],
  ] as const) {
    await Promise.all([lin.tap('ChatWnd', tab), wei.tap('ChatWnd', tab)]);
    await write(lin, 'ChatWnd', words);
    await Promise.all([lin, wei].map((game) => reads(game, 'ChatWnd', words.slice(0, 3))));
  }

  await write(lin, 'ChatWnd', '123,346');
  await reads(wei, 'ChatWnd', '123');
  await wei.tap('ChatWnd', 'chatList/otherWishBtn');
  await wei.see('HudWnd', 'btnSearch');
  await expect
    .poll(() => wei.ask(({ CMapData }) => CMapData.it().getCurrentViewPos()))
    .toMatchObject({ x: 123 });

  expect([...lin.errors, ...wei.errors]).toEqual([]);
});

gameTest(
  'the newest words stay in view when others come up above; refused ones come back',
  async ({ enter, servers }) => {
    let player!: Player;
    const game = await enter((it) => {
      player = it;
      enlist(it);
    });
    await game.ask(({ classOf }, GangId) => {
      const { it } = classOf('ChatData') as never as { it(): { onUpdateTypeCell(...news: unknown[]): void } };
      const line = { SysMsgId: 0, GangId, Name: 'Bo', UserId: 9, Text: 'Where are you?' };
      for (const ChatType of [0, 3])
        for (let i = 0; i < 20; i++)
          it().onUpdateTypeCell({ ...line, ChatType, Id: `${ChatType}.${i}`, Time: 400 * i }, ChatType, true);
    }, ALLIANCE.GangId);
    await game.openWindow('ChatWnd');
    /** How far its end lies below the lower edge, and how high it is. */
    const list = (): Promise<number[]> =>
      game.ask(({ CGame }) => {
        const { scrollPane } = CGame.ui.getPanel('ChatWnd')?.view.chatList ?? {};
        if (!scrollPane) return [];
        const { contentHeight, posY, viewHeight } = scrollPane;
        return [Math.round(contentHeight - viewHeight - posY), viewHeight];
      });
    await game.tap('ChatWnd', 'btnPage4');
    const [, highest = 0] = await list();
    for (const tab of ['btnPage2', 'btnPage3', 'btnPage1']) {
      await game.tap('ChatWnd', tab);
      const [below, height] = await list();
      expect(below, tab).toBe(0);
      if (tab !== 'btnPage3') expect(height, 'invited to live beside allies').toBeLessThan(highest);
    }

    servers.game.refuses = (request) => request === 'C2S_Chat';
    await game.tap('ChatWnd', 'txtInput');
    await game.page.keyboard.type('Hear me');
    await game.tap('ChatWnd', 'btnSend');
    await game.hearAnswers();
    servers.game.refuses = () => false;
    const written = () => game.ask(({ CGame }) => CGame.ui.getPanel('ChatWnd')?.view.txtInput.text);
    expect(await written()).toBe('Hear me');

    // Who has been sent away from his alliance hears of it late.
    player.user.GangId = 0;
    await game.tap('ChatWnd', 'btnPage2');
    for (const [words, request] of [
      ['123,346', 'C2S_ChatShare'],
      ['Where is everybody?', 'C2S_Chat'],
    ] as const) {
      await game.ask(({ CGame }, text) => void CGame.dispatchEvent(24006, text), words);
      await game.pass(2000);
      const held = holdRequests(servers, request);
      await game.tap('ChatWnd', 'btnSend');
      expect(await written()).toBe('');
      held.letGo();
      await expect.poll(written).toBe(words);
    }
    expect(game.errors).toEqual([]);
  },
);

gameTest('a friendship is asked for on a card; friends write in private', async ({ borrow, servers }) => {
  const guests = [servers.newPlayer(), servers.newPlayer()] as const;
  for (const { player } of guests) enlist(player);
  const [lin, wei] = await Promise.all([borrow(), borrow()]);
  await Promise.all([lin.enterAs(guests[0]), wei.enterAs(guests[1])]);
  const [linId = 0, weiId = 0] = guests.map(({ player }) => player.user.UserID);

  await wei.ask(({ App }, id) => App.U.showUserInfoPanel(id), linId);
  await wei.tap('RankPlayerInfoWnd', 'btnAct1');
  await wei.tap('FriendsApplyWnd', 'sendBtn');
  await lin.openWindow('FriendsMainWnd');
  await lin.tap('FriendsMainWnd', 'tButton2');
  await lin.tap('FriendsMainWnd', 'friendsList/okBtn');
  const areFriends = (game: GamePage, id = 0): Promise<boolean> =>
    game.ask(({ classOf }, other) => {
      const { it } = classOf('FriendData') as never as { it(): { isFriend(id: string): boolean } };
      return it().isFriend(String(other));
    }, id);
  await expect.poll(() => areFriends(lin, weiId)).toBe(true);
  await expect.poll(() => areFriends(wei, linId)).toBe(true);
  await lin.tap('FriendsMainWnd', 'tButton1');
  await lin.tapText('FriendsMainWnd', guests[1].player.user.Name);
  await lin.waitFor('RankPlayerInfoWnd');

  await lin.openWindow('ChatWnd');
  await lin.tap('ChatWnd', 'btnPage3');
  await reads(lin, 'ChatWnd', 'No conversations yet');
  await wei.openWindow('FriendPrivateChatWnd', linId, 'Lin');
  await write(wei, 'FriendPrivateChatWnd', 'Only for you');
  await lin.tapText('ChatWnd', 'Only for you');
  await write(lin, 'FriendPrivateChatWnd', 'I tell nobody');
  await reads(wei, 'FriendPrivateChatWnd', 'I tell nobody');

  const input = (words?: string): Promise<string | undefined> =>
    lin.ask(({ CGame }, typed) => {
      const { txtInput } = CGame.ui.getPanel('FriendPrivateChatWnd')?.view ?? {};
      if (txtInput && typed) txtInput.text = typed;
      return txtInput?.text;
    }, words);
  let refused = 0;
  servers.game.refuses = (request) => request === 'C2S_ChatToChat' && ++refused > 0;
  await input('Not this');
  const send = async (): Promise<number> => {
    await lin.tap('FriendPrivateChatWnd', 'btnSend');
    return refused;
  };
  await expect.poll(send, { interval: 100 }).toBe(1);
  servers.game.refuses = () => false;
  await expect.poll(() => input(), { message: 'what is refused stays' }).toBe('Not this');

  await lin.openWindow('ChatWnd');
  const deleteAll = async (): Promise<void> => {
    await lin.tap('ChatWnd', 'allDeletBtn');
    await lin.tap('TipPanel', 'btnYes');
    await lin.hearAnswers();
  };
  servers.game.refuses = (request) => request === 'C2S_ChatToChatList';
  await deleteAll();
  servers.game.refuses = () => false;
  await lin.tap('ChatWnd', 'btnPage1');
  await lin.tap('ChatWnd', 'btnPage3');
  await reads(lin, 'ChatWnd', 'I tell nobody');
  await deleteAll();
  await reads(lin, 'ChatWnd', 'No conversations yet');
  // Words for the shy lie over the last lines until one has spoken.
  await lin.tap('ChatWnd', 'btnPage2');
  await write(lin, 'ChatWnd', 'I am back');
  await lin.tap('ChatWnd', 'btnPage1');
  const newest = await lin.ask(
    ({ CGame }) => (CGame.ui.getPanel('ChatWnd')?.view.chatList.itemCount ?? 0) - 1,
  );
  await lin.tap('ChatWnd', `chatCell_${newest}/ComPlayerHeadIcon`);
  await lin.waitFor('RankPlayerInfoWnd');
  expect([...lin.errors, ...wei.errors]).toEqual([]);
});

gameTest(
  'cards offer what can be done: nothing on one’s own, no way to alliances of other servers or to those that are gone',
  async ({ enter }) => {
    const game = await enter();
    const world = await game.ask(({ App }) => App.U.getCurrentServerIdx());
    const card = {
      FriendId: 9,
      FriendName: 'Far',
      Identity: 5,
      Power: 10,
      GangId: 20_001,
      GangName: 'Cranes',
    };
    const actions = async (SvrId: number, FriendId = 9): Promise<string[]> => {
      await game.openWindow('RankPlayerInfoWnd', { ...card, SvrId, FriendId });
      return game.ask(({ CGame }) => {
        const { view } = CGame.ui.getPanelByName('RankPlayerInfoWnd') as RankPlayerInfoWnd;
        const buttons = [view.btnAct1, view.btnAct2, view.btnAct3, view.btnAct4, view.btnAct5];
        return buttons.filter(({ visible }) => visible).map(({ title }) => title);
      });
    };
    expect(await actions(world)).toEqual(['Add friend', 'Alliance', 'Private', 'Block']);
    await game.closeWindows();
    expect(await actions(world + 1)).toEqual(['Private']);
    await game.closeWindows();
    expect(await actions(world, await game.ask(({ App }) => App.P.getUserId())), 'his own').toEqual([]);

    await game.closeWindows();
    const GONE = 77;
    await game.ask(({ CGame }, id) => void CGame.ui.showPanel('CheckUnionBaseInfoWnd', null, id), GONE);
    await game.seeClosed('CheckUnionBaseInfoWnd');
    expect(game.errors).toEqual([]);
  },
);

gameTest('who is blocked on his card is silent until he is heard again', async ({ enter, servers }) => {
  const game = await enter();
  const bo = servers.newPlayer().player;
  const [id, own] = [bo.user.UserID, await game.ask(({ App }) => App.P.getUserId())];
  await game.ask(
    ({ classOf }, [UserId, ...others]) => {
      const { it } = classOf('ChatData') as never as { it(): { onUpdateTypeCell(...news: unknown[]): void } };
      const line = { SysMsgId: 0, ChatType: 0, Time: 5, Name: 'Bo', Text: 'Buy my gold' };
      it().onUpdateTypeCell({ ...line, Id: 'spam', UserId }, 0, true);
      it().onUpdateTypeCell({ ...line, Id: 'own', UserId: others[0], Text: 'No, thanks' }, 0, true);
    },
    [id, own] as const,
  );
  await game.openWindow('ChatWnd', 0);
  await reads(game, 'ChatWnd', 'Buy my gold');
  await game.ask(({ App }, user) => App.U.showUserInfoPanel(user), id);
  await reads(game, 'RankPlayerInfoWnd', 'Block');
  await game.tap('RankPlayerInfoWnd', 'btnAct4');
  await game.tap('TipPanel', 'btnYes');
  await reads(game, 'RankPlayerInfoWnd', 'Unblock');
  expect(await findText(game, 'RankPlayerInfoWnd', 'Private'), 'nor does he write to him').toBeNull();
  await expect.poll(() => findText(game, 'ChatWnd', 'Buy my gold')).toBeNull();
  await reads(game, 'ChatWnd', 'No, thanks');

  await game.closeWindows();
  await game.openWindow('FriendsMainWnd');
  await game.tap('FriendsMainWnd', 'tButton3');
  await game.tap('FriendsMainWnd', 'listBlack/btn');
  await reads(game, 'FriendsMainWnd', 'nobody');
  expect(game.errors).toEqual([]);
});

gameTest(
  'scouts write home what allies read, too; the beaten hear what they have lost',
  async ({ borrow, servers }) => {
    const [lin, wei, ida] = [servers.newPlayer(), servers.newPlayer(), servers.newPlayer()];
    for (const { player } of [lin, ida]) enlist(player);
    for (const [{ player }, Num] of [
      [lin, 2000],
      [wei, 321],
    ] as const) {
      player.user.MainCity.Square = { [ROW]: { CId: ROW, Num, Standby: Num, SetOut: 0, Hurt: 0 } };
      player.user.CoverTime = 0;
    }
    const [game, ally] = await Promise.all([borrow(), borrow()]);
    await Promise.all([game.enterAs(lin), ally.enterAs(ida)]);
    const Pos = wei.player.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
    const read = async (title: string, ...facts: string[]): Promise<void> => {
      await game.openWindow('MailMainWnd');
      await game.tapText('MailMainWnd', title);
      for (const fact of facts) await reads(game, 'MailContentWnd', fact);
    };
    /** Who shares too fast has to try again. */
    const share = async (window: string): Promise<void> => {
      const count = (): Promise<number> =>
        game.ask(({ classOf }) => {
          const { it } = classOf('ChatData') as never as {
            it(): { getChatTypeDataArr(channel: number): { SysMsgId: number }[] };
          };
          return it()
            .getChatTypeDataArr(3)
            .filter(({ SysMsgId }) => SysMsgId > 0).length;
        });
      const before = await count();
      const tap = async (): Promise<number> => {
        await game.tap(window, 'btnShare');
        return count();
      };
      await expect.poll(tap, { interval: 100 }).toBeGreaterThan(before);
    };
    const [hero] = Object.values(lin.player.user.Hero.List ?? {});
    await game.openWindow('HeroInfoMainWnd', hero?.Id);
    await share('HeroInfoMainWnd');
    await game.ask(({ Net }, at) => Net.ask('C2S_WMLook', { Pos: at }), Pos);
    await arrive(lin);
    await read('Scouts report', wei.player.user.Name, '321');
    await share('MailContentWnd');
    await ally.openWindow('ChatWnd');
    await ally.tap('ChatWnd', 'btnPage2');
    // Words for the shy lie over the last lines until one has spoken.
    await write(ally, 'ChatWnd', 'I am back');
    await reads(ally, 'ChatWnd', 'has won');
    await ally.tapText('ChatWnd', 'Scouted:');
    await reads(ally, 'MailViewContentWnd', '321');
    await game.closeWindows();

    while (marchOf(lin)) await arrive(lin);
    const Info = { Plan: [{ CId: ROW, Num: 1500, Hp: 0 }], GodId: 0 };
    await game.ask(({ Net }, [at, army]) => Net.ask('C2S_WMAttack', { Pos: at, Info: army }), [
      Pos,
      Info,
    ] as const);
    await arrive(lin);
    await read('Victory over', wei.player.user.Name, '1500', '321');
    await game.enterAs(wei);
    await read('plundered', lin.player.user.Name, '1500', '321');
    expect([...game.errors, ...ally.errors]).toEqual([]);
  },
);

gameTest('reports of each kind open; an ally reads the one that is shared', async ({ borrow, servers }) => {
  const rich = servers.newPlayer({ rich: true });
  const game = await borrow();
  await game.enterAs(rich);
  /** Its page, and what the block of its rewards is about. */
  const page = (): Promise<(number | undefined)[]> =>
    game.ask(({ CGame }) => {
      const view = CGame.ui.getPanel('MailContentWnd')?.view;
      const page = view?.MailType.selectedIndex;
      const { comFightMailInfo, comViewInfo, comCollectInfo, comWorldBossInfo } = view ?? {};
      const report = [comFightMailInfo, comViewInfo, comCollectInfo, comWorldBossInfo][(page ?? 0) - 2];
      return [page, report?.comAwardInfo.ResultType.selectedIndex];
    });
  for (const [id, ...expected] of [
    ['hunt', 2, 0],
    ['scouts', 3, 2],
    ['prey', 4, 8],
    ['field', 4, 4],
    ['dragon', 5, 3],
    ['building', 6],
    ['captive', 7],
    ['fight', 2, 0],
  ] as const) {
    await game.closeWindows();
    await game.openWindow('MailContentWnd', 1, id);
    await expect.poll(async () => (await page()).filter(Number.isInteger), { message: id }).toEqual(expected);
  }
  await game.tap('MailContentWnd', 'btnShare');
  // Among the messages are some such as no honest client sends.
  await game.openWindow('ChatWnd', 3);
  await game.tap('ChatWnd', 'btnPage2');
  await game.tapText('ChatWnd', 'fight is');
  await game.waitFor('MailViewContentWnd');
  expect(game.errors).toEqual([]);
});
