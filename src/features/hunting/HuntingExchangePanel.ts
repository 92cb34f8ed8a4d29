// Points of the hunt become food.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { tell } from '#data/tell';
import { e } from '#types/events';
import { UI_HuntingExchangePanel } from '#ui/bindings/UnionRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { foodIcon } from './food';

/**
 * Shows the player's hunting points and food, and asks the server to exchange points when they're
 * enough for at least one portion. The button only sends the request; the numbers change when one
 * of the two events calls `refresh`, which reads them anew from the stores.
 */
const COST = 21143;
const TOO_FEW = 21026;

export class HuntingExchangePanel extends UIWindow<UI_HuntingExchangePanel> {
  static {
    this.register(UI_HuntingExchangePanel, { title: 21013, is: ['membersOnly'] });
  }

  override onInit(): void {
    const { view } = this;
    this.captions({ txtInfo_1: 23120, txtInfo_2: 23121, txtInfo_3: 23122, txtInfo_4: 23123 });
    this.captions({ txtInfo_5: 23124, txtInfo_6: 23125, btnExchange: 23126 });
    view.imgFood1.url = view.imgFood2.url = foodIcon();
    view.txtCost.text = LMgr.Targs(COST, Global.it().getHuntingExchangeScore());
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e33002, this.refresh);
    this.listen(e.e11000, this.refresh);
    this.view.btnExchange.onClick(() => {
      // The request names no amount; the portions are only checked here to be more than none.
      if (this.portions > 0) UnionMgr.it().sendHuntiongExchange();
      else tell(TOO_FEW);
    }, this);
  }

  private get portions(): number {
    // Only whole portions count: at a price of 100, 250 points make 2 and leave 50 over.
    return Math.floor(App.P.getHuntingScore() / Global.it().getHuntingExchangeScore());
  }

  private refresh(): void {
    const { view } = this;
    view.txtTotalScore.text = App.F.getSelfTodayHuntingScore();
    view.txtTotalFood.text = App.F.getSelfTodayExchangeFood();
    view.txtLastScore.text = App.P.getHuntingScore();
    view.txtExchanged.text = this.portions;
  }
}
