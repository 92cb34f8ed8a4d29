// AutoBattleSetPanel: a team that fights the great monsters on its own.
import { BtnAdd, ButtonSmall } from '../CommonRes';
import { column, component, FILL, mask, pages, picture, row, stack, text } from '../form';
import { AUTO_BATTLE, autoBattle, LINE } from './autoBattle';

/**
 * Fills the shared autoBattle layout with a level to choose, a stamina cost and a menu that opens
 * over the dialog. ViewType, which comes with the shared members, switches between setting up and
 * running: on the set page the level is a button, and on the runs page it is plain text. The two
 * stamina texts use this one style and lie in the same box, so exactly one of them may show at a
 * time.
 */
const STAMINA = { ...FILL, style: 'heading', size: 24, at: 'right' } as const;

/**
 * txtLevelMenu lies over btnLevel as its caption and is untouchable, or it would catch the taps
 * meant for the button. In the open menu the mask comes before the buttons, so that it lies
 * beneath them. The dark panel of 276 holds three buttons of 76, two gaps of 6 and the top margin
 * of 15, which end at 255; a fourth button needs 82 more.
 */
export const AutoBattleSetPanel = component(
  '8qye1gc',
  {
    ...AUTO_BATTLE,
    MenuType: pages(4),
    ShowMenu: pages('closed', 'open'),
    btnLevel: ButtonSmall,
    btnAddStrength: BtnAdd,
    txtLevel: text,
    txtLevelMenu: text,
    desStr_1: text,
    desStr_2: text,
    txtStrength1: text,
    txtStrength2: text,
    bgMenuMask: mask,
    btnMenu1: ButtonSmall,
    btnMenu2: ButtonSmall,
    btnMenu3: ButtonSmall,
  },
  (m) =>
    autoBattle(m, {
      target: [
        m.txtLevel(LINE),
        stack(
          { h: 72 },
          m.btnLevel({ ...FILL, right: 60, show: m.ViewType('set') }),
          m.txtLevelMenu({
            style: 'button',
            at: 'center',
            ...FILL,
            left: 20,
            right: 80,
            untouchable: true,
            show: m.ViewType('set'),
          }),
          m.desStr_1({ style: 'heading', size: 24, ...FILL, show: m.ViewType('runs') }),
        ),
      ],
      costs: [
        row(
          { h: 64, gap: 10 },
          m.desStr_2({ ...LINE, grow: true, w: 200 }),
          stack(
            { w: 120, h: 40 },
            m.txtStrength1({ ...STAMINA, show: m.ViewType('set') }),
            m.txtStrength2({ ...STAMINA, show: m.ViewType('runs') }),
          ),
          m.btnAddStrength(),
        ),
      ],
      over: [
        stack(
          { ...FILL, show: m.ShowMenu('open') },
          m.bgMenuMask(FILL),
          // Counted from the middle, as the dialog stands on any screen.
          stack(
            { left: 300, right: 120, h: 614 },
            picture('CommonRes/dark')({ left: 0, right: 0, top: 0, h: 276 }),
            column(
              { left: 15, right: 15, top: 15, gap: 6 },
              m.btnMenu1({ h: 76, align: 'fill' }),
              m.btnMenu2({ h: 76, align: 'fill' }),
              m.btnMenu3({ h: 76, align: 'fill' }),
            ),
          ),
        ),
      ],
    }),
);
