// A weapon of an army with its level, and the time until the smiths are done with the next one.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import type { CollegeRow } from '#data/city/tables';
import { ARMDef } from '#types/ARMDef';
import { e } from '#types/events';
import type { UI_ComArmyCollegeIcon } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { openResearch } from './CollegeListCell';
import { researchRow } from './step';

const LEVEL = 10112;

export class CCollegeArmyIcon extends UIComponent<UI_ComArmyCollegeIcon> {
  static {
    register('CCollegeArmyIcon', this);
  }

  private type = 0;
  private ends = 0;
  private glow: Armature | null = null;

  protected override regEvent(): void {
    this.view.onClick(() => openResearch(App.C.getConfigByType(this.type), 'CollegeArmyUpgradeWnd'), this);
    this.listen(e.e99999, this.showTime);
  }

  /** The player's own of this kind. */
  setType(type: number): void {
    this.type = type;
  }

  getType(): number {
    return this.type;
  }

  /** This level, whatever the player has reached. */
  setData(id: number | string): void {
    this.type = 0;
    this.draw(researchRow(id));
  }

  private draw(row: CollegeRow | null): void {
    if (!row) return;
    const { view } = this;
    view.txtName.text = LMgr.TC(row.Name);
    view.txtLevel.text = LMgr.Targs(LEVEL, row.Level);
    view.imgIcon.url = row.Icon;
  }

  /** `mayCall`: a red point says that it can go on. */
  syncInfo(mayCall = false): void {
    const row = App.C.getConfigByType(this.type);
    if (!row) return;
    this.draw(row);
    this.ends = App.C.getData(this.type)?.Time ?? 0;
    this.view.IsWork.isOn = this.ends > 0;
    const canGoOn = App.C.checkIsUnLocked(Number(row.NextId), false) && App.C.checkCanUpgrade(Number(row.Id));
    this.view.ShowRedDot.isOn = mayCall && canGoOn;
    this.showTime();
  }

  private showTime(): void {
    const left = this.ends > 0 ? CGame.time.getLastSec(this.ends) : 0;
    if (this.ends > 0) this.view.txtTime.text = CGame.time.formatSec(left);
    if (left > 0 === (this.glow !== null)) return;
    if (left > 0) {
      const { displayListContainer, width, height } = this.view;
      const name = ARMDef.COLLEGE_RUN;
      this.glow = Armature.create(displayListContainer, name, name, width / 2, height / 2 - 23, 0);
    } else this.endGlow();
  }

  private endGlow(): void {
    this.glow?.destroy();
    this.glow = null;
  }

  protected override onDestroyChildren(): void {
    this.endGlow();
    this.view.imgIcon.url = '';
  }
}
