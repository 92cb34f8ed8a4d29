// Asks the player to choose between two answers, and tells whoever asked.
import { UI_GuideChoicePanel } from '#ui/bindings/GuideRes';
import { UIWindow, type WindowArgs } from '#ui/framework/UIWindow';
import { dropFigures } from './Talk';

/** A question with the answers, and what each of them means to whoever asks. */
export interface Choice {
  strTitle: string;
  strLeftKey: string;
  strRightKey: string;
  leftData: unknown;
  rightData: unknown;
}

export class GuideChoicePanel extends UIWindow<UI_GuideChoicePanel> {
  static {
    this.register(UI_GuideChoicePanel, { closedBy: ['btnJump'], layer: 'UIGuide' });
  }

  private choice: Choice | null = null;
  private onChosen: ((data: unknown) => void) | null = null;

  override onInit(choice: Choice | null = null, onChosen?: (data: unknown) => void, owner?: object): void {
    this.choice = choice;
    this.onChosen = onChosen && owner ? onChosen.bind(owner) : null;
  }

  protected override regEvent(): void {
    const { sprMask, btnChoiceLeft, btnChoiceRight } = this.view;
    sprMask.onClick(this.syncDisplay, this);
    btnChoiceLeft.onClick(() => this.choose('leftData'), this);
    btnChoiceRight.onClick(() => this.choose('rightData'), this);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.syncDisplay();
  }

  protected override onOpenedAgain(...args: WindowArgs<'GuideChoicePanel'>): void {
    this.onInit(...args);
    this.syncDisplay();
  }

  private syncDisplay(): void {
    const { view, choice } = this;
    this.visible = true;
    if (!choice) return;
    view.txtInfo.text = choice.strTitle;
    view.btnChoiceLeft.title = choice.strLeftKey;
    view.btnChoiceRight.title = choice.strRightKey;
  }

  private choose(side: 'leftData' | 'rightData'): void {
    if (!this.visible) return;
    this.visible = false;
    if (this.choice) this.onChosen?.(this.choice[side]);
  }

  protected override onDestroyChildren(): void {
    dropFigures(this.view);
    this.onChosen = null;
  }
}
