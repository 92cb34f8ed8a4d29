// A phone maker's host, with the portal's kit.
import type { HostPage, QuickGameKit } from '../../src/core/channel/page';
import { takeMoney, tellOutcome } from './money';
import { PLAYER } from './player';

const LOGIN = {
  vexluid: '7',
  channelid: '3',
  channeluid: PLAYER,
  vexlnickname: 'Lin',
  cpgameid: '5',
  timestamp: '1700000000',
  vexltimestamp: '1700000000',
  sign: 'signed',
  usertoken: 'token-7',
};

const ORDER = 5;
const PRICE = 6;

export function installQuickGame(page: HostPage): void {
  page.hostRuntime = 'quickgame2';
  const kit: QuickGameKit = {
    gameLogin: (done) => queueMicrotask(() => done(LOGIN)),
    gamePay: (...order) => void tellOutcome(takeMoney(String(order[PRICE]), String(order[ORDER]))),
  };
  page.Quasksdk = kit;
}
