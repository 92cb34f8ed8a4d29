// Registers the scenes and changes from one to the other behind the clouds.
import { Tween } from '#engine/index';
import type { SceneConsts } from '#types/screens';
import { service } from '../hub/services';
import { attempt } from '../runtime/attempt';
import { Handler } from '../runtime/Handler';
import type { BaseScene } from './BaseScene';
import { LayerDefine } from './LayerDefine';
import { MaskLoading } from './MaskLoading';

/** ms before and after the old scene leaves. */
const BEFORE = 300;
const AFTER = 100;

export class SceneManager {
  private static readonly instance = new SceneManager();
  private readonly scenes = new Map<SceneConsts, BaseScene>();
  private current: SceneConsts | 0 = 0;
  /** The city scene has been entered. */
  isLoginGame = false;
  /** The scene that ran is put up anew: the player has come back after his line broke. */
  private renewing = false;

  static it(): SceneManager {
    return SceneManager.instance;
  }

  register(id: SceneConsts, scene: BaseScene): void {
    this.scenes.set(id, scene);
  }

  getCurScene(): BaseScene | null {
    return this.current ? (this.scenes.get(this.current) ?? null) : null;
  }

  getCurSceneConst(): SceneConsts | 0 {
    return this.current;
  }

  get isRenewing(): boolean {
    return this.renewing;
  }

  /** By the clouds, from the change of scenes on until they have parted. */
  get isCovered(): boolean {
    return MaskLoading.it().parent !== null;
  }

  runScene(id: SceneConsts, autoHide = false, masked = true, again = true): void {
    if (!this.scenes.has(id)) {
      console.warn('场景', id, '不存在');
      return;
    }
    if (!again && id === this.current) {
      console.warn('新打开的场景', id, '已经存在');
      return;
    }
    const old = this.getCurScene();
    if (old && masked) this.showMaskPanel(new Handler(this, this.delayLoadScene, [id]), autoHide);
    else {
      this.leaveScene(id);
      this.loadScene(id);
    }
  }

  private delayLoadScene(id: SceneConsts): void {
    Tween.get(this, { override: true })
      .wait(BEFORE)
      .call(() => this.leaveScene(id))
      .wait(AFTER)
      .call(() => this.loadScene(id));
  }

  /** A feature that fails to clear up, or to begin, mustn't keep the player behind the clouds. */
  private leaveScene(next: SceneConsts): void {
    this.renewing = next === this.current;
    attempt(() => this.getCurScene()?.onExit());
  }

  private loadScene(id: SceneConsts): void {
    this.current = id;
    if (!attempt(() => this.scenes.get(id)?.onEnter())) this.hideMaskPanel();
    this.renewing = false;
    this.syncMaskDepth();
  }

  showMaskPanel(onCovered: Handler | null = null, autoHide = false, refresh = false): void {
    MaskLoading.it().show(onCovered, autoHide, refresh);
    this.syncMaskDepth();
  }

  /** The new scene is drawn. */
  hideMaskPanel(): void {
    MaskLoading.it().playHiddenMovie();
    service('LoginMgr')?.setSubPackageLoading(true);
  }

  /** Keeps the mask above everything. */
  syncMaskDepth(): void {
    LayerDefine.it().TopMain.addChild(MaskLoading.it());
  }
}
