// Who is ahead in a goal: rulers or alliances.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOTHING_YET, TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { getPlayerHeadUrl } from '#data/items/names';
import { MilestoneData } from '#data/milestones/MilestoneData';
import type { GameReplies, GangRankNode, RankData, Received } from '#protocol/index';
import { type UI_MilestoneRankCell, UI_MilestoneRankWnd } from '#ui/bindings/MilestoneRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { ComUnionIcon } from '#ui/common/icons/ComUnionIcon';
import { medalOf } from '#ui/common/rows/medals';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lists the ranking that arrives as the argument of the window. The reply has room for players and
 * alliances, and the goal's config, found by the reply's Id, decides which of the two arrays is
 * bound to the rows. If it names neither, no rows are bound. One row class serves both kinds: each
 * has its own show method, which fills the shared parts through a common one and then its own icon
 * and tap.
 */
export type MilestoneRanks = Received<GameReplies['S2C_MilestoneRank']>;

const POWER = 20529;

/** `Comin`: whose ranking it is. */
export const enum Ranked {
  Players = 1,
  Alliances = 2,
}

export class MilestoneRankWnd extends UIWindow<UI_MilestoneRankWnd> {
  static {
    this.register(UI_MilestoneRankWnd, { title: 54303 });
  }

  override onInit({ Id = 0, UserRank = [], GangRank = [] }: MilestoneRanks): void {
    const { view } = this;
    this.captions({ desStr_0: NOTHING_YET });
    const whose = MilestoneData.it().getSortMilestoneIdData(Id)?.cfg.Comin ?? 0;
    view.list.setVirtual();
    if (whose === Ranked.Alliances)
      this.rowsOf(view.list, MilestoneRankCell, (row, one: GangRankNode, i) => row.showAlliance(one, i))(
        GangRank,
      );
    else if (whose === Ranked.Players)
      this.rowsOf(view.list, MilestoneRankCell, (row, one: RankData, i) => row.showPlayer(one, i))(UserRank);
    // Has to come after the rows are bound, because it reads their count.
    view.desStr_0.visible = view.list.itemCount === 0;
  }
}

class MilestoneRankCell extends UIComponent<UI_MilestoneRankCell> {
  private head!: ComPlayerHeadIcon;
  private emblem!: ComUnionIcon;
  /**
   * Replaced with each entry shown, as a virtual list reuses its rows. The click handler is
   * registered once and reads this at the moment of the tap, so it acts for the entry shown then.
   */
  private onTap: (() => void) | null = null;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.userIcon));
    this.emblem = this.own(ComUnionIcon.on(this.view.gangImgLoader));
  }

  protected override regEvent(): void {
    this.view.onClick(() => this.onTap?.(), this);
  }

  showPlayer({ U, N, V, H, I = 0 }: RankData, index: number): void {
    this.show(index, N, V, Ranked.Players);
    this.head.setIcon(getPlayerHeadUrl(H));
    this.head.setVipLv(I, 1);
    this.onTap = () => App.U.showUserInfoPanel(U);
  }

  showAlliance({ Id, Code, Name, SPower = 0, Flag, Color }: GangRankNode, index: number): void {
    this.show(index, Code ? LMgr.Targs(TAGGED, Code, Name) : Name, SPower, Ranked.Alliances);
    this.emblem.setIcon(Flag, Color);
    this.onTap = () => {
      if (Id > 0) CGame.ui.showPanel('CheckUnionBaseInfoWnd', null, Id);
    };
  }

  private show(index: number, name: string, power: number, whose: Ranked): void {
    const { view } = this;
    // Index counts from 0 and places from 1, so the first row asks for the medal of place 1. With
    // a medal the number stays empty; without one, index 11 reads 12.
    const medal = medalOf(index + 1);
    view.RankIndex.selectedIndex = medal;
    view.RankType.selectedIndex = whose - 1;
    view.txtRank.text = medal > 0 ? '' : index + 1;
    view.txtName.text = name;
    view.txtScore.text = LMgr.Targs(POWER, CMath.numToString(power));
  }
}
