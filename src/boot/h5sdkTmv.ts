// The boot loader: shows the bar, brings the channel's adapter and then the game.

/** A full bar: the parts of the game and the steps of its start. */
const NOTCHES = 10;
const ARABIC = '4';

let notches = 0;

export const h5sdkTmv = {
  /** One notch further; in Arabic the bar fills from the right. */
  setsLoadingProgressAc(): void {
    notches = Math.min(NOTCHES, notches + 1);
    const bar = document.getElementById('loadingBar');
    if (!bar) return;
    const percent = (notches / NOTCHES) * 100;
    bar.style.width = `${percent}%`;
    if (localStorage.getItem('defaultLanguage') === ARABIC) bar.style.left = `${100 - percent}%`;
  },
};

Object.assign(globalThis, { h5sdkTmv });

/** ms between two tries to load the game. */
const PAUSES = [0, 1000, 2000, 5000, 10_000];

async function loadGame(tries = 0): Promise<void> {
  try {
    const { startGame } = await import('../game');
    h5sdkTmv.setsLoadingProgressAc();
    await startGame(document.getElementById('mainElement') as HTMLElement);
  } catch (error) {
    console.error(error);
    const pause = PAUSES[Math.min(tries, PAUSES.length - 1)];
    setTimeout(() => void loadGame(tries + 1), pause);
  }
}

void loadGame();
