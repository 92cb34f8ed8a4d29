// Takes apart all equipment of the chosen qualities, but what is worn or locked.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { grouped } from '#core/runtime/grouped';
import type { BagItemData } from '#data/bag/BagItemData';
import { EquipData } from '#data/equipment/EquipData';
import { EquipMgr } from '#data/equipment/EquipMgr';
import { getEquipArtifaceSplitItems } from '#data/equipment/yields';
import { UI_BagEquipSplitAllPanel, type UI_EquipSplitLine } from '#ui/bindings/BagRes';
import { CommonTip, ItemTipType } from '#ui/common/CommonTip';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lets the player tick whole qualities of loose equipment and take them apart together. `groups`
 * collects the pieces once, when the panel opens, and each group gets a line that knows its items
 * and its tick. The button gathers the ids of the ticked lines and shows what they would yield;
 * only after the player agrees is the request sent and the panel closed.
 */
const SURE = 21549;
/** "White equipment ({0})" and so on. */
const QUALITIES = [21550, 21551, 21552, 21553, 21554] as const;

/**
 * Quality is counted from 0 here, as an index into QUALITIES, while the items count from 1.
 */
type Group = readonly [quality: number, items: readonly BagItemData[]];

/** Loose pieces by quality, from white on. */
function groups(): Group[] {
  // What sits in a slot is left out, so that worn pieces appear neither in the counts nor in the
  // request.
  const loose = App.B.getAllSplitEquipArtifaceList().filter(
    ({ smallType, skillType, id }) => !EquipData.it().checkEquipArtifaceInSlot(smallType, skillType, id),
  );
  // Object keys are strings, so the quality is written as text for grouping and read back as a
  // number: an item of quality 3 falls under "2" and ends up in group 2.
  return Object.entries(grouped(loose, ({ quality }) => String(quality - 1)))
    .map(([quality, items]): Group => [Number(quality), items])
    .sort(([a], [b]) => a - b);
}

export class BagEquipSplitAllPanel extends UIWindow<UI_BagEquipSplitAllPanel> {
  static {
    this.register(UI_BagEquipSplitAllPanel, { title: 21599, closedBy: ['bgMask'] });
  }

  private lines: EquipSplitLine[] = [];

  override onInit(): void {
    const { QualityCount, qLine_1, qLine_2, qLine_3, qLine_4 } = this.view;
    this.captions({ txtDesc: 21548, btnOK: 21555, txtTip: 22083 });
    const views = [qLine_1, qLine_2, qLine_3, qLine_4];
    // There is room for four lines. Groups are sorted, so with more of them the lowest four are
    // shown, and pieces of the others can't be chosen here.
    this.lines = groups()
      .slice(0, views.length)
      .map((group, i) => this.own(EquipSplitLine.on(views[i] as UI_EquipSplitLine, group)));
    // The page number equals the number of lines, with 0 for a bag that has nothing to take apart.
    QualityCount.selectedIndex = this.lines.length;
  }

  protected override regEvent(): void {
    this.view.btnOK.onClick(this.ask, this);
  }

  private ask(): void {
    // Gathered once per tap: the preview and the request below use the very same ids, even if
    // something changes while the question is open.
    const ids = this.lines.flatMap((line) => line.chosen);
    if (ids.length === 0) return;
    CommonTip.showItemListTip(
      LMgr.TN(SURE),
      getEquipArtifaceSplitItems(ids),
      ItemTipType.ITEM_TIP_TYPE_0,
      () => {
        EquipMgr.it().sendEquipAtrifaceSplitList(ids);
        this.hiddenSelf();
      },
    );
  }
}

class EquipSplitLine extends UIComponent<UI_EquipSplitLine> {
  private items: readonly BagItemData[] = [];

  override onInit([quality, items]: Group): void {
    this.items = items;
    this.view.txtInfo.text = LMgr.Targs(QUALITIES[quality], items.length);
    // Each line starts unticked, so nothing is taken apart unless the player picks it.
    this.view.btnCheck.selected = false;
  }

  protected override regEvent(): void {
    const { btnCheck } = this.view;
    // The whole line reacts to a tap, not just the small box, and the tick is flipped by hand.
    this.view.onClick(() => {
      btnCheck.selected = !btnCheck.selected;
    }, this);
  }

  /** Ids of all its pieces while it is ticked. */
  get chosen(): string[] {
    return this.view.btnCheck.selected ? this.items.map(({ id }) => id) : [];
  }
}
