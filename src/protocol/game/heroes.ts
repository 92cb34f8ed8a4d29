// Heroes: recruiting, raising, skills, posts, gifts and the handbook; and the divine beasts.
// `CId` is a row of table Hero, `Idx` a skill slot of the hero.
import type { ById, Flag, ItemPair, NoFields, Result, Time } from '../common';
import type {
  GodBeast,
  GodBeastObj,
  HeroGetObj,
  HeroObj,
  HeroTJ_FunType,
  HeroTJ_TagType,
  HeroTJObj,
  SkillGetObj,
  SkillObj,
} from '../records/hero';
import type { TriggerGiftObj } from '../records/item';
import type { Appoints } from '../records/player';

interface SkillChanged {
  Ret: number;
  CId: number;
  Idx: number;
  SkillObj: SkillObj;
}

declare module '../catalogue' {
  interface GameRequests {
    /** `Type` 1 the normal pub, 2 the special one, 4 for friendship points; `Ten` 1: ten at once. */
    C2S_HeroGet: { Type: number; Ten: Flag };
    C2S_HeroLook: { Type: number; CId: number };
    C2S_HeroMerge: { CId: number };
    /** `Nums`: how many of each experience item, in the client's order. */
    C2S_HeroLevel: { CId: number; Nums: number[] };
    C2S_HeroStar: { CId: number };
    C2S_HeroMateMerge: { CId: number; Num: number };

    C2S_SkillGet: { Ten: Flag };
    C2S_SkillLevel: { CId: number; Idx: number; Nums: number[] };
    C2S_SkillLearn: { CId: number; Idx: number; ItemId: number };
    C2S_SkillDel: { CId: number; Idx: number };
    C2S_SkillSplit: { Type: number; All: Flag };

    /** `Id`: a row of table Appoint. A hero of 0 is nobody. */
    C2S_Appoint: { Id: number; Slot: number; NewHero: number; OldHero: number };
    C2S_AppointFast: NoFields;

    C2S_HeroGift: NoFields;
    C2S_HeroTJQuery: NoFields;
    /** `Type` 0 the ordinary reward, 1 the advanced one. */
    C2S_HeroTJGetOne: { CId: number; Type: Flag };
    C2S_HeroTJGetAll: { Tag: HeroTJ_TagType; Fun: HeroTJ_FunType };
    C2S_HeroTJBuy: { Tag: HeroTJ_TagType };

    /** `BId`: the nest on the city map, `Idx`: which material. */
    C2S_GodBeastBuild: { BId: string; Idx: number };
    C2S_GodBeastHatch: { CId: number };
    C2S_GodBeastHatchFast: { CId: number };
    /** `Type` 1 free, 2 paid once, 3 paid ten times. */
    C2S_GodBeastEat: { CId: number; Type: number };
    C2S_GodBeastSkillUse: { CId: number; SkillId: number };
    C2S_GodBeastView: { CId: number };
  }

  interface GameReplies {
    /** A hero as it now is; comes before the reply that changed it. */
    S2C_Hero: { HeroObj: HeroObj };
    /** `Type` 1: the hero is new. */
    S2C_HeroAdd: { Type: number; CId: number };
    S2C_HeroGetObj: { HeroGet: HeroGetObj };
    S2C_HeroGet: { Ret: number; Type: number; Rewards: ItemPair[] };
    S2C_HeroLook: { Ret: number; Type: number; CId: number };
    S2C_HeroMerge: { Ret: number; CId: number };
    S2C_HeroLevel: { Ret: number; CId: number };
    /** Stars before and after. */
    S2C_HeroStar: { Ret: number; CId: number; OStar: number; NStar: number };
    S2C_HeroMateMerge: { Ret: number; CId: number };

    S2C_SkillGetObj: { SkillGet: SkillGetObj };
    S2C_SkillGet: { Ret: number; Rewards: ItemPair[] };
    S2C_SkillGetShow: { List: SkillShow[] };
    S2C_SkillLevel: SkillChanged;
    S2C_SkillLearn: SkillChanged;
    S2C_SkillDel: SkillChanged;
    S2C_SkillSplit: { Ret: number; Rewards: ItemPair[] };

    S2C_Appoint: { Ret: number; Appoints: Appoints; OldHero?: HeroObj; NewHero?: HeroObj };
    S2C_AppointFast: { Ret: number; Appoints: Appoints; OldArr: HeroObj[]; NewArr: HeroObj[] };

    S2C_NHeroGiftTime: { HeroGiftTime: Time };
    S2C_HeroGift: { Ret: number; HeroGiftTime: Time };
    /** `Flag` 1: it was bought. */
    S2C_TriggerGift: { Obj: TriggerGiftObj; Flag: Flag };
    S2C_HeroTJGetOne: { Ret: number; Obj: HeroTJObj; Items: ItemPair[] };
    S2C_HeroTJGetAll: { Ret: number; List: HeroTJObj[]; Items: ItemPair[] };
    /** All pages bought so far, by `HeroTJ_TagType`. */
    S2C_HeroTJBuy: { Ret: number; Tag: ById<Flag> };

    S2C_GodBeast: { GodBeast: GodBeast };
    S2C_GodBeastBuild: { Ret: number; Item: number[] };
    S2C_GodBeastHatch: { Ret: number; Obj: GodBeastObj; ViewId: number };
    S2C_GodBeastHatchFast: { Ret: number; Obj: GodBeastObj };
    /** One pair a feeding. */
    S2C_GodBeastEat: { Ret: number; Obj: GodBeastObj; CritArr: [experience: number, multiplier: number][] };
    S2C_GodBeastSkillUse: Result;
    S2C_GodBeastView: { Ret: number; ViewId: number };
  }
}

/** Books that were drawn or made of their pages, and the pages that it took. */
export interface SkillShow {
  SId: number;
  SNum: number;
  MId: number;
  MNum: number;
}
