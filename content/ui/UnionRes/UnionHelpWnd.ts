// Who needs help, with what, and how many have helped.
import { ButtonSmall, CommGreenBar, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import {
  actions,
  column,
  component,
  dialog,
  drawing,
  emptyText,
  FILL,
  GAP,
  list,
  listPanel,
  mask,
  pages,
  picture,
  richText,
  row,
  spare,
  stack,
  text,
} from '../form';

/**
 * Lists requests for help, each with a bar and a button, and puts one more button under the list.
 * In a row, isSelf changes just the tint, a drawing set between the background and the content so
 * that it colours the row without covering the texts. The count lies over the bar and is
 * untouchable, so it doesn't take presses. The window shows its empty text through hasAny.
 */
export const UnionHelpCell = component(
  'sqezkd',
  {
    isSelf: pages('other', 'me'),
    helpBtn: ButtonSmall,
    userIcon: ComPlayerHeadIcon,
    helpProgress: CommGreenBar,
    userNameLabel: text,
    hitLabel1: richText,
    helpNumLabel: text,
    timeLabel: richText,
  },
  (m) =>
    stack(
      { w: 572, h: 178 },
      picture('CommonRes/row')(FILL),
      drawing({
        ...FILL,
        left: 8,
        right: 8,
        top: 8,
        bottom: 10,
        fill: 0xe2ad55,
        fillAlpha: 0.25,
        show: m.isSelf('me'),
      }),
      row(
        { ...FILL, left: 18, right: 18, bottom: 8, gap: GAP.near },
        m.userIcon({ w: 92, h: 92 }),
        column(
          { grow: true, gap: 4, justify: 'center' },
          m.userNameLabel({ style: 'heading', size: 24 }),
          m.hitLabel1({ style: 'small' }),
          stack(
            { h: 30 },
            m.helpProgress(FILL),
            m.helpNumLabel({ style: 'light', at: 'center', ...FILL, untouchable: true }),
          ),
          m.timeLabel({ style: 'small' }),
        ),
        m.helpBtn({ w: 140 }),
      ),
    ),
);

/**
 * The name helpBtn is used twice, in each row and here at the foot of the window. They are
 * separate parts of separate components, so a handler has to be bound on the right one. The text
 * for an empty list is noneTip; noTipLabel is spare and not placed.
 */
export const UnionHelpWnd = component(
  'sqezkn',
  {
    noTipLabel: spare(text),
    hasAny: pages('no', 'yes'),
    bgMask: mask,
    titleBg: CommonWindow,
    helpBtn: ButtonSmall,
    noneTip: text,
    helpList: list(UnionHelpCell),
  },
  (m) =>
    dialog(
      { h: 1060, frame: m.titleBg, behind: m.bgMask },
      listPanel(m.helpList, {}, emptyText(m.noneTip, m.hasAny('no'))),
      actions(m.helpBtn({ w: 240, purpose: 'main' })),
    ),
);
