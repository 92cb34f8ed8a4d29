// Six armies that fight in pairs without end: each strikes in turn, and the one it strikes flinches.
import { App } from '#core/hub/App';
import { CArrow } from '#core/movie/CArrow';
import type { CMovie2D } from '#core/movie/CMovie2D';
import { register } from '#core/registry';
import { BaseSpriteLayer } from '#core/scenes/layers';
import type { Component } from '#kit/index';
import { CMovieActionType, CMovieUnitType } from '#types/guide';

const FRAME_PACE = 3;
const HIT = 'hit';
const { TOP_RIGHT, BOTTOM_LEFT } = CArrow;

/** Pairs that stand face to face. */
const PAIRS = [
  [31009, 31008],
  [32001, 30001],
  [32005, 30002],
] as const;

/**
 * One army in its place, made of two movies: `role` shows the army itself, and `effect`, dressed
 * as the foe, shows the foe's blow landing on it. The completion callback reports only while
 * `strikes` is set.
 */
export class GMapNpcObject extends BaseSpriteLayer {
  static {
    register('GMapNpcObject', this);
  }

  private readonly role = App.U.getCacheMovie2D();
  private readonly effect = App.U.getCacheMovie2D();
  private strikes = false;

  constructor(
    army: number,
    foe: number,
    private readonly facing: number,
    onStruck: () => void,
  ) {
    super('npc');
    this.touchEnabled = this.touchChildren = false;
    this.dress(this.role, army);
    // Added after the role, so the blow is drawn over the army.
    this.dress(this.effect, foe);
    // Each pass of standing ends, too.
    this.role.setCompleteFunc(() => this.strikes && onStruck(), this);
  }

  private dress(movie: CMovie2D, army: number): void {
    movie.setData(CMovieUnitType.ARMY, army);
    movie.setSpeed(FRAME_PACE);
    this.addChild(movie);
  }

  playAttackMovie(): void {
    // Set before the movie starts, because an attack without pictures can end during the call to
    // playMovie.
    this.strikes = true;
    this.role.playMovie(CMovieActionType.ATTACK, this.facing, false, false);
  }

  playStandMovie(): void {
    this.strikes = false;
    this.role.playMovie(CMovieActionType.STAND, this.facing);
  }

  playHitEffect(): void {
    // The blow comes from the foe, who looks the other way, so it plays with the opposite facing.
    this.effect.playMovie(HIT, this.facing === TOP_RIGHT ? BOTTOM_LEFT : TOP_RIGHT, false);
  }

  onDestroy(): void {
    // Both movies came from the cache in App.U and go back there, so the fighter can't be played
    // after this.
    App.U.pushCacheMovie2D(this.role);
    App.U.pushCacheMovie2D(this.effect);
    this.removeFromParent();
  }
}

export class GMapDuplicateMovie {
  static {
    register('GMapDuplicateMovie', this);
  }

  private fighters: GMapNpcObject[] = [];
  private attacker = 0;
  private isStarting = false;

  /** In the places `npc1` to `npc6` of a view. */
  constructor(view: Component | null = null) {
    // Without a view there are no fighters and no turn is ever started; onDestroy then has nothing
    // to do.
    if (!view) return;
    // Pair 0 fills places 1 and 2, pair 1 places 3 and 4, pair 2 places 5 and 6. Foes thus end up
    // next to each other in `fighters`, which playTurn relies on.
    this.fighters = PAIRS.flatMap(([one, other], pair) => [
      this.place(view, 2 * pair + 1, one, other, TOP_RIGHT),
      this.place(view, 2 * pair + 2, other, one, BOTTOM_LEFT),
    ]);
    this.playTurn();
  }

  private place(view: Component, number: number, army: number, foe: number, facing: number): GMapNpcObject {
    const fighter = new GMapNpcObject(army, foe, facing, () => this.next());
    const spot = view.getChild(`npc${number}`) as Component | null;
    // Where the view lacks the place, the fighter isn't shown but still takes its turn, so the
    // order of the others holds.
    spot?.displayListContainer.addChild(fighter);
    return fighter;
  }

  private playTurn(): void {
    // Flipping the lowest bit gives the other one of the pair: 0 and 1, 2 and 3, 4 and 5.
    const defender = this.attacker ^ 1;
    // While this is set, next() ignores an attack that ends within the loop, which would otherwise
    // start a turn inside this one.
    this.isStarting = true;
    this.fighters.forEach((fighter, place) => {
      if (place === this.attacker) fighter.playAttackMovie();
      else fighter.playStandMovie();
      if (place === defender) fighter.playHitEffect();
    });
    this.isStarting = false;
  }

  /** An army without pictures ends its attack at once: then the fight stands still instead of running for ever. */
  private next(): void {
    if (this.isStarting) return;
    // Wraps around: after fighter 5 comes (5 + 1) % 6 = 0.
    this.attacker = (this.attacker + 1) % this.fighters.length;
    this.playTurn();
  }

  onDestroy(): void {
    // splice(0) empties the list as it hands the fighters over, so a second call doesn't return
    // the same movies to the cache twice.
    for (const fighter of this.fighters.splice(0)) fighter.onDestroy();
  }
}
