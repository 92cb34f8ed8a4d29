// What the player's alliance hears of in the world, and what there is to earn.
import { ButtonBig, ButtonSmall, ComAwardIcon, CommonWindow, ComText } from '../CommonRes';
import { column, component, dialog, FILL, list, mask, pages, picture, row, stack, text } from '../form';

/**
 * Shows one task in four states, all driven by ViewModel. On 'none' txtNone takes the place of the
 * task's title, text and time; the other three pages show the task. The awards appear on 'known'
 * and 'done'. Each state but 'none' has its own button in one shared spot: btnSearch on 'unknown',
 * btnGo on 'known', btnComplete on 'done'. The description, its title and the count carry no
 * condition and stay in every state. A new page must therefore be added to each of these
 * conditions that should hold for it.
 */
export const WorldRandomEventListPanel = component(
  'etke1p2',
  {
    ViewModel: pages('none', 'unknown', 'known', 'done'),
    bgMask: mask,
    comPanel: CommonWindow,
    txtDesc: ComText,
    btnSearch: ButtonSmall,
    btnComplete: ButtonSmall,
    btnGo: ButtonBig,
    lstAward: list(ComAwardIcon),
    txtDescTitle: text,
    txtCount: text,
    txtAwardTitle: text,
    txtTaskTime: text,
    txtTaskTitle: text,
    txtTaskInfo: text,
    txtNone: text,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 12 },
      m.txtDesc({ h: 84 }),
      row(
        { h: 34 },
        m.txtDescTitle({ style: 'heading', grow: true }),
        m.txtCount({ size: 22, w: 160, at: 'right' }),
      ),
      stack(
        { h: 190 },
        picture('CommonRes/row')(FILL),
        column(
          { left: 24, right: 24, top: 22, gap: 8, show: m.ViewModel('unknown', 'known', 'done') },
          m.txtTaskTitle({ style: 'heading', size: 26, h: 36 }),
          m.txtTaskInfo({ style: 'body', size: 22, lines: 2, h: 60 }),
          m.txtTaskTime({ style: 'small', h: 28 }),
        ),
        m.txtNone({
          style: 'body',
          at: 'center',
          middle: true,
          ...FILL,
          left: 40,
          right: 40,
          show: m.ViewModel('none'),
        }),
      ),
      column(
        { gap: 8, h: 170, show: m.ViewModel('known', 'done') },
        m.txtAwardTitle({ style: 'heading', h: 34 }),
        m.lstAward({ h: 124, layout: 'row', gap: 6, selection: 'none' }),
      ),
      stack(
        { h: 76 },
        m.btnSearch({ w: 220, h: 74, show: m.ViewModel('unknown') }),
        m.btnGo({ w: 220, h: 74, show: m.ViewModel('known') }),
        m.btnComplete({ w: 220, h: 74, purpose: 'claim', show: m.ViewModel('done') }),
      ),
    ),
);
