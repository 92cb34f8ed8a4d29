// Messages of the city map whose fields are our own choice. Changed units, troops, items and tokens arrive as pushes
// before the reply. `Id` and `BId` are units of the city, `CId` their rows of table Build or Arms.
import type { ById, Flag, ItemPair, NoFields, Point, Result, Time } from '../common';
import type { ChapterObj } from '../records/battle';
import type {
  ArmVal,
  Build,
  BuildType,
  CaptureObj,
  CapturePlayer,
  Hospital,
  MainCityObj,
  SquareObj,
  Visit,
  VisitRecord,
  VisitTarInfo,
} from '../records/city';

declare module '../catalogue' {
  interface GameRequests {
    // The board. `ActKey` comes back in the reply and frees the units that wait for it.
    C2S_MCBuild: { Type: BuildType; Pos: Point[] };
    C2S_MCDel: { Id: string };
    C2S_MCMove: { Id: string; Pos: Point; ActKey: number };
    C2S_MCSwap: { Id: string; TId: string; ActKey: number };
    /** `Pos`: where the results stand; `FreePos`: what becomes free. */
    C2S_MCMerge: { Ids: string[]; Pos: Point[]; FreePos: Point[]; ActKey: number };
    C2S_MCUnlock: { Idx: number };
    C2S_MCRepair: { BId: string };
    C2S_HouseGet: { BId: string };
    C2S_MapBox: { Id: string };
    /** `Type` 1 pays with premium currency. */
    C2S_BuildLevel: { Type: Flag; CId: number };
    C2S_EasyBuy: { Type: number; CId: number; Idx: number; Num: number };
    C2S_MergeItemFast: { Type: number };

    // Harvester. `ShareId` above 0: the upgrade is the reward of a share.
    C2S_Harveste: NoFields;
    C2S_HarvesterUp: { ShareId: number };
    C2S_HarvesterHuiFu: NoFields;

    // Troops; `Type` is a camp
    C2S_ArmMakeEx: { BId: string; Pos: Point };
    /** `Idx`: which speed-up item, -1 pays with premium currency. */
    C2S_ArmFastEx: { Type: BuildType; Idx: number; Num: number };
    C2S_ArmDel: { Id: string };
    C2S_SquareIn: { Type: BuildType };
    /** `Arms`: how many of each kind; `Pos`: free tiles, one a unit. */
    C2S_SquareOut: { Type: BuildType; Arms: ById<number>; Pos: Point[] };
    C2S_SquareMerge: { Type: BuildType };
    C2S_SquareDel: { Arms: ById<number> };

    // Hospital
    C2S_HospitalHurt: { Id: string };
    C2S_HospitalRepair: { Type: number };
    /** As `C2S_ArmFastEx`. */
    C2S_HospitalFast: { Idx: number; Num: number };
    C2S_HospitalUnlock: NoFields;

    // Visits
    C2S_VisitHelp: { UId: number; OId: string };
    C2S_VisitGetAward: { UId: number; OId: string };
    C2S_VisitRecord: NoFields;
  }

  interface GameReplies {
    // The board
    /** Units added or changed; comes before the reply that names them. */
    S2C_MCUp: { List: MainCityObj[] };
    S2C_MCDel: { Ret: number; Ids: string[] };
    S2C_MCMove: { Ret: number; Id: string; Pos: Point; ActKey: number };
    S2C_MCSwap: { Ret: number; Id: string; TId: string; ActKey: number };
    /** `Unlock`: all areas open now. */
    S2C_MCUnlock: { Ret: number; Idx: number; Unlock: number[] };
    /** `Time`: start of the next yield. */
    S2C_HouseGet: { Ret: number; BId: string; Gold: number; Time: Time };
    /** `Obj`: a unit that was in the box. */
    S2C_MapBox: { Ret: number; Id: string; Award: ItemPair[]; Obj?: MainCityObj };
    S2C_Build: { Build: Build };
    S2C_BuildLevel: { Ret: number; Type: BuildType; CId: number };
    S2C_EasyBuy: { Ret: number; Items: ItemPair[] };
    S2C_MergeItemFast: { Ret: number; Rewards: ItemPair[] };
    S2C_ChapterUp: { ChapterObj: ChapterObj };

    // What is new to the player
    S2C_FuncUnlock: { FuncUnlock: number[] };
    S2C_NewArmGet: { CId: number };
    S2C_NewBuildTypeGet: { Type: BuildType };

    // Harvester
    S2C_Harveste: { Ret: number; HarvesteTime: Time; Gold: number };
    S2C_HarvesterUp: { Ret: number; HarvesterLv: number };
    /** `HarvesteTime`: since when it gathers what hasn't been collected. */
    S2C_HarvesterHuiFu: { Ret: number; HarvesteOver: Time; HarvesteTime?: Time };

    // Troops
    S2C_ArmVal: { ArmVal: ArmVal };
    S2C_ArmMakeEx: { Ret: number; BId: string; Id: string };
    S2C_ArmFastEx: Result;
    S2C_ArmDel: { Ids: string[] };
    S2C_SquareObjUp: { List: SquareObj[] };
    S2C_SquareObjDel: { CIds: number[] };
    S2C_SquareIn: { Ret: number; Type: BuildType };
    S2C_SquareOut: { Ret: number; Type: BuildType };
    S2C_SquareMerge: { Ret: number; Type: BuildType; Arms: ById<number> };
    S2C_SquareDel: Result;

    // Hospital
    S2C_Hospital: { Hospital: Hospital };
    S2C_HospitalDel: { Ids: string[] };
    S2C_HospitalHurt: { Ret: number; Id: string };
    S2C_HospitalRepair: Result;
    S2C_HospitalFast: Result;
    S2C_HospitalUnlock: Result;

    // Captives
    S2C_CaptureUp: { BId: string; Obj: CaptureObj };
    S2C_CaptureDel: { BId: string; Id: string };
    S2C_CaptureArr: { Arr: CapturePlayer[] };
    /** Without `Master` the player is free. */
    S2C_CaptureMaster: { Master?: CaptureObj };
    S2C_CaptureSet: { Ret: number; UId: number };
    S2C_CaptureReset: { Ret: number; Id: string };
    S2C_CaptureSetMoney: { Ret: number; Id: string };
    S2C_CaptureFree: { Ret: number; Id: string };
    S2C_CaptureHit: { Ret: number; BId: string; Award: ItemPair[] };
    S2C_CaptureTax: { Ret: number; BId: string; Gold: number };
    S2C_CaptureTurnIn: Result;
    S2C_CaptureFightBack: { Ret: number; Win: boolean };
    /** The player has won and may capture the loser, by the battle report `MailId`. */
    S2C_CaptureTrigger: { Player: CapturePlayer; MailId: string };

    // Visits
    S2C_VisitInfo: { Visit: Visit };
    S2C_VisitGetAward: { Ret: number; TarInfo: VisitTarInfo; OId: string; Award: ItemPair[] };
    S2C_VisitRecord: { Ret: number; List: VisitRecord[] };
  }
}
