// Names that a visitor has asked for, until he hears that he has them. The server may have given one whose answer was lost
// with the line: then his old name is gone, and only the new one leads back to his city.
import { parseJson } from '#core/runtime/parseJson';
import { AccountText, LocalStorageMgr } from '#core/storage/LocalStorageMgr';

export interface NewName {
  name: string;
  password: string;
  /** The store whose account it is; without one it's a name of his own. */
  channel?: string;
}

/** The latest first. */
function read(): NewName[] {
  const names = parseJson(LocalStorageMgr.it().getAccountText(AccountText.NEW_NAMES));
  return Array.isArray(names) ? names : [];
}

const write = (names: readonly NewName[]): void =>
  LocalStorageMgr.it().setNewNames(names.length > 0 ? JSON.stringify(names) : '');

/** How many have been tried since his old name was refused. */
let tried = 0;

export const newNames = {
  ask: (name: NewName): void => write([name, ...read()]),
  /** The answer to the latest is there. */
  answered(): NewName | undefined {
    const [latest, ...others] = read();
    write(others);
    return latest;
  },
  get isTrying(): boolean {
    return tried > 0;
  },
  /** He's known by a name that the device remembers. */
  settle(): void {
    tried = 0;
    if (read().length > 0) write([]);
  },
  /** Another one by which the server may know him. */
  next(): NewName | undefined {
    const next = read()[tried++];
    if (!next) tried = 0;
    return next;
  },
};
