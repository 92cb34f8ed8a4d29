// Messages of the game hall.
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { manager } from '#data/manager';
import { e } from '#types/events';
import { forgetGame } from './cutOff';
import { MiniGameData } from './MiniGameData';

/**
 * `sendMiniGameEnd` notes in `MiniGameData` which game is awaited, and `S2C_CircusTroupeEnd` shows
 * a result only for that one.
 */
export const MiniGameMgr = manager(
  'MiniGameMgr',
  {
    S2C_CircusTroupeInfo({ Ret, CircusTroupeMap }) {
      if (Ret !== 1) return;
      MiniGameData.it().updateGameList(CircusTroupeMap);
      CGame.dispatchEvent(e.e28001);
    },
    S2C_CircusTroupeStart({ Ret, Node }) {
      if (Ret !== 1 || !Node) return;
      MiniGameData.it().updateInfo(Node);
      // No game has the awaited id 0 here, so a late answer about the game before can't open its
      // result over the new one.
      MiniGameData.it().awaitResult(0);
      CGame.dispatchEvent(e.e28002);
      CGame.dispatchEvent(e.e28004, Node.Id);
    },
    S2C_CircusTroupeEnd({ Ret, Node, Id = 0, Point = 0, Ex = 0, Log = 0, PlayNum }) {
      forgetGame();
      const store = MiniGameData.it();
      const isPaid = Ret === 1;
      if (isPaid) store.updateInfo(Node);
      const game = Node?.Id ?? Id;
      const isAwaited = store.takeResult(game);
      // A refused game passes 0 plays: it wins nothing and leaves the best score alone. A paid one
      // without `PlayNum` counts as one play, by the default of `showResultInfo`.
      if (isAwaited) store.showResultInfo(game, Point, Ex, Log, isPaid ? PlayNum : 0);
      CGame.dispatchEvent(e.e28002);
      if (isAwaited) CGame.dispatchEvent(e.e28005, game);
    },
    S2C_CircusTroupeRank({ Ret, Arrs = [] }) {
      if (Ret === 1) CGame.dispatchEvent(e.e28003, Arrs);
    },
  },
  {
    sendQueryMiniGameInfo: () => Net.ask('C2S_CircusTroupeInfo', {}),
    sendMiniGameStart: (Id: number, PlayNum: number) =>
      Net.insist('C2S_CircusTroupeStart', { Id, PlayNum, Flag: 0 }),
    /** `Ex`: pairs found, or the level of the ball game. */
    sendMiniGameEnd(Id: number, Point: number, Ex = 0): void {
      // Noted before sending, so that the answer finds its game awaited.
      MiniGameData.it().awaitResult(Id);
      Net.askEach('C2S_CircusTroupeEnd', { Id, Point, Ex });
    },
    sendQueryMiniGameRank: (Id: number) => Net.ask('C2S_CircusTroupeRank', { Id }),
  },
);
