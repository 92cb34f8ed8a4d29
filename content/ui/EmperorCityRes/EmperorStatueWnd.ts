// The hall of emperors: who reigns, and all who reigned before.
import { ButtonSmall, CommonFullScreenWnd, ComPlayerHeadIcon, strip } from '../CommonRes';
import {
  besideText,
  column,
  component,
  FILL,
  fullScreen,
  GAP,
  list,
  listPanel,
  loader,
  pages,
  row,
  spare,
  stack,
  text,
} from '../form';
import { band, EmperorUserIcon } from './shared';

/**
 * Shows who reigns in a picture at the top, and earlier reigns as a list of strips beneath it.
 * ActType changes only the middle of the picture, while the band with desStr_0 and txtLastTime
 * stays. The list and its record button don't depend on ActType either, so the history can be seen
 * when nobody reigns.
 */
export const EmperorHistoryCell = component(
  'bsw7r3',
  { txtDesc: text, txtName: text, txtTime: text, userIcon: ComPlayerHeadIcon },
  (m) =>
    strip(
      126,
      m.userIcon({ w: 100, h: 100 }),
      column(
        { grow: true, gap: 2, justify: 'center' },
        m.txtName({ style: 'small' }),
        m.txtDesc({ style: 'heading', size: 24 }),
        m.txtTime({ style: 'small' }),
      ),
    ),
);

/**
 * 'reigns' shows the head and the band with name and time, 'nobody' shows the band with desStr_2,
 * and 'unused' shows neither. headCell has an IsNone page of its own that ActType doesn't set. It
 * ends at 64 + 218 = 282, and the band below begins at 388 - 12 - 72 = 304. txtCurDesc is declared
 * as spare and has no place in the layout.
 */
export const EmperorStatueWnd = component(
  'zlzq2w',
  {
    ActType: pages('reigns', 'nobody', 'unused'),
    comPanel: CommonFullScreenWnd,
    desStr_0: text,
    desStr_1: text,
    desStr_2: text,
    headCell: EmperorUserIcon,
    list: list(EmperorHistoryCell),
    loadIcon: loader,
    recordBtn: ButtonSmall,
    txtCurDesc: spare(text),
    txtCurName: text,
    txtCurTime: text,
    txtLastTime: text,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      stack(
        { h: 388 },
        m.loadIcon({ ...FILL, fill: 'width' }),
        band(
          { left: 0, right: 0, top: 0, h: 54 },
          row(
            { ...FILL, left: 20, right: 20, gap: GAP.near },
            m.desStr_0({ style: 'number', grow: true }),
            m.txtLastTime({ style: 'number', at: 'right', w: 370 }),
          ),
        ),
        m.headCell({ top: 64, show: m.ActType('reigns') }),
        band(
          { w: 400, bottom: 12, h: 72, show: m.ActType('reigns') },
          column(
            { ...FILL, left: 14, right: 14, justify: 'center' },
            m.txtCurName({ style: 'number', at: 'center' }),
            m.txtCurTime({ style: 'light', at: 'center' }),
          ),
        ),
        band(
          { w: 380, h: 64, show: m.ActType('nobody') },
          m.desStr_2({ style: 'number', size: 28, at: 'center', ...FILL, left: 16, right: 16 }),
        ),
      ),
      besideText(m.desStr_1({ style: 'heading', grow: true }), m.recordBtn({ w: 200 })),
      listPanel(m.list, { empty: '@court.noEmperors' }),
    ),
);
