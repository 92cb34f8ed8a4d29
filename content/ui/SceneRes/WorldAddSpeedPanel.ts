// Items that shorten the way of a march.
import { ButtonBig, ComItemIcon, CommGreenBar, CommonWindow, EMoneyButton } from '../CommonRes';
import { component, dialog, list, listPanel, mask, pages, stack, strip, text } from '../form';

/**
 * Lists items under a text and a time bar; each row offers one button, to use the item or to buy
 * it. Both buttons take this size, so the end of a row stays as wide whichever is shown.
 */
const BUTTON = { w: 150, h: 66 } as const;

/**
 * An item that is 'missing' still shows btnBuy, just like a 'buyable' one; only 'held' brings
 * btnUse.
 */
export const WorldSpeedItem = component(
  'hndbgn',
  {
    IsCanUse: pages('held', 'buyable', 'missing'),
    itemIcon: ComItemIcon,
    txtName: text,
    txtDesc: text,
    btnUse: ButtonBig,
    btnBuy: EMoneyButton,
  },
  (m) =>
    strip(
      {
        w: 572,
        h: 126,
        picture: m.itemIcon({ w: 96, h: 96 }),
        title: m.txtName,
        end: stack(
          { ...BUTTON },
          m.btnUse({ ...BUTTON, show: m.IsCanUse('held') }),
          m.btnBuy({ ...BUTTON, show: m.IsCanUse('buyable', 'missing') }),
        ),
      },
      m.txtDesc({ style: 'small', lines: 2 }),
    ),
);

/**
 * The window has a fixed height of 600, with the text and the bar of 40 above the list.
 */
export const WorldAddSpeedPanel = component(
  'kvthyu',
  {
    CSModel: pages('world', 'war'),
    bgMask: mask,
    comPanel: CommonWindow,
    txtInfo: text,
    timeBar: CommGreenBar,
    lstItems: list(WorldSpeedItem),
  },
  (m) =>
    dialog(
      { h: 600, frame: m.comPanel, behind: m.bgMask(), gap: 16 },
      m.txtInfo({ style: 'small', at: 'center' }),
      m.timeBar({ h: 40, align: 'fill' }),
      listPanel(m.lstItems),
    ),
);
