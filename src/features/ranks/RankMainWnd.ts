// Rankings of rulers and alliances, with the player's own place above them.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { NOTHING_YET, POWER } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { onOneLine } from '#core/language/playerText';
import { CMath } from '#core/runtime/CMath';
import { getPlayerHeadUrl } from '#data/items/names';
import { RankMgr } from '#data/ranks/RankMgr';
import { Rank_Type, type RankData } from '#protocol/index';
import { e } from '#types/events';
import { UI_RankMainWnd } from '#ui/bindings/RankRes';
import type { TextKey } from '#ui/bindings/texts';
import { TabBar } from '#ui/common/controls/TabBar';
import { ComRankCell } from '#ui/common/rows/rankRows';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * The numbers serve three ends: key of RANKINGS, index of the button in the tab bar, and page of
 * rankTypeChange. A new tab must fit all three.
 */
const enum Tab {
  tab_powerRank = 0,
  tab_unionRank = 1,
  tab_arenaRank = 2,
  tab_unionRedBagRank = 3,
}

const GIVEN = 52702;

/**
 * What sets one ranking apart from another. The drawing code asks these fields rather than the
 * tab, except where the player's own figures and the taps on a row differ by tab.
 */
interface Ranking {
  title: TextKey;
  kind: Rank_Type;
  /** What counts. */
  value: TextKey;
  /**
   * Switches rows from head, level and player name to flag, alliance name and leader, and makes
   * the player's own place be sought by alliance id instead of user id.
   */
  ofAlliances?: true;
  /** Where they live is told. */
  showsRegion?: true;
}

/** By tab. */
const RANKINGS: Readonly<Record<Tab, Ranking>> = {
  [Tab.tab_powerRank]: { title: 50031, kind: Rank_Type._0, value: POWER, showsRegion: true },
  [Tab.tab_unionRank]: { title: 50032, kind: Rank_Type._1, value: POWER, ofAlliances: true },
  [Tab.tab_arenaRank]: { title: 52622, kind: Rank_Type._3, value: POWER },
  [Tab.tab_unionRedBagRank]: { title: 52701, kind: Rank_Type._4, value: GIVEN, showsRegion: true },
};

const UNRANKED = 30017;
const ALLIANCE = 54148;
const WITH_VALUE = 30019;
/** Rank types of rows. */
const [RULER, UNION] = [0, 1];

/**
 * Opening a tab empties the list, fills the player's own row from local data and asks the server
 * for the ranking. The answer comes back through e59002 to updateList, which draws the others and
 * corrects the own place.
 */
export class RankMainWnd extends UIWindow<UI_RankMainWnd> {
  static {
    this.register(UI_RankMainWnd, { title: 50019, coversMap: true, is: ['closedInWar'] });
  }

  /**
   * The one record of which tab is open; `ranking` is derived from it, so it has to change before
   * anything is redrawn.
   */
  private menuIndex = Tab.tab_powerRank;
  private selfCell!: ComRankCell;
  private showRanks!: ShowRows<RankData>;

  override onInit(tab = Tab.tab_powerRank): void {
    const { tabList, selfIndex, rankList } = this.view;
    // A number that is no key of RANKINGS, such as 7, falls back to the power ranking, so
    // `ranking` is always defined.
    this.menuIndex = tab in RANKINGS ? tab : Tab.tab_powerRank;
    this.captions({ noDateStr: NOTHING_YET });
    this.selfCell = this.own(ComRankCell.on(selfIndex));
    rankList.setVirtual();
    this.showRanks = this.rowsOf(rankList, ComRankCell, this.drawRank);
    // Tapping the open tab again does nothing, which spares a second question to the server.
    const open = (next: Tab): void => {
      if (next === this.menuIndex) return;
      this.menuIndex = next;
      this.changeSelfInfo();
    };
    // Integer keys are listed in ascending order, so the position of a button equals its Tab value
    // and `open` can take the index as it comes.
    this.own(TabBar.on(tabList, Object.values(RANKINGS), open, this.menuIndex));
    // `open` ignores the tab that is already current, so the first ranking has to be asked for
    // here, once selfCell and showRanks exist.
    this.changeSelfInfo();
  }

  protected override regEvent(): void {
    this.listen(e.e59002, this.updateList);
  }

  private get ranking(): Ranking {
    return RANKINGS[this.menuIndex];
  }

  /** A tab opens: who the player is there, and the question for the others. */
  private changeSelfInfo(): void {
    const { selfCell: cell, ranking, view } = this;
    view.rankTypeChange.selectedIndex = this.menuIndex;
    // Until the answer is here nobody knows whether the ranking is empty, so the note stays hidden
    // although the list is cleared.
    view.noDateStr.visible = false;
    this.showRanks([]);
    cell.setRankType(ranking.ofAlliances ? UNION : RULER);
    cell.setVipLv(App.P.getVip());
    if (ranking.ofAlliances) {
      const base = App.F.getGangDataBase();
      cell.setUnionIcon(base?.Flag ?? 0, base?.Color ?? 0);
      cell.setName(App.F.getHasFamily() ? allianceName(App.F.getFamilyName(), base?.OwerName) : '');
      cell.setPosStr();
    } else {
      cell.setHead(getPlayerHeadUrl(App.P.getUserHead()));
      cell.setPlayerLv(App.P.getRoleLev());
      cell.setName(App.P.getName());
      const region = ranking.showsRegion ? App.P.getUserData()?.Pos : '';
      cell.setPosStr(Boolean(region), region);
    }
    // With no list yet this shows the player as unlisted, in place of the rank from the tab
    // before.
    this.showOwnPlace([]);
    RankMgr.it().sendC2S_Rank(ranking.kind);
  }

  private updateList(ranks: readonly RankData[], kind: Rank_Type): void {
    // Answers may arrive after the player has moved on. If he leaves the power tab for the
    // alliances, a late answer of kind _0 is dropped here instead of being drawn as alliances.
    if (kind !== this.ranking.kind) return;
    this.view.noDateStr.visible = ranks.length === 0;
    this.showRanks(ranks);
    this.showOwnPlace(ranks);
  }

  // ---- the player's own row ------------------------------------------------------------------------------------------

  private showOwnPlace(ranks: readonly RankData[]): void {
    const { ranking, selfCell } = this;
    const id = ranking.ofAlliances ? App.P.getGangId() : App.P.getUserId();
    // Without an id above 0, as for a player in no alliance, no search is made, so he can't match
    // a row by chance. The result counts from 0: found at index 4, he is shown as 5th.
    const place = id > 0 ? ranks.findIndex(({ U }) => U === id) : -1;
    const [rank, value] = place < 0 ? this.unlisted() : [place + 1, CMath.numToString(ranks[place]?.V ?? 0)];
    selfCell.setRankValue(String(rank));
    // Gets the index from 0, or -1 for a player who isn't listed, unlike the text above it, which
    // counts from 1.
    selfCell.setRankIndex(place, true);
    selfCell.setPowerStr(LMgr.Targs(WITH_VALUE, LMgr.TN(ranking.value), value));
  }

  /** Who isn't in the list knows at least what he has. */
  private unlisted(): [rank: string | number, value: string] {
    const none = LMgr.TN(UNRANKED);
    switch (this.menuIndex) {
      case Tab.tab_powerRank:
        return [none, CMath.numToString(App.P.getPowerData().getPower()?.Sum ?? 0)];
      case Tab.tab_unionRank:
        return [none, CMath.numToString(App.F.getCurFamilyAllPower())];
      case Tab.tab_arenaRank: {
        // If the service or its data is absent, both default to 0, which reads as unranked with a
        // value of '0'. The arena knows the rank even of a player whom the list leaves out.
        const { Rank = 0, Power = 0 } = service('ArenaMgr')?.getMyArenaData() ?? {};
        return [Rank > 0 ? Rank : none, Power > 0 ? CMath.numToString(Power) : '0'];
      }
      default:
        return [none, '0'];
    }
  }

  // ---- the others ----------------------------------------------------------------------------------------------------

  private drawRank(cell: ComRankCell, one: RankData, index: number): void {
    // The ranking is read anew for each row, so rows follow the tab that is open when they are
    // drawn. updateList has made sure that the data belongs to it.
    const { ranking } = this;
    cell.setRankType(ranking.ofAlliances ? UNION : RULER);
    cell.setRankIndex(index);
    cell.setRankValue(String(index + 1));
    cell.setVipLv(one.I ?? 0);
    cell.setPowerStr(LMgr.Targs(WITH_VALUE, LMgr.TN(ranking.value), CMath.numToString(one.V)));
    cell.setPosStr(Boolean(ranking.showsRegion && one.P), one.P);
    if (ranking.ofAlliances) {
      cell.setName(allianceName(one.C ?? '', one.J));
      cell.setUnionIcon(Number(one.H), one.Co ?? 0);
    } else {
      cell.setName(onOneLine(one.N));
      cell.setHead(getPlayerHeadUrl(one.H));
      cell.setPlayerLv(one.L ?? 1);
    }
    // The setters are taken off the cell and would lose their `this`, hence the call with the
    // cell. Background, head and badge all lead to the same choice.
    for (const tapped of [cell.setBgCB, cell.setHeadIconCB, cell.setHuiZhangCB])
      tapped.call(cell, () => this.onCellChoose(one), this);
  }

  private onCellChoose({ U }: RankData): void {
    // The player's own row does nothing in the power ranking. The arena and the red bag rankings
    // match neither condition, so taps there have no effect.
    if (this.menuIndex === Tab.tab_powerRank && U !== App.P.getUserId()) App.U.showUserInfoPanel(U);
    if (this.menuIndex === Tab.tab_unionRank && U > 0) CGame.ui.showPanel('CheckUnionBaseInfoWnd', null, U);
  }
}

/**
 * The leader follows the formatted name directly; without one, the name stands alone.
 */
const allianceName = (name: string, leader = ''): string =>
  LMgr.Targs(ALLIANCE, onOneLine(name)) + onOneLine(leader);
