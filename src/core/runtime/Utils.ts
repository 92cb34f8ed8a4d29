// Tints pictures and writes times that are given in milliseconds.
import { type DisplayObject, tintMatrix } from '#engine/index';
import { formatServerTime } from '../time/serverZone';

export const Utils = {
  /** Multiplies the picture's colours by 0xRRGGBB. */
  setImageColor(object: DisplayObject | null, color: number): void {
    const channel = (shift: number): number => ((color >> shift) & 0xff) / 0xff;
    if (object) object.filters = [tintMatrix(channel(16), channel(8), channel(0))];
  },

  formatDataString: (ms: number, pattern?: string): string => formatServerTime(ms, pattern),

  formatSec: (seconds: number, pattern = 'HH:MM:SS'): string => formatServerTime(seconds * 1000, pattern),
};
