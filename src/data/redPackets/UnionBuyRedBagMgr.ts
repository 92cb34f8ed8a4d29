// Messages about red packets.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { FAILED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { SoundControl } from '#core/sound/SoundControl';
import { ChatMgr } from '#data/chat/ChatMgr';
import { manager } from '#data/manager';
import { tell } from '#data/tell';
import { type GameReplies, type Received, type RedLog, SysMsgId } from '#protocol/index';
import { e } from '#types/events';
import { RedPacketData } from './RedPacketData';

const ALL_GONE = 52715;
const DAY_IS_OVER = 52713;
/** From whom a packet is, as its windows are told. */
const [ALLIANCE, GAME] = [0, 1];

const store = (): RedPacketData => RedPacketData.it();

/** A packet has come, or somebody took a share of it. The chat shows what is left in it. */
function tellPacket(list: RedPacketData['ofGame'], packet?: Received<RedLog>): void {
  // A reply may come without its packet. Then the list stays as it is and neither event goes out.
  if (!packet) return;
  // The list is written before the events, so a listener that reads it finds the new share already
  // counted.
  list.take(packet);
  CGame.dispatchEvent(e.e24002);
  CGame.dispatchEvent(e.e65001);
}

/**
 * The same messages tell of a new packet and of a share taken from one. A single entry in RecRedLs
 * means somebody has drawn already, so no sound is played again; a missing list counts as empty.
 */
const isFresh = (packet?: Received<RedLog>): boolean =>
  packet !== undefined && !packet.BCheckOut && (packet.RecRedLs ?? []).length === 0;

const ring = (): void => SoundControl.playSoundE(SoundControl.sound_sendRedBag);

/** Those of the game fall over the screen. */
function letFall(packet: Received<RedLog>): void {
  // Only an explicit `false` in IsFreeStatue holds the packet back. With no guild the comparison
  // sees undefined and the packet falls. Returning here skips the sound as well.
  if (!store().canTakeOfGame || CGame.guild?.IsFreeStatue === false) return;
  service('TipsRedBagView')?.showSysyRedBag({ RedId: packet.RedId ?? 0 });
  ring();
}

/** The alliance hears of it in its chat. */
function share({ RedLog }: Received<GameReplies['S2C_GSRedBag']>, text = RedLog?.Txt ?? ''): void {
  // The sender's own client does the sharing, so the packet isn't posted once by everybody who
  // hears of it. Without an alliance the gang id is 0 or less and there is no chat to post to.
  if (!RedLog || RedLog.SendUId !== App.P.getUserId() || App.P.getGangId() <= 0) return;
  ChatMgr.it().C2SChatShare(SysMsgId.Red, [`${RedLog.RedId}`, text, '0', `${RedLog.RedStatic}`]);
}

export const UnionBuyRedBagMgr = manager(
  'UnionBuyRedBagMgr',
  {
    S2C_LRedBag({ Ret, RedLogList = [] }) {
      // A refusal leaves the old list standing, while a success without RedLogList empties it
      // through the default.
      if (Ret !== 1) return;
      store().ofGame.replace(RedLogList);
      CGame.dispatchEvent(e.e65001);
    },
    S2C_GLRedBag({ Ret, RedLogList = [] }) {
      if (Ret === 1) store().ofAlliance.replace(RedLogList);
    },
    S2C_NRedBagLog({ RedLog }) {
      tellPacket(store().ofGame, RedLog);
      // Comes after tellPacket, so the store already holds the packet when letFall asks whether
      // the player can take one.
      if (RedLog && isFresh(RedLog)) letFall(RedLog);
    },
    S2C_NGRedBagLog({ RedLog }) {
      tellPacket(store().ofAlliance, RedLog);
      if (isFresh(RedLog)) ring();
    },
    S2C_GRRedBag({ Ret, RedLog }) {
      // A Ret of 1 without a packet ends in the other branch and is told as a failure.
      if (Ret === 1 && RedLog) {
        tellPacket(store().ofAlliance, RedLog);
        CGame.ui.showPanel('UnionGetRedBagWnd', RedLog.RedId ?? 0, ALLIANCE);
      } else tell(Ret === 3 ? ALL_GONE : FAILED);
      // Goes out after a refusal too. After a success tellPacket has sent it already, so listeners
      // must bear hearing it twice.
      CGame.dispatchEvent(e.e24002);
    },
    // A missing Ret counts as 0, and 0 asks for the whole list anew; the answer then replaces what
    // the store holds.
    S2C_RRedBag({ Ret = 0, RedLog }) {
      if (Ret === 1 && RedLog) {
        // Counted here before tellPacket sends its events, so that listeners see the day's number
        // with this share in it.
        App.P.setRedBagRNum(App.P.getRedBagRNum() + 1);
        tellPacket(store().ofGame, RedLog);
        CGame.ui.showPanel('UnionGetRedBagWnd', RedLog.RedId ?? 0, GAME);
        service('TipsRedBagView')?.removeGetRedBagObj(RedLog.RedId ?? 0);
      } else if (Ret === 3) tell(ALL_GONE);
      else if (Ret === 4) tell(DAY_IS_OVER);
      else if (Ret === 0) Net.ask('C2S_LRedBag', {});
      CGame.dispatchEvent(e.e24002);
    },
    S2C_GBuyRedBag(reply) {
      if (reply.Ret !== 1) {
        tell(FAILED);
        return;
      }
      // The text goes through TC before it is shared, whereas S2C_GSRedBag shares it as it came.
      share(reply, LMgr.TC(reply.RedLog?.Txt ?? ''));
      App.P.setGangRedCash(reply.GangRedCash ?? 0);
      CGame.dispatchEvent(e.e65000);
    },
    S2C_GSRedBag(reply) {
      if (reply.Ret !== 1) {
        tell(FAILED);
        return;
      }
      share(reply);
      CGame.dispatchEvent(e.e65000);
      CGame.ui.hidePanelByName('UnionSendRedBagWnd');
      CGame.dispatchEvent(e.e57003);
    },
  },
  {
    getRedBagSystemListData: () => store().ofGame.all,
    getRedBagListData: () => store().ofAlliance.all,
    C2SLRedBag: () => Net.ask('C2S_LRedBag', {}),
    C2SGLRedBag: (GangName: string) => Net.ask('C2S_GLRedBag', { GangName }),
    C2SGRRedBag: (GangName: string, Redid: number) => Net.askAlone('C2S_GRRedBag', { GangName, Redid }),
    C2SRRedBag: (Redid: number) => Net.askAlone('C2S_RRedBag', { Redid }),
    /** `Num`: in how many shares. */
    C2SGBuyRedBag: (StaicId: number, Num: number, Txt: string) =>
      Net.askAlone('C2S_GBuyRedBag', { StaicId, Num, Txt }),
    /** One of the bag, by its own id. */
    C2SGSRedBag: (Id: string, Num: number, Txt: string) => Net.askAlone('C2S_GSRedBag', { Id, Num, Txt }),
  },
);
