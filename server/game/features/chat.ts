// What players show each other in the chat: places, heroes, reports.
import { randomUUID } from 'node:crypto';
import { type ChatInfo, ConstChatType } from '#protocol/records/social';
import { SysMsgId } from '#protocol/supplement/numbers';
import type { Answers } from '../answers';
import { now, type Player } from '../players';
import { alliesOf } from '../world/members';
import { worldOf } from '../world/World';
import type { Services } from './index';

/** For the whole world; anything else is for the player's alliance. */
const PUBLIC: readonly SysMsgId[] = [SysMsgId.WorldXY, SysMsgId.CreateGang];

const lineOf = ({ user }: Player, kind: SysMsgId, args: string[]): ChatInfo => ({
  ...{ Id: randomUUID(), ChatType: ConstChatType.Type_1_System, SysMsgId: kind, SysMsgArgs: args },
  ...{ Time: now(), UserId: user.UserID, Name: user.Name, HeadId: user.Head, Identity: user.IdentityLv },
  ...{ GangId: user.GangId, GangName: user.GangName, GangCode: user.GangCode },
});

export const answers = (services: Services): Answers => ({
  C2S_ChatShare(player, { SysMsgId: kind, Ex }) {
    const world = worldOf(services, player);
    const isPublic = PUBLIC.includes(kind);
    const { GangId } = player.user;
    if (!isPublic && GangId === 0) return { Ret: 0, SysMsgId: kind, Ex };
    const line = lineOf(player, kind, Ex);
    for (const reader of isPublic ? world.players : alliesOf(world, GangId))
      world.push(reader)('S2C_Chat', { ChatInfos: [line] });
    return { Ret: 1, SysMsgId: kind, Ex };
  },
});
