// Numbers of texts that many places use. What only one file says stays there.

/** From Sunday on. */
export const WEEKDAYS = [10041, 10042, 10043, 10044, 10045, 10046, 10047] as const;
