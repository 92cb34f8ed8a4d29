// Skills that the player uses himself: his own, by plans of talents, and those of his divine beasts.
import {
  BtnTalentActive,
  ButtonBig,
  ButtonSmall,
  CommonWindow,
  ComPlayerTalentIcon,
  TabButton,
} from '../CommonRes';
import {
  button,
  COLOR,
  column,
  component,
  dialog,
  FILL,
  group,
  list,
  loader,
  mask,
  pages,
  picture,
  row,
  stack,
  tabs,
  text,
} from '../form';
import { plans } from './shared';

/** Running, resting, or ready. */
export const PlayerCollegeSkillIcon = button(
  'g1de2l',
  {
    Model: pages('closed', 'open'),
    Statue: pages('ready', 'running', 'resting'),
    IsSelected: pages('no', 'yes', 'beast'),
    bgLoader: loader,
    iconLoader: loader,
    txtName: text,
    txtTime: text,
    txtStatue: text,
  },
  (m) =>
    stack(
      { w: 140, h: 176 },
      m.bgLoader({ w: 108, h: 108, top: 2 }),
      m.iconLoader({ w: 80, h: 80, top: 16, by: m.Model.changes({ alpha: { 0: 0.45 } }) }),
      picture('CommonRes/lock')({ w: 40, h: 40, top: 34, show: m.Model('closed') }),
      stack(
        { w: 124, h: 56, top: 52, show: m.Statue('running', 'resting') },
        picture('CommonRes/footing')(FILL),
        m.txtStatue({
          style: 'light',
          size: 22,
          at: 'center',
          left: 2,
          right: 2,
          top: 0,
          h: 28,
          by: m.Statue.changes({ color: { 1: 0x9ff08a, 2: 0xffb08a } }),
        }),
        m.txtTime({ style: 'light', size: 22, at: 'center', left: 2, right: 2, bottom: 0, h: 28 }),
      ),
      picture('CommonRes/selected')({
        w: 120,
        h: 120,
        top: -4,
        show: m.IsSelected('yes', 'beast'),
      }),
      m.txtName({
        style: 'light',
        size: 22,
        lines: 2,
        lineSpacing: 1,
        at: 'center',
        anyGround: true,
        left: 0,
        right: 0,
        top: 114,
        h: 58,
      }),
    ),
);

/**
 * Shared by the player's skills and those of the beasts, so both grids keep the same four columns:
 * four icons of 140 with three gaps of 6 take 578. The height is left out on purpose of each list:
 * the player's list sets 190, which holds one row of icons 176 high, while two rows would need
 * 358. The beasts' list grows into what its title leaves of the area of 394. Since GRID is spread
 * last, a key added here would override the same key written before it.
 */
const GRID = { layout: 'grid', columns: 4, gap: 6, selection: 'none', rowsAt: 'center' } as const;
/**
 * One look for the three titles, so the player's page and the beasts' page keep their headings
 * alike when switched.
 */
const heading = { style: 'heading', size: 24, at: 'center' } as const;

/**
 * Two pages share one area of 394, and ViewType, driven by the two tabs, shows either the player's
 * column or the beasts'. The plans and btnConfig appear on the player's page alone. Below,
 * btnActive and btnUse occupy the same spot: UseModel 'other' offers to activate the plan,
 * 'active' offers to use the skill. UseModel does not depend on ViewType, so on the beasts' page
 * it must also stand on 'active' for btnUse to be seen. The row of plans is lower here than in
 * PlayerCollegeWnd, 88 against 108, and plans gets 0.84 to go with it.
 */
export const PlayerSkillPanel = component(
  'xqw1et',
  {
    PageIndex: pages(7),
    UseModel: pages('active', 'other'),
    ViewType: pages('player', 'beasts'),
    bgMask: mask,
    comPanel: CommonWindow,
    btnPage1: TabButton,
    btnPage2: TabButton,
    groupTab: group,
    btnModel_1: ComPlayerTalentIcon,
    btnModel_2: ComPlayerTalentIcon,
    btnModel_3: ComPlayerTalentIcon,
    btnModel_4: ComPlayerTalentIcon,
    btnModel_5: ComPlayerTalentIcon,
    btnModel_6: ComPlayerTalentIcon,
    btnModel_7: ComPlayerTalentIcon,
    pageGroup: group,
    btnActive: BtnTalentActive,
    btnConfig: ButtonSmall,
    txtTitle_1: text,
    lstPlayerSkills: list(PlayerCollegeSkillIcon),
    txtTitle_2: text,
    groupPlayer: group,
    lstGodBeastSkills: list(PlayerCollegeSkillIcon),
    txtTitle_3: text,
    groupGodBeast: group,
    txtDesc: text,
    btnUse: ButtonBig,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 10 },
      m.groupTab(tabs(m.ViewType, m.btnPage1, m.btnPage2)),
      stack(
        { h: 394 },
        m.groupPlayer(
          column(
            { ...FILL, gap: 8, show: m.ViewType('player') },
            m.txtTitle_1(heading),
            m.pageGroup(
              row(
                { h: 88, justify: 'between' },
                ...plans(
                  m.PageIndex,
                  [
                    m.btnModel_1,
                    m.btnModel_2,
                    m.btnModel_3,
                    m.btnModel_4,
                    m.btnModel_5,
                    m.btnModel_6,
                    m.btnModel_7,
                  ],
                  0.84,
                ),
              ),
            ),
            m.txtTitle_2(heading),
            m.lstPlayerSkills({ h: 190, ...GRID }),
          ),
        ),
        m.groupGodBeast(
          column(
            { ...FILL, gap: 8, show: m.ViewType('beasts') },
            m.txtTitle_3(heading),
            m.lstGodBeastSkills({ grow: true, ...GRID }),
          ),
        ),
      ),
      stack(
        { h: 104 },
        picture('CommonRes/well')(FILL),
        m.txtDesc({
          size: 22,
          lines: 3,
          middle: true,
          at: 'center',
          ...FILL,
          left: 18,
          right: 18,
          color: COLOR.ink,
        }),
      ),
      row(
        { gap: 16, justify: 'center', h: 84 },
        m.btnConfig({ w: 170, h: 76, show: m.ViewType('player') }),
        stack(
          { w: 220, h: 76 },
          m.btnActive({ show: m.UseModel('other') }),
          m.btnUse({ purpose: 'yes', show: m.UseModel('active') }),
        ),
      ),
    ),
);
