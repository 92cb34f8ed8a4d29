// The five parts of an army; what they do slides over them.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { itemInfo } from '#data/items/itemInfo';
import { aboutItem } from '#data/items/names';
import type { UI_PartAttrCell, UI_PartTweenCell } from '#ui/bindings/CollegeRes';
import { CCollegePartIcon } from '#ui/common/icons/CCollegePartIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Shows the five part slots of one army and a list that has a text for each fitted part. The army
 * is fixed at onInit; syncPartInfo redraws the icons and the list from the player's data and has
 * to be called again when the parts change. The button only runs the transition forward or back
 * and leaves the rows alone.
 */
const NO_PARTS = 23132;
const EFFECTS = 'research.effects';
const PARTS = 'research.parts';

interface Effect {
  des: string;
  /** 1: there are no parts. */
  state: 0 | 1;
}

export class PartAttrCell extends UIComponent<UI_PartAttrCell> {
  static {
    register('PartAttrCell', this);
  }

  upData({ des, state }: Effect): void {
    const { isData, desStr_0, desStr_1 } = this.view;
    isData.selectedIndex = state;
    // Both texts get the same words, so the row reads right on either page of isData.
    desStr_0.text = desStr_1.text = des;
  }
}

export class PartTweenCell extends UIComponent<UI_PartTweenCell> {
  static {
    register('PartTweenCell', this);
  }

  private army = 0;
  private icons: CCollegePartIcon[] = [];
  private showEffects!: ShowRows<Effect>;
  private isOpen = false;

  override onInit(army: number): void {
    this.army = army;
    const { btnIcon1, btnIcon2, btnIcon3, btnIcon4, btnIcon5, attrList } = this.view;
    this.icons = [btnIcon1, btnIcon2, btnIcon3, btnIcon4, btnIcon5].map((view, slot) => {
      const icon = this.own(CCollegePartIcon.on(view));
      icon.isShowDefaultTip = false;
      icon.setIndex(army, slot);
      return icon;
    });
    this.showEffects = this.rowsOf(attrList, PartAttrCell);
    this.captions({ chekcBtn: EFFECTS });
    // Comes last because it needs both the icons and showEffects.
    this.syncPartInfo();
  }

  protected override regEvent(): void {
    this.view.chekcBtn.onClick(this.turn, this);
  }

  syncPartInfo(): void {
    for (const icon of this.icons) icon.syncInfo();
    const parts = App.C.getAllArmyPartData()[this.army] ?? [];
    // An id of 0 is an empty slot, and an id without item info gives no row either: [180101, 0, 0,
    // 0, 0] makes one row at most.
    const effects = parts.flatMap((id): Effect[] => {
      const part = id > 0 ? itemInfo(id) : undefined;
      return part ? [{ des: aboutItem(part.row), state: 0 }] : [];
    });
    // With no effects a single row of state 1 says so, in place of a blank list.
    this.showEffects(effects.length > 0 ? effects : [{ des: LMgr.TN(NO_PARTS), state: 1 }]);
  }

  private turn(): void {
    const { playTween, chekcBtn } = this.view;
    this.isOpen = !this.isOpen;
    if (this.isOpen) playTween.play();
    else playTween.playReverse();
    // The title names what the next tap brings, so it reads PARTS while the effects are open.
    chekcBtn.title = LMgr.TN(this.isOpen ? PARTS : EFFECTS);
  }
}
