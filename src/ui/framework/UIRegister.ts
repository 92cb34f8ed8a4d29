// Makes scenes and view classes known, once per page. Windows register themselves where they are defined.
import { register } from '#core/registry';
import { CityScene } from '#core/scenes/CityScene';
import { LoginScene } from '#core/scenes/LoginScene';
import { SceneManager } from '#core/scenes/SceneManager';
import { SceneConsts } from '#types/screens';

export class UIRegister {
  static {
    register('UIRegister', this);
  }

  private static readonly instance = new UIRegister();

  static it(): UIRegister {
    return UIRegister.instance;
  }

  register(): void {
    SceneManager.it().register(SceneConsts.Login, new LoginScene());
    SceneManager.it().register(SceneConsts.City, new CityScene());
  }
}
