// The messages of the wars between servers. Who joins one, and who comes home, gets a whole new record of himself
// (`PlayerMgr` takes it, so it comes first here); this manager then shows the map where he is.
import { FAILED } from '#core/language/commonTexts';
import '#data/player/PlayerMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { CommonRollContent } from '#data/broadcast/CommonRollContent';
import { ChatData } from '#data/chat/ChatData';
import { manager } from '#data/manager';
import { GlobalData } from '#data/player/GlobalData';
import { tell } from '#data/tell';
import { CrossWar1Kill, type GameReplies, type Received } from '#protocol/index';
import { BCST_TYPE, BROADCAST } from '#types/broadcast';
import { e } from '#types/events';
import { CMapIndex } from '#types/map';
import type { TextKey } from '#ui/bindings/texts';
import { mapFiles } from '../data/mapFiles';
import { wars } from '../data/wars';
import { worldRequests } from './worldRequests';

type Kill = Received<GameReplies['S2C_CW1Kill']>;

const SUCCESS = 1;
const REEL_USED = 21867;
/** What rolls over the screen when `S2C_CW1Event` says so. */
const EVENTS: Readonly<Record<number, TextKey>> = { 1: 50555 };

/** Streaks that are worth a notice to who has them, and a line in the chat; the last counts upwards. */
export const LEGEND = 12;
export const NOTICED: readonly number[] = [1, 2, 3, 5, 8];
const TOLD: readonly number[] = [5, 8];
const isAmong = (streaks: readonly number[], streak: number): boolean =>
  streaks.includes(streak) || streak >= LEGEND;

/** Somebody has won many times in a row, or has ended another's row. */
export function showScuffleKillInfo(kill: Kill): void {
  const { Flag = 0, Type, AttU, DefU, Num = 0 } = kill;
  const hasEnded = Flag === 1;
  if (hasEnded && Num <= 1) return;
  const [winner, loser] = Type === CrossWar1Kill.Att ? [AttU, DefU] : [DefU, AttU];
  const isOwn = App.P.getUserId() === (hasEnded ? loser : winner);
  if (isAmong(TOLD, Num)) ChatData.it().addScuffleWorldKillMessage(kill);
  if (isOwn && (hasEnded || isAmong(NOTICED, Num)) && GlobalData.IsShowCSTipInfo)
    CGame.ui.showPanel('CSScuffleNoticeSelfPanel', kill);
  if (!hasEnded && Num === LEGEND) CGame.ui.showPanel('CSScuffleNoticeFullPanel', kill);
}

/** What the home world has told everybody but those who were at sea. */
const HOME_NEWS = [
  'C2S_FCALL',
  'C2S_FCState',
  'C2S_DragonComingShowInfo',
  'C2S_EmperorCityInfo',
  'C2S_MilestoneInfo',
] as const;

const tellRefused = (): void => tell(FAILED);

/** The server keeps the player where he is, and has to hear that he stays. */
function stay(): void {
  CGame.ui.hiddenDelayPanel();
  tellRefused();
  mapFiles.nextMap = CMapIndex.NONE;
  if (mapFiles.IsInCityMap) return;
  if (mapFiles.prevMap === CMapIndex.CSMAP_Scuffle) mapFiles.prevMap = CMapIndex.CITY_MAP;
  worldRequests.sendWorldMapEnter();
}

export const CSMapMgr = manager(
  'CSMapMgr',
  {
    S2C_CrossWarUser: ({ CrossWarUser }) => wars.setWarState(CrossWarUser),

    /** The server chooses where the player's city stands; its list brings the view there. */
    S2C_CrossWarJoin({ Ret }) {
      if (Ret === SUCCESS) worldRequests.sendWorldMapInfo(0, 0);
      else stay();
    },

    S2C_CrossWarExit({ Ret }) {
      if (Ret !== SUCCESS) {
        stay();
        return;
      }
      for (const question of HOME_NEWS) Net.ask(question, {});
      if (mapFiles.prevMap === CMapIndex.WORLD_MAP) {
        mapFiles.nextMap = CMapIndex.WORLD_MAP;
        worldRequests.sendWorldMapEnter();
      } else {
        CGame.ui.hiddenDelayPanel();
        CGame.map?.ChangeSceneView(CMapIndex.CITY_MAP);
      }
    },

    // ---- news ----------------------------------------------------------------------------------------------------

    S2C_CWList({ Ret, List }) {
      if (Ret === SUCCESS) wars.syncCSActivityList(List);
    },
    S2C_CWUpdate: ({ List }) => wars.syncCSActivityList(List),

    S2C_CW1Update(scores) {
      wars.updateScuffleActivityInfo(scores);
      CGame.dispatchEvent(e.e100102, Number(scores.CId));
    },
    S2C_CW1HitFly: (scores) => wars.updateScuffleActivityInfo(scores),
    S2C_CW1Query(reply) {
      if (reply.Ret !== SUCCESS) return;
      wars.syncSucffleQueryInfo(reply);
      CGame.dispatchEvent(e.e100101, Number(reply.CId));
    },
    S2C_CW1Rank(reply) {
      if (reply.Ret !== SUCCESS) return;
      wars.syncScuffleRankList(reply);
      CGame.dispatchEvent(e.e100100, Number(reply.CId), Number(reply.Round ?? 0));
    },

    S2C_CW1Kill: showScuffleKillInfo,
    S2C_CW1Finish: (winners) => CGame.ui.showPanel('CSScuffleVictoryPanel', winners),
    S2C_CW1Map({ CId, List }) {
      if (!List) return;
      wars.syncChart(List);
      CGame.dispatchEvent(e.e100106, Number(CId), List as never);
    },
    S2C_CW1Event({ Type = 0 }) {
      const text = EVENTS[Type];
      if (text === undefined) return;
      CommonRollContent.showRollContent({
        text: LMgr.TN(text),
        rollNum: 1,
        type: BCST_TYPE.Bcst_Type_Insert1,
        bcstFlag: BROADCAST.TYPE_0,
      });
    },

    // ---- items ---------------------------------------------------------------------------------------------------

    S2C_WMFixedReel({ Ret }) {
      if (Ret !== SUCCESS) {
        tellRefused();
        return;
      }
      tell(REEL_USED);
      CGame.dispatchEvent(e.e20065);
      CGame.dispatchEvent(e.e100105);
    },
    S2C_WMFindUser({ Ret, Pos }) {
      if (Ret === SUCCESS && Pos)
        CGame.dispatchEvent(e.e100103, { X: Number(Pos.X ?? 0), Y: Number(Pos.Y ?? 0) });
      else tellRefused();
    },
  },
  {
    sendCrossWarJoin: (CId: number) => Net.ask('C2S_CrossWarJoin', { CId }),
    sendCrosssWarExit(): void {
      const { crossWarStatue } = wars;
      if (crossWarStatue) Net.ask('C2S_CrossWarExit', { CId: Number(crossWarStatue.CId) });
    },
    /** 0: all wars. */
    sendQueryCrossWarInfo: (CId = 0) => Net.ask('C2S_CWList', { CId }),
    sendQueryScuffleInfo: (CId: number) => Net.ask('C2S_CW1Query', { CId }),
    /** Round 0: the whole war. */
    sendQueryScuffleRankInfo: (CId: number, Round: number) => Net.ask('C2S_CW1Rank', { CId, Round }),
    sendScuffleBattleAgain: (CId: number) => Net.ask('C2S_CW1Again', { CId }),

    /** Holds another player's city in its place. */
    sendUsePlayerFixReel: (Id: string, CId: number) =>
      Net.askAlone('C2S_WMFixedReel', { Id, CId: Number(CId) }),
    sendUseFindUser: (CId: number) => Net.askAlone('C2S_WMFindUser', { CId: Number(CId) }),
  },
);
