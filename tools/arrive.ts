// Time flies for an army: it arrives now, instead of after minutes.
import { expect } from 'vitest';
import type { MarchData } from '#protocol/records/world';
import type { Guest } from '../server/main';

/** The first that a player has on its way. */
export const marchOf = ({ player }: Guest): MarchData | undefined =>
  Object.values(player.user.WorldMap.Marches ?? {})[0];

export async function arrive(guest: Guest): Promise<void> {
  const march = marchOf(guest);
  const { Arrow } = march ?? {};
  if (march) march.ETime = Math.floor(Date.now() / 1000);
  await expect.poll(() => marchOf(guest)?.Arrow).not.toBe(Arrow);
}
