// Shortens the healing of everybody who is treated in the infirmary.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import { e } from '#types/events';
import { UI_SpeedUpPanel } from '#ui/bindings/SceneRes';
import { SpeedUpWindow } from './SpeedUpWindow';

const TIME_LEFT = 23242;
const OR_AT_ONCE = 23241;
const HEAL_NOW = 23243;

/**
 * Fills in what SpeedUpWindow leaves open: the items, the price of a second, the time left and the
 * two requests. Picking items and asking before payment stay in the base class.
 */
export class SpeedUpPanel extends SpeedUpWindow<UI_SpeedUpPanel> {
  static {
    this.register(UI_SpeedUpPanel, { title: 20109 });
  }

  protected readonly setting = Global.it().getArmyRecoveryFastItems();
  protected readonly secondsPerCash = Global.it().getArmyRecoveryFastEMoneyCost();
  protected readonly cashQuestion = 20102;

  override onInit(): void {
    this.captions({ txtInfo_1: TIME_LEFT, txtInfo_2: OR_AT_ONCE, btnFast: HEAL_NOW });
    // Has to run before showItems, as it loads the items and tells the list how to draw them.
    this.startSpeedUp();
    this.showItems();
  }

  protected override regEvent(): void {
    // After these events the list is drawn again and the best item chosen anew.
    for (const event of [e.e23001, e.e23002] as const) this.listen(event, this.showItems);
    for (const event of [e.e20020, e.e20060] as const) this.listen(event, this.followHealing);
  }

  /** Closes once everybody is well. */
  private followHealing(): void {
    const city = CMapData.it();
    // While this flag is up the city's state is not judged, so the window neither closes nor
    // redraws.
    if (city.getRefreshLockedFlag()) return;
    if (!city.IsHospitalWork() || city.getTotalHospotalTime() === 0) this.hiddenSelf();
    else this.showItems();
  }

  /**
   * The base class calls this whenever it needs the time, so the clock and the cash price are
   * always written from the same number of seconds.
   */
  protected showTimeLeft(): number {
    const left = CMapData.it().getTotalHospotalTime();
    this.view.titleStr.text = CGame.time.formatSec(left);
    this.showPrice(left);
    return left;
  }

  /**
   * The index is a place in setting, not the id of an item.
   */
  protected sendItems(index: number, amount: number): void {
    MapMgr.it().sendArmyRecoveryFastAllItem(index, amount);
  }

  protected sendCash(): void {
    MapMgr.it().sendArmyRecoveryFastAllEMoney();
  }
}
