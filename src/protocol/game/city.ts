// The city map: what is fixed of its messages. The rest is in `supplement/city.ts`.
import type { ItemPair, NoFields, Point } from '../common';
import type { BattleInfo } from '../records/battle';
import type { BuildType, MainCityObj, VisitTarInfo } from '../records/city';

declare module '../catalogue' {
  interface GameRequests {
    C2S_ArmValGet: { Idx: number };

    /** Captives. `Id` is the captivity; `UId` the player to capture, by the battle report `MailId`. */
    C2S_CaptureSet: { UId: number; Gold: number; MailId: string; Info: BattleInfo };
    C2S_CaptureReset: { Id: string; Info: BattleInfo };
    C2S_CaptureSetMoney: { Id: string; Gold: number };
    C2S_CaptureFree: { Id: string };
    /** Here `Id`, and below `BId`, is the prison. */
    C2S_CaptureHit: { Id: string };
    C2S_CaptureTax: { BId: string };
    C2S_CaptureTurnIn: NoFields;
    C2S_CaptureFightBack: { Info: BattleInfo };
    C2S_WMCaptureHelp: { Pos: Point; Info: BattleInfo };
  }

  interface GameReplies {
    /** `Id`: the new unit when only one was asked for. */
    S2C_MCBuild: { Ret: number; Type: BuildType; Pos: Point[]; Id: string };
    /** Results, units used up, and units that came in addition. `ActKey` frees what waited for the reply. */
    S2C_MCMerge: { Ret: number; Objs: MainCityObj[]; Dels: string[]; Adds: MainCityObj[]; ActKey: number };
    S2C_MCRepair: { Ret: number; BId: string };
    S2C_ChapterDel: { CId: number };
    /** `Ret` 2: no room, in the camps named by `Type`. */
    S2C_ArmValGet: { Ret: number; Idx: number; Award: ItemPair[]; Type: BuildType[] };
    S2C_VisitHelp: { Ret: number; TarInfo: VisitTarInfo; OId: string; Award: ItemPair[] };
  }
}
