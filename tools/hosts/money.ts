// The channel's side of a purchase: it takes the money and tells the payment service.
import { ask } from './dialog';

let address: Promise<string> | undefined;

/** Of the payment service, as the client has it. */
export function payUrl(): Promise<string> {
  address ??= fetch('/resource/config/config.json').then(async (answer) => (await answer.json()).payUrl);
  return address;
}

/** What tells the payment service that an order is paid. */
export const proofOf = (order: string): string => `paid=${order}`;

export async function takeMoney(price: string, order: string): Promise<boolean> {
  if ((await ask(`Pay ${price}?`, 'Pay', 'Cancel')) === 'Cancel') return false;
  await fetch(await payUrl(), { method: 'POST', body: JSON.stringify({ Para: proofOf(order) }) });
  return true;
}
