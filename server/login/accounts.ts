// The accounts of the stand-in login server. Of passwords only a hash is kept.
import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { AccData_State } from '#protocol/login';
import { openSaves } from '../saves';

/**
 * `salt` and `hash` are hex text made together by `lock`; replacing one without the other makes
 * every password fail in `fits`.
 */
export interface Account {
  id: number;
  name: string;
  state: AccData_State;
  salt: string;
  hash: string;
}

/**
 * Ids follow from the length of the list: the first account gets 10001, the third 10003. Taking an
 * account out of the list would give an id twice.
 */
const FIRST_ID = 10001;
/**
 * A colon isn't allowed, so a name that passes can't equal one from `channelAccount`, which has
 * one.
 */
const VALID_NAME = /^[\w.@-]{3,40}$/;

/** What the account is called that a channel answers for. */
export const channelAccount = (channel: string, query: string): string => `${channel}:${query}`;

export type Accounts = ReturnType<typeof openAccounts>;

export function openAccounts(folder: string | null) {
  const saves = openSaves<Account[]>(folder, 'accounts', () => []);
  const accounts = saves.content;

  return {
    isValid: (name: string, password: string) => VALID_NAME.test(name) && password.length > 0,
    find: (name: string) => accounts.find((account) => account.name === name),
    byId: (id: number) => accounts.find((account) => account.id === id),
    // Doesn't check the name itself: callers must have made sure that it's free, since `find`
    // returns only the first match.
    add(name: string, password: string, state: AccData_State): Account {
      const account = { id: FIRST_ID + accounts.length, name, state, ...lock(password) };
      accounts.push(account);
      saves.save();
      return account;
    },
    /** Gives a visitor account a name of its own; channels need no password. */
    bind(account: Account, name: string, password = randomBytes(9).toString('base64url')): void {
      // Changed in place, so the id stays, and with it whatever players are kept under it. The old
      // password no longer fits.
      Object.assign(account, { name, state: AccData_State.Bind, ...lock(password) });
      saves.save();
    },
    flush: saves.flush,
  };
}

export function fits(account: Account, password: string): boolean {
  return timingSafeEqual(Buffer.from(account.hash, 'hex'), hashOf(password, account.salt));
}

function lock(password: string): Pick<Account, 'salt' | 'hash'> {
  const salt = randomBytes(16).toString('hex');
  return { salt, hash: hashOf(password, salt).toString('hex') };
}

function hashOf(password: string, salt: string): Buffer {
  // The salt goes in as hex text, not as the bytes it stands for. Another length or `N` would make
  // the stored hashes useless.
  return scryptSync(password, salt, 32, { N: 1024 });
}
