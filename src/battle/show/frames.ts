// Pictures of movements, looked up once for each sheet. While a sheet is on its way there are none.
import { LoadAsync } from '#core/resources/LoadAsync';
import { resources, type Texture } from '#engine/index';

export type Frames = readonly Texture[];

export const NO_FRAMES: Frames = [];

export class FrameSheets {
  /** By sheet and row. */
  private readonly known = new Map<string, Frames>();
  private readonly asked = new Set<string>();

  /** `Army_101_run` has its frames in rows: 101, 102 … and 201, 202 …; they are numbered by rows of a hundred. */
  get(sheet: string, row: number): Frames {
    const key = sheet + row;
    const known = this.known.get(key);
    if (known) return known;
    this.hold(`${sheet}_json`);
    const frames: Texture[] = [];
    for (let number = row * 100 + 1; ; number++) {
      const frame = resources.get<Texture>(`${sheet}_${number}`);
      if (!frame) break;
      frames.push(frame);
    }
    if (frames.length === 0) return NO_FRAMES;
    this.known.set(key, frames);
    return frames;
  }

  /** Loads a resource and keeps it until the battle is left. */
  hold(resource: string): void {
    if (this.asked.has(resource)) return;
    this.asked.add(resource);
    LoadAsync.it().load(resource, () => {}, this, true);
  }

  clear(): void {
    for (const resource of this.asked) LoadAsync.it().delResReference(resource);
    this.asked.clear();
    this.known.clear();
  }
}
