// Calls to the native app around the page, and its answers. Each carries one text.
import { CommonUtils } from '../runtime/CommonUtils';
import { page } from './page';

export function callShell(name: string, value: string | object = ''): void {
  page.nativeBridge?.call(name, typeof value === 'string' ? value : JSON.stringify(value));
}

export function onShell(name: string, answer: (text: string) => void): void {
  page.nativeBridge?.addCallback(name, answer);
}

/** A value of an answer that is written like an address: "uid=7&gameid=abc". */
export const readValue = (text: string, name: string): string =>
  CommonUtils.it().getURLValue(name, text, false) ?? '';
