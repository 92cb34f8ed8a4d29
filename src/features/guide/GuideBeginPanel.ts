// Welcomes a new ruler. With his first tap the tutorial begins.
import { CGame } from '#core/hub/CGame';
import { ConstUI } from '#types/ConstUI';
import { UI_GuideBeginPanel } from '#ui/bindings/GuideRes';
import { UIWindow } from '#ui/framework/UIWindow';

export class GuideBeginPanel extends UIWindow<UI_GuideBeginPanel> {
  static {
    this.register(UI_GuideBeginPanel, { layer: 'UIGuide', is: ['lasting'] });
  }

  override onInit(): void {
    this.view.imgLoader.url = ConstUI.newGuideTopImage;
  }

  protected override regEvent(): void {
    this.view.sprMask.onClick(this.begin, this);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.view.movStart.play();
  }

  private begin(): void {
    this.hiddenSelf();
    const { guild } = CGame;
    if (!guild?.isNewUser || guild.isGuildBegin) return;
    guild.isGuildBegin = true;
    guild.checkNextStep(true);
  }
}
