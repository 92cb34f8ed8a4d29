// The boot loader: shows the bar, brings the channel's adapter and then the game.
import type { BootLoader } from '#core/channel/Portal';
import { bring } from './retry';

/** A full bar: the game's script, and the steps of its start that come before the login. */
const NOTCHES = 7;

let notches = 0;

const h5sdkTmv: BootLoader = {
  setsLoadingProgressAc(): void {
    notches = Math.min(NOTCHES, notches + 1);
    const bar = document.getElementById('loadingBar');
    if (bar) bar.style.width = `${(notches / NOTCHES) * 100}%`;
  },
};

Object.assign(globalThis, { h5sdkTmv });

/** Most pages are opened from no portal and need none of its code. */
const mayHavePortal = (): boolean =>
  /[?&](mySdk|fmPid|app)=/.test(location.search) || 'OPEN_DATA' in globalThis || 'tovrnChannel' in globalThis;

/** A pattern that old browsers refuse. */
const LOOKS_BEHIND = '(?<=a)b';

/** Browsers from before 2023 can't even read the game's script: to ask for it again and again wouldn't help them. */
function canRead(): boolean {
  try {
    return 'toSorted' in Array.prototype && new RegExp(LOOKS_BEHIND).test('ab');
  } catch {
    return false;
  }
}

async function boot(): Promise<void> {
  if (!canRead()) {
    const { tellNoPicture } = await bring(() => import('./noPicture'));
    tellNoPicture();
    return;
  }
  if (mayHavePortal()) {
    const { openPortal } = await bring(() => import('./portal'));
    await openPortal(h5sdkTmv);
  }
  const { startGame } = await bring(() => import('../game'));
  h5sdkTmv.setsLoadingProgressAc();
  await startGame(document.getElementById('mainElement') as HTMLElement).catch(async (error) => {
    const { canDraw, tellNoPicture } = await bring(() => import('./noPicture'));
    if (!canDraw()) tellNoPicture();
    throw error;
  });
}

void boot();
