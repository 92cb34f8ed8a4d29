// Grants an ally's wish, from the chat and from the wishing well.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getItemName } from '#data/items/names';
import { CommonTip, TipType } from '#ui/common/CommonTip';

const PAY = 53007;

/** Some are free each day; then it takes an item. */
export function grantWish(Id: string): void {
  const send = (): void => UnionMgr.it().C2SGGod(Id);
  const [cost] = Global.it().getGangGodCost();
  const granted = App.P.getUserData()?.GodNum ?? 0;
  if (!cost || granted < Global.it().getGangGodNum()) {
    send();
    return;
  }
  const [itemId, amount] = cost;
  const isEnough = App.U.getTotalAmount(itemId) >= amount;
  CommonTip.showTip({
    text: LMgr.Targs(PAY, `${amount} ${getItemName(itemId)}`),
    type: TipType.TIP_TYPE_2,
    onOk: () => (isEnough ? send() : App.U.gotoShopUI()),
  });
}
