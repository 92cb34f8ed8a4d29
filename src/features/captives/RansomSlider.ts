// Sets a ransom, as a share of what a ruler with such a city is worth.
import { Global } from '#core/config/Global';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { CapturePlayer, ItemPair } from '#protocol/index';
import type { UI_GroupSlider } from '#ui/bindings/CommonRes';
import { CommonGroupSlider, SliderTitle } from '#ui/common/controls/CommonGroupSlider';

const WHOLE = 100;

/** By the level of his palace; 0 where the table doesn't say. */
function worthOf({ UMLv = 0 }: CapturePlayer): number {
  const [, amount = 0] = listCell<ItemPair>(csvMgr.getDataById('Capture', UMLv)?.Money)[0] ?? [];
  return amount;
}

/** The step that is nearest to a ransom: base × percent was rounded down when it was saved. */
const stepOf = (ransom: number, worth: number, step: number): number =>
  Math.round(((ransom / worth) * WHOLE) / step);

export class RansomSlider {
  readonly slider: CommonGroupSlider;
  private worth = 0;
  private readonly step: number;

  constructor(view: UI_GroupSlider, onChange: () => unknown) {
    this.slider = CommonGroupSlider.on(view);
    const [least = 0, most = 0, step = 0] = Global.it().getCaptureRansomRange();
    this.step = step;
    this.slider.titleType = SliderTitle.Own;
    if (step > 0) {
      const whole = (share: number): number => Math.floor(share / step);
      this.slider.setRange(whole(least), whole(most), whole(WHOLE));
    }
    this.slider.setChangeFunction(() => {
      this.write();
      onChange();
    }, this);
  }

  /** Begins at the ransom that is set already, or at what he's worth. */
  show(ruler: CapturePlayer, ransom?: number): void {
    this.worth = worthOf(ruler);
    const isSet = ransom !== undefined && this.worth > 0 && this.step > 0;
    if (this.step > 0)
      this.slider.value = isSet
        ? Math.max(this.slider.min, stepOf(ransom, this.worth, this.step))
        : Math.floor(WHOLE / this.step);
    this.write();
  }

  private get percent(): number {
    return this.slider.value * this.step;
  }

  private write(): void {
    this.slider.valueLabel.text = `${this.percent}%`;
  }

  get ransom(): number {
    return Math.floor((this.percent * this.worth) / WHOLE);
  }
}
