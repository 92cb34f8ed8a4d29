// An offer that is paid first and claimed then.
import { ButtonBig, ComAwardIcon } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  group,
  list,
  loader,
  pages,
  picture,
  place,
  row,
  SCENE,
  spare,
  stack,
  text,
} from '../form';

/**
 * Four switches show parts independently of each other, and two are reversed: hideDes and
 * hideTimer show their part on "no", showDis and showGift on "yes". The title row stops 250 before
 * the right edge to leave the corner to the ribbon, which reaches 14 + 210 + 10 = 234 inwards. The
 * awards end at 108 + 104 = 212, above the button, whose top is at 312 - 14 - 74 = 224; this
 * matters because the two overlap sideways, from 380 to 462. loadArmature is a mere point of 2 by
 * 2 at 36, the middle of loadIcon, which spans 4 to 68.
 */
export const FortuneBagCell = component(
  'ov6o8',
  {
    bannerType: pages(2),
    hitLabel3: spare(text),
    showDis: pages('no', 'yes'),
    showGift: pages('no', 'yes'),
    hideTimer: pages('no', 'yes'),
    hideDes: pages('no', 'yes'),
    bgImage: loader,
    txtName: text,
    hitLabel1: text,
    loadArmature: place,
    loadIcon: loader,
    gangGiftDes: loader,
    loadArmatureGroup: group,
    rewardList: list(ComAwardIcon),
    getBtn: ButtonBig,
    disLabel: text,
    disGroup: group,
    labelIcon: loader,
    timerIcon: loader,
    timerLabel: text,
    timerGroup: group,
  },
  (m) =>
    stack(
      { w: 660, h: 312 },
      picture('CommonRes/rowDark')(FILL),
      m.bgImage({ ...FILL, left: 5, right: 5, top: 5, bottom: 5, ...SCENE }),
      row(
        { left: 22, top: 8, right: 250, h: 98, gap: GAP.near },
        m.labelIcon({ w: 72, h: 72 }),
        column(
          { grow: true, justify: 'center', gap: 0 },
          m.txtName({ style: 'title', size: 30 }),
          m.hitLabel1({ style: 'light', size: 22, lines: 2, show: m.hideDes('no') }),
        ),
      ),
      m.disGroup(
        stack(
          { right: 14, top: 14, w: 210, h: 42, show: m.showDis('yes') },
          picture('CommonRes/ribbon')({ ...FILL, left: -10, right: -10 }),
          m.disLabel({ style: 'number', size: 22, at: 'center', ...FILL, left: 20, right: 20 }),
        ),
      ),
      m.timerGroup(
        row(
          { right: 22, top: 66, w: 200, h: 34, gap: GAP.tight, justify: 'end', show: m.hideTimer('no') },
          m.timerIcon({ w: 26, h: 26, url: 'ui://CommonRes/time' }),
          m.timerLabel({ style: 'number', size: 22, at: 'right', w: 130 }),
        ),
      ),
      m.rewardList({ layout: 'row', left: 22, top: 108, w: 440, h: 104, gap: GAP.tight, selection: 'none' }),
      m.loadArmatureGroup(
        stack(
          { left: 22, bottom: 12, w: 240, h: 72, show: m.showGift('yes') },
          m.loadArmature({ w: 2, h: 2, left: 36, top: 36 }),
          m.loadIcon({ w: 64, h: 64, left: 4 }),
          m.gangGiftDes({ w: 44, h: 44, left: 80 }),
        ),
      ),
      m.getBtn({ right: 20, bottom: 14, w: 260, h: 74 }),
    ),
);
