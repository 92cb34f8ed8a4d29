// Who has governed a famous city: the one who did it most often, then the others.
import { CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  GAP,
  group,
  list,
  listPanel,
  loader,
  mask,
  pages,
  picture,
  row,
  stack,
  strip,
  text,
} from '../form';

/**
 * Lays out a dialog with a picture banner on top and a list under it. Two separate pages drive it:
 * curState chooses between the two halves of the banner, and ShowList decides whether the list
 * column is seen. Both halves lie over the same picture, one with a head, a name and a count, the
 * other with a plain notice, so curState keeps them from covering each other. The list is filled
 * with the strip declared first, which takes its title from desStr_2 and not from desStr_0.
 */
export const MCTaiShouCell = component(
  'ik61ed',
  { headIR: ComPlayerHeadIcon, desStr_0: text, desStr_1: text, desStr_2: text },
  (m) =>
    strip(
      { w: 570, h: 124, picture: m.headIR({ w: 84, h: 84 }), title: m.desStr_2 },
      m.desStr_0({ style: 'small' }),
      m.desStr_1({ style: 'small' }),
    ),
);

/**
 * The order inside the banner matters: the picture comes first, then the shade, then the texts
 * that need the shade to stay readable. The notice uses the same bottom of 20 and height of 104 as
 * the row with the head, so the words stand in the same place on either page.
 */
export const McTaiShouListWnd = component(
  'pd56ec',
  {
    curState: pages('nobody', 'somebody'),
    ShowList: pages('no', 'yes'),
    bgMask: mask,
    comWindow: CommonWindow,
    loadBg: loader,
    txtCount: text,
    txtUserName: text,
    headIR: ComPlayerHeadIcon,
    txtDesc: text,
    hasDataGroup: group,
    noDateStr_1: text,
    noDataGroup: group,
    desStr_1: text,
    tsList: list(MCTaiShouCell),
    txtCityName: text,
  },
  (m) =>
    dialog(
      { h: 960, frame: m.comWindow, behind: m.bgMask },
      stack(
        { w: 602, h: 230, align: 'center' },
        m.loadBg({ ...FILL, fill: 'cover' }),
        picture('CommonRes/shade')({ left: 12, right: 12, bottom: 12, h: 120 }),
        m.txtCityName({ style: 'title', left: 24, top: 16, w: 360 }),
        m.hasDataGroup(
          stack(
            { ...FILL, show: m.curState('somebody') },
            row(
              { left: 28, right: 28, bottom: 20, h: 104, gap: GAP.near },
              m.headIR({ w: 96, h: 96 }),
              column(
                { grow: true, gap: 2, justify: 'center' },
                m.desStr_1({ style: 'light' }),
                m.txtUserName({ style: 'number', size: 26 }),
                m.txtCount({ style: 'light' }),
              ),
            ),
          ),
        ),
        m.noDataGroup(
          stack(
            { ...FILL, show: m.curState('nobody') },
            m.noDateStr_1({
              style: 'light',
              size: 24,
              at: 'center',
              lines: 2,
              middle: true,
              left: 40,
              right: 40,
              bottom: 20,
              h: 104,
            }),
          ),
        ),
      ),
      column({ grow: true, show: m.ShowList('yes') }, listPanel(m.tsList)),
      m.txtDesc({ style: 'small', h: 1, hidden: true }),
    ),
);
