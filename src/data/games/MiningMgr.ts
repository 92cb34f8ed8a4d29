// The mine's messages, and stones that members of the alliance exchange in the chat.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { Net } from '#core/net/Net';
import { ChatData } from '#data/chat/ChatData';
import { itemInfo } from '#data/items/itemInfo';
import { manager } from '#data/manager';
import { showAwards, tell } from '#data/tell';
import { ConstChatType, type ItemPair, type Time } from '#protocol/index';
import { e } from '#types/events';
import { forgetGame } from './cutOff';

const WORK_FAILED = 50005;
const COLLECTED = 50519;
const POSTER_HAS_NONE = 50517;
const ALLY_HAS_NONE = 50518;
const OFFER_GONE = 50516;
const STONE_MISSING = 50515;

const enum Exchange {
  Done = 1,
  /** Whoever offered the stone has it no longer. */
  Spent = 2,
  Taken = 3,
  Closed = 4,
}

const stoneName = (id: string): string => {
  const item = itemInfo(Number(id));
  return item ? LMgr.TC(item.row.Name) : '';
};

/**
 * Tells why an exchange in the chat failed; a finished one stays silent. `Taken` and `Closed` need
 * no details, while the other results look up the offer by its chat id to name the stone and who
 * posted it.
 */
function tellExchange(result: number, chatId: string): void {
  if (result === Exchange.Done) return;
  if (result === Exchange.Taken || result === Exchange.Closed) {
    tell(OFFER_GONE);
    return;
  }
  const offer = ChatData.it().getChatTypeIdByData(chatId, ConstChatType.Type_3_Guild);
  // The arguments go by position, and the third isn't used. If the offer is no longer found, each
  // part becomes an empty text instead of undefined.
  const [offered = '', wanted = '', , poster = '', alliance = ''] = offer?.SysMsgArgs ?? [];
  // For `Spent` the offered stone is what is missing, for other results the wanted one. With
  // arguments starting '5', '6', result 2 names item 5 and result 0 names item 6.
  const name = stoneName(result === Exchange.Spent ? offered : wanted);
  // A stone that `itemInfo` doesn't know has no name, and then nothing is told.
  if (!name) return;
  if (result !== Exchange.Spent) tell(STONE_MISSING, name);
  else if (alliance) tell(ALLY_HAS_NONE, playerText(alliance), playerText(poster), name);
  else tell(POSTER_HAS_NONE, playerText(poster), name);
}

export const MiningMgr = manager(
  'MiningMgr',
  {
    S2C_MiningStart({ Ret, MiningNum = 0 }) {
      if (Ret !== 1) return;
      // This is the number of games played, not of those left: with a limit of 3, a 1 here leaves
      // 2.
      App.P.getMiningData().upateMiningGameCount(MiningNum);
      CGame.dispatchEvent(e.e14001);
      CGame.dispatchEvent(e.e14002);
    },
    S2C_MiningEnd({ Ret, Award }) {
      // Comes before the check of `Ret`, so a refused end is forgotten too.
      forgetGame();
      if (Ret !== 1) {
        CGame.ui.hidePanelByName('MiningGameWnd');
        return;
      }
      showAwards(Award);
      CGame.dispatchEvent(e.e14001);
    },
    S2C_Mining({ Ret, MiningTime }) {
      if (Ret !== 1) return tell(WORK_FAILED);
      // Only the time is passed, so the finds stay as they are.
      App.P.getMiningData().setMiningData(MiningTime);
      CGame.dispatchEvent(e.e14001);
    },
    S2C_MiningGet({ Ret }) {
      if (Ret !== 1) return;
      // The empty array is needed to clear the finds, as `setMiningData` keeps the old ones when
      // it gets none.
      App.P.getMiningData().setMiningData(0, []);
      tell(COLLECTED);
      CGame.dispatchEvent(e.e14001);
    },
    S2C_NMiningGet({ MiningArr }) {
      App.P.getMiningData().setMiningData(0, MiningArr);
      CGame.dispatchEvent(e.e14001);
    },
    S2C_MiningEx({ Ret = 0, ExStr = '' }) {
      tellExchange(Ret, ExStr);
    },
  },
  {
    /** When this client last offered a stone. */
    delayExTime: undefined as Time | undefined,

    sendMiningGameStart: (PlayNum: number) => Net.insist('C2S_MiningStart', { PlayNum }),
    /** `GoldPos`: the pot that was reached, from 1; 0 gave up. */
    sendMiningGameEnd: (Stone: number, GoldPos: number) => Net.ask('C2S_MiningEnd', { Stone, GoldPos }),
    sendMiningExchange: (ExStr: string, NeedUser: number, Cost: ItemPair[], Award: ItemPair[]) =>
      Net.askAlone('C2S_MiningEx', { ExStr, NeedUser, Cost, Award }),
  },
);
