// Time flies for an army: it arrives now, instead of after minutes.
import { expect } from 'vitest';
import type { MarchData } from '#protocol/records/world';
import { now, pass } from '../server/clock';
import type { Guest } from '../server/main';

/** The first that a player has on its way. */
export const marchOf = ({ player }: Guest): MarchData | undefined =>
  Object.values(player.user.WorldMap.Marches ?? {})[0];

export async function arrive(guest: Guest): Promise<void> {
  await expect.poll(() => marchOf(guest)).toBeDefined();
  const march = marchOf(guest);
  const { Arrow } = march ?? {};
  const left = (march?.ETime ?? 0) - now();
  // It set out earlier, too: else it would turn round halfway.
  if (march && left > 0) Object.assign(march, { STime: march.STime - left, ETime: now() });
  pass(1);
  await expect.poll(() => marchOf(guest)?.Arrow).not.toBe(Arrow);
}
