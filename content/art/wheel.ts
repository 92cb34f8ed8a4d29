// The wheel of fortune: the scene above it, its ground, and what lies on it.
import { stage } from './heroes/grounds';
import { icon, iconPicture } from './icon';
import type { Picture, Pictures } from './Picture';
import { definitions, glow, lacquer, night, plate } from './paint';

/**
 * Half of this is the 284 in `ground`: whoever changes the one must change the other, or the sun
 * leaves the middle.
 */
const GROUND = 568;

/** Night silk with a sun in the middle. */
function ground(): Picture {
  // Ends at no opacity, so that the circle shows no rim against the silk.
  const sun = glow([
    [0, '#ffcf70', 0.75],
    [0.5, '#c8542a', 0.35],
    [1, '#c8542a', 0],
  ]);
  return {
    w: GROUND,
    h: GROUND,
    svg: `${night(plate(GROUND, GROUND, 14))}${definitions(sun)}<circle cx="284" cy="284" r="250" fill="${sun[1]}"/>`,
  };
}

/**
 * Functions, drawn when they are called; the signs below are put together as soon as this module
 * is loaded.
 */
export const wheelScenes: Record<string, () => Picture> = {
  bigWheelBg_1_png: () =>
    stage({
      w: 672,
      h: 230,
      quality: 4,
      heroes: [1021, 1010],
      shade: 0.7,
      things: icon('gold-stack', 'gold', { x: 330, y: 130, size: 90 }),
    }),
  bigWheelBg_2_png: ground,
};

export const wheelSigns: Pictures = {
  bigWheelTitle_1_png: { w: 480, h: 76, svg: lacquer(plate(480, 76, 10), 'vermilion') },
  bigWheelTitle_2_png: iconPicture('cartwheel', 'gold', 110),
  bigWheelName_3_png: { w: 120, h: 120, svg: lacquer(plate(120, 120, 10), 'blue') },
  bigWheelBox_png: iconPicture('locked-chest', 'gold', 78),
};
