// Line-ups of rulers whom nobody plays, from the weakest to the strongest.
import type { BattleInfoEx } from '#protocol/records/battle';
import type { WorldMapData } from '#protocol/records/world';
import { troopRow } from '../../../content/city/troops';
import { SOLDIERS } from '../../../content/progress/expedition';
import { troops } from '../city/rows';
import { leadersGains } from '../heroes/gains';
import { captain, squad } from './fights';

/** Troops of the weakest and of the strongest; captains lead every army but the smallest. */
const TROOPS = { from: 45, to: 640 };
const WITH_CAPTAINS = 0.12;
const CAPTAINS = [1001, 1004, 1007, 1010, 1013, 1016, 1019, 1022];
const KINDS = 3;

/** `strength`: from 0 to 1. */
export function rulersArmy({ UId = 0, Name, Head, Lv = 1 }: WorldMapData, strength: number): BattleInfoEx {
  const level = SOLDIERS[Math.min(SOLDIERS.length - 1, Math.floor(strength * SOLDIERS.length))] ?? 1;
  const each = Math.round((TROOPS.from + (TROOPS.to - TROOPS.from) * strength) / KINDS);
  // Each has a kind that he trusts in.
  const plan = [0, 1, 2].map((kind) =>
    squad(troopRow(kind, level), kind === UId % KINDS ? each * 1.2 : each),
  );
  const captains = [0, 1].flatMap((i) => CAPTAINS[(UId + 3 * i) % CAPTAINS.length] ?? []);
  const [heroLevel, stars] = [Math.max(1, Math.round(strength * 110)), Math.floor(strength * 20)];
  const heroes = strength > WITH_CAPTAINS ? captains.map((id) => captain(id, heroLevel, stars)) : [];
  return {
    Info: {
      Name,
      Head,
      Lv,
      GodId: 0,
      Hero: heroes,
      Plan: plan.map((army) => ({ ...army, Num: Math.round(army.Num) })),
    },
    Attr: leadersGains(heroes),
  };
}

export const powerOf = ({ Info: { Plan = [] } }: BattleInfoEx): number =>
  Math.round(Plan.reduce((sum, { CId, Num }) => sum + Num * (troops(CId)?.Power ?? 0), 0));
