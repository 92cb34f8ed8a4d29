// A card of the oracle: face down, face up, or grey once it has been turned.
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { ARMDef } from '#types/ARMDef';
import type { UI_DivinationCardCell } from '#ui/bindings/ActivityRes';
import { Tappable } from '#ui/common/controls/Tappable';

export const enum CardSide {
  Back = 0,
  Face = 1,
  /** Face up, and done with. */
  Turned = 2,
}

/** Pages of `bgState`. */
const [BACK, FACE, TURNING] = [0, 1, 2];
/** Actions of the light: over a card that was turned, and over the one that was looked for. */
const [COMMON, FOUND] = ['1', '2'];

export class DivinationCardCell extends Tappable<UI_DivinationCardCell> {
  static {
    register('DivinationCardCell', this);
  }

  private light: Armature | null = null;

  show(face: string, side: CardSide): void {
    const { view } = this;
    view.playTween.stop();
    this.dim();
    view.loadIcon_2.url = face;
    view.loadIcon_2.grayed = side === CardSide.Turned;
    view.bgState.selectedIndex = side === CardSide.Back ? BACK : FACE;
    for (const picture of [view.loadIcon, view.loadIcon_2]) picture.setScale(1, 1);
  }

  /** Turns it over, and lets it shine; `done` when the light has gone. */
  turn(face: string, isFound: boolean, done: () => void): void {
    const { playTween, loadIcon_2, bgState } = this.view;
    loadIcon_2.url = face;
    loadIcon_2.grayed = false;
    playTween.setHook('playOver', () => this.shine(isFound, done), this);
    bgState.selectedIndex = TURNING;
    playTween.play();
  }

  private shine(isFound: boolean, done: () => void): void {
    const { displayListContainer, width, height } = this.view;
    const action = isFound ? FOUND : COMMON;
    this.dim();
    this.light = Armature.create(displayListContainer, ARMDef.ORACLE_CARD, action, width / 2, height / 2, 1);
    this.light.setCompleteCallBack(done, this);
  }

  private dim(): void {
    this.light?.destroy();
    this.light = null;
  }

  protected override onDestroyChildren(): void {
    super.onDestroyChildren();
    this.dim();
  }
}
