// Icons of items, troops and army parts, and the one that shows any of them.
import {
  button,
  component,
  FILL,
  loader,
  movie,
  type Part,
  type Place,
  pages,
  picture,
  stack,
  text,
} from '../form';
import { ComHeroIconSmall } from './heroIcons';
import { BgItem, ComRedDot } from './labels';
import { amount, atFoot, below, ICON, INSET, level, OFF_ON, QUALITY, selection, slot } from './slots';

/** Lies over the icon of a gift that is taken: a tap still tells what it was. */
export const taken = (place: Place): Part =>
  stack(
    { ...ICON, ...place },
    picture('CommonRes/shade')({ ...FILL, untouchable: true }),
    picture('CommonRes/checkOn')({ w: 46, h: 46 }),
  );

/**
 * HiddenBg reads in reverse: the slot shows on 'off'. Its condition sits on a wrapping stack
 * because slot takes none, and quailityImg lies outside that wrapper, so it has to be emptied
 * separately. The extra value widens the level box by overriding right after the spread: 104 - 10
 * - 10 = 84. In txtUsed, too, left and right must follow FILL, or FILL's own margins would win.
 * IsSelected and IsEquipSelected draw the same frame, so either one is enough to mark the item.
 */
export const ComItemIcon = button(
  'p99p1n',
  {
    ShowName: OFF_ON,
    QualityType: QUALITY,
    ShowNum: OFF_ON,
    IsSelected: OFF_ON,
    HiddenBg: OFF_ON,
    ShowExValue: OFF_ON,
    ShowSkillFlag: OFF_ON,
    ButtonType: pages(4),
    EquipUsed: OFF_ON,
    EquipLocked: OFF_ON,
    IsEquipSelected: OFF_ON,
    IsBind: OFF_ON,
    EquipHasSkill: OFF_ON,
    quailityImg: loader,
    iconImg: loader,
    selectImg: loader,
    numLabel: text,
    txtName: text,
    txtExValue: text,
    txtUsed: text,
  },
  (m) =>
    stack(
      ICON,
      stack({ ...FILL, show: m.HiddenBg('off') }, slot(m.QualityType)),
      m.quailityImg(FILL),
      m.iconImg(INSET),
      atFoot(m.numLabel(amount), m.ShowNum('on')),
      m.txtExValue({ ...level, right: 10, show: m.ShowExValue('on') }),
      picture('CommonRes/skillMark')({ w: 30, h: 30, left: 2, bottom: 2, show: m.EquipHasSkill('on') }),
      picture('CommonRes/lock')({ w: 34, h: 34, right: 0, top: 0, show: m.EquipLocked('on') }),
      picture('CommonRes/star')({ w: 32, h: 32, right: 2, top: 2, show: m.ShowSkillFlag('on') }),
      picture('CommonRes/checkOn')({ w: 40, h: 40, show: m.ButtonType(2) }),
      stack(
        { left: 4, right: 4, h: 34, bottom: 12, show: m.EquipUsed('on') },
        picture('CommonRes/ribbon')(FILL),
        m.txtUsed({ style: 'number', size: 22, at: 'center', ...FILL, left: 8, right: 8 }),
      ),
      m.selectImg(FILL),
      selection(m.IsSelected),
      selection(m.IsEquipSelected),
      m.txtName({ ...below, show: m.ShowName('on') }),
    ),
);

/**
 * One layout for both troop sizes; side sets just the outer box, and slot and picture follow it
 * through their margins. The number goes through atFoot together with its condition instead of
 * carrying its own show. The band with txtDes is hidden on 'none' and looks the same on the other
 * three pages, so the text alone tells those states apart.
 */
const army = (id: string, side: number) =>
  button(
    id,
    {
      IsSelected: OFF_ON,
      QualityType: QUALITY,
      ShowName: OFF_ON,
      ShowNum: OFF_ON,
      Statue: pages('none', 'hospital', 'hurt', 'set'),
      iconImg: loader,
      numLabel: text,
      quailityImg: loader,
      txtDes: text,
      txtLevel: text,
      txtName: text,
    },
    (m) =>
      stack(
        { w: side, h: side },
        slot(m.QualityType),
        m.quailityImg(FILL),
        m.iconImg(INSET),
        m.txtLevel(level),
        atFoot(m.numLabel(amount), m.ShowNum('on')),
        stack(
          { left: 4, right: 4, h: 30, show: m.Statue('hospital', 'hurt', 'set') },
          picture('CommonRes/shade')(FILL),
          m.txtDes({ style: 'light', size: 22, at: 'center', ...FILL }),
        ),
        selection(m.IsSelected),
        m.txtName({ ...below, show: m.ShowName('on') }),
      ),
  );

/**
 * As large as ICON, which lets ComAwardIcon swap it with the item, part and hero icons in one
 * spot.
 */
export const ComArmyIcon = army('hjtbcm', 104);
/**
 * Leaves 80 - 16 = 64 for the picture, while numbers and band keep their full size.
 */
export const ComArmyIconSmall = army('tut71h', 80);

/**
 * Margins of 14 leave 132 - 28 = 104 for the slot, and the level starts at 24 to keep its usual
 * distance of 10 from the slot's edge. The time band ends at 66 + 30 = 96, still 8 above the
 * slot's lower edge. The name borrows the style of below but overrides its margins, which brings
 * it back inside the box.
 */
export const ComArmyCollegeIcon = button(
  'ykluv7',
  { IsWork: OFF_ON, ShowRedDot: OFF_ON, imgIcon: loader, txtLevel: text, txtName: text, txtTime: text },
  (m) =>
    stack(
      { w: 132, h: 168 },
      picture('CommonRes/quality3')({ left: 14, right: 14, top: 0, h: 104 }),
      m.imgIcon({ w: 84, h: 84, top: 10 }),
      m.txtLevel({ ...level, left: 24 }),
      stack(
        { left: 18, right: 18, top: 66, h: 30, show: m.IsWork('on') },
        picture('CommonRes/footing')(FILL),
        m.txtTime({ style: 'light', size: 22, at: 'center', ...FILL }),
      ),
      m.txtName({ ...below, left: 0, right: 0, bottom: 2 }),
      ComRedDot({ right: 0, top: -4, show: m.ShowRedDot('on') }),
    ),
);

/**
 * ButtonType decides the middle: 'add', 'locked' and 'part' each show one thing and 'empty' shows
 * nothing. The background follows Quality on its own, BgItem for 0 and the coloured slot for 1 to
 * 6, so an empty place should normally be set to a fitting quality as well. The level has no
 * condition, so its text stays visible on all pages until it is cleared.
 */
export const ComPartIcon = button(
  'bz5e3w',
  {
    ButtonType: pages('empty', 'add', 'locked', 'part'),
    IsMerget: OFF_ON,
    IsSelected: OFF_ON,
    Quality: QUALITY,
    ShowName: OFF_ON,
    ShowNum: OFF_ON,
    ShowRedDot: OFF_ON,
    bgQuality: BgItem,
    imgItem: loader,
    txtLevel: text,
    txtName: text,
    txtNum: text,
  },
  (m) =>
    stack(
      ICON,
      m.bgQuality({ ...FILL, show: m.Quality(0) }),
      stack({ ...FILL, show: m.Quality(1, 2, 3, 4, 5, 6) }, slot(m.Quality)),
      m.imgItem({ ...INSET, show: m.ButtonType('part') }),
      picture('CommonRes/add')({ w: 52, h: 52, show: m.ButtonType('add') }),
      picture('CommonRes/lock')({ w: 48, h: 48, show: m.ButtonType('locked') }),
      m.txtLevel(level),
      atFoot(m.txtNum(amount), m.ShowNum('on')),
      picture('CommonRes/arrow')({ w: 34, h: 34, right: 4, top: 4, rotation: -90, show: m.IsMerget('on') }),
      selection(m.IsSelected),
      m.txtName({ ...below, show: m.ShowName('on') }),
      ComRedDot({ right: -4, top: -4, show: m.ShowRedDot('on') }),
    ),
);

/**
 * AwardType shows one of four nested icons, and none on 'nothing'. They are declared above because
 * this call reads them while the module loads. The nested icons keep their own switches, so
 * quality, number and name are set on the icon that is shown, not here.
 */
export const ComAwardIcon = component(
  'njvuos',
  {
    AwardType: pages('nothing', 'item', 'part', 'army', 'hero'),
    ShowRedDot: OFF_ON,
    armyIcon: ComArmyIcon,
    effectLoader: loader,
    heroIcon: ComHeroIconSmall,
    itemIcon: ComItemIcon,
    partIcon: ComPartIcon,
  },
  (m) =>
    stack(
      ICON,
      // Effects shine from its corner, here the icon's middle.
      m.effectLoader({ w: 2, h: 2, untouchable: true }),
      m.itemIcon({ show: m.AwardType('item') }),
      m.partIcon({ late: true, show: m.AwardType('part') }),
      m.armyIcon({ late: true, show: m.AwardType('army') }),
      m.heroIcon({ late: true, show: m.AwardType('hero') }),
      ComRedDot({ right: -4, top: -4, show: m.ShowRedDot('on') }),
    ),
);

/** Springs out of a flash when a reward is shown. */
export const ComTweenAwardIcon = component(
  'kqeq85',
  { awardIcon: ComAwardIcon, autoRun: movie },
  ({ awardIcon, autoRun }) => {
    // Held once so that the stack and the movie's steps refer to the same box.
    const icon = awardIcon({ centred: true });
    // Starts at alpha 0, so it stays unseen unless the movie runs. It is wider than the cell by 35
    // on each side, and untouchable so that it does not catch taps meant for what lies around the
    // icon.
    const flash = picture('CommonRes/glow')({ w: 190, h: 190, alpha: 0, centred: true, untouchable: true });
    // The flash comes first so that it shines from behind the icon. Its alpha rises until 120,
    // holds, then falls from 180 to 540. The icon grows to 1.12 by 200 and settles at 1 by 320;
    // each second step starts at the value and time where the first ends, so change them in pairs
    // or the icon jumps. At its largest it measures 104 * 1.12 = 116.48, still within the cell of
    // 120.
    return stack(
      { w: 120, h: 120 },
      flash,
      icon,
      autoRun(
        { label: 'playSound', at: 0 },
        { box: flash, property: 'alpha', at: 0, lasts: 120, from: 0, to: 1 },
        { box: flash, property: 'scaleX', at: 0, lasts: 420, from: 0.4, to: 1.15, ease: 'cubicOut' },
        { box: flash, property: 'scaleY', at: 0, lasts: 420, from: 0.4, to: 1.15, ease: 'cubicOut' },
        { box: flash, property: 'alpha', at: 180, lasts: 360, from: 1, to: 0 },
        { box: icon, property: 'scaleX', at: 0, lasts: 200, from: 0.2, to: 1.12, ease: 'cubicOut' },
        { box: icon, property: 'scaleY', at: 0, lasts: 200, from: 0.2, to: 1.12, ease: 'cubicOut' },
        { box: icon, property: 'scaleX', at: 200, lasts: 120, from: 1.12, to: 1 },
        { box: icon, property: 'scaleY', at: 200, lasts: 120, from: 1.12, to: 1 },
        { box: icon, property: 'alpha', at: 0, lasts: 120, from: 0, to: 1 },
      ),
    );
  },
);

/** What moves stands on its middle, over its shadow. */
export const AnimationGround = component('gr0und', { bgLoader: loader }, (m) =>
  stack({ w: 2, h: 2 }, m.bgLoader({ w: 96, h: 54, left: -47, top: -26 })),
);

/**
 * The ground is a box of 2 by 2, so left 79 puts its middle at 80, half the cell's width, and top
 * 112 puts it at 113, in the lower part. The shadow then spans 32 to 128 across and 86 to 140
 * down, inside the cell. A new cell size needs both offsets worked out again.
 */
export const ComAnimotionAndImgCell = component(
  'yqlcjp',
  { animationState: pages('picture', 'animation'), comSpace: AnimationGround, loadIcon: loader },
  ({ animationState, comSpace, loadIcon }) =>
    stack(
      { w: 160, h: 160 },
      loadIcon({ ...FILL, show: animationState('picture') }),
      comSpace({ left: 79, top: 112, show: animationState('animation') }),
    ),
);
