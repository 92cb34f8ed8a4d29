// What greets, explains and guides in a war between servers.
import { CGame } from '#core/hub/CGame';
import { e } from '#types/events';
import { UI_CSScuffleHelpPanel, UI_CSScuffleLoginPanel } from '#ui/bindings/CrossServiceRes';
import { UI_WorldPlayerCitySelectedPanel } from '#ui/bindings/SceneRes';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Holds three small windows around a war between servers: a greeting, a picture that explains it,
 * and a hint while a city is being chosen. They keep no state and mostly set captions and
 * pictures. Only the hint has a handler of its own.
 */
const NAME = 21651;
const ABOUT = 21652;
const TO_WAR = 21653;
const CHOOSE_CITY = 21857;
const CANCEL = 23223;

/**
 * The button and the mask do the same: they close the greeting, and nothing is sent by either.
 */
export class CSScuffleLoginPanel extends UIWindow<UI_CSScuffleLoginPanel> {
  static {
    this.register(UI_CSScuffleLoginPanel, { closedBy: ['btnOK', 'bgMask'] });
  }

  override onInit(): void {
    const { view } = this;
    view.imgLoader.url = 'loginScuffle_png';
    this.captions({ txtName: NAME, txtDesc: ABOUT, btnOK: TO_WAR });
  }
}

/**
 * Has no button, so a tap on the mask is what closes it.
 */
export class CSScuffleHelpPanel extends UIWindow<UI_CSScuffleHelpPanel> {
  static {
    this.register(UI_CSScuffleHelpPanel, { closedBy: ['bgMask'] });
  }

  override onInit(): void {
    this.view.imgLoader.url = 'helpScuffle_png';
  }
}

/** Lies at the edge while the player chooses a city on the map. */
export class WorldPlayerCitySelectedPanel extends UIWindow<UI_WorldPlayerCitySelectedPanel> {
  static {
    this.register(UI_WorldPlayerCitySelectedPanel, { is: ['background'] });
  }

  override onInit(): void {
    this.captions({ txtTip: CHOOSE_CITY, btnCancel: CANCEL });
  }

  protected override regEvent(): void {
    // Only reports the cancelling as e100105. The panel does not hide itself here, so ending the
    // choice is left to whoever listens.
    this.view.btnCancel.onClick(() => CGame.dispatchEvent(e.e100105), this);
  }
}
