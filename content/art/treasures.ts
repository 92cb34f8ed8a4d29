// Treasures that friends dig for: the place on the map, the dig, and the chests that wait.
import { icon } from './icon';
import { on, shine } from './offers';
import type { Picture, Pictures } from './Picture';
import { definitions, gradient, type Material } from './paint';

const SIZE = { w: 690, h: 330 } as const;

export const treasureScenes: Record<string, () => Picture> = {
  SN_blackBg_png: () => night(),
  // A map that was used, provisions for who explores, and those who dig.
  teamTreasureBg_png: () =>
    on(
      [['treasure-map', 'parchment', 60, 20, 210]],
      { w: 622, h: 250, quality: 4, heroes: [1014], shade: 0.3 },
      shine(165, 125, 160),
    ),
  teamTreasureBg_2_png: () => on([['spyglass', 'bronze', 250, 30, 150]], { ...SIZE, quality: 2, shade: 0.3 }),
  teamTreasureBg_3_png: () => on([], { ...SIZE, w: 750, quality: 3, shade: 0.3 }, shine(130, 130, 170)),
};

/** Behind windows that show a place by night. */
const night = (): Picture => {
  const sky = gradient(['#0b1422', '#16202e', '#0e1722']);
  return { w: 375, h: 812, svg: `${definitions(sky)}<rect width="100%" height="100%" fill="${sky[1]}"/>` };
};

const BOX = { w: 190, h: 150 } as const;
const chest = (sign: string, material: Material): Picture => ({
  ...BOX,
  svg: shine(95, 80, 74) + icon(sign, material, { x: 30, y: 10, size: 130 }),
});

/** For who begins, explores and digs. */
export const treasureSigns: Pictures = {
  teamTreasureBox_0_png: chest('locked-chest', 'bronze'),
  teamTreasureBox_1_png: chest('locked-chest', 'white'),
  teamTreasureBox_2_png: chest('open-treasure-chest', 'gold'),
};
