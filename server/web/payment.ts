// The stand-in payment service. It signs orders for channels that ask for it, and brings the goods of those that are
// paid: a channel's server (here: a stand-in host) or the proof of an app store tells it.
import { createHash } from 'node:crypto';
import { deliver } from '../game/features/recharge/orders';
import type { WebService } from './webServer';

/** Ends the parameters of a purchase that is paid. */
const PAID = /(?:^|&)paid=([\w-]+)/;

export const payment: WebService = {
  answer({ body }) {
    const { Para = '' } = JSON.parse(body || '{}') as { Para?: string };
    const order = PAID.exec(Para)?.[1];
    if (order) return { Ret: deliver(order) ? 1 : 0 };
    return { Ret: 1, Sign: createHash('sha256').update(Para).digest('hex') };
  },
};
