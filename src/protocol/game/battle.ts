// Battles that the client fights: it asks for both sides and a token, fights, and reports the outcome with
// the token. Arena, chapters and expedition, with what belongs to them.
import type { ById, Flag, ItemPair, NoFields, Result, Time, Unused } from '../common';
import type { GangRentHeroObj } from '../records/alliance';
import type { BattleInfo, BattleInfoEx, PVPBattleInfo } from '../records/battle';
import type { College } from '../records/city';
import type { EquipSlotData, Item } from '../records/item';
import type { PVPMailReport } from '../records/mail';

interface BattleStart {
  Ret: number;
  BattleToken: string;
  AttInfo: BattleInfoEx;
  DefInfo: BattleInfoEx;
}

interface ArenaChallenges {
  ArenaBuyNum: number;
  ArenaUseFree: number;
  /** When free challenges come back, the next one first. */
  ArenaFreeTime: Time[];
}

declare module '../catalogue' {
  interface GameRequests {
    C2S_ArenaGSR: NoFields;
    C2S_ArenaOL: NoFields;
    C2S_ArenaLog: NoFields;
    C2S_ArenaBuy: { Num: number };
    /** Defence team with its power. */
    C2S_ArenaSetBattle: { Info: BattleInfo; ArenaRankV: number };
    C2S_ArenaBattleEx: { AttInfo: BattleInfo; OtherId: number };
    C2S_ArenaBattleRet: { Win: boolean; BattleToken: string };
    C2S_ArenaBattle: { AttInfo: BattleInfo; OtherId: number };

    C2S_ChapterBattleEx: { Info: BattleInfo; CId: number };
    /** `Loss`: troops lost by kind. */
    C2S_ChapterBattleRet: { BattleToken: string; Win: boolean; Loss: ById<number>; CId: number };
    C2S_ChapterBattle: { CId: number; Info: BattleInfo };

    /** `RentHeroId`: a rented hero, or "". */
    C2S_ExpeditionBattleEx: { Info: BattleInfo; RentHeroId: string };
    C2S_ExpeditionBattleRet: { BattleToken: string; Win: boolean; Loss: number };
    C2S_ExpeditionBattle: { Info: BattleInfo; RentHeroId: string };
    C2S_ExpeditionMarchNum: { CIds: number[] };
    C2S_ExpeditionSetHero: { HeroArr: number[] };
    C2S_ExpeditionWeekHero: NoFields;
    C2S_ExpeditionGetArm: { Num: number };
    C2S_ExpeditionChapterGet: { CId: number };
    C2S_ExpeditionFastGet: NoFields;
    C2S_ExpeditionFast: { ShareId: number };
    C2S_ExpeditionMingQuery: NoFields;
    C2S_ExpeditionMingGet: { CId: number };
    C2S_ExpeditionRankQuery: { UId: number };
    /** Equipment of a ranked player (`Type` 1) or of a checkpoint's monster (2). `Flag` comes back. */
    C2S_GetEquipData: { Type: number; Id: number; Flag: string };

    /** `Flag` "1": only whether any hero can be rented. */
    C2S_GangRHQuery: { Flag: string };
    C2S_GangRHRent: { Ids: number[] };
    C2S_GangRHBuyNum: NoFields;

    C2S_GuideBattle: NoFields;
  }

  interface GameReplies {
    /** `Rank` 0: not ranked. */
    S2C_ArenaGSR: { Ret: number; Rank: number; Power: number };
    S2C_ArenaOL: { Ret: number; ArenaObjs: ShowaArenaObj[] };
    S2C_ArenaLog: { Ret: number; Logs: ArenaLog[] };
    S2C_ArenaBuy: Result & ArenaChallenges;
    S2C_NArenaInfo: ArenaChallenges;
    S2C_ArenaSetBattle: { Ret: number; ArenaArmInfo: PVPBattleInfo };
    S2C_NArenaArmInfo: { ArenaArmInfo: PVPBattleInfo };
    S2C_ArenaBattleEx: BattleStart;
    S2C_ArenaBattleRet: Result & ArenaChallenges & { Win: boolean; Point: number };
    S2C_ArenaBattle: Unused;

    S2C_ChapterBattleEx: BattleStart;
    S2C_ChapterBattleRet: { Ret: number; Win: boolean };

    /** `Ret` 2: the rented hero can't be used. */
    S2C_ExpeditionBattleEx: BattleStart;
    /** `CId`: the checkpoint now reached. */
    S2C_ExpeditionBattleRet: { Ret: number; Win: boolean; CId: number; FastTime: Time };
    S2C_ExpeditionBattle: Unused;
    S2C_Expedition: Unused;
    S2C_ExpeditionMarchNum: { Ret: number; CIds: number[]; Num: number[] };
    S2C_ExpeditionSetHero: { Ret: number; HeroArr: number[] };
    S2C_ExpeditionWeekHero: { Ret: number; HeroList: number[] };
    /** `Ret` 2: the troops changed otherwise, after a battle or when they return. */
    S2C_ExpeditionGetArm: { Ret: number; ArmNum: number; Time: Time };
    S2C_ExpeditionChapterGet: { Ret: number; CId: number; Items: ItemPair[] };
    S2C_ExpeditionFastGet: { Ret: number; FastTime: Time; Items: ItemPair[]; FastSec: number };
    S2C_ExpeditionFast: { Ret: number; ShareId: number; FastNum: number; Items: ItemPair[]; FastSec: number };
    /** Who passed a checkpoint first. */
    S2C_ExpeditionMingQuery: { Ret: number; MingAward: ById<{ Head: string; Name: string }> };
    S2C_ExpeditionMingGet: { Ret: number; CId: number; Items: ItemPair[] };
    /** A ranked player's team, and the research behind it. */
    S2C_ExpeditionRankQuery: { Ret: number; Info: PVPBattleInfo; College: College };
    S2C_GetEquipData: { Ret: number; Flag: string; Bags: ById<Item>; Equips: EquipSlotData[][] };

    S2C_GangRHQuery: { Ret: number; Flag: string; List: GangRentHeroObj[] };
    S2C_GangRHRent: Result;
    S2C_GangRHBuyNum: Result;
    S2C_GangRHUp: { RentHeroNum: number; RentHeroFree: number; RentHeroBuy: number; RentHeroUse: number };

    S2C_GuideBattle: { Ret: number; Report: PVPMailReport };
  }
}

/** An opponent. */
export interface ShowaArenaObj {
  UserId: number;
  Rank: number;
  Name: string;
  Level: number;
  Power: number;
  HeadId: string;
  VipLevel: number;
}

export interface ArenaLog {
  BattleTime: Time;
  /** Won. */
  Result: Flag;
  /** 1: the player attacked. */
  BattleType: Flag;
  OtherName: string;
  RankOld: number;
  RankNew: number;
}
