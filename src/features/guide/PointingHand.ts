// The hand that shows where to tap or slide, with a ring of light around the place.
import { App } from '#core/hub/App';
import { Armature } from '#core/movie/Armature';
import { LoadAsync } from '#core/resources/LoadAsync';
import { type Texture, Tween } from '#engine/index';
import { ARMDef } from '#types/ARMDef';
import type { UI_GuideWnd } from '#ui/bindings/GuideRes';

const LIGHT = 'guide_light';
const TAPS = 'shouzhi';
const SLIDES = 'shouzhi1';
/** Pixels of a slider from its thumb, and ms for all of it. */
const SLIDE = { from: -235, way: 470, ms: 2000 };

export class PointingHand {
  private readonly movie: Armature;
  /**
   * Borrowed from a shared cache of bitmaps, so onDestroy hands it back.
   */
  private readonly ring = App.U.getCacheBitmapData();
  private isSliding = false;

  constructor(private readonly view: UI_GuideWnd) {
    const { comHand, comLight } = view;
    this.movie = Armature.create(comHand.displayListContainer, ARMDef.SHOUZHI, '', 0, 0);
    // The ring stays without a picture until the texture arrives, and for good if none comes. The
    // reference taken here is given up in onDestroy.
    LoadAsync.it().load<Texture>(LIGHT, (texture) => texture && this.showRing(texture), this, true);
    // Hand and ring lie over the place they show, so touches must pass through to what is beneath.
    comHand.touchable = comLight.touchable = false;
    comLight.displayListContainer.addChild(this.ring);
  }

  private showRing(texture: Texture): void {
    App.U.setBitmapTexture(this.ring, texture);
    // Puts the middle of the picture at the container's origin: a texture 120 wide gets x = -60,
    // so point() can set the bare coordinates.
    this.ring.x = -texture.width / 2;
    this.ring.y = -texture.height / 2;
  }

  point(x: number, y: number, angle: number, hasLight: boolean): void {
    const { comHand, comLight } = this.view;
    // A slide still running would go on overwriting the position set next.
    this.rest();
    comHand.setXY(x, y);
    comHand.rotation = angle;
    comLight.setXY(x, y);
    comLight.visible = hasLight;
    this.play(TAPS);
  }

  /** From one end to the other, again and again. */
  slide(x: number, y: number): void {
    const { comHand, comLight } = this.view;
    // A slide under way keeps its first place, whatever x and y are passed; point() or hide() must
    // end it before another can start.
    if (this.isSliding) return;
    this.isSliding = true;
    comLight.visible = false;
    comHand.rotation = 0;
    const from = x + SLIDE.from;
    // The first move has no duration, so each round jumps back to the start. With x = 300 the hand
    // runs from 65 to 535.
    Tween.get(comHand, { override: true, loop: true })
      .to({ x: from, y })
      .to({ x: from + SLIDE.way, y }, SLIDE.ms);
    this.play(SLIDES);
  }

  private play(action: string): void {
    this.view.ShowHand.isOn = true;
    this.movie.visible = true;
    this.movie.setAction(action, 0);
  }

  private rest(): void {
    if (this.isSliding) Tween.removeAll(this.view.comHand);
    this.isSliding = false;
  }

  /** Hidden it costs nothing. */
  hide(): void {
    if (!this.view.ShowHand.isOn) return;
    this.rest();
    this.view.ShowHand.isOn = false;
    this.movie.stopAction();
  }

  onDestroy(): void {
    this.rest();
    this.movie.destroy();
    LoadAsync.it().delResReference(LIGHT);
    App.U.pushCacheBitmap(this.ring);
  }
}
