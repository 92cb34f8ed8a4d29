// A won battle: what it brings, and the way on.
import { ButtonBig, CloseButton, ComAwardIcon } from '../CommonRes';
import {
  type Box,
  column,
  component,
  FILL,
  group,
  list,
  mask,
  movie,
  type PageSet,
  pages,
  picture,
  place,
  row,
  stack,
  text,
  type Words,
} from '../form';

/**
 * An item of the list is a line of three, so seven awards take three lines. Three cells of 124 and
 * two gaps of 24 make 420 of the 480, centred.
 */
export const FightVictoryAwardLine = component(
  'cpxbw6r',
  { Count: pages('left', 'centre'), cell_1: ComAwardIcon, cell_2: ComAwardIcon, cell_3: ComAwardIcon },
  ({ cell_1, cell_2, cell_3 }) =>
    row(
      { w: 480, h: 150, gap: 24, justify: 'center' },
      cell_1({ w: 124, h: 124 }),
      cell_2({ w: 124, h: 124 }),
      cell_3({ w: 124, h: 124 }),
    ),
);

/** What has come of it, on a ribbon. */
export const headline = (title: Words, show: PageSet): Box =>
  stack(
    { h: 60, align: 'fill', show },
    picture('CommonRes/ribbon')(FILL),
    text({ style: 'title', text: title, at: 'center', ...FILL }),
  );

/** 1 plain, 2 chapter with stages left, 4 expedition with checkpoints left, 5 contest, 6 mini game. */
const RESULTS = pages(7);

/**
 * TypeControl decides which parts belong to the result: txtAttack shows on page 2 alone, txtInfo
 * on 6 alone. Pages 0 and 3 have neither headline nor buttons, so one of the others must be set
 * before the player can go on.
 */
export const FightVictory = component(
  'qze32a',
  {
    TypeControl: RESULTS,
    IsNewFlag: pages('no', 'yes'),
    sprMask: mask,
    effLoader: place,
    BtnBack: ButtonBig,
    BtnAttack: ButtonBig,
    BtnClose: CloseButton,
    lstAwards: list(FightVictoryAwardLine),
    grpReward: group,
    txtAttack: text,
    txtInfo: text,
    movNextChapter: movie,
    movEnd: movie,
  },
  (m) => {
    // The pages of BtnBack are those of the headline, and a new kind of result has to be added to
    // both. BtnAttack joins it on 2 and 4, where something is left to fight.
    const buttons = row(
      { gap: 28, justify: 'center', h: 90 },
      m.BtnBack({ show: m.TypeControl(1, 2, 4, 5, 6) }),
      m.BtnAttack({ show: m.TypeControl(2, 4) }),
    );
    // Hidden at once, the buttons fade in from 900 and are complete at 1200. Without the first
    // step they would be seen before their time.
    const appear = [
      { box: buttons, property: 'alpha', to: 0, at: 0 },
      { box: buttons, property: 'alpha', from: 0, to: 1, at: 900, lasts: 300 },
    ] as const;
    // Either movie brings the buttons in, as both get the same steps. The awards sit in grpReward
    // and grow into the rest of a column that ends at 970, above the buttons' box at 1084.
    return stack(
      { w: 750, h: 1334 },
      m.sprMask({ fillAlpha: 0.82 }),
      stack({ left: 0, right: 0, top: 250, h: 10 }, m.effLoader({ w: 2, h: 2 })),
      column(
        { left: 40, right: 40, top: 410, h: 560, gap: 14 },
        headline('@battle.victory', m.TypeControl(1, 2, 4, 5, 6)),
        m.txtInfo({ style: 'title', at: 'center', show: m.TypeControl(6) }),
        stack(
          { h: 36, align: 'fill' },
          m.txtAttack({ ...FILL, style: 'light', size: 24, at: 'center', show: m.TypeControl(2) }),
          text({
            ...FILL,
            style: 'number',
            size: 28,
            at: 'center',
            text: '@battle.newRecord',
            show: m.IsNewFlag('yes'),
          }),
        ),
        m.grpReward(m.lstAwards({ w: 480, grow: true, align: 'center' })),
      ),
      stack({ left: 0, right: 0, bottom: 150, h: 100 }, buttons),
      m.BtnClose({ right: 24, top: 40, w: 1, h: 1, hidden: true }),
      m.movNextChapter(...appear),
      m.movEnd(...appear),
    );
  },
);
