// The card for life.
import { CLAIM, PRICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CArrow } from '#core/movie/CArrow';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { CardState, cardOf } from '#data/recharge/cards';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { RechType } from '#protocol/index';
import { e } from '#types/events';
import { CMovieActionType, CMovieUnitType } from '#types/guide';
import type { UI_LifeCardAwardCell, UI_LifeCardCell } from '#ui/bindings/WelfareRes';
import { ComAnimotionAndImgCell } from '#ui/common/icons/ComAnimotionAndImgCell';
import { UIComponent } from '#ui/framework/UIComponent';
import { useCard } from './WeekCardCell';

/**
 * Shows the card for life with its list of privileges, a figure and one button that buys or
 * claims. The goods and the table text are looked up once in onInit, so upData has only the button
 * to redraw and can run on each e99999 event. Drawing and tapping both ask cardOf for the state,
 * the tap by way of useCard, which the week and month cards share.
 */
const TITLE = 21450;
const CLAIMED = 21454;

type Privilege = readonly [icon: string, text: string, kind: number];
/**
 * The order of this tuple must match the order of the parts in the Desc text, because onInit takes
 * them by position.
 */
type About = readonly [privileges: readonly Privilege[], skin: number];

export class LifeCardCell extends UIComponent<UI_LifeCardCell> {
  private goods: Row<'RechargeShop'> | null = null;

  override onInit(): void {
    const { list, loadBg, comAnimotionAndImgCell } = this.view;
    loadBg.url = 'lifeCardBg_1_png';
    this.captions({ txtTitle: TITLE });
    // The first match is taken; with none, goods is null and a card for sale leaves the button's
    // title untouched.
    this.goods = RechargeMgr.it().getRechargeCfg(RechType.Life)[0] ?? null;
    const row = csvMgr.getDataById('Privileges', RechType.Life);
    // Without a table row both parts fall away: the list is shown empty and, with skin undefined,
    // the figure gets no data.
    const [privileges = [], skin] = row ? LMgr.parts<About>(row.Desc) : [];
    this.rowsOf(list, LifeCardAwardCell)(privileges);
    const figure = this.own(ComAnimotionAndImgCell.on(comAnimotionAndImgCell));
    if (skin) figure.setData_2(CMovieUnitType.SKIN, skin, CMovieActionType.RUN, CArrow.BOTTOM_LEFT, 1);
  }

  protected override regEvent(): void {
    this.view.buyBtn.onClick(() => useCard(RechType.Life, this.goods), this);
    this.listen(e.e99999, this.upData);
  }

  upData(): void {
    const { buyBtn } = this.view;
    const { state } = cardOf(RechType.Life);
    // Only a claimed card is grayed; one for sale keeps its button lively and shows the price.
    buyBtn.grayed = state === CardState.Claimed;
    if (state === CardState.Claimable) buyBtn.title = LMgr.TN(CLAIM);
    else if (state === CardState.Claimed) buyBtn.title = LMgr.TN(CLAIMED);
    else if (this.goods) buyBtn.title = LMgr.Targs(PRICE, this.goods.UIMoney);
  }
}

/** Kinds take turns in colour. */
const GROUNDS = ['ui://CommonRes/quality4', 'ui://CommonRes/quality3'];

class LifeCardAwardCell extends UIComponent<UI_LifeCardAwardCell> {
  show([icon, text, kind]: Privilege): void {
    // Kind 1 gets the quality4 ground, and every other kind gets quality3.
    this.view.loadBg.url = GROUNDS[kind === 1 ? 0 : 1] ?? '';
    this.view.loadIcon.url = icon;
    this.view.desStr.text = text;
  }
}
