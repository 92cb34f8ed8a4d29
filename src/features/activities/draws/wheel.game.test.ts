// The wheel by taps: quick fingers pay for one turn, and whoever leaves while it turns still gets his prize.
import { expect } from 'vitest';
import { TokenType } from '#protocol/records/item';
import type { Player } from '../../../../server/game/players';
import { gameTest } from '../../../../tools/gameTest';

const [ACTIVITY, WHEEL, FAMILY] = ['2501', 25_011, 49];

gameTest('a turn is paid once, and its prize comes even if the window closes', async ({ enter }) => {
  let ruler: Player | undefined;
  const game = await enter((player) => {
    ruler = player;
    player.user.Tokens[TokenType.Cash] = 1000;
  });
  const turns = () => ruler?.user.ActivityCommMap[FAMILY]?.List?.[ACTIVITY]?.Datas?.[WHEEL]?.Value;
  await game.ask(({ CGame, classOf }) => {
    type Data = { it(): { getCurTypeAcData(group: 5, page: 23, activity: 2501, part: 0): never } };
    const wheels = (classOf('ActivityData') as unknown as Data).it().getCurTypeAcData(5, 23, 2501, 0);
    CGame.ui.showPanel('BigWheelWnd', wheels);
  });
  const { x, y } = await game.see('BigWheelWnd', 'btnOne');
  await game.page.mouse.dblclick(x, y);
  await expect.poll(turns).toBe(1);
  await game.tap('BigWheelWnd', 'closeBtn');
  await game.waitFor('CommonGetRewardPanel');
  expect([turns(), game.errors]).toEqual([1, []]);
});
