// The camp's soldiers: how many are there, when the others are back, and recruits who come at once.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { DateUtils } from '#core/time/DateUtils';
import { getTotalAmount } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import { ItemActionModel } from '#types/cdef/items';
import { e } from '#types/events';
import { UI_ExpeditionBarracksWnd } from '#ui/bindings/ExpeditionRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows the camp's troops against its room, counts down to the moment it is full and leads to the
 * item that recruits more. The method refresh reads the player's expedition data and derives
 * fullAt from it; showTime only turns that moment into text, so it can follow an event of its own
 * without reading the rest again. Nobody is recruited in this class: recruit opens a panel, and
 * the events in regEvent make refresh read the numbers anew.
 */
const IN_BAG = 52557;
const RECRUIT = 52558;
const IS_FULL = 52559;
const TROOPS = 52560;
const FULL_IN = 20726;

export class ExpeditionBarracksWnd extends UIWindow<UI_ExpeditionBarracksWnd> {
  static {
    this.register(UI_ExpeditionBarracksWnd, { title: 52556 });
  }

  private bar!: ComProgressbar;
  /** What a recruit costs. */
  private readonly cost = Global.it().getRecruitCost()[0] ?? [0, 1];
  /** When all are back; 0 when they are. */
  private fullAt = 0;

  override onInit(): void {
    const { view } = this;
    const [item] = this.cost;
    this.captions({ useBtn: RECRUIT });
    this.bar = this.own(ComProgressbar.on(view.progressBar));
    this.bar.label = '';
    view.loadBg.url = 'expeditionMinBg_4_png';
    view.loadIcon.url = itemInfo(item)?.row.Icon ?? '';
    view.hasNumNameStr.text = LMgr.Targs(IN_BAG, getItemName(item));
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.useBtn.onClick(this.recruit, this);
    this.listen(e.e54018, this.refresh);
    this.listenToGoods(this.refresh);
    this.listen(e.e99999, this.showTime);
  }

  /**
   * A missing or zero CId stands for row 1. Without a row the room is 0, which refresh takes as a
   * reason to leave the view as it is.
   */
  private get pool(): { troops: number; room: number } {
    const { CId = 0, ArmNum = 0 } = App.P.getExpedition() ?? {};
    return { troops: ArmNum, room: csvMgr.getDataById('Expedition', CId || 1)?.ArmMax ?? 0 };
  }

  private refresh(): void {
    const { troops, room } = this.pool;
    if (room === 0) return;
    this.bar.max = room;
    this.bar.value = troops;
    this.view.jinduStr.text = LMgr.Targs(TROOPS, troops, room);
    this.view.hasNumStr.text = CMath.numToString(getTotalAmount(this.cost[0]));
    // Cut off at 0, because there may be more troops than room.
    const missing = Math.max(0, room - troops);
    const from = App.P.getExpedition()?.Time ?? 0;
    // Each missing soldier adds one recovery time to the start: with Time 1000, a recovery time of
    // 60 and 3 missing, all are back at 1180.
    this.fullAt = missing > 0 ? from + Global.it().getExpeditionRecoveryTime() * missing : 0;
    this.showTime();
  }

  private showTime(): void {
    // When fullAt is 0 this is negative, so the text is emptied for a full camp just as it is once
    // the moment has passed.
    const left = this.fullAt - CGame.time.serverTime;
    this.view.timeStr.text = left > 0 ? LMgr.Targs(FULL_IN, DateUtils.it().getFormatBySecond1(left)) : '';
  }

  private recruit(): void {
    const { troops, room } = this.pool;
    const [item, each] = this.cost;
    if (troops >= room) {
      tell(IS_FULL);
      return;
    }
    // Limited by the room and by what the bag can pay: 90 troops of 100 and 35 items at 10 each
    // give min(10, 3) = 3. There is room for at least one here, so 0 means that the items don't
    // suffice, and the access panel opens instead.
    const count = Math.min(room - troops, Math.floor(getTotalAmount(item) / each));
    if (count > 0)
      CGame.ui.showPanel('CommonItemUsePanel', item, ItemActionModel.ITEM_EXPEDITION_COST, 0, count);
    else CGame.ui.showPanel('CommonAccessPanel', item);
  }
}
