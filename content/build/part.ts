// What a step of pictures can make, one by one: whoever waits for a picture needn't wait for the others.
import type { Made } from './step';

export interface Part {
  /** What comes of it is known before. */
  made: Made[];
  /** Writes the files into a folder that stands for the resource root. */
  make(folder: string): Promise<unknown>;
}

/** Parts that share what is drawn for them. */
export const together = (parts: readonly Part[]): Part => ({
  made: parts.flatMap(({ made }) => made),
  async make(folder) {
    for (const part of parts) await part.make(folder);
  },
});
