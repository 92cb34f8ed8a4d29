// A hero's stars. Each takes a few small steps, and these are what his record counts.

export const MOST_STARS = 5;
export const STEPS_OF_A_STAR = 5;

export const starsOf = (steps: number): number => 1 + Math.floor(Math.max(0, steps) / STEPS_OF_A_STAR);
/** Towards the next star. */
export const stepsOf = (steps: number): number => steps % STEPS_OF_A_STAR;
