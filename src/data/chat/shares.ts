// Things that players share come as JSON texts written by their clients. `readShare` is the only way to them: what lacks
// a part or has a wrong one is no share, so nobody who shows them needs to be careful.
import { parseJson } from '#core/runtime/parseJson';
import { MailType, SysMsgId } from '#protocol/index';

/** `shareType` */
export const enum ChatShare {
  Wish = 1,
  Treasure = 2,
  /** An invitation to a team. */
  Team = 3,
  /** A reminder that the alliance has no picture. */
  Picture = 4,
}

/** What becomes of offers and invitations. */
export const enum JoinState {
  Open = 0,
  Taken = 1,
  Ended = 2,
}

/** One side of a shared battle: a player, or with `CId` above 0 something on the map. */
export interface SharedSide {
  Name: string;
  Code: string;
  Head: string;
  Lv: number;
  Type: number;
  CId: number;
}

export type Share =
  | { type: 'wish'; id: string; userId: number; itemName: string }
  | { type: 'treasure'; name: string; x: number; y: number }
  | { type: 'team'; teamId: string; playerId: number; activityId: string; canJoin: boolean }
  | { type: 'picture' }
  | { type: 'battle'; mailId: string; title: string; left: SharedSide | null; right: SharedSide | null }
  | { type: 'scouting'; mailId: string; name: string }
  /** Somebody lacks a piece, `cost`, of a treasure map. */
  | { type: 'request'; itemName: string; cost: number; state: JoinState };

type Kind = Share['type'];
export type ShareOf<Type extends Kind> = Extract<Share, { type: Type }>;

type Raw = Readonly<Record<string, unknown>>;

const isObject = (value: unknown): value is Raw =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Thrown inside this file only: a part is missing or wrong. */
class Damaged extends Error {}

function part(raw: Raw, name: string): Raw {
  const value = raw[name];
  if (!isObject(value)) throw new Damaged();
  return value;
}

/** A text or a number. */
function word(raw: Raw, name: string): string {
  const value = raw[name];
  if (typeof value !== 'string' && typeof value !== 'number') throw new Damaged();
  return String(value);
}

function count(raw: Raw, name: string): number {
  const value = Number(word(raw, name));
  if (!Number.isFinite(value)) throw new Damaged();
  return value;
}

/** Missing sides are nobody. */
function side(report: Raw, name: string): SharedSide | null {
  if (!report[name]) return null;
  const raw = part(report, name);
  const [text, number] = [
    (member: string) => (raw[member] === undefined ? '' : word(raw, member)),
    (member: string) => (raw[member] === undefined ? 0 : count(raw, member)),
  ];
  return {
    Name: text('Name'),
    Code: text('Code'),
    Head: text('Head'),
    Lv: number('Lv'),
    Type: number('Type'),
    CId: number('CId'),
  };
}

function readCommon(raw: Raw): Share | null {
  const type = count(raw, 'shareType');
  if (type === ChatShare.Picture) return { type: 'picture' };
  if (type < ChatShare.Wish || type > ChatShare.Picture) return null;
  const other = part(raw, 'otherData');
  if (type === ChatShare.Wish) {
    const wish = part(other, 'wish');
    const itemName = word(part(other, 'itemCfg'), 'Name');
    return { type: 'wish', id: word(wish, 'Id'), userId: count(wish, 'UId'), itemName };
  }
  if (type === ChatShare.Treasure)
    return {
      type: 'treasure',
      name: word(other, 'nameStr'),
      x: count(other, 'posX'),
      y: count(other, 'posY'),
    };
  const canJoin = other.canJoin !== false;
  const [teamId, activityId] = [word(other, 'teamId'), word(other, 'activityId')];
  return { type: 'team', teamId, activityId, playerId: count(other, 'playerId'), canJoin };
}

function readReport(raw: Raw): Share | null {
  const mailId = word(raw, 'mailId');
  const type = count(raw, 'subType');
  if (type === MailType.Look)
    return { type: 'scouting', mailId, name: word(part(raw, 'sortViewData'), 'name') };
  if (type !== MailType.Battle) return null;
  const report = raw.sortReportData ? part(raw, 'sortReportData') : {};
  const [left, right] = [side(report, 'leftBaseInfo'), side(report, 'rightBaseInfo')];
  return { type: 'battle', mailId, title: word(raw, 'titleStr'), left, right };
}

function readRequest(raw: Raw): Share {
  const [pair] = Array.isArray(raw.Cost) ? raw.Cost : [];
  const cost = Number(Array.isArray(pair) ? pair[0] : Number.NaN);
  if (!Number.isFinite(cost)) throw new Damaged();
  return {
    type: 'request',
    cost,
    itemName: word(part(raw, 'itemCfg'), 'Name'),
    state: count(raw, 'isExChange'),
  };
}

const READERS: { readonly [Kind in SysMsgId]?: (raw: Raw) => Share | null } = {
  [SysMsgId.GangComm]: readCommon,
  [SysMsgId.WorldComm]: readCommon,
  [SysMsgId.GangBInfo]: readReport,
  [SysMsgId.GangTSEx]: readRequest,
};

/** Null for other kinds of messages, too. */
export function readShare({
  SysMsgId: kind,
  SysMsgArgs: args,
}: {
  SysMsgId: SysMsgId;
  SysMsgArgs?: readonly string[];
}): Share | null {
  const read = READERS[kind];
  const raw = read && parseJson(args?.[0]);
  if (!read || !isObject(raw)) return null;
  try {
    return read(raw);
  } catch (fault) {
    if (fault instanceof Damaged) return null;
    throw fault;
  }
}

/** The share if it's of this kind. */
export function shareOf<Type extends Kind>(
  message: Parameters<typeof readShare>[0],
  type: Type,
): ShareOf<Type> | null {
  const share = readShare(message);
  return share?.type === type ? (share as ShareOf<Type>) : null;
}

/** The share as it's written once it's over; null when it doesn't end, or has ended. */
export function closedShare(kind: SysMsgId, shared: unknown, state: JoinState): Raw | null {
  if (!isObject(shared)) return null;
  if (kind === SysMsgId.GangTSEx)
    return shared.isExChange === JoinState.Open ? { ...shared, isExChange: state } : null;
  if (kind !== SysMsgId.GangComm || Number(shared.shareType) !== ChatShare.Team) return null;
  return isObject(shared.otherData)
    ? { ...shared, otherData: { ...shared.otherData, canJoin: false } }
    : null;
}
