// The stage, its size and its scale mode.
import { type ScaleMode, type Stage, stage } from '#engine/index';

export class StageUtils {
  private static readonly instance = new StageUtils();

  static it(): StageUtils {
    return StageUtils.instance;
  }

  getStage(): Stage {
    return stage;
  }

  /**
   * Read from the stage on every call, so a caller that keeps the number holds an old size once
   * the stage is resized.
   */
  getWidth(): number {
    return stage.stageWidth;
  }

  getHeight(): number {
    return stage.stageHeight;
  }

  setScaleMode(mode: ScaleMode): void {
    stage.scaleMode = mode;
  }
}
