// The skeletal animations by name, each with its pictures.
import type { SkeletonFile } from '../../../src/engine/skeleton/format';
import type { Pictures } from '../../art/Picture';
import { battle } from './battle';
import { forge } from './forge';
import { gifts } from './gifts';
import { guide } from './guide';
import { heroes } from './heroes';
import { hud } from './hud';
import { milestones } from './milestones';
import { oracle } from './oracle';
import { puzzles } from './puzzles';
import { results } from './results';
import { rewards } from './rewards';
import { shouzhi } from './shouzhi';
import { states } from './states';
import { things } from './things';
import { units } from './units';
import { war } from './war';
import { wheel } from './wheel';
import { yun } from './yun';

export interface Skeleton extends SkeletonFile {
  pictures: Pictures;
  /** Pixels per pixel of the game, where big soft pictures need few. */
  density?: number;
}

/** A name that two files give would be one animation less, and nobody would notice. */
function join(...groups: Record<string, () => Promise<Skeleton>>[]): Record<string, () => Promise<Skeleton>> {
  const names = groups.flatMap(Object.keys);
  const doubles = names.filter((name, i) => names.indexOf(name) !== i);
  if (doubles.length > 0)
    throw new Error(`Two skeletal animations have the same name: ${doubles.join(', ')}`);
  return Object.assign({}, ...groups);
}

export const skeletons = join(
  { yun, shouzhi },
  battle,
  results,
  units,
  things,
  states,
  rewards,
  gifts,
  forge,
  heroes,
  war,
  hud,
  guide,
  milestones,
  puzzles,
  wheel,
  oracle,
);
