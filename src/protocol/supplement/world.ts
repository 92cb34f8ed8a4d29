// Messages of the world map whose fields are our own choice.
import type { Flag, NoFields, Point, Result, Time } from '../common';
import type { BattleInfo, Chapter } from '../records/battle';
import type { Castle, MainCity, Mark, VisitTarInfo } from '../records/city';
import type { GodBeastObj } from '../records/hero';
import type { FriendPointObj } from '../records/social';
import type {
  AutoMonster,
  AutoMonsterComSet,
  AutoMonsterSet,
  MapObjType,
  MarchData,
  MarchMsg,
  WorldMap,
  WorldMapData,
} from '../records/world';

declare module '../catalogue' {
  interface GameRequests {
    /** `Type` 1 enters, 0 leaves. */
    C2S_WMEnter: { Type: Flag };
    /** Scouts. */
    C2S_WMLook: { Pos: Point };
    /** `SType`: the kind within `Type`; `CId` -1: any, -2: ruins. */
    C2S_WMSearch: { Type: MapObjType; SType: number; CId: number };
    C2S_WMAttack: { Pos: Point; Info: BattleInfo };
    C2S_WMCamp: { Pos: Point; Info: BattleInfo };
    /** `Idx`: which of the working times. */
    C2S_WMRuins: { Pos: Point; Info: BattleInfo; Idx: number };
    C2S_DarkFortressShowInfo: { Pos: Point };

    /** `CId`: the item used; 0 recalls for free. */
    C2S_WMMarchFast: { Id: string; CId: number };
    C2S_WMRecall: { Id: string; CId: number };
    /** A march with its troops. */
    C2S_WMMarch: { Id: string };
    /** The own marches, after `S2C_FlashScreenUp` with those aimed at the player. */
    C2S_WMMarchList: NoFields;
    /** All marches around, in short form. */
    C2S_WMMarchListEx: NoFields;
    C2S_WMMarchTime: { Id: string };

    C2S_QueryMark: NoFields;
    C2S_AddMark: { Type: number; Pos: Point };
    C2S_DelMark: { Ids: string[] };

    /** Another player's city. */
    C2S_LookAttr: { UId: number };

    /** Automatic battles: the line-up, then start or stop. */
    C2S_AutoMonsterInfo: { Info: BattleInfo };
    C2S_AutoMonsterSet: { Open: Flag; Set?: AutoMonsterSet };
    C2S_AutoMonsterComInfo: { Info: BattleInfo };
    C2S_AutoMonsterComSet: { Open: Flag; Set?: AutoMonsterComSet };
    C2S_AutoMonsterComTar: { TarCId: number };
  }

  interface GameReplies {
    S2C_WorldMap: { WorldMap: WorldMap };
    S2C_WMObjUp: { List: WorldMapData[] };
    S2C_WMObjDel: { Ids: string[] };
    S2C_WMMonsterUp: { List: WorldMapData[] };
    /** What is around that place has changed: who sees it asks again. */
    S2C_WMEvent: { Pos: Point };
    /** A battle to show: `Ret` 1 the attack won, `Id` the marches, `Obj` the target. */
    S2C_WMAttackAnim: { Ret: number; Id: string[]; Obj: WorldMapData };
    /** The player's city was knocked away to `Pos`. */
    S2C_HitFly: { Pos: Point; UName: string };
    /** One of the towers around the emperor's city is attacked. */
    S2C_NEmperorCityTaAttck: { Pos: Point };
    S2C_MonsterLv: { MonsterLv: number };
    /** As `S2C_Cover`, when a rule has changed it. */
    S2C_CoverNew: { CoverTime: Time; CoverCD: Time; CoverKeep: number };
    S2C_NewRoleQueue: { NewRoleQueue: { Time: Time } };
    /** A red packet lies at this unit of the city. */
    S2C_NRedBagTarId: { Id: string };

    S2C_WMLook: Result;
    S2C_WMSearch: { Ret: number; Type: MapObjType; Pos: Point };
    S2C_WMAttack: Result;
    S2C_WMCamp: Result;
    S2C_WMRuins: Result;
    /** Seconds that it has been held, by which march now, the stages left, and the power of its garrison. */
    S2C_DarkFortressShowInfo: { Ret: number; Time: number; MarchId: string; Num: number; Power: number };

    S2C_WMMarchAdd: { March: MarchData };
    S2C_WMMarchDel: { Id: string };
    S2C_WMMarchFast: { Ret: number; March: MarchData };
    S2C_WMRecall: { Ret: number; Id: string };
    S2C_WMMarch: { Ret: number; March: MarchData };
    S2C_WMMarchList: { Ret: number; List: MarchData[] };
    S2C_WMMarchListEx: { Ret: number; List: MarchMsg[] };
    S2C_WMMarchTime: { Ret: number; Id: string; ETime: Time; Sec: number };
    /** Marches aimed at the player: all, one more, one less. */
    S2C_FlashScreenUp: { List: MarchData[] };
    S2C_FlashScreenAdd: { March: MarchData };
    S2C_FlashScreenDel: { Id: string };

    S2C_QueryMark: { Ret: number; List: Mark[] };
    S2C_AddMark: Result & Mark;
    S2C_DelMark: { Ret: number; Ids: string[] };

    S2C_LookAttr: {
      Ret: number;
      UserId: number;
      Name: string;
      Head: string;
      MainCity: MainCity;
      Chapter: Chapter;
      Castle: Castle;
      GodBeastObj?: GodBeastObj;
      TarInfo: VisitTarInfo;
    };

    S2C_AutoMonsterInfo: { Ret: number; Info: BattleInfo };
    S2C_AutoMonsterSet: { Ret: number; AutoMonster: AutoMonster<AutoMonsterSet> };
    S2C_AutoMonsterUp: { AutoMonster: AutoMonster<AutoMonsterSet> };
    S2C_AutoMonsterComInfo: { Ret: number; Info: BattleInfo };
    S2C_AutoMonsterComSet: { Ret: number; AutoMonsterCom: AutoMonster<AutoMonsterComSet> };
    S2C_AutoMonsterComTar: { Ret: number; TarCId: number };
    S2C_AutoMonsterComUp: { AutoMonsterCom: AutoMonster<AutoMonsterComSet> };

    /** Friendship points: `GetNum` is what the player took today. */
    S2C_FriendPointOne: { Ret: number; Obj: FriendPointObj; GetNum: number };
    S2C_FriendPointAll: { Ret: number; List: FriendPointObj[]; GetNum: number };
    S2C_FriendPointNew: { Obj: FriendPointObj };
  }
}
