// Alliance messages whose fields are our own choice.
import type { ById, Flag, ItemPair, NoFields, Point, Result, Time } from '../common';
import type {
  AuctionItem,
  DShopShow,
  GangBag,
  GangBagObj,
  GangDataBase,
  GangIron,
  GangIronObj,
  GangLand,
  GangLandObj,
  GangMemberBase,
  GangMuster,
  GangMusterRecord,
  GangNode,
  GangPosition,
  GangSets,
  GangSkillData,
  GHelp,
  GHelpData,
  RankMemberNode,
  Wish,
} from '../records/alliance';
import type { BattleInfo } from '../records/battle';

interface Bid {
  AuctionId: number;
  /** 1 buys at once. */
  Do: Flag;
  Price: ItemPair[];
}

interface Auction {
  Ret: number;
  Start: Time;
  End: Time;
  /** How often the end was put off. */
  DelayNum: number;
  List: AuctionItem[];
}

declare module '../catalogue' {
  interface GameRequests {
    // Membership
    C2S_CreateGang: {
      Name: string;
      Code: string;
      Notice: string;
      Sets: GangSets;
      Cost: ItemPair[];
      Flag: number;
      Color: number;
    };
    C2S_GangChangeBase: {
      Name: string;
      Code: string;
      Flag: number;
      Color: number;
      Sets: GangSets;
      Cost: ItemPair[];
    };
    C2S_GangModifyFlag: { GangName: string; Flag: number; Notice: string; Code: string };
    C2S_GangShow: { GangId: number };
    C2S_GangMemInfo: { GangName: string };
    /** `Flag` 1: to invite into a task team. */
    C2S_GangMemberList: { GangId: number; Flag: Flag };
    C2S_GangsListShow: NoFields;
    C2S_GangFind: { FindStr: string };
    C2S_RandomGang: { Level: number };
    C2S_GangApply: { GangId: number };
    C2S_GangApplyList: { GangName: string };
    C2S_GangDoApply: { ApplyName: string; ApplyId: number; GangName: string; Do: Flag };
    C2S_GangExit: { GangName: string };
    C2S_GangSeverance: { GangName: string };
    C2S_GangWilderness: { Cost: ItemPair[] };
    C2S_GangDemise: { GangName: string; MemberName: string; MemberId: number };
    C2S_GangKickOut: { MemberName: string; MemberId: number; GangName: string };
    C2S_GangPos: { GangName: string; MemberName: string; MemberId: number; Position: GangPosition };
    /** The picture as Base64 text. */
    C2S_GangUploadImage: { Image: string };
    C2S_GangDownloadImage: { Id: string };
    C2S_GMRank: { Type: number };
    C2S_GangMail: { Title: string; Text: string };

    // Gifts, wishes, help, auctions
    C2S_GangGiftList: NoFields;
    C2S_GangGiftKey: NoFields;
    /** `Type` 1 common, 2 rare; `MapId` "" opens all common ones. */
    C2S_GangGiftOpen: { Type: number; MapId: string };
    C2S_GangGiftSelf: { Ids: number[] };
    C2S_GLWish: NoFields;
    C2S_GWish: { Need: ItemPair[] };
    C2S_GGod: { Id: string };
    /** `MarchId`: the gathering march to help. */
    C2S_GangSendHelp: { Type: GHelp; Text: string; Arr: number[]; MarchId?: string };
    /** `HId` "" helps all. */
    C2S_GangSupplyHelp: { HId: string };
    C2S_GangRecHelp: { HId: string };
    C2S_GangHelpList: NoFields;
    C2S_GangAuctionGet: NoFields;
    C2S_GlobalAuctionGet: NoFields;
    C2S_GangAuctionItemDo: Bid;
    C2S_GlobalAuctionItemDo: Bid;

    // Shop and science
    C2S_GDShopList: NoFields;
    C2S_GDShopBuy: { Idx: number; Num: number; Type: number };
    C2S_GangSkillList: NoFields;
    /** `Type` 1 donates resources, 2 premium currency. */
    C2S_GangSkillNew: { Type: number; CId: number };
    C2S_GangSkillOpen: { CId: number };
    C2S_GangSkillUp: { CId: number };

    // Buildings; `CId` is a row of table GangBuild
    C2S_GangLandInfo: NoFields;
    C2S_GangIronInfo: NoFields;
    C2S_GangBagInfo: NoFields;
    C2S_GangLandOpenNew: { CId: number; Pos: Point };
    C2S_GangIronOpenNew: { CId: number; Pos: Point };
    C2S_GangBagOpenNew: { CId: number; Pos: Point };
    C2S_GangLandDel: { CId: number };
    C2S_GangIronDel: { CId: number };
    C2S_GangBagDel: { CId: number };
    /** `Type` 1 gives premium currency, 2 gold. */
    C2S_GangLandGive: { CId: number; Type: number };
    C2S_GangBagGive: { CId: number; Type: number };
    C2S_GangBagQur: NoFields;
    C2S_GangBagSumW: NoFields;
    C2S_WMGangIron: { Pos: Point; Info: BattleInfo };
    /** `Type` 1 stores, 2 takes out; `Nums` in the warehouse's order of resources. */
    C2S_WMGangBag: { Pos: Point; Type: number; Nums: number[] };

    // Rallies
    /** `Idx`: which of the waiting times. */
    C2S_MusterStart: { Pos: Point; Info: BattleInfo; Idx: number };
    C2S_MusterJoin: { Id: string; Info: BattleInfo };
    C2S_MusterUpdate: NoFields;
    C2S_MusterOne: { Id: string };
    C2S_MusterDel: { Id: string };
    C2S_MusterReturn: { Id: string; MarchId: string };
    C2S_MusterRecord: NoFields;
    C2S_MusterSet: { Flag: Flag };

    // Moving the city
    /** `CId`: the item used. */
    C2S_WMMoveCity: { CId: number; Pos: Point };
    C2S_WMMoveCityReq: { UId: number; Pos: Point };
    C2S_WMMoveCityNo: NoFields;
    C2S_GangMoveCityOne: NoFields;
    C2S_GangMoveCityOneFlag: { Flag: Flag };

    // Hunting
    C2S_HuntingStart: { CId: number };
    C2S_HuntingEnd: { Point: number };
    C2S_HuntingEx: NoFields;
    C2S_HuntingRank: NoFields;
  }

  interface GameReplies {
    // Membership
    /**
     * The alliance that the player belongs to now: comes before `S2C_CreateGang` and `S2C_GangApply`, and with 0 and
     * empty texts on leaving.
     */
    S2C_NotiyGang: { GangId: number; GangName: string; GangCode: string };
    /** Something that others did: ask again for what it concerns. */
    S2C_NGangEvent: { Type: GangEvent };
    S2C_GangMemInfo: { Ret: number; MemberInfo: GangMemberBase };
    S2C_GangChangeBase: { Ret: number; GangDataBase: GangDataBase };
    S2C_NGangNewName: { GangName: string };
    S2C_GangModifyFlag: { Ret: number; Notice: string };
    S2C_GangsListShow: { Ret: number; List: GangNode[] };
    S2C_GangFind: { Ret: number; List: GangNode[] };
    /** An alliance that would suit the player. */
    S2C_RandomGang: { Ret: number; GangId: number; GangName: string; GangCode: string; OwnerHead: string };
    S2C_GangDoApply: { Ret: number; ApplyId: number };
    S2C_GangExit: Result;
    S2C_GangSeverance: Result;
    S2C_GangWilderness: Result;
    S2C_GangDemise: { Ret: number; MemberId: number };
    S2C_GangKickOut: { Ret: number; MemberId: number };
    S2C_GangPos: { Ret: number; MemberId: number; Position: GangPosition };
    S2C_GangUploadImage: { Ret: number; Id: string };
    S2C_GMRank: { Ret: number; Type: number; List: RankMemberNode[] };
    S2C_GangMail: Result;
    S2C_NGangLiveness: { Liveness: number };

    // Gifts, wishes, help, auctions
    /** The alliance's keys, the player's boxes that are left, and what was in those that he has opened. */
    S2C_GangGiftKey: { Ret: number; GiftKey: number; MemberGiftBox: number; Award: ItemPair[] };
    S2C_NGangGiftKey: { GiftKey: number; MemberGiftBox: number };
    /** `MapIds`: the gifts opened; `GiftNum`: opened today. */
    S2C_GangGiftOpen: { Ret: number; MapIds: string[]; GiftNum: number; Award: ItemPair[] };
    /** `GiftSelf`: all guide gifts taken so far. */
    S2C_GangGiftSelf: { Ret: number; GiftSelf: number[]; Award: ItemPair[] };
    S2C_GLWish: { Ret: number; List: Wish[] };
    /** `Do` 2: it's gone. */
    S2C_NGWish: { Wish: Wish; Do: number };
    S2C_GGod: { Ret: number; Id: string; GodNum: number; Award: ItemPair[] };
    S2C_GangSendHelp: { Ret: number; Help?: GHelpData };
    S2C_GangHelpList: { Ret: number; HelpMap: ById<GHelpData> };
    S2C_GangSupplyHelp: { Ret: number; HId: string; Award: ItemPair[] };
    S2C_GangRecHelp: { Ret: number; HId: string };
    S2C_NGangHelpInfo: { Help: GHelpData };
    S2C_NGangHelpWhoHelp: { HId: string; Type: GHelp; Name: string };
    S2C_GangAuctionGet: Auction;
    S2C_GlobalAuctionGet: Auction;
    S2C_NGangAuctionItem: { List: AuctionItem[] };
    S2C_NGlobalAuctionItem: { List: AuctionItem[] };

    // Shop and science
    /** The fixed and the changing offers, and when each page is renewed. */
    S2C_GDShopList: {
      Ret: number;
      Shows: DShopShow[];
      RandomShows: DShopShow[];
      UpTime: Time;
      NextTime: Time;
    };
    /** `GDShop`: the player's purchases. */
    S2C_GDShopBuy: { Ret: number; Idx: number; Type: number; GDShop: ById<number>; Items: ItemPair[] };
    S2C_NGDShopShows: { RandomShows: DShopShow[] };
    S2C_GangSkillList: { Ret: number; List: GangSkillData[] };
    S2C_GangSkillOpen: { Ret: number; GangSkill: GangSkillData };
    S2C_GangSkillUp: { Ret: number; GangSkill: GangSkillData };
    S2C_NUserGangSkillFree: { MemberSkillFree: number; MemberSkillFreeLook: Time[] };
    /** The player's contribution, all in all. */
    S2C_NGangContribution: { Contribution: number };

    // Buildings: all of a kind, one changed, one gone
    S2C_GangLandInfo: { Ret: number; GangLand: GangLand };
    S2C_GangIronInfo: { Ret: number; GangIron: GangIron };
    S2C_GangBagInfo: { Ret: number; GangBag: GangBag };
    S2C_GangLandObj: { Obj: GangLandObj };
    S2C_GangIronObj: { Obj: GangIronObj };
    S2C_GangBagObj: { Obj: GangBagObj };
    S2C_GangLandD: { CId: number };
    S2C_GangIronD: { CId: number };
    S2C_GangBagD: { CId: number };
    S2C_GangLandOpenNew: Result;
    S2C_GangIronOpenNew: Result;
    S2C_GangBagOpenNew: Result;
    S2C_GangLandDel: Result;
    S2C_GangPagodaDel: Result;
    S2C_GangIronDel: Result;
    S2C_GangBagDel: Result;
    /** The player's donations today, and the reward. */
    S2C_GangLandGive: { Ret: number; LandCashNum: number; LandGoldNum: number; Award: ItemPair[] };
    S2C_GangBagGive: { Ret: number; BagCashNum: number; BagGoldNum: number; Award: ItemPair[] };
    S2C_WMGangIron: Result;
    S2C_WMGangBag: Result;

    // Rallies
    S2C_MusterUpdate: { Ret: number; List: GangMuster[] };
    /** The whole list after a change. */
    S2C_MusterUpdateChange: { List: GangMuster[] };
    S2C_MusterOne: { Ret: number; Muster?: GangMuster };
    S2C_MusterStart: Result;
    S2C_MusterJoin: Result;
    S2C_MusterDel: { Ret: number; Id: string };
    S2C_MusterReturn: { Ret: number; Id: string };
    S2C_MusterRecord: { Ret: number; List: GangMusterRecord[] };
    S2C_MusterSet: { Ret: number; Flag: Flag };

    // Moving the city
    S2C_WMMoveCity: { Ret: number; Pos: Point };
    S2C_WMMoveCityReq: Result;
    /** An officer invites the player to move there. */
    S2C_WMMoveCityReqInfo: { Name: string; Head: string; Pos: Point };
    S2C_WMMoveCityNo: Result;
    S2C_GangMoveCityOne: { Ret: number; MoveCityOne: Flag; Pos: Point };
    S2C_GangMoveCityOneFlag: { Ret: number; MoveCityOneFlag: Flag };

    // Hunting
    S2C_HuntingStart: { Ret: number; CId: number; HuntingNum: number };
    /** Food exchanged today, and the reward. */
    S2C_HuntingEx: { Ret: number; HuntingDayPoint: number; HuntingDayFood: number; Award: ItemPair[] };
    S2C_HuntingRank: { Ret: number; List: RankMemberNode[] };
  }
}

export const enum GangEvent {
  /** Members, their positions or the alliance's record. */
  Members = 1,
  /** Applications to join. */
  Applications = 2,
}
