// Frame movies: all frames of one lie in one sheet.
import type { Picture } from '../art/Picture';
import type { Part } from '../build/part';
import { type Frames, sheet } from '../pack/sheet';
import { render, type View } from './figures/render';
import type { Solid } from './figures/solids';

export const movie = (name: string, frames: Frames): Part => sheet(`${name}_json`, `movies/${name}`, frames);

/** Drawn for whoever asks. */
export type LatePicture = () => Promise<Picture>;

/** Without the empty room around it, as lists show it. */
export const cutOut =
  (frame: LatePicture): LatePicture =>
  async () => {
    const { w, h, svg, painted } = await frame();
    return { w, h, svg, painted };
  };

/** A figure's pose at each moment of an action. */
export const posed = (
  { frames, pose }: { frames: number; pose(time: number): Solid[] },
  view: View,
): LatePicture[] => Array.from({ length: frames }, (_, i) => () => render(pose(i / frames), view));

export const named = (prefix: string, frames: readonly (Picture | LatePicture)[], digits = 2): Frames =>
  Object.fromEntries(frames.map((frame, i) => [prefix + String(i + 1).padStart(digits, '0'), frame]));
