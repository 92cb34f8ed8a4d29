// Builds for the time before a game opens ask at the start whether it has opened.
import { delay } from '#engine/index';
import { ChannelMgr } from '../channel/ChannelMgr';
import { CGame } from '../hub/CGame';
import { Http } from './Http';

/** ms from a lost question to the next: the start waits for an answer. */
const PAUSE = 2000;

export function askReservation(done: () => void): void {
  const owner = {};
  const ask = (): void => Http.it().send('C2S_Appoint', { Flag: 0 }, () => delay(PAUSE, ask));
  CGame.posmsg.on(
    'C2S_Appoint',
    ({ State = 0, SvrTime = 0, EndTime = 0 }) => {
      CGame.posmsg.offAll(owner);
      CGame.time.setServerTime(SvrTime);
      ChannelMgr.it().setServerYuYue(State);
      ChannelMgr.it().setYuYueEndTime(EndTime);
      done();
    },
    owner,
  );
  ask();
}
