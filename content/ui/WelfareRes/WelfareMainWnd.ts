// Welfare: cards, the fund, offers and gift codes, a tab for each.
import { ButtonBig, CommonFullScreenWnd, TabButton } from '../CommonRes';
import {
  column,
  component,
  FILL,
  field,
  GAP,
  input,
  list,
  loader,
  pages,
  picture,
  row,
  SCENE,
  SCREEN,
  spare,
  stack,
  text,
} from '../form';

/**
 * The input lies over the drawn field and is inset by 20 at both sides, so the text doesn't touch
 * the field's edge. It takes 40 characters at most.
 */
export const ActivityKeyCom = component(
  'l6n9u',
  {
    ShowPrompt: pages(2),
    imgAD: spare(loader),
    txtPrompt: spare(text),
    imgBg: loader,
    btnUse: ButtonBig,
    txtInput: input,
  },
  (m) =>
    column(
      { w: 694, h: 600, gap: GAP.far },
      stack(
        { h: 320 },
        picture('CommonRes/nightPanel')(FILL),
        m.imgBg({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, ...SCENE }),
      ),
      stack(
        { h: 72, w: 520, align: 'center' },
        field({ ...FILL }),
        m.txtInput({ size: 28, at: 'center', ...FILL, left: 20, right: 20, maxChars: 40 }),
      ),
      row({ h: 80, justify: 'center' }, m.btnUse({ w: 280, purpose: 'yes' })),
    ),
);

/**
 * Of the pages of uiType, "code" alone has its content in this layout; on the other six the room
 * below the tabs is left empty here. The tabs end at 124 + 72 = 196, and the content starts at
 * 230.
 */
export const WelfareMainWnd = component(
  'n8r1g',
  {
    uiType: pages('none', 'offers', 'bowl', 'cards', 'code', 'life', 'choice'),
    comWindow: CommonFullScreenWnd,
    comActivityKey: ActivityKeyCom,
    tabList: list(TabButton),
  },
  (m) =>
    stack(
      SCREEN,
      m.comWindow(FILL),
      m.tabList({ layout: 'row', gap: GAP.tight, left: 28, right: 28, top: 124, h: 72 }),
      m.comActivityKey({ top: 230, show: m.uiType('code') }),
    ),
);
