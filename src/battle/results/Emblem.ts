// The moving sign over a result. What the result brings comes with it, or before it where files take their time.
import { Armature } from '#core/movie/Armature';
import { type Container, cancelDelay, delay } from '#engine/index';

/** ms */
const PATIENCE = 1000;

export class Emblem {
  private readonly timer = delay(PATIENCE, this.begin, this);
  private readonly movie: Armature;
  private hasBegun = false;

  constructor(
    place: Container,
    name: string,
    private readonly showResult: () => void,
  ) {
    this.movie = Armature.create(place, name, name, 0, 0, 1, 1, false, this.begin, this);
  }

  private begin(): void {
    cancelDelay(this.timer);
    if (this.hasBegun) return;
    this.hasBegun = true;
    this.showResult();
  }

  destroy(): void {
    cancelDelay(this.timer);
    this.movie.destroy();
  }
}
