// Where a new ruler stands in the lessons of the tutorial.
import type { Player } from '../../server/game/players';

const LESSONS = 10;

/** The one that he is in. */
export const lessonOf = ({ user }: Player): number =>
  1 + Math.max(0, ...user.GuideId.filter((id) => id <= LESSONS));

export const isTaught = (player: Player): boolean => lessonOf(player) > LESSONS;
