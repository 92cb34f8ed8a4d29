// Tasks that bring scouts for the cards; they can be bought, too.

import { App } from '#core/hub/App';
import { GO } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import type { Goal } from '#data/activities/goals';
import { itemInfo } from '#data/items/itemInfo';
import { NewJumpData } from '#data/jumps/NewJumpData';
import { AwardStatu, type ItemPair } from '#protocol/index';
import { ButtonColor } from '#types/cdef/screens';
import { e } from '#types/events';
import { type UI_HeroKeepTaskCell, UI_HeroKeepTaskPanel } from '#ui/bindings/ActivityRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { hasClosed, IS_OVER, isClosed } from '../parts/isClosed';
import { buyScouts, scoutCost } from './scouts';
import { cardTasks } from './tasks';

/**
 * Lists the tasks that bring scouts, shows how many are held and sells single ones. The entry
 * given at opening stays for the life of the window; tasks, states and stock are read again at
 * each draw, which follows every event that may change them. A tap on a task's button comes back
 * to the panel, which claims the reward or leads to where the task can be done. Once the activity
 * has closed, buying and running tasks are marked as over.
 */
const BUY_SCOUTS = 23022;
const HELD = 30002;
const PROGRESS = 30046;
/** Of the button, by the task's state. */
const BUTTONS = {
  [AwardStatu.Running]: GO,
  [AwardStatu.Claimable]: 21278,
  [AwardStatu.Claimed]: 21475,
} as const;

export class HeroKeepTaskPanel extends UIWindow<UI_HeroKeepTaskPanel> {
  static {
    this.register(UI_HeroKeepTaskPanel, { title: 55101 });
  }

  private entry!: Entry;
  private showTasks!: ShowRows<Goal>;

  override onInit(entry: Entry): void {
    const { lstTask, iconLoader } = this.view;
    this.entry = entry;
    this.captions({ txtTitle: 21489 });
    iconLoader.url = itemInfo(scoutCost().item)?.row.Icon ?? '';
    lstTask.setVirtual();
    // Rows of a virtual list are used again for other tasks, so the callback is set together with
    // the content. Otherwise a tap could follow the task that the row showed before.
    this.showTasks = this.rowsOf(lstTask, HeroKeepTaskCell, (row, task: Goal) => {
      row.upData(task);
      row.setCB(this.follow, this, task);
    });
    this.draw();
  }

  protected override regEvent(): void {
    // Each tap asks for one scout, and for none if isClosed objects.
    this.view.btnBuy.onClick(() => isClosed(this.entry) || buyScouts(this.entry, 1), this);
    for (const change of [e.e32020, e.e32022, e.e50000] as const) this.listen(change, this.draw);
  }

  private draw(): void {
    const { btnBuy } = this.view;
    btnBuy.grayed = hasClosed(this.entry.cfg.Id);
    // Reads the grayed state just set above, so the two lines can't change places.
    btnBuy.title = LMgr.TN(btnBuy.grayed ? IS_OVER : BUY_SCOUTS);
    this.view.txtValue.text = LMgr.Targs(HELD, CMath.numToString(scoutCost().held));
    this.showTasks(cardTasks(this.entry));
  }

  /**
   * A claimable task is claimed, also after the close. A running one leads on only if it has a
   * jump and its activity is still open: with jump 0 nothing happens. A claimed one does nothing.
   */
  private follow({ state, id, switchId, jump }: Goal): void {
    if (state === AwardStatu.Claimable) ActivityMgr.it().C2SActivityHeroLineAward(id, switchId);
    const leadsOn = state === AwardStatu.Running && jump > 0 && !hasClosed(switchId);
    // The lookup takes and gives a list. If it's empty, there's no way to follow and the player
    // stays here.
    const [way] = leadsOn ? NewJumpData.getJumpData([jump]) : [];
    if (way) NewJumpData.commonJumpUI(way);
  }
}

class HeroKeepTaskCell extends Tappable<UI_HeroKeepTaskCell> {
  static {
    register('HeroKeepTaskCell', this);
  }

  private showAwards!: ShowRows<Readonly<ItemPair>>;

  override onInit(): void {
    this.showAwards = this.rowsOf(this.view.lstReward, CAwardIcon, null, { amount: true });
  }

  /** Only the button calls back. */
  protected override regEvent(): void {
    this.view.btn.onClick(this.tapped, this);
  }

  upData({ title, value, count, state, reward, jump, switchId }: Goal): void {
    const { txtName, btn, Model } = this.view;
    txtName.text = title + LMgr.Targs(PROGRESS, CMath.numToString(value), CMath.numToString(count));
    // The state's number is also the index of the page in Model, so the two must keep the same
    // order.
    Model.selectedIndex = state;
    // Only a running task can be missed. One that was reached before the close keeps its button
    // for claiming.
    const isMissed = state === AwardStatu.Running && hasClosed(switchId);
    btn.title = LMgr.TN(isMissed ? IS_OVER : BUTTONS[state]);
    btn.ButtonColor.selectedIndex =
      state === AwardStatu.Running ? ButtonColor.BTN_COLOR_BLUE : ButtonColor.BTN_COLOR_YELLOW;
    // A running task without a jump has no button, as there'd be nowhere to go. When it becomes
    // claimable the button appears, whatever the jump.
    btn.visible = jump > 0 || state !== AwardStatu.Running;
    // Gray only marks the button here; follow checks state and close for itself.
    btn.grayed = isMissed || state === AwardStatu.Claimed;
    this.showAwards(App.U.getSortAwardList(reward));
  }
}
