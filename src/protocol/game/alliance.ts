// Alliances: what is fixed of their messages. Most of the rest is in `supplement/alliance.ts`.
import type { ById, Flag, ItemPair, NoFields, Point, Result, Time } from '../common';
import type {
  BoxLog,
  DetailSupplyInfo,
  GangApplyInfo,
  GangData,
  GangMember,
  GangPagoda,
  GangPagodaObj,
  GangSkillData,
  GGiftData,
  Wish,
} from '../records/alliance';
import type { BattleInfo } from '../records/battle';
import type { RedLog } from '../records/social';
import type { TaskData } from '../records/task';
import type { MapObjType, MarchData } from '../records/world';

interface TaskClaimed {
  Ret: number;
  Award: ItemPair[];
  Task: TaskData;
}

declare module '../catalogue' {
  interface GameRequests {
    C2S_GangBox: NoFields;
    C2S_GangResSupply: NoFields;

    C2S_GangDTaskList: NoFields;
    C2S_GangWTaskList: NoFields;
    C2S_GangMTaskOk: { GangMTaskId: number };
    C2S_GangDTaskOk: { GangDTaskId: number };
    C2S_GangWTaskOk: { GangWTaskId: number };
    C2S_GangForbesAward: NoFields;
    C2S_GangForbesBuy: { Num: number };

    C2S_GangProbeMarch: { Pos: Point; Info: null };
    C2S_GangProbeEnd: { ProbeId: number };

    /** `Id` "": a new banner. */
    C2S_GangPagodaOpen: { CId: number; Id: string; Pos: Point };
    C2S_GangPagodaInfo: NoFields;
    C2S_GangPagodaDel: { Pos: Point };
    C2S_WMGangBuild: { Pos: Point; Info: BattleInfo };
    C2S_WMGangBuildRecall: { Id: string };
    C2S_GangBuildMarchsInfo: { Pos: Point };

    /** Red packets: list, buy and send, send from the bag, take a share. */
    C2S_GLRedBag: { GangName: string };
    C2S_GBuyRedBag: { StaicId: number; Num: number; Txt: string };
    C2S_GSRedBag: { Id: string; Num: number; Txt: string };
    C2S_GRRedBag: { GangName: string; Redid: number };
  }

  interface GameReplies {
    S2C_CreateGang: { Ret: number; Name: string };
    S2C_GangApply: Result;
    /** `PosNum`: members by position. On failure `GangId` is the alliance asked for. */
    S2C_GangShow: { Ret: number; GangName: string; GangData: GangData; PosNum: ById<number>; GangId: number };
    S2C_GangMemberList: { Ret: number; GangId: number; MemberMap: ById<GangMember> };
    S2C_GangApplyList: { Ret: number; ApplyMap: ById<GangApplyInfo> };
    S2C_GangDownloadImage: { Ret: number; Id: string; Image: string };

    /** Common and rare gifts; `GiftMap`: those already taken. Gifts past `OutTime` leave the lists. */
    S2C_GangGiftList: {
      Ret: number;
      GiftsPT: GGiftData[];
      GiftsGJ: GGiftData[];
      GiftMap: ById<Flag>;
      /** Level of the gift box, its experience and keys. */
      GiftId: number;
      GiftExp: number;
      GiftKey: number;
    };
    S2C_GWish: { Ret: number; Wish: Wish };
    /** `Ret` 2: ask for the science again. `Bei`: the reward's multiplier. */
    S2C_GangSkillNew: {
      Ret: number;
      GangSkill: GangSkillData;
      Bei: number;
      MemberSkillFree: number;
      MemberSkillCash: number;
      MemberSkillFreeLook: Time[];
    };
    /** `Do` 1: bought at once. */
    S2C_GangAuctionItemDo: { Ret: number; Do: Flag };
    S2C_GlobalAuctionItemDo: { Ret: number; Do: Flag };

    /** The vault with all four resources, and the player's share of it. */
    S2C_GangBox: {
      Box: ItemPair[];
      ResSupply: ItemPair[];
      ResSupplyTime: Time;
      BoxLogs: BoxLog[];
      Detail: DetailSupplyInfo[];
    };
    S2C_NGangBox: { Box: ItemPair[] };
    S2C_GangResSupply: { ResSupply: ItemPair[]; ResSupplyTime: Time };
    /** Ask for the vault again. */
    S2C_NGRSEvent: NoFields;

    S2C_NGangMTask: { NTaskDatas: TaskData[] };
    /** `Flag` 0: the whole list. */
    S2C_NGangDTask: { NTaskDatas: TaskData[]; Flag: number };
    S2C_GangDTaskList: { Ret: number; GangDTaskDatas: TaskData[] };
    S2C_GangWTaskList: { Ret: number; WTaskDatas: TaskData[] };
    S2C_GangMTaskOk: TaskClaimed;
    S2C_GangDTaskOk: TaskClaimed;
    S2C_GangWTaskOk: TaskClaimed;
    S2C_NGangWTaskOkReset: { GangWTaskOk: number[] };
    /** The highest levels claimed on the common and on the special track. */
    S2C_GangForbesAward: {
      Ret: number;
      Award: ItemPair[];
      GangForbesCAwards: number;
      GangForbesGAwards: number;
    };
    S2C_GangForbesBuy: { Ret: number; GangForbesLevBuy: number };
    S2C_NGangForbesReset: {
      GangForbesFlag: number;
      GangForbesCAwards: number;
      GangForbesGAwards: number;
      GangForbesLevBuy: number;
    };

    /** An exploration event: `Do` 1 appeared, 2 ended. */
    S2C_NGangProbe: { Do: number; ProbePos: Point; ProbeOver?: Time };
    S2C_NGangProbeUp: { ProbeId: number; ProbeTask?: TaskData };
    S2C_GangProbeMarch: Result;
    S2C_GangProbeEnd: {
      Ret: number;
      Award: ItemPair[];
      ProbeId: number;
      ProbePos: Point;
      ProbeNUm: number;
      ProbeTask?: TaskData;
    };

    S2C_GangPagodaOpen: Result;
    S2C_GangPagodaInfo: { Ret: number; GangPagoda: GangPagoda };
    S2C_GangPagodaObj: { Obj: GangPagodaObj };
    S2C_GangPagodaObjDel: { Obj: GangPagodaObj };
    S2C_WMGangBuild: Result;
    S2C_WMGangBuildRecall: Result;
    S2C_GangBuildMarchsInfo: { Ret: number; Marchs: MarchData[] };

    /** What the player has in the warehouse, and how much more fits today and at all. */
    S2C_GangBagQur: {
      Ret: number;
      WeightDay: number;
      MaxWeightDay: number;
      Weight: number;
      MaxWeight: number;
      BagItems: ById<number>;
    };
    S2C_GangBagSumW: { Ret: number; SumWeight: number; MemNum: number; List: GangBagDeposit[] };

    /** A rally on the main screen: `State` 0 began, else it's over. `M…` is the target. */
    S2C_NMusterObj: {
      State: number;
      MusterId: string;
      GangId: number;
      LUid: number;
      LUName: string;
      MType: MapObjType;
      MCId: number;
      MName: string;
    };
    /** `Hero`: the one that hunted. */
    S2C_HuntingEnd: { Ret: number; Hero: number; ResultPoint: number };

    S2C_GLRedBag: { Ret: number; RedLogList: RedLog[] };
    S2C_GBuyRedBag: { Ret: number; RedLog: RedLog; GangRedCash: number };
    S2C_GSRedBag: { Ret: number; RedLog: RedLog };
    /** `Ret` 2: taken before, 3: nothing is left. */
    S2C_GRRedBag: { Ret: number; RedLog: RedLog };
    S2C_NGRedBagLog: { RedLog: RedLog };
  }
}

/** What a member has in the warehouse. */
export interface GangBagDeposit {
  Head: string;
  Name: string;
  BagItems: ById<number>;
}
