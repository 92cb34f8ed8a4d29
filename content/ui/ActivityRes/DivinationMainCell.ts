// The oracle: the round's card and the prize for who finds it, boxes for rounds, and twelve cards to turn.
import {
  ButtonBig,
  ButtonSmall,
  CMTitleLabel,
  ComAwardIcon,
  ComCostIcon,
  CommGreenBar,
  RuleButton,
} from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  GAP,
  loader,
  movie,
  type Part,
  pages,
  picture,
  place,
  row,
  SCENE,
  sheetPage,
  spare,
  stack,
  text,
} from '../form';

/**
 * Builds the oracle's page from the top down: the quest with its card and prize, the bar with four
 * boxes, the twelve cards and the row with the price. The same card button serves as the card to
 * look for and as each of the twelve. Movies are lists of timed steps on boxes: a card's movie
 * turns it over, and the group's movie gathers and deals the cards. Both end with the label
 * playOver, which marks when the cards are at rest.
 */
const CARD = { w: 156, h: 160 } as const;
/** From one card to the next. */
const STEP = { x: 166, y: 170 } as const;
const COLUMNS = 4;
/** ms until a card shows its edge. */
const HALF = 140;

/**
 * Both sides lie on the same spot. The page turning shows both, because the movie hides a side
 * only by squeezing its width to 0.
 */
export const DivinationCardCell = button(
  'r2d85z',
  { bgState: pages('back', 'face', 'turning'), loadIcon: loader, loadIcon_2: loader, playTween: movie },
  (m) => {
    const back = m.loadIcon({
      ...CARD,
      centred: true,
      url: 'divinationBg_1',
      show: m.bgState('back', 'turning'),
    });
    const face = m.loadIcon_2({ ...CARD, centred: true, show: m.bgState('face', 'turning') });
    // The back narrows until 140 ms, then the face widens until 280 ms, when playOver comes. The
    // step that holds the face at 0 from the start is needed: the face lies above the back and
    // would cover it during the first half.
    return stack(
      CARD,
      back,
      face,
      m.playTween(
        { box: back, property: 'scaleX', at: 0, lasts: HALF, from: 1, to: 0 },
        { box: face, property: 'scaleX', at: 0, from: 0, to: 0 },
        { box: face, property: 'scaleX', at: HALF, lasts: HALF, from: 0, to: 1 },
        { label: 'playOver', at: 2 * HALF },
      ),
    );
  },
);

/** ms in which the cards come together, lie on each other and are dealt again. */
const SHUFFLE = { gather: 320, lie: 160, deal: 320 } as const;

/**
 * playTween is taken out before the rest is read as cards, so a further member that isn't a card
 * has to be taken out in the same way.
 */
export const DivinationGroupCard = component(
  'cj0o9o',
  {
    cardCell_0: DivinationCardCell,
    cardCell_1: DivinationCardCell,
    cardCell_2: DivinationCardCell,
    cardCell_3: DivinationCardCell,
    cardCell_4: DivinationCardCell,
    cardCell_5: DivinationCardCell,
    cardCell_6: DivinationCardCell,
    cardCell_7: DivinationCardCell,
    cardCell_8: DivinationCardCell,
    cardCell_9: DivinationCardCell,
    cardCell_10: DivinationCardCell,
    cardCell_11: DivinationCardCell,
    playTween: movie,
  },
  ({ playTween, ...members }) => {
    const cards = Object.values(members).map((card, i) => {
      // Card 6 is in column 2 and row 1, so left is 332 and top 170. Its way is 249 - 332 = -83
      // across and 0 down, which leads to the middle of the grid, where the other cards go too.
      const [left, top] = [(i % COLUMNS) * STEP.x, Math.floor(i / COLUMNS) * STEP.y];
      return { box: card({ left, top }), way: { x: 1.5 * STEP.x - left, y: STEP.y - top } };
    });
    const back = SHUFFLE.gather + SHUFFLE.lie;
    // Each card gets four steps, out and back for x and for y. The values are offsets from its own
    // place, so ending at 0 puts it back where it was laid. Dealing starts at 320 + 160 = 480 ms
    // and ends at 800 ms.
    const steps = cards.flatMap(({ box, way }) =>
      (['x', 'y'] as const).flatMap((property) => [
        { box, property, at: 0, lasts: SHUFFLE.gather, from: 0, to: way[property], ease: 'cubicIn' as const },
        {
          box,
          property,
          at: back,
          lasts: SHUFFLE.deal,
          from: way[property],
          to: 0,
          ease: 'cubicOut' as const,
        },
      ]),
    );
    return stack(
      { w: 3 * STEP.x + CARD.w, h: 2 * STEP.y + CARD.h },
      ...cards.map(({ box }) => box),
      playTween(...steps, { label: 'playOver', at: back + SHUFFLE.deal }),
    );
  },
);

/** A box for rounds, with their number below it. */
export const DivinationBoxCell = button(
  'neopqg',
  { getState: pages('locked', 'ready', 'taken'), loadBox: loader, desStr: text },
  (m) =>
    stack(
      { w: 120, h: 112 },
      picture('CommonRes/glow')({ w: 90, h: 90, top: 0, show: m.getState('ready') }),
      m.loadBox({ w: 78, h: 78, top: 4 }),
      picture('CommonRes/checkOn')({ w: 40, h: 40, top: 26, show: m.getState('taken') }),
      m.desStr({ style: 'small', at: 'center', left: 0, right: 0, bottom: 0 }),
    ),
);

/** Where the boxes stand on the bar. */
const PLACES = [0.25, 0.48, 0.72, 1];
/**
 * The bar starts 60 from the left and a box is 120 wide, so a box's left, counted without those
 * 60, puts its middle on the bar's point: 574 * 0.25 = 143.5, with the middle at 203.5.
 */
const BAR = 574;

export const DivinationMainCell = component(
  'ruposa',
  {
    showFinger: pages('no', 'yes'),
    loadBg_2: loader,
    loadBg: loader,
    loadDes: loader,
    loadDes_2: spare(loader),
    titleCell: CMTitleLabel,
    ruleBtn: RuleButton,
    awardCell: ComAwardIcon,
    rankBtn: ButtonSmall,
    getBtn: ButtonBig,
    progressBar: CommGreenBar,
    costCell: ComCostIcon,
    chooseCardCell: DivinationCardCell,
    loadIcon: spare(loader),
    desStr_3: text,
    timeStr_0: text,
    timeStr_1: text,
    desStr_2: text,
    costName: text,
    hasValue: text,
    cardName: text,
    cardGroupCell: DivinationGroupCard,
    loaArmature: place,
    boxCell_3: DivinationBoxCell,
    boxCell_2: DivinationBoxCell,
    boxCell_1: DivinationBoxCell,
    boxCell_0: DivinationBoxCell,
  },
  (m) => {
    // Sorted from 0 to 3, against the order of declaration, so that each index finds its entry in
    // PLACES.
    const boxes = [m.boxCell_0, m.boxCell_1, m.boxCell_2, m.boxCell_3];
    // The armature's place lies over the award cell, so it is untouchable to let taps through to
    // the award.
    const prize: Part = stack(
      { w: 112, h: 112 },
      m.loadBg_2({ ...FILL, url: 'ui://CommonRes/quality0' }),
      picture('CommonRes/plus')({ untouchable: true, show: m.showFinger('yes') }),
      m.awardCell({ w: 108, h: 108 }),
      m.loaArmature({ w: 2, h: 2, untouchable: true, show: m.showFinger('yes') }),
    );
    // chooseCardCell is the same button as the cards below, but here it only shows what to look
    // for, so it takes no taps.
    const quest = stack(
      { h: 282 },
      picture('CommonRes/nightPanel')(FILL),
      m.loadBg({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, ...SCENE }),
      m.loadDes({ left: 26, top: 16, w: 72, h: 72 }),
      m.ruleBtn({ left: 112, top: 18 }),
      column(
        { left: 26, bottom: 18, w: 290, gap: GAP.tight },
        m.desStr_3({ style: 'light', lines: 3 }),
        m.timeStr_0({ style: 'light' }),
        m.timeStr_1({ style: 'number', size: 22 }),
      ),
      column(
        { right: 20, top: 12, w: 340 },
        m.titleCell({ w: 340 }),
        row(
          { gap: 8, h: 160, justify: 'center' },
          m.chooseCardCell({ untouchable: true }),
          picture('CommonRes/arrow'),
          prize,
        ),
        m.cardName({ style: 'number', size: 22, w: 168, at: 'center', align: 'start' }),
      ),
    );
    // A box without an entry in PLACES would fall back to 0 and stand at the start of the bar.
    const rounds = stack(
      { h: 154 },
      m.progressBar({ left: 60, right: 60, top: 0 }),
      m.desStr_2({ style: 'number', size: 22, at: 'center', left: 80, right: 80, top: 1 }),
      ...boxes.map((box, i) => box({ left: BAR * (PLACES[i] ?? 0), top: 40 })),
    );
    const cards = stack({ h: 522 }, picture('CommonRes/nightPanel')(FILL), m.cardGroupCell());
    const price = row(
      { h: 84, gap: GAP.near, pad: [0, 6] },
      m.costCell,
      column(
        { grow: true, justify: 'center' },
        m.costName({ style: 'small' }),
        m.hasValue({ style: 'heading', size: 26 }),
      ),
      m.rankBtn({ w: 200 }),
      m.getBtn({ w: 290, h: 84, purpose: 'pay' }),
    );
    return sheetPage(quest, rounds, cards, price);
  },
);
