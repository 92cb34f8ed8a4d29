// News of the world cross the top of the screen, one after the other.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CommonRollContent } from '#data/broadcast/CommonRollContent';
import { Tween } from '#engine/index';
import type { BroadcastEntry } from '#types/broadcast';
import { e } from '#types/events';
import {
  type UI_RollContentCell,
  type UI_RollContentCellBg,
  UI_RollContentWnd,
} from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/** ms for a pixel. */
const PACE = 20;
const NAME = 'RollContentWnd';

/** Whoever closed it, what waits comes next; when all windows close, that's once they are gone. */
function goOnWhenClosed(channel: BroadcastEntry['bcstFlag']): void {
  const onClosed = (name: string): void => {
    if (name !== NAME) return;
    CGame.event.off(e.e21002, onClosed, CommonRollContent);
    CommonRollContent.endRollContent(channel);
  };
  CGame.event.on(e.e21002, onClosed, CommonRollContent);
}

export class RollContentWnd extends UIWindow<UI_RollContentWnd> {
  static {
    this.register(UI_RollContentWnd, { layer: 'UIRollContent', is: ['background', 'passing'] });
  }

  private entry!: BroadcastEntry;

  override onInit(entry: BroadcastEntry): void {
    this.entry = entry;
    const strip = this.own(RollContentCellBg.on(this.view.rollContentCellBg, () => this.hiddenSelf()));
    strip.setContentAndNum(entry.text, entry.rollNum);
  }

  protected override regEvent(): void {
    this.listen(e.e53000, (entry) => {
      this.entry = entry;
    });
  }

  protected override unregEvent(): void {
    goOnWhenClosed(this.entry.bcstFlag);
  }
}

export class RollContentCellBg extends UIComponent<UI_RollContentCellBg> {
  private text!: RollContentCell;

  override onInit(onEnd: () => void): void {
    this.text = this.own(RollContentCell.on(this.view.contentCell, onEnd));
    this.view.closeBtn.onClick(onEnd, this);
  }

  setContentAndNum(text: string, passes: number): void {
    this.text.setContentAndNum(text, passes);
  }
}

export class RollContentCell extends UIComponent<UI_RollContentCell> {
  private onEnd!: () => void;
  /** Passes after the one that is under way. */
  playNum = 0;

  override onInit(onEnd: () => void): void {
    this.onEnd = onEnd;
  }

  setContentAndNum(text: string, passes: number): void {
    this.view.desStr.text = text;
    this.playNum = passes;
    this.pass();
  }

  /** In from the edge where reading begins to end, out at the other. */
  private pass(): void {
    const { desStr, width } = this.view;
    const [outside, gone] = [width, -desStr.width];
    const [from, to] = App.isRTFModel ? [gone, outside] : [outside, gone];
    desStr.x = from;
    Tween.get(desStr, { override: true })
      .to({ x: to }, (width + desStr.width) * PACE)
      .call(() => {
        if (this.playNum-- > 0) this.pass();
        else this.onEnd();
      });
  }

  protected override onDestroyChildren(): void {
    Tween.removeAll(this.view.desStr);
  }
}
