// What is said in the public channels: lists as the chat shows them, records by id, and how much is unread. Private
// messages are part of the player's record.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { parseJson } from '#core/runtime/parseJson';
import { beforeRecord } from '#core/start/beforeRecord';
import {
  type ById,
  type ChatInfo,
  ConstChatType,
  type GameReplies,
  type MoveCityType,
  type Received,
  SysMsgId,
} from '#protocol/index';
import { ExChatType } from '#types/cdef/social';
import { MapEventType } from '#types/cdef/world';
import { e } from '#types/events';
import { FriendData } from '../friends/FriendData';
import { countMarchQuitCostData, countMoveCityCostData } from '../items/travelItems';
import { storeOf } from '../stores';
import { getScuffleKillInfo, getScuffleKillPos } from './killNotices';
import { isByPlayer, otherChannel } from './routes';
import { closedShare, JoinState } from './shares';

type Channel = ConstChatType;

/** What all messages of a player show of him. */
const CARD = ['HeadId', 'Name', 'Vip', 'Sex', 'Identity', 'GangId', 'GangName', 'GangCode'] as const;

/** "{0} is weakened until {1}" */
const WEAKENED = 21871;

const isChannel = (channel: number): channel is Channel =>
  channel >= ConstChatType.Type_0_World && channel <= ConstChatType.Type_3_Guild;

export class ChatData {
  static {
    register('ChatData', this);
    beforeRecord(() => ChatData.it().forget());
  }

  /** The channel that the main screen shows, and whether it has chosen one since the login. */
  mainChatType: Channel = ConstChatType.Type_0_World;
  initMainChatTypeState = false;
  /** By channel. */
  private records: [ById<ChatInfo>, ById<ChatInfo>, ById<ChatInfo>, ById<ChatInfo>] = [{}, {}, {}, {}];
  private lists: Record<number, ChatInfo[]> = {};
  private allianceLists: Record<number, ChatInfo[]> = {};
  /** Messages whose card follows its player, by player. */
  private readonly byPlayer = new Map<number, ChatInfo[]>();
  private unread: Record<number, number> = {};
  /** The next stored list begins a new transfer. */
  private isInitDataSatate = true;
  private notices = 0;

  static it(): ChatData {
    return storeOf(ChatData);
  }

  // ---- messages come -------------------------------------------------------------------------------------------------

  onUpdateTypeCell(message: ChatInfo, channel: number, isNew = false): void {
    if (!isChannel(channel) || this.isUnwanted(message) || this.records[channel][message.Id]) return;
    this.setChatTypeDicData(message.Id, message, channel);
    this.pushChatTypeData(message, channel, isNew);
  }

  private isUnwanted(message: ChatInfo): boolean {
    return isByPlayer(message) && FriendData.it().isBlackFriend(String(message.UserId));
  }

  /** What blocked rulers have said before goes, too: after a login, stored messages come before the list of the blocked. */
  forgetBlocked(): void {
    let isChanged = false;
    const keep = (message: ChatInfo): boolean => !this.isUnwanted(message);
    for (const lists of [this.lists, this.allianceLists])
      for (const [channel, list] of Object.entries(lists)) {
        lists[Number(channel)] = list.filter(keep);
        isChanged ||= lists[Number(channel)]?.length !== list.length;
      }
    if (isChanged) CGame.dispatchEvent(e.e24001);
  }

  /** Stored messages come in several lists; a channel below 0 ends them. */
  setChatTypeArr(messages: readonly (ChatInfo | null)[], channel: number): void {
    if (channel < 0) {
      this.isInitDataSatate = true;
      this.sortAllChatData();
      return;
    }
    if (this.isInitDataSatate) this.clear();
    this.isInitDataSatate = false;
    for (const message of [...messages].reverse()) if (message) this.onUpdateTypeCell(message, channel);
  }

  setChatTypeDicData(id: string, message: ChatInfo, channel: Channel): void {
    this.updateChatUserInfo(message);
    this.records[channel][id] = message;
    const other = channel === ConstChatType.Type_1_System ? otherChannel(message) : null;
    if (other !== null) this.records[other][id] = message;
    if (channel !== ConstChatType.Type_2_Service) this.file(message);
  }

  private file(message: ChatInfo): void {
    const own = this.byPlayer.get(message.UserId ?? 0) ?? [];
    if (!own.includes(message)) own.push(message);
    this.byPlayer.set(message.UserId ?? 0, own);
  }

  /** What somebody has written before shows him as he is now. */
  updateChatUserInfo(newest: ChatInfo): void {
    for (const message of this.byPlayer.get(newest.UserId ?? 0) ?? [])
      if (message.Time <= newest.Time)
        for (const field of CARD) Object.assign(message, { [field]: newest[field] });
  }

  pushChatTypeData(message: ChatInfo, channel: Channel, isNew = false): void {
    const isSystem = channel === ConstChatType.Type_1_System;
    if (isSystem) this.append(message, channel);
    const shownIn = isSystem ? otherChannel(message) : channel;
    if (shownIn === null) return;
    this.append(message, shownIn);
    if (isNew) this.count(message, shownIn);
  }

  private append(message: ChatInfo, channel: Channel): void {
    const isAlliance = channel === ConstChatType.Type_3_Guild;
    const lists = isAlliance ? this.allianceLists : this.lists;
    const key = isAlliance ? (message.GangId ?? 0) : channel;
    lists[key] ??= [];
    lists[key].push(message);
  }

  private count(message: ChatInfo, channel: Channel): void {
    const alliance = App.P.getGangId();
    const isForeign = alliance === 0 || message.GangId !== alliance;
    if (channel === ConstChatType.Type_3_Guild && isForeign) return;
    this.unread[channel] = this.getChatTypeNum(channel) + 1;
    this.upMainChatNum();
  }

  // ---- questions -----------------------------------------------------------------------------------------------------

  getChatTypeDic(channel: number): ById<ChatInfo> | null {
    return isChannel(channel) ? this.records[channel] : null;
  }

  getChatTypeIdByData(id: string, channel: number): ChatInfo | null {
    return this.getChatTypeDic(channel)?.[id] ?? null;
  }

  /** In the order in which the chat shows them. */
  getChatTypeDataArr(channel: Channel): readonly ChatInfo[] {
    if (channel !== ConstChatType.Type_3_Guild) return this.lists[channel] ?? [];
    return (App.F.getHasFamily() && this.allianceLists[App.P.getGangId()]) || [];
  }

  // ---- unread --------------------------------------------------------------------------------------------------------

  getChatTypeDataNum(): Readonly<Record<number, number>> {
    return this.unread;
  }

  getChatTypeNum(channel: Channel): number {
    return this.unread[channel] ?? 0;
  }

  initChatTypeNum(channel: Channel): void {
    if (this.unread[channel]) this.unread[channel] = 0;
  }

  initAllChatDataNum(): void {
    this.unread = {};
  }

  upMainChatNum(): void {
    CGame.dispatchEvent(e.e10029);
  }

  // ---- order ---------------------------------------------------------------------------------------------------------

  /** The next login brings its own messages. */
  forget(): void {
    this.initMainChatTypeState = false;
    this.initAllChatDataNum();
    this.clear();
  }

  clear(): void {
    this.records = [{}, {}, {}, {}];
    this.lists = {};
    this.allianceLists = {};
    this.byPlayer.clear();
  }

  /** The channel of all servers keeps the order in which its messages came. */
  sortAllChatData(): void {
    const { [ConstChatType.Type_2_Service]: _, ...own } = this.lists;
    for (const list of [...Object.values(own), ...Object.values(this.allianceLists)])
      list.sort((a, b) => a.Time - b.Time);
  }

  // ---- changes -------------------------------------------------------------------------------------------------------

  /** Offers and invitations that are over: taken by the player, or by others. */
  changeMiningChatData(ended: readonly string[] = [], taken: readonly string[] = []): void {
    for (const id of taken) this.close(id, JoinState.Taken);
    for (const id of ended) this.close(id, JoinState.Ended);
    CGame.dispatchEvent(e.e24001);
  }

  private close(id: string, state: JoinState): void {
    const message = this.records[ConstChatType.Type_3_Guild][id];
    const args = message?.SysMsgArgs;
    if (!message || !args) return;
    if (message.SysMsgId === SysMsgId.MiningEx) {
      if (args[2] === '0') args[2] = String(state);
    } else {
      const closed = closedShare(message.SysMsgId, parseJson(args[0]), state);
      if (closed) args[0] = JSON.stringify(closed);
    }
  }

  // ---- notices of the client's own -----------------------------------------------------------------------------------

  /** A streak of victories in the war between servers. */
  addScuffleWorldKillMessage(kill: Received<GameReplies['S2C_CW1Kill']> | null): void {
    const place = getScuffleKillPos(kill);
    if (kill && place)
      this.addNotice(ExChatType.CS_CHAT_10000, [getScuffleKillInfo(kill), `${place.X},${place.Y}`]);
  }

  /** `text`: who is weakened, and until when, with "|" between them. */
  addScuffleDeBuffInfo(event: MapEventType, text: string): void {
    const [who, until] = text.split('|');
    if (event !== MapEventType.TYPE_CS_DEBUG || !who || until === undefined) return;
    this.addNotice(ExChatType.CS_CHAT_10001, [LMgr.Targs(WEAKENED, who, until), until]);
  }

  private addNotice(kind: ExChatType, args: string[]): void {
    const Time = CGame.time.serverTime;
    const notice: ChatInfo = {
      Id: `chat_${Time}_${this.notices++}`,
      ChatType: ConstChatType.Type_0_World,
      SysMsgId: kind as number as SysMsgId,
      SysMsgArgs: args,
      Time,
    };
    this.onUpdateTypeCell(notice, ConstChatType.Type_0_World, true);
    CGame.dispatchEvent(e.e24001);
  }

  // ---- items that move cities and marches ------------------------------------------------------------------------------

  countMoveCityCostData(type: MoveCityType): number {
    return countMoveCityCostData(type);
  }

  countMarchQuitCostData(): number {
    return countMarchQuitCostData();
  }
}
