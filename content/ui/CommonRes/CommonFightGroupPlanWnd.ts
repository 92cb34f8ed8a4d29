// Calls the alliance to a joint attack: on whom, and how long others can join.
import {
  column,
  component,
  dialog,
  FILL,
  loader,
  mask,
  pages,
  picture,
  place,
  row,
  stack,
  text,
} from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComPlayerHeadIcon } from './playerIcons';
import { CheckButton } from './tabs';

/**
 * Lays out the plan of a joint attack: the target on top, a choice of four times in the middle,
 * and the button that starts it at the bottom. TargetType picks which of three parts fills the
 * frame of 170 by 170: a loaded picture, a spot for a monster, or a player's head. TimeModel ties
 * the four time buttons into one choice, and ViewModel adds btnCheck at the page settings. The
 * pages are independent, so each has to be set on its own.
 */
export const CommonFightGroupPlanWnd = component(
  'orrkyip',
  {
    BattleModel: pages('rally', 'ruin'),
    TargetType: pages('picture', 'monster', 'player'),
    TimeModel: pages(4),
    ViewModel: pages('plain', 'settings'),
    bgMask: mask,
    comPanel: CommonWindow,
    btnCheck: CheckButton,
    btnTime1: CheckButton,
    btnTime2: CheckButton,
    btnTime3: CheckButton,
    btnTime4: CheckButton,
    battlePlayerIcon: ComPlayerHeadIcon,
    btnBattle: ButtonBig,
    comSpace: place,
    loadIcon: loader,
    txtName: text,
    txtPos: text,
    txtLastTime: text,
    setDesStr: text,
  },
  (m) => {
    // The place in the array is the page, counted from 0: btnTime1 gets page 0 and btnTime4 page
    // 3. Changing the order here changes which time a page means.
    const times = [m.btnTime1, m.btnTime2, m.btnTime3, m.btnTime4].map((button, page) =>
      button({ w: 230, tab: m.TimeModel(page) }),
    );
    // The spot for the monster is 2 by 2 at 84, so its middle is at 85, the centre of the 170
    // frame. The two slices set pages 0 and 1 in the upper row, 2 and 3 in the lower.
    return dialog(
      { h: 760, frame: m.comPanel, behind: m.bgMask },
      stack(
        { h: 210 },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 20, right: 20, top: 14, bottom: 14, gap: 18 },
          stack(
            { w: 170, h: 170 },
            picture('CommonRes/dark')(FILL),
            m.loadIcon({ ...FILL, left: 8, right: 8, top: 8, bottom: 8, show: m.TargetType('picture') }),
            m.comSpace({ w: 2, h: 2, left: 84, top: 84, show: m.TargetType('monster') }),
            m.battlePlayerIcon({ w: 130, h: 130, show: m.TargetType('player') }),
          ),
          column(
            { grow: true, gap: 6, justify: 'center' },
            m.txtName({ style: 'heading', size: 28 }),
            m.txtPos,
            m.txtLastTime({ lines: 2 }),
          ),
        ),
      ),
      m.setDesStr({ style: 'heading', size: 24, lines: 2, at: 'center', h: 70 }),
      column(
        { gap: 8, grow: true, justify: 'center' },
        row({ gap: 40, justify: 'center' }, ...times.slice(0, 2)),
        row({ gap: 40, justify: 'center' }, ...times.slice(2)),
      ),
      m.btnCheck({ w: 460, align: 'center', show: m.ViewModel('settings') }),
      m.btnBattle({ w: 300, align: 'center' }),
    );
  },
);
