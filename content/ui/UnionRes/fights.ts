// How a fight looks, in the list of fights and in its own window: two who face each other, or many at one place.
import { ButtonSmall, ComAnimotionAndImgCell, ComPlayerHeadIcon } from '../CommonRes';
import {
  type Box,
  column,
  FILL,
  GAP,
  list,
  loader,
  type Part,
  pages,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';
import { FightListPlayerIcon } from './shared';

/**
 * Draws a fight in one of two forms: two opponents facing each other, or armies beside the place
 * they fight over. AtkModel picks the form and also the colour of the band on top. The caller
 * passes the parts that differ, such as the ground and the sides, while the members in FIGHT are
 * placed here. WHO tells what an opponent is, and so which picture stands for it.
 */
export const WHO = pages('player', 'thing', 'monster');

/**
 * Members that a component needs before it can call fight. The layout here uses neither BuildSize
 * nor buildBigImage.
 */
export const FIGHT = {
  /** Armies of one side face the other one, or many fight over something. */
  AtkModel: pages('we', 'they', 'weTogether', 'theyTogether'),
  BuildSize: pages(6),
  comMonster: ComAnimotionAndImgCell,
  leftPlayerIcon: ComPlayerHeadIcon,
  rightPlayerIcon: ComPlayerHeadIcon,
  leftPos: ButtonSmall,
  rightPos: ButtonSmall,
  leftName: text,
  rightName: text,
  buildPos: ButtonSmall,
  viewMonster: ComAnimotionAndImgCell,
  buildBigImage: spare(loader),
  lstTop: list(FightListPlayerIcon),
  txtBuildName: text,
  txtTopUser: text,
  txtTopDesc: text,
  txtLastTime: text,
} as const;

/**
 * Starts at 58, just below the band, which ends at 52.
 */
const CARD = { left: 24, right: 24, top: 58 } as const;
const WAY = { align: 'center', w: 180, h: 60 } as const;

/** A side: who leads it, and the heads of those who march or guard; or that nobody does. */
export const armies = (
  shows: ReturnType<typeof pages>,
  user: typeof text,
  desc: typeof text,
  seats: typeof FIGHT.lstTop,
): Box =>
  stack(
    { w: 384, h: 106 },
    column(
      { ...FILL, gap: 2, show: shows(0) },
      user({ style: 'heading', size: 24 }),
      seats({ layout: 'row', gap: 6, h: 72, w: 384 }),
    ),
    desc({ ...FILL, style: 'heading', size: 24, lines: 2, middle: true, show: shows(1) }),
  );

/**
 * Keeps a side's page set together with the loader for its thing, so that the two can't be mixed
 * up between left and right.
 */
type Opponent = [is: typeof WHO, thing: typeof loader];

/**
 * Both forms are always built and AtkModel shows one, so sides must be passed even for a duel.
 * Without help the middle column holds just the army picture.
 */
export function fight(
  m: typeof FIGHT,
  ground: Part,
  left: Opponent,
  right: Opponent,
  sides: Part[],
  help?: Part,
): Box {
  // There is a single comMonster, and it goes to the right side only. The side is recognised by
  // comparing head with m.rightPlayerIcon, so that very member must be passed, not a wrapper
  // around it.
  const opponent = ([is, thing]: Opponent, head: typeof m.leftPlayerIcon, ...below: Part[]): Box =>
    column(
      { w: 250, gap: GAP.tight },
      stack(
        { h: 90 },
        head({ w: 88, h: 88, show: is('player') }),
        thing({ w: 140, h: 90, show: is('thing') }),
        ...(head === m.rightPlayerIcon ? [m.comMonster({ w: 90, h: 90, show: is('monster') })] : []),
      ),
      ...below,
    );
  const name = { style: 'heading', size: 22, at: 'center', lines: 2, middle: true } as const;
  // In the second form the sides get 384, the width that armies gives its box. The cards are 604
  // wide there, which leaves 220, less the gap, for the place and its 160 wide figure.
  return stack(
    { w: 650, h: 288 },
    ground,
    stack(
      { left: 14, right: 14, top: 12, h: 40 },
      picture('CommonRes/ribbon')({ ...FILL, show: m.AtkModel('we', 'weTogether') }),
      picture('CommonRes/ribbonBlue')({ ...FILL, show: m.AtkModel('they', 'theyTogether') }),
      m.txtLastTime({ style: 'number', at: 'center', ...FILL }),
    ),
    row(
      { ...CARD, gap: GAP.tight, show: m.AtkModel('we', 'they') },
      opponent(left, m.leftPlayerIcon, m.leftName(name), m.leftPos(WAY)),
      column(
        { grow: true, gap: GAP.near, justify: 'center' },
        picture('CommonRes/army0')({ w: 44, h: 44, align: 'center' }),
        ...(help ? [help] : []),
      ),
      opponent(right, m.rightPlayerIcon, m.rightName(name), m.rightPos(WAY)),
    ),
    row(
      { ...CARD, right: 22, gap: GAP.near, show: m.AtkModel('weTogether', 'theyTogether') },
      column({ w: 384, gap: GAP.tight, justify: 'center' }, ...sides),
      column(
        { grow: true, gap: GAP.tight },
        stack({ h: 112 }, m.viewMonster({ w: 160, h: 160 })),
        m.txtBuildName({ style: 'small', at: 'center' }),
        m.buildPos(WAY),
      ),
    ),
  );
}
