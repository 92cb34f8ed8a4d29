const MEDALS = 3;

/** The first three places have medals: their own number, 0 for all others. */
export const medalOf = (place: number): number => (place >= 1 && place <= MEDALS ? place : 0);
