// How the members of the player's alliance compare: by power, and by what they have given, and where he stands.
import { App } from '#core/hub/App';
import { NOTHING_YET, POWER } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { CMath } from '#core/runtime/CMath';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { RankMemberNode } from '#protocol/index';
import { e } from '#types/events';
import { UI_UnionRankWnd } from '#ui/bindings/UnionRes';
import { ComRankCell } from '#ui/common/rows/rankRows';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

const GIVEN = 30124;
const UNRANKED = 30017;

/**
 * The values are the indexes of `lRankTypeChange`, so they follow the order of its pages.
 */
const enum Tab {
  Power = 0,
  Given = 1,
  Kills = 2,
}

/**
 * Tab and detail together give a `kind`. `ask` requests it, e33024 brings the ranks to `take`, and
 * `show` draws the list and his own row from the same data. His own row is worked out here from
 * the list rather than asked for.
 */
export class UnionRankWnd extends UIWindow<UI_UnionRankWnd> {
  static {
    this.register(UI_UnionRankWnd, { title: 30118, coversMap: true, is: ['membersOnly'] });
  }

  private ownRow!: ComRankCell;
  private showRanks!: ShowRows<RankMemberNode>;

  override onInit(): void {
    const { view } = this;
    this.captions({ lRankType1: POWER, lRankType2: 30119, lRankType3: 30120 });
    this.captions({ dType1: 30121, dType2: 30122, dType3: 30123, noDateStr: NOTHING_YET });
    this.ownRow = this.own(ComRankCell.on(view.selfIndex));
    view.rankList.setVirtual();
    this.showRanks = this.rowsOf(view.rankList, ComRankCell, this.draw);
    this.ask();
  }

  protected override regEvent(): void {
    const { lRankTypeChange, rankDetails } = this.view;
    this.listen(e.e33024, this.take);
    lRankTypeChange.onChange(this.openTab, this);
    rankDetails.onChange(this.ask, this);
  }

  private get tab(): Tab {
    return this.view.lRankTypeChange.selectedIndex;
  }

  /** Nobody counts the kills. */
  private get kind(): number | null {
    if (this.tab === Tab.Kills) return null;
    // Power is 0, and the details of what was given follow from 1: the first choice gives 1, the
    // second 2.
    return this.tab === Tab.Power ? 0 : 1 + this.view.rankDetails.selectedIndex;
  }

  private openTab(): void {
    const { rankDetails } = this.view;
    // Setting an index to the value it has raises no change, so the first detail is asked for
    // directly. From any other detail the reset raises the change, and that calls `ask`; either
    // way there is one request.
    if (rankDetails.selectedIndex === 0) this.ask();
    else rankDetails.selectedIndex = 0;
  }

  private ask(): void {
    // With no kind to ask for, the list is emptied at once, so the ranks of the tab before don't
    // stay.
    if (this.kind === null) this.show([]);
    else UnionMgr.it().C2S_GMRank(this.kind);
  }

  /**
   * Answers may come after he has moved on. If he goes from power to gifts while kind 0 is under
   * way, `kind` is 1 when it arrives and it is dropped.
   */
  private take(ranks: readonly RankMemberNode[], kind: number): void {
    if (kind === this.kind) this.show(ranks);
  }

  private show(ranks: readonly RankMemberNode[]): void {
    this.view.hasAny.isOn = ranks.length > 0;
    this.showRanks(ranks);
    this.showOwn(ranks);
  }

  private showOwn(ranks: readonly RankMemberNode[]): void {
    // -1 when he isn't in the list. `ranks[-1]` is then undefined, so both his value and his place
    // fall back to the text for unranked. In the fourth row the index is 3 and he reads 4.
    const place = ranks.findIndex(({ MemberId }) => MemberId === App.P.getUserId());
    const none = LMgr.TN(UNRANKED);
    this.fill(this.ownRow, {
      Name: App.P.getName(),
      Head: App.P.getUserHead(),
      IdentityLv: App.P.getRoleLev(),
      Position: Math.max(0, App.F.getMyUnionJob()),
      Location: App.P.getUserData()?.Pos ?? '',
      RankV: ranks[place]?.RankV ?? none,
    });
    this.ownRow.setRankValue(place < 0 ? none : String(place + 1));
    this.ownRow.setRankIndex(place, true);
  }

  private draw(cell: ComRankCell, one: RankMemberNode, index: number): void {
    this.fill(cell, one);
    cell.setRankIndex(index);
    cell.setRankValue(String(index + 1));
    const isMe = one.MemberId === App.P.getUserId();
    // A click on his own head does nothing; others open their player's info.
    cell.setHeadIconCB(() => isMe || App.U.showUserInfoPanel(one.MemberId), this);
  }

  /**
   * Shared by the list and his own row. `RankV` is shortened if it's a number and passed on as it
   * is if it's text, which is how the word for unranked gets through.
   */
  private fill(cell: ComRankCell, one: Shown): void {
    const { Location = '', RankV } = one;
    const amount = typeof RankV === 'number' ? CMath.numToString(RankV) : RankV;
    const value = LMgr.TN(this.tab === Tab.Power ? POWER : GIVEN);
    cell.setRankType(0);
    cell.setHead(getPlayerHeadUrl(one.Head));
    // A missing level counts as 1.
    cell.setPlayerLv(String(one.IdentityLv ?? 1));
    cell.setName(`${App.F.getJobNameStr(one.Position)} ${one.Name}`);
    cell.setPosStr(this.tab !== Tab.Kills && Location !== '', Location);
    cell.setPowerStr(this.tab === Tab.Kills ? String(amount) : labelled(value, `\n${amount}`));
  }
}

/**
 * His own row has no `MemberId` to offer and may carry text in place of a value, so both are
 * loosened for `fill`.
 */
type Shown = Omit<RankMemberNode, 'MemberId' | 'RankV'> & { RankV: number | string };
