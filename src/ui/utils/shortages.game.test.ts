// Who lacks jade is led to where it's sold, wherever he stands.
import { TokenType } from '#protocol/records/item';
import { GiftShopPage } from '#types/shops';
import { gameTest } from '../../../tools/gameTest';

gameTest('whoever lacks jade is led to it, also in the shop itself', async ({ enter }) => {
  const game = await enter(({ user }) => {
    user.Tokens[TokenType.Cash] = 0;
  });
  await game.openWindow('GiftShopWnd', GiftShopPage.PAGE_USUAL);
  await game.tap('GiftShopWnd', 'itemBoxList2/BtnCostIcon_2');
  await game.tap('CommonBuyPanel', 'btnBuy');
  await game.tap('TipPanel', 'btnYes');
  await game.see('GiftShopWnd', 'itemCoinList2/itemIcon');
  // Else it would open for the next goods, too.
  await game.seeClosed('CommonBuyPanel');
});

gameTest('whoever lacks jade for a red packet is led to it', async ({ borrow, servers }) => {
  const guest = servers.newPlayer({ rich: true });
  guest.player.user.Tokens = [];
  const game = await borrow();
  await game.enterAs(guest);
  // Small alliances have no red packets.
  await game.ask(({ App }) => App.F.setGangDataBase({ ...App.F.getGangDataBase(), Count: 50 } as never));
  await game.openWindow('UnionBuyRedBagWnd');
  await game.tap('UnionBuyRedBagWnd', 'list/costBtn');
  await game.tap('TipPanel', 'btnYes'); // He wants the packet,
  await game.tap('TipPanel', 'btnYes'); // and more jade.
  await game.see('GiftShopWnd', 'itemCoinList2/itemIcon');
});
