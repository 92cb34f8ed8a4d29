// A loaded skeleton, shared by everybody who shows it.
import { Texture as PixiTexture } from 'pixi.js';
import type { Key, SkeletonAction, SkeletonFile, SkeletonPart, SkeletonTrack } from './format';

const PROPERTIES = ['x', 'y', 'rotation', 'scale', 'scaleX', 'scaleY', 'alpha'] as const;
export type Property = (typeof PROPERTIES)[number];

/** One property of one part during an action. */
interface Move {
  part: number;
  property: Property;
  keys: readonly Key[];
}

/** The pictures that a part shows during an action. */
interface Show {
  part: number;
  keys: readonly (readonly [ms: number, picture: PixiTexture])[];
}

export interface Action {
  duration: number;
  times: number;
  moves: readonly Move[];
  shows: readonly Show[];
}

export class SkeletonData {
  readonly parts: readonly SkeletonPart[];
  private readonly actions: Map<string, Action>;

  constructor(
    { parts, actions }: SkeletonFile,
    private readonly pictures: ReadonlyMap<string, PixiTexture>,
  ) {
    this.parts = parts;
    this.actions = new Map(Object.entries(actions).map(([name, action]) => [name, this.read(action)]));
  }

  private read({ duration, times = 0, tracks }: SkeletonAction): Action {
    const moves: Move[] = [];
    const shows: Show[] = [];
    for (const [name, track] of Object.entries(tracks)) {
      const part = this.parts.findIndex((other) => other.name === name);
      if (part < 0) continue;
      moves.push(...movesOf(part, track));
      if (track.picture)
        shows.push({ part, keys: track.picture.map(([ms, frame]) => [ms, this.pictureOf(frame)]) });
    }
    return { duration, times, moves, shows };
  }

  /** Nothing is seen of a picture that is missing. */
  pictureOf(frame: string | undefined): PixiTexture {
    return this.pictures.get(frame ?? '') ?? PixiTexture.EMPTY;
  }

  /** The first one when none is named. */
  actionOf(name: string | undefined): Action | undefined {
    return name ? this.actions.get(name) : this.actions.values().next().value;
  }
}

const movesOf = (part: number, track: SkeletonTrack): Move[] =>
  PROPERTIES.flatMap((property) => {
    const keys = track[property];
    return keys?.length ? [{ part, property, keys }] : [];
  });
