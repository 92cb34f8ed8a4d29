// A weapon of an army with its level, and the time until the smiths are done with the next one.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import type { Loader } from '#kit/index';
import { ARMDef } from '#types/ARMDef';
import { e } from '#types/events';
import type { UI_ComArmyCollegeIcon } from '#ui/bindings/CommonRes';
import { openResearch } from './CollegeListCell';
import { ResearchIcon } from './ResearchIcon';

export class CCollegeArmyIcon extends ResearchIcon<UI_ComArmyCollegeIcon> {
  static {
    register('CCollegeArmyIcon', this);
  }

  /**
   * When the running work is done, 0 if there is none. `syncInfo` sets it and `showTime` reads it
   * at every tick.
   */
  private ends = 0;
  private glow: Armature | null = null;

  protected override regEvent(): void {
    this.view.onClick(() => openResearch(this.reached(), 'CollegeArmyUpgradeWnd'), this);
    this.listen(e.e99999, this.showTime);
  }

  protected get picture(): Loader {
    return this.view.imgIcon;
  }

  /** `mayCall`: a red point says that it can go on. */
  syncInfo(mayCall = false): void {
    const row = this.reached();
    if (!row) return;
    this.draw(row);
    this.ends = App.C.getData(this.type)?.Time ?? 0;
    this.view.IsWork.isOn = this.ends > 0;
    const canGoOn = App.C.checkIsUnLocked(row.NextId, false) && App.C.checkCanUpgrade(row.Id);
    // The point needs the caller's leave as well: `CollegeArmyGroup` gives it only while no team
    // is at work.
    this.view.ShowRedDot.isOn = mayCall && canGoOn;
    // Without this call the time and the glow would wait for the next tick.
    this.showTime();
  }

  private showTime(): void {
    const left = this.ends > 0 ? CGame.time.getLastSec(this.ends) : 0;
    if (this.ends > 0) this.view.txtTime.text = CGame.time.formatSec(left);
    // Goes on only when the glow doesn't match the time. With 40 seconds left and no glow, true
    // differs from false and one is made; a second later both are true and it returns, so
    // armatures don't pile up on the icon.
    if (left > 0 === (this.glow !== null)) return;
    if (left > 0) {
      const { displayListContainer, width, height } = this.view;
      const name = ARMDef.COLLEGE_RUN;
      this.glow = Armature.create(displayListContainer, name, name, width / 2, height / 2 - 23, 0);
    } else this.endGlow();
  }

  private endGlow(): void {
    this.glow?.destroy();
    // Back to null, so that `showTime` can make a new glow later and a second call here does
    // nothing.
    this.glow = null;
  }

  protected override onDestroyChildren(): void {
    super.onDestroyChildren();
    this.endGlow();
  }
}
