// Messages of the public channels, and what players share there.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { Net } from '#core/net/Net';
import { manager } from '#data/manager';
import { type ChatType, ConstChatType, SysMsgId } from '#protocol/index';
import { BCST_TYPE, BROADCAST, rollCount } from '#types/broadcast';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { CommonRollContent } from '../broadcast/CommonRollContent';
import { itemInfo } from '../items/itemInfo';
import { pressLimit } from '../pressLimit';
import { FunOpen } from '../progress/FunOpen';
import { tell, toast } from '../tell';
import { ChatData } from './ChatData';
import { readShare, type Share } from './shares';
import { spoken } from './spoken';

const TOO_FAST = 50525;
/** `Plot` of who is still being shown around. */
const STORY_BEGINS = 1;
const SHARED = 50513;
const INVITED = 53542;
const ASKED = 53174;
/** Text of a typed place, by number: everybody reads it in his own language. */
const PLACE = '54130';

/** The client's own requests, not the player's doing. */
const UNLIMITED: readonly SysMsgId[] = [SysMsgId.GangComm, SysMsgId.GangTSEx];

/** Nobody asks twice for the same piece of a treasure map. */
function tellAsked(share: Share | null): void {
  const item = share?.type === 'request' && itemInfo(share.cost);
  if (item) tell(ASKED, LMgr.TC(item.row.Name));
}

const mayShare = pressLimit(TOO_FAST);

export const ChatMgr = manager(
  'ChatMgr',
  {
    /** The newest stands first. */
    S2C_Chat({ ChatInfos = [] }) {
      for (const message of [...ChatInfos].reverse()) {
        if (!message.SysMsgId && message.ChatType === ConstChatType.Type_1_System)
          roll(message.SysMsgArgs?.[1]);
        else ChatData.it().onUpdateTypeCell(message, message.ChatType ?? ConstChatType.Type_0_World, true);
      }
      CGame.dispatchEvent(e.e24001);
    },
    S2C_NChatList({ Infos = [], Type = 0 }) {
      ChatData.it().setChatTypeArr(Infos, Type);
      CGame.dispatchEvent(e.e24001);
    },
    /** Newcomers aren't distracted. */
    S2C_Bcst(news) {
      if (FunOpen.it().IsFunOpen(FunOpenType.TYPE_1032) && App.P.getPlot() > STORY_BEGINS)
        CommonRollContent.initBroadCastData(news);
    },
    S2C_SelfChat({ Ret, Type = 0 }) {
      if (Ret !== 1 || Type !== ConstChatType.Type_0_World) return;
      App.P.setLastWorldChatNum(App.P.getLastWorldChatNum() + 1);
      App.P.setLastWorldChatTime(CGame.time.serverTime);
    },
    S2C_NoChat: () => CGame.dispatchEvent(e.e24009),
    S2C_ChatShare({ Ret, SysMsgId: kind, Ex }) {
      const share = kind ? readShare({ SysMsgId: kind, SysMsgArgs: Ex }) : null;
      if (Ret === 2) tellAsked(share);
      if (Ret !== 1 && Ex?.[2] === PLACE) CGame.dispatchEvent(e.e24009);
      if (Ret !== 1 || kind === SysMsgId.Red) return;
      if (share?.type === 'team') tell(INVITED);
      else if (kind !== SysMsgId.GangComm || share?.type === 'picture') tell(SHARED);
    },
    S2C_ScreenWord({ Ret = 0, Text = '', Flag = 0 }) {
      if (Ret > 0) CGame.dispatchEvent(e.e24005, Text, Flag);
    },
    S2C_NGM({ Ret, Tip = '' }) {
      if (!Ret) toast(Tip);
    },
    S2C_NChatInfoOut: ({ ChatIds, Others }) => ChatData.it().changeMiningChatData(ChatIds, Others),
  },
  {
    /** False when nothing was sent: the player is told why. */
    sendChat(text: string, channel: ConstChatType): boolean {
      return spoken(Net.ask('C2S_Chat', { Text: text, Horn: 0, Type: channel }));
    },

    /** Words that scroll over what the player sees. */
    C2SScreenWord(Text: string, Flag: ChatType): boolean {
      return spoken(Net.ask('C2S_ScreenWord', { Text, Flag }));
    },

    /** False when the player shares too often: nothing is sent then. */
    C2SChatShare(kind: SysMsgId, args: string[]): boolean {
      const isHisDoing = !UNLIMITED.includes(kind);
      if (isHisDoing && !mayShare()) return false;
      const isSent = Net.ask('C2S_ChatShare', { SysMsgId: kind, Ex: args });
      return isHisDoing ? spoken(isSent) : isSent;
    },

    /** One that the player has typed. */
    tellPlace(place: readonly [x: string, y: string], isForAll: boolean): boolean {
      const kind = isForAll ? SysMsgId.WorldXY : SysMsgId.GangXY;
      return this.C2SChatShare(kind, [...place, PLACE, ...place]);
    },
  },
);

/** A notice of the server rolls over the screen instead. */
function roll(text: string | undefined): void {
  const type = BCST_TYPE.Bcst_Type_Insert3;
  if (text)
    CommonRollContent.showRollContent({
      text: playerText(text),
      rollNum: rollCount(type),
      type,
      bcstFlag: BROADCAST.TYPE_0,
    });
}
