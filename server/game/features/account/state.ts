// The heartbeat, the clock, and the flags that the client keeps on the server.
import type { Answers } from '../../answers';
import { serverDay } from '../../day';
import { now } from '../../players';
import type { Services } from '../index';

export const answers = ({ players }: Services): Answers => ({
  C2S_WG: (_, { Num }) => ({ Num: (Num + 1) % 1_000_000 }),
  C2S_ServerTime: () => ({ NowTime: now() }),
  C2S_OpenDay: () => ({ Day: serverDay(players.opened, now()) }),

  C2S_OneFlag({ user }, { Key, Val }) {
    user.OneFlag[Key] = Val;
    return { Key, Val };
  },

  C2S_OpenFlag({ user }, { Ids }) {
    for (const id of Ids) user.OpenFlag[id] = 1;
    return { Ids: Ids.map(Number) };
  },

  C2S_Guide({ user }, { Id }) {
    if (Number.isSafeInteger(Id) && Id > 0 && !user.GuideId.includes(Id)) user.GuideId.push(Id);
    return undefined;
  },

  /** An old battle that nobody remembers exactly. */
  C2S_GuideBattle: () => ({ Ret: 1, Report: { Pos: { X: 0, Y: 0 }, Time: now(), Win: true } }),
});
