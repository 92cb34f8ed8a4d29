// What merging all army parts of the bag would bring.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { List } from '#kit/index';
import { MapMgr } from '#map/messages/MapMgr';
import { Item_Type, type ItemPair } from '#protocol/index';
import type { UI_ComAwardIcon } from '#ui/bindings/CommonRes';
import { UI_SchoolYardCompPanel } from '#ui/bindings/SceneRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { type PartRule, type Preview, previewParts } from './mergePreview';

const TITLE = 20934;
const ABOUT = 50603;
const ALL_PARTS = 1;

type ShowParts = ShowRows<Preview['used'][number]>;

/** Chain by chain, the lowest parts first. */
function partRules(): PartRule[] {
  // A table that isn't there counts as empty, which gives no rules and an empty preview.
  const parts = Object.values(csvMgr.getCsvData('Item') ?? {})
    .filter((row) => row.Type === Item_Type.ArmPart)
    .sort((a, b) => a.ItemType - b.ItemType || a.Id - b.Id);
  // A part without a merge rule, or whose rule lacks a cost or a result, yields an empty array,
  // and flatMap drops it.
  return parts.flatMap(({ MergeId }) => {
    const rule = MergeId > 0 ? csvMgr.getDataById('MergeItem', MergeId) : null;
    // Only the first pair counts, for the cost and for the result alike.
    const [cost] = listCell<ItemPair>(rule?.Cost);
    const [result] = listCell<ItemPair>(rule?.Item);
    return cost && result ? [{ cost, result }] : [];
  });
}

/**
 * Works out the outcome on the client from the bag and the merge table. The merge itself is a
 * single request that carries none of these results.
 */
export class StrongPartOneKeyMergePanel extends UIWindow<UI_SchoolYardCompPanel> {
  static {
    this.register(UI_SchoolYardCompPanel, {
      name: 'StrongPartOneKeyMergePanel',
      title: TITLE,
      coversMap: true,
    });
  }

  private showUsed!: ShowParts;
  private showMade!: ShowParts;

  override onInit(): void {
    const { lstBase, lstEnd } = this.view;
    this.captions({ btnComOneKey: TITLE, desStr: ABOUT });
    // Both row functions must exist before refresh fills the lists.
    this.showUsed = this.partsOf(lstBase);
    this.showMade = this.partsOf(lstEnd);
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.btnComOneKey.onClick(this.merge, this);
    // A change of goods while the window is open works the preview out again, so it follows what
    // the bag holds.
    this.listenToGoods(this.refresh);
  }

  /**
   * Used and made parts share the same icons and options, so both lists look alike.
   */
  private partsOf(list: List<UI_ComAwardIcon>): ShowParts {
    return this.rowsOf(list, CAwardIcon, null, { amount: true, name: true });
  }

  private refresh(): void {
    // The rules are built anew for each preview, and the amounts are read from the bag through the
    // callback.
    const { used, made } = previewParts(partRules(), (part) => App.U.getTotalAmount(part));
    this.view.IsNone.isOn = used.length > 0;
    this.showUsed(used);
    this.showMade(made);
  }

  private merge(): void {
    MapMgr.it().C2SMergeItemFast(ALL_PARTS);
    // Closes right after sending, without waiting for the answer.
    this.hiddenSelf();
  }
}
