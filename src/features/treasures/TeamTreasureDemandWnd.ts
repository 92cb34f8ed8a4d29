// The pieces of a treasure map: together they make one, and allies are asked for those that are missing.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { BagItemData } from '#data/bag/BagItemData';
import { BagMgr } from '#data/bag/BagMgr';
import { ChatMgr } from '#data/chat/ChatMgr';
import { JoinState } from '#data/chat/shares';
import { itemInfo } from '#data/items/itemInfo';
import { inform } from '#data/tell';
import { type ItemPair, SysMsgId } from '#protocol/index';
import { type UI_DemandAwardCell, UI_TeamTreasureDemandWnd } from '#ui/bindings/TeamTreasureRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows what a merge recipe costs against what the player owns, and offers one button that either
 * asks for a piece or merges. onInit reads the recipe and counts the items; asks and wanted are
 * then derived from pieces and chosen whenever they're read. A tap on a piece goes through choose
 * to refresh, which sets the page, the button and the cells anew. The button's look and its action
 * rest on the same two getters, so they agree.
 */
const ALL_TOGETHER = 53110;
const ASK = 53112;
const MERGE = 20729;
const JOIN_FIRST = 53111;
const ENOUGH = 53109;
const LACKING = 53108;

interface Piece {
  costId: number;
  costNum: number;
  hasNum: number;
}
/**
 * Having exactly the cost is enough: 2 of 2 isn't missing, 1 of 2 is.
 */
const isMissing = ({ costNum, hasNum }: Piece): boolean => hasNum < costNum;

export class TeamTreasureDemandWnd extends UIWindow<UI_TeamTreasureDemandWnd> {
  static {
    this.register(UI_TeamTreasureDemandWnd);
  }

  private recipe = 0;
  private product = 0;
  private pieces: readonly Piece[] = [];
  private chosen = 0;
  private showPieces!: ShowRows<Piece>;

  /** As the bag is now: it doesn't follow later changes. */
  override onInit({ itemCfgID }: Pick<BagItemData, 'itemCfgID'>): void {
    const { view } = this;
    // The way leads from the map piece's item by its MergeId to the recipe; the product is the
    // first item of the recipe's Item cell.
    const recipe = csvMgr.getDataById('MergeItem', itemInfo(itemCfgID)?.row.MergeId ?? 0);
    this.recipe = recipe?.Id ?? 0;
    this.product = listCell<ItemPair>(recipe?.Item)[0]?.[0] ?? 0;
    this.pieces = listCell<ItemPair>(recipe?.Cost).map(([costId, costNum]) => ({
      costId,
      costNum,
      hasNum: App.U.getTotalAmount(costId),
    }));
    this.frame.setTitle(LMgr.TC(itemInfo(this.product)?.row.Name ?? ''));
    this.captions({ desStr: ALL_TOGETHER });
    this.showPieces = this.rowsOf(view.list, DemandAwardCell, (cell, piece, index) => {
      cell.viewName = `piece_${index}`;
      // The cell compares with chosen at drawing time, so a new choice shows only after refresh
      // has drawn the rows again.
      cell.show(piece, index === this.chosen, () => this.choose(index));
    });
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.btn.onClick(this.act, this);
  }

  private get asks(): boolean {
    return this.pieces.some(isMissing);
  }

  /** The chosen piece, if there is a reason to ask for it. */
  private get wanted(): Piece | undefined {
    return [this.pieces[this.chosen]].find((piece) => piece && isMissing(piece));
  }

  private choose(index: number): void {
    this.chosen = index;
    this.refresh();
  }

  private refresh(): void {
    const { isDemand, btn } = this.view;
    isDemand.selectedIndex = this.asks ? 0 : 1;
    btn.title = LMgr.TN(this.asks ? ASK : MERGE);
    btn.grayed = this.asks && !this.wanted;
    this.showPieces(this.pieces);
  }

  private act(): void {
    const { asks, wanted } = this;
    // Being grayed is only a look as far as this method knows, so it checks the same condition
    // again.
    if (asks && !wanted) return;
    if (!App.F.getHasFamily()) inform(JOIN_FIRST);
    else if (wanted) this.ask(wanted);
    else {
      // Reached only if no piece is missing, since wanted is undefined then. One product is
      // merged, and the window closes because its amounts were counted before the merge.
      BagMgr.it().sendMergeItem(this.recipe, 1);
      this.hiddenSelf();
    }
  }

  /**
   * Asks for a single one of the piece, however many are lacking. The demand travels as JSON text,
   * so its field names are part of what readers of the message rely on. The window stays open for
   * further requests.
   */
  private ask({ costId }: Piece): void {
    const itemCfg = itemInfo(this.product)?.row;
    const demand = { Cost: [[costId, 1]], isExChange: JoinState.Open, itemCfg };
    ChatMgr.it().C2SChatShare(SysMsgId.GangTSEx, [JSON.stringify(demand)]);
  }
}

class DemandAwardCell extends UIComponent<UI_DemandAwardCell> {
  private icon!: CItemIcon;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemCell));
    // The icon's default tip is off because show gives it a callback of its own, which chooses the
    // piece.
    this.icon.isShowDefaultTip = false;
    this.icon.isShowNum = true;
  }

  show(piece: Piece, isChosen: boolean, choose: () => void): void {
    const { IsSelected, itemNameStr } = this.view;
    this.icon.setConfigData(piece.costId, piece.costNum);
    this.icon.setCB(choose, this);
    IsSelected.isOn = isChosen;
    const owned = CMath.numToString(piece.hasNum);
    itemNameStr.text = LMgr.Targs(isMissing(piece) ? LACKING : ENOUGH, owned, piece.costNum);
  }
}
