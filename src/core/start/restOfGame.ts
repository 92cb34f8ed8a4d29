// What everything behind the login screen needs: its code, its tables, and the pictures that its windows share. They
// come while the player logs in, and are there before he enters.
import { resources } from '#engine/index';
import { ConstUI } from '#types/ConstUI';
import { CGame } from '../hub/CGame';
import { Net } from '../net/Net';
import { loadNeeded } from '../resources/neededFiles';
import { ResourceMgr } from '../resources/ResourceMgr';

let source = async (): Promise<unknown> => null;
let arrival: Promise<void> | null = null;
let isHere = false;

/** Told by the page's entry: the core knows nothing of what is built on it. */
export function setRestOfGame(load: () => Promise<unknown>): void {
  source = load;
}

const sharedPictures = (): Promise<void> =>
  new Promise((done) => loadNeeded(resources.groupKeys(ConstUI.CommonMore), done));

export function loadRestOfGame(): Promise<void> {
  arrival ??= Promise.all([source(), ResourceMgr.it().loadTables(), sharedPictures()]).then(() => {
    isHere = true;
    Net.registerMsg();
  });
  return arrival;
}

/** For a player who can go no further without it: he sees that he waits. */
export async function waitForRestOfGame(): Promise<void> {
  if (isHere) return;
  CGame.ui.showDelayPanel();
  await loadRestOfGame();
  CGame.ui.hiddenDelayPanel();
}
