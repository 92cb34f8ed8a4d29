// A script that stays missing must not take the page away from under the player's fingers.
import { beforeEach, expect, test, vi } from 'vitest';

const MINUTE = 60_000;
const touch = new EventTarget();
const reload = vi.fn();
const storage = new Map<string, string>();
let pageAnswers = true;

beforeEach(async () => {
  vi.resetModules();
  vi.useFakeTimers({ now: 1_800_000_000_000 });
  vi.advanceTimersByTime(MINUTE);
  reload.mockClear();
  storage.clear();
  pageAnswers = true;
  vi.stubGlobal('addEventListener', touch.addEventListener.bind(touch));
  vi.stubGlobal('location', { href: 'http://game/', reload });
  vi.stubGlobal('fetch', async () => ({ ok: pageAnswers }));
  vi.stubGlobal('sessionStorage', {
    getItem: (key: string) => storage.get(key) ?? null,
    setItem: (key: string, value: string) => storage.set(key, value),
  });
});

/** Asks each second, as a script does that can't be had; tells after how many seconds the page was renewed. */
async function renewals(seconds: number): Promise<number[]> {
  const { renewPage } = await import('./reload');
  const found: number[] = [];
  for (let second = 0; second < seconds; second++) {
    reload.mockClear();
    await renewPage();
    if (reload.mock.calls.length > 0) found.push(second);
    vi.advanceTimersByTime(1000);
  }
  return found;
}

test('the page is renewed ever more seldom', async () => {
  expect(await renewals(800)).toEqual([0, 10, 40, 100, 400, 700]);
});

test('and not while the player touches it, nor when it can’t be had itself', async () => {
  const { renewPage } = await import('./reload');
  touch.dispatchEvent(new Event('pointerdown'));
  vi.advanceTimersByTime(9000);
  await renewPage();
  expect(reload).not.toHaveBeenCalled();
  vi.advanceTimersByTime(2000);
  pageAnswers = false;
  await renewPage();
  expect(reload).not.toHaveBeenCalled();
  pageAnswers = true;
  await renewPage();
  expect(reload).toHaveBeenCalledOnce();
});
