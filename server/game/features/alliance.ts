// The way into an alliance.
import type { Answers } from '../answers';
import { openAlliance } from '../world/alliances';

export const answers: Answers = {
  C2S_RandomGang({ user }) {
    const { Id, Name, Code } = openAlliance();
    return { Ret: user.GangId > 0 ? 0 : 1, GangId: Id, GangName: Name, GangCode: Code, OwnerHead: 'head_2' };
  },
};
