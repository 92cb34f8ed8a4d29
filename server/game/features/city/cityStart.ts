// What the city scene and the main screen ask for as soon as they open. A file of a
// feature's own answers in its place.
import { ArmType } from '#protocol/records/battle';
import { FamousCityState } from '#protocol/records/war';
import type { Answers } from '../../answers';

/**
 * Spread into the replies of events that have a start and an end, both zero here.
 */
const NEVER = { StartTime: 0, EndTime: 0 };

export const answers: Answers = {
  C2S_QuestionnaireQuery: () => ({ Ret: 0, Id: '', Text: {} }),
  C2S_FriendApplyList: () => ({ Ret: 1, ApplyMap: {} }),

  C2S_FCALL: () => ({ Ret: 1, CIdMap: [], FCTask: {}, Rank: [] }),
  C2S_FCState: () => ({ Ret: 1, State: FamousCityState.Null, Time: 0, NextWeekReset: 0 }),
  C2S_CWList: () => ({ Ret: 1, List: [] }),
  C2S_EmperorCityInfo: () => ({
    ...NEVER,
    State: 0,
    EmperorCityData: { Money: 0, Dui: 0, ResAddType: 0, ResAddTime: 0 },
    EmperorCity: { CId: 1, Pos: { X: 300, Y: 600 } },
  }),
  C2S_DragonComingShowInfo: () => ({
    Ret: 1,
    ...NEVER,
    MonType: 0,
    ComeTime: 0,
    SeedArm: ArmType.Infantry,
    Po: 0,
    UserInfo: { Score: 0 },
    Monster: {},
    AttLogs: [],
  }),

  // The push goes out before the reply is built, and its list is empty whatever the user has.
  // Marches are stored by key but sent as a plain list; a user without any gets an empty one.
  C2S_WMMarchList({ user }, _, push) {
    push('S2C_FlashScreenUp', { List: [] });
    return { Ret: 1, List: Object.values(user.WorldMap.Marches ?? {}) };
  },
  // Besides the marches, this is the one answer here that reads the user: his stored tasks go out
  // as they stand, while its neighbours reply with fixed values.
  C2S_GangDTaskList: ({ user }) => ({ Ret: 1, GangDTaskDatas: user.GangDTaskDatas }),
  C2S_GangWTaskList: () => ({ Ret: 1, WTaskDatas: [] }),
  C2S_TreasureList: () => ({ Ret: 1, TreasurMap: {} }),
  C2S_LRedBag: () => ({ Ret: 1, RedLogList: [] }),
};
