// The frames that windows stand in.
import {
  type Box,
  component,
  drawing,
  FILL,
  loader,
  mask,
  type PagesPiece,
  type Part,
  pages,
  picture,
  stack,
  text,
} from '../form';
import { CloseButton, RuleButton } from './signs';

/** A parchment panel, its title on a red plate over the upper edge, a lighter sheet on it when wanted. */
const panel = (title: Part, closeBtn: Part, sheet: ReturnType<PagesPiece>, ...over: Part[]): Box =>
  stack(
    { w: 690, h: 640 },
    picture('CommonRes/panel')({ ...FILL, top: 24 }),
    picture('CommonRes/sheet')({ left: 28, right: 28, top: 80, bottom: 32, show: sheet }),
    picture('CommonRes/title')({ w: 440, top: 0, h: 72 }),
    title,
    closeBtn,
    ...over,
  );

const heading = { style: 'title', at: 'center', w: 300, top: 14 } as const;
const corner = { right: -6, top: 6 } as const;

/** Most dialogs stand in this one. */
export const CommonWindow = component(
  'j2d4nw',
  { HideCloseBtn: pages('no', 'yes'), ShowWhiteBg: pages('no', 'yes'), closeBtn: CloseButton, title: text },
  ({ HideCloseBtn, ShowWhiteBg, closeBtn, title }) =>
    panel(title(heading), closeBtn({ ...corner, show: HideCloseBtn('no') }), ShowWhiteBg('yes')),
);

export const CommonTabWindow = component(
  'jj8squ',
  { ShowWhiteBg: pages('no', 'yes'), closeBtn: CloseButton, imgTitle: loader, title: text },
  ({ ShowWhiteBg, closeBtn, imgTitle, title }) =>
    panel(title(heading), closeBtn(corner), ShowWhiteBg('yes'), imgTitle({ w: 300, h: 48, top: 12 })),
);

/** Covers the map: silk behind, the title in a dark band, the way back at its end. */
export const CommonFullScreenWnd = component(
  'kksv3k',
  {
    ShowWhiteBg: pages('yes', 'no'),
    ShowFlower: pages('no', 'yes'),
    ShowMenuTitle: pages('no', 'yes'),
    ShowExtendBg: pages('no', 'yes'),
    ShowADImage: pages('no', 'yes'),
    BgModel: pages(2),
    BgHeightModel: pages(2),
    ShowTitleImage: pages('no', 'yes'),
    ShowRule: pages('no', 'yes'),
    bgMask: mask,
    bg: loader,
    bgExtend: loader,
    adImage: loader,
    imgTitle: loader,
    btnBg: loader,
    ruleBtn: RuleButton,
    closeBtn: CloseButton,
    title: text,
  },
  (m) =>
    stack(
      { w: 750, h: 1334 },
      m.bgMask,
      drawing({ fill: 0x16232f, ...FILL }),
      m.bg({ ...FILL, fill: 'width' }),
      m.bgExtend({ ...FILL, top: 96, fill: 'cover', turns: true, show: m.ShowExtendBg('yes') }),
      m.adImage({ left: 0, right: 0, top: 96, h: 240, fill: 'cover', show: m.ShowADImage('yes') }),
      picture('CommonRes/sheet')({ left: 12, right: 12, top: 104, bottom: 12, show: m.ShowWhiteBg('yes') }),
      picture('CommonRes/dark')({ left: -12, right: -12, top: -12, h: 108 }),
      m.btnBg({ left: 0, right: 0, bottom: 0, h: 110 }),
      picture('CommonRes/title')({ w: 440, h: 76, top: 8, show: m.ShowTitleImage('no') }),
      m.title({ style: 'title', at: 'center', w: 300, top: 24 }),
      m.imgTitle({ w: 320, h: 64, top: 14, show: m.ShowTitleImage('yes') }),
      m.ruleBtn({ left: 12, top: 12, show: m.ShowRule('yes') }),
      m.closeBtn({ right: 12, top: 12 }),
    ),
);
