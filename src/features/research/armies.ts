// What research knows of the three kinds of armies.
import { type ArmType, BuildType } from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';

interface Army {
  type: ArmType;
  camp: BuildType;
  /** Texts: its weapons and what they are for, its parts. */
  weapons: TextKey;
  about: TextKey;
  parts: TextKey;
}

export const ARMIES: readonly Army[] = [
  { type: 0, camp: BuildType.InfantryCamp, weapons: 54652, about: 54655, parts: 54665 },
  { type: 1, camp: BuildType.CavalryCamp, weapons: 54653, about: 54656, parts: 54666 },
  { type: 2, camp: BuildType.ArcherCamp, weapons: 54654, about: 54657, parts: 54667 },
];
