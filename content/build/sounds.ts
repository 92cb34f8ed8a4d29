// Plays all sounds into files.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { writeSound } from '../pack/sound';
import { sounds } from '../sounds';
import type { Made } from './step';

export async function build(root: string): Promise<Made[]> {
  mkdirSync(join(root, 'sound'), { recursive: true });
  return Object.entries(sounds).map(([name, play]) => {
    const url = `sound/${name.replace('_mp3', '.mp3')}`;
    writeSound(join(root, url), play());
    return { name, type: 'sound', url };
  });
}
