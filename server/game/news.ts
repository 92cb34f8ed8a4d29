// News that roll over the screens of a whole world.
import { BCST_TYPE, BROADCAST } from '#types/broadcast';
import type { Send } from './answers';

export const enum News {
  Recruit = 50506,
  MilestoneOpens = 50545,
  MilestoneReached = 50546,
  CityFalls = 21711,
}

/** `told`: what the text needs. */
export const spreadNews = (toAll: Send, Id: News, told: object | number): void =>
  toAll('S2C_Bcst', {
    Type: BCST_TYPE.Bcst_Type_Hit,
    Id,
    Str: [JSON.stringify(told)],
    BcstFlag: BROADCAST.TYPE_0,
  });
