// One of the dragon's young: a tap leads to it as long as it lives.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { MonsterStatus } from '#protocol/index';
import type { UI_WorldBossMonsterCell } from '#ui/bindings/SceneRes';
import { Figure } from '#ui/common/icons/Figure';
import { UIComponent } from '#ui/framework/UIComponent';
import { distanceTo, showBeast, showLife } from './dragon';

/**
 * Draws one of the dragon's young as a list row. All that depends on the beast is set anew each
 * time, so a row can pass from one beast to another.
 */
const YOUNG = 23226;
const HEIGHT = 84;
const FADED = 0.45;

export class WorldBossMonsterCell extends UIComponent<UI_WorldBossMonsterCell> {
  static {
    register('WorldBossMonsterCell', this);
  }

  private figure!: Figure;

  override onInit(): void {
    // Made once and owned by the cell; setData plays the next beast on the same figure.
    this.figure = this.own(new Figure(this.view.comSpace));
    this.view.txtInfo_1.text = LMgr.TN(YOUNG);
  }

  setData(beast: MonsterStatus): void {
    const { view } = this;
    const isDead = beast.CurHp <= 0;
    view.IsDead.isOn = isDead;
    // Full opacity is set explicitly, or a row that last showed a dead beast would stay faded for
    // a living one.
    view.comSpace.alpha = isDead ? FADED : 1;
    view.txtDistance.text = distanceTo(beast);
    showLife(view.hpBar, beast);
    showBeast(this.figure, beast.BossId, HEIGHT);
  }
}
