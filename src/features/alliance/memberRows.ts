// The members of an alliance as their list shows them: by post, who is there first, then the strongest.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { DateUtils } from '#core/time/DateUtils';
import { type ById, type GangMember, GangPosition } from '#protocol/index';
import { MemberListFor } from '#types/cdef/social';

export interface PostRow {
  post: GangPosition;
  count: string;
  isOpen: boolean;
}
export interface MemberRow {
  member: GangMember;
  isMe: boolean;
  presence: string;
  /** Empty: nothing can be done about him. */
  action: string;
}
export type Row = PostRow | MemberRow;

const TALK = 50141;
const MANAGE = 50140;
const HAND_OVER = 50159;
const INVITE = 54168;
const ONLINE = 54102;
const ABROAD = 21771;
/** "({0})" */
const COUNT = 50160;
const POSTS = [
  GangPosition.Owner,
  GangPosition.Elders,
  GangPosition.Tanger,
  GangPosition.Elites,
  GangPosition.People,
] as const;

const isMe = ({ MemberId }: GangMember): boolean => MemberId === App.P.getUserId();

/** Elders and higher decide about those below them. */
export function canManage({ Position }: GangMember): boolean {
  const own = App.F.getMyUnionJob();
  return own > Position && own >= GangPosition.Tanger;
}

function actionOn(member: GangMember, purpose: MemberListFor): string {
  if (isMe(member)) return '';
  switch (purpose) {
    case MemberListFor.HandingOver:
      return App.P.getIsSystemFamily() ? '' : LMgr.TN(HAND_OVER);
    case MemberListFor.Managing:
      return LMgr.TN(canManage(member) ? MANAGE : TALK);
    case MemberListFor.Inviting:
      return LMgr.TN(INVITE);
    default:
      return '';
  }
}

/** Only officers see when their own members were last there. */
function presenceOf({ OffLine, CWCId }: GangMember, allianceId: number): string {
  if (allianceId !== App.P.getGangId() || !App.F.IsUnionManageUser()) return '';
  if (OffLine > 0) return DateUtils.it().getFormatBySecond(OffLine, 14);
  return LMgr.TN(CWCId > 0 ? ABROAD : ONLINE);
}

const inOrder = (a: GangMember, b: GangMember): number =>
  Number(a.OffLine > 0) - Number(b.OffLine > 0) || b.Power - a.Power || b.MemberId - a.MemberId;

function countOf(post: GangPosition, count: number): string {
  const limit = App.F.getPosTypeLimitNum(post);
  return LMgr.Targs(COUNT, limit > 0 ? `${count}/${limit}` : count);
}

/** `open`: posts whose members are shown; where nothing is said yet, those that have any. */
export function rowsFor(
  members: ById<GangMember>,
  allianceId: number,
  purpose: MemberListFor,
  open: Map<GangPosition, boolean>,
): Row[] {
  return POSTS.flatMap((post): Row[] => {
    const group = Object.values(members)
      .filter(({ Position }) => Position === post)
      .sort(inOrder);
    if (!open.has(post)) open.set(post, group.length > 0);
    const isOpen = open.get(post) ?? false;
    const shown = isOpen ? group : [];
    return [
      { post, count: countOf(post, group.length), isOpen },
      ...shown.map((member) => ({
        member,
        isMe: isMe(member),
        presence: presenceOf(member, allianceId),
        action: actionOn(member, purpose),
      })),
    ];
  });
}
