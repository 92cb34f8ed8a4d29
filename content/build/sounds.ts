// Plays all sounds into files.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { writeSound } from '../pack/sound';
import { sounds } from '../sounds';
import type { Part } from './part';

export const parts = (): Part[] =>
  Object.entries(sounds).map(([name, play]) => {
    const url = `sound/${name.replace('_mp3', '.mp3')}`;
    return {
      made: [{ name, type: 'sound', url }],
      async make(root) {
        mkdirSync(join(root, 'sound'), { recursive: true });
        writeSound(join(root, url), play());
      },
    };
  });
