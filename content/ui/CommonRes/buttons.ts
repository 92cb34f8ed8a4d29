// Shared buttons.
import {
  type Box,
  button,
  column,
  FILL,
  loader,
  type PagesPiece,
  type Part,
  pages,
  picture,
  row,
  selected,
  stack,
  text,
  title,
} from '../form';
import { ComCostIcon, ComRedDot } from './labels';

const COLOURS = ['red', 'yellow', 'blue', 'green'] as const;
const RED_DOT = pages('off', 'on');

const inside = { ...FILL, left: 18, right: 18 };

/** A carved button in the colours of the house. */
function carved(w: number, h: number, colour: PagesPiece | number, ...parts: Part[]): Box {
  const start = typeof colour === 'number' ? colour : 0;
  const back = picture(`CommonRes/button${start}`)({
    ...FILL,
    ...(typeof colour !== 'number' && { by: colour.pictures('CommonRes/button') }),
  });
  return stack({ w, h }, back, ...parts);
}

const caption = () => title({ style: 'button', at: 'center', ...inside });

// ---- actions ---------------------------------------------------------------------------------------------------

export const ButtonBig = button(
  'kqaxcy',
  { ButtonColor: pages(...COLOURS), ShowRedDot: RED_DOT, bgImage: loader },
  ({ ButtonColor, ShowRedDot, bgImage }) =>
    carved(
      220,
      76,
      ButtonColor,
      bgImage(FILL),
      caption(),
      ComRedDot({ right: -6, top: -6, show: ShowRedDot('on') }),
    ),
);

export const ButtonBigExtend = button(
  'p8zp9s',
  { ButtonColor: pages(...COLOURS), ShowRedDot: RED_DOT },
  ({ ButtonColor, ShowRedDot }) =>
    carved(300, 80, ButtonColor, caption(), ComRedDot({ right: -6, top: -6, show: ShowRedDot('on') })),
);

export const ButtonSmall = button('kli7ic', { ButtonColor: pages(...COLOURS).from(2) }, ({ ButtonColor }) =>
  carved(
    164,
    66,
    ButtonColor,
    title({ style: 'button', size: 24, at: 'center', ...FILL, left: 12, right: 12 }),
  ),
);

export const ButtonBg = button('bdzsjr', {}, () => carved(220, 76, 2, caption()));
export const ButtonBgSmall = button('f2ei9t', {}, () => carved(164, 66, 2, caption()));
export const ButtonRightOrErroy = button('osms7s', { type: pages('right', 'wrong') }, ({ type }) =>
  stack(
    { w: 68, h: 68 },
    picture('CommonRes/add')({ ...FILL, show: type('right') }),
    picture('CommonRes/close')({ ...FILL, show: type('wrong') }),
  ),
);
export const BtnTap = button('r7f15z', {}, () =>
  stack({ w: 200, h: 64 }, title({ style: 'light', at: 'center', ...FILL })),
);
export const BtnTime = button('tpxnel', {}, () => carved(164, 66, 3, caption()));

// ---- buttons that show a price ------------------------------------------------------------------------------------

/** Name above, price below. */
const priced = (cost: Part, price: Part): Part =>
  column(
    { ...inside, justify: 'center' },
    title({ style: 'button', size: 22, at: 'center' }),
    row({ gap: 6, justify: 'center' }, cost, price),
  );

const price = { style: 'number', size: 22, w: 92 } as const;

/** Buys at once with cash. */
export const EMoneyButton = button(
  'pn4onv',
  { costCom: ComCostIcon, imgLoader: loader, txtCost: text },
  ({ costCom, imgLoader, txtCost }) =>
    carved(
      220,
      76,
      1,
      imgLoader(FILL),
      priced(costCom({ w: 30, h: 30, start: { Type: 2 } }), txtCost(price)),
    ),
);

export const BtnCostIcon = button('koghl7', { costIcon: ComCostIcon }, ({ costIcon }) =>
  carved(
    200,
    72,
    1,
    row(
      { ...inside, gap: 6, justify: 'center' },
      costIcon({ w: 34, h: 34 }),
      title({ style: 'button', w: 110 }),
    ),
  ),
);

export const BtnCostIcon_2 = button(
  'by4znc',
  { discount: pages('no', 'yes'), bgImage: loader, costIcon: ComCostIcon, title_1: text },
  ({ discount, bgImage, costIcon, title_1 }) =>
    carved(
      220,
      76,
      1,
      bgImage(FILL),
      row(
        { ...inside, gap: 6, justify: 'center' },
        costIcon({ w: 34, h: 34 }),
        column(
          { w: 120, justify: 'center' },
          title_1({ style: 'light', size: 20, show: discount('yes') }),
          title({ style: 'button' }),
        ),
      ),
    ),
);

export const BtnCostIcon_3 = button(
  'tb93lv',
  { bgImage: loader, costIcon: ComCostIcon, redDot: ComRedDot, title_1: text },
  ({ bgImage, costIcon, redDot, title_1 }) =>
    carved(
      200,
      76,
      2,
      bgImage(FILL),
      row(
        { ...inside, gap: 6 },
        costIcon({ w: 32, h: 32 }),
        column(
          { grow: true, justify: 'center' },
          title({ style: 'button', size: 22 }),
          title_1({ style: 'light', size: 20 }),
        ),
      ),
      redDot({ right: -6, top: -6 }),
    ),
);

export const CItemButton = button(
  'nnylcn',
  {
    IsFree: pages('no', 'yes'),
    ShowRedDot: RED_DOT,
    Type: pages(...COLOURS),
    costIcon: ComCostIcon,
    redDot: ComRedDot,
    txtCost: text,
  },
  ({ IsFree, ShowRedDot, Type, costIcon, redDot, txtCost }) =>
    carved(
      220,
      76,
      Type,
      column(
        { ...inside, justify: 'center' },
        title({ style: 'button', size: 22, at: 'center', by: IsFree.changes({ xy: { 1: [18, 23] } }) }),
        row({ gap: 6, justify: 'center', show: IsFree('no') }, costIcon({ w: 30, h: 30 }), txtCost(price)),
      ),
      redDot({ right: -6, top: -6, show: ShowRedDot('on') }),
    ),
);

export const ItemCostButton = button(
  'cnzlpw',
  { costIcon: ComCostIcon, txtCost: text },
  ({ costIcon, txtCost }) => carved(220, 76, 1, priced(costIcon({ w: 30, h: 30 }), txtCost(price))),
);

export const BtnTalentActive = button(
  'il9tw4',
  { IsFreeModel: pages('no', 'yes'), iconCost: ComCostIcon, txtCost: text },
  ({ IsFreeModel, iconCost, txtCost }) =>
    carved(
      220,
      76,
      0,
      column(
        { ...inside, justify: 'center' },
        title({ style: 'button', size: 22, at: 'center' }),
        row(
          { gap: 6, justify: 'center', show: IsFreeModel('no') },
          iconCost({ w: 30, h: 30 }),
          txtCost(price),
        ),
      ),
    ),
);

// ---- tabs and switches ---------------------------------------------------------------------------------------------

function tab(id: string, w: number, size = 24) {
  return button(
    id,
    { ShowRedDot: RED_DOT, redDot: ComRedDot },
    ({ ShowRedDot, redDot }) =>
      stack(
        { w, h: 64 },
        picture('CommonRes/tabOff')({ ...FILL, show: selected('no') }),
        picture('CommonRes/tabOn')({ ...FILL, show: selected('yes') }),
        title({ style: 'button', size, at: 'center', ...FILL, left: 10, right: 10 }),
        redDot({ right: 0, top: -4, show: ShowRedDot('on') }),
      ),
    { button: { mode: 'radio' } },
  );
}

export const TabButton = tab('lx7ede', 176);
export const SecondTabButton = tab('r4qr9f', 200);
export const ThreeTabButton = tab('dphw7r', 200, 22);
export const DialogTabButton = tab('lf3cr5', 180, 22);
export const SubPageLightButton = tab('pa1uiu', 160, 22);
export const ExTabLabel_2 = tab('m0ao7b', 180, 22);

const check = (id: string, w: number) =>
  button(
    id,
    {},
    () =>
      row(
        { gap: 10, w, h: 64 },
        stack(
          picture('CommonRes/checkOff')({ show: selected('no') }),
          picture('CommonRes/checkOn')({ show: selected('yes') }),
        ),
        title({ grow: true }),
      ),
    { button: { mode: 'check' } },
  );

export const CheckButton = check('vixhr0', 180);
export const CheckButton_2 = check('prnjj8', 64);

export const SwithBtn = button('vgkrpm', { openState: pages('on', 'off') }, ({ openState }) =>
  stack(
    { w: 112, h: 64 },
    picture('CommonRes/barBack')({ left: 4, right: 4, h: 48 }),
    picture('CommonRes/barGreen')({ left: 8, right: 8, h: 40, show: openState('on') }),
    picture('CommonRes/knob')({ left: 6, by: openState.changes({ xy: { 0: [58, 8] } }) }),
  ),
);

// ---- signs to tap --------------------------------------------------------------------------------------------------

const round = (id: string, name: string, edge = 0) =>
  button(id, {}, () =>
    stack(
      { w: 68, h: 68 },
      picture(`CommonRes/${name}`)({ left: edge, right: edge, top: edge, bottom: edge }),
    ),
  );

export const CloseButton = round('gqjcb2', 'close');
export const RuleButton = round('s8u9bw', 'help');
export const BtnAdd = round('se7krt', 'plus', 6);
export const RoundButton = round('z4ect0', 'minus', 6);

const next = (id: string) =>
  button(id, { Arrow: pages('right', 'down', 'left', 'up') }, ({ Arrow }) =>
    stack(
      { w: 64, h: 64 },
      picture('CommonRes/dark')({ ...FILL, left: 4, right: 4, top: 4, bottom: 4 }),
      ...[0, 90, 180, 270].map((rotation, page) =>
        picture('CommonRes/arrow')({ rotation, show: Arrow(page) }),
      ),
    ),
  );

export const BtnNext_2 = next('bevv4s');
export const BtnNext_3 = next('lgzbqo');
export const BtnNext_4 = next('y36f8f');

/** With a sign of the kind of share, or the item that pays for it. */
const share = (id: string) =>
  button(
    id,
    { btnType: pages('friends', 'video'), hideCost: pages('yes', 'no'), costIcon: ComCostIcon },
    ({ btnType, hideCost, costIcon }) =>
      carved(
        164,
        66,
        3,
        stack(
          { left: 12, w: 32, h: 32, show: hideCost('yes') },
          picture('CommonRes/share0')({ ...FILL, show: btnType('friends') }),
          picture('CommonRes/share1')({ ...FILL, show: btnType('video') }),
        ),
        costIcon({ left: 12, w: 32, h: 32, show: hideCost('no') }),
        title({ style: 'button', size: 24, at: 'center', ...FILL, left: 50, right: 12 }),
      ),
  );

export const BtnShare = share('z93pub');
export const BtnShare_2 = share('qdnd8l');
export const BtnGiftShare = share('edaa3r');

// ---- pictures with a name ------------------------------------------------------------------------------------------

/** At the bottom of a full-screen window. */
export const BottomBtn = button(
  'sj5w6g',
  { ShowRedDot: RED_DOT, buttonImgType: pages(5), desStr: text, iconStr: loader, redDot: ComRedDot },
  ({ ShowRedDot, desStr, iconStr, redDot }) =>
    stack(
      { w: 124, h: 124 },
      picture('CommonRes/dark')(FILL),
      iconStr({ w: 72, h: 72, top: 12 }),
      desStr({ style: 'light', at: 'center', left: 4, right: 4, bottom: 8 }),
      redDot({ right: -4, top: -4, show: ShowRedDot('on') }),
    ),
);

/** A function of the alliance: a picture, its name and the time that is left. */
export const FunctionBtn = button(
  'or1xmz',
  { btnImg: pages(13), bgImg: loader, iconNameStr: loader, nameStr: text, redDot: ComRedDot, timeStr: text },
  ({ bgImg, iconNameStr, nameStr, redDot, timeStr }) =>
    stack(
      { w: 340, h: 150 },
      picture('CommonRes/row')(FILL),
      bgImg({ ...FILL, left: 8, right: 8, top: 8, bottom: 8 }),
      iconNameStr({ left: 16, top: 12, w: 140, h: 44 }),
      nameStr({ style: 'title', size: 28, left: 20, right: 20, bottom: 44 }),
      timeStr({ style: 'light', left: 20, right: 20, bottom: 12 }),
      redDot({ right: 4, top: 4 }),
    ),
);

export const TipsRedBagBtn = button('s65q14yjn', { loadIcon: loader }, ({ loadIcon }) =>
  stack({ w: 120, h: 150 }, loadIcon({ ...FILL, url: 'ui://CommonRes/redPacket' })),
);
export const WxBtn = button('e4qf1', { loadIcon: loader }, ({ loadIcon }) =>
  stack(
    { w: 120, h: 64 },
    picture('CommonRes/button2')(FILL),
    loadIcon(FILL),
    title({ style: 'button', size: 20, at: 'center', ...FILL, left: 8, right: 8 }),
  ),
);
