// A team of smiths: what it works on and for how long, or how to hire it.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { e } from '#types/events';
import type { UI_ArmyCollegeUpgradeCell } from '#ui/bindings/CollegeRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { CCollegeArmyIcon } from './CCollegeArmyIcon';
import { hasLifeCard, offerLifeCard } from './lifeCard';
import { researchRow } from './step';

const IDLE = 54658;
const HIRE = 21452;
const HURRY = 'research.hurry';

/** Pages of `Model`. */
const enum Team {
  Idle = 0,
  Locked = 1,
  AtWork = 2,
}

export class ArmyCollegeUpgraceCell extends UIComponent<UI_ArmyCollegeUpgradeCell> {
  static {
    register('ArmyCollegeUpgraceCell', this);
  }

  private icon!: CCollegeArmyIcon;
  private index: 1 | 2 = 1;
  /**
   * 0 while the team has no work. The click on `btnFast` and the ticking bar both read it, so
   * `setData` has to run before either can mean anything.
   */
  private researchId = 0;

  /** The second team comes with the life card. */
  override onInit(index: 1 | 2): void {
    this.index = index;
    this.icon = this.own(CCollegeArmyIcon.on(this.view.iconWork));
    this.captions({ desStr: IDLE, btnBuyTeam: HIRE, btnFast: HURRY });
  }

  protected override regEvent(): void {
    this.view.btnBuyTeam.onClick(offerLifeCard, this);
    // Reads `researchId` at the click and not here, so a cell that has been given other work since
    // then sends the current id. `CollegeArmyUpgradeWnd` listens for this event and shows that
    // research.
    this.view.btnFast.onClick(() => CGame.dispatchEvent(e.e25003, this.researchId), this);
  }

  /** 0: it has nothing to do. */
  setData(researchId: number): void {
    this.researchId = researchId;
    const { view } = this;
    const row = researchRow(researchId);
    const isLocked = this.index === 2 && !hasLifeCard();
    // Work goes before the lock: a second team that has a row is shown at work even without the
    // card.
    view.Model.selectedIndex = row ? Team.AtWork : isLocked ? Team.Locked : Team.Idle;
    view.btnBuyTeam.visible = isLocked && !ChannelMgr.it().hidesPayment();
    if (!row) return;
    this.icon.setData(row.Id);
    view.iconWork.txtName.text = '';
    view.txtName.text = LMgr.TC(row.Name);
    view.txtDesc.text = App.U.getCollegeDescInfo(row);
    this.syncInfo();
  }

  /** Each second. */
  syncInfo(): void {
    const ends = App.C.getCurrentArmyCollegeByID(this.researchId)?.Time;
    // Without an entry, or with a time of 0, the bar stays as it was.
    if (ends) showProgress(this.view.barCurrent, this.researchId, CGame.time.getLastSec(ends));
  }
}

/** How far a research is, and the time that is left. */
export function showProgress(
  bar: UI_ArmyCollegeUpgradeCell['barCurrent'],
  researchId: number,
  left: number,
): void {
  const all = researchRow(researchId)?.LvTime ?? 0;
  bar.max = all;
  // With a research of 600 seconds and 150 left, the bar stands at 450 of 600. If more than the
  // whole time were left, say 700, the result of -100 is held at 0.
  bar.value = Math.max(0, all - left);
  bar.titleStr.text = CGame.time.formatSec(left);
}
