// Who stands above whom in the arena: rulers of the world whom nobody plays, and players who have beaten some of them.
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import { kept } from '../../players';
import type { World } from '../../world/World';

const RIVALS = 50;

/** From the weakest to the strongest, evenly chosen among all of the world. */
function rivalsOf(world: World): WorldMapData[] {
  const rulers = world.land
    .all()
    .filter(({ Type, UId, CId }) => Type === MapObjType.Player && UId && CId === 0)
    .sort((a, b) => (b.Power ?? 0) - (a.Power ?? 0) || (a.UId ?? 0) - (b.UId ?? 0));
  const step = rulers.length / RIVALS;
  return Array.from(
    { length: Math.min(RIVALS, rulers.length) },
    (_, i) => rulers[Math.floor(i * step)],
  ).flatMap((ruler) => ruler ?? []);
}

interface Ladder {
  /** User ids, the first place first. */
  places: number[];
  /** As they were when the arena opened: their armies follow from it. */
  rivals: WorldMapData[];
}

export function ladderOf(world: World): Ladder {
  return kept(world, 'arena', () => {
    const rivals = rivalsOf(world);
    return { rivals, places: rivals.map(({ UId = 0 }) => UId) };
  });
}

/** 0: he has beaten nobody yet. */
export const rankOf = ({ places }: Ladder, user: number): number => places.indexOf(user) + 1;

/** Who beats somebody above him takes his place; newcomers push the others down. */
export function climb(ladder: Ladder, winner: number, loser: number): void {
  const { places } = ladder;
  const [from, to] = [places.indexOf(winner), places.indexOf(loser)];
  if (to < 0 || (from >= 0 && from < to)) return;
  if (from >= 0) [places[from], places[to]] = [loser, winner];
  else places.splice(to, 0, winner);
}

const OFFERED = 5;

/** The next one up, and others from the upper half of the way; the first must look down. `luck`: from 0 to 1. */
export function opponentsFor(ladder: Ladder, user: number, luck = Math.random): number[] {
  const others = ladder.places.filter((id) => id !== user);
  const above = (rankOf(ladder, user) || others.length + 1) - 1;
  const nearest = Math.max(0, Math.min(above, others.length) - 1);
  const from = Math.max(0, Math.min(Math.floor(above / 2), nearest - OFFERED + 1));
  const choice = others.slice(from, Math.max(nearest, from + OFFERED)).filter((id) => id !== others[nearest]);
  const picked = choice
    .map((id) => ({ id, at: luck() }))
    .sort((a, b) => a.at - b.at)
    .slice(0, OFFERED - 1)
    .map(({ id }) => id);
  return [...picked, ...others.slice(nearest, nearest + 1)];
}
