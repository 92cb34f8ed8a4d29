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

export const newNames = {
  get latest(): NewName | undefined {
    return read()[0];
  },
  ask: (name: NewName): void => write([name, ...read()]),
  /** The server has said whether the latest is his. */
  answered(): NewName | undefined {
    const [latest, ...others] = read();
    write(others);
    return latest;
  },
  /** He's known by a name that the device remembers. */
  settle(): void {
    if (read().length > 0) write([]);
  },
};
