// Windows that greet the player when his city is first shown after a login.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { beforeLogin } from '#core/start/beforeRecord';
import { PlayerMgr } from '#data/player/PlayerMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { GrandLoginData } from '#data/recharge/GrandLoginData';
import { FunOpenType } from '#types/features';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { whenFree } from '#ui/utils/whenFree';

const NEEDS_REPAIR = 21399;
const REPAIR = 21400;

function offerFirstGifts(): boolean {
  const gifts = GrandLoginData.it();
  const isDue = gifts.IsCanShowServerGiftWnd() && gifts.IsTodayHasReward();
  if (isDue) CGame.ui.showPanel('ServerDayGiftWnd');
  return isDue;
}

/** Once a day for each login; who only comes back after a broken line isn't greeted again. Start of that day, or 0. */
let greetedOn = 0;
beforeLogin(() => {
  greetedOn = 0;
});

/** In the order in which he sees them; each tells whether there was anything to show. */
const GREETINGS: readonly (() => boolean)[] = [
  () => App.U.showNoticAC(2),
  offerFirstGifts,
  () => App.U.showDayGiftUIAC(),
];

/** The next one opens when he has closed the one before. */
function showFrom(next: number): void {
  const shown = GREETINGS.findIndex((shows, place) => place >= next && shows());
  if (shown >= 0) whenFree(() => showFrom(shown + 1));
  else if (next === 0 && FunOpen.it().IsFunOpen(FunOpenType.TYPE_1028))
    CGame.ui.showPanel('TodayFunListPanel');
}

/** News and gifts; without any, today's features. `isBusy`: he has other things to do. The way to the club is always there. */
export function greet(isBusy: boolean): void {
  const hasClub = ChannelMgr.it().isWxGameAc() && !CGame.ui.getPanelByName('WxBtnMainWnd');
  if (hasClub) CGame.ui.showPanel('WxBtnMainWnd');
  const today = CGame.time.getZeroTime(CGame.time.serverTime);
  const isDue = greetedOn !== today && !isBusy;
  greetedOn = today;
  if (isDue) showFrom(0);
}

/** The server has found the client's data to be out of order. */
export function offerRepair(): void {
  if (!App.P.IsNeedShowClientRepair) return;
  CommonTip.showTip({
    text: LMgr.TN(NEEDS_REPAIR),
    type: TipType.TIP_TYPE_2,
    okName: LMgr.TN(REPAIR),
    onOk: () => PlayerMgr.it().sendVersionRepair(),
  });
}
