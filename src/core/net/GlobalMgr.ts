// The heartbeat and the server's clock.
import { now } from '#engine/index';
import type { GameReplies, Received } from '#protocol/index';
import { e } from '#types/events';
import { CGame } from '../hub/CGame';
import { MainControl } from '../start/MainControl';
import { registerManager } from './managers';
import { Net } from './Net';

/**
 * Asks the server for its heartbeat, time and opening day, and passes the answers on to the game's
 * clock and the main control. `registerMsg` has to run before answers can be heard. Heartbeat and
 * ping share one send time, so the delay that is reported counts from whichever went out last.
 */
export class GlobalMgr {
  /**
   * Static parts run in order, so `instance` isn't set yet while this registers the class.
   */
  static {
    registerManager('GlobalMgr', this);
  }

  private static readonly instance = new GlobalMgr();
  private m_pingTime = 0;

  static it(): GlobalMgr {
    return GlobalMgr.instance;
  }

  registerMsg(): void {
    CGame.msg.on('S2C_WG', this.S2CWG, this);
    CGame.msg.on('S2C_ServerTime', this.S2CServerTime, this);
    CGame.msg.on('S2C_OpenDay', this.S2COpenDay, this);
  }

  C2SWG(num: number): void {
    this.m_pingTime = now();
    // Goes out even if the last heartbeat is still unanswered, which `ask` would hold back.
    Net.askEach('C2S_WG', { Num: num });
  }

  C2SPing(): void {
    this.m_pingTime = now();
    Net.askEach('C2S_Ping', {});
  }

  C2SOpenDay(): void {
    Net.ask('C2S_OpenDay', {});
  }

  sendQueryServerTime(): void {
    Net.ask('C2S_ServerTime', {});
  }

  private S2CWG({ Num = 0 }: Received<GameReplies['S2C_WG']>): void {
    MainControl.it().setWGNum(Num);
    CGame.dispatchEvent(e.e11010, now() - this.m_pingTime);
  }

  private S2CServerTime({ NowTime = 0 }: Received<GameReplies['S2C_ServerTime']>): void {
    CGame.time.setServerTime(NowTime);
  }

  private S2COpenDay({ Day = 0 }: Received<GameReplies['S2C_OpenDay']>): void {
    CGame.time.setOpenServerDay(Day);
  }
}
