// The growth fund, and offers that follow what a player pays.
import { ButtonBig } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  inPanel,
  list,
  loader,
  pages,
  picture,
  SCENE,
  stack,
  text,
} from '../form';
import { FortuneBagCell } from './FortuneBagCell';
import { PAGE, RechCell } from './shared';

/**
 * Two layouts fill the same page and funType decides between them: "fund" and "sums" share the
 * banner with the task list, "offers" has a list of its own. No page shows both, or they would
 * cover each other. The button lies in the first layout and shows for "fund" alone. A new page has
 * to be named in one of the conditions, or nothing of the layout shows on it.
 */
export const SpecialMallCell = component(
  'gn22f',
  {
    funType: pages('fund', 'sums', 'offers'),
    taskList: list(RechCell),
    offerList: list(FortuneBagCell),
    bannerIcon: loader,
    timeDes: text,
    buyBtn: ButtonBig,
  },
  (m) =>
    stack(
      PAGE,
      column(
        { ...FILL, gap: GAP.near, show: m.funType('fund', 'sums') },
        stack(
          { h: 250 },
          picture('CommonRes/nightPanel')(FILL),
          m.bannerIcon({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, ...SCENE }),
          m.timeDes({ style: 'light', left: 26, top: 20, w: 420 }),
          m.buyBtn({ left: 26, bottom: 24, w: 270, purpose: 'pay', show: m.funType('fund') }),
        ),
        stack({ grow: true }, picture('CommonRes/nightPanel')(FILL), inPanel(m.taskList)),
      ),
      stack(
        { ...FILL, show: m.funType('offers') },
        picture('CommonRes/nightPanel')(FILL),
        inPanel(m.offerList, { gap: 14 }),
      ),
    ),
);
