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
import { UIWindow } from '#ui/framework/UIWindow';
import { type PartRule, type Preview, previewParts } from './mergePreview';

const TITLE = 20934;
const ABOUT = 50603;
const ALL_PARTS = 1;

/** Chain by chain, the lowest parts first. */
function partRules(): PartRule[] {
  const parts = Object.values(csvMgr.getCsvData('Item') ?? {})
    .filter((row) => row.Type === Item_Type.ArmPart)
    .sort((a, b) => a.ItemType - b.ItemType || a.Id - b.Id);
  return parts.flatMap(({ MergeId }) => {
    const rule = MergeId > 0 ? csvMgr.getDataById('MergeItem', MergeId) : null;
    const [cost] = listCell<ItemPair>(rule?.Cost);
    const [result] = listCell<ItemPair>(rule?.Item);
    return cost && result ? [{ cost, result }] : [];
  });
}

export class StrongPartOneKeyMergePanel extends UIWindow<UI_SchoolYardCompPanel> {
  static {
    this.register(UI_SchoolYardCompPanel, {
      name: 'StrongPartOneKeyMergePanel',
      title: TITLE,
      coversMap: true,
    });
  }

  override onInit(): void {
    const { view } = this;
    this.captions({ btnComOneKey: TITLE, desStr: ABOUT });
    const { used, made } = previewParts(partRules(), (part) => App.U.getTotalAmount(part));
    view.IsNone.isOn = used.length > 0;
    this.fill(view.lstBase, used);
    this.fill(view.lstEnd, made);
  }

  protected override regEvent(): void {
    this.view.btnComOneKey.onClick(this.merge, this);
  }

  private fill(list: List<UI_ComAwardIcon>, parts: Preview['used']): void {
    this.rowsOf(list, CAwardIcon, null, { amount: true, name: true })(parts);
  }

  private merge(): void {
    MapMgr.it().C2SMergeItemFast(ALL_PARTS);
    this.hiddenSelf();
  }
}
