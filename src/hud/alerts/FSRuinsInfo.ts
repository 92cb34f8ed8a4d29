// The defence of the ruins: how far the alliance has come, and the armies that come next.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { EmperorData } from '#data/emperor/EmperorData';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import type { UI_FSRuinsInfo, UI_FSRuinsInfoCell } from '#ui/bindings/HudRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { aimText, goTo, placeText, showWay, targetOf, waveOf } from './describeThreat';
import { HelpCall } from './HelpCall';

/**
 * Shows how far the defence of the ruins has come, the armies on their way and the time to the
 * next wave. FSRuinsInfo fetches the armies in syncInfo and gives each to a row, which keeps its
 * march for its buttons and its time bar. FSAttackListWnd calls syncInfo when it shows this page,
 * and e10023 and e36003 lead there as well. The event e99999 moves only the times, in the rows and
 * in the panel.
 */
const VIEW = 52712;
const HELP = 54208;
const ARMY = 20893;
const IGNORE = 54843;
const BATTLES = 54846;
const REPORTS = 54847;
const ASK = 54614;
const STEP = 20882;
const NEXT_WAVE = 20883;
const JOIN_FIRST = 54166;
const RULES = 10007;

class FSRuinsInfoCell extends UIComponent<UI_FSRuinsInfoCell> {
  static {
    register('FSRuinsInfoCell', this);
  }

  private march: WorldMarchData | null = null;

  override onInit(): void {
    const { monsterIcon } = this.view;
    // Set once here and not in setData, because the head is the same for every army.
    this.own(ComPlayerHeadIcon.on(monsterIcon)).setIcon(App.U.getPlayerHeadUrl(''));
    this.captions({ btnView: VIEW, btnHelp: HELP });
  }

  protected override regEvent(): void {
    const { btnPos, btnView, btnHelp } = this.view;
    btnPos.onClick(() => this.march && goTo(targetOf(this.march)), this);
    btnView.onClick(() => this.march && CGame.ui.showPanel('FSAttackInfoPanel', this.march.objID), this);
    btnHelp.onClick(this.defend, this);
    this.listen(e.e99999, this.showTime);
  }

  setData(march: WorldMarchData): void {
    const { view } = this;
    const target = targetOf(march);
    this.march = march;
    // Page 0 is for a march against the player himself, page 1 for one against somebody else.
    view.Type.selectedIndex = march.endUserId === App.P.getUserId() ? 0 : 1;
    // The number shown is the wave that the table holds for the march, not the userLevel it is
    // looked up by.
    view.txtMonsterName.text = LMgr.Targs(ARMY, waveOf(march));
    view.txtTargetPos.text = aimText(march, target);
    view.btnPos.title = placeText(target);
    this.showTime();
  }

  private showTime(): void {
    if (this.march) showWay(this.view.barTime, this.march);
  }

  private defend(): void {
    // The tests run in this order and stop at the first that fails: if checkArmyFree answers true,
    // isFightState isn't asked and no window opens.
    if (!this.march || CMapData.it().checkArmyFree() || !EmperorData.it().isFightState(true)) return;
    CGame.ui.showPanel('FightNewPlanWnd', ConstFightOpenType.TYPE_31_RuinsHelp, this.march);
  }
}

export class FSRuinsInfo extends UIComponent<UI_FSRuinsInfo> {
  static {
    register('FSRuinsInfo', this);
  }

  private armies: readonly WorldMarchData[] = [];
  private showArmies!: ShowRows<WorldMarchData>;
  /**
   * Kept as long as this component, because the time of the last call lives in it. A new one for
   * each tap would forget the minute of waiting.
   */
  private readonly help = new HelpCall();

  override onInit(): void {
    const { view } = this;
    view.adLoader.url = 'SN_Banana_png';
    this.captions({ btnCancel: IGNORE, btnList: BATTLES, btnHistory: REPORTS, btnHelp: ASK });
    this.showArmies = this.rowsOf(view.lstInfo, FSRuinsInfoCell);
  }

  protected override regEvent(): void {
    const { btnRule, btnList, btnHistory, btnHelp, btnCancel } = this.view;
    btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES), this);
    btnList.onClick(() => {
      // The list of battles needs an alliance; a player without one gets a message in its place.
      if (App.P.getGangId() > 0) CGame.ui.showPanel('UnionNewFightListWnd');
      else tell(JOIN_FIRST);
    }, this);
    btnHistory.onClick(() => {
      if (FunOpen.it().IsFunOpen(FunOpenType.TYPE_1023, true)) CGame.ui.showPanel('MailMainWnd');
    }, this);
    btnHelp.onClick(() => this.help.send(), this);
    // Uses the armies of the last syncInfo, the same ones that decided whether the button is
    // visible.
    btnCancel.onClick(() => CMapData.it().setFSMarchCancel(this.armies.map(({ objID }) => objID)), this);
    this.listen(e.e10023, this.syncInfo);
    this.listen(e.e36003, this.syncInfo);
    this.listen(e.e99999, this.showTime);
  }

  syncInfo(): void {
    // Stored first, since the rows, the cancel button and its tap all work from this list.
    this.armies = CMapData.it().getFSRuinsProbeList();
    this.showArmies(this.armies);
    this.view.btnCancel.visible = this.armies.some(({ isShowTip }) => isShowTip);
    this.view.txtStep.text = LMgr.Targs(STEP, App.P.getRuinsData().getGangCurrentStep());
    this.showTime();
  }

  private showTime(): void {
    const next = App.P.getRuinsData().getNextStepTime();
    const left = CGame.time.getLastSec(next);
    // Without a next step, when `next` is 0 or less, the line is emptied, so no countdown of an
    // earlier wave stays behind.
    this.view.txtLastTime.text = next > 0 ? LMgr.Targs(NEXT_WAVE, CGame.time.formatSec(left, true)) : '';
  }
}
