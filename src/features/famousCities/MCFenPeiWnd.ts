// Where the leader hands out what a famous city yields, one member and one amount at a time.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { MCData } from '#data/famousCities/MCData';
import { MingChenMgr } from '#data/famousCities/MingChenMgr';
import { itemInfo } from '#data/items/itemInfo';
import { aboutItem, getPlayerHeadUrl } from '#data/items/names';
import { tell } from '#data/tell';
import { FCRewardType, type GangMember } from '#protocol/index';
import { e } from '#types/events';
import { UI_MCFenPeiWnd } from '#ui/bindings/UnionRes';
import { CommonGroupSlider, SliderTitle } from '#ui/common/controls/CommonGroupSlider';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { EmperorPlayerIcon } from '#ui/common/icons/EmperorPlayerIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * The leader picks a member from the list and an amount on the slider, and `give` sends both to
 * the server. Stock, cap and amounts already received aren't stored here: getters read them anew
 * from the data at each use. `give` changes none of them itself; the event `e32004` leads to
 * `refresh`, which redraws icon, members and slider together. `city` and `kind` are fixed at
 * opening and decide which stock is shared out.
 */
const RECEIVED = 20798;
const AS_MANY_AS_YOU_LIKE = 20799;
const MOST = 20800;
const NOTHING_LEFT = 20805;
const HAS_ENOUGH = 22063;

/** The most that one member may be given; 0 is any amount. */
const CAPS: Readonly<Partial<Record<FCRewardType, () => number>>> = {
  // Functions rather than numbers, so the limit is read from `Global` when it is needed and not
  // when this module loads. A kind missing here has no cap.
  [FCRewardType.AttSplitReward]: () => Global.it().getMCMaxAttSplitRewardMax(),
  [FCRewardType.HoldSplitReward]: () => Global.it().getMCMaxHoldSplitRewardMax(),
  [FCRewardType.SpecialReward]: () => Global.it().getMCMaxSpecialRewardSplitLimit(),
};

export class MCFenPeiWnd extends UIWindow<UI_MCFenPeiWnd> {
  static {
    this.register(UI_MCFenPeiWnd, { title: 20797, coversMap: true });
  }

  private city = 0;
  private kind = FCRewardType.AttSplitReward;
  private allies: readonly GangMember[] = [];
  /**
   * 0 means nobody is chosen yet.
   */
  private chosen = 0;
  private icon!: CItemIcon;
  private slider!: CommonGroupSlider;
  private showMembers!: ShowRows<GangMember>;

  override onInit(city = 0, kind = FCRewardType.AttSplitReward): void {
    const { view } = this;
    // Both are set first because each getter used by `refresh` depends on them.
    this.city = city;
    this.kind = kind;
    this.captions({ btn: 23090, txtDesc: 23091 });
    this.icon = this.own(CItemIcon.on(view.itemIcon));
    this.icon.isShowNum = true;
    this.slider = this.own(CommonGroupSlider.on(view.slider));
    this.slider.isWideTitle = true;
    this.slider.titleType = SliderTitle.ValueAndMax;
    view.listUsers.setVirtual();
    this.showMembers = this.rowsOf(view.listUsers, EmperorPlayerIcon, this.drawMember);
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e32004, this.refresh);
    this.view.btn.onClick(this.give, this);
  }

  private get award() {
    return MCData.it().getCityAwardInfoByID(this.city);
  }

  /**
   * Also 0 while the city's award isn't known.
   */
  private get left(): number {
    return this.award?.amountOf(this.kind) ?? 0;
  }

  private get cap(): number {
    return CAPS[this.kind]?.() ?? 0;
  }

  /**
   * Counted for this window's kind only; what the member got of other kinds doesn't matter here.
   */
  private given(member: number): number {
    return this.award?.getMemberSplitCount(this.kind, member) ?? 0;
  }

  // ---- what it shows -----------------------------------------------------------------------------------------------

  private refresh(): void {
    const { view, cap, award } = this;
    const [item = 0] = award?.getItemsByType(this.kind) ?? [];
    const row = itemInfo(item)?.row;
    this.icon.setConfigData(item, this.left);
    if (row) {
      view.txtItemName.text = LMgr.TC(row.Name);
      view.txtItemDesc.text = aboutItem(row);
    }
    view.txtDesc.text = cap > 0 ? LMgr.Targs(MOST, cap) : LMgr.TN(AS_MANY_AS_YOU_LIKE);
    // Without award data the member list and the choice stay as they are.
    if (award) {
      const all = Object.values(App.F.getMyFamilyMemberList() ?? {}).filter((member) => member !== undefined);
      // Highest position first. `filter` has already made a new array, so sorting in place leaves
      // the family's own data alone.
      this.allies = all.sort((a, b) => b.Position - a.Position);
      // Picks the first member only when nobody is chosen, so a refresh after handing out keeps
      // the leader's choice.
      this.chosen ||= this.allies[0]?.MemberId ?? 0;
    }
    this.showMembers(this.allies);
    this.setSlider();
  }

  private drawMember(icon: EmperorPlayerIcon, member: GangMember): void {
    const { MemberId, MemberName, HeadId, MemberLevel, Power, Position } = member;
    const given = this.given(MemberId);
    icon.viewName = `member_${MemberId}`;
    icon.setPlayerInfo(MemberName, getPlayerHeadUrl(HeadId), MemberLevel, Power);
    icon.setGangPosition(Position);
    // Someone who has received 3 shows 3/5 under a cap of 5, and just 3 where there is no cap.
    icon.setExTitle(LMgr.Targs(RECEIVED, this.cap > 0 ? `${given}/${this.cap}` : given));
    icon.isSelected = MemberId === this.chosen;
    icon.setCB(() => this.choose(MemberId), this);
  }

  private choose(member: number): void {
    this.chosen = member;
    // Draws the rows again so that the mark moves from the old choice to the new one.
    this.view.listUsers.refresh();
    this.setSlider();
  }

  private setSlider(): void {
    const { cap, left } = this;
    // What the member may still get, or the stock if that is smaller. With a cap of 5, 3 given and
    // 10 left, the slider runs from 1 to 2.
    const most = cap > 0 ? Math.min(cap - this.given(this.chosen), left) : left;
    // A member who has reached the cap gives a `most` of 0, and the slider then rests at 0 instead
    // of offering 1.
    const least = cap > 0 && most < 1 ? 0 : 1;
    this.slider.setRange(least, most, least);
  }

  // ---- handing out -------------------------------------------------------------------------------------------------

  private give(): void {
    const { cap, left, chosen, slider } = this;
    if (!chosen) return;
    // The member's cap is tested before the stock, so a full member is reported as such even when
    // nothing is left.
    if (cap > 0 && this.given(chosen) >= cap) tell(HAS_ENOUGH);
    else if (left > 0 && slider.value > 0 && slider.value <= left)
      MingChenMgr.it().sendSplitCityAward(this.city, this.kind, chosen, slider.value);
    else tell(NOTHING_LEFT);
  }
}
