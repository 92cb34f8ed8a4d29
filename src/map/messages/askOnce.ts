import { boardLocks } from '../data/boardLocks';

/** One question for a unit at a time. */
export function askOnce(id: string, send: () => void): void {
  if (boardLocks.checkIsActLocked(id)) return;
  boardLocks.addMapActInfo([id]);
  send();
}
