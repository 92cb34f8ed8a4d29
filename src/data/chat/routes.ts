// Which channel shows a system message beside its own, and which messages are a player's own doing.
import { type ChatInfo, ConstChatType, SysMsgId } from '#protocol/index';

const { WORLD, ALLIANCE } = {
  WORLD: ConstChatType.Type_0_World,
  ALLIANCE: ConstChatType.Type_3_Guild,
} as const;

/** Where it's shown too, and whether a player has made it: then his messages can be refused. */
const KINDS: { readonly [Kind in SysMsgId]?: readonly [channel: ConstChatType | null, byPlayer?: true] } = {
  [SysMsgId.WorldXY]: [WORLD, true],
  [SysMsgId.CreateGang]: [WORLD, true],
  [SysMsgId.Hero]: [ALLIANCE, true],
  [SysMsgId.GangHStar]: [ALLIANCE, true],
  [SysMsgId.GangMPos]: [ALLIANCE, true],
  [SysMsgId.GangRPos]: [ALLIANCE, true],
  [SysMsgId.GangPPos]: [ALLIANCE, true],
  [SysMsgId.GangEPos]: [ALLIANCE, true],
  [SysMsgId.FamousCity]: [ALLIANCE, true],
  [SysMsgId.GangXY]: [ALLIANCE, true],
  [SysMsgId.GangBInfo]: [ALLIANCE, true],
  [SysMsgId.MiningEx]: [ALLIANCE, true],
  [SysMsgId.RuinsProbe]: [ALLIANCE, true],
  [SysMsgId.GangIron]: [ALLIANCE, true],
  [SysMsgId.GangCk]: [ALLIANCE, true],
  [SysMsgId.GangGand]: [ALLIANCE, true],
  [SysMsgId.Empty]: [ALLIANCE, true],
  [SysMsgId.GangPos]: [ALLIANCE],
  [SysMsgId.GangAdd]: [ALLIANCE],
  [SysMsgId.GangExit]: [ALLIANCE],
  [SysMsgId.GangKick]: [ALLIANCE],
  [SysMsgId.GangComm]: [ALLIANCE],
  [SysMsgId.GangMuster]: [ALLIANCE],
};

/** Null where only the system's channel shows it. */
export function otherChannel({ SysMsgId: kind, SysMsgArgs: args }: ChatInfo): ConstChatType | null {
  // The system's own red packets are for everybody.
  if (kind === SysMsgId.Red) return args ? (args[4] ? WORLD : ALLIANCE) : null;
  return KINDS[kind]?.[0] ?? null;
}

/** Typed, or shared. */
export const isByPlayer = ({ SysMsgId: kind }: ChatInfo): boolean => !kind || KINDS[kind]?.[1] === true;
