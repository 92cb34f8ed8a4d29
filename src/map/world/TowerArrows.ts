// Bolts that towers shoot over the map, and where they hit.
import { App } from '#core/hub/App';
import type { CMovie2D } from '#core/movie/CMovie2D';
import type { BaseSpriteLayer } from '#core/scenes/layers';
import { ComTweenFactor } from '#ui/common/effects/ComTweenFactor';

const BOLT = 3001;
const HIT = 3002;
/** Pixels a ms. */
const SPEED = 0.5;
const MOVIE_SPEED = 3;

interface Place {
  X: number;
  Y: number;
}

interface Shot {
  movie: CMovie2D;
  flight: ComTweenFactor | null;
}

export class TowerArrows {
  /** One for each tower. */
  private readonly shots = new Map<number, Shot>();

  constructor(private readonly layer: BaseSpriteLayer) {}

  shoot(from: Place, to: Place, tower: number): void {
    // A tower stays busy while its bolt flies and while the hit plays; a shot asked for meanwhile
    // is dropped, not queued.
    if (this.shots.has(tower)) return;
    const movie = this.take(from);
    const flight = new ComTweenFactor();
    // Entered before the flight starts, so that hit() finds the bolt's movie and gives it back.
    this.shots.set(tower, { movie, flight });
    movie.playEffect(BOLT);
    flight.setCB(this.hit, this, tower, to);
    flight.upData(movie, to.X, to.Y, SPEED);
  }

  private hit(tower: number, at: Place): void {
    // The bolt goes back to the cache first; the hit then takes its place under the same tower.
    this.drop(tower);
    const movie = this.take(at);
    this.shots.set(tower, { movie, flight: null });
    movie.setCompleteFunc(() => this.drop(tower), this);
    movie.playEffect(HIT, false);
  }

  private take({ X, Y }: Place): CMovie2D {
    const movie = App.U.getCacheMovie2D();
    movie.x = X;
    movie.y = Y;
    movie.setSpeed(MOVIE_SPEED);
    this.layer.addChild(movie);
    return movie;
  }

  private drop(tower: number): void {
    const shot = this.shots.get(tower);
    if (!shot) return;
    // Removed before the flight ends and the movie goes back, so a second call finds nothing and
    // can't give the movie back twice.
    this.shots.delete(tower);
    shot.flight?.onDestroy();
    App.U.pushCacheMovie2D(shot.movie);
  }

  clear(): void {
    for (const tower of [...this.shots.keys()]) this.drop(tower);
  }
}
