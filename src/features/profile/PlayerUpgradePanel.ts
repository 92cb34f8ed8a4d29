// Celebrates a new level of the player: what he was, what he is, and the talents that it brings.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { SoundControl } from '#core/sound/SoundControl';
import { csvMgr } from '#core/tables/csvMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { UI_PlayerUpgradeLevPanel } from '#ui/bindings/PlayerUpLvRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';

const POINTS = 20964;
const EFFECT = 'shengji';
const FANFARE = 5;

/**
 * The value is read as a running total up to the level, and a level missing from the table counts
 * as 0.
 */
const pointsAt = (level: number): number => csvMgr.getDataById('Identity', level)?.PlayerCollegePoint ?? 0;

export class PlayerUpgradePanel extends UIWindow<UI_PlayerUpgradeLevPanel> {
  static {
    this.register(UI_PlayerUpgradeLevPanel, {
      name: 'PlayerUpgradePanel',
      layer: 'UITips',
      is: ['celebration'],
    });
  }

  private before = 0;
  private effect: Armature | null = null;

  override onInit(before: number, level: number): void {
    const { view } = this;
    this.own(ComPlayerHeadIcon.on(view.playerIcon)).setIcon(App.P.getHeadUrl());
    this.captions({ txtDescTip: 23367 });
    // Has to be set before show, which reads it for the old level and for the points.
    this.before = before;
    this.show(level);
    SoundControl.playSoundE(FANFARE);
    this.effect = Armature.create(view.effLoader.displayObject, EFFECT, EFFECT, 0, 0, 1);
    view.playAc.play();
  }

  /** Another level has come meanwhile. */
  protected override onOpenedAgain(_before: number, level: number): void {
    // The new starting level is ignored and the first one kept. Opened for 5 to 6 and then again
    // for 6 to 7, the window reads 5 to 7 and counts the points of both steps.
    this.show(level);
  }

  private show(level: number): void {
    const { txtPrevLev, txtNewLev, txtPoint } = this.view;
    txtPrevLev.text = this.before;
    txtNewLev.text = level;
    // With 12 points at level 5 and 18 at level 7 the text tells of 6. When nothing is gained the
    // line stays empty.
    const points = pointsAt(level) - pointsAt(this.before);
    txtPoint.text = points > 0 ? LMgr.Targs(POINTS, points) : '';
  }

  protected override regEvent(): void {
    this.view.onClick(this.hiddenSelf, this);
  }

  /** A window of rewards tells of new features itself when it closes. */
  protected override onDestroyChildren(): void {
    // The effect was made by hand and not through own, so it is destroyed here; it may still be
    // null.
    this.effect?.destroy();
    this.effect = null;
    const features = FunOpen.it();
    // Returning here leaves the state untouched, so the window of rewards can still act on it.
    // Past this line it is reset first, and then the new features are asked for.
    if (!features.getPlayerLvChangeState() || CGame.ui.getPanel('CommonGetRewardPanel')) return;
    features.setPlayerLvState(false);
    features.requireFunOpenAc();
  }
}
