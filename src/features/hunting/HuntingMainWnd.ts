// The way into the alliance's hunt.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { e } from '#types/events';
import { UI_HuntingMainWnd } from '#ui/bindings/UnionRes';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows how many hunts are left today and the player's points, and opens the windows for choosing
 * a hero, the rules, the ranking and the exchange. All numbers come from the stores through
 * `refresh`, which runs at the start, on three events and whenever the window is on top again.
 */
const LEFT = 21006;
const RULE = 10016;

export class HuntingMainWnd extends UIWindow<UI_HuntingMainWnd> {
  static {
    this.register(UI_HuntingMainWnd, { title: 21005, coversMap: true, is: ['membersOnly'] });
  }

  override onInit(): void {
    const { view } = this;
    view.loadBg.url = 'hunting_bg0_png';
    view.imgAD.url = 'hunting_bg2_png';
    this.captions({
      txtInfo1: 23118,
      txtInfo2: 23119,
      btnLogin: 23117,
      btnRank: 'hunting.rank',
      btnAward: 21013,
    });
    this.refresh();
  }

  protected override regEvent(): void {
    const { btnLogin, btnRule, btnRank, btnAward } = this.view;
    // Each day begins anew, for the player and in the alliance.
    for (const changed of [e.e33002, e.e10019, e.e33016] as const) this.listen(changed, this.refresh);
    btnLogin.onClick(() => CGame.ui.showPanel('HuntingSelectHeroWnd'), this);
    btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULE), this);
    btnRank.onClick(() => CGame.ui.showPanel('HuntingRankWnd'), this);
    btnAward.onClick(() => CGame.ui.showPanel('HuntingExchangePanel'), this);
  }

  protected override onTopAgain(): void {
    // Numbers may have changed while another window lay above this one.
    this.refresh();
  }

  private refresh(): void {
    const { view } = this;
    const most = Global.it().getHuntingMaxTime();
    // Never below zero, even if more hunts are counted than the limit allows: with a limit of 3,
    // two hunts leave 1 and four leave 0.
    const left = Math.max(0, most - App.P.getUnionHuntingTimes());
    view.txtBattleTime.text = LMgr.Targs(LEFT, left, most);
    // The only way from here to a hunt, so it's shut when none is left.
    view.btnLogin.enabled = left > 0;
    view.txtTotalScore.text = App.P.getHuntingScore();
    view.txtToDayScore.text = App.F.getSelfTodayHuntingScore();
  }
}
