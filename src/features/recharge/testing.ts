// Purchases for money in tests that play the game.
import type { GamePage } from '../../../tools/GamePage';

/** The channel takes the money and tells the payment service, or the player changes his mind. */
export const decide = (game: GamePage, pays: boolean): Promise<void> =>
  game.ask(({ ChannelMgr }, willPay) => {
    const pay = async (_goods: unknown, order: string): Promise<void> => {
      const { payUrl } = await (await fetch('/resource/config/config.json')).json();
      if (willPay) await fetch(payUrl, { method: 'POST', body: JSON.stringify({ Para: `paid=${order}` }) });
    };
    Object.assign(ChannelMgr.it(), { pay });
  }, pays);

/** Orders that follow too fast are refused: time goes on. */
export async function pause(game: GamePage): Promise<void> {
  await game.closeWindows();
  await game.ask(({ CGame }) => CGame.time.setServerTime(CGame.time.serverTime + 2));
}
