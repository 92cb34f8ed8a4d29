// Before the game opens: a guest reserves with his phone number, takes the reward, and finds it in his bag.
import { expect } from 'vitest';
import { gameTest } from '../../../tools/gameTest';

gameTest('a guest reserves, claims his reward and finds it in his bag', async ({ open }) => {
  const game = await open('reservation');
  const type = async (field: string, text: string): Promise<void> => {
    await game.tap('YuYueMainWnd', field);
    await game.page.keyboard.type(text);
    await game.page.keyboard.press('Enter');
  };
  await game.tap('LoginWindow', 'yuYueBtn');
  await game.waitFor('YuYueMainWnd');
  await game.tap('YuYueMainWnd', 'getCodeBtn');
  await game.tap('ComNetErrorPanel', 'sureBtn');
  await type('curNum', '13800001234');
  await game.tap('YuYueMainWnd', 'getCodeBtn');
  await type('curCode', '1234');
  await game.tap('YuYueMainWnd', 'yuYueBtn');
  await game.tap('YuYueMainWnd', 'getBtn');
  await game.waitFor('CommonGetRewardPanel');
  await game.ask(({ CGame }) => CGame.ui.hideAllPanel());
  await game.tap('LoginWindow', 'bagYYBtn');
  await game.waitFor('BagYuYueWnd');
  await expect
    .poll(() =>
      game.ask(({ CGame }) => CGame.ui.getPanelByName('BagYuYueWnd')?.find('awardList/0') !== undefined),
    )
    .toBe(true);
  expect(game.errors).toEqual([]);
});
