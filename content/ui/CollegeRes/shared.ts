// Parts that several windows of CollegeRes use.
import { ComRedDot } from '../CommonRes';
import { button, loader, pages, picture, place, spare, stack, text } from '../form';

/**
 * Size of a cell, which the tree in CollegeWnd also uses to work out its columns, rows and links.
 * A change here moves them all, and the width of 674 in SubCollegeList has to follow by hand.
 */
export const CELL = { w: 158, h: 176 } as const;
/**
 * The middle of the icon lies 54 below the top of the cell. The other pieces are set around it by
 * plain numbers: the glow of 176 starts at -34, iconLoader of 84 at 12, and comSpace stands at 54.
 * SubCollegeList subtracts the same 54, so a new height means changing all of these. The dark
 * strip for the name starts at 110, just below the icon's end at 108.
 */
const ICON = { w: 108, h: 108, top: 0 } as const;

/** A research with its level; one that can go on stands out. */
export const CollegeCell = button(
  'yi4e26',
  {
    IsCityLev: pages(2),
    IsLocked: pages('no', 'yes'),
    ShowRedDot: pages('no', 'yes'),
    IsBuildLocked: pages('no', 'yes'),
    sprBg: spare(loader),
    sprLine: spare(loader),
    iconLoader: loader,
    comSpace: place,
    txtName: text,
    txtLevel: text,
  },
  (m) =>
    stack(
      CELL,
      picture('CommonRes/glow')({ w: 176, h: 176, top: -34, untouchable: true, show: m.ShowRedDot('yes') }),
      picture('CommonRes/quality0')({
        ...ICON,
        by: [
          m.IsLocked.changes({ icon: { 0: 'CommonRes/quality3', 1: 'CommonRes/quality0' } }),
          m.ShowRedDot.changes({ icon: { 1: 'CommonRes/quality5' } }),
        ],
      }),
      m.iconLoader({ w: 84, h: 84, top: 12, by: m.IsLocked.changes({ alpha: { 1: 0.55 } }) }),
      m.txtLevel({ style: 'number', size: 22, left: 36, w: 90, top: 7 }),
      picture('CommonRes/lock')({ w: 40, h: 40, top: 60, right: 22, show: m.IsBuildLocked('yes') }),
      picture('CommonRes/dark')({ left: 0, right: 0, top: 110, h: 62 }),
      m.txtName({
        style: 'light',
        size: 22,
        lines: 2,
        lineSpacing: 1,
        at: 'center',
        middle: true,
        left: 6,
        right: 6,
        top: 111,
        h: 58,
      }),
      ComRedDot({ right: 16, top: -6, show: m.ShowRedDot('yes') }),
      m.comSpace({ w: 2, h: 2, top: 54, untouchable: true }),
    ),
);
