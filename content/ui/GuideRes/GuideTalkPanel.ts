// People of the story talk, a line for each tap.
import { ButtonSmall } from '../CommonRes';
import { component, loader, mask, pages, SCREEN, stack, text } from '../form';
import { goesOn, sheet, speaker } from './talk';

export const GuideTalkPanel = component(
  'ivqk19',
  {
    TalkArrow: pages('nobody', 'left', 'right'),
    /** Who skips isn't missed by anybody who waits for the end: the button stays away. */
    ShowJump: pages('no', 'yes'),
    sprMask: mask,
    imgLeftHero: loader,
    imgRightHero: loader,
    btnJump: ButtonSmall,
    txtInfo: text,
    txtLeftName: text,
    txtRightName: text,
  },
  (m) => {
    const left = {
      figure: m.imgLeftHero,
      name: m.txtLeftName,
      side: 'left',
      show: m.TalkArrow('left'),
    } as const;
    const atRight = m.TalkArrow('right');
    const right = { figure: m.imgRightHero, name: m.txtRightName, side: 'right', show: atRight } as const;
    return stack(
      SCREEN,
      m.sprMask({ fillAlpha: 0.45 }),
      speaker(left),
      speaker(right),
      sheet(m.txtInfo, [left, right]),
      goesOn(),
      m.btnJump({ right: 24, top: 24, title: '@guide.skip', show: m.ShowJump('yes') }),
    );
  },
);
