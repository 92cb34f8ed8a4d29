// What the camp has found, one thing after the other.
import { ButtonBig, CommonWindow, ComTweenAwardIcon } from '../CommonRes';
import { actions, component, dialog, list, listPanel, loader, mask, row, text } from '../form';

/**
 * Awards come in lines of four fixed slots, and the window further down repeats such lines in its
 * list. Whoever fills it counts in lines, not in awards: six awards need two lines, the second
 * with two slots to spare. In the 570 of width the three gaps take 72, which leaves 498 for the
 * four slots.
 */
export const ExpeditionChapterAwardLineCell = component(
  'vaks3a',
  {
    item_0: ComTweenAwardIcon,
    item_1: ComTweenAwardIcon,
    item_2: ComTweenAwardIcon,
    item_3: ComTweenAwardIcon,
  },
  (m) =>
    row(
      { w: 570, h: 172, gap: 24, justify: 'center' },
      ...[m.item_0, m.item_1, m.item_2, m.item_3].map((item) => item({ align: 'start' })),
    ),
);

/**
 * The height is fixed at 1080 here. In both rows above the list the left text grows while the
 * right one keeps its width, so a long name cannot push the time or the value aside.
 */
export const ChapterGetAwardWnd = component(
  'u158u',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    qdBtn: ButtonBig,
    loadBg: loader,
    loadIcon: loader,
    desStr: text,
    timeStr: text,
    chatperNameStr: text,
    getValue: text,
    list: list(ExpeditionChapterAwardLineCell),
  },
  (m) =>
    dialog(
      { h: 1080, frame: m.comWindow, behind: m.bgMask },
      m.loadBg({ w: 602, h: 230 }),
      row(
        { h: 40, gap: 12 },
        m.chatperNameStr({ style: 'heading', size: 26, grow: true }),
        m.timeStr({ style: 'heading', size: 26, w: 170, at: 'right' }),
      ),
      row(
        { h: 48, gap: 10 },
        m.loadIcon({ w: 44, h: 44 }),
        m.desStr({ grow: true }),
        m.getValue({ style: 'heading', w: 200, at: 'right' }),
      ),
      listPanel(m.list, { gap: 4, selection: 'none' }),
      actions(m.qdBtn({ purpose: 'yes' })),
    ),
);
