// A talk: a line for each tap, and whoever opened it hears of its end, once.
import { CGame } from '#core/hub/CGame';
import { endDoubleTap, now } from '#engine/index';
import type { GuideTalkData } from '#types/guide';
import { UI_GuideTalkPanel } from '#ui/bindings/GuideRes';
import { UIWindow, type WindowArgs } from '#ui/framework/UIWindow';
import { dropFigures, showLine } from './Talk';

export class GuideTalkPanel extends UIWindow<UI_GuideTalkPanel> {
  static {
    this.register(UI_GuideTalkPanel, { layer: 'UIGuide', is: ['background', 'overBattles'] });
  }

  /** Still to be said. */
  private lines: GuideTalkData[] = [];
  private onEnd: (() => void) | null = null;
  /** Engine time at which the next line may come by itself; 0 for never. */
  private goesOnAt = 0;

  /** The lines are taken out of the list as they are shown. */
  override onInit(lines: GuideTalkData[] = [], onEnd: (() => void) | null = null, owner?: object): void {
    this.lines = lines;
    this.onEnd = onEnd?.bind(owner) ?? null;
  }

  protected override regEvent(): void {
    this.view.sprMask.onClick(this.syncDisplay, this);
    this.view.btnJump.onClick(this.skip, this);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.syncDisplay();
  }

  protected override onOpenedAgain(...args: WindowArgs<'GuideTalkPanel'>): void {
    if (args.length === 0) return;
    this.onInit(...args);
    this.syncDisplay();
  }

  private syncDisplay(): void {
    if (!this.view) return;
    endDoubleTap();
    this.visible = true;
    CGame.guild?.hideGuideInfo();
    const line = this.lines.shift();
    if (!line) {
      this.end();
      return;
    }
    showLine(this.view, line);
    if (line.autoPlayDelayTime > 0) this.goesOnAt = now() + line.autoPlayDelayTime;
  }

  private end(): void {
    this.goesOnAt = 0;
    this.visible = false;
    this.onEnd?.();
  }

  /** Lines that go on by themselves do so when their time is over. */
  onCheckTime(): void {
    if (this.goesOnAt > 0 && now() > this.goesOnAt) this.syncDisplay();
  }

  private skip(): void {
    endDoubleTap();
    this.goesOnAt = 0;
    this.visible = false;
  }

  protected override onDestroyChildren(): void {
    dropFigures(this.view);
    this.lines = [];
    this.onEnd = null;
  }
}
