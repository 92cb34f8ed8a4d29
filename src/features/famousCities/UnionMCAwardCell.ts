// An award of the alliance's famous cities: what is left of it, and for the leader the way to hand it out.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { MCData } from '#data/famousCities/MCData';
import { MingChenMgr } from '#data/famousCities/MingChenMgr';
import type { ItemPair, Time } from '#protocol/index';
import { e } from '#types/events';
import type { UI_UnionMCAwardCell } from '#ui/bindings/UnionRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { contentOfBox, HEIGHT, type MCViewAwardData, MCViewType, nameOfCity } from './awardEntries';
import { showCountdown } from './countdown';
import type { DueRewards } from './DueRewards';

const NAME = 21709;

/** Pages of `AwardModel`. */
const enum Model {
  Award = 0,
  Title = 1,
  Later = 2,
  Countdown = 3,
}

/**
 * One class draws every kind of row in the list: `setData` picks a page of `AwardModel` and a
 * height to go with it. Rows are used again for other entries, so each call has to reset what the
 * last one left behind.
 */
export class UnionMCAwardCell extends UIComponent<UI_UnionMCAwardCell> {
  private icon!: CAwardIcon;
  private bar!: ComProgressbar;
  private showContent!: ShowRows<Readonly<ItemPair>>;
  private due!: DueRewards;
  private shown: MCViewAwardData | null = null;
  /**
   * 0 means that no countdown runs, and `tick` then leaves the row alone.
   */
  private reward: Time = 0;

  /**
   * `due` comes from the window, which gives the same one to all its rows. Thus it outlives the
   * entry that a row happens to show.
   */
  override onInit(due: DueRewards): void {
    const { view } = this;
    this.due = due;
    this.icon = this.own(CAwardIcon.on(view.awIcon, { name: true, amount: true }));
    this.bar = this.own(ComProgressbar.on(view.barTime));
    this.showContent = this.rowsOf(view.ptList, CAwardIcon, null, { amount: true });
    this.captions({ fenPeibtn: 23062, desStr_4: 23064, desStr_2: 23065 });
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.tick);
    this.view.fenPeibtn.onClick(this.handOut, this);
  }

  setData(entry: MCViewAwardData): void {
    this.shown = entry;
    // Stops the countdown of the previous entry; otherwise a row that has become a title would go
    // on asking for a city's awards.
    this.reward = 0;
    this.viewName = 'title';
    const { viewType } = entry;
    if (viewType === MCViewType.Award || viewType === MCViewType.NextReward) this.showAward(entry);
    else if (viewType === MCViewType.DescFree) this.become(Model.Later, HEIGHT.free);
    else {
      this.become(Model.Title, HEIGHT.title);
      this.view.titleCell.title = entry.title;
      this.view.titleCell.bgType.isOn = viewType === MCViewType.RedTitle;
    }
  }

  private become(model: Model, height: number): void {
    this.view.AwardModel.selectedIndex = model;
    this.view.height = height;
  }

  private showAward({
    viewType,
    cityID,
    title,
    desc,
    awards,
    fenPeiAwardType,
    fenPeiAwardAmount,
  }: MCViewAwardData): void {
    const { view } = this;
    // The name tells award rows apart by what the leader hands out; the game test finds the button
    // of a row as `award_0/fenPeibtn`.
    this.viewName = `award_${fenPeiAwardType}`;
    // An entry without awards gives item 0, which clears the icon further down.
    const [item = 0] = awards[0] ?? [];
    const content = contentOfBox(Number(item));
    const isRepeated = viewType === MCViewType.NextReward;
    // A box needs space for its contents, so its row is 328 high instead of 188, with or without a
    // countdown.
    this.become(isRepeated ? Model.Countdown : Model.Award, content.length > 0 ? HEIGHT.box : HEIGHT.award);
    view.titleStr_0.text = LMgr.Targs(NAME, nameOfCity(cityID), title);
    view.desStr_0.text = desc;
    view.desStr_4.visible = content.length > 0;
    view.IsCanReward.isOn = App.F.IsUnionMaster();
    if (item) this.icon.setConfigData(Number(item), fenPeiAwardAmount);
    else this.icon.clear();
    this.showContent(content);
    if (!isRepeated) return;
    // The time comes from the data, not from the entry, and an unknown city counts as 0.
    this.reward = MCData.it().getCityAwardInfoByID(cityID)?.rewardTime ?? 0;
    // The bar shows the time that has passed: with a full span of 3600 seconds and 900 left it
    // stands at 2700. More time left than the span gives 0, not a negative value.
    showCountdown(this.bar, this.reward);
  }

  private tick(): void {
    // Rows that the list keeps for later still hear of every second.
    if (this.reward <= 0 || !this.shown || !this.isShow()) return;
    showCountdown(this.bar, this.reward);
    const { cityID } = this.shown;
    // Without `isDue` an expired countdown would send a query with every tick. The game test
    // counts three of them in the minute around the moment of the reward.
    if (this.due.isDue(cityID, this.reward)) MingChenMgr.it().sendQueryCityAward([cityID]);
  }

  /**
   * The panel learns from the city and the award type what is to be handed out; before the first
   * `setData` there is nothing to pass on.
   */
  private handOut(): void {
    if (this.shown) CGame.ui.showPanel('MCFenPeiWnd', this.shown.cityID, this.shown.fenPeiAwardType);
  }
}
