// Makes trouble for the emperor: alone, for a gain or a loss of his, or together until his decrees are stopped.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { SURE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { DateUtils } from '#core/time/DateUtils';
import { EmperorData } from '#data/emperor/EmperorData';
import { EmperorMgr } from '#data/emperor/EmperorMgr';
import { getTotalAmount } from '#data/items/amounts';
import { getItemCfg } from '#data/items/names';
import { tell } from '#data/tell';
import type { DLPHObj } from '#protocol/index';
import { e } from '#types/events';
import { type UI_EmperorMakeTroubleCell, UI_EmperorMakeTroubleWnd } from '#ui/bindings/EmperorCityRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { PressAndHold } from '#ui/common/controls/PressAndHold';
import { BtnCostIcon_2 } from '#ui/common/controls/priceButtons';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { EmperorResSmall, EmperorSkillIcon } from './cells';
import { inTreasury, medals, nameOfMedals, ownMedals } from './medals';

const TOGETHER = 54967;
const TREASURY = 54963;
const OWN = 54954;
const TOO_POOR = 55021;
const ALONE = 1;

interface Trouble {
  cfg: Row<'EmperorCityDLPH'>;
  /** What others have paid; none yet if absent. */
  itemData: DLPHObj | undefined;
}

/**
 * A trouble nobody has paid for has no `itemData`; its end counts as 0, so it isn't going on. At
 * the exact end time it's already over.
 */
const isGoingOn = ({ itemData }: Trouble): boolean => (itemData?.Time ?? 0) > CGame.time.serverTime;
const isAlone = ({ cfg }: Trouble): boolean => cfg.Type === ALONE;

/**
 * Serves both as the single cell for trouble made alone and as a row of the list for trouble made
 * together; `isAlone` decides which parts matter.
 */
class EmperorMakeTroubleCell extends UIComponent<UI_EmperorMakeTroubleCell> {
  static {
    register('EmperorMakeTroubleCell', this);
  }

  private icon!: EmperorSkillIcon;
  private price!: BtnCostIcon_2;
  private bar!: ComProgressbar;
  /**
   * Null until the first `upData`. Ticks and taps may come before that, so `count` and `payOnce`
   * both check it.
   */
  private trouble: Trouble | null = null;

  /** `pay` tells whether the finger may stay on the button. */
  override onInit(pay: (trouble: Trouble) => boolean): void {
    const { skillIcon, costBtn, costBtn_2, progressBar } = this.view;
    this.icon = this.own(EmperorSkillIcon.on(skillIcon));
    this.price = this.own(BtnCostIcon_2.on(costBtn));
    this.bar = this.own(ComProgressbar.on(progressBar));
    // Looks up the trouble at the moment of the tap, because a row of the virtual list may by then
    // show another one than when the handlers were attached.
    const payOnce = (): boolean => this.trouble !== null && pay(this.trouble);
    costBtn.onClick(payOnce, this);
    costBtn_2.onClick(payOnce, this);
    // Pays again and again while the finger rests, until `payOnce` gives false. `costBtn_2` has
    // only the click, so it pays once a tap.
    PressAndHold.on(costBtn, payOnce);
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.count);
  }

  upData(trouble: Trouble): void {
    const { view } = this;
    const { cfg } = trouble;
    this.trouble = trouble;
    // The name follows the trouble and not the row: the one with id 3 is `trouble_3` in whichever
    // cell it's drawn.
    this.viewName = `trouble_${cfg.Id}`;
    this.icon.setIcon(cfg.Icon);
    view.nameStr.text = LMgr.TC(cfg.Name);
    view.desStr.text = LMgr.TC(cfg.Desc);
    view.showProgressBar.isOn = !isAlone(trouble);
    view.costBtn_2.title = LMgr.TC(cfg.Name);
    view.costBtn_2.txtCost.text = cfg.OneMoney;
    App.U.setCommonCostInfo(view.costBtn_2.costCom, medals());
    const currency = getItemCfg(medals());
    if (currency) this.price.setNoDisCountBtn(CMath.numToString(cfg.OneMoney), currency);
    // Draws the bar at once; otherwise a reused row would show the previous trouble's progress
    // until the next tick.
    this.count();
  }

  /** How much is paid, or how long it still goes on. */
  private count(): void {
    const { trouble, bar } = this;
    if (!trouble || isAlone(trouble)) return;
    const { cfg, itemData } = trouble;
    // Asked once for the whole method, so that the gray button, the bar and its label can't
    // disagree when the end falls between two of these lines.
    const goesOn = isGoingOn(trouble);
    this.view.costBtn.grayed = goesOn;
    const end = itemData?.Time ?? 0;
    const percent = CMath.percentOf(itemData?.Money ?? 0, cfg.Money);
    // The bar has two meanings. While money is collected it runs to 100 and shows the share paid:
    // 250 of 1000 stands at 25. Once the trouble goes on, its full length is `XG` and its value is
    // the time left.
    bar.max = goesOn ? cfg.XG : 100;
    bar.value = goesOn ? CGame.time.getLastSec(end) : percent;
    bar.label = goesOn ? DateUtils.countTimeAc(end).sortTimeStr : `${CMath.getNumRoundString(percent, 2)}%`;
  }
}

export class EmperorMakeTroubleWnd extends UIWindow<UI_EmperorMakeTroubleWnd> {
  static {
    this.register(UI_EmperorMakeTroubleWnd, { title: 54956, closedBy: ['btnOK'] });
  }

  private alone!: EmperorMakeTroubleCell;
  private showTogether!: ShowRows<Trouble>;
  private treasury!: EmperorResSmall;
  private purse!: EmperorResSmall;

  override onInit(): void {
    const { view } = this;
    this.captions({ btnOK: SURE, titleCell: TOGETHER });
    view.allMoneyStr.text = LMgr.Targs(TREASURY, nameOfMedals());
    view.myMoneyStr.text = LMgr.Targs(OWN, nameOfMedals());
    this.treasury = this.own(EmperorResSmall.on(view.costCell_0));
    this.purse = this.own(EmperorResSmall.on(view.costCell_1));
    // One function for the single cell and for all rows, as an arrow so that `this` stays the
    // window when a cell calls it.
    const pay = (trouble: Trouble): boolean => this.pay(trouble);
    this.alone = this.own(EmperorMakeTroubleCell.on(view.makeTroubleCell, pay));
    view.list.setVirtual();
    // No drawing function is given, so null holds its place and `pay` can follow as the argument
    // for each cell's `onInit`.
    this.showTogether = this.rowsOf(view.list, EmperorMakeTroubleCell, null, pay);
    this.upData();
  }

  protected override regEvent(): void {
    this.listen(e.e71005, this.upData);
    // A change in what the player owns redraws only the two sums; the troubles themselves wait for
    // news of the realm.
    this.listen(e.e11000, this.showMoney);
  }

  private showMoney(): void {
    this.treasury.upData(medals(), CMath.numToString(inTreasury()));
    this.purse.upData(medals(), ownMedals());
  }

  private upData(): void {
    this.showMoney();
    // Keyed by the id of the trouble. One without an entry gets undefined, which the cells read as
    // nothing paid and not going on.
    const paid = EmperorData.it().getDLServerData();
    const all = (csvMgr.getCsvDataArray('EmperorCityDLPH') ?? []).map(
      (cfg): Trouble => ({ cfg, itemData: paid[cfg.Id] }),
    );
    // There is one cell for trouble made alone, so if the table has several such rows the last is
    // shown. If it has none, the cell isn't drawn.
    const alone = all.filter(isAlone).at(-1);
    if (alone) this.alone.upData(alone);
    this.showTogether(all.filter((trouble) => !isAlone(trouble)));
  }

  /** False ends a finger's rest on the button. */
  private pay(trouble: Trouble): boolean {
    // The checks run from the state of the realm to the player's own means, so he is sent to get
    // more medals only when the payment would otherwise go through.
    const { cfg, itemData } = trouble;
    // Only trouble made alone needs a filled treasury. The minimum itself is enough: with 1000
    // required, 999 is refused with a message and 1000 passes.
    if (isAlone(trouble) && inTreasury() < Global.it().getDLNeedGKMoney()) {
      tell(TOO_POOR);
      return false;
    }
    // Ends a rest of the finger without a message: the trouble has broken out already, or its sum
    // is complete. What counts is the sum before this payment.
    if (!isAlone(trouble) && (isGoingOn(trouble) || (itemData?.Money ?? 0) >= cfg.Money)) return false;
    const price = cfg.OneMoney;
    if (price > getTotalAmount(medals())) {
      CGame.ui.showPanel('CommonAccessPanel', medals());
      return false;
    }
    // Pays exactly one `OneMoney` per call. The sum in `trouble` isn't raised here; it changes
    // when the news arrives and `upData` hands the cells new records.
    EmperorMgr.it().C2SEmperorCityDLPH(cfg.Id, price);
    return true;
  }
}
