// What the reservation service has told: the player's own reservation, and until when reservations run.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { GameConfig } from '#core/config/GameConfig';
import { CGame } from '#core/hub/CGame';
import { resources } from '#engine/index';
import type { ItemPair } from '#protocol/index';
import type { PosReplies, ReservationState } from '#protocol/reservation';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import type { MiniGameResultData } from '#types/records';

/** "WXAppoint_json": what reserving, sharing, teams and the small game bring. */
export interface ReservationSettings {
  PhoneCode: { Award: ItemPair[] };
  /** By number of shares. */
  ShareAward: { Conf: Record<string, ItemPair[]> };
  /** By size of the team. */
  Team: { Conf: Record<string, ItemPair[]>; LeadAward?: ItemPair[]; MaxNum: number };
  /** Levels and their rewards by pairs found. */
  Game: {
    difficulty: number[];
    Conf: Record<string, ItemPair[]>;
    /** Plays a day. */
    MaxNum: number;
    /** How many places are ranked, and what they win: "Rank_2_10" are the second to the tenth. */
    RankNum: number;
    Rank: Record<string, ItemPair[]>;
  };
  /** Who plays outside the chat platform. */
  CeShiData: { uid: string; inviteId: string };
}

export const reservationSettings = (): ReservationSettings | null =>
  resources.get<ReservationSettings>(GameConfig.CONFIG_WXAppoint);

type Login = PosReplies['C2S_Login'];

export class YuYueData {
  private static readonly instance = new YuYueData();
  /** Server time (s) from which on another code may be asked for. */
  static codeTime = 0;
  /** The player's id at the platform. */
  userId = '';
  private loginData: Login | null = null;

  static it(): YuYueData {
    return YuYueData.instance;
  }

  setLoginData(login: Login): void {
    this.loginData = login;
  }

  getLoginData(): Login | null {
    return this.loginData;
  }

  getYuYueData(): { State: number; EndTime: number } {
    return { State: ChannelMgr.it().getServerYuYue(), EndTime: ChannelMgr.it().getYuYueEndTime() };
  }

  setYuYueState(State: ReservationState): void {
    if (this.loginData) this.loginData = { ...this.loginData, State };
  }

  /** The highest level that was reached decides. */
  showResultInfo(score: number, pairs: number, best: number): void {
    const { difficulty = [], Conf = {} } = reservationSettings()?.Game ?? {};
    const level = difficulty.filter((needed) => needed <= pairs).at(-1);
    const awards = level === undefined ? [] : (Conf[level] ?? []);
    const result: MiniGameResultData = { gameID: 0, score, exData: pairs, awards, log: best };
    const window = level === undefined ? 'FightDefeatWnd' : 'FightVictoryWnd';
    CGame.ui.showPanel(window, ConstFightOpenType.TYPE_36_YYMiniGame, result);
  }
}
