// The login screen while the game hasn't opened yet: players reserve, share and gather their team.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { platform } from '#core/channel/platform';
import { GameConfig } from '#core/config/GameConfig';
import { sharedPicture } from '#core/config/sharedPicture';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { waitForRestOfGame } from '#core/start/restOfGame';
import type { Button } from '#kit/index';
import type { UI_LoginWnd } from '#ui/bindings/LoginRes';
import type { TextKey } from '#ui/bindings/texts';
import { withProfile } from '#ui/utils/profilePermission';

/** State of the service in which the notice stays open until reservations end. */
const NOTICE = 2;
const RESERVE = 53842;
const RESERVED = 53843;
const MEMORY_GAME = 1;

const open =
  (window: string, ...args: unknown[]) =>
  (): unknown =>
    CGame.ui.showPanelByName(window, args);

function askOfficialAccount(): void {
  const player = { vip: 0, sid: 0, userid: 0, nickname: '', level: 1 };
  const page = { titleStr: LMgr.TN(53845), imgStr: sharedPicture('subscribeBg_3.png') };
  void platform.clickOnLineKeFuAc({ ...player, ispay: 2, ...page });
}

export class ReservationPage {
  /** Until the service is there, and while it's asked. A question that is lost is asked again. */
  private asksWhetherOver = true;
  private lastTap: (() => unknown) | null = null;

  constructor(private readonly view: UI_LoginWnd) {
    const buttons: [Button, text: TextKey, tap: () => unknown][] = [
      [view.teamYYBtn, 23462, () => withProfile(open('TeamYuYueWnd'))],
      [view.shareYYBtn, 23456, open('ShareYuYueWnd')],
      [view.gzhYYBtn, 23461, askOfficialAccount],
      [view.awardYYBtn, 23458, open('ComRuleWnd', 10030)],
      [view.ruleYYBtn, 23459, open('ComRuleWnd', 10031)],
      [view.bagYYBtn, 23460, open('BagYuYueWnd')],
      [view.yuYueBtn, 23467, open('YuYueMainWnd')],
      [view.rankBtn, 23468, () => withProfile(open('GameHallRankListPanel', MEMORY_GAME))],
      [view.minGameBtn, 23469, open('GameMemoryCardWnd')],
    ];
    for (const [button, text, tap] of buttons) {
      button.title = LMgr.TN(text);
      button.onClick(() => this.run(tap), this);
    }
  }

  /** The windows come with the rest of the game: of several taps meanwhile the last one counts. */
  private async run(tap: () => unknown): Promise<void> {
    this.lastTap = tap;
    await waitForRestOfGame();
    if (this.lastTap !== tap) return;
    this.lastTap = null;
    tap();
  }

  /** The service then knows the player. */
  async login(): Promise<void> {
    await waitForRestOfGame();
    service('YuYueMgr')?.registerMsg();
    this.asksWhetherOver = false;
    if (GameConfig.useSdk()) ChannelMgr.it().login();
    else service('YuYueMgr')?.requireYuYueLogin();
  }

  showState(): void {
    this.view.yuYueBtn.title = LMgr.TN(service('YuYueMgr')?.hasReserved() ? RESERVED : RESERVE);
  }

  /** Every second. */
  check(): void {
    const channel = ChannelMgr.it();
    const isOver = CGame.time.serverTime > channel.getYuYueEndTime();
    if (!isOver && channel.getServerYuYue() === NOTICE && !CGame.ui.getPanelByName('NoticWnd'))
      CGame.ui.showPanel('NoticWnd');
    if (!isOver || this.asksWhetherOver) return;
    this.asksWhetherOver = true;
    service('YuYueMgr')?.C2SAppoint(1, () => {
      this.asksWhetherOver = false;
    });
  }
}
