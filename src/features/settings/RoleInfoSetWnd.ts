// Ways to sound, display and account. Nothing opens it: the main screen's list of more has the same ways.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { changeAccount } from '#hud/moreEntries';
import { type UI_RoleInfoSetCell, UI_RoleInfoSetWnd } from '#ui/bindings/RoleInfoRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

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
    this.register(UI_RoleInfoSetWnd, { title: 50154, closedBy: ['bgMask'] });
  }

  override onInit(): void {
    const { numList } = this.view;
    this.rowsOf(numList, RoleInfoSetCell, (cell, way: Way, place) => cell.setData(way, place))(WAYS);
  }
}
