// Things that players share come as JSON texts written by their clients: nothing in them can be relied on.
import { parseJson } from '#core/runtime/parseJson';
import { SysMsgId } from '#protocol/index';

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

type Shared = Readonly<Record<string, unknown>>;

const isObject = (value: unknown): value is Shared =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A member that is an object; empty when it's missing or something else. */
export const part = (shared: Shared, name: string): Shared => {
  const value = shared[name];
  return isObject(value) ? value : {};
};

/** A text or number; anything else is empty. */
export const word = (shared: Shared, name: string): string => {
  const value = shared[name];
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
};

export const readShare = (text: string | undefined): Shared => {
  const shared = parseJson(text);
  return isObject(shared) ? shared : {};
};

/** The share as it's written once it's over; null when it doesn't end, or has ended. */
export function closedShare(kind: SysMsgId, shared: unknown, state: JoinState): Shared | null {
  if (!isObject(shared)) return null;
  if (kind === SysMsgId.GangTSEx)
    return shared.isExChange === JoinState.Open ? { ...shared, isExChange: state } : null;
  if (kind !== SysMsgId.GangComm || Number(shared.shareType) !== ChatShare.Team) return null;
  return isObject(shared.otherData)
    ? { ...shared, otherData: { ...shared.otherData, canJoin: false } }
    : null;
}
