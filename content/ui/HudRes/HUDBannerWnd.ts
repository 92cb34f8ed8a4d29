// HUDBannerWnd: what the player owns, over everything.
import { component, group, pages, stack, text } from '../form';
import { BtnCost } from './buttons';

/**
 * Lays out five amounts in one row at the top, with a small log text below the first. ShowInfo
 * hides the whole row at once and ShowServerTime only the text, so the two can be switched
 * separately.
 */
export const HUDBannerWnd = component(
  'lh7m1lv',
  {
    ShowInfo: pages('no', 'yes'),
    ShowServerTime: pages('no', 'yes'),
    groupCosts: group,
    btnMetal: BtnCost,
    btnWood: BtnCost,
    btnFood: BtnCost,
    btnMoney: BtnCost,
    btnEMoney: BtnCost,
    txtLog: text,
  },
  (m) => {
    // Places count from 0, each 146 further right: place 4 starts at 10 + 4 * 146 = 594, which
    // leaves 156 of the 750.
    const at = (place: number) => ({ left: 10 + place * 146, top: 0 });
    return stack(
      { w: 750, h: 58 },
      m.groupCosts(
        stack(
          { left: 0, top: 0, w: 750, h: 58, show: m.ShowInfo('yes') },
          m.btnEMoney(at(0)),
          m.btnMoney(at(1)),
          m.btnWood(at(2)),
          m.btnFood(at(3)),
          m.btnMetal(at(4)),
        ),
      ),
      m.txtLog({ style: 'light', size: 20, left: 10, top: 48, w: 120, show: m.ShowServerTime('yes') }),
    );
  },
);
