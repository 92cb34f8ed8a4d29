// Root of all pieces of game UI: a unique number and a data slot.
import { stage } from '#engine/index';
import { Owner } from './Owner';

export class UIBase extends Owner(Object) {
  private static nextID = 10000;

  readonly componentID = UIBase.nextID++;
  /** Whatever the owner keeps with this piece. */
  data: unknown = null;

  get stageWidth(): number {
    return stage.stageWidth;
  }

  get stageHeight(): number {
    return stage.stageHeight;
  }

  onInit(..._args: never[]): void {}

  onDestroy(): void {
    this.data = null;
  }
}

/** The arguments that a class's own `onInit` takes. */
export type InitArgs<C> = C extends { onInit(...args: infer A): void } ? A : never;
