// Takes a research of the city to its next level.
import { ButtonBig, ButtonSmall, CommonWindow, ComResLine, EMoneyButton, GroupSlider } from '../CommonRes';
import { component, dialog, FILL, mask, pages, picture, row, spare, stack, text } from '../form';
import { from, HIGHEST, needs } from './needs';
import { CollegeCell } from './shared';

/**
 * Three choices work side by side here: ResCount sets the level and the lines of needs, UseEMoney
 * the button to pay with, and UseCityLev whether btnJump appears. The last two matter only while
 * the level can still grow, since their row is hidden on the page HIGHEST.
 */
export const CollegeUpgradeWnd = component(
  'hdk9i',
  {
    ResCount: pages(HIGHEST + 1),
    UseEMoney: pages('highest', 'owned', 'missing'),
    /** Something else must come first. */
    UseCityLev: pages('no', 'yes'),
    bgMask: mask,
    comPanel: CommonWindow,
    desStr_0: text,
    btnUpgrade: ButtonBig,
    btnFast: EMoneyButton,
    comRes1: ComResLine,
    comRes2: ComResLine,
    comRes3: ComResLine,
    comRes4: ComResLine,
    comRes5: ComResLine,
    comRes6: ComResLine,
    barLevel: spare(GroupSlider),
    btnJump: ButtonSmall,
    iconPrev: spare(CollegeCell),
    txtPrevName: spare(text),
    txtTitle: text,
    desStr_1: text,
    iconCurrent: CollegeCell,
    iconNext: CollegeCell,
    iconMax: CollegeCell,
  },
  (m) => {
    // Pages 0 to 6. Unlike in CollegeArmyUpgradeWnd, page 0 belongs to the growing state here: it
    // is a step with no lines of needs, and its buttons still show.
    const grows = m.ResCount(0, ...from(1));
    // btnFast and btnUpgrade share one box of 220 by 76, and UseEMoney shows at most one of them:
    // 'missing' the first, 'owned' the second, 'highest' neither. The title has no condition, so
    // it also stays below iconMax.
    return dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 10 },
      stack(
        { h: 184 },
        row(
          { ...FILL, gap: 40, justify: 'center', show: grows },
          m.iconCurrent,
          picture('CommonRes/arrow')({ w: 60, h: 60 }),
          m.iconNext,
        ),
        m.iconMax({ show: m.ResCount(HIGHEST) }),
      ),
      m.desStr_0({ style: 'small', at: 'center', show: grows }),
      m.txtTitle({ at: 'center', lines: 2, middle: true }),
      m.desStr_1({ style: 'small', at: 'center', show: grows }),
      needs(m.ResCount, [m.comRes1, m.comRes2, m.comRes3, m.comRes4, m.comRes5, m.comRes6]),
      row(
        { gap: 24, justify: 'center', h: 92, show: grows },
        stack(
          { w: 220, h: 76 },
          m.btnFast({ show: m.UseEMoney('missing') }),
          m.btnUpgrade({ show: m.UseEMoney('owned') }),
        ),
        m.btnJump({ w: 200, h: 76, show: m.UseCityLev('yes') }),
      ),
    );
  },
);
