// What an alliance has found on its exploration: first somebody tells of it, then what is to be done and what it brings.
import { BtnNext_2, ButtonBig, ComAwardIcon } from '../CommonRes';
import {
  actions,
  column,
  component,
  FILL,
  list,
  loader,
  mask,
  pages,
  picture,
  row,
  SCREEN,
  stack,
  text,
} from '../form';
import { goesOn, sheet, speaker } from './talk';

/**
 * Tells a story and then shows its task, led by two page sets. On the 'talk' page of Model the
 * sign for going on is shown; 'task' and 'done' open a box with title, time and awards instead.
 * TalkArrow chooses the speaker apart from that, so code has to set both. The sheet and btnHidden
 * hang on neither set.
 */
export const GuideTaskInfoPanel = component(
  'etke1i',
  {
    TalkArrow: pages('nobody', 'left', 'right'),
    Model: pages('talk', 'task', 'done'),
    sprMask: mask,
    imgLeftHero: loader,
    imgRightHero: loader,
    bgAward: loader,
    btnGo: ButtonBig,
    btnHidden: BtnNext_2,
    btnOK: ButtonBig,
    lstAward: list(ComAwardIcon),
    txtInfo: text,
    txtLeftName: text,
    txtRightName: text,
    txtTaskTitle: text,
    txtAwardTitle: text,
    txtLastTime: text,
  },
  (m) => {
    // Page 'left' of TalkArrow belongs to this side and 'right' to the other; 'nobody' is in
    // neither set.
    const left = {
      figure: m.imgLeftHero,
      name: m.txtLeftName,
      side: 'left',
      show: m.TalkArrow('left'),
    } as const;
    const atRight = m.TalkArrow('right');
    const right = { figure: m.imgRightHero, name: m.txtRightName, side: 'right', show: atRight } as const;
    // Both pages open the same box, and inside it only the button differs: btnGo on 'task', btnOK
    // on 'done'.
    const isTold = m.Model('task', 'done');
    return stack(
      SCREEN,
      m.sprMask({ fillAlpha: 0.6 }),
      speaker(left),
      speaker(right),
      sheet(m.txtInfo, [left, right]),
      stack({ ...FILL, show: m.Model('talk') }, goesOn()),
      stack(
        { left: 30, right: 30, top: 110, h: 440, show: isTold },
        picture('CommonRes/panel')(FILL),
        m.bgAward({ w: 2, h: 2, left: 0, top: 0 }),
        column(
          { ...FILL, left: 44, right: 44, top: 34, bottom: 34, gap: 12 },
          row(
            m.txtTaskTitle({ style: 'heading', size: 26, lines: 2, middle: true, grow: true }),
            m.txtLastTime({ style: 'small', w: 120, at: 'right' }),
          ),
          m.txtAwardTitle({ style: 'small' }),
          m.lstAward({ layout: 'row', gap: 12, h: 130, rowsAt: 'center' }),
          actions(m.btnGo({ show: m.Model('task') }), m.btnOK({ show: m.Model('done') })),
        ),
      ),
      m.btnHidden({ right: 24, top: 24 }),
    );
  },
);
