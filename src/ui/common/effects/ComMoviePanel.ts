// Plays one animation over the screen, then goes on with what comes after it.
import { Armature } from '#core/movie/Armature';
import { UI_ComMoviePanel } from '#ui/bindings/CommonRes';
import { UIWindow } from '#ui/framework/UIWindow';

export class ComMoviePanel extends UIWindow<UI_ComMoviePanel> {
  static {
    this.register(UI_ComMoviePanel, { layer: 'UITips' });
  }

  private m_effArmature: Armature | null = null;

  override onInit(name: string, action: string, onEnd: (() => void) | null = null): void {
    const end = (): void => {
      onEnd?.();
      this.hiddenSelf();
    };
    const space = this.view.comSpace.displayListContainer;
    this.m_effArmature = Armature.create(space, name, action, 0, 0, 1, 1, false, null, null, end, this);
  }

  protected override onDestroyChildren(): void {
    this.m_effArmature?.destroy();
    this.m_effArmature = null;
  }
}
