// What members of an alliance do for each other, as three of them see it, each in a browser of his own.
import { expect } from 'vitest';
import { ALLIANCE_ROWS } from '../../../content/world/tables';
import { allianceSeats } from '../../../server/game/world/alliances/alliances';
import type { Guest } from '../../../server/main';
import { gameTest } from '../../../tools/gameTest';
import { TaskState } from '../../protocol/index';

const FIRST_SCIENCE = 101_004;
const RESEARCH = 2;
const RED_PACKET = 110_201;
const CASH = 2;
const CONTRIBUTION = 9;

const owned = ({ player: { user } }: Guest, item: number): number =>
  Object.values(user.Bags).reduce((sum, { ProData }) => sum + (ProData[0] === item ? ProData[1] : 0), 0);

gameTest('members learn, wish, lend and share', async ({ borrow, servers }) => {
  const [first, second, third] = await Promise.all([borrow(), borrow(), borrow()]);
  const [ada, ben, cleo] = [servers.newPlayer(), servers.newPlayer(), servers.newPlayer()];
  const { Id: GangId = 0, Name: GangName, Code: GangCode } = allianceSeats[0]?.gang ?? {};
  for (const { player } of [ada, ben, cleo])
    Object.assign(player.user, { GangId, GangName, GangCode, IdentityLv: 20, MainLv: 6 });
  ada.player.user.Bags['900'] = { ProData: [RED_PACKET, 1], Bind: 0 };
  await Promise.all([first.enterAs(ada), second.enterAs(ben), third.enterAs(cleo)]);
  for (const game of [first, second, third]) await game.openWindow('UnionMainWnd', 0);

  // One donates, and the others' science grows.
  const pointsFor = (game: typeof first) =>
    game.ask(({ App }, id) => App.F.getGangSkillExplById(id), FIRST_SCIENCE);
  await expect.poll(() => pointsFor(third)).toBeGreaterThan(0);
  const before = await pointsFor(third);
  await first.openWindow('UnionScienceWnd');
  await first.tap('UnionScienceWnd', 'science_1');
  await first.tap('UnionDonateWnd', 'donateBtn2');
  await expect.poll(() => pointsFor(third)).toBeGreaterThan(before);
  // Jade goes as fast as the button says, also the second time.
  for (const gifts of [1, 2]) {
    const jade = ada.player.user.Tokens[CASH] ?? 0;
    const price = await first.ask(({ CGame }) =>
      Number(CGame.ui.getPanel('UnionDonateWnd')?.view.donateBtn1.txtCost.text),
    );
    await first.tap('UnionDonateWnd', 'donateBtn1');
    await expect.poll(() => ada.player.user.MemberSkillCash).toBe(gifts);
    expect(jade - (ada.player.user.Tokens[CASH] ?? 0)).toBe(price);
    await expect.poll(() => first.ask(({ App }) => App.P.getMemberSkillCash())).toBe(gifts);
  }

  // What has come of a wait that is over is asked once, though the answer still names it.
  const questions = await first.ask(async ({ App, CGame, Net, stepFrame }) => {
    const over = CGame.time.serverTime - 5;
    const asked: string[] = [];
    const send = Net.sendMsg;
    Object.assign(App.F, { getGangSkillUpCd: () => over });
    Object.assign(Net, {
      sendMsg(name: string, message: object) {
        asked.push(name);
        Reflect.apply(send, Net, [name, message]);
      },
    });
    CGame.dispatchEvent(33_004);
    for (let frame = 0; frame < 50; frame++) {
      await new Promise((goOn) => setTimeout(goOn, 20));
      stepFrame();
    }
    Object.assign(Net, { sendMsg: send });
    return asked.filter((name) => name === 'C2S_GangSkillList').length;
  });
  expect(questions).toBe(1);

  // One wishes for a fragment, another grants it.
  await first.closeWindows();
  await first.openWindow('UnionWishWnd', 0);
  await first.tap('UnionWishWnd', 'wishBtn');
  await second.closeWindows();
  await second.openWindow('UnionWishWnd', 1);
  await second.tap('UnionWishWnd', `wish_${ada.player.user.UserID}/btn`);
  await expect.poll(() => ben.player.user.GodNum).toBe(1);
  expect(ada.player.user.WishNum).toBe(1);

  // One lends a hero.
  await first.closeWindows();
  await first.openWindow('UnionHeroRentListWnd');
  await first.tap('UnionHeroRentListWnd', 'rentBtn');
  const [fighter] = await first.ask(({ App }) => App.P.getHeroData().getHerosByType(1));
  await first.tap('UnionHeroRentChooseWnd', `hero_${fighter}`);
  await first.tap('UnionHeroRentChooseWnd', 'btnOK');
  await expect.poll(() => ada.player.features.lentHeroes).toEqual({ ids: [fighter] });

  // A red packet of the bag reaches the others, and each of them has a share.
  await first.closeWindows();
  await first.openWindow('UnionBuyRedBagWnd');
  await first.tap('UnionBuyRedBagWnd', 'packet_1/useBtn');
  await first.tap('UnionSendRedBagWnd', 'sendBtn');
  await expect.poll(() => owned(ada, RED_PACKET)).toBe(0);
  for (const [game, { player }] of [
    [second, ben],
    [third, cleo],
  ] as const) {
    const cash = player.user.Tokens[CASH] ?? 0;
    await game.closeWindows();
    await game.openWindow('UnionGetRedBagListWnd', 1);
    await game.tap('UnionGetRedBagListWnd', 'list/useBtn');
    await game.tap('UnionOpenRedBagWnd', 'openBtn');
    await game.waitFor('UnionGetRedBagWnd');
    expect(player.user.Tokens[CASH]).toBeGreaterThan(cash);
  }

  // Guide gifts are there for everybody, once.
  await third.closeWindows();
  await third.openWindow('UnionGiftWnd');
  await third.tap('UnionGiftWnd', 'oneKeyBtn');
  await expect.poll(() => cleo.player.user.GiftSelf).toEqual([1, 2, 3]);
  expect([first, second, third].flatMap(({ errors }) => errors)).toEqual([]);
});

gameTest('allies help each other, do tasks, share what towns give, and bid', async ({ borrow, servers }) => {
  const [first, second] = await Promise.all([borrow(), borrow()]);
  const [ada, ben] = [servers.newPlayer(), servers.newPlayer()];
  const { Id: GangId = 0, Name: GangName, Code: GangCode } = allianceSeats[0]?.gang ?? {};
  for (const { player } of [ada, ben])
    Object.assign(player.user, { GangId, GangName, GangCode, IdentityLv: 20, MainLv: 6 });
  Object.assign(ben.player.user.Tokens, { [CASH]: 5000, [CONTRIBUTION]: 5000 });
  const [line] = Object.values(ada.player.user.College.List ?? {});
  if (line) line.Time = Math.floor(Date.now() / 1000) + 3600;
  const [task] = ben.player.user.GangMTaskDatas;
  if (task) Object.assign(task, { CurC: task.Tar, Do: TaskState.Done });
  await Promise.all([first.enterAs(ada), second.enterAs(ben)]);
  for (const game of [first, second]) await game.openWindow('UnionMainWnd', 0);

  await first.ask(({ Net }, Type) => Net.ask('C2S_GangSendHelp', { Type, Text: '', Arr: [] }), RESEARCH);
  await second.openWindow('UnionHelpWnd');
  await second.tap('UnionHelpWnd', `help_${ada.player.user.UserID}/helpBtn`);
  const helpers = () =>
    first.ask(({ App }) => Object.values(App.F.getGangHelpMaps()).flatMap(({ Arr = [] }) => Arr));
  await expect.poll(helpers).toContain(ben.player.user.UserID);

  await second.closeWindows();
  await second.openWindow('UnionTaskWnd');
  await second.tap('UnionTaskWnd', `task_${task?.Id}/btnGetAward`);
  await expect.poll(() => task?.Do).toBe(TaskState.Rewarded);

  // The land stands already: nobody can pay for it any more.
  await second.closeWindows();
  await second.openWindow('UnionDonationWnd', ALLIANCE_ROWS.land, 0);
  const land = () =>
    second.ask(({ CGame }) => {
      const view = CGame.ui.getPanel('UnionDonationWnd')?.view;
      const [points, needed] = view?.probar.titleStr.text.split('/') ?? [];
      return { isWhole: points === needed, canGive: view?.donationBtn.enabled };
    });
  await expect.poll(land).toEqual({ isWhole: true, canGive: false });

  const collected = () => (ben.player.features.townShare as { since: number } | undefined)?.since ?? 0;
  const anHourAgo = Date.now() / 1000 - 3000;
  await second.closeWindows();
  await second.openWindow('UnionBuildWnd', 1);
  await second.tap('UnionBuildWnd', 'btnGetRes');
  await expect.poll(collected).toBeGreaterThan(anHourAgo);
  await second.dismiss('CommonGetRewardPanel');

  // In the shop, what others buy meanwhile leaves his choice as it is.
  await second.closeWindows();
  await second.openWindow('UnionShopWnd');
  await second.tap('UnionShopWnd', 'itemList/costBtn');
  for (let more = 0; more < 2; more++) await second.tap('CustomBuyPanel', 'btnAdd');
  const chosen = () =>
    second.ask(
      ({ CGame }) => (CGame.ui.getPanelByName('CustomBuyPanel') as never as { count: number }).count,
    );
  expect(await chosen()).toBe(3);
  await second.ask(({ Net }) => Net.ask('C2S_GDShopList', {}));
  await second.until('The stock', ({ questions }) => questions.areAnswered, undefined, 2);
  expect(await chosen()).toBe(3);

  // What one member buys is gone for the others.
  const lotsLeft = () =>
    first.ask(({ App }) => App.F.auction.getAuctionList().filter(({ End }) => End === 0).length);
  const lots = await lotsLeft();
  await second.closeWindows();
  await second.openWindow('AuctionUnionWnd');
  await second.tap('AuctionUnionWnd', 'allList/BtnCostIcon_3');
  await second.tap('AuctionPriceBuyPanel', 'btnBuy');
  await expect.poll(lotsLeft).toBe(lots - 1);
  expect([first, second].flatMap(({ errors }) => errors)).toEqual([]);
});

gameTest('an offer that has given way to another isn’t bought', async ({ enter }) => {
  let balance = (): number => 0;
  const game = await enter(({ user }) => {
    const { Id: GangId = 0, Name: GangName, Code: GangCode } = allianceSeats[0]?.gang ?? {};
    Object.assign(user, { GangId, GangName, GangCode });
    user.Tokens[CONTRIBUTION] = 1000;
    balance = () => user.Tokens[CONTRIBUTION] ?? 0;
  });
  const buy = async (): Promise<void> => {
    await game.closeWindows();
    await game.openWindow('UnionMainWnd', 0);
    await expect.poll(() => game.ask(({ App }) => App.F.getDShopShows().length)).toBeGreaterThan(1);
    await game.openWindow('UnionShopWnd');
    await game.tap('UnionShopWnd', 'itemList/costBtn');
    await game.waitFor('CustomBuyPanel');
  };
  await buy();
  await game.ask(({ App }) => App.F.setDShopShows([...App.F.getDShopShows()].reverse()));
  await game.tap('CustomBuyPanel', 'btnBuy');
  await game.seeClosed('CustomBuyPanel');
  expect(balance()).toBe(1000);
  await buy();
  await game.tap('CustomBuyPanel', 'btnBuy');
  await expect.poll(balance).toBe(1000 - 120);
});
