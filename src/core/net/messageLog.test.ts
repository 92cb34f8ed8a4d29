/*
 * Checks that logMessage writes nothing until CGame.LOG_MESSAGE is on, then only the name, and the
 * whole message with its secrets masked once FULL_MESSAGE is on as well.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { CGame } from '../hub/CGame';
import { logMessage } from './messageLog';

afterEach(() => {
  CGame.LOG_MESSAGE = CGame.FULL_MESSAGE = false;
});

test('the log tells names and sizes, whole messages on request, and never a secret', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  const login = { Acc: 'lin', Pass: 'lantern' };
  logMessage('sendMsg', 'C2S_Login', login, 40);
  expect(log).not.toHaveBeenCalled();
  CGame.LOG_MESSAGE = true;
  // Only received lengths are shortened: 1239 becomes trunc(123.9) / 100 = 1.23k, while the same
  // length sent stays 1239.
  logMessage('getMsg', 'S2C_User', { User: { Ticket: 't1' } }, 1239);
  CGame.FULL_MESSAGE = true;
  logMessage('sendMsg', 'C2S_Login', login, 1239);
  logMessage('getMsg', 'S2C_User', { User: { Ticket: 't1' } }, 12);
  const lines = log.mock.calls.map(([line]) => String(line).replace(/^\[.*?\] /, ''));
  expect(lines).toEqual([
    'getMsg <1.23k> :: S2C_User , ',
    'sendMsg <1239> :: {"C2S_Login":{"Acc":"lin","Pass":"…"}} , ',
    'getMsg <12> :: {"S2C_User":{"User":{"Ticket":"…"}}} , ',
  ]);
});
