// A language that can be chosen.
import { register } from '#core/registry';
import { Handler } from '#core/runtime/Handler';
import type { UI_ComLanguageCell } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';

export class ComLanguageCell extends UIComponent<UI_ComLanguageCell> {
  static {
    register('ComLanguageCell', this);
  }

  private onChosen: Handler | null = null;

  setCB<Args extends unknown[]>(call: (...args: Args) => void, owner: object, ...args: Args): void {
    this.onChosen = new Handler(owner, call, args);
  }

  upData(name: string, isChosen: boolean, isCurrent: boolean): void {
    this.view.nameStr.text = name;
    this.view.isChoose.selectedIndex = isChosen ? 1 : 0;
    this.view.IsCurrent.selectedIndex = isCurrent ? 1 : 0;
  }

  protected override regEvent(): void {
    this.view.onClick(this.onClick, this);
  }

  private onClick(): void {
    this.onChosen?.run();
  }

  protected override onDestroyChildren(): void {
    this.onChosen = null;
  }
}

export class LoginLanguageCell extends ComLanguageCell {
  static {
    register('LoginLanguageCell', this);
  }
}
