// Chooses an alliance's flag: one of eight emblems on one of seven grounds.

import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { SURE } from '#core/language/commonTexts';
import { CommonUtils } from '#core/runtime/CommonUtils';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import {
  UI_ChooseIconUnionWnd,
  type UI_UnionIconColorCell,
  type UI_UnionIconTopCell,
} from '#ui/bindings/UnionRes';
import { ComUnionIcon } from '#ui/common/icons/ComUnionIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Keeps one pair of numbers, emblem and ground, and draws the preview and both lists from it.
 * Opening, row clicks and the random button all go through `choose`, which sets the pair and
 * redraws everything. Nothing is sent to the server here: `confirm` hands the pair to whoever
 * listens for `e.e33019` and closes the window.
 */
const EMBLEMS = 8;
const GROUNDS = 7;

/**
 * Counts from 1, so `counted(3)` gives [1, 2, 3]; these numbers are what the picture paths and
 * `setIcon` take.
 */
const counted = (most: number): number[] => Array.from({ length: most }, (_, i) => i + 1);

export class ChooseIconUnionWnd extends UIWindow<UI_ChooseIconUnionWnd> {
  static {
    this.register(UI_ChooseIconUnionWnd, { title: 50107 });
  }

  private preview!: ComUnionIcon;
  private symbol = 1;
  private ground = 1;
  private showEmblems!: ShowRows<number>;
  private showGrounds!: ShowRows<number>;

  override onInit(): void {
    const { view } = this;
    this.preview = this.own(ComUnionIcon.on(view.iconView));
    this.captions({ txtInfo_1: 23136, txtInfo_2: 23137, txtInfo_3: 23138, randomBtn: 23134, sureBtn: SURE });
    // The row function looks at `this.symbol` when a cell is drawn, not now, so the mark follows
    // later choices.
    this.showEmblems = this.rowsOf(view.lstIcon, FlagPart, (cell, one: number) =>
      cell.show(ConstUI.getUnionTopImage(one), one === this.symbol),
    );
    this.showGrounds = this.rowsOf(view.lstColor, FlagPart, (cell, one: number) =>
      cell.show(ConstUI.getUnionBgImage(one), one === this.ground),
    );
    const own = App.F.getGangDataBase();
    // A stored 0 is raised to 1, because the lists begin at 1 and no row would be marked
    // otherwise.
    if (own) this.choose(Math.max(1, own.Flag), Math.max(1, own.Color));
    else this.chooseAny();
  }

  protected override regEvent(): void {
    const { lstIcon, lstColor, randomBtn, sureBtn } = this.view;
    // Rows count from 0 and emblems from 1, so the row with index 2 stands for emblem 3. The
    // ground stays as it was.
    lstIcon.onRowClick((_, index) => this.choose(index + 1, this.ground), this);
    lstColor.onRowClick((_, index) => this.choose(this.symbol, index + 1), this);
    randomBtn.onClick(this.chooseAny, this);
    sureBtn.onClick(this.confirm, this);
  }

  /**
   * The fields must be set before the lists are shown, as the cells compare themselves with them.
   * The lists hold the same numbers each time and are shown again just to move the mark.
   */
  private choose(symbol: number, ground: number): void {
    this.symbol = symbol;
    this.ground = ground;
    this.preview.setIcon(symbol, ground);
    this.showEmblems(counted(EMBLEMS));
    this.showGrounds(counted(GROUNDS));
  }

  private chooseAny(): void {
    const any = (most: number): number => CommonUtils.it().getRandomNum(1, most);
    this.choose(any(EMBLEMS), any(GROUNDS));
  }

  private confirm(): void {
    CGame.dispatchEvent(e.e33019, this.symbol, this.ground);
    this.hiddenSelf();
  }
}

/**
 * Serves both lists, whose cells share a picture loader and a controller for the mark.
 */
class FlagPart extends UIComponent<UI_UnionIconTopCell | UI_UnionIconColorCell> {
  show(picture: string, isChosen: boolean): void {
    this.view.imgLoader.url = picture;
    this.view.IsSelected.isOn = isChosen;
  }
}
