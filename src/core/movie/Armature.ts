// Shows a skeletal animation by name: its files are loaded, shared with others of the name, and go with the last one.
import {
  Container,
  resources,
  type SheetFile,
  type SkeletonDisplay,
  type SkeletonFile,
  skeletons,
  type Texture,
  Tween,
} from '#engine/index';
import { register } from '../registry';
import { LoadAsync } from '../resources/LoadAsync';
import { attempt } from '../runtime/attempt';
import { Handler } from '../runtime/Handler';
import { ObjectPool } from '../runtime/ObjectPool';

type Callback = ((...args: never[]) => unknown) | null;

/** Skeleton, description of the atlas, and its picture. */
export const filesOf = (name: string) => [`${name}_ske_json`, `${name}_tex_json`, `${name}_tex_png`] as const;

/** As often as the animation's file says. */
const OWN_TIMES = -1;

export class Armature extends Container {
  static {
    register('Armature', this);
  }

  /** Taken from the pool and not given back yet. */
  private isInUse = false;
  private armatureName = '';
  private display: SkeletonDisplay | null = null;
  private action = '';
  private times = OWN_TIMES;
  private speed = 1;
  private onBegin: Handler | null = null;
  private onComplete: Handler | null = null;
  /** Counts what was loaded, so that a load that ends late isn't taken for the next user's. */
  private starts = 0;

  /** 0 times is without end. With `endsOffStage` it destroys itself when it leaves the stage. */
  static create(
    parent: Container,
    name: string,
    action: string,
    x: number,
    y: number,
    times = OWN_TIMES,
    speed = 1,
    endsOffStage = false,
    onBegin: Callback = null,
    beginOwner: object | null = null,
    onComplete: Callback = null,
    completeOwner: object | null = null,
  ): Armature {
    const armature = ObjectPool.it().pop(Armature);
    parent.addChild(armature);
    armature.init(action, times, endsOffStage);
    armature.setPlaySpeed(speed);
    if (onBegin && beginOwner) armature.setBeginCallBack(onBegin, beginOwner);
    if (onComplete && completeOwner) armature.setCompleteCallBack(onComplete, completeOwner);
    armature.x = x;
    armature.y = y;
    armature.setArmatureName(name);
    return armature;
  }

  init(action: string, times: number, endsOffStage: boolean): void {
    this.touchEnabled = this.touchChildren = false;
    this.isInUse = this.visible = true;
    this.scaleX = this.scaleY = this.alpha = this.speed = 1;
    this.rotation = 0;
    this.data = null;
    this.action = action;
    this.times = times;
    this.clearBeginCallBack();
    this.clearCompleteCallBack();
    if (endsOffStage) this.on('removedFromStage', this.destroy, this);
  }

  /** Loads the files; the animation plays at once when they are there. */
  setArmatureName(name: string): void {
    if (!name) return;
    this.dropSkeleton();
    this.armatureName = name;
    const files = filesOf(name);
    for (const file of files) LoadAsync.it().addResReference(file);
    const start = this.starts;
    const onLoaded = (): void => {
      if (start === this.starts) this.createArmature();
    };
    LoadAsync.it().loadList(files, onLoaded, this);
  }

  getArmatureName(): string {
    return this.armatureName;
  }

  private createArmature(): void {
    const start = this.starts;
    this.onBegin?.run();
    if (start !== this.starts) return;
    this.display = build(this.armatureName);
    if (!this.display) {
      // Over at once: someone may wait for its end.
      this.playComplete();
      return;
    }
    this.addChild(this.display);
    this.display.onEnd(this.playComplete, this);
    this.play();
  }

  private play(): void {
    const { display, action, times, speed } = this;
    if (!display || !action) return;
    display.timeScale = speed;
    display.play(action, times);
  }

  private playComplete(): void {
    this.onComplete?.run();
  }

  /** The current action goes on; another one plays from its start. */
  setAction(action: string, times: number): void {
    this.times = times;
    if (action === this.action) return;
    this.action = action;
    this.play();
  }

  /** Of the next action. */
  setPlaySpeed(speed: number): void {
    this.speed = speed;
  }

  stopAction(): void {
    this.action = '';
    this.display?.stop();
  }

  setScale(scale: number): void {
    this.scaleX = this.scaleY = scale;
  }

  /** When the files are there, just before the animation is built. */
  setBeginCallBack(fn: Callback, owner: object | null, ...args: unknown[]): void {
    this.onBegin = new Handler(owner, fn, args);
  }

  clearBeginCallBack(): void {
    this.onBegin = null;
  }

  /** After the last of the times. */
  setCompleteCallBack(fn: Callback, owner: object | null, ...args: unknown[]): void {
    this.onComplete = new Handler(owner, fn, args);
  }

  clearCompleteCallBack(): void {
    this.onComplete = null;
  }

  /** Stays alive when it leaves the stage. */
  removeEvt(): void {
    this.off('removedFromStage', this.destroy, this);
  }

  /** Back to the pool. */
  destroy(): void {
    if (!this.isInUse) return;
    this.isInUse = false;
    this.stopAction();
    this.removeEvt();
    this.removeFromParent();
    this.clearBeginCallBack();
    this.clearCompleteCallBack();
    Tween.removeAll(this);
    this.dropSkeleton();
    ObjectPool.it().push(this);
  }

  /** The skeleton itself goes with the last one that shows it. */
  private dropSkeleton(): void {
    const { armatureName: name, display } = this;
    this.starts++;
    this.armatureName = '';
    this.display = null;
    display?.reset();
    display?.removeFromParent();
    if (!name) return;
    const files = filesOf(name);
    if ((LoadAsync.it().getResReference(files[0]) ?? 0) <= 1) skeletons.remove(name);
    for (const file of files) LoadAsync.it().delResReference(file);
  }
}

/** Null when a file is missing or damaged. */
function build(name: string): SkeletonDisplay | null {
  const files = filesOf(name);
  let display: SkeletonDisplay | null = null;
  const isWell = attempt(() => {
    display = read(name, files);
  });
  // The next one asks for them anew.
  if (!isWell) for (const file of files) resources.release(file);
  return display;
}

function read(name: string, files: ReturnType<typeof filesOf>): SkeletonDisplay | null {
  if (!skeletons.has(name)) {
    const skeleton = resources.get<SkeletonFile>(files[0]);
    const atlas = resources.get<SheetFile>(files[1]);
    const picture = resources.get<Texture>(files[2]);
    if (!skeleton || !atlas || !picture) return null;
    skeletons.add(name, skeleton, atlas, picture);
  }
  return skeletons.build(name);
}
