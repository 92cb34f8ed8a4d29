// Activities: which run, progress in them, rewards, and the small games inside them.
// `SwitchId` is a row of table ActivitySwitch, as decimal text.
import type { ById, Flag, ItemPair, NoFields, Result, Time } from '../common';
import type { ActivityProgressList, ActivitySwitchData } from '../records/activity';
import type { GangRankNode } from '../records/alliance';
import type { RankData } from '../records/player';

interface Claim {
  AwardID: number;
  SwitchId: string;
}

interface Rewarded {
  Ret: number;
  Reward: ItemPair[];
}

interface Claimed {
  Ret: number;
  AwardID: number;
}

declare module '../catalogue' {
  interface GameRequests {
    C2S_ActivitySwitch: NoFields;
    C2S_ActivitySwitchDInfo: { SwitchId: string };
    C2S_ActivityCalendar: NoFields;

    C2S_ActivityCommAward: Claim;
    C2S_ActivityTaskNumAward: Claim;
    C2S_ActivityVipAward: Claim;
    C2S_ActivityHZLHAward: Claim;
    C2S_ActivityBestOwnerAward: Claim;
    C2S_ActivityPowerAward: Claim;
    C2S_ActivityCZGAward: Claim;
    C2S_QZBLAward: Claim;

    /** King's handbook. `Flag` 0 the ordinary track, 1 the premium one, 2 all that can be claimed. */
    C2S_ForbesAward: { Flag: number; SwitchId: string; AwardLev: number };
    /** `Flag` 0 buys levels, 1 points. */
    C2S_ForbesBuy: { Flag: Flag; SwitchId: string; Num: number };
    C2S_ActivityForbesAward: Claim;
    C2S_ActivityForbesDayUp: { SwitchId: string };

    /** Divination cards: the final prize, a card turned, the box of a cycle. */
    C2S_ActivityStarChoice: { SwitchId: string; Choice: number };
    C2S_ActivityStarOpen: { SwitchId: string; Open: number };
    C2S_ActivityStarLun: { SwitchId: string; Lun: number };
    C2S_ActivityStarRank: { SwitchId: string };

    /** Hero cards on a grid of nine. */
    C2S_ActivityHeroLineOpen: { SwitchId: string; Open: number[]; Cost: ItemPair[] };
    /** `Flag` 1: a paid reset. */
    C2S_ActivityHeroLineReset: { SwitchId: string; Flag: Flag };
    C2S_ActivityHeroLineAward: Claim;
    C2S_ActivityHeroLineBuy: { SwitchId: string; Cost: ItemPair[]; Reward: ItemPair[] };
    C2S_ActivityHeroLineShowList: { SwitchId: string };

    /** Wheel of fortune: 1 or 10 spins, and the box for a number of spins. */
    C2S_DZPBuy: { SwitchId: string; CId: string; Num: number };
    C2S_DZPGet: { SwitchId: string; CId: string; Times: number };

    /** `Type` 1 draws blue, 2 red. */
    C2S_RedBlueBuy: { SwitchId: string; Type: number };
  }

  interface GameReplies {
    /** Comes unasked at login, before every other activity message. */
    S2C_ActivitySwitch: { RunMap: ById<ActivitySwitchData> | ActivitySwitchData[] };
    /** Progress in all activities of the type `TypeStr`; follows every claim. */
    S2C_SendActivityComm: { TypeStr: string; Node: ActivityProgressList };
    /** Rankings: the whole one first, then one a stage. `SelfRank` counts from 0; -1 is not ranked. */
    S2C_ActivitySwitchDInfo: {
      Ret: number;
      SwitchId: string;
      Arrs: RankData[][];
      SelfRank: number[];
      GangArrs: GangRankNode[][];
    };
    S2C_ActivityCalendar: { Ret: number; List: ActivityCalendar[] };

    S2C_ActivityCommAward: Rewarded;
    S2C_ActivityTaskNumAward: Rewarded;
    S2C_ActivityVipAward: Rewarded;
    S2C_ActivityHZLHAward: Claimed;
    S2C_ActivityBestOwnerAward: Claimed;
    S2C_ActivityPowerAward: Claimed;
    S2C_ActivityCZGAward: Claimed;
    S2C_QZBLAward: Rewarded;

    S2C_ForbesAward: { Ret: number; Award: ItemPair[] };
    S2C_ForbesBuy: Result;
    S2C_ActivityForbesAward: Claimed;
    S2C_ActivityForbesDayUp: Result;

    S2C_ActivityStarChoice: Result;
    /** `Card` equal to `LCard` wins the final prize. */
    S2C_ActivityStarOpen: { Ret: number; SwitchId: string; Open: number; Card: number; LCard: number };
    S2C_ActivityStarLun: { Ret: number; SwitchId: string; Lun: number };
    S2C_ActivityStarRank: { Ret: number; Arr: RankData[] };

    /** The cards at the cells of `Open`, in their order; `Info`: lines completed. */
    /** `Card`: one, or one for each of `Open`; `Info`: the places of each line. */
    S2C_ActivityHeroLineOpen: {
      Ret: number;
      Open: number[];
      Card: number | number[];
      Info: number[][] | ById<number[]>;
    };
    S2C_ActivityHeroLineReset: Result;
    S2C_ActivityHeroLineAward: Rewarded;
    S2C_ActivityHeroLineBuy: Rewarded;
    S2C_ActivityHeroLineShowList: { Ret: number; ShowList: BigPrize[] };
    S2C_NActivityHeroLineShow: { Show: BigPrize };

    /** One prize a spin. */
    S2C_DZPBuy: { Ret: number; Ids: number[] };
    S2C_DZPGet: Rewarded;

    /** `Idx`: where the draw stops. */
    S2C_RedBlueBuy: { Ret: number; SwitchId: string; Type: number; Idx: number; Reward: ItemPair[] };
  }
}

export interface BigPrize {
  AwardID: number;
  SendTime: Time;
  SendName: string;
}

export interface ActivityCalendar {
  Type: ActivityCalendarType;
  /** Row of table ActivitySwitch, for activities. */
  CId: number;
  OTime: Time;
  ETime: Time;
}

/** Kinds beyond activities are rows of table Calendar. */
export const enum ActivityCalendarType {
  Null = 0,
  /** An activity. */
  Common = 1,
  FamousCity = 2,
  RuinsProbe = 3,
}
