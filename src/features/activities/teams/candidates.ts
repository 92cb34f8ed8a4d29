// Who can be invited into a team: friends, then allies, if they are online. Nobody stands there twice.
import type { ById, FriendBaseInfo, GangMember } from '#protocol/index';

export interface Candidate {
  id: number;
  name: string;
  head: string;
  vip: number;
  power: number;
}

/** The strongest first. */
export function candidates(
  friends: Readonly<ById<FriendBaseInfo>>,
  allies: Readonly<ById<GangMember>>,
): Candidate[] {
  const found = new Map<number, Candidate>();
  for (const { FriendId: id, FriendName: name, HeadId: head, Vip: vip, Power, OffLine } of Object.values(
    friends,
  ))
    if (!OffLine) found.set(id, { id, name, head, vip, power: Number(Power) });
  for (const { MemberId: id, MemberName: name, HeadId: head, Power, OffLine } of Object.values(allies))
    if (!OffLine && !found.has(id)) found.set(id, { id, name, head, vip: 0, power: Number(Power) });
  return [...found.values()].sort((a, b) => b.power - a.power);
}
