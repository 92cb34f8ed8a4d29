// What somebody on the map says, in a bubble that fades by itself.
import { register } from '#core/registry';
import { createView } from '#kit/index';
import { UI_UnitTalkObject } from '#ui/bindings/SceneRes';
import { UIComponent } from '#ui/framework/UIComponent';

export class WorldUnitTalkObject extends UIComponent<UI_UnitTalkObject> {
  static {
    register('WorldUnitTalkObject', this);
  }

  /** Null until the package is there. */
  static make(): WorldUnitTalkObject | null {
    const view = createView(UI_UnitTalkObject);
    return view && WorldUnitTalkObject.on(view);
  }

  setInfo(text: string): void {
    this.view.talkInfo.txtInfo.text = text;
  }

  playMovie(isLong = false): void {
    const { ShowInfo, movLong, movShort } = this.view;
    ShowInfo.selectedIndex = 1;
    (isLong ? movLong : movShort).play(() => this.clean());
  }

  clean(): void {
    const { ShowInfo, movLong, movShort } = this.view;
    movLong.stop();
    movShort.stop();
    ShowInfo.selectedIndex = 0;
  }

  get isTalking(): boolean {
    return this.view.movShort.playing || this.view.movLong.playing;
  }

  /** Its tip stands there. */
  standAt(x: number, y: number): void {
    this.view.setXY(x - this.view.width / 2, y - this.view.height);
  }
}
