// Heads of players and badges of alliances.
import {
  button,
  COLOR,
  component,
  drawing,
  FILL,
  loader,
  type PagesPiece,
  type Part,
  type Piece,
  pages,
  picture,
  place,
  stack,
  type TextOptions,
  text,
} from '../form';
import { CMTitleLabel, ComRedDot } from './labels';
import { OFF_ON, selection } from './slots';

/**
 * Draws players and alliances as layers, from the ground up to the marks on top. Loaders take the
 * pictures, and page sets switch the badges one by one, so the same head serves with or without
 * level, vip plate, note or red dot. EmperorPlayerIcon builds on that head and adds an office, a
 * name and figures. The inset of 8 leaves 94 of the head's 110 for the portrait, which the frame
 * then surrounds.
 */
const INSET = { left: 8, right: 8, top: 8, bottom: 8 } as const;

/** A golden plate over the upper edge, in one of two corners. */
const vipBadges = (label: Piece<TextOptions>, shown: PagesPiece<'shown'>, place: PagesPiece): Part[] => [
  stack(
    { w: 74, h: 28, right: -8, top: -8, show: shown('shown') },
    picture('CommonRes/vip')({ ...FILL, by: place.changes({ xy: { 1: [-8, -8] } }) }),
    label({
      style: 'number',
      size: 22,
      at: 'center',
      ...FILL,
      left: 5,
      right: 5,
      by: place.changes({ xy: { 1: [-3, -8] } }),
    }),
  ),
];

/**
 * The order is the layering: the frame lies over the portrait and lets touches through, and the
 * badges come after it. Mind the sense of the pages: HideBackground shows the dark ground on
 * 'off', while hideVip shows the plate on 'shown'.
 */
export const ComPlayerHeadIcon = button(
  'schi41',
  {
    IsAddModel: OFF_ON,
    ShowLevel: OFF_ON,
    hideVip: pages('hidden', 'shown'),
    ShowDefaultIcon: OFF_ON,
    VipPos: pages('right', 'left'),
    HideBackground: OFF_ON,
    ShowRedDot: OFF_ON,
    ShowDes: OFF_ON,
    bg: loader,
    imgLoader: loader,
    comSpace: place,
    txtLevel: text,
    vipLv: text,
    str: text,
    redDot: ComRedDot,
  },
  (m) =>
    stack(
      { w: 110, h: 110 },
      drawing({ ...INSET, fill: COLOR.night, show: m.HideBackground('off') }),
      m.bg(INSET),
      m.imgLoader(INSET),
      m.comSpace(INSET),
      picture('CommonRes/noHead')({ ...INSET, show: m.ShowDefaultIcon('on') }),
      picture('CommonRes/head')({ ...FILL, untouchable: true }),
      picture('CommonRes/add')({ w: 56, h: 56, show: m.IsAddModel('on') }),
      stack(
        { w: 46, h: 30, right: -2, bottom: -2, show: m.ShowLevel('on') },
        picture('CommonRes/dark')(FILL),
        m.txtLevel({ style: 'number', size: 22, at: 'center', ...FILL, left: 4, right: 4 }),
      ),
      ...vipBadges(m.vipLv, m.hideVip, m.VipPos),
      stack(
        { left: 8, right: 8, bottom: 8, h: 30, show: m.ShowDes('on') },
        picture('CommonRes/footing')(FILL),
        m.str({ style: 'light', size: 22, at: 'center', ...FILL, left: 2, right: 2 }),
      ),
      m.redDot({ right: -6, top: -6, show: m.ShowRedDot('on') }),
    ),
);

/**
 * The upper picture is inset by a fifth on every side and so covers three fifths of the width:
 * 57.6 of 96, or 38.4 of 64. Both sizes keep the same proportions.
 */
const badge = (id: string, side: number) =>
  component(id, { unionIconBg: loader, unionIconTop: loader }, ({ unionIconBg, unionIconTop }) =>
    stack(
      { w: side, h: side },
      unionIconBg(FILL),
      unionIconTop({ left: side / 5, right: side / 5, top: side / 5, bottom: side / 5 }),
    ),
  );

/**
 * The two badges share their member names, so the same code can fill either.
 */
export const ComUnionIcon = badge('k9vo4x', 96);
export const ComHuiZhangIcon = badge('xy5o3l', 64);

/**
 * With ShowCount on, the head moves to x 14 and ends at 124, leaving the right side to the count,
 * whose words sit at the right end of a box from 114 to 194. The lines below have fixed tops, so
 * hiding the office leaves its gap and nothing moves up.
 */
export const EmperorPlayerIcon = component(
  'u7es8c',
  {
    IsSelected: OFF_ON,
    ShowCount: OFF_ON,
    ShowOffice: OFF_ON,
    headIR: ComPlayerHeadIcon,
    jobIR: CMTitleLabel,
    playerName: text,
    powerDes: text,
    powerValue: text,
    txtCount: text,
  },
  (m) =>
    stack(
      { w: 210, h: 250 },
      picture('CommonRes/row')(FILL),
      m.headIR({ top: 10, by: m.ShowCount.changes({ xy: { 1: [14, 10] } }) }),
      m.txtCount({ style: 'number', at: 'right', right: 16, top: 16, w: 80, show: m.ShowCount('on') }),
      m.jobIR({ left: 0, right: 0, h: 34, top: 122, show: m.ShowOffice('on') }),
      m.playerName({ style: 'heading', size: 24, at: 'center', left: 12, right: 12, top: 156 }),
      m.powerDes({ style: 'small', at: 'center', left: 12, right: 12, top: 184 }),
      m.powerValue({ style: 'number', at: 'center', left: 12, right: 12, top: 208 }),
      selection(m.IsSelected),
    ),
);
