// Whom the emperor can choose, and in which order: the strongest of his alliance first, holders of other offices last.
import { App } from '#core/hub/App';
import { EmperorData } from '#data/emperor/EmperorData';
import type { EmperorCityPos } from '#protocol/index';
import type { Field } from '#types/eventArgs';

export interface Candidate {
  playerId: number;
  nameStr: string;
  headStr: string;
  powerStr: number;
  gangCode: string;
  /** Office, and post in the player's own alliance; -1 is none. */
  emperorJob: number;
  gangJob: number;
}

export const NONE = -1;

/** What the list is for, as far as it matters to the list. */
export interface Purpose {
  /** The office that is to be filled. */
  office?: number;
  /** Shows which offices they hold. */
  showsOffices?: boolean;
  /** Who has no alliance can choose himself, if he holds an office. */
  allowsSelf?: boolean;
}

const byPost = (a: Candidate, b: Candidate): number =>
  b.gangJob - a.gangJob || b.powerStr - a.powerStr || b.playerId - a.playerId;

const holderEntry = ({ UId, UName, UHead, GCode, Pos, Power }: EmperorCityPos): Candidate => ({
  playerId: UId,
  nameStr: UName,
  headStr: UHead,
  gangCode: GCode,
  powerStr: Power,
  emperorJob: Pos,
  gangJob: NONE,
});

export const emperorOffice = (): number => EmperorData.it().getJobMaxTypeData(0)[0]?.Id ?? 0;

const officeOf = (player: number): number => EmperorData.it().getJobPlayerIdData(player)?.Pos ?? NONE;

/** For an office: its holder, those who are free, and those who would change theirs. */
function forOffice(all: readonly Candidate[], office: number): Candidate[] {
  const holder = EmperorData.it().getJobPlayerData(office);
  const others = all
    .filter(({ playerId }) => playerId !== holder?.UId)
    .map((one) => ({ ...one, emperorJob: officeOf(one.playerId) }))
    .sort(byPost);
  return [
    ...(holder ? [holderEntry(holder)] : []),
    ...others.filter(({ emperorJob }) => emperorJob === NONE),
    ...others.filter(({ emperorJob }) => emperorJob !== NONE),
  ];
}

function arranged(all: readonly Candidate[], { office, showsOffices }: Purpose): Candidate[] {
  if (office !== undefined) return forOffice(all, office);
  const entries = showsOffices ? all.map((one) => ({ ...one, emperorJob: officeOf(one.playerId) })) : all;
  return [...entries].sort(byPost);
}

/** Before anybody is searched for. */
export function allies(purpose: Purpose): Candidate[] {
  if (!App.F.getHasFamily()) {
    const own = purpose.allowsSelf && EmperorData.it().getJobPlayerIdData(App.P.getUserId());
    return own ? [holderEntry(own)] : [];
  }
  const members = Object.values(App.F.getMyFamilyMemberList() ?? {}).map(
    ({ MemberId, MemberName, HeadId, Power, Position }): Candidate => ({
      playerId: MemberId,
      nameStr: MemberName,
      headStr: HeadId,
      powerStr: Power,
      gangCode: App.P.getGangCode(),
      emperorJob: NONE,
      gangJob: Position,
    }),
  );
  // The emperor keeps his own office.
  const mayServe = ({ playerId }: Candidate): boolean => officeOf(playerId) !== emperorOffice();
  return arranged(purpose.office === undefined ? members : members.filter(mayServe), purpose);
}

export function found(players: Field<'S2C_FriendFind', 'FindMap'>, purpose: Purpose): Candidate[] {
  const all = Object.values(players ?? {}).map(
    ({ FriendId, FriendName, HeadId, Power, GangCode }): Candidate => ({
      playerId: FriendId,
      nameStr: FriendName,
      headStr: HeadId,
      powerStr: Power,
      gangCode: GangCode ?? '',
      emperorJob: NONE,
      gangJob: NONE,
    }),
  );
  return arranged(all, purpose);
}
