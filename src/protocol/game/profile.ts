// The player's profile, skins, buffs, talents, research and rankings.
import type { Flag, NoFields, Result } from '../common';
import type { ArmType } from '../records/battle';
import type { BuffObj, Castle, CastleInfo, CollegeObj } from '../records/city';
import type {
  PlayerBuffObj,
  PlayerCollegeObj,
  PlayerCollegeSelType,
  PlayerCollegeTree,
  Rank_Type,
  RankData,
} from '../records/player';

declare module '../catalogue' {
  interface GameRequests {
    C2S_ReName: { Name: string };
    C2S_ReHead: { Head: string };
    C2S_RePlace: { Pos: string };
    C2S_Sex: { Sex: number };
    /** Binds the visitor account to a channel's account. */
    C2S_YKBindSDK: { ChanName: string; ChanID: string | number; YName: string; Pass: string };

    C2S_ToCastle: { ConfId: number };
    /** `State` 1 wears the skin. */
    C2S_CastleState: { ConfId: number; State: Flag };

    /** Talents: `Idx` is a tree. `Type` 1 spends all points that fit, 2 one. */
    C2S_PlayerCollegeLearn: { CId: number; Idx: number; Type: number };
    C2S_PlayerCollegeActivate: NoFields;
    C2S_PlayerCollegeReset: { Idx: number };
    C2S_PlayerCollegeSel: { Type: PlayerCollegeSelType; Idx: number };
    C2S_PlayerCollegeReName: { Idx: number; Name: string };
    C2S_PlayerCollegeUse: { CId: number };

    /** `Type` 0 pays with items, 1 with premium currency. */
    C2S_CollegeLevel: { CId: number; Type: Flag };
    /** As above; `Type` 2 speeds up with `Num` items `Conf`, 3 with premium currency. */
    C2S_ArmEnhance: { CId: number; Type: number; Conf: number; Num: number };
    /** `CId` 0 takes the part out. */
    C2S_ArmPart: { CId: number; Flag: ArmType; Slot: number };

    C2S_Rank: { Type: Rank_Type; Oper: number };
  }

  interface GameReplies {
    S2C_ReName: { Ret: number; Name: string; ReName: number };
    S2C_ReHead: { Ret: number; Head: string };
    S2C_RePlace: { Ret: number; Pos: string; RePlace: number };
    S2C_Sex: { Ret: number; Sex: number; ReSex: number };
    S2C_YKBindSDK: Result;

    S2C_BuffUp: { BuffObj: BuffObj };
    S2C_BuffDel: { CId: number };
    /** The skins worn; comes before `S2C_CastleState`. */
    S2C_Castle: { Castle: Castle };
    S2C_ToCastle: { Ret: number; CastleInfo: CastleInfo };
    /** `State` 1 added or changed, 2 removed. */
    S2C_NotiyCastle: { State: number; CastleInfo: CastleInfo };
    S2C_CastleState: Result;

    S2C_PlayerCollegeLearn: { Ret: number; Idx: number; UsePoint: number; Obj: PlayerCollegeObj };
    S2C_PlayerCollegeActivate: { Ret: number; Tree: PlayerCollegeTree };
    S2C_PlayerCollegeReset: { Ret: number; Idx: number; Tree: PlayerCollegeTree };
    S2C_PlayerCollegeSel: { Ret: number; Type: PlayerCollegeSelType; Idx: number };
    S2C_PlayerCollegeReName: { Ret: number; Idx: number; Name: string };
    S2C_PlayerCollegeUse: { Ret: number; CId: number };
    S2C_PlayerBuffUp: { PlayerBuffObj: PlayerBuffObj };
    S2C_PlayerBuffDel: { CId: number };

    S2C_College: { CollegeObj: CollegeObj };
    S2C_CollegeLevel: { Ret: number; CollegeObj: CollegeObj };
    S2C_ArmEnhance: { Ret: number; CollegeObj: CollegeObj };
    S2C_ArmPart: { Ret: number; Flag: ArmType; Slot: number; CId: number };
    S2C_CollegeMaxNum: { MaxNum: number };

    S2C_Rank: { Type: Rank_Type; List: RankData[] };
  }
}
