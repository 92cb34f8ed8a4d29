// What every channel is told about a purchase.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import type { Goods } from '#core/channel/Host';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { roleRecord } from './roleRecord';

export type PayInfo = ReturnType<typeof payInfo>;

export function payInfo(goods: Goods, orderId: string) {
  const role = roleRecord();
  // The role record is spread first, so a field named below replaces one of the same name from it.
  // Figures from the goods go out as text, while getEMoney and getVip are passed on just as they
  // come.
  return {
    ...role,
    userid: role.playerId,
    money: String(goods.Money),
    orderid: orderId,
    id: String(goods.Id),
    name: LMgr.TC(goods.Name),
    des: LMgr.TC(goods.Des),
    playerLv: String(App.P.getRoleLev()),
    httpRequestData: {},
    cashValue: App.P.getEMoney(),
    myFactionName: '',
    vipLv: App.P.getVip(),
    cpId: String(goods.CpID),
    cfgCash: String(goods.Cash),
    maiDianRequire: ChannelMgr.it().isMaiDianRequireAc(),
  };
}
