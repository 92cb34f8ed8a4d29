// The members of an alliance by their posts, and what the player may do about each.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LV_SHORT, ONLY_OFFICERS, POWER } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { tell } from '#data/tell';
import type { ById, GangMember, GangPosition } from '#protocol/index';
import { MemberListFor } from '#types/cdef/social';
import { e } from '#types/events';
import { type UI_ShrinkMemberUnionCell, UI_UnionMemberListWnd } from '#ui/bindings/UnionRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { canManage, type MemberRow, type PostRow, type Row, rowsFor } from './memberRows';
import { talkTo } from './talkTo';

const HAND_OVER = 50159;
const ASK_HAND_OVER = 50161;
/** Heights of a row that is a post, and of one that is a member. */
const POST_HEIGHT = 64;
const MEMBER_HEIGHT = 124;

/**
 * Pages of hideCell. The tap on a whole row reads the page to tell a post from a member.
 */
const enum Kind {
  Post = 0,
  Member = 1,
}

/**
 * The spot on the map that an invited member is asked to move to.
 */
export interface InvitedTo {
  clickChangePoint: { x: number; y: number };
}

/**
 * take stores the members, refresh has rowsFor turn them into rows of posts and members, and
 * drawRow fills a cell for each. A tap comes back through turn, which folds a post, or act, which
 * does what the window was opened for.
 */
export class UnionMemberListWnd extends UIWindow<UI_UnionMemberListWnd> {
  static {
    this.register(UI_UnionMemberListWnd, { title: 50158, coversMap: true, is: ['membersOnly'] });
  }

  private purpose = MemberListFor.Looking;
  private allianceId = 0;
  private place: InvitedTo['clickChangePoint'] | null = null;
  /**
   * Replaced as a whole by take and kept, so that folding a post needs no new request.
   */
  private all: ById<GangMember> = {};
  /**
   * Holds just the posts the player has turned. rowsFor gets the map too, and its answer comes
   * back as isOpen on each row.
   */
  private readonly open = new Map<GangPosition, boolean>();
  private showRows!: ShowRows<Row>;

  override onInit(purpose: MemberListFor, allianceId: number, invited: InvitedTo | null = null): void {
    // Purpose, alliance and showRows have to be set before take below, because it draws at once
    // with them.
    this.purpose = purpose;
    this.allianceId = allianceId;
    this.place = invited?.clickChangePoint ?? null;
    this.view.list.setVirtual();
    this.showRows = this.rowsOf(this.view.list, ShrinkMemberUnionCell, this.drawRow);
    // The own alliance's list is at hand and shown right away. The request after it still goes
    // out, and its answer replaces this one.
    if (allianceId === App.P.getGangId()) this.take(App.F.getMyFamilyMemberList() ?? {});
    if (allianceId > 0) UnionMgr.it().C2SGangMemberList(allianceId);
  }

  protected override regEvent(): void {
    // Lists of other alliances come by the same event and are dropped here. One without MemberMap
    // counts as empty, and take ignores it.
    this.listen(e.e33029, ({ GangId, MemberMap = {} }) => GangId === this.allianceId && this.take(MemberMap));
    // Closes the window where it was opened to hand over the lead; for other purposes it stays.
    this.listen(e.e33032, () => this.purpose === MemberListFor.HandingOver && this.hiddenSelf());
  }

  private take(members: ById<GangMember>): void {
    // An empty list does not wipe members already shown.
    if (Object.keys(members).length === 0) return;
    this.all = members;
    this.refresh();
  }

  private refresh(): void {
    this.showRows(rowsFor(this.all, this.allianceId, this.purpose, this.open));
  }

  private drawRow(cell: ShrinkMemberUnionCell, row: Row): void {
    // Only rows of posts have this field, so it tells the two kinds apart, for the compiler as
    // well.
    if ('post' in row) cell.showPost(row, () => this.turn(row));
    else cell.showMember(row, () => this.act(row.member));
  }

  private turn({ post, isOpen }: PostRow): void {
    // Goes by the row as drawn, not by the map, which may have no entry yet: a post drawn open is
    // stored as false, and the redraw folds it.
    this.open.set(post, !isOpen);
    this.refresh();
  }

  // ---- what can be done --------------------------------------------------------------------------------------------

  private act(member: GangMember): void {
    // The purpose comes before the rights: while handing over or inviting, a tap never leads to
    // managing or talking.
    if (this.purpose === MemberListFor.HandingOver) askHandOver(member);
    else if (this.purpose === MemberListFor.Inviting) this.invite(member);
    else if (canManage(member)) CGame.ui.showPanel('ManagementJobUnionWnd', member);
    else talkTo(member);
  }

  private invite({ MemberId }: GangMember): void {
    // Without a post that may manage, the reason is told. Without a spot on the map nothing is
    // sent.
    if (!App.F.IsUnionManageUser()) tell(ONLY_OFFICERS);
    else if (this.place) UnionMgr.it().C2SWMMoveCityReq(MemberId, this.place.x, this.place.y);
  }
}

function askHandOver(member: GangMember): void {
  const text = LMgr.Targs(ASK_HAND_OVER, playerText(member.MemberName), App.F.getJobNameStr(0));
  // The lead is tested when the player agrees, not when the question opens, as it may have changed
  // in between.
  const onOk = (): void => {
    if (App.F.IsUnionMaster()) UnionMgr.it().C2SGangDemise(member);
    else tell(ONLY_OFFICERS);
  };
  CommonTip.showTip({ text, title: LMgr.TN(HAND_OVER), type: TipType.TIP_TYPE_2, onOk });
}

/**
 * One cell serves posts and members alike. Both ways of showing start with begin, which switches
 * the page, the height and the tap.
 */
class ShrinkMemberUnionCell extends UIComponent<UI_ShrinkMemberUnionCell> {
  private head!: ComPlayerHeadIcon;
  /**
   * The listeners are added once and look this up when tapped, so a reused cell acts for the row
   * it shows now.
   */
  private onTap = (): void => {};
  /**
   * The member whose info a tap on the head opens; 0 on the player's own row.
   */
  private playerId = 0;

  override onInit(): void {
    const { hideCell, memberBaseCell } = this.view;
    this.head = this.own(ComPlayerHeadIcon.on(memberBaseCell.iconIR));
    this.head.setCB(() => App.U.showUserInfoPanel(this.playerId), this);
    memberBaseCell.sortBtn.onClick(() => this.onTap(), this);
    // Of a post the whole row is tapped.
    this.view.onClick(() => hideCell.selectedIndex === Kind.Post && this.onTap(), this);
  }

  showPost({ post, count, isOpen }: PostRow, onTap: () => void): void {
    const { view } = this;
    // The row's height follows its kind: 64 for a post, 124 for a member.
    this.begin(Kind.Post, POST_HEIGHT, onTap);
    this.viewName = `post_${post}`;
    view.jobNameIR.Type.selectedIndex = post;
    view.jobNameStr.text = App.F.getJobNameStr(post);
    view.numStr.text = count;
    view.nextBtn.Arrow.isOn = isOpen;
  }

  showMember({ member, isMe, presence, action }: MemberRow, onTap: () => void): void {
    this.begin(Kind.Member, MEMBER_HEIGHT, onTap);
    const cell = this.view.memberBaseCell;
    this.viewName = `member_${member.MemberId}`;
    this.playerId = isMe ? 0 : member.MemberId;
    this.head.setIcon(getPlayerHeadUrl(member.HeadId));
    this.head.setVipLv(member.VipLevel);
    // Sex 1 takes the picture sex1; every other value takes sex0.
    cell.sextIconIR.url = `ui://UnionRes/sex${member.Sex === 1 ? 1 : 0}`;
    cell.playerNameStr.text = member.MemberName;
    cell.powerStr.text = `${LMgr.Targs(LV_SHORT, member.MemberLevel)}   ${LMgr.TN(POWER)} ${member.Power}`;
    cell.offtimeStr.text = presence;
    cell.sortBtn.title = action;
    // Where nothing can be done the action is empty, and the button goes instead of standing there
    // without a text.
    cell.sortBtn.visible = action !== '';
    cell.isMyState.isOn = isMe;
  }

  /**
   * Has to run on every draw, since the cell may have shown the other kind before. The width stays
   * as it is.
   */
  private begin(kind: Kind, height: number, onTap: () => void): void {
    this.onTap = onTap;
    this.view.hideCell.selectedIndex = kind;
    this.view.setSize(this.view.width, height);
  }
}
