// Friends, applications, blocked players and private messages.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { manager } from '#data/manager';
import type { Flag, FriendPointObj } from '#protocol/index';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { ChatData } from '../chat/ChatData';
import { spoken } from '../chat/spoken';
import { tell } from '../tell';
import { FriendData } from './FriendData';

/** What `e27001` names. */
const enum Page {
  Friends = 0,
  Applications = 1,
  Blocked = 2,
}

/** `Flag` of a search: for friends, or for whom the emperor appoints. */
const enum Search {
  Friends = 0,
  Officials = 1,
}
const SEARCHED_TOO_SOON = 2;

/** What is told of an application, by `Ret`. */
const APPLIED: Readonly<Record<number, TextKey>> = { 1: 30088, 2: 30089, 3: 30090, 4: 30091 };
const CANT_APPLY = 30092;

const UNFRIEND = 21084;
/** `Do` of a change of the blocked players. */
const UNBLOCK = 1;
const BLOCK = 51104;

const ENEMY_HIDES = 21809;
const NOT_KNOWN = 21810;

/**
 * The first object answers messages by name, the second holds the requests that the client makes.
 * Answers go into `FriendData`, `ChatData` or `App.P` first and events follow, so that listeners
 * who read the stores find the new state. Where a message brings too little to change a store, the
 * whole list is asked for again.
 */
export const FriendsMgr = manager(
  'FriendsMgr',
  {
    S2C_ShowFriendList({ Ret, GetNum = 0, FriendMap = {} }) {
      if (Ret !== 1) return;
      // Points and list are both stored before the first event, as a page that redraws may read
      // either.
      FriendData.it().updateFriendDayPointNum(GetNum);
      FriendData.it().setFriendList(FriendMap);
      CGame.dispatchEvent(e.e27001, Page.Friends);
      CGame.dispatchEvent(e.e56003, FriendMap);
    },
    S2C_FriendApplyList({ Ret, ApplyMap }) {
      if (Ret !== 1) return;
      FriendData.it().setApplyList(ApplyMap);
      CGame.dispatchEvent(e.e27001, Page.Applications);
    },
    // The notice itself isn't read. The list comes with the answer to this request, in
    // `S2C_ShowFriendList`.
    S2C_NFriendLs: () => Net.ask('C2S_ShowFriendList', {}),
    S2C_NFriendApply: () => Net.ask('C2S_FriendApplyList', {}),
    S2C_FriendDoApply({ Ret }) {
      if (Ret !== 1) {
        tell(30087);
        return;
      }
      // Accepting somebody changes both lists, so both are fetched again. Their own answers then
      // tell the pages.
      Net.ask('C2S_ShowFriendList', {});
      Net.ask('C2S_FriendApplyList', {});
    },
    S2C_FriendAddApply({ Ret = 0 }) {
      // A `Ret` that is missing or not in the table falls back to `CANT_APPLY`. The window closes
      // and `e56004` goes out whatever the result is.
      tell(APPLIED[Ret] ?? CANT_APPLY);
      CGame.ui.hidePanel('FriendsApplyWnd');
      CGame.dispatchEvent(e.e56004);
    },
    S2C_FriendFind({ Ret, Flag, FindStr = '', FindMap = {} }) {
      // The next line then leaves, since 2 isn't 1, and the results shown before stay.
      if (Ret === SEARCHED_TOO_SOON) tell(51111);
      if (Ret !== 1) return;
      if (Object.keys(FindMap).length === 0) {
        if (Flag === Search.Officials) tell(54927);
        else tell(FindStr ? 51110 : 51113);
        // A search for officials or by name ends here when nobody was found. Only recommendations,
        // where `FindStr` is empty, go on: 51113 is told, and `e56001` still goes out with the
        // empty map.
        if (Flag === Search.Officials || FindStr) return;
      }
      CGame.dispatchEvent(e.e56001, FindMap, FindStr);
    },
    S2C_FriendDel({ Ret }) {
      if (Ret !== 1) return;
      Net.ask('C2S_ShowFriendList', {});
      CGame.ui.hidePanel('RankPlayerInfoWnd');
    },

    S2C_ShowBaseInfo({ Ret, BaseInfo }) {
      // The card needs both a good `Ret` and the data. Otherwise the text depends on whether the
      // player is on the `InCSMap` map at that moment.
      if (Ret === 1 && BaseInfo) CGame.ui.showPanel('RankPlayerInfoWnd', BaseInfo);
      else tell(App.CS?.InCSMap ? ENEMY_HIDES : NOT_KNOWN);
    },

    S2C_ShowBlackList({ Ret, BlackMap }) {
      if (Ret !== 1) return;
      FriendData.it().updateBlackUserMap(BlackMap);
      // Has to come after the new map is stored, so that whatever is looked up about blocked
      // players is up to date.
      ChatData.it().forgetBlocked();
      tellBlocked();
    },
    S2C_BlackList({ Ret, Do, BlackUserId = 0 }) {
      if (Ret !== 1) return;
      if (Do === UNBLOCK) {
        // The id is enough to remove somebody, so no list is asked for and the page can be told at
        // once.
        FriendData.it().deleteBlackUser(BlackUserId);
        tellBlocked();
        tell(51106);
      } else {
        // The answer brings only an id, but the map holds a player's whole `FriendBaseInfo`, so
        // the list is fetched. `tellBlocked` follows when it arrives.
        Net.ask('C2S_ShowBlackList', {});
        tell(51105);
      }
    },

    S2C_FriendPointNew({ Obj }) {
      if (Obj) takePoints(Obj);
    },
    S2C_FriendPointOne({ Ret, Obj, GetNum = 0 }) {
      if (Ret !== 1 || !Obj) return;
      // Stored before `takePoints`, whose event would otherwise reach listeners while the old
      // number for the day still stands.
      FriendData.it().updateFriendDayPointNum(GetNum);
      takePoints(Obj);
    },
    S2C_FriendPointAll({ Ret, List, GetNum = 0 }) {
      if (Ret !== 1) return;
      FriendData.it().updateFriendDayPointNum(GetNum);
      FriendData.it().updateFrindPointList(List);
      // One event stands for the whole list, instead of one `e27003` for each friend.
      CGame.dispatchEvent(e.e27004);
    },

    S2C_ChatToChatList({ Ret, ChatToChatList = {}, ChatToChatWait = {} }) {
      if (Ret !== 1) return;
      App.P.setChatToChatList(ChatToChatList);
      // What isn't there can't be read, and would call for ever.
      const isThere = ([id]: [string, number]): boolean => Boolean(ChatToChatList[Number(id)]?.length);
      // With conversations `{ 8: [line] }` and waiting `{ 8: 2, 9: 1 }`, only `{ 8: 2 }` is left,
      // because 9 has no lines.
      App.P.inintChatToChatWait(Object.fromEntries(Object.entries(ChatToChatWait).filter(isThere)));
      CGame.dispatchEvent(e.e57000);
      CGame.dispatchEvent(e.e57002, ChatToChatList);
      ChatData.it().upMainChatNum();
    },
    S2C_ChatToChat({ Ret, ChatLog }) {
      if (Ret === 2) tell(30093);
      if (Ret === 3) tell(51107);
      // Any failure sends `e56005`, also those for which no text is told. Only a line that
      // `setChatToChatLog` accepts is announced with `e56002`.
      if (Ret !== 1) CGame.dispatchEvent(e.e56005);
      else if (ChatLog && App.P.setChatToChatLog(ChatLog)) CGame.dispatchEvent(e.e56002, ChatLog);
    },
    S2C_NChatToChat({ ChatLog }) {
      if (!ChatLog || !App.P.setChatToChatLog(ChatLog)) return;
      // A line the player wrote himself isn't marked as waiting. The mark is set before the
      // events, so that `tellUnread` finds it.
      if (ChatLog.SendUser.Userid !== App.P.getUserId()) App.P.setChatToChatWait(ChatLog.SendUser.Userid);
      CGame.dispatchEvent(e.e56002, ChatLog);
      tellUnread();
    },
    S2C_ChatRead({ Ret = 0, UserId = 0 }) {
      if (Ret === 0) App.log('私聊对应玩家的已读消息异常');
      // A missing `Ret` becomes 0 and is logged as well. Other failures are passed over silently.
      if (Ret !== 1) return;
      App.P.setChatToChatWait(UserId, false);
      tellUnread();
    },
  },
  {
    /** The answer opens the player's card. */
    C2SShowBaseInfo: (userId: number) => Net.ask('C2S_ShowBaseInfo', { ShowUserId: userId }),
    sendC2S_FriendDel: (userId: number) => Net.ask('C2S_FriendDel', { DelId: userId }),

    askToUnfriend(userId: number): void {
      // Nothing is sent until the player agrees, and nothing at all if there is no `CommonTip` to
      // ask him. The arrow function keeps `this` for the later call.
      service('CommonTip')?.ask(LMgr.TN(UNFRIEND), () => this.sendC2S_FriendDel(userId));
    },
    sendC2S_ShowFriendList: () => Net.ask('C2S_ShowFriendList', {}),
    sendC2S_FriendApplyList: () => Net.ask('C2S_FriendApplyList', {}),
    sendC2S_FriendAddApply: (userId: number, text: string) =>
      Net.ask('C2S_FriendAddApply', { ApplyUserId: userId, Str: text }),

    /** `DoIt` 1 accepts. */
    sendC2S_FriendDoApply: (userId: number, DoIt: Flag) =>
      Net.ask('C2S_FriendDoApply', { ApplyUserId: userId, DoIt, Num: 1 }),

    /** Without a name, players are recommended. `Flag` comes back with those who were found. */
    C2SFriendFind: (name: string, Flag: Flag = Search.Friends) =>
      Net.ask('C2S_FriendFind', { FindStr: name, Flag }),
    C2SShowBlackList: () => Net.ask('C2S_ShowBlackList', {}),

    // ---- private messages ----------------------------------------------------------------------------------------------

    /** `Do` 1 deletes all conversations. */
    sendC2S_ChatToChatList: (Do: Flag) => Net.ask('C2S_ChatToChatList', { Do }),

    /** False when nothing was sent: the player is told why. */
    sendC2S_ChatToChat(userId: number, text: string): boolean {
      return spoken(Net.ask('C2S_ChatToChat', { ChatUserId: userId, Txt: text }));
    },
    C2SChatRead: (userId: number) => Net.ask('C2S_ChatRead', { UserId: userId }),

    /** Blocking somebody is asked before, hearing him again isn't. `Do` 0 blocks. */
    C2SBlackList(userId: number, Do: Flag): void {
      // Only prepared here: for blocking it is handed to the question and runs on consent, for
      // unblocking it runs at once.
      const send = () => Net.ask('C2S_BlackList', { BlackUserId: userId, Do });
      if (Do === 0) service('CommonTip')?.ask(LMgr.TN(BLOCK), send);
      else send();
    },
  },
);

/**
 * Shared by `S2C_FriendPointNew` and `S2C_FriendPointOne`. The friend is changed first, then the
 * event names him by id.
 */
function takePoints(points: FriendPointObj): void {
  FriendData.it().updateFriendPointOnce(points);
  CGame.dispatchEvent(e.e27003, points.UId);
}

/**
 * Call it after `FriendData` has changed, since the events carry no list of the blocked.
 */
function tellBlocked(): void {
  CGame.dispatchEvent(e.e27001, Page.Blocked);
  CGame.dispatchEvent(e.e56000);
}

/**
 * Call it after the waiting marks in `App.P` have changed. It is used for a new line and for one
 * that was read, so the number in the main view can rise or fall.
 */
function tellUnread(): void {
  CGame.dispatchEvent(e.e57000);
  CGame.dispatchEvent(e.e57001);
  ChatData.it().upMainChatNum();
}
