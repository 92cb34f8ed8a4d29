// Numbers and geometry of the scripted battle. Lengths are pixels of its field, speeds pixels a tick; a tick lasts 30 ms.
import { ArmType } from '#protocol/index';

export interface Place {
  x: number;
  y: number;
}

const EIGHTH = Math.PI / 4;
/** Of a turn, from straight ahead to both sides; the last three look back. */
const PROBES = [0, -1, 1, -2, 2, -3, 3, 4];
const AHEAD = 5;

/** Sheets of the soldiers' pictures: those of the attacker wear blue, those of the defender red. */
const SKINS = { attacker: [30098, 31098, 32098], defender: [30099, 31099, 32099] };

export const GuideFightNewUtils = {
  /** Another soldier this close bars the way. */
  DIS_ROLE: 25,
  /** A leader and up to 16 others; more make another group. */
  GROUP_COUN_MAX: 17,
  GROUP_LINE_MAX: 4,

  BASE_ATK_SPEED: 4,
  BASE_DEF_SPEED: 5,
  BASE_SKILL_INFANTRY_SPEED: 10,
  BASE_SKILL_CAVALRY_SPEED: 15,
  /** From here a group may charge. */
  BASE_SKILL_INFANTRY_DISTANCE: 320,
  BASE_SKILL_CAVALRY_DISTANCE: 500,

  ATK_INFANTRY_DISTANCE: 55,
  ATK_CAVALRY_DISTANCE: 60,
  ATK_LONG_DISTANCE: 200,

  /** Ticks that a group runs on after its charge has struck. */
  CAVALRY_FASE_RUN_FRAME: 18,
  INFANTRY_RETURN_FRAME: 3,

  /** The point so far from the first in the direction of the second, also beyond it. */
  getLinePoint(x0: number, y0: number, x1: number, y1: number, d: number): Place {
    const angle = Math.atan2(y1 - y0, x1 - x0);
    return { x: x0 + Math.cos(angle) * d, y: y0 + Math.sin(angle) * d };
  },

  /** Places around the first point, those towards the second first. */
  getPathPoint(x0: number, y0: number, x1: number, y1: number, d: number, wide = false): Place[] {
    const angle = Math.atan2(y1 - y0, x1 - x0);
    return PROBES.slice(0, wide ? PROBES.length : AHEAD).map((turn) => ({
      x: x0 + Math.cos(angle + turn * EIGHTH) * d,
      y: y0 + Math.sin(angle + turn * EIGHTH) * d,
    }));
  },

  /** Where the soldiers of a group stand around its place: in lines across the way ahead, each behind the other. */
  getPosBase(dx: number, dy: number, count: number, isAttacker: boolean, lineMax = 6): Place[] {
    const back = isAttacker ? -1 : 1;
    const isOdd = count <= lineMax && count % 2 === 1;
    return Array.from({ length: count }, (_, i) => {
      const [line, slot] = count <= lineMax ? [0, i] : [Math.floor(i / lineMax), i % lineMax];
      const side = slot % 2 === 0 ? -1 : 1;
      const steps = isOdd ? -side * Math.ceil(slot / 2) : side * (Math.floor(slot / 2) + 0.5);
      return { x: steps * dx + line * dx * back, y: steps * dy - line * dy * back };
    });
  },

  getArmySkin(type: ArmType, isAttacker: boolean): number {
    const skins = isAttacker ? SKINS.attacker : SKINS.defender;
    return skins[type === ArmType.Infantry || type === ArmType.Cavalry ? type : ArmType.Long] ?? 0;
  },
} as const;

export const distance = (a: Place, b: Place): number => Math.hypot(a.x - b.x, a.y - b.y);
