// Parts that several windows of EquipRes use.
import { ButtonSmall, ComItemIcon } from '../CommonRes';
import {
  type Box,
  button,
  COLOR,
  column,
  component,
  FILL,
  type FlowOptions,
  loader,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  stack,
  type TextOptions,
  text,
} from '../form';

/** The picture over which the smiths work, and what burns there. */
export const forge = (h: number, ground: Piece, over: Piece, fire: Part, ...parts: Part[]): Box =>
  stack(
    { h },
    (ground as typeof loader)({ ...FILL, fill: 'width' }),
    (over as typeof loader)(FILL),
    fire,
    ...parts,
  );

/**
 * Number of pages of an attribute line's Quality, which run from 0 to 6. INKS has colours for 1 to
 * 4 only, so 0, 5 and 6 name none there. The components that write pages(7) themselves don't
 * follow this constant.
 */
const QUALITIES = 7;
/** Colours of words by quality, dark enough for parchment. */
const INKS = { 1: COLOR.jade, 2: 0x1f5c8c, 3: 0x6d3a9c, 4: 0xa35a12 };

/** A talent of the smiths: its name on a plate, its level, its colour. */
export const EquipCollegeIcon = button(
  '6zi54',
  {
    Model: pages('closed', 'open').from(1),
    nameBgLoader: loader,
    bgLoader: loader,
    iconLoader: loader,
    txtName: text,
    txtLevel: text,
  },
  (m) =>
    stack(
      { w: 190, h: 172 },
      m.bgLoader({ w: 108, h: 108, top: 0 }),
      m.iconLoader({ w: 80, h: 80, top: 14, by: m.Model.changes({ alpha: { 0: 0.5 } }) }),
      picture('CommonRes/lock')({ w: 40, h: 40, top: 34, show: m.Model('closed') }),
      picture('CommonRes/footing')({ w: 80, h: 30, top: 76 }),
      m.txtLevel({ style: 'number', size: 22, at: 'center', w: 80, top: 76, h: 30 }),
      m.nameBgLoader({ left: 0, right: 0, top: 110, h: 58, fill: 'scale' }),
      m.txtName({
        style: 'light',
        size: 22,
        lines: 2,
        lineSpacing: 1,
        at: 'center',
        middle: true,
        left: 8,
        right: 8,
        top: 111,
        h: 56,
      }),
    ),
);

/**
 * The background fills the square and the icon lies over it, inset by 6 on each side, so it is 56
 * - 12 = 44 wide. That is also the size of the energy picture in EquipMateInfo, whose box of 56
 * this component fills when Type is 'talent'.
 */
export const EquipCollegeIconSmall = component(
  '9tzt2p',
  { bgLoader: loader, iconLoader: loader },
  ({ bgLoader, iconLoader }) =>
    stack({ w: 56, h: 56 }, bgLoader(FILL), iconLoader({ left: 6, right: 6, top: 6, bottom: 6 })),
);

/** Something that making needs: a talent, an item, energy. */
export const EquipMateInfo = component(
  '6zi5a',
  {
    Type: pages('talent', 'item', 'energy'),
    IsComplete: pages('no', 'yes'),
    iconLoader: loader,
    iconCollege: EquipCollegeIconSmall,
    btnJump: ButtonSmall,
    txtTitle: text,
    txtValue: text,
  },
  (m) =>
    stack(
      { w: 620, h: 72 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 12, right: 10, gap: 12 },
        stack(
          { w: 56, h: 56 },
          m.iconLoader({ ...FILL, show: m.Type('item') }),
          m.iconCollege({ show: m.Type('talent') }),
          picture('CommonRes/attrib6')({ w: 44, h: 44, show: m.Type('energy') }),
        ),
        m.txtTitle({ size: 22, lines: 2, middle: true, grow: true, w: 120 }),
        m.txtValue({
          style: 'heading',
          size: 24,
          lines: 2,
          middle: true,
          at: 'right',
          w: 170,
          by: m.IsComplete.changes({ color: { 0: COLOR.vermilion, 1: COLOR.jade } }),
        }),
        m.btnJump({ w: 152, h: 60 }),
      ),
    ),
);

/**
 * The text grows and the arrow keeps its 20: with the gap of 2, the text has 278 of the 300.
 * Quality colours the words through INKS, so page 2 gives 0x1f5c8c. ShowIcon affects the arrow
 * alone. The width of 300 is made to measure for the card in EquipChangePanel, which has 301
 * inside, so widening the line means widening that card too.
 */
export const EquipAttribSmallLine = component(
  '6zi5i',
  { ShowIcon: pages('no', 'yes'), Quality: pages(QUALITIES), txtInfo: text },
  (m) =>
    row(
      { w: 300, h: 30, gap: 2 },
      m.txtInfo({ size: 22, grow: true, w: 120, by: m.Quality.changes({ color: INKS }) }),
      picture('CommonRes/arrow')({ w: 20, h: 20, show: m.ShowIcon('yes') }),
    ),
);

/**
 * Makes a star component for an id and a side length; pages and colours are the same for each
 * call. Two changes hang on one Quality: page 0, 'off', sets alpha to 0.25, and pages 1 to 4 set a
 * colour, so 'blue' is page 2 and gives 0x7cc4ff. The keys are page numbers, not names, so moving
 * a name in the list means moving its colour as well. These colours are separate from INKS, and
 * changing one set leaves the other as it was.
 */
const star = (id: string, side: number) =>
  component(id, { Quality: pages('off', 'green', 'blue', 'purple', 'orange') }, ({ Quality }) =>
    stack(
      { w: side, h: side },
      picture('CommonRes/star')({
        ...FILL,
        by: [
          Quality.changes({ alpha: { 0: 0.25 } }),
          Quality.changes({ color: { 1: 0x8be07a, 2: 0x7cc4ff, 3: 0xcf9bff, 4: 0xffb14a } }),
        ],
      }),
    ),
  );
/**
 * Four of these stand in a row in EquipBoxCell: 4 x 24 + 3 x 2 = 102, just within the frame of 104
 * above them. The row there is 24 high as well, so a larger side would need more room both ways.
 */
export const EquipBoxStar = star('giru3c', 24);
/**
 * The same star with a side of 44. Whatever is changed inside star, such as a page or a colour,
 * changes both sizes.
 */
export const EquipBoxStarBig = star('giru3m', 44);

/** A helmet, armour or a weapon. */
export const SLOT_SIGNS = ['EquipRes/slot0', 'EquipRes/slot1', 'EquipRes/slot2'] as const;

/** A place for a piece: what it is for, its level and stars, and the piece in it. */
export const EquipBoxCell = button(
  'giru3b',
  {
    Statue: pages('sign', 'empty', 'worn'),
    Type: pages(3),
    IsSelected: pages('no', 'yes'),
    posItem: ComItemIcon,
    start4: EquipBoxStar,
    start3: EquipBoxStar,
    start2: EquipBoxStar,
    start1: EquipBoxStar,
    txtLevel: text,
  },
  (m) =>
    stack(
      { w: 124, h: 172 },
      picture('CommonRes/quality0')({ w: 104, h: 104, top: 4 }),
      ...SLOT_SIGNS.map((sign, slot) => picture(sign)({ w: 72, h: 72, top: 20, show: m.Type(slot) })),
      m.posItem({ top: 4, untouchable: true, show: m.Statue('worn') }),
      picture('CommonRes/selected')({
        w: 116,
        h: 116,
        top: -2,
        show: m.IsSelected('yes'),
      }),
      row({ top: 112, h: 24, gap: 2, justify: 'center' }, m.start1, m.start2, m.start3, m.start4),
      m.txtLevel({ style: 'light', size: 22, at: 'center', left: 0, right: 0, top: 138, h: 30 }),
    ),
);

/** Some words of explanation. */
export const hint: TextOptions = { style: 'small', at: 'center', lines: 2, middle: true };
/** The heading of a part of a window, on parchment. */
export const heading: TextOptions = { style: 'heading', size: 24 };

/** Texts below each other, on a sheet. */
export const sheet = ({ justify, ...place }: FlowOptions, ...parts: Part[]): Box =>
  stack(
    place,
    picture('CommonRes/sheet')(FILL),
    column({ ...FILL, left: 28, right: 28, top: 18, bottom: 22, gap: 8, justify }, ...parts),
  );
