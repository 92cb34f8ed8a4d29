// Parts that several windows of the court use.
import { ComCostIcon, ComPlayerHeadIcon } from '../CommonRes';
import {
  type Box,
  button,
  component,
  FILL,
  GAP,
  loader,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/** On a plate that tells who he is. */
export const EmperorHeadCell = component('zijgul', { loadName: loader, playerIcon: ComPlayerHeadIcon }, (m) =>
  stack(
    { w: 190, h: 146 },
    m.playerIcon({ top: 0, w: 120, h: 120 }),
    m.loadName({ bottom: 0, w: 180, h: 48, untouchable: true }),
  ),
);

/** A dark band that carries texts over a picture. */
export const band = (place: object, ...parts: Part[]): Box =>
  stack(place, picture('CommonRes/dark')(FILL), ...parts);

/**
 * IsNone changes the head and the text together: 'owner' shows headCell with both names, 'nobody'
 * shows the noHead picture with desStr. The band stays on both pages and holds either text in the
 * same place, so without the conditions they would lie over each other. headCell is 146 high and
 * the band begins at 218 - 72 = 146, so the head stands right on it; the picture ends at 30 + 96 =
 * 126. A window that uses this part has to set IsNone as well as its own pages, such as ActType in
 * EmperorStatueWnd.
 */
export const EmperorUserIcon = component(
  'gchlqa',
  {
    IsNone: pages('nobody', 'owner'),
    desStr: text,
    headCell: EmperorHeadCell,
    txtCurGangName: text,
    txtEmperorName: text,
  },
  (m) =>
    stack(
      { w: 400, h: 218 },
      m.headCell({ top: 0, show: m.IsNone('owner') }),
      picture('CommonRes/noHead')({ w: 96, h: 96, top: 30, show: m.IsNone('nobody') }),
      band(
        { left: 0, right: 0, bottom: 0, h: 72 },
        row(
          { ...FILL, left: 14, right: 14, gap: GAP.tight, show: m.IsNone('owner') },
          m.txtCurGangName({ style: 'light', at: 'right', w: 84 }),
          m.txtEmperorName({ style: 'number', lines: 2, middle: true, grow: true }),
        ),
        m.desStr({ style: 'number', at: 'center', ...FILL, left: 14, right: 14, show: m.IsNone('nobody') }),
      ),
    ),
);

/** An office: its seal, who holds it, and both their names. */
export const EmperorOfficalIcon = component(
  'qizpsf',
  { jobName: text, loadJob: loader, playerIcon: ComPlayerHeadIcon, playerName: text },
  (m) =>
    stack(
      { w: 156, h: 202 },
      picture('CommonRes/row')(FILL),
      m.playerIcon({ top: 12 }),
      m.loadJob({ w: 52, h: 52, left: 4, top: 4, untouchable: true }),
      picture('CommonRes/ribbon')({ left: 4, right: 4, h: 34, top: 122, untouchable: true }),
      m.jobName({ style: 'number', size: 22, at: 'center', left: 18, right: 18, top: 124, h: 30 }),
      m.playerName({ style: 'small', at: 'center', left: 10, right: 10, top: 158, h: 30 }),
    ),
);

/** One resource of the box. */
export const EmperorResCell_2 = component(
  'x49eu2',
  { loadIcon: loader, resName: text, resValue: text },
  (m) =>
    stack(
      { w: 160, h: 164 },
      picture('CommonRes/row')(FILL),
      m.loadIcon({ w: 72, h: 72, top: 14 }),
      m.resValue({ style: 'number', size: 26, at: 'center', left: 10, right: 10, top: 88 }),
      m.resName({ style: 'small', at: 'center', left: 10, right: 10, top: 122 }),
    ),
);

/**
 * The width of 150 has little room to grow: EmperorResRecordCell sets four of these in a row,
 * which take 600 of the 640 - 36 = 604 between its insets. At 152 they would need 608 and no
 * longer fit. The icon takes 36, and the title gets 114 less the gap. The same part stands on a
 * dark band in EmperorSubSkillPage and on the row picture in EmperorResRecordCell, so its title
 * can't count on one ground.
 */
export const EmperorResSmall = component('kv9ch6', { costCell: ComCostIcon, title: text }, (m) =>
  row(
    { w: 150, h: 40, gap: GAP.tight },
    m.costCell({ w: 36, h: 36 }),
    m.title({ grow: true, markup: true, anyGround: true }),
  ),
);

/** The sign of a decree, or of trouble. */
export const EmperorSkillIcon = button(
  'lngnk0',
  {
    ShowFlag: pages('no', 'yes'),
    isChoose: pages('no', 'yes'),
    desStr: text,
    imgLoader: loader,
    nameStr: text,
  },
  (m) =>
    stack(
      { w: 96, h: 96 },
      m.imgLoader(FILL),
      picture('CommonRes/selected')({ ...FILL, show: m.isChoose('yes') }),
      band(
        { left: 0, right: 0, bottom: 0, h: 28, show: m.ShowFlag('yes') },
        m.desStr({ style: 'light', at: 'center', ...FILL }),
      ),
      m.nameStr({ style: 'light', at: 'center', left: 0, right: 0, bottom: 2 }),
    ),
);
