// Notes, tips and messages.
import {
  type Box,
  COLOR,
  column,
  component,
  drawing,
  FILL,
  loader,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { ButtonSmall } from './buttons';
import { WxBtn } from './pictureButtons';
import { CloseButton } from './signs';
import { inside, lines, OFF_ON, strip } from './strips';

/**
 * Builds the boxes that carry words to the player: toasts, rolling lines, skill notes, tips and
 * rows of a list. They differ mainly in how they treat text of unknown length: some limit the
 * lines, some let the box grow with the text, and the rolling line clips it. Page sets show or
 * hide icons, grounds and marks without touching the words.
 */
export const ComLanguageCell = component(
  'inba83',
  { IsCurrent: OFF_ON, isChoose: OFF_ON, nameStr: text },
  (m) =>
    stack(
      { w: 560, h: 76 },
      picture('CommonRes/row')(FILL),
      drawing({ ...FILL, fill: COLOR.gold, fillAlpha: 0.35, radius: 8, show: m.isChoose('on') }),
      m.nameStr({ style: 'heading', at: 'center', left: 70, right: 70 }),
      picture('CommonRes/checkOn')({ right: 20, show: m.IsCurrent('on') }),
    ),
);

/** A line of a chronicle: when, and what. */
export const EmperorGiftRecordCell = component('lyg8fr', { desStr: text, timeDes: text }, (m) =>
  strip(150, lines(m.timeDes({ style: 'small' }), m.desStr({ size: 22, lines: 3, markup: true }))),
);

/** A toast. */
export const TipsLabelView = component(
  'cwg723',
  {
    hasIcon: pages('no', 'yes'),
    BgModel: pages(2),
    bgLine: loader,
    loadIcon: loader,
    label: text,
    label_3: text,
    label_2: text,
  },
  (m) => {
    // Shared by the three labels so that they look alike. It is spread first, so label_2 and
    // label_3 can replace its centring with their own side. Without as const the style and
    // alignment would widen to string.
    const words = { style: 'light', size: 26, at: 'center', markup: true } as const;
    // On 'no' the whole message goes into label. On 'yes' it is split around the icon: label_2
    // holds what comes before it and label_3 what follows, whatever their numbers suggest. They
    // are aligned towards the icon, so short words stay close to it.
    return stack(
      { w: 640, h: 64 },
      picture('CommonRes/shade')({ ...FILL, show: m.BgModel(0) }),
      picture('CommonRes/ribbon')({ ...FILL, show: m.BgModel(1) }),
      m.bgLine(FILL),
      m.label({ ...words, left: 20, right: 20, show: m.hasIcon('no') }),
      row(
        { ...inside, gap: 8, show: m.hasIcon('yes') },
        m.label_2({ ...words, grow: true, at: 'right' }),
        m.loadIcon({ w: 44, h: 44 }),
        m.label_3({ ...words, grow: true, at: 'left' }),
      ),
    );
  },
);

/**
 * The text sizes itself in both directions and may become wider than 600; the hidden overflow cuts
 * off the rest. Nothing here moves it.
 */
export const RollContentCell = component(
  'x0vqzz',
  { desStr: text },
  ({ desStr }) =>
    stack({ w: 600, h: 44 }, desStr({ style: 'light', left: 0, markup: true, autoSize: 'both' })),
  { overflow: 'hidden' },
);

/**
 * The margins leave 700 - 20 - 80 = 600, the cell's own width, and keep the clipped words clear of
 * the button.
 */
export const RollContentCellBg = component(
  't5jwo3',
  { closeBtn: CloseButton, contentCell: RollContentCell },
  (m) =>
    stack(
      { w: 700, h: 64 },
      picture('CommonRes/shade')(FILL),
      m.contentCell({ left: 20, right: 80, h: 44 }),
      m.closeBtn({ right: 0 }),
    ),
);

/** As high as its text needs. */
const skillNote = (name: Part, desc: Box, ...more: Part[]): Box =>
  stack(
    { w: 560, h: 190 },
    picture('CommonRes/panel')(FILL),
    column({ left: 36, right: 36, top: 28, bottom: 28, gap: 10 }, name, desc, ...more),
  );

/**
 * followHeight names its member as a string, so renaming txtDesc means changing it there too.
 */
export const CommonHeroSkillDescCell = component(
  'pc9elk',
  { txtName: text, txtDesc: text },
  (m) =>
    skillNote(
      m.txtName({ style: 'heading' }),
      m.txtDesc({ lines: 2, grow: true, autoSize: 'height', markup: true }),
    ),
  { followHeight: 'txtDesc' },
);

/**
 * Here the description does not grow into spare room, so the red line shown while locked follows
 * straight after it.
 */
export const CommonGodBeastSkillDescInfo = component(
  'vzyr27',
  { IsLocked: pages('no', 'yes'), txtName: text, txtDesc: text, desStr: text },
  (m) =>
    skillNote(
      m.txtName({ style: 'heading' }),
      m.txtDesc({ lines: 2, autoSize: 'height', markup: true }),
      m.desStr({ style: 'small', color: COLOR.vermilion, show: m.IsLocked('yes') }),
    ),
  { followHeight: 'txtDesc' },
);

/**
 * The text is as high as the row and centred in it, so a single line stays level with the picture.
 */
export const NewArmyTipInfo = component('vgfgp2', { imgTip: loader, txtTip: text }, (m) =>
  row(
    { w: 560, h: 84, gap: 10 },
    m.imgTip({ w: 56, h: 56 }),
    m.txtTip({ style: 'light', lines: 3, middle: true, h: 84, grow: true }),
  ),
);

/** Slides out at the edge of the screen. */
export const WxBtnMainCell = component(
  'e4qf0',
  { btnType: pages('closed', 'open'), bg: loader, bnt_0: WxBtn, showBtn: ButtonSmall },
  (m) =>
    stack(
      { w: 214, h: 96 },
      picture('CommonRes/dark')({ ...FILL, right: 64 }),
      m.bg({ ...FILL, right: 64 }),
      m.bnt_0({ left: 15, top: 16 }),
      m.showBtn({ right: 0, top: 14, w: 64, h: 68 }),
    ),
);
