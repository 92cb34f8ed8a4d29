// The week card and the month card.
import { CLAIM, PRICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { CardState, cardOf } from '#data/recharge/cards';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { WelfareMgr } from '#data/recharge/WelfareMgr';
import { RechType } from '#protocol/index';
import { e } from '#types/events';
import type { UI_WeekCardCell, UI_WeekCardInfoCell, UI_WeekDesCell } from '#ui/bindings/WelfareRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Lists the week card and the month card, each with its values, privileges and a button. upData
 * joins each type with the parsed text from the Privileges table, and the row cell adds the shop
 * goods and the live state from cardOf. On each e99999 event a row redraws only its button and red
 * dot. Taps end in useCard, which is exported because the card for life uses it too.
 */
const DAYS_LEFT = 50404;

/** What the text of a card lists. */
type About = readonly [
  icon: string,
  nameImage: string,
  valueImage: string,
  privileges: readonly string[],
  value: string,
  firstDay: string,
  eachDay: string,
  lasts: readonly [text: string],
];

/**
 * The text is Partial because parsing may yield fewer parts than the tuple names; show has a
 * default for each one it uses.
 */
interface Card {
  type: RechType;
  about: Partial<About>;
}

export class WeekCardCell extends UIComponent<UI_WeekCardCell> {
  private showCards!: ShowRows<Card>;

  override onInit(): void {
    this.showCards = this.rowsOf(this.view.list, WeekCardInfoCell);
  }

  upData(): void {
    // Week comes before month by the order of this array, and a type without a table row is left
    // out.
    const cards = [RechType.Week, RechType.Month].flatMap((type): Card[] => {
      const row = csvMgr.getDataById('Privileges', type);
      return row ? [{ type, about: LMgr.parts<About>(row.Desc) }] : [];
    });
    this.showCards(cards);
  }
}

class WeekCardInfoCell extends UIComponent<UI_WeekCardInfoCell> {
  /**
   * The type has a value from the start, so showButton can ask cardOf even before the first show.
   */
  private type = RechType.Week;
  private goods: Row<'RechargeShop'> | null = null;
  private showPrivileges!: ShowRows<string>;

  override onInit(): void {
    this.captions({ allValueDes: 54854, firstValueDes: 54855, dayValueDes: 54856 });
    this.showPrivileges = this.rowsOf(this.view.list, WeekDesCell);
  }

  protected override regEvent(): void {
    this.view.buyBtn.onClick(this.act, this);
    this.listen(e.e99999, this.showButton);
  }

  show({ type, about }: Card): void {
    // The two gaps skip nameImage and valueImage. The last part is itself a list, so its default
    // is a list too; a plain empty default would leave nothing for lasts to unpack.
    const [icon = '', , , privileges = [], value = '', firstDay = '', eachDay = '', [lasts] = ['']] = about;
    this.type = type;
    // Type and goods are set before showButton runs, since it reads both from the fields.
    this.goods = RechargeMgr.it().getRechargeCfg(type)[0] ?? null;
    const { view } = this;
    view.loadIcon.url = icon;
    view.txtName.text = LMgr.TC(this.goods?.Name ?? '');
    view.allValue.text = value;
    view.firstValue.text = firstDay;
    view.dayValue.text = eachDay;
    view.desStr.text = lasts;
    this.showPrivileges(privileges);
    this.showButton();
  }

  private showButton(): void {
    const { buyBtn, ShowRedDot } = this.view;
    const { state, daysLeft } = cardOf(this.type);
    ShowRedDot.isOn = state === CardState.Claimable;
    buyBtn.grayed = state === CardState.Claimed;
    // A card for sale without goods matches no branch, and the title stays as it was.
    if (state === CardState.Claimable) buyBtn.title = LMgr.TN(CLAIM);
    else if (state === CardState.Claimed) buyBtn.title = LMgr.Targs(DAYS_LEFT, daysLeft);
    else if (this.goods) buyBtn.title = LMgr.Targs(PRICE, this.goods.UIMoney);
  }

  private act(): void {
    useCard(this.type, this.goods);
  }
}

/** Buys a card, or claims its gift of the day. */
export function useCard(type: RechType, goods: Row<'RechargeShop'> | null): void {
  // The state is asked again at the tap and not taken from the drawn button, so a change since the
  // last redraw counts. A claimed card matches neither branch, and the tap does nothing.
  const { state } = cardOf(type);
  if (state === CardState.ForSale) RechargeMgr.it().requireRechangeAc(goods);
  else if (state === CardState.Claimable) WelfareMgr.it().C2SPriDay(type);
}

class WeekDesCell extends UIComponent<UI_WeekDesCell> {
  static {
    // The static block runs while the class is being defined, so the name is registered before any
    // cell of it is made.
    register('WeekDesCell', this);
  }

  show(privilege: string): void {
    this.view.desStr.text = privilege;
  }
}
