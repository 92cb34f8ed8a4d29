// Talks to the payment service. A paid purchase must arrive: what gets no answer is sent again.
import { type Buyer, getPostData } from '#core/channel/payRecord';
import { LMgr } from '#core/language/LMgr';
import { delay, http } from '#engine/index';
import { CommonTip } from '#ui/common/CommonTip';

const SIGN_ORDER = 1;

/** ms before each repetition; the last one holds from then on. */
const PAUSES = [1000, 2000, 5000, 10_000, 30_000];

export interface PaymentAnswer {
  /** 1: accepted. */
  Ret?: number;
  /** For the channel's own payment. */
  Sign?: string;
}

/** Asks for the signature of an order. */
export const orderRecord = (buyer: Buyer, parameters: string): object =>
  getPostData(SIGN_ORDER, 0, buyer, parameters);

/** Repeats while the service is away or broken, at most `tries` times in all. */
export function postPayment(
  url: string,
  record: object,
  done: (answer: PaymentAnswer) => void,
  tries = Number.POSITIVE_INFINITY,
  tried = 1,
): void {
  http.postJson(url, record, (status, answer) => {
    if (status === 200) {
      done(answer ?? {});
      return;
    }
    const mayHeal = status === 0 || status >= 500;
    if (mayHeal && tried < tries) {
      const pause = PAUSES[Math.min(tried, PAUSES.length) - 1] ?? 0;
      delay(pause, () => postPayment(url, record, done, tries, tried + 1));
    } else CommonTip.showTip({ text: `${status}: ${LMgr.TN('服务器没有响应')}` });
  });
}
