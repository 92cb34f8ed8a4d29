// Some channels must limit what minors spend.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { LMgr } from '#core/language/LMgr';

const AGENT = 'kvxAndroid';
const NOT_AT_THIS_AGE = 53302;
const MONTH_IS_SPENT = 53303;
const TOO_DEAR = 53304;

/** Why the player may not buy at this price; empty if he may. */
export function overSpendingLimit(price: number, spentThisMonth: number): string {
  const channel = ChannelMgr.it();
  if (!channel.getIsNeedFangChenMi() || channel.agent !== AGENT) return '';
  const age = channel.getFangChenMiAga();
  for (const [from = 0, to = 0, perPayment = 0, perMonth = 0] of Global.it().getAntiAddictionLimitMoney()) {
    if (age < from || age >= to) continue;
    if (perMonth === 0) return LMgr.Targs(NOT_AT_THIS_AGE, to);
    if (spentThisMonth >= perMonth) return LMgr.TN(MONTH_IS_SPENT);
    if (price > perPayment) return LMgr.Targs(TOO_DEAR, perPayment);
  }
  return '';
}
