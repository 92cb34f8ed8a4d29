// Posters of the week's activities: who invites to them, and what waits. Texts stand at their left side.
import { stage } from './heroes/grounds';
import { iconPicture } from './icon';
import { on, shine, treasure } from './offers';
import type { Picture, Pictures } from './Picture';

/** They fill the frame's width, and aren't cut. */
const POSTER = { w: 694, h: 216 } as const;
/**
 * Side in pixels of the square activity signs. The jigsaw's three boxes don't follow it; they are
 * drawn at 96.
 */
const SIGN = 150;

/**
 * Each entry is a function, so a scene is drawn when it is called, while activitySigns below holds
 * pictures made as the module loads.
 */
export const activityScenes: Record<string, () => Picture> = {
  // A row gives icon, material, left, top and size. The lights after the options are set by hand
  // at about the middle of an icon: the present's is 318 + 104 / 2 = 370 across. Move a row and
  // its light must be moved too.
  activityLogins_png: () =>
    on(
      [
        ['asian-lantern', 'red', 300, 10, 86],
        ['present', 'vermilion', 318, 90, 104],
      ],
      { ...POSTER, quality: 4, heroes: [1003, 1009], shade: 0.7 },
      shine(370, 136, 120),
    ),
  // The middles can be checked here: the red lantern at 110, 16 with size 92 has its light at 156,
  // 62, and the orange one at 220, 8 with size 64 has it at 252, 40.
  activitySevenDays_png: () =>
    on(
      [
        ['asian-lantern', 'red', 110, 16, 92],
        ['asian-lantern', 'orange', 220, 8, 64],
        ['asian-lantern', 'orange', 40, 8, 58],
      ],
      { ...POSTER, h: 280, quality: 3, shade: 0.4 },
      shine(156, 62, 130),
      shine(252, 40, 80),
      shine(68, 36, 80),
    ),
  // Smaller than a POSTER, so it states both sides itself instead of spreading them.
  activityMarket_png: () =>
    on(
      [
        ['shop', 'vermilion', 40, 40, 130],
        ['asian-lantern', 'red', 190, 10, 70],
      ],
      { w: 602, h: 190, quality: 3, heroes: [1006], shade: 0.5 },
      shine(105, 110, 130),
    ),
  activityGrowth_png: () => stage({ ...POSTER, quality: 1, heroes: [1005, 1002], shade: 0.75 }),
  activityPalace_png: () => stage({ ...POSTER, quality: 4, heroes: [1020, 1018], shade: 0.75 }),
  // The h must stay behind the spread of POSTER, since the later key wins: here 236 replaces 216.
  activityQueen_png: () => stage({ ...POSTER, h: 236, quality: 3, heroes: [1021, 1013], shade: 0.75 }),
  activityLord_png: () => stage({ ...POSTER, h: 200, quality: 4, heroes: [1022, 1014], shade: 0.8 }),
  activityStrongest_png: () => stage({ ...POSTER, quality: 2, heroes: [1019, 1012], shade: 0.75 }),
  activityTopKing_png: () => stage({ ...POSTER, quality: 3, heroes: [1024, 1017], shade: 0.75 }),
  activityFortresses_png: () => stage({ ...POSTER, quality: 0, heroes: [1010, 1004], shade: 0.75 }),
  activitySuperMan_png: () => stage({ ...POSTER, quality: 1, heroes: [1015, 1009], shade: 0.75 }),
  activityJigsaw_picture_png: () =>
    on(
      treasure(60, 380, 150),
      { w: 560, h: 560, quality: 4, heroes: [1024, 1015], high: 440, shade: 0 },
      shine(130, 460, 170),
    ),
};

/** Small pictures, named by tables and pages. */
export const activitySigns: Pictures = {
  activityMarket_sign_png: iconPicture('shop', 'gold', SIGN),
  activityGrowth_sign_png: iconPicture('sprout', 'jade', SIGN),
  activityPalace_sign_png: iconPicture('pagoda', 'gold', SIGN),
  activityQueen_sign_png: iconPicture('queen-crown', 'gold', SIGN),
  activityStrongest_sign_png: iconPicture('biceps', 'gold', SIGN),
  activityTopKing_sign_png: iconPicture('crown', 'gold', SIGN),
  activityFortresses_sign_png: iconPicture('castle', 'stone', SIGN),
  activitySuperMan_sign_png: iconPicture('laurels-trophy', 'jade', SIGN),
  // Of the jigsaw's last box: locked, ready and claimed.
  pinTu_box_0_png: iconPicture('locked-chest', 'bronze', 96),
  pinTu_box_1_png: iconPicture('open-treasure-chest', 'gold', 96),
  pinTu_box_2_png: iconPicture('open-chest', 'stone', 96),
};
