// The war of several servers on one map.
import type { Flag, Point, Result } from '../common';
import type { CrossWarUser, RankData, UserData } from '../records/player';
import type { CrossWarData, CW1MapObj } from '../records/war';
import type { CrossWar1Kill } from '../supplement/numbers';

/** Scores: all, troops killed, cities hit, cities knocked away. */
interface Scores {
  CId: number;
  HitSum: number;
  HitKill: number;
  HitCity: number;
  HitFly: number;
}

declare module '../catalogue' {
  interface GameRequests {
    /** 0: all wars. */
    C2S_CWList: { CId: number };
    C2S_CrossWarJoin: { CId: number };
    C2S_CrossWarExit: { CId: number };
    C2S_CW1Query: { CId: number };
    /** `Round` 0: the whole war. */
    C2S_CW1Rank: { CId: number; Round: number };
    C2S_CW1Again: { CId: number };
  }

  interface GameReplies {
    S2C_CWList: { Ret: number; List: CrossWarData[] };
    S2C_CWUpdate: { List: CrossWarData[] };
    /** Both carry a whole player's record; `S2C_CrossWarUser` comes before them. */
    S2C_CrossWarJoin: { Ret: number; User: UserData };
    S2C_CrossWarExit: { Ret: number; User: UserData };
    S2C_CrossWarUser: { CrossWarUser: CrossWarUser };
    S2C_CW1Query: Result & Scores & { Rank: number };
    S2C_CW1Update: Scores;
    S2C_CW1HitFly: Scores;
    S2C_CW1Rank: { Ret: number; CId: number; Round: number; List: RankData[] };
    /** A kill streak of `Num`; `Flag` 1: it was ended. */
    S2C_CW1Kill: {
      Flag: Flag;
      Type: CrossWar1Kill;
      AttU: number;
      DefU: number;
      AttN: string;
      DefN: string;
      AttP: Point;
      DefP: Point;
      Num: number;
    };
    S2C_CW1Map: { CId: number; List: CW1MapObj[] };
    S2C_CW1Event: { Type: number };
    S2C_CW1Finish: { CId: number; List: RankData[] };
    S2C_CW1Again: Result;
  }
}
