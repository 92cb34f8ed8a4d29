/** Seconds that a research takes with a bonus on its speed. */
export const researchTime = (seconds: number, bonus: number): number =>
  bonus === 0 ? seconds : Math.ceil(seconds - (seconds * (10_000 + bonus)) / 10_000 / 10);
