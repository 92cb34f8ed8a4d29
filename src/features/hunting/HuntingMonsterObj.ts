// An animal of the hunt: runs to the right until it's hit often enough.
import { App } from '#core/hub/App';
import { CArrow } from '#core/movie/CArrow';
import type { CMovie2D } from '#core/movie/CMovie2D';
import { csvMgr } from '#core/tables/csvMgr';
import { Tween } from '#engine/index';
import type { KitObject } from '#kit/index';
import { CMovieActionType, CMovieUnitType } from '#types/guide';
import type { UI_HuntingMonster } from '#ui/bindings/UnionRes';
import { UIComponent } from '#ui/framework/UIComponent';
import type { Hit } from './hunt';

/**
 * Carries one animal through its life: `setData` sets it up for a kind, `moveToNext` walks it on,
 * and `hitTest` takes hit points until it dies. The window reuses these objects, so `setData` has
 * to reset whatever an earlier life has changed. A dead animal hides itself after its last movie,
 * which tells the window to take it back.
 */
const HIT_POINTS = 2;
const PACE = 3;
/** ms for which the rows of the table give the way. */
const STEP = 1000 / 30;
const FLASH = 50;

export class HuntingMonsterObj extends UIComponent<UI_HuntingMonster> {
  /**
   * Borrowed from a cache and given back in `onDestroyChildren`.
   */
  private readonly movie: CMovie2D = App.U.getCacheMovie2D();
  private speed = 0;
  private hitPoints = HIT_POINTS;
  private dead = false;
  private canMove = true;
  private score = 0;
  private arrows = 0;

  override onInit(): void {
    this.movie.setSpeed(PACE);
    this.view.comMovie.displayObject.addChild(this.movie);
  }

  setData(kind: number): void {
    const row = csvMgr.getDataById('UnionHuntingMonster', kind);
    this.hitPoints = HIT_POINTS;
    this.dead = false;
    this.canMove = true;
    this.speed = row?.MoveSpeed ?? 0;
    this.score = row?.Score ?? 0;
    this.arrows = row?.Arrows ?? 0;
    // The last digit of the kind chooses the page: a kind 1003 would show page 3.
    this.view.MonsterType.selectedIndex = kind % 10;
    this.isVisible = true;
    this.movie.alpha = 1;
    // A reused animal may still have the callback of its death, which would hide it in the middle
    // of its new life.
    this.movie.clearCompleteFunc();
    this.movie.setData(CMovieUnitType.ANIMAL, kind);
    this.movie.playMovie(CMovieActionType.RUN, CArrow.RIGHT);
  }

  get IsDead(): boolean {
    return this.dead;
  }

  get IsFlayUnit(): boolean {
    return this.arrows > 0;
  }

  /** As far as it gets in so many ms, on fast and slow machines alike. */
  moveToNext(passed: number): void {
    // With a speed of 5, a frame of 100 ms moves it 5 * 100 / 33.3 = 15 pixels.
    if (!this.dead && this.canMove) this.view.x += (this.speed * passed) / STEP;
  }

  /** Where an arrow lands in the window: null beside it. */
  hitTest(stageX: number, stageY: number): Hit | null {
    // A dying animal is still on the screen but can't be hit or counted twice.
    if (this.dead) return null;
    const isHead = isInside(this.view.comHead, stageX, stageY);
    if (!isHead && !isInside(this.view.comBody, stageX, stageY)) return null;
    // With 2 hit points, one arrow in the head kills and the body takes two. The head is tested
    // first, so it wins where both boxes overlap.
    this.hitPoints -= isHead ? 2 : 1;
    if (this.hitPoints <= 0) this.die();
    else this.flash();
    return { isHead, isDead: this.dead, score: this.score, arrows: this.arrows };
  }

  private die(): void {
    this.dead = true;
    this.movie.setCompleteFunc(() => (this.isVisible = false), this);
    this.movie.playMovie(CMovieActionType.DIE, CArrow.RIGHT, false, false);
  }

  private flash(): void {
    this.canMove = false;
    const tween = Tween.get(this.movie, { override: true });
    for (const alpha of [0.3, 1, 0.3, 1]) tween.to({ alpha }, FLASH);
    // It stands still for the four fades, 200 ms in all, and then walks on.
    tween.call(() => (this.canMove = true));
  }

  stopMovie(): void {
    this.canMove = false;
    this.movie.stop();
  }

  protected override onDestroyChildren(): void {
    // Before the movie goes back to the cache, or the tween would go on changing it for its next
    // user.
    Tween.removeAll(this.movie);
    App.U.pushCacheMovie2D(this.movie);
  }
}

function isInside(box: KitObject, stageX: number, stageY: number): boolean {
  const { x, y } = box.globalToLocal(stageX, stageY);
  return x > 0 && y > 0 && x < box.width && y < box.height;
}
