// A camp: which troops it makes, how much it has in store for them, and what fills it sooner.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { Reminder } from '#data/sharing/MinGameRemindData';
import { offerReminder } from '#data/sharing/offerReminder';
import { now } from '#engine/index';
import { CMapData } from '#map/data/CMapData';
import type { MapUnitData } from '#map/data/MapUnitData';
import { MapMgr } from '#map/messages/MapMgr';
import { type ArmValObj, BuildType } from '#protocol/index';
import { e } from '#types/events';
import { UI_ArmyBuildInfoPanel } from '#ui/bindings/SceneRes';
import type { TextKey } from '#ui/bindings/texts';
import { SpeedUpWindow } from './SpeedUpWindow';
import { armsRow, costOf, StandingTroops, showAbilities } from './troops';

/**
 * Shows one camp's troops beside their next grade, and counts down until its store is full.
 * `onInit` finds the camp by unit id, fills the fixed parts, and then `showStore` works out when
 * the store will be full. The listened events run `showStore` again, and `showTimeLeft` derives
 * the bar, the countdown and the price from that moment. Items and cash are both sent under the
 * camp's build type, and nothing is sent without a camp.
 */
const OK = 23296;
const FILL_NOW = 23295;
const FULL = 21120;
const LABELS = [23297, 23298, 23299, 23300, 23301] as const;

interface Camp {
  title: TextKey;
  reminder: Reminder;
}

const CAMPS: Partial<Record<number, Camp>> = {
  [BuildType.InfantryCamp]: { title: 21115, reminder: Reminder.Infantry },
  [BuildType.CavalryCamp]: { title: 21116, reminder: Reminder.Cavalry },
  [BuildType.ArcherCamp]: { title: 21117, reminder: Reminder.Archers },
};

/** ms in which taps were still meant for the button that trains: it opens this window once the camp runs dry. */
const SETTLES = 900;

/**
 * Counts from `Time`, adding `Second` for each missing unit: with `Time` 1000, `Second` 30 and 80
 * of 100 in store, the camp is full at 1600. A full store gives `Time` itself.
 */
const fullAt = ({ Cur, Max, Time, Second }: ArmValObj): number => Time + Second * (Max - Cur);

export class ArmyBuildInfoPanel extends SpeedUpWindow<UI_ArmyBuildInfoPanel> {
  static {
    this.register(UI_ArmyBuildInfoPanel, { closedBy: ['btnOK', 'bgMask'] });
  }

  protected readonly setting = Global.it().getArmyFastItems();
  protected readonly secondsPerCash = Global.it().getArmyFastEMoneyCost();
  protected readonly cashQuestion = 20101;
  /**
   * Stays null when the map doesn't know the unit; the getters and senders below check for that.
   */
  private camp: MapUnitData | null = null;
  private readonly openedAt = now();
  /** Server time, or 0. */
  private end = 0;

  override onInit(unitId: string): void {
    const { view } = this;
    this.camp = CMapData.it().getUnitByID(unitId);
    // Undefined for a missing unit or a building that is no camp. The window then has an empty
    // title, no troops and no reminder, but the store is still drawn.
    const kind = this.camp && CAMPS[this.camp.buildType];
    this.frame.setTitle(kind ? LMgr.TN(kind.title) : '');
    const labels = [view.txtInfo_1, view.txtInfo_2, view.txtInfo_3, view.txtInfo_4, view.txtInfo_5];
    for (const [i, label] of labels.entries()) label.text = LMgr.TN(LABELS[i]);
    this.captions({ btnFast: FILL_NOW, btnOK: OK });
    const troops = kind ? armsRow(this.row?.Production ?? 0) : null;
    if (troops) this.showTroops(troops);
    this.startSpeedUp();
    this.showStore();
    if (kind) this.remind(kind.reminder);
  }

  protected override regEvent(): void {
    // One handler serves the three events, because it reads the store afresh and needs nothing
    // from the event.
    for (const event of [e.e23001, e.e23002, e.e20030] as const) this.listen(event, this.showStore);
  }

  private get row() {
    return this.camp?.IsBuildUnit ? csvMgr.getDataById('Build', this.camp.cfgID) : null;
  }

  /**
   * Looked up by build type, not by unit, and read anew at each use, so a replaced record is
   * picked up without keeping a copy here.
   */
  private get store(): ArmValObj | null {
    return this.camp && CMapData.it().getArmyBuildInfoByType(this.camp.buildType);
  }

  private showTroops(troops: Row<'Arms'>): void {
    const { view } = this;
    this.own(new StandingTroops(view.comArmy)).show(troops);
    const [resource, amount] = costOf(troops) ?? [0, 0];
    App.U.setCommonCostInfo(view.iconCost, resource);
    view.txtCost.text = CMath.numToString(amount);
    view.txtArmyName.text = LMgr.TC(troops.Name);
    showAbilities(
      [
        ...[view.txtCurAttrib1, view.txtCurAttrib2, view.txtCurAttrib3],
        ...[view.txtCurAttrib4, view.txtCurAttrib5, view.txtCurAttrib6],
      ],
      troops,
    );
    // Without a next grade `IsMax` goes on and the labels for the next troops are left untouched.
    const next = armsRow(troops.NextId);
    view.IsMax.isOn = !next;
    if (!next) return;
    view.txtNextArmyName.text = LMgr.TC(next.Name);
    showAbilities(
      [
        ...[view.txtNextAttrib1, view.txtNextAttrib2, view.txtNextAttrib3],
        ...[view.txtNextAttrib4, view.txtNextAttrib5, view.txtNextAttrib6],
      ],
      next,
    );
  }

  private showStore(): void {
    this.end = this.store ? fullAt(this.store) : 0;
    this.showItems();
  }

  private showSupplies(): void {
    const { store, view } = this;
    // Without a store record the row's `Value` stands for both numbers, so the bar looks full, in
    // keeping with an `end` of 0.
    const room = this.row?.Value ?? 0;
    const { Cur, Max } = store ?? { Cur: room, Max: room };
    view.comArmCount.max = Max;
    // The bar stops at its end while the text keeps the real count: 120 of 100 fills the bar to
    // 100 and reads "120/100".
    view.comArmCount.value = Math.min(Cur, Max);
    view.titleStr.text = `${Cur}/${Max}`;
  }

  /**
   * Draws the supplies too, so count and countdown change together, and hands the seconds left
   * back to the caller.
   */
  protected showTimeLeft(): number {
    this.showSupplies();
    const left = CGame.time.getLastSec(this.end);
    this.view.IsFull.isOn = left === 0;
    this.view.txtRTime.text = left > 0 ? CGame.time.formatSec(left) : LMgr.TN(FULL);
    this.showPrice(left);
    return left;
  }

  /** While it is well below full. */
  private remind(reminder: Reminder): void {
    const { store } = this;
    // The setting is in ten-thousandths of the store that must be missing: 2000 gives a limit of
    // 0.8, so a store for 500 brings the offer below 400, but not at 400.
    const limit = 1 - Global.it().getSubscribeLimidArmVal() / 10_000;
    if (store && store.Cur < store.Max * limit) offerReminder(reminder);
  }

  protected sendItems(index: number, amount: number): void {
    // A tap 900 ms after opening is still dropped, one at 901 ms goes through. Without the wait, a
    // tap begun on the training button could spend an item.
    if (this.camp && now() - this.openedAt > SETTLES)
      MapMgr.it().sendArmyTrainFastExItem(this.camp.buildType, index, amount);
  }

  protected sendCash(): void {
    if (this.camp) MapMgr.it().sendArmyTrainFastExEMoney(this.camp.buildType);
  }
}
