// Picks a hero for a post.
import { ButtonBig, ButtonSmall, ComAttrCell_0, ComHeroIconSmall, CommonWindow } from '../CommonRes';
import {
  button,
  column,
  component,
  dialog,
  FILL,
  list,
  loader,
  mask,
  pages,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';
import { AppointHeroIcon } from './shared';

/**
 * Compares heroes on cards above a grid of candidates. The window's ActType shows either one card
 * over the whole area or two cards, one above the other, and a card's own isAdd chooses between
 * its attributes and a short label. The area keeps the height of two cards in both cases, so the
 * button, the text and the grid below stay where they are when the page changes.
 */
const CARD = 184;
/**
 * Lies between the two cards: the area is 2 * 184 + 8 = 376 high, so the upper card ends at 184
 * and the lower one starts at 192.
 */
const GAP = 8;

/**
 * The icon stays on both pages of isAdd. It ends at 14 + 130 = 144, so noneLabel starts at 170 to
 * keep clear of it.
 */
export const AppointChangeInfo = component(
  'tr8ni',
  {
    Model: pages(3),
    isAdd: pages('no', 'yes'),
    addIcon: AppointHeroIcon,
    lstAttrib: list(ComAttrCell_0),
    desStr: text,
    noneLabel: text,
  },
  (m) =>
    stack(
      { w: 600, h: CARD },
      picture('CommonRes/well')(FILL),
      row(
        { ...FILL, left: 14, right: 14, gap: 14 },
        m.addIcon({ align: 'center' }),
        column(
          { grow: true, align: 'center', gap: 4, show: m.isAdd('yes') },
          m.desStr({ style: 'heading', size: 22 }),
          m.lstAttrib({ h: 136, gap: 0, selection: 'none' }),
        ),
      ),
      m.noneLabel({ style: 'small', at: 'center', left: 170, right: 20, show: m.isAdd('no') }),
    ),
);

/**
 * One page holds both marks, so a hero has the thumb, the tick or neither, but not both at once.
 */
export const AppointSelectHeroIcon = button(
  'tr8nh',
  { ActType: pages('none', 'best', 'hasPost'), heroIcon: ComHeroIconSmall },
  (m) =>
    stack(
      { w: 124, h: 166 },
      m.heroIcon({ top: 6 }),
      picture('CommonRes/thumb')({ w: 40, h: 40, left: 0, top: 0, show: m.ActType('best') }),
      picture('CommonRes/checkOn')({ w: 40, h: 40, right: 0, top: 66, show: m.ActType('hasPost') }),
    ),
);

/**
 * This ActType is not the one of the grid's icons, which has other pages. Despite their names,
 * leftHeroIR stands at the top and rightHeroIR at the bottom.
 */
export const AppointSelectPanel = component(
  'tr8nf',
  {
    bgTop: spare(loader),
    ActType: pages('free', 'taken'),
    bgMask: mask,
    comWindow: CommonWindow,
    closeBtn: ButtonBig,
    rightHeroIR: AppointChangeInfo,
    leftHeroIR: AppointChangeInfo,
    oneHeroIR: AppointChangeInfo,
    checkBtn: ButtonSmall,
    lstHero: list(AppointSelectHeroIcon),
    hitLabel2: text,
  },
  (m) =>
    dialog(
      { h: 1090, frame: m.comWindow, behind: m.bgMask },
      stack(
        { h: 2 * CARD + GAP },
        m.oneHeroIR({ ...FILL, show: m.ActType('free') }),
        m.leftHeroIR({ left: 0, right: 0, top: 0, show: m.ActType('taken') }),
        m.rightHeroIR({ left: 0, right: 0, bottom: 0, show: m.ActType('taken') }),
      ),
      m.checkBtn({ align: 'center', w: 220 }),
      m.hitLabel2({ style: 'heading', size: 22, at: 'center' }),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        m.lstHero({
          left: 22,
          right: 22,
          top: 16,
          bottom: 16,
          layout: 'grid',
          columns: 4,
          gap: 18,
          rowGap: 8,
          selection: 'none',
        }),
      ),
      row({ h: 80, justify: 'center' }, m.closeBtn),
    ),
);
