// The arena's messages: the player's place, his opponents and fights, and how often he may still challenge somebody.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { beforeRecord } from '#core/start/beforeRecord';
import type { GameReplies, Received } from '#protocol/index';
import { e } from '#types/events';
import { changed } from '../counted';
import { manager } from '../manager';

/** The player's place, 0 until he has won once, and the power of his defence. */
let standing: { readonly Rank: number; readonly Power: number } | null = null;
beforeRecord(() => {
  standing = null;
});

/** Challenges that are left: free ones and bought ones. */
function countChanllegeNum(): number {
  const { ArenaUseFree = 0, ArenaBuyNum = 0 } = App.P.getUserData() ?? {};
  return Global.it().getArenaNum() - ArenaUseFree + ArenaBuyNum;
}

function takeAttempts({
  ArenaBuyNum = 0,
  ArenaFreeTime = [],
  ArenaUseFree = 0,
}: Received<GameReplies['S2C_NArenaInfo']>): void {
  App.P.setArenaBuyNum(ArenaBuyNum);
  App.P.setArenaFreeTime(ArenaFreeTime);
  App.P.setArenaUseFree(ArenaUseFree);
  changed('player');
  CGame.dispatchEvent(e.e52000);
}

export const ArenaMgr = manager(
  'ArenaMgr',
  {
    S2C_ArenaGSR({ Ret, Rank = 0, Power = 0 }) {
      if (Ret !== 1) return;
      standing = { Rank, Power };
      CGame.dispatchEvent(e.e52001, Rank);
    },
    S2C_ArenaOL({ Ret, ArenaObjs }) {
      if (Ret === 1) CGame.dispatchEvent(e.e52002, ArenaObjs);
    },
    S2C_ArenaLog({ Ret, Logs }) {
      if (Ret === 1) CGame.dispatchEvent(e.e52003, Logs);
    },
    S2C_ArenaBuy(reply) {
      if (reply.Ret === 1) takeAttempts(reply);
    },
    S2C_NArenaArmInfo({ ArenaArmInfo }) {
      if (ArenaArmInfo) App.P.setArenaArmInfo(ArenaArmInfo);
    },
    S2C_NArenaInfo: takeAttempts,
  },
  {
    countChanllegeNum,
    /** The player can challenge somebody now. */
    get isChanllege(): boolean {
      return countChanllegeNum() > 0;
    },
    getMyArenaData: () => standing,

    C2SArenaGSR: () => Net.ask('C2S_ArenaGSR', {}),
    C2SArenaOL: () => Net.ask('C2S_ArenaOL', {}),
    C2SArenaLog: () => Net.ask('C2S_ArenaLog', {}),
    C2SArenaBuy: (Num = 1) => Net.askAlone('C2S_ArenaBuy', { Num }),
  },
);
