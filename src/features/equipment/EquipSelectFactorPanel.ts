// Chooses which moulds are listed: by colour and by army.
import { CGame } from '#core/hub/CGame';
import { e } from '#types/events';
import { UI_EquipSelectFactorPanel } from '#ui/bindings/EquipRes';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lets the player switch filters by quality and by army on and off. The choice lives in the
 * selected state of the buttons until OK is pressed; then it's sent as two lists of booleans in
 * one event and the window hides. Clearing changes the buttons alone, so it has no effect outside
 * until OK follows.
 */
export class EquipSelectFactorPanel extends UIWindow<UI_EquipSelectFactorPanel> {
  static {
    this.register(UI_EquipSelectFactorPanel, { title: 21509 });
  }

  override onInit(_: boolean, qualities: readonly boolean[] = [], armies: readonly boolean[] = []): void {
    this.captions({
      btnQuality1: 21513,
      btnQuality2: 21514,
      btnQuality3: 21515,
      btnQuality4: 21516,
      btnArmyType1: 21517,
      btnArmyType2: 21518,
      btnArmyType3: 21519,
      btnClear: 21520,
      btnOK: 21521,
      txtTitle1: 21522,
      txtTitle2: 21523,
    });
    // Entry i belongs to button i. Buttons beyond the end of a short or absent list start
    // unselected.
    for (const [i, button] of this.qualities.entries()) button.selected = qualities[i] ?? false;
    for (const [i, button] of this.armies.entries()) button.selected = armies[i] ?? false;
  }

  protected override regEvent(): void {
    this.view.btnClear.onClick(() => {
      for (const button of [...this.qualities, ...this.armies]) button.selected = false;
    }, this);
    this.view.btnOK.onClick(this.confirm, this);
  }

  /**
   * This order gives the booleans their meaning, both when they come in through onInit and when
   * confirm sends them out.
   */
  private get qualities() {
    const { btnQuality1, btnQuality2, btnQuality3, btnQuality4 } = this.view;
    return [btnQuality1, btnQuality2, btnQuality3, btnQuality4];
  }

  private get armies() {
    const { btnArmyType1, btnArmyType2, btnArmyType3 } = this.view;
    return [btnArmyType1, btnArmyType2, btnArmyType3];
  }

  private confirm(): void {
    const chosen = (buttons: readonly { selected: boolean }[]) => buttons.map(({ selected }) => selected);
    // The lists have a fixed length, four qualities and three armies, with false for what isn't
    // chosen. With nothing selected they still go out, full of false.
    CGame.dispatchEvent(e.e37009, chosen(this.qualities), chosen(this.armies));
    this.hiddenSelf();
  }
}
