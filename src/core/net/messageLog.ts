// One line per message when the hub's switch is on. Passwords, keys and tickets never reach it.
import { App } from '../hub/App';
import { CGame } from '../hub/CGame';

const SECRETS = ['Pass', 'OldPass', 'NewPass', 'Key', 'Ticket', 'Token', 'Url', 'RetStr', 'PhoneCode'];

const hideSecrets = (key: string, value: unknown): unknown => (SECRETS.includes(key) ? '…' : value);

/** Lengths from 1000 on in thousands, cut to two decimals. */
const size = (length: number): string =>
  length < 1000 ? String(length) : `${Math.trunc(length / 10) / 100}k`;

export function logMessage(
  direction: 'getMsg' | 'sendMsg',
  name: string,
  message: unknown,
  length: number,
): void {
  if (!CGame.LOG_MESSAGE) return;
  const shown = CGame.FULL_MESSAGE ? JSON.stringify({ [name]: message }, hideSecrets) : name;
  App.log(`${direction} <${direction === 'getMsg' ? size(length) : length}> :: ${shown}`);
}
