// Music and sounds.
import { LMgr } from '#core/language/LMgr';
import { UI_SoundSetWnd } from '#ui/bindings/SetRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { SoundControls } from './SoundControls';

/** Music and its volume, sounds and theirs, and that it works at once. */
const TEXTS = [50902, 50903, 50904, 50905, 50906] as const;

export class SoundSetWnd extends UIWindow<UI_SoundSetWnd> {
  static {
    this.register(UI_SoundSetWnd, { title: 50901 });
  }

  override onInit(): void {
    const { view } = this;
    const labels = [view.desStr_1, view.desStr_2, view.desStr_3, view.desStr_4, view.desStr_5];
    for (const [place, label] of labels.entries()) label.text = LMgr.TN(TEXTS[place]);
    this.own(new SoundControls(view));
  }
}
