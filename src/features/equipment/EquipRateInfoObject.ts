// How often a furnace gives the moulds of each army.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { EquipData } from '#data/equipment/EquipData';
import { e } from '#types/events';
import type { UI_EquipRateInfoObject } from '#ui/bindings/EquipRes';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Shows for one kind of mould how its weight is spread over three armies, and marks the army that
 * leads. Setting quality redraws it, and so do two events, which read the weights from EquipData
 * again.
 */
const TITLE = 21600;
const QUALITIES = [21513, 21514, 21515, 21516] as const;

export class EquipRateInfoObject extends UIComponent<UI_EquipRateInfoObject> {
  static {
    register('EquipRateInfoObject', this);
  }

  private mould = 0;

  override onInit(): void {
    this.captions({ txtPercent: 21601, txtArmyType1: 21517, txtArmyType2: 21518, txtArmyType3: 21519 });
  }

  protected override regEvent(): void {
    for (const event of [e.e37018, e.e37003] as const) this.listen(event, this.syncView);
  }

  get quality(): number {
    return this.mould;
  }

  /** A kind of mould, from 0. */
  set quality(mould: number) {
    this.mould = mould;
    this.syncView();
  }

  syncView(): void {
    const { view, mould } = this;
    view.txtTitle.text = LMgr.Targs(TITLE, LMgr.TN(QUALITIES[mould]));
    const equipment = EquipData.it();
    // Every share below is divided by this number, so at 0 or less the drawing ends after the
    // title.
    const all = equipment.getMaxArmyMouldAddos(mould);
    if (all <= 0) return;
    const weights = [0, 1, 2].map((army) => equipment.getCurArmyMouldAddos(mould, army));
    const bars = [view.barArmyType1, view.barArmyType2, view.barArmyType3];
    const shares = [view.txtPercent1, view.txtPercent2, view.txtPercent3];
    for (const [army, weight] of weights.entries()) {
      Object.assign(bars[army] ?? {}, { max: all, value: weight });
      // The base is the value from getMaxArmyMouldAddos, not the sum of the three weights: 30 of
      // 120 reads 25%.
      Object.assign(shares[army] ?? {}, { text: `${CMath.numToString((weight / all) * 100)}%` });
    }
    const best = Math.max(...weights);
    // A tie has no leader. Weights 2, 7, 5 select page 2 (index 1 plus 1); 5, 5, 2 select page 0,
    // as do three zeros.
    const leads = weights.filter((weight) => weight === best).length === 1;
    view.MaxArmy.selectedIndex = leads ? weights.indexOf(best) + 1 : 0;
  }
}
