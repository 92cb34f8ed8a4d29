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
  const march = marchOf(guest) as MarchData;
  const { Arrow, STime, ETime } = march;
  const left = Math.max(0, ETime - now());
  // It set out earlier, too: else it would turn round halfway.
  Object.assign(march, { STime: STime - left, ETime: ETime - left });
  pass(1);
  await expect.poll(() => marchOf(guest)?.Arrow).not.toBe(Arrow);
}
