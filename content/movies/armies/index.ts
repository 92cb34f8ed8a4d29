// The units of the maps, by the number in their file names.
import { archers } from './archers';
import { battle } from './battle';
import { boat } from './boat';
import { cavalry } from './cavalry';
import { company, jadeCompany } from './company';
import { infantry } from './infantry';
import { captain, striking } from './journey';
import type { Unit } from './Unit';

/** Drawn in five directions; the game mirrors them for the other three. */
export const armies: Record<number, Unit> = {
  101: striking(infantry),
  201: striking(cavalry),
  301: striking(archers),
  30005: captain,
  ...battle,
};

/** Looks of marches, and the boat below them at sea, with a sheet for each of eight directions. */
export const skins: Record<number, Unit> = { 40000: company, 40001: jadeCompany, 99999: boat };
