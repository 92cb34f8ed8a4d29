// A fresh page helps where a script can't be had. It comes ever more seldom, and never under the player's fingers.

const PLACE = 'reloads';
/** ms that must have passed since the last reload, by how many there were. */
const PAUSES = [0, 10_000, 30_000, 60_000, 300_000];
/** ms after which earlier trouble is forgotten. */
const FORGOTTEN = 1_800_000;
/** ms without a touch or a key after which the player isn't doing anything. */
const IDLE = 10_000;

let lastTouch = Number.NEGATIVE_INFINITY;
for (const kind of ['pointerdown', 'keydown'])
  addEventListener(kind, () => (lastTouch = performance.now()), { capture: true, passive: true });

/** Of this window, over all its pages. */
function earlier(): { count: number; at: number } {
  const [count = 0, at = 0] = (sessionStorage.getItem(PLACE) ?? '').split(',').map(Number);
  return Date.now() - at > FORGOTTEN ? { count: 0, at: 0 } : { count, at };
}

export async function renewPage(): Promise<void> {
  const { count, at } = earlier();
  const pause = PAUSES[Math.min(count, PAUSES.length - 1)] as number;
  if (Date.now() - at < pause || performance.now() - lastTouch < IDLE) return;
  const page = await fetch(location.href, { cache: 'no-store' }).catch(() => null);
  if (!page?.ok) return;
  sessionStorage.setItem(PLACE, `${count + 1},${Date.now()}`);
  location.reload();
}
