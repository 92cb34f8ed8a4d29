// One of a crowd: a disc that wants to go somewhere.

export class CrowdAgent {
  private static made = 0;

  /** Tells apart two that share place and velocity. */
  readonly order = ++CrowdAgent.made;
  /** What its owner finds it by. */
  tag: number | string = 0;
  /** Written by every step; the owner may put it elsewhere at any time. */
  x = 0;
  y = 0;
  /** Pixels per unit of time, kept until changed. */
  preferredX = 0;
  preferredY = 0;
  velocityX = 0;
  velocityY = 0;
  /** The velocity that it takes when all have chosen. */
  nextX = 0;
  nextY = 0;
  /** How many others it gives way to; with 0 it gives way to nobody, and all others go around it. */
  maxNeighbours = 0;
  radius = 0;
  maxSpeed = 0;
}
