// Somebody asks, and the player chooses between two answers.
import { ButtonSmall } from '../CommonRes';
import { component, loader, mask, pages, row, SCREEN, stack, text } from '../form';
import { sheet, speaker } from './talk';

/**
 * Shows two speakers over a darkened screen, and a sheet with the text and two answers. One
 * description of each side goes both to its speaker and to the sheet, so the two agree.
 */
export const GuideChoicePanel = component(
  'oshe1b',
  {
    ShowJump: pages('no', 'yes'),
    ShowHeadIcon: pages('no', 'yes'),
    sprMask: mask,
    imgLeftHero: loader,
    imgRightHero: loader,
    btnJump: ButtonSmall,
    btnChoiceLeft: ButtonSmall,
    btnChoiceRight: ButtonSmall,
    txtInfo: text,
    txtLeftName: text,
    txtRightName: text,
  },
  (m) => {
    // Both sides share this set, so the figures come and go together.
    const show = m.ShowHeadIcon('yes');
    const left = { figure: m.imgLeftHero, name: m.txtLeftName, side: 'left', show } as const;
    const right = { figure: m.imgRightHero, name: m.txtRightName, side: 'right', show } as const;
    // The sheet takes this row as its last argument; two buttons of 250 and the gap need 524.
    const answers = row(
      { h: 66, gap: 24, justify: 'center' },
      m.btnChoiceLeft({ w: 250 }),
      m.btnChoiceRight({ w: 250 }),
    );
    return stack(
      SCREEN,
      m.sprMask({ fillAlpha: 0.45 }),
      speaker(left),
      speaker(right),
      sheet(m.txtInfo, [left, right], answers),
      m.btnJump({ right: 24, top: 24, title: '@guide.skip', show: m.ShowJump('yes') }),
    );
  },
);
