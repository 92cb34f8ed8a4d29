// A divine beast, or a place for one.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { UI_ComGodBestIcon } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';

/** Pages of `Model`. */
const enum Place {
  Locked = 0,
  Unlocked = 1,
  Insert = 2,
}

/**
 * The setters of state store their value and call draw, which rebuilds the whole icon from the
 * fields, so they can be called in any order. The callbacks and the delete button stand outside
 * this: a redraw leaves them as they are.
 */
export class ComGodBeastIcon extends UIComponent<UI_ComGodBestIcon> {
  static {
    register('ComGodBeastIcon', this);
  }

  private beastId = 0;
  /**
   * Used as the page of `Type` only while no beast's row is found.
   */
  private viewType = 0;
  private isUnlocked = false;
  private selected = false;
  private inserts = false;
  private onTap: (() => unknown) | null = null;
  private onDelete: (() => unknown) | null = null;

  protected override regEvent(): void {
    const { view } = this;
    view.btnDelete.keepClicks = true;
    // Both handlers look up their callback at the tap, so it can be set or exchanged after this
    // has run.
    view.btnDelete.onClick(() => this.onDelete?.(), this);
    view.onClick(() => this.onTap?.(), this);
  }

  protected override onShowDone(): void {
    this.draw();
  }

  setData(beastId: number, isUnlocked: boolean): void {
    this.beastId = Number(beastId);
    this.isUnlocked = isUnlocked;
    this.draw();
  }

  cleanData(isUnlocked: boolean): void {
    // Id 0 stands for no beast. Selection, insert mode and the kind set by setViewType are kept.
    this.setData(0, isUnlocked);
  }

  private draw(): void {
    const { view, beastId } = this;
    // Ids of 0 or less skip the table; without a row the picture and name are emptied below.
    const row = beastId > 0 ? csvMgr.getDataById('GodBeast', beastId) : null;
    view.IsSelected.isOn = this.selected;
    // Insert mode wins over the lock: a place that is locked but takes inserts shows page 2.
    view.Model.selectedIndex = this.inserts ? Place.Insert : this.isUnlocked ? Place.Unlocked : Place.Locked;
    view.Type.selectedIndex = row ? row.Type : this.viewType;
    // The picture's name is built from the row's id, so id 12 gives godBeastIcon_12_png.
    view.imgIcon.url = row ? `godBeastIcon_${row.Id}_png` : '';
    view.txtName.text = row ? LMgr.TC(row.Name) : '';
  }

  getConfigID(): number {
    return this.beastId;
  }

  /** The kind of beasts that an empty place is for. */
  setViewType(type: number): void {
    this.viewType = type;
    this.draw();
  }

  get isSelected(): boolean {
    return this.selected;
  }

  set isSelected(selected: boolean) {
    this.selected = selected;
    this.draw();
  }

  get isInsertModel(): boolean {
    return this.inserts;
  }

  /** A beast can be put here. */
  set isInsertModel(inserts: boolean) {
    this.inserts = inserts;
    this.draw();
  }

  set isShowDeleteButton(shown: boolean) {
    this.view.ShowDelete.isOn = shown;
  }

  /** Called with the given arguments, or with the icon itself where none are given. */
  setClickCallBack<Args extends unknown[]>(
    call: (...args: Args) => unknown,
    owner: object,
    args?: Args,
  ): void {
    // Only missing arguments are replaced by the icon; an empty array counts as given and calls
    // back with none.
    this.onTap = () => call.apply(owner, args ?? ([this] as unknown as Args));
  }

  /** The same with the beast's id. */
  setDeleteCallBack<Args extends unknown[]>(
    call: (...args: Args) => unknown,
    owner: object,
    args?: Args,
  ): void {
    // The id is read when the button is tapped: if the callback is set at beast 5 and setData then
    // brings 8, it receives 8.
    this.onDelete = () => call.apply(owner, args ?? ([this.beastId] as unknown as Args));
  }

  protected override onDestroyChildren(): void {
    // Releases the callbacks, and with them the owners they hold.
    this.onTap = this.onDelete = null;
  }
}
