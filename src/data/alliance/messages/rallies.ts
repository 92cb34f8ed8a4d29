// Rallies of the alliance: who calls for one, and who is in it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FAILED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { Net } from '#core/net/Net';
import type { BattleInfo } from '#protocol/index';
import { type GameReplies, MapObjType, type Received } from '#protocol/index';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { getHeadDesc } from '../../chat/objectTexts';
import type { Topic } from '../../manager';
import { tell } from '../../tell';

/** "{0} calls for a rally against {1}" */
const CALLS = 54183;
/**
 * Told when the player's own rally couldn't be started; CLOSED is for one that he wanted to join
 * or look at.
 */
const NOT_SENT = 20556;
const CLOSED = 'alliance.rallyClosed';

/**
 * App.F holds the rallies. S2C_MusterUpdate and S2C_MusterUpdateChange hand it a list to sync,
 * while S2C_NMusterObj brings news of a single rally for the announcement on the main screen.
 * Replies to starting, joining, deleting and returning only report a refusal.
 */
export const rallies = {
  handlers: {
    S2C_MusterUpdate({ Ret, List }) {
      if (Ret === 1) App.F.syncMusterList(List);
    },
    S2C_MusterUpdateChange: ({ List }) => App.F.syncMusterList(List),
    /** Asked for by who wants to join it. */
    S2C_MusterOne({ Ret, Muster }) {
      // A reply without a rally is treated like a refusal, since the window would have nothing to
      // show.
      if (Ret !== 1 || !Muster) tell(CLOSED);
      else CGame.ui.showPanel('UnionNewFightInfoPanel', Muster);
    },
    S2C_MusterStart: ({ Ret }) => tellRefusal(Ret, NOT_SENT),
    S2C_MusterJoin: ({ Ret }) => tellRefusal(Ret, CLOSED),
    S2C_MusterDel: ({ Ret }) => tellRefusal(Ret),
    S2C_MusterReturn: ({ Ret }) => tellRefusal(Ret),
    S2C_MusterRecord({ Ret, List = [] }) {
      if (Ret === 1) CGame.dispatchEvent(e.e33036, List);
    },
    S2C_NMusterObj(news) {
      const { State, MusterId = '', LUid, LUName = '' } = news;
      // Any State other than 0 takes the announcement away; 0 or a missing one announces the
      // rally.
      if (State) {
        App.F.removeMainJiJieData(MusterId);
        // Has to go together with the announcement, or the rally would still count among the new
        // fights.
        App.F.newFights.delete(MusterId);
        CGame.dispatchEvent(e.e10033, MusterId);
      } else if (LUid !== App.P.getUserId()) {
        // The sentence is made once, here, and stored with the news, so whoever shows it needs no
        // lookup of the target.
        const desStr = LMgr.Targs(CALLS, playerText(LUName), targetOf(news));
        App.F.setMainJiJieData({ itemData: news, desStr });
        App.F.newFights.add(MusterId);
        CGame.dispatchEvent(e.e10019);
      }
    },
  },
  requests: {
    /** `time`: which of the times others have to join. */
    C2SMusterStart(x: number, y: number, Info: BattleInfo, time: number): void {
      // The chosen time travels as Idx, an index and not a duration.
      Net.ask('C2S_MusterStart', { Pos: { X: x, Y: y }, Info, Idx: time });
    },
    C2SMusterJoin(rallyId: string, Info: BattleInfo): void {
      Net.ask('C2S_MusterJoin', { Id: rallyId, Info });
    },
    C2SMusterUpdate(): void {
      Net.ask('C2S_MusterUpdate', {});
    },
    C2SMusterOne(id: string): void {
      Net.ask('C2S_MusterOne', { Id: id });
    },
    /** Sends an army home that has come for it. */
    C2SMusterReturn(rallyId: string, marchId: string): void {
      Net.ask('C2S_MusterReturn', { Id: rallyId, MarchId: marchId });
    },
    /** The fights that are over. */
    C2SMusterRecord(): void {
      Net.ask('C2S_MusterRecord', {});
    },
    C2SMusterDel(id: string): void {
      Net.ask('C2S_MusterDel', { Id: id });
    },
  },
} satisfies Topic;

/**
 * A missing result counts as 0 and so as a refusal. Success says nothing; a failed join tells
 * CLOSED, a failed deletion the general FAILED.
 */
function tellRefusal(result = 0, reason: TextKey = FAILED): void {
  if (result !== 1) tell(reason);
}

/**
 * Players are named by their own name, anything else by its type and table id. An id of 0 gives an
 * empty text, so the announcement then names no target.
 */
function targetOf({ MType = 0, MCId = 0, MName = '' }: Received<GameReplies['S2C_NMusterObj']>): string {
  if (MType === MapObjType.Player) return playerText(MName);
  // Without App.M only the first part of the description remains.
  return MCId > 0 ? getHeadDesc(MType, MCId) + (App.M?.getCfgTypeName(MType, MCId) ?? '') : '';
}
