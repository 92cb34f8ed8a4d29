// What everything behind the login screen needs: its code, its tables, and the pictures that its windows share. They
// come while the player logs in, and are there before he enters.
import { resources } from '#engine/index';
import { ConstUI } from '#types/ConstUI';
import { CGame } from '../hub/CGame';
import { Net } from '../net/Net';
import { loadNeeded } from '../resources/neededFiles';
import { ResourceMgr } from '../resources/ResourceMgr';

/** Files of the city that come at a time while the player logs in. */
const AT_A_TIME = 3;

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
    loadInTurn(resources.groupKeys(ConstUI.CityFirst));
  });
  return arrival;
}

/** A few at a time: what the player asks for meanwhile gets its share of the line. */
function loadInTurn(keys: readonly string[]): void {
  const waiting = [...keys];
  const loadNext = (): void => {
    const key = waiting.shift();
    if (key) resources.load(key, loadNext);
  };
  for (let i = 0; i < AT_A_TIME; i++) loadNext();
}

/** For a player who can go no further without it: he sees that he waits. */
export async function waitForRestOfGame(): Promise<void> {
  if (isHere) return;
  CGame.ui.showDelayPanel();
  await loadRestOfGame();
  CGame.ui.hiddenDelayPanel();
}
