// Which divine beast goes along: those of one kind, with what the chosen one gives.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { OK } from '#core/language/commonTexts';
import type { CMovie2D } from '#core/movie/CMovie2D';
import { register } from '#core/registry';
import type { GodBeastAttribData } from '#data/records/GodBeastAttribData';
import type { GodBeastObj } from '#protocol/index';
import { GodBeastMovieType } from '#types/cdef/world';
import { e } from '#types/events';
import { CMovieUnitType } from '#types/guide';
import { type UI_GodBeastSelectCell, UI_GodBeastSelectPanel } from '#ui/bindings/CommonRes';
import { ComGodBeastIcon } from '#ui/common/icons/ComGodBeastIcon';
import { CommonGodBeastAttribLine } from '#ui/common/rows/GodBeastAttribLine';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lists the beasts of one kind and keeps one chosen by its `CId`. The opening choice and each tap
 * go through `choose`, which redraws the list for the highlight and then the name picture, the
 * attribute rows and the moving figure. OK dispatches e29005 with the chosen id and its level,
 * then closes. The figure is borrowed from a cache and must be given back when the window goes.
 */
const GIVES = 54690;
const BEAST = 54691;
const SPEED = 3;
const SCALE = 0.4;

export class CommonGodBeastSelectCell extends UIComponent<UI_GodBeastSelectCell> {
  static {
    register('CommonGodBeastSelectCell', this);
  }

  private icon!: ComGodBeastIcon;
  private beast: GodBeastObj | null = null;

  override onInit(): void {
    this.icon = this.own(ComGodBeastIcon.on(this.view.iconGodBeast));
  }

  setData(beast: GodBeastObj): void {
    this.beast = beast;
    this.icon.setData(beast.CId, true);
    this.view.IsView.isOn = App.P.getGodBeastData().viewId === beast.CId;
  }

  /**
   * Gives 0 before the first `setData` and after the cell is torn down.
   */
  getConfigID(): number {
    return this.beast?.CId ?? 0;
  }

  getConfigLV(): number {
    return this.beast?.Lv ?? 0;
  }

  set isSelected(selected: boolean) {
    this.icon.isSelected = selected;
  }

  protected override onDestroyChildren(): void {
    this.beast = null;
  }
}

export class GodBeastSelectPanel extends UIWindow<UI_GodBeastSelectPanel> {
  static {
    this.register(UI_GodBeastSelectPanel, { title: 21001 });
  }

  /**
   * Row order matters: a tap's row index is looked up in this same list.
   */
  private beasts: readonly GodBeastObj[] = [];
  private showBeasts!: ShowRows<GodBeastObj>;
  private chosen = 0;
  private showSkills!: ShowRows<GodBeastAttribData>;
  private figure: CMovie2D | null = null;

  /** `kind` 0: all; `chosen` 0: none yet. */
  override onInit(kind: number, chosen = 0): void {
    const { comSpace, lstAttrib, lstGodBeast } = this.view;
    this.captions({ desStr: GIVES, txtName: BEAST, btnOK: OK });
    this.figure = App.U.getCacheMovie2D();
    this.figure.setSpeed(SPEED);
    this.figure.setScale(SCALE);
    // The figure isn't part of the layout, so it takes its position from the placeholder
    // `comSpace`.
    this.figure.x = comSpace.x;
    this.figure.y = comSpace.y;
    this.view.displayListContainer.addChild(this.figure);
    this.showSkills = this.rowsOf(lstAttrib, CommonGodBeastAttribLine);
    this.showBeasts = this.rowsOf(lstGodBeast, CommonGodBeastSelectCell, this.drawBeast);
    this.beasts = App.P.getGodBeastData().getGodBeastList(kind);
    // Both row functions, the figure and the list must exist by now, since `choose` uses them.
    // With `chosen` 0 and a first beast of id 3, 3 is taken; an empty list gives 0.
    this.choose(chosen || (this.beasts[0]?.CId ?? 0));
  }

  protected override regEvent(): void {
    this.view.lstGodBeast.onRowClick((_, index) => this.choose(this.beasts[index]?.CId ?? 0), this);
    this.view.btnOK.onClick(this.confirm, this);
  }

  private drawBeast(cell: CommonGodBeastSelectCell, beast: GodBeastObj): void {
    cell.setData(beast);
    cell.isSelected = beast.CId === this.chosen;
  }

  private choose(beast: number): void {
    const { imgName } = this.view;
    this.chosen = beast;
    // Redraws the rows after `chosen` has changed, because `drawBeast` compares against it; this
    // also clears the old highlight.
    this.showBeasts(this.beasts);
    // Without a beast, the list is drawn but name, attributes and figure stay as they are.
    if (beast <= 0) return;
    imgName.url = `godBeastName_${beast}_png`;
    this.showSkills(App.P.getGodBeastData().getGodBeastAttrib(beast));
    this.figure?.setData(CMovieUnitType.GOD_BEAST, beast);
    this.figure?.playMovie(`${beast}`, GodBeastMovieType.Type_UI);
  }

  private confirm(): void {
    // The id passed at opening need not be in the list; its level is then sent as 0. With nothing
    // chosen, both values are 0.
    const level = this.beasts.find(({ CId }) => CId === this.chosen)?.Lv ?? 0;
    CGame.dispatchEvent(e.e29005, this.chosen, level);
    this.hiddenSelf();
  }

  protected override onDestroyChildren(): void {
    App.U.pushCacheMovie2D(this.figure);
    // Once the figure is back in the cache, this window must not touch it; the optional calls in
    // `choose` then do nothing.
    this.figure = null;
  }
}
