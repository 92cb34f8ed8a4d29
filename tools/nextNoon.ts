// For tests of what rests in the evening, such as auctions.
import { vi } from 'vitest';

/** In UTC: they are eight hours ahead. */
const NOON = 4;

/**
 * Lets the servers live at noon of their next day, until `vi.restoreAllMocks()`: never earlier than now, as what they have
 * closed today stays closed.
 */
export function nextNoon(): void {
  const realNow = Date.now;
  const toNoon = new Date().setUTCHours(24 + NOON, 0, 0, 0) - realNow();
  vi.spyOn(Date, 'now').mockImplementation(() => realNow() + toNoon);
}
