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

export type Outcome = 'paid' | 'cancelled' | 'failed';

/** ms until late money arrives. */
const LATE = 2000;

/** What else can happen to a payment is there to be tried: the goods must come once, and the player must be told. */
export async function settle(question: string, pay: () => unknown): Promise<Outcome> {
  const choice = await ask(question, 'Pay', 'Cancel', 'Let it fail', 'Settle it late', 'Settle it twice');
  if (choice === 'Cancel') return 'cancelled';
  if (choice === 'Let it fail') return 'failed';
  if (choice === 'Settle it late') setTimeout(pay, LATE);
  else await pay();
  if (choice === 'Settle it twice') await pay();
  return 'paid';
}

export const takeMoney = (price: string, order: string): Promise<Outcome> =>
  settle(`Pay ${price}?`, async () =>
    fetch(await payUrl(), { method: 'POST', body: JSON.stringify({ Para: proofOf(order) }) }),
  );

/** Hosts whose client isn't told how a payment ended tell the player themselves. */
export async function tellOutcome(payment: Promise<Outcome>): Promise<void> {
  const outcome = await payment;
  if (outcome === 'cancelled') await ask('You have cancelled the payment.', 'Close');
  if (outcome === 'failed') await ask('The payment has failed.', 'Close');
}
