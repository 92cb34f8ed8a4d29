// Who has come farthest, and who took the famous checkpoints first.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CLAIM, CLAIMED, NOTHING_YET, TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { csvMgr } from '#core/tables/csvMgr';
import { DateUtils } from '#core/time/DateUtils';
import type { FamePrize } from '#data/expedition/checkpoints';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { RankMgr } from '#data/ranks/RankMgr';
import { type ItemPair, Rank_Type, type RankData } from '#protocol/index';
import { e } from '#types/events';
import {
  type UI_ExpeditionAllRankCell,
  UI_ExpeditionRankWnd,
  type UI_FirstPassRankCell,
} from '#ui/bindings/ExpeditionRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { medalOf } from '#ui/common/rows/medals';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { checkpointName } from './places';

/**
 * Shows two tabs: the ranking by progress, which is requested through RankMgr, and the prizes for
 * first conquests, which come from ExpeditionData. refresh redraws the prizes on either tab but
 * requests ranks only on the first; the ranks arrive with e59001 and fill both the list and the
 * player's own row. fameOf alone decides whether a prize can be claimed, and the cell, the sorting
 * and the tap all ask it, so the three agree.
 */
const enum Tab {
  tab_allRank = 0,
  tab_mrtRank = 1,
}

const LABELS = { noDateStr: NOTHING_YET, tButton1: 52534, tButton2: 52535 } as const;
const STAGE = 52537;
const TIME = 52538;
const UNLISTED = '1000+';
/** Page of the player's own row; the first three have their own, too. */
const OWN = 4;

class ExpeditionAllRankCell extends UIComponent<UI_ExpeditionAllRankCell> {
  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.userIcon));
  }

  /** `place` counts from 0; without a ruler the row is empty. */
  show(ruler: RankData | null, place: number, isOwn = false): void {
    const { view } = this;
    // V is the key of an Expedition row and also the number shown as the stage; a V without a row
    // leaves the chapter's name empty.
    const row = ruler && csvMgr.getCsvData('Expedition')?.[ruler.V];
    // medalOf gets the place counted from 1, so the top row passes 1; the own row keeps its page
    // whatever its place.
    view.rankindex.selectedIndex = isOwn ? OWN : medalOf(place + 1);
    view.indexLabel.text = ruler ? place + 1 : UNLISTED;
    this.head.isVisible = Boolean(ruler?.H);
    this.head.setIcon(ruler ? getPlayerHeadUrl(ruler.H) : '');
    this.head.setVipLv(isOwn ? 0 : (ruler?.I ?? 0), 1);
    view.nameLabel.text = ruler ? nameOf(ruler) : '';
    view.checkPointStr.text = ruler ? `${LMgr.TN(STAGE)} ${ruler.V}` : '';
    view.chapterNameStr.text = row ? checkpointName(row) : '';
    view.timeStr.text = ruler ? timeOf(ruler) : '';
  }

  onHead(open: () => void, owner: object): void {
    this.head.setCB(open, owner);
  }
}

/**
 * Uses the tagged form only with a G above 0 and a C that isn't empty; otherwise N is returned as
 * it is.
 */
const nameOf = ({ G = 0, C = '', N }: RankData): string =>
  G > 0 && C ? LMgr.Targs(TAGGED, playerText(C), playerText(N)) : N;

function timeOf({ T = 0 }: RankData): string {
  // T is handed on times 1000, so 90 becomes 90000; a missing T counts as 0.
  const { month, days, hours, minute, second } = DateUtils.it().getFormatBySecond9(T * 1000);
  return LMgr.Targs(TIME, month, days, hours, minute, second);
}

// ---- the first conquerors ----------------------------------------------------------------------------------------------

/** In the order in which they are listed. */
const enum Fame {
  /** Somebody has been there, and the award waits. */
  Waits = 0,
  /**
   * Nobody has been there first yet, so there is nothing to claim.
   */
  Open = 1,
  Claimed = 2,
}

const PLACE = 52525;
const NOBODY = 52007;

/**
 * The server's record is asked first: a prize without a conqueror is Open, whatever MingAward
 * holds. With a record, an entry in MingAward means Claimed and none means Waits.
 */
function fameOf({ cfg: { Id } }: FamePrize): Fame {
  if (!ExpeditionData.it().getSeverMRTData()[Id]) return Fame.Open;
  return App.P.getExpedition()?.MingAward?.[Id] ? Fame.Claimed : Fame.Waits;
}

class FirstPassRankCell extends Tappable<UI_FirstPassRankCell> {
  private head!: ComPlayerHeadIcon;
  private showAwards!: ShowRows<ItemPair>;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.userIcon));
    this.showAwards = this.rowsOf(this.view.list, CItemIcon, null, { amount: true });
  }

  protected override regEvent(): void {
    this.view.getBtn.onClick(this.tapped, this);
  }

  upData(prize: FamePrize): void {
    const { view } = this;
    const { Id, Chapter, Stage } = prize.cfg;
    const state = fameOf(prize);
    const first = ExpeditionData.it().getSeverMRTData()[Id];
    this.head.setIcon(first ? getPlayerHeadUrl(first.Head) : '');
    view.playerNameStr.text = first ? LMgr.TC(first.Name) || first.Name : LMgr.TN(NOBODY);
    view.getBtn.title = LMgr.TN(state === Fame.Claimed ? CLAIMED : CLAIM);
    // An Open prize bears the same caption as a waiting one, so only the disabled button tells
    // that it can't be claimed.
    view.getBtn.enabled = state === Fame.Waits;
    view.titleCell.title = LMgr.Targs(PLACE, Chapter, Stage);
    this.showAwards(prize.awardData);
  }
}

export class ExpeditionRankWnd extends UIWindow<UI_ExpeditionRankWnd> {
  static {
    this.register(UI_ExpeditionRankWnd, { title: 50019, coversMap: true });
  }

  private ownRow!: ExpeditionAllRankCell;
  private showRanks!: ShowRows<RankData>;
  private showFame!: ShowRows<FamePrize>;

  override onInit(tab = Tab.tab_allRank): void {
    const { view } = this;
    this.captions(LABELS);
    this.ownRow = this.own(ExpeditionAllRankCell.on(view.myRankCell));
    // Fills the own row before any ranks have come; without a ruler it shows '1000+' as the place.
    this.ownRow.show(null, 0, true);
    view.allRankList.setVirtual();
    this.showRanks = this.rowsOf(view.allRankList, ExpeditionAllRankCell, (row, ruler: RankData, place) => {
      row.show(ruler, place);
      // Rows of a virtual list are reused for other entries, so the tap is set again at each
      // drawing and belongs to the ruler now shown.
      row.onHead(() => ruler.U > 0 && CGame.ui.showPanel('PassZhenRongWnd', ruler.U, ruler), this);
    });
    view.firstPassList.setVirtual();
    this.showFame = this.rowsOf(view.firstPassList, FirstPassRankCell, (cell, prize: FamePrize) => {
      cell.upData(prize);
      cell.setCB(() => {
        // The state is asked at the tap, not at the drawing, so a prize known to be claimed since
        // then isn't requested again.
        if (fameOf(prize) === Fame.Waits) ExpeditionMgr.it().C2SExpeditionMingGet(prize.cfg.Id);
      }, this);
    });
    // Must precede refresh, which reads the tab from here to decide whether to ask for ranks.
    view.uiType.selectedIndex = tab;
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.uiType.onChange(this.refresh, this);
    this.listen(e.e54012, this.refreshFame);
    this.listen(e.e59001, ({ List = [] }) => this.takeRanks(List));
  }

  private refresh(): void {
    // Hidden while the ranks are on their way; takeRanks shows it if the list turns out empty.
    this.view.noDateStr.visible = false;
    this.refreshFame();
    if (this.view.uiType.selectedIndex === Tab.tab_allRank) RankMgr.it().sendC2S_Rank(Rank_Type._2);
  }

  private takeRanks(ranks: readonly RankData[]): void {
    this.showRanks(ranks);
    this.view.noDateStr.visible = ranks.length === 0;
    // Gives -1 when the player isn't listed; ranks[-1] is then undefined, and the own row is shown
    // without a ruler.
    const place = ranks.findLastIndex(({ U }) => U === App.P.getUserId());
    this.ownRow.show(ranks[place] ?? null, place, true);
  }

  private refreshFame(): void {
    App.U.setGObjectRedFlag(this.view.tButton2, ExpeditionData.it().mrtRP);
    const prizes = ExpeditionData.it().getMRTListData();
    // Sorts a copy, so the store's list keeps its order. The state's number goes first, then the
    // Id: Waits with 7, Claimed with 3 and Waits with 5 become 5, 7, 3.
    this.showFame(prizes.toSorted((a, b) => fameOf(a) - fameOf(b) || a.cfg.Id - b.cfg.Id));
  }
}
