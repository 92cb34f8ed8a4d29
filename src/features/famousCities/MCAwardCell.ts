// An award that can be won in the war for the famous cities, or the time until a city pays its holders again.
import { MCData } from '#data/famousCities/MCData';
import { MingChenMgr } from '#data/famousCities/MingChenMgr';
import { getSortAwardList } from '#data/items/awards';
import { itemInfo } from '#data/items/itemInfo';
import { Item_Type, type ItemPair, type Time } from '#protocol/index';
import { e } from '#types/events';
import type { UI_MCAwardCell } from '#ui/bindings/UnionRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { contentOfBox, HEIGHT, type MCViewAwardData, MCViewType } from './awardEntries';
import { showCountdown } from './countdown';
import type { DueRewards } from './DueRewards';

/** Pages of `awardType`. */
const enum Model {
  Award = 0,
  Soon = 3,
  Countdown = 4,
  Later = 5,
}

/**
 * `reward` is the switch between the two uses of this cell: `setData` clears it, only `showNext`
 * sets it, and `tick` does nothing while it is 0. A cell that showed a countdown and is then given
 * an ordinary award therefore stops counting.
 */
export class MCAwardCell extends UIComponent<UI_MCAwardCell> {
  private icon!: CAwardIcon;
  private bar!: ComProgressbar;
  private showContent!: ShowRows<Readonly<ItemPair>>;
  /**
   * With null the cell still counts down, but never asks the server.
   */
  private due: DueRewards | null = null;
  private city = 0;
  private reward: Time = 0;

  /** Only who shows times until the next award gives `due`. */
  override onInit(due: DueRewards | null = null): void {
    const { view } = this;
    this.due = due;
    this.icon = this.own(CAwardIcon.on(view.awIcon, { name: true, amount: true }));
    this.bar = this.own(ComProgressbar.on(view.proBar));
    this.showContent = this.rowsOf(view.ptList, CAwardIcon, null, { amount: true });
    this.captions({ fenPeibtn: 23092, desStr_2: 23094, titleStr_2: 23095, desStr_4: 23096 });
    // Stays hidden unless `setCallBack` is used.
    view.fenPeibtn.visible = false;
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.tick);
  }

  /** Shows the button that hands out. */
  setCallBack<Args extends unknown[]>(call: (...args: Args) => unknown, owner: object, ...args: Args): void {
    this.view.fenPeibtn.visible = true;
    // `args` are those given when the callback was set, and `owner` becomes its `this`.
    this.view.fenPeibtn.onClick(() => call.apply(owner, args), this);
  }

  /** Tells how high it is. */
  setData(entry: MCViewAwardData): number {
    // Cleared before the branches, so that an earlier city's time can't go on running under the
    // new entry.
    this.reward = 0;
    this.city = entry.cityID;
    if (entry.viewType === MCViewType.NextReward) this.showNext();
    else if (entry.viewType === MCViewType.DescFree) this.become(Model.Later, HEIGHT.wait);
    else this.showAward(entry);
    // Each branch has set the height through `become` by now, so the caller can size its row with
    // it.
    return this.view.height;
  }

  private become(model: Model, height: number): void {
    this.view.awardType.selectedIndex = model;
    this.view.height = height;
  }

  private showAward({ title, desc, awards }: MCViewAwardData): void {
    // Only the first pair is shown. Its parts go through `Number`, so '1001' and '5' become 1001
    // and 5; with no pair at all both are 0.
    const [item = 0, amount = 0] = (awards[0] ?? []).map(Number);
    const isBox = itemInfo(item)?.type === Item_Type.Box;
    const content = isBox ? getSortAwardList(contentOfBox(item)) : [];
    // A box without known contents is laid out like a plain item, at the lower height.
    this.become(Model.Award, content.length > 0 ? HEIGHT.box : HEIGHT.award);
    this.view.titleStr_0.text = title;
    this.view.desStr_0.text = desc;
    this.view.desStr_4.visible = content.length > 0;
    if (item) this.icon.setConfigData(item, amount);
    else this.icon.clear();
    // Runs with an empty list too, which takes away the contents of a box shown here before.
    this.showContent(content);
  }

  private showNext(): void {
    // An unknown city counts as time 0 and gets the `Soon` page, without a countdown.
    this.reward = MCData.it().getCityInfoByID(this.city)?.rewardTime ?? 0;
    this.become(this.reward > 0 ? Model.Countdown : Model.Soon, HEIGHT.wait);
    // Draws the bar at once instead of leaving it stale until the next tick.
    if (this.reward > 0) showCountdown(this.bar, this.reward);
  }

  private tick(): void {
    if (this.reward <= 0 || !this.isShow()) return;
    showCountdown(this.bar, this.reward);
    // Once the time has come, this asks again after each pause for as long as `reward` stays the
    // same: for 1000 at 1000, 1010, 1020. `due` remembers by city, so cells sharing one don't ask
    // twice for the same reward.
    if (this.due?.isDue(this.city, this.reward)) MingChenMgr.it().sendQueryCityInfo(this.city);
  }
}
