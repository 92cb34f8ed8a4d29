// Red points and the numbers in them.
import { type Component, Controller, type TextView } from '#kit/index';

const MOST_SHOWN = 99;
/** Leaves room for the plus sign. */
const SMALL = 0.7;

export const badges = {
  /** Views call the controller by either name. */
  setGObjectRedFlag(view: Component, on: boolean): void {
    for (const name of ['ShowRedDot', 'ShowRedHot']) {
      const controller = view.getController(name);
      if (controller instanceof Controller) controller.selectedIndex = on ? 1 : 0;
    }
  },

  setRedNumAc(field: TextView, count: number): void {
    const isLong = count > MOST_SHOWN;
    field.text = isLong ? `${MOST_SHOWN}+` : String(count);
    const scale = isLong ? SMALL : 1;
    field.setScale(scale, scale);
  },
};
