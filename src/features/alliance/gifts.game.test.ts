// What a member's allies have earned for everybody, claimed by taps.
import { expect } from 'vitest';
import type { Player } from '../../../server/game/players';
import { allianceSeats } from '../../../server/game/world/alliances/alliances';
import { gameTest } from '../../../tools/gameTest';

const WINDOW = 'UnionGiftWnd';
const DAY_LIMIT = 1000;

gameTest(
  'all common gifts are claimed at once, on either tab, until the day’s limit',
  async ({ enter, servers }) => {
    const { Id: GangId = 0, Name: GangName, Code: GangCode } = allianceSeats[0]?.gang ?? {};
    let me!: Player;
    const game = await enter((player) => {
      me = player;
      Object.assign(player.user, { GangId, GangName, GangCode, IdentityLv: 20, MainLv: 6 });
    });
    /** The numbers on both tabs, how many gifts are listed, and the button below them. */
    const shown = () =>
      game.ask(({ CGame }) => {
        const { view } = CGame.ui.getPanel('UnionGiftWnd') ?? {};
        if (!view) return [];
        const { oneKeyBtn, puTongTabBtn, xiYouTabBtn, list } = view;
        const counts = [puTongTabBtn, xiYouTabBtn].map(({ ShowRedDot, redDot }) =>
          ShowRedDot.isOn && redDot.numStr.visible ? redDot.numStr.text : '',
        );
        return [...counts, list.itemCount, oneKeyBtn.title, oneKeyBtn.grayed ? 'grey' : 'gold'];
      });
    await game.openWindow(WINDOW);
    await expect.poll(shown).toEqual(['3', '', 3, 'Claim all', 'gold']);
    let asked = 0;
    servers.game.refuses = (request) =>
      request.startsWith('C2S_GangGift') && request !== 'C2S_GangGiftList' && ++asked > 0;
    await game.doubleTap(WINDOW, 'oneKeyBtn');
    await game.hearAnswers();
    expect([asked, await shown()]).toEqual([1, ['3', '', 3, 'Claim all', 'gold']]);
    servers.game.refuses = () => false;
    await game.tap(WINDOW, 'oneKeyBtn');
    await game.dismiss('CommonGetRewardPanel');
    await expect.poll(shown).toEqual(['', '', 0, 'Claim all', 'grey']);

    me.features.owedGifts = ['hunt', 'science', 'heroes'];
    await expect.poll(shown).toEqual(['2', '1', 2, 'Claim all', 'gold']);
    await game.tap(WINDOW, 'xiYouTabBtn');
    expect(await shown()).toEqual(['2', '1', 1, 'Claim common gifts', 'gold']);
    await game.tap(WINDOW, 'oneKeyBtn');
    await game.dismiss('CommonGetRewardPanel');
    await expect.poll(shown).toEqual(['', '1', 1, 'Claim common gifts', 'grey']);
    expect(me.user.GiftNum).toBe(2);

    me.user.GiftNum = DAY_LIMIT;
    await game.ask(({ App }, limit) => App.P.setGangGiftNum(limit), DAY_LIMIT);
    me.features.owedGifts = ['hunt'];
    await expect.poll(shown).toEqual(['1', '1', 1, 'Claim common gifts', 'grey']);
    await game.tap(WINDOW, 'list/getBtn');
    await game.dismiss('CommonGetRewardPanel');
    await expect.poll(shown).toEqual(['1', '', 0, 'Claim common gifts', 'grey']);
    expect(game.errors).toEqual([]);
  },
);
