// What stands on a map, as its picture or as its animation.
import { App } from '#core/hub/App';
import { CArrow } from '#core/movie/CArrow';
import type { CMovie2D } from '#core/movie/CMovie2D';
import { register } from '#core/registry';
import { MapObjType } from '#protocol/index';
import { CMovieActionType } from '#types/guide';
import type { UI_ComAnimotionAndImgCell } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';

const SPEED = 3;

/**
 * setData decides how a thing is shown and hands over to setData_2 for a movie or setData_3 for a
 * picture. Each of these switches animationState, so the last call decides which of the two is
 * seen.
 */
export class ComAnimotionAndImgCell extends UIComponent<UI_ComAnimotionAndImgCell> {
  static {
    register('ComAnimotionAndImgCell', this);
  }

  /**
   * Held from onInit until onDestroyChildren and null outside that span, which is why setData_2
   * reaches it with `?.`.
   */
  private movie: CMovie2D | null = null;

  override onInit(): void {
    this.movie = App.U.getCacheMovie2D();
    this.movie.name = 'movie2D';
    this.movie.setSpeed(SPEED);
    this.view.comSpace.displayListContainer.addChild(this.movie);
  }

  /** `iconOnly`: a picture also of what moves. Bare ground has no id: it looks as it does at tile x, y. */
  setData(
    type: MapObjType,
    id: number,
    level = 0,
    scale = 1,
    iconOnly = false,
    castle = 0,
    x = 0,
    y = 0,
  ): void {
    if (type === MapObjType.MapTile && id === 0) {
      // Ground has no row to look up by id, so its picture comes from the tile's position; without
      // a map the url is empty.
      this.setData_3(App.M?.getGroundPicture(x, y) ?? '', scale);
      return;
    }
    const look = App.M?.getCfgTypeAnimationOrIconData(type, id, level, iconOnly, castle);
    // Without a look the cell returns early and keeps what it showed before.
    if (!look) return;
    const { animationType, animationId, actType } = look.animationData;
    if (look.loadIconState) this.setData_3(look.loadIconStr, scale);
    else if (animationId === -1) this.view.animationState.isOn = true;
    else this.setData_2(animationType, animationId, actType, CArrow.BOTTOM_RIGHT, scale);
  }

  setData_2(
    kind: string,
    id: number,
    action: string = CMovieActionType.STAND,
    direction: number = CArrow.BOTTOM_RIGHT,
    scale = 1,
  ): void {
    this.view.animationState.isOn = true;
    this.movie?.setScale(scale);
    this.movie?.setData(kind, id);
    this.movie?.playMovie(action, direction);
  }

  setData_3(url: string, scale = 1): void {
    const { animationState, loadIcon } = this.view;
    animationState.isOn = false;
    loadIcon.setScale(scale, scale);
    loadIcon.url = url;
  }

  setBg(url = 'Army_icon_bg_png'): void {
    this.view.comSpace.bgLoader.url = url;
  }

  setAlpha(alpha: number): void {
    this.view.alpha = alpha;
  }

  protected override onDestroyChildren(): void {
    App.U.pushCacheMovie2D(this.movie);
    // Dropping the reference keeps a late setData_2 from driving a movie that has already been
    // handed back.
    this.movie = null;
  }
}
