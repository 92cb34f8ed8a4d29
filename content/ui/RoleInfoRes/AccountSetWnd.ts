// Who is logged in, and the accounts that he can bind or change to.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import {
  type Box,
  button,
  type ComponentPiece,
  column,
  component,
  dialog,
  FILL,
  loader,
  mask,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  stack,
  type TextOptions,
  text,
} from '../form';

/**
 * Shows the player's head with three facts, then two groups of four account buttons: one to bind
 * an account, one to change to another. Both groups are made by choices from ChannelCell, whose
 * btnType swaps the picture behind the same icon and label. AccountSetWnd names the buttons in the
 * same order in both groups, so an account keeps its place.
 */
export const ChannelCell = button(
  'fkt9fg',
  { btnType: pages('bind', 'change'), funIcon: loader, iconLabel: text },
  ({ btnType, funIcon, iconLabel }) =>
    stack(
      { w: 290, h: 76 },
      picture('CommonRes/button3')({ ...FILL, show: btnType('bind') }),
      picture('CommonRes/button2')({ ...FILL, show: btnType('change') }),
      funIcon({ left: 16, w: 44, h: 44 }),
      iconLabel({ style: 'button', size: 26, at: 'center', ...FILL, left: 20, right: 20 }),
    ),
);

type Text = Piece<TextOptions>;

/**
 * The label has a fixed width of 120, so the values of stacked facts start at the same edge. The
 * player's name asks for two lines, the others take the default of one.
 */
const fact = (name: Text, value: Text, lines = 1): Box =>
  row(
    { gap: 12 },
    name({ style: 'small', w: 120 }),
    value({ style: 'heading', size: 26, lines, middle: true, grow: true }),
  );

/**
 * Takes the title as a finished part, so a group can be headed by a plain text or by a whole row
 * with a button in it. It has room for four buttons; a fifth would be dropped.
 */
function choices(title: Part, meaning: Text, change: boolean, buttons: ComponentPiece[]): Box {
  // The start page follows the order in pages: change false gives 0, 'bind', and true gives 1,
  // 'change'. Reordering those pages would swap the pictures.
  const [first, second, third, fourth] = buttons.map((piece) =>
    piece({ grow: true, h: 76, start: { btnType: change ? 1 : 0 } }),
  );
  // A missing button becomes an empty array, which flatMap removes. With three buttons the second
  // row holds just the third, and since it may grow it takes the full width.
  return column(
    { gap: 12 },
    title,
    meaning({ style: 'small', lines: 2 }),
    ...[
      [first, second],
      [third, fourth],
    ].map((pair) => row({ gap: 12 }, ...pair.flatMap((piece) => piece ?? []))),
  );
}

export const AccountSetWnd = component(
  'fkt9ff',
  {
    maskBg: mask,
    titleBg: CommonWindow,
    btnHead: ComPlayerHeadIcon,
    nameLabel: text,
    serverLabel: text,
    levelLabel: text,
    txtTitle_0: text,
    txtTitle_1: text,
    txtTitle_2: text,
    txtTitle_3: text,
    txtTitle_4: text,
    txtTitle_5: text,
    txtTitle_6: text,
    fbBindBtn: ChannelCell,
    telBindBtn: ChannelCell,
    googleBindBtn: ChannelCell,
    emailBindBtn: ChannelCell,
    fbSwithchBtn: ChannelCell,
    telSwitchBtn: ChannelCell,
    googleSwitchBtn: ChannelCell,
    emailSwitchBtn: ChannelCell,
    btnVisitor: ButtonSmall,
  },
  (m) => {
    // Built beforehand because this group's title carries the visitor button beside its text.
    const switchTitle = row(
      { gap: 12, h: 64 },
      m.txtTitle_5({ style: 'heading', grow: true }),
      m.btnVisitor({ w: 330, h: 64 }),
    );
    return dialog(
      { frame: m.titleBg, behind: m.maskBg, gap: 28 },
      row(
        { gap: 24, h: 168 },
        m.btnHead,
        column(
          { grow: true, gap: 8, justify: 'center' },
          fact(m.txtTitle_0, m.nameLabel, 2),
          fact(m.txtTitle_1, m.serverLabel),
          fact(m.txtTitle_2, m.levelLabel),
        ),
      ),
      choices(m.txtTitle_3({ style: 'heading' }), m.txtTitle_4, false, [
        m.fbBindBtn,
        m.googleBindBtn,
        m.telBindBtn,
        m.emailBindBtn,
      ]),
      choices(switchTitle, m.txtTitle_6, true, [
        m.fbSwithchBtn,
        m.googleSwitchBtn,
        m.telSwitchBtn,
        m.emailSwitchBtn,
      ]),
    );
  },
);
