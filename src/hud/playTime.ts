// Some channels must hold how long, and at which hours, minors play.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { DateUtils } from '#core/time/DateUtils';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip, TipType } from '#ui/common/CommonTip';

const AGENTS = ['kvxAndroid', 'kvxAndroid_2'];
const DAY = 86_400;

const USED_UP = 53301;
const CLOSED_HOURS = 53305;
const NOTICE = 53308;

export class PlayTime {
  private since = 0;
  /** What the dialog says now. */
  private told: TextKey | 0 = 0;

  /** `before`: seconds that the server has counted today. */
  constructor(private before = 0) {}

  setPlayedBefore(seconds: number): void {
    this.before = seconds;
  }

  /** Once a second. */
  check(): void {
    const { serverTime } = CGame.time;
    this.since ||= serverTime;
    if (!isLimited()) return;
    const text = reasonToStop(serverTime, this.playedToday(serverTime));
    if (text === 0 || text === this.told) return;
    this.told = text;
    CommonTip.showNetErrorTip(LMgr.TN(text), () => this.onRead(text), this, TipType.TIP_TYPE_4);
  }

  private playedToday(time: number): number {
    const midnight = DateUtils.getFormatBySecond16(time);
    return this.since < midnight ? time - midnight : time - this.since + this.before;
  }

  /** Whoever has to stop isn't told again while the clouds close over his city. */
  private onRead(text: TextKey): void {
    if (text !== NOTICE) {
      ChannelMgr.it().loginInit();
      return;
    }
    ChannelMgr.isShowFangChengMiTip = false;
    this.told = 0;
  }
}

function isLimited(): boolean {
  const channel = ChannelMgr.it();
  if (!channel.getIsNeedFangChenMi() || !AGENTS.includes(channel.agent)) return false;
  const [, grownUp = 0] = Global.it().getAntiAddictionLimitMoney().at(-1) ?? [];
  return channel.getFangChenMiAga() < grownUp;
}

function reasonToStop(time: number, played: number): TextKey | 0 {
  const [morning = 0, evening = 0] = Global.it().getAntiAddictionLimitDayTime();
  const sinceMidnight = time - DateUtils.getFormatBySecond16(time);
  if (sinceMidnight <= morning || sinceMidnight >= DAY - evening) return CLOSED_HOURS;
  if (played > Global.it().getAntiAddictionDayTime()) return USED_UP;
  return ChannelMgr.isShowFangChengMiTip ? NOTICE : 0;
}
