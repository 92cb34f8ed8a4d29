// Rewards in rows: one that can be claimed with a button, and single ones that glow while they wait.
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import type { AwardStatu, ItemPair } from '#protocol/index';
import type { UI_ComAwardGetCell, UI_KMAwardCell_2 } from '#ui/bindings/CommonRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Serves as both names that `Armature.create` takes.
 */
const GLOW = 'jnguangxiao';
const GLOW_SCALE = 0.9;
/**
 * The one value of `state` at which `ComKMAwardCell` glows.
 */
const READY = 1;

export class ComAwardGetCell extends Tappable<UI_ComAwardGetCell> {
  static {
    register('ComAwardGetCell', this);
  }

  private showAwards!: ShowRows<Readonly<ItemPair>>;

  override onInit(): void {
    this.view.list.setVirtual();
    // The list is virtual and so reuses its icons for other awards as it scrolls. `drawAward`
    // therefore has to set everything that an icon shows.
    this.showAwards = this.rowsOf(this.view.list, CItemIcon, this.drawAward);
  }

  /** Only the button calls back. */
  protected override regEvent(): void {
    // Takes the place of the inherited `regEvent` without calling it, so the inherited `tapped` is
    // bound to `getBtn` here.
    this.view.getBtn.onClick(this.tapped, this);
  }

  /**
   * `grayed` is set on each call: leaving it out gives the button its normal look again after an
   * earlier call greyed it.
   */
  upData({
    awardData,
    grayed = false,
  }: {
    awardData: readonly Readonly<ItemPair>[];
    grayed?: boolean;
  }): void {
    this.showAwards(awardData);
    this.view.getBtn.grayed = grayed;
  }

  private drawAward(icon: CItemIcon, [item, amount]: Readonly<ItemPair>): void {
    icon.isShowNum = true;
    icon.setConfigData(Number(item), Number(amount));
  }

  setBtnName(text: string): void {
    this.view.getBtn.title = text;
  }

  setBtnColor(page: number): void {
    this.view.getBtn.ButtonColor.selectedIndex = page;
  }

  setBtnVisible(shown: boolean): void {
    this.view.getBtn.visible = shown;
  }

  setTitleStr(text: string): void {
    this.view.titleDes.text = text;
  }

  /**
   * The state's number is used directly as the page, so the pages of `State` must follow the
   * values of `AwardStatu`.
   */
  setState(state: AwardStatu): void {
    this.view.State.selectedIndex = state;
  }

  setJinDu(text: string): void {
    this.view.jinduStr.text = text;
  }
}

export class KMAwardCell_2 extends UIComponent<UI_KMAwardCell_2> {
  static {
    register('KMAwardCell_2', this);
  }

  /**
   * Protected because `ComKMAwardCell` changes the size of its number.
   */
  protected icon!: CItemIcon;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemIconCell));
    this.icon.isShowNum = true;
  }

  /** `state`: page of `getState`. */
  upData(item: number, amount: number, state: number): void {
    this.icon.setConfigData(item, amount);
    this.view.getState.selectedIndex = state;
  }
}

/** Glows while its reward can be claimed. */
export class ComKMAwardCell extends KMAwardCell_2 {
  static {
    register('ComKMAwardCell', this);
  }

  private glow: Armature | null = null;

  /**
   * Brings the glow in line with the state. Repeated calls with state 1 keep the glow that's
   * already there, so two never lie on top of each other; any other state removes it.
   */
  override upData(item: number, amount: number, state: number): void {
    super.upData(item, amount, state);
    if (state !== READY) this.dropGlow();
    else if (!this.glow) {
      const { width, height, displayListContainer } = this.view;
      // Placed in the middle of the cell, with 2 taken off the height's half: a cell of 100 by 100
      // gets it at 50, 48. The size is read only when the glow is created, so a later change of
      // size doesn't move it.
      this.glow = Armature.create(displayListContainer, GLOW, GLOW, width / 2, height / 2 - 2);
      this.glow.setScale(GLOW_SCALE);
    }
  }

  setFontSize(size: number): void {
    this.icon.fontSizeNumber = size;
  }

  /**
   * Can be called when there's no glow. Setting the field to null matters, as `upData` creates a
   * new glow only when it finds none.
   */
  private dropGlow(): void {
    this.glow?.destroy();
    this.glow = null;
  }

  /**
   * The glow isn't handed to `own` as the icon is, so it has to be destroyed here.
   */
  protected override onDestroyChildren(): void {
    this.dropGlow();
  }
}
