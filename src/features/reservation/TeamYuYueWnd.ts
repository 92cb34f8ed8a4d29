// The player's team before the game opens, and what its size brings.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { getPlayerHeadUrl } from '#data/items/names';
import { reservationSettings } from '#data/reservation/YuYueData';
import { YuYueMgr } from '#data/reservation/YuYueMgr';
import type { ItemPair } from '#protocol/index';
import type { TeamMem } from '#protocol/reservation';
import { WX_SHARE_TYPE } from '#types/cdef/social';
import { e } from '#types/events';
import { type UI_TeamAwardCell, UI_TeamYuYueWnd } from '#ui/bindings/YuYueRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { TeamPart, TeamTaskHeadNameCell } from '#ui/common/rows/TeamTaskHeadCell';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows the player's team as a fixed row of places, and the rewards for its size. Rewards and
 * number of places come from the settings once, at the opening; the members follow with e66006,
 * which replaces the team and redraws the places. Drawing and tapping both go by the index in the
 * team: one without a member is a free place, and a member at 0 is the leader.
 */
export class TeamAwardCell extends UIComponent<UI_TeamAwardCell> {
  static {
    register('TeamAwardCell', this);
  }

  private showAward!: ShowRows<ItemPair>;

  override onInit(): void {
    this.showAward = this.rowsOf(this.view.list, CItemIcon, null, { amount: true });
  }

  /** `size` "0" stands for the leader. */
  show(size: string, award: readonly ItemPair[]): void {
    // The size is part of the picture's name, so "3" loads yuYueTeam_3_png; a new size in the
    // settings needs a picture to match.
    this.view.loadIcon.url = `yuYueTeam_${size}_png`;
    this.showAward(award);
  }
}

export class TeamYuYueWnd extends UIWindow<UI_TeamYuYueWnd> {
  static {
    this.register(UI_TeamYuYueWnd, { title: 53817 });
  }

  private team: readonly TeamMem[] = [];

  override onInit(): void {
    const { str, awardList, headList } = this.view;
    // Without settings there are no rewards and no places, and the window still opens.
    const { Conf = {}, LeadAward, MaxNum = 0 } = reservationSettings()?.Team ?? {};
    str.text = LMgr.TN(53517);
    // The leader's reward is appended so that it stands last: sizes 2 and 5 give "2", "5", "0". As
    // a key of Conf, "0" would come first.
    const awards = [...Object.entries(Conf), ...(LeadAward ? ([['0', LeadAward]] as const) : [])];
    this.rowsOf(awardList, TeamAwardCell, (cell, [size, award]: (typeof awards)[number]) =>
      cell.show(size, award),
    )(awards);
    this.list(headList, TeamTaskHeadNameCell, this.drawPlace);
    headList.itemCount = MaxNum;
    YuYueMgr.it().C2STeamQuery();
  }

  private drawPlace(cell: TeamTaskHeadNameCell, index: number): void {
    const member = this.team[index];
    // Place 0 counts as the leader's only once a member is there; while it is free, it is drawn
    // like any other free place.
    cell.upData_2({
      jobValue: member && index === 0 ? TeamPart.Leader : TeamPart.Member,
      headType: member ? 0 : 1,
      headStr: member ? getPlayerHeadUrl(member.Head) : '',
      nameStr: member?.Name,
    });
    cell.setCB(this.onPlace, this, index);
  }

  /** Free places invite. */
  private onPlace(index: number): void {
    // Looks at the team as it is at the tap, so a place that has been filled meanwhile no longer
    // invites.
    if (!this.team[index]) ChannelMgr.it().share({ shareType: WX_SHARE_TYPE.YYTeamSHARE });
  }

  protected override regEvent(): void {
    this.listen(e.e66006, ({ List = [] }) => {
      this.team = List;
      // The number of places stays at MaxNum, so drawing them anew is enough.
      this.view.headList.refresh();
    });
  }
}
