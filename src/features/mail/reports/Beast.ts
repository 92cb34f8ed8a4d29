// A monster that moves inside a report.
import { App } from '#core/hub/App';
import type { CMovie2D } from '#core/movie/CMovie2D';
import { csvMgr } from '#core/tables/csvMgr';
import type { Component } from '#kit/index';
import { CMovieUnitType } from '#types/guide';
import { UIBase } from '#ui/framework/UIBase';

const SPEED = 3;

/**
 * Borrows one figure from the shared cache, reuses it for each monster it shows and gives it back
 * when destroyed.
 */
export class Beast extends UIBase {
  private movie: CMovie2D | null = null;

  constructor(private readonly place: Component) {
    super();
  }

  /** Taken from those that nobody needs on first use. */
  private get figure(): CMovie2D {
    if (!this.movie) {
      this.movie = App.U.getCacheMovie2D();
      this.movie.name = 'movie2D';
      this.movie.setSpeed(SPEED);
      this.place.displayListContainer.addChild(this.movie);
    }
    return this.movie;
  }

  show(monsterId: number, direction: number, scale = 1): void {
    // An unknown monster ends here, before a figure is fetched. One that is already shown stays as
    // it is.
    const row = csvMgr.getDataById('WorldMapMonster', monsterId);
    if (!row) return;
    this.figure.setScale(scale);
    this.figure.setData(CMovieUnitType.MONSTER, monsterId);
    this.figure.playMovie(row.Res, direction);
    // The figure may have been used elsewhere before, so its visibility and opacity are set each
    // time.
    this.figure.visible = true;
    this.figure.alpha = 1;
  }

  override onDestroy(): void {
    App.U.pushCacheMovie2D(this.movie);
    // Once given back, the figure may serve somebody else, so no reference is kept.
    this.movie = null;
    super.onDestroy();
  }
}
