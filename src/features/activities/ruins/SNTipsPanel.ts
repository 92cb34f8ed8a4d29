// Begins the alliance's trial at the ruins, if the player may.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CANCEL, NOTICE, OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { RuinsActivityMgr } from '#data/activities/RuinsActivityMgr';
import { tell } from '#data/tell';
import type { Time } from '#protocol/index';
import { e } from '#types/events';
import { UI_SNTipPanel } from '#ui/bindings/ActivityRes';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Asks for confirmation before the alliance's trial begins, and shows how long the activity still
 * runs. `onInit` takes the end time once, `showTime` rewrites the text at each `e99999`, and
 * `begin` checks the state at the moment of the tap. A player without officer's rights reads
 * another text, and his OK merely closes the window.
 */
const BEGIN = 20886;
const OFFICERS_ONLY = 20885;
const BEGUN = 20887;
const TOO_LATE = 20888;

export class SNTipsPanel extends UIWindow<UI_SNTipPanel> {
  static {
    this.register(UI_SNTipPanel, { name: 'SNTipsPanel', closedBy: ['btnCancel'] });
  }

  /** 0 if nothing can be begun. */
  private end: Time = 0;

  override onInit(): void {
    const trial = App.P.getRuinsData();
    this.frame.setTitle(LMgr.TN(NOTICE));
    this.frame.hideCloseBtn(true);
    this.captions({ btnCancel: CANCEL, btnYes: OK, btnYes_2: OK });
    this.view.BtnModel.isOn = App.F.IsUnionManageUser();
    // With 0, `showTime` leaves the label empty, and `begin` finds the end already past and tells
    // an officer it is too late.
    this.end = trial.IsActivityRun() ? trial.getActivityEndTime() : 0;
    this.showTime();
  }

  protected override regEvent(): void {
    const { btnYes, btnYes_2 } = this.view;
    this.listen(e.e99999, this.showTime);
    for (const button of [btnYes, btnYes_2]) button.onClick(this.begin, this);
  }

  private showTime(): void {
    const text = App.F.IsUnionManageUser() ? BEGIN : OFFICERS_ONLY;
    const left = CGame.time.formatSec(CGame.time.getLastSec(this.end));
    this.view.label.text = this.end > 0 ? LMgr.Targs(text, left) : '';
  }

  private begin(): void {
    const mayBegin = App.F.IsUnionManageUser();
    // A trial that has begun is reported as such even when the time is over too, because this test
    // comes first. Either refusal leaves the window open.
    if (mayBegin && App.P.getRuinsData().IsGangStart()) tell(BEGUN);
    else if (mayBegin && this.end <= CGame.time.serverTime) tell(TOO_LATE);
    else {
      // The rights are read at the tap, not when the window opened. Without them nothing is sent.
      if (mayBegin) RuinsActivityMgr.it().sendRusinsStart();
      this.hiddenSelf();
    }
  }
}
