// One science of the alliance: what it gives, how far it is, and donations that bring it on.
import {
  ButtonSmall,
  ComCostIcon,
  ComHeroSkillIcon,
  CommGreenBar,
  CommonWindow,
  EMoneyButton,
} from '../CommonRes';
import {
  type Box,
  column,
  component,
  dialog,
  FILL,
  GAP,
  group,
  mask,
  movie,
  type Part,
  pages,
  picture,
  row,
  SCREEN,
  type Step,
  spare,
  stack,
  text,
} from '../form';

/**
 * Builds a donation dialog and, above it, a short burst of a picture and a large text. The page
 * lock picks what the foot of the dialog offers: two donation buttons when learnt, a text with a
 * button when locked, and another such pair when full; highest matches none of these, so that area
 * stays empty. The burst is driven by the movie beiShow, which runs the same steps on both boxes.
 * Until it plays they are present but transparent.
 */
const panel = (h: number, ...parts: Part[]): Box =>
  stack(
    { h },
    picture('CommonRes/row')(FILL),
    column({ ...FILL, left: 20, right: 20, top: 10, bottom: 14, gap: 2, justify: 'center' }, ...parts),
  );

/**
 * Both rewards of a row grow, so they share its width however long their amounts are.
 */
const reward = (icon: Part, amount: Part): Box => row({ grow: true, gap: GAP.tight }, icon, amount);

/** Springs up, and fades. */
const appears = (box: Box): Step[] => [
  { box, property: 'alpha', at: 0, lasts: 150, from: 0, to: 1 },
  { box, property: 'scaleX', at: 0, lasts: 350, from: 0.3, to: 1, ease: 'cubicOut' },
  { box, property: 'scaleY', at: 0, lasts: 350, from: 0.3, to: 1, ease: 'cubicOut' },
  { box, property: 'alpha', at: 900, lasts: 400, from: 1, to: 0 },
];

/**
 * lvGroup and getGroup each wrap a whole panel, background included, so a panel can be hidden as
 * one without leaving an empty frame. The area at the foot is 152 high: the buttons take the top
 * 112, which leaves 40 for the timer at the bottom. The timer is tied to two pages, lock and
 * donateTime, because it belongs to the donation buttons and would otherwise lie under the columns
 * of the other states.
 */
export const UnionDonateWnd = component(
  'sqezkm',
  {
    beiIcon: picture('UnionRes/luck0'),
    lock: pages('learnt', 'locked', 'full', 'highest'),
    lockhit: pages('free', 'locked'),
    donateTime: pages('no', 'yes'),
    beiNum: pages('few', 'some', 'many'),
    bgMask: mask,
    titleBg: CommonWindow,
    skillIcon: ComHeroSkillIcon,
    costItem: ComCostIcon,
    coinNum: text,
    hitLabel1: text,
    skillDesLabel: text,
    scienceProgress: CommGreenBar,
    getProgress: spare(CommGreenBar),
    skillLvLabel: text,
    lvGroup: group,
    nowLvLabel: text,
    nextLvLabel: text,
    getItem1: ComCostIcon,
    getItem2: ComCostIcon,
    hitLabel2: text,
    getItemNum1: text,
    getItemNum2: text,
    getGroup: group,
    donateNum2: text,
    donateNum1: text,
    lockLabel: text,
    goOnBtn: ButtonSmall,
    donateBtn2: EMoneyButton,
    donateBtn1: EMoneyButton,
    upSkillBtn: ButtonSmall,
    donateTimer: text,
    upHitLabel: text,
    txtBei: text,
    beiShow: movie,
  },
  (m) => {
    // Shared by both reward amounts; "as const" keeps the style a literal type.
    const amount = { style: 'heading', size: 24, grow: true } as const;
    // The fixed width keeps each count centred under its own button. With the gap of 40, the pair
    // takes 220 + 40 + 220 = 480.
    const gives = (button: Part, left: Part): Box => column({ w: 220, gap: 2 }, button, left);
    // Both boxes of the burst lie above the dialog even while unseen. Alpha 0 keeps them hidden
    // until the movie raises it, and untouchable lets presses reach the buttons beneath; without
    // it a transparent picture of 320 by 320 could swallow them.
    const over = { untouchable: true, centred: true, alpha: 0 } as const;
    // Kept in a constant because the same box is needed twice, once to be placed and once as the
    // target of the movie's steps. Its picture follows the page beiNum, from few to many, and
    // luck0 is the one bound at the start.
    const sun = m.beiIcon({
      w: 320,
      h: 320,
      ...over,
      by: m.beiNum.pictures('UnionRes/luck'),
    });
    // Its fixed width and height give the scaling a steady box to work on, whatever the text says.
    const times = m.txtBei({ style: 'title', size: 84, at: 'center', w: 300, h: 110, ...over });
    // The burst stands after the dialog so that it is drawn over it. flatMap joins the steps of
    // both boxes into one flat run of 2 x 4 = 8, which is spread into separate arguments. The
    // times are counted from the same start for both, so picture and text move together: opaque at
    // 150, full size at 350, still until 900, and gone at 900 + 400 = 1300.
    return stack(
      SCREEN,
      dialog(
        { frame: m.titleBg, behind: m.bgMask },
        row(
          { h: 44, gap: GAP.tight, justify: 'end' },
          m.hitLabel1({ style: 'small', at: 'right', w: 260 }),
          m.costItem({ w: 38, h: 38 }),
          m.coinNum({ style: 'heading', size: 24, w: 140 }),
        ),
        row(
          { gap: 18, h: 120 },
          m.skillIcon,
          column(
            { grow: true, gap: GAP.tight, justify: 'center' },
            row(
              { gap: GAP.near },
              m.skillLvLabel({ style: 'heading', w: 120 }),
              m.skillDesLabel({ style: 'small', grow: true, lines: 2, middle: true, h: 58 }),
            ),
            m.scienceProgress({ h: 34 }),
          ),
        ),
        m.lvGroup(panel(96, m.nowLvLabel({ style: 'body' }), m.nextLvLabel({ style: 'heading', size: 24 }))),
        m.getGroup(
          panel(
            96,
            m.hitLabel2({ style: 'small' }),
            row(
              { gap: GAP.near },
              reward(m.getItem1({ w: 36, h: 36 }), m.getItemNum1(amount)),
              reward(m.getItem2({ w: 36, h: 36 }), m.getItemNum2(amount)),
            ),
          ),
        ),
        stack(
          { h: 152 },
          row(
            { top: 0, h: 112, gap: 40, show: m.lock('learnt') },
            gives(m.donateBtn1, m.donateNum1({ style: 'small', at: 'center' })),
            gives(m.donateBtn2, m.donateNum2({ style: 'small', at: 'center' })),
          ),
          m.donateTimer({
            style: 'small',
            at: 'center',
            bottom: 0,
            left: 0,
            right: 0,
            show: [m.lock('learnt'), m.donateTime('yes')],
          }),
          column(
            { ...FILL, gap: GAP.near, justify: 'center', show: m.lock('locked') },
            m.lockLabel({ style: 'body', at: 'center' }),
            m.goOnBtn({ w: 260, align: 'center', purpose: 'main' }),
          ),
          column(
            { ...FILL, gap: GAP.near, justify: 'center', show: m.lock('full') },
            m.upHitLabel({ style: 'small', at: 'center', lines: 2, middle: true, h: 58 }),
            m.upSkillBtn({ w: 300, align: 'center', purpose: 'main' }),
          ),
        ),
      ),
      sun,
      times,
      m.beiShow(...[sun, times].flatMap((box) => appears(box))),
    );
  },
);
