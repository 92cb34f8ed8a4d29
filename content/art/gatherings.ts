// Pictures of what players do with friends, and of the games of the event window.
import { stage } from './heroes/grounds';
import { iconPicture } from './icon';
import { on, shine, treasure } from './offers';
import type { Picture, Pictures } from './Picture';
import { disc, lacquer, night, plate } from './paint';

/**
 * Composes posters and window backgrounds from the terrace that stage draws, and small signs from
 * single icons. Scenes are functions, drawn when somebody calls them, whereas the signs at the end
 * are drawn on loading. The keys are resource names, so renaming one breaks whoever asks for it.
 * Most posters share one size and differ in quality, which picks the light, and in heroes, whose
 * first number stands rightmost and in front.
 */
const POSTER = { w: 694, h: 216 } as const;
const SIGN = 150;
const BOX = 200;

export const gatheringScenes: Record<string, () => Picture> = {
  // Teams
  activityTeam_png: () => stage({ ...POSTER, quality: 2, heroes: [1009, 1003, 1012], shade: 0.7 }),
  // Names no heroes, so stage leaves the terrace empty. At 840 high it is tall enough to show the
  // terrace from its very top.
  teamTaskMeeting_png: () => stage({ w: 674, h: 840, quality: 2, shade: 0.35 }),

  // Cards and colours
  activityCards_png: () => stage({ ...POSTER, quality: 3, heroes: [1013, 1021], shade: 0.75 }),
  // The shine sits at 301, 95, the exact middle of 602 by 190.
  herpKeep_bgView_png: () => on([], { w: 602, h: 190, quality: 4, shade: 0 }, shine(301, 95, 150)),
  // The height has to follow the spread, or POSTER's 216 would replace it.
  activityRedBlue_png: () => stage({ ...POSTER, h: 244, quality: 4, heroes: [1024, 1010], shade: 0.75 }),
  redBlue_payBg_png: () =>
    on([], { w: 602, h: 300, quality: 4, heroes: [1019], shade: 0.5 }, shine(160, 170, 150)),

  // Friends
  friendInvitationBg_png: () => stage({ ...POSTER, h: 210, quality: 1, heroes: [1003, 1015], shade: 0.7 }),
  // Here high is given: by stage's default of 1.15 heights, a picture 1060 high would have a hero
  // of 1219 pixels.
  wxGameIcon_1_png: () =>
    on(
      treasure(250, 560, 200),
      { w: 694, h: 1060, quality: 3, heroes: [1021], high: 560, shade: 0.2 },
      shine(350, 660, 230),
    ),
  // The shine is centred on the icon: 350 + 130 / 2 is 415 and 40 + 130 / 2 is 105. Whoever moves
  // or resizes the icon has to move the shine along; the same holds for the scenes below that pair
  // an icon with a shine.
  wxGameBg_4_png: () =>
    on(
      [['film-projector', 'gold', 350, 40, 130]],
      { ...POSTER, quality: 2, shade: 0.4 },
      shine(415, 105, 120),
    ),
  // Quality 0 is a real choice, the grey-blue light of those without quality, and not a missing
  // value.
  wxGameBg_3_png: () => stage({ ...POSTER, quality: 0, heroes: [1010, 1004], shade: 0.7 }),
  wxGameBg_2_png: () =>
    on([['smartphone', 'blue', 480, 40, 140]], { ...POSTER, quality: 1, shade: 0.4 }, shine(550, 110, 120)),
  wxGameBg_1_png: () =>
    on(
      [['three-friends', 'gold', 470, 34, 150]],
      { ...POSTER, quality: 3, shade: 0.4 },
      shine(545, 110, 120),
    ),
  subscribeBg_1_png: () => stage({ ...POSTER, h: 300, quality: 3, heroes: [1013, 1009], shade: 0.7 }),
  // This family is 674 wide with its icon in the middle: 257 + 160 / 2 is 337, half the width.
  // Wider icons start further left for the same reason, 247 for 180 and 252 for 170.
  wxQunBg_0_png: () =>
    on([['talk', 'gold', 257, 70, 160]], { w: 674, h: 360, quality: 2, shade: 0 }, shine(337, 150, 160)),
  wxQunBg_0_3_png: () =>
    on([['talk', 'jade', 257, 70, 160]], { w: 674, h: 360, quality: 3, shade: 0 }, shine(337, 150, 160)),
  wxQunBg_1_png: () =>
    on(
      [['three-friends', 'jade', 247, 60, 180]],
      { w: 674, h: 360, quality: 1, shade: 0 },
      shine(337, 150, 160),
    ),
  wxQunBg_2_3_png: () =>
    on(
      [['open-treasure-chest', 'jade', 252, 70, 170]],
      { w: 674, h: 360, quality: 2, shade: 0 },
      shine(337, 150, 160),
    ),
  wxQunBg_2_png: () =>
    on(
      [['open-treasure-chest', 'gold', 252, 70, 170]],
      { w: 674, h: 360, quality: 4, shade: 0 },
      shine(337, 150, 160),
    ),
};

/**
 * Carries no text; the size is free, and the corners keep their 10 whatever it is.
 */
const ribbon = (w: number, h: number): Picture => ({ w, h, svg: lacquer(plate(w, h, 10), 'vermilion') });

/**
 * Each iconPicture keeps 3 pixels free on every side for the outline, so a sign of 150 holds an
 * icon of 144.
 */
export const gatheringSigns: Pictures = {
  activityTeam_sign_png: iconPicture('three-friends', 'gold', SIGN),
  teamTaskTitle_2_png: iconPicture('shaking-hands', 'gold', 120),
  teamTaskJinDuBg_png: { w: 300, h: 44, svg: night(plate(300, 44, 8)) },
  teamTaskBoxBg_png: { w: BOX, h: BOX, svg: night(disc(BOX)) },
  // The fuller the box, the finer.
  teamTaskBox_0_png: iconPicture('locked-chest', 'bronze', 160),
  teamTaskBox_1_png: iconPicture('locked-chest', 'silver', 160),
  teamTaskBox_2_png: iconPicture('locked-chest', 'gold', 160),
  teamTaskBox_3_png: iconPicture('open-treasure-chest', 'gold', 160),

  activityCards_sign_png: iconPicture('card-random', 'gold', SIGN),
  activityRedBlue_sign_png: iconPicture('yin-yang', 'gold', SIGN),
  redBlue_payBox_png: iconPicture('open-treasure-chest', 'gold', 170),
  redBlue_payTitle_png: ribbon(420, 72),

  friendInvitationBtn_1_png: iconPicture('envelope', 'gold', 96),
  friendInvitationBtn_2_png: iconPicture('shaking-hands', 'gold', 96),
  wxGameIcon_2_png: iconPicture('rally-the-troops', 'gold', SIGN),
  wxGameIcon_3_png: iconPicture('smartphone', 'jade', 96),
  wxGameIcon_4_png: iconPicture('film-strip', 'gold', SIGN),
  // Troops that are taken, that were missed, and that come later.
  wxGameIcon_5_png: iconPicture('check-mark', 'jade', 96),
  wxGameIcon_6_png: iconPicture('cancel', 'stone', 96),
  wxGameIcon_7_png: iconPicture('hourglass', 'gold', 96),
  subscribeTitle_1_png: iconPicture('ringing-bell', 'gold', SIGN),
  subscribeTitle_2_png: iconPicture('shining-heart', 'gold', SIGN),
};
