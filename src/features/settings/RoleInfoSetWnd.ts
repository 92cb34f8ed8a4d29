// Ways to sound, display and account. Nothing opens it: the main screen's list of more has the same ways.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { changeAccount } from '#hud/moreEntries';
import { type UI_RoleInfoSetCell, UI_RoleInfoSetWnd } from '#ui/bindings/RoleInfoRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    RoleInfoSetWnd: RoleInfoSetWnd;
  }
}

const TITLE = 50154;

interface Way {
  name: TextKey;
  open(): void;
}

const WAYS: readonly Way[] = [
  { name: 51618, open: () => CGame.ui.showPanel('SoundSetWnd') },
  { name: 20976, open: () => CGame.ui.showPanel('DisplaySetWnd') },
  { name: 51619, open: changeAccount },
];

class RoleInfoSetCell extends UIComponent<UI_RoleInfoSetCell> {
  private open: () => void = () => {};

  protected override regEvent(): void {
    this.view.onClick(() => this.open(), this);
  }

  setData({ name, open }: Way, place: number): void {
    this.open = open;
    this.view.btnType.selectedIndex = place;
    this.view.iconLabel.text = LMgr.TN(name);
  }
}

export class RoleInfoSetWnd extends UIWindow<UI_RoleInfoSetWnd> {
  static {
    register('RoleInfoSetWnd', this);
  }

  constructor() {
    super(UI_RoleInfoSetWnd);
  }

  override onInit(): void {
    const { titleBg, numList } = this.view;
    this.own(CommonWindow.on(titleBg, LMgr.TN(TITLE), this));
    this.rowsOf(numList, RoleInfoSetCell, (cell, way: Way, place) => cell.setData(way, place))(WAYS);
  }

  protected override regEvent(): void {
    this.view.bgMask.onClick(this.hiddenSelf, this);
  }
}
