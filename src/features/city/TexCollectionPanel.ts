// The collector's office: its wheel turns and gathers the gold of all houses until its time is over.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LEVEL } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { Reminder } from '#data/sharing/MinGameRemindData';
import { offerReminder } from '#data/sharing/offerReminder';
import { WXShareData } from '#data/sharing/WXShareData';
import { MapMgr } from '#map/messages/MapMgr';
import { WXShareType } from '#protocol/index';
import { e } from '#types/events';
import { UI_TexCollectionPanel } from '#ui/bindings/SceneRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { harvester } from './harvester';

const UPGRADE = 23236;
const NEXT = 'taxes.next';
const START = 23239;
const RUNS_FOR = 23240;
const STOPPED = 20861;

/** s that another start must bring. */
const GAIN = 60;

/** Its actions, and how often they are played: on and on. */
const STANDS = '1';
const TURNS = '2';
const ENDLESS = -1;

/**
 * `draw` sets everything that depends on the wheel's level and picks the movie, while
 * `showTimeLeft` renews only the clock and the start button. Starting merely sends a request; what
 * the window shows follows from the player data at the next event.
 */
export class TexCollectionPanel extends UIWindow<UI_TexCollectionPanel> {
  static {
    this.register(UI_TexCollectionPanel, { title: 20132, closedBy: ['bgMask'] });
  }

  /**
   * Created by the first `draw`; later ones only change its action.
   */
  private wheel: Armature | null = null;

  override onInit(): void {
    this.captions({ txtInfo_1: RUNS_FOR, txtInfo_2: NEXT, btnStart: START, btnUpgrade: UPGRADE });
    this.draw();
  }

  protected override regEvent(): void {
    const { btnStart, btnUpgrade } = this.view;
    btnStart.onClick(this.turnOn, this);
    btnUpgrade.onClick(this.upgrade, this);
    this.listen(e.e99999, this.showTimeLeft);
    this.listen(e.e20032, this.draw);
  }

  private draw(): void {
    const { view } = this;
    const { level, hours, next, description } = harvester();
    // It turns as long as time is left and stands otherwise.
    const action = this.left > 0 ? TURNS : STANDS;
    if (this.wheel) this.wheel.setAction(action, ENDLESS);
    else this.wheel = Armature.create(view.loadArmature.displayObject, 'chilun', action, 0, 0, ENDLESS);
    view.txtLevel.text = LMgr.Targs(LEVEL, level);
    view.txtCurDelay.text = hours;
    view.txtDesc.text = description;
    // At the last level there is no next wheel: the control goes off and the text for the next
    // duration isn't touched.
    view.CanUpgrade.isOn = next !== null;
    if (next) view.txtNextDelay.text = next.hours;
    this.showTimeLeft();
  }

  /**
   * An end time that is missing or isn't a number counts as 0.
   */
  private get left(): number {
    return CGame.time.getLastSec(Number(App.P.getHarvesterEndTime()) || 0);
  }

  private showTimeLeft(): void {
    const { left } = this;
    // A start must add at least a minute: a wheel that runs for 3600 s can be started again once
    // 3540 s or less are left. A level without a row has 0 s, so its button stays disabled.
    this.view.btnStart.enabled = left <= harvester().seconds - GAIN;
    this.view.txtLastTime.text = left > 0 ? CGame.time.formatSec(left) : LMgr.TN(STOPPED);
  }

  private turnOn(): void {
    // The reminder is offered only while the wheel still runs; the request to start goes out
    // either way.
    if (this.left > 0) offerReminder(Reminder.Taxes);
    MapMgr.it().sendHarvesterRefreshTime();
  }

  /** A share may pay for it. */
  private upgrade(): void {
    // Both must hold for a share; otherwise the window that takes payment opens.
    const canShare = ChannelMgr.it().isWxGameAc() && WXShareData.it().getWxCanShareState(WXShareType._1);
    if (canShare) ChannelMgr.it().share({ shareType: WXShareType._1 });
    else CGame.ui.showPanel('TexCollectionUpgradePanel');
  }

  protected override onDestroyChildren(): void {
    this.wheel?.destroy();
    // Cleared so that no later call sets an action on a destroyed movie.
    this.wheel = null;
  }
}
