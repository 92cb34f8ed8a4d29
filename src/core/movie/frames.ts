// Names of the sheets and frames of movies. Frames lie in the sheets of their unit, action and direction.
import { resources } from '#engine/index';
import { ConstUI } from '#types/ConstUI';
import { CMovieUnitType } from '#types/guide';
import { CArrow } from './CArrow';

export interface Movie {
  sheet: string;
  /** Names of the frames that there are, in order. */
  frames: readonly string[];
  /** Where the unit's feet are, as a share of the height: else in the middle. */
  ground?: number;
}

/** Eight sheets of a skin, by direction. */
const EIGHT: Readonly<Record<number, number>> = {
  [CArrow.BOTTOM]: 1,
  [CArrow.BOTTOM_RIGHT]: 2,
  [CArrow.RIGHT]: 3,
  [CArrow.TOP_RIGHT]: 4,
  [CArrow.TOP]: 5,
  [CArrow.TOP_LEFT]: 6,
  [CArrow.LEFT]: 7,
  [CArrow.BOTTOM_LEFT]: 8,
};

const eightOf = (direction: number): number => EIGHT[direction] ?? 0;

/** Other units have frames for five directions; mirrored, these serve the left ones. */
const fiveOf = (direction: number): number => {
  const eight = eightOf(direction);
  return eight > 5 ? 10 - eight : eight;
};

export const looksLeft = (direction: number): boolean => eightOf(direction) > 5;

const MAX_FRAMES = 99;
/** By the part before the number. */
const known = new Map<string, readonly string[]>();

function framesOf(prefix: string, digits: number): readonly string[] {
  let frames = known.get(prefix);
  if (frames) return frames;
  const names = Array.from({ length: MAX_FRAMES }, (_, i) => prefix + String(i + 1).padStart(digits, '0'));
  frames = names.filter((name) => resources.has(name));
  // An index that knows them may still come.
  if (frames.length > 0) known.set(prefix, frames);
  return frames;
}

/** `action` is the resource number of a monster, and the id of a divine beast. */
export function unitMovie(kind: string, id: number, action: string | number, direction: number): Movie {
  switch (kind) {
    case CMovieUnitType.ARMY:
      return movie(`Army_${id}_${action}`, `_${fiveOf(direction)}`, 2);
    case CMovieUnitType.SKIN:
      return movie(`Skin_${id}_${action}_${eightOf(direction)}`, '', 2);
    case CMovieUnitType.GOD_BEAST:
      return movie(`GodBeast_${action}_${direction}`, '', 2);
    case CMovieUnitType.ANIMAL:
      return movie(`Animal_${id}_${action}`, '_', 3);
    default:
      return monster(action);
  }
}

/** Effects that lie in the sheet of an army's skin: 30098 in skin 98. */
const SKIN_EFFECT = /^3[0-2]0(98|99)$/;

export function effectMovie(effect: number | string): Movie {
  const skin = SKIN_EFFECT.exec(String(effect))?.[1];
  return {
    sheet: skin ? `ArmySkin_${skin}_json` : `Effect_${effect}_json`,
    frames: framesOf(`Effect_${effect}_10`, 1),
  };
}

const movie = (sheet: string, rest: string, digits: number): Movie => ({
  sheet: `${sheet}_json`,
  frames: framesOf(sheet + rest, digits),
});

/** Camps of bandits stand still: their picture is their only frame. */
const GROUND = 0.9;

function monster(action: string | number): Movie {
  const moving = movie(`Monster_${action}`, '_', 3);
  const picture = ConstUI.getMonsterStaticImage(Number(action));
  return moving.frames.length > 0 || !resources.has(picture)
    ? moving
    : { sheet: picture, frames: [picture], ground: GROUND };
}
