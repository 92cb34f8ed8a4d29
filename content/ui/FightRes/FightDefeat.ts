// A lost battle: what would make the player stronger, and another try.
import { ButtonBig, ButtonSmall, CloseButton } from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  list,
  mask,
  movie,
  pages,
  picture,
  place,
  row,
  stack,
  text,
} from '../form';
import { headline } from './FightVictory';

/** A way to become stronger: research, heroes or beasts. */
export const BtnUpgradeForce = button(
  'gwrr6h',
  { Model: pages('none', 'research', 'heroes', 'beasts'), btn: ButtonSmall, txtInfo: text },
  ({ btn, txtInfo }) =>
    stack(
      { w: 560, h: 96 },
      picture('CommonRes/rowDark')(FILL),
      row(
        { ...FILL, left: 26, right: 18, gap: 16 },
        txtInfo({ style: 'light', size: 26, grow: true }),
        btn({ w: 140, h: 60 }),
      ),
    ),
);

/**
 * Three page sets work apart from each other. TypeControl adds the button for another try,
 * MiniGameModel puts the score in place of the headline, and ShowUpgrade shows the advice and its
 * list together.
 */
export const FightDefeat = component(
  'qze32b',
  {
    TypeControl: pages('plain', 'again'),
    ShowUpgrade: pages('no', 'yes'),
    MiniGameModel: pages('no', 'yes'),
    sprMask: mask,
    effLoader: place,
    BtnBack: ButtonBig,
    BtnClose: CloseButton,
    BtnAttack: ButtonBig,
    lstJump: list(BtnUpgradeForce),
    txtMiniScore: text,
    desStr: text,
    movEnd: movie,
    moveNext: movie,
  },
  (m) => {
    // Kept in a constant because the movement has to name the very box that is drawn. BtnBack has
    // no condition, so there is a way out on both pages of TypeControl.
    const buttons = row(
      { gap: 28, justify: 'center', h: 90 },
      m.BtnBack,
      m.BtnAttack({ show: m.TypeControl('again') }),
    );
    // The first step hides the buttons at once; without it they would stand there until 700 and
    // then blink out before fading in, complete at 1000.
    const appear = [
      { box: buttons, property: 'alpha', to: 0, at: 0 },
      { box: buttons, property: 'alpha', from: 0, to: 1, at: 700, lasts: 300 },
    ] as const;
    // Both movies get the same steps, so the buttons appear whichever one is played. The column
    // ends at 940 and the buttons' box begins at 1084.
    return stack(
      { w: 750, h: 1334 },
      m.sprMask({ fillAlpha: 0.82 }),
      stack({ left: 0, right: 0, top: 250, h: 10 }, m.effLoader({ w: 2, h: 2 })),
      column(
        { left: 60, right: 60, top: 420, h: 520, gap: 18 },
        headline('@battle.defeat', m.MiniGameModel('no')),
        m.txtMiniScore({ style: 'title', at: 'center', show: m.MiniGameModel('yes') }),
        m.desStr({ style: 'light', size: 26, at: 'center', lines: 2, show: m.ShowUpgrade('yes') }),
        m.lstJump({ w: 560, grow: true, align: 'center', gap: 14, show: m.ShowUpgrade('yes') }),
      ),
      stack({ left: 0, right: 0, bottom: 150, h: 100 }, buttons),
      m.BtnClose({ right: 24, top: 40, w: 1, h: 1, hidden: true }),
      m.movEnd(...appear),
      m.moveNext(...appear),
    );
  },
);
