// Walls: each battle that a ruler loses at home tears down a piece of them, and time mends them. Whose last piece falls has
// to leave the place, and stands far away behind whole ones.
import type { Point, Time } from '#protocol/common';
import { MailFlag } from '#protocol/records/mail';
import type { WorldMapData } from '#protocol/records/world';
import settings from '../../../content/settings/limits/city.json' with { type: 'json' };
import { literally, write } from '../features/mail';
import { kept, now } from '../players';
import { changeCity } from './changeCity';
import { banish } from './relocation';
import type { World } from './World';

const { MaxDefense: WHOLE, RecoveryTime } = settings.Defense;

/** By the city's id: when its walls will be whole again. */
const repairsOf = (world: World): Record<string, Time> => kept(world, 'walls', () => ({}));

const piecesLeft = (whole: Time): number => WHOLE - Math.ceil(Math.max(0, whole - now()) / RecoveryTime);

/** `enemy`: who has won at the city there. */
export function breach(world: World, place: Point, enemy: string): void {
  const city = world.at(place);
  if (!city) return;
  const repairs = repairsOf(world);
  const whole = Math.max(now(), repairs[city.Id] ?? 0) + RecoveryTime;
  if (piecesLeft(whole) <= 0 && driveOff(world, city, enemy)) return;
  // Whose armies are out has to stay: they would come home to an empty place.
  const repaired = Math.min(whole, now() + (WHOLE - 1) * RecoveryTime);
  repairs[city.Id] = repaired;
  changeCity(world, city, { Def: piecesLeft(repaired) });
}

function driveOff(world: World, city: WorldMapData, enemy: string): boolean {
  const place = banish(world, city);
  const moved = place && world.at(place);
  if (!moved) return false;
  delete repairsOf(world)[city.Id];
  changeCity(world, moved, { Def: WHOLE });
  const owner = world.ownerOf(city);
  if (!owner) return true;
  const push = world.push(owner);
  push('S2C_HitFly', { Pos: place, UName: enemy });
  const text = `world.drivenOff.text|${literally(enemy)}|#${place.X}|#${place.Y}`;
  write(owner, 'world.drivenOff', text, MailFlag.Battle, push);
  return true;
}

/** Who sees the city sees how far they are. Those of rulers who are at sea wait for them. */
export function mendWalls(world: World): void {
  const repairs = repairsOf(world);
  for (const [id, whole] of Object.entries(repairs)) {
    const city = world.cityById(id);
    const Def = piecesLeft(whole);
    if (!city || city.Def === Def) continue;
    changeCity(world, city, { Def });
    if (Def === WHOLE) delete repairs[id];
  }
}
