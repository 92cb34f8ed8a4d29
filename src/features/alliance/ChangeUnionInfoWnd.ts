// The leader gives his alliance another name, tag or flag, or lets others in another way.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { tell } from '#data/tell';
import type { GangDataBase } from '#protocol/index';
import { UI_ChangeUnionInfoWnd } from '#ui/bindings/UnionRes';
import { CommonTip } from '#ui/common/CommonTip';
import { UIWindow } from '#ui/framework/UIWindow';
import { AllianceForm, type Described } from './AllianceForm';

/**
 * Puts the alliance's present data into an `AllianceForm` and, when the button is pressed, sends
 * what the player made of it together with the price. `change` reads the form and the data anew
 * and turns away an unchanged form or too small a stock. After that come the name check and the
 * question about the price, one calling the next, and the request leaves from the callback of the
 * last.
 */
const TITLE = 20590;
const NEW_NAME = 50112;
const NOTHING_CHANGED = 50126;
const ASK = 21198;

export class ChangeUnionInfoWnd extends UIWindow<UI_ChangeUnionInfoWnd> {
  static {
    this.register(UI_ChangeUnionInfoWnd, { title: TITLE, is: ['membersOnly'] });
  }

  private form!: AllianceForm;

  override onInit(): void {
    const { view } = this;
    // With an empty price list both fall back to 0; otherwise the first pair supplies them.
    const [[item, amount] = [0, 0]] = Global.it().getGangChangeInfoCst();
    this.form = this.own(new AllianceForm(view, NEW_NAME));
    this.captions({ createCostBtn: TITLE });
    view.createCostBtn.txtCost.text = amount;
    App.U.setCommonCostInfo(view.createCostBtn.costCom, item);
    this.fill();
  }

  protected override regEvent(): void {
    this.view.createCostBtn.onClick(this.change, this);
  }

  private fill(): void {
    const base = App.F.getGangDataBase();
    if (base) this.form.fill(base);
  }

  private change(): void {
    const described = this.form.read();
    const base = App.F.getGangDataBase();
    const cost = Global.it().getGangChangeInfoCst();
    const [[item, amount] = [0, 0]] = cost;
    if (!described || !base) return;
    const send = (): void => UnionMgr.it().C2SGangChangeBase({ ...described, cost });
    // Comparing comes before counting items, so a form without changes is never answered with a
    // lack of items.
    if (isSame(described, base)) tell(NOTHING_CHANGED);
    else if (App.U.getTotalAmount(item) < amount) App.U.showItemNotEnoughTip(item);
    else
      ChannelMgr.it().checkText(described.name, () =>
        CommonTip.showItemTip(LMgr.TN(ASK), item, amount, undefined, send),
      );
  }
}

/**
 * A stored setting that is missing counts as 0: sets of [0, 1] against a stored [0] differ at the
 * second place, while [0, 0] would pass as the same.
 */
const isSame = ({ name, code, symbol, ground, sets }: Described, base: GangDataBase): boolean =>
  name === base.Name &&
  code === base.Code &&
  symbol === base.Flag &&
  ground === base.Color &&
  sets.every((value, i) => value === (base.Sets?.[i] ?? 0));
