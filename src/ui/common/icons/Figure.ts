// A unit of the maps that moves at the middle of a place in a window.
import { App } from '#core/hub/App';
import { CArrow } from '#core/movie/CArrow';
import type { CMovie2D } from '#core/movie/CMovie2D';
import type { Component } from '#kit/index';
import type { CMovieActionType, CMovieUnitType } from '#types/guide';

const FRAME_PACE = 3;

export class Figure {
  private readonly movie: CMovie2D = App.U.getCacheMovie2D();

  constructor(
    place: Component,
    private readonly facing: number = CArrow.BOTTOM,
  ) {
    this.movie.name = 'movie2D';
    this.movie.setSpeed(FRAME_PACE);
    place.displayObject.addChild(this.movie);
  }

  /** `action`: of beasts, the row of their look. */
  play(kind: CMovieUnitType, id: number, action: CMovieActionType | number, scale: number): void {
    this.movie.scaleX = this.movie.scaleY = scale;
    this.movie.setData(kind, id);
    this.movie.playMovie(action, this.facing);
  }

  onDestroy(): void {
    App.U.pushCacheMovie2D(this.movie);
  }
}
