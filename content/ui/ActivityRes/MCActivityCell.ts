// The war for the famous cities as a page of the activities: its phase, and the cities that the alliance fights for.
import { ButtonSmall, ComHeroIconSmall, ComPlayerHeadIcon, ComUnionIcon, RuleButton } from '../CommonRes';
import {
  actions,
  button,
  column,
  component,
  emptyText,
  FILL,
  GAP,
  loader,
  pages,
  picture,
  row,
  sheetPage,
  spare,
  stack,
  text,
  title,
} from '../form';

/**
 * Shows the war as a page whose header follows the phase and whose body follows the alliance's
 * registration. City cells stand in the body once the state is 'registered': a pair side by side,
 * or a single one. Within a cell, CityType picks the ribbon and IconModel picks which of three
 * icons takes the same 84 by 84 place. The ribbon runs from 214 to 262, across both the foot of
 * the picture at 250 and the top of the dark ground at 420 - 184 = 236.
 */
export const McCityCell = button(
  'ikjder',
  {
    CityType: pages('small', 'great'),
    IconModel: pages('guard', 'player', 'alliance'),
    loadIcon: loader,
    gangIcon: ComUnionIcon,
    iconPlayer: ComPlayerHeadIcon,
    iconHero: ComHeroIconSmall,
    cityNameStr: text,
    playerName: text,
    txtScore: text,
  },
  (m) =>
    stack(
      { w: 326, h: 420 },
      m.loadIcon({ w: 310, h: 250, top: 0 }),
      picture('CommonRes/dark')({ left: 0, right: 0, bottom: 0, h: 184 }),
      stack(
        { left: 20, right: 20, top: 214, h: 48 },
        picture('CommonRes/ribbonBlue')({ ...FILL, show: m.CityType('small') }),
        picture('CommonRes/ribbon')({ ...FILL, show: m.CityType('great') }),
        m.cityNameStr({ style: 'number', at: 'center', ...FILL, left: 40, right: 40 }),
      ),
      row(
        { left: 16, right: 16, top: 270, h: 92, gap: GAP.near },
        stack(
          { w: 84, h: 84 },
          m.iconHero({ w: 84, h: 84, show: m.IconModel('guard') }),
          m.iconPlayer({ w: 84, h: 84, show: m.IconModel('player') }),
          m.gangIcon({ w: 84, h: 84, show: m.IconModel('alliance') }),
        ),
        m.playerName({ style: 'light', lines: 3, middle: true, grow: true, h: 88 }),
      ),
      m.txtScore({ style: 'number', at: 'center', left: 12, right: 12, bottom: 16, h: 34 }),
    ),
);

/**
 * Three grounds fill the same place and Model shows one of them. The title comes last so that it
 * lies over whichever ground is on, and its text doesn't change with Model here; the caller has to
 * set both.
 */
export const MCBaoMingBtn = button(
  'ik61en',
  { Model: pages('look', 'register', 'change'), btnBg: spare(loader) },
  (m) =>
    stack(
      { w: 280, h: 84 },
      picture('CommonRes/button2')({ ...FILL, show: m.Model('look') }),
      picture('CommonRes/button0')({ ...FILL, show: m.Model('register') }),
      picture('CommonRes/button1')({ ...FILL, show: m.Model('change') }),
      title({ style: 'button', at: 'center', ...FILL, left: 20, right: 20 }),
    ),
);

/**
 * Five separate pages steer this cell, and none of them follows another here, so code has to keep
 * them in step. For example, 'registered' with JoinCount on 'two' shows cells 0 and 1 and hides
 * cell 2, which stands alone for 'one'; before registration JoinCount has no visible effect.
 * ShowDesc and ShowApplyButton aren't tied to ActState either.
 */
export const MCActivityCell = component(
  'ik61ei',
  {
    ActState: pages('none', 'choosing', 'registered'),
    JoinCount: pages('one', 'two'),
    ShowDesc: pages('no', 'choose', 'late', 'alone'),
    ShowApplyButton: pages('no', 'yes'),
    ActStep: pages('register', 'battle', 'reward'),
    checkRuleBtn: RuleButton,
    checkAwardBtn: ButtonSmall,
    timeLoader: loader,
    endLoader: loader,
    cityCell_0: McCityCell,
    cityCell_1: McCityCell,
    cityCell_2: McCityCell,
    baoMingBtn: MCBaoMingBtn,
    desStr: text,
    txtLastTime: text,
    txtNextTime: text,
  },
  (m) => {
    // Used by the three phase captions. They fill the same box, and as ActStep has just these
    // three pages, one caption shows at a time.
    const phase = { style: 'light', size: 26, at: 'center', ...FILL } as const;
    // Joined with JoinCount in the conditions of the city cells: both must hold for a cell to
    // show.
    const registered = m.ActState('registered');
    // The last and the next time share one box: the first shows during 'register' and 'battle',
    // the second during 'reward', so they never overlap. The column of 88 has room for 36 + 2 + 48
    // = 86 and sits 8 inside the dark ground. The description ends at 8 + 74 = 82, above the
    // cities, which begin at 120.
    return sheetPage(
      stack(
        { h: 230 },
        m.timeLoader({ ...FILL, fill: 'cover' }),
        m.checkRuleBtn({ right: 14, top: 14 }),
        picture('CommonRes/dark')({ left: 110, right: 110, bottom: 14, h: 104 }),
        column(
          { left: 130, right: 130, bottom: 22, h: 88, gap: 2, justify: 'center' },
          stack(
            { h: 36 },
            text({ ...phase, text: '@city.phase.0', show: m.ActStep('register') }),
            text({ ...phase, text: '@city.phase.1', show: m.ActStep('battle') }),
            text({ ...phase, text: '@city.phase.2', show: m.ActStep('reward') }),
          ),
          stack(
            { h: 48 },
            m.txtLastTime({
              style: 'title',
              size: 38,
              at: 'center',
              ...FILL,
              show: m.ActStep('register', 'battle'),
            }),
            m.txtNextTime({ style: 'number', size: 28, at: 'center', ...FILL, show: m.ActStep('reward') }),
          ),
        ),
      ),
      stack(
        { grow: true },
        m.endLoader({ ...FILL, url: 'mc_bg_1_png', fill: 'cover' }),
        m.cityCell_0({ left: 10, top: 120, show: [registered, m.JoinCount('two')] }),
        m.cityCell_1({ right: 10, top: 120, show: [registered, m.JoinCount('two')] }),
        m.cityCell_2({ top: 120, show: [registered, m.JoinCount('one')] }),
        stack(
          { left: 20, right: 20, top: 8, h: 74, show: m.ShowDesc('choose', 'late', 'alone') },
          picture('CommonRes/dark')(FILL),
          emptyText(m.desStr, m.ShowDesc('choose', 'late', 'alone')),
        ),
      ),
      actions(
        m.checkAwardBtn({ w: 230, purpose: 'claim' }),
        m.baoMingBtn({ show: m.ShowApplyButton('yes') }),
      ),
    );
  },
);
