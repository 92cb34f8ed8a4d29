import {
  appendFileSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { join, relative } from 'node:path';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import type { Step } from './step';

const PROJECT = join(import.meta.dirname, '../..');
let folder: string;
let build: typeof import('./step') & typeof import('./outcome') & typeof import('./makers');
let step: Step;
let output: string;

/** A step that paints one file in a colour that it imports, and counts how often it's asked. */
beforeAll(async () => {
  mkdirSync(join(PROJECT, '.cache'), { recursive: true });
  folder = mkdtempSync(join(PROJECT, '.cache/step-'));
  vi.stubEnv('XDG_CACHE_HOME', join(folder, 'user'));
  vi.resetModules();
  build = { ...(await import('./step')), ...(await import('./outcome')), ...(await import('./makers')) };
  writeFileSync(join(folder, 'color.ts'), `export const color = 'red';`);
  writeFileSync(
    join(folder, 'paint.ts'),
    `import { writeFileSync } from 'node:fs';
import { color } from './color';
export async function build(to: string) {
  writeFileSync(to + '/wall.txt', color);
  return [{ name: 'wall_txt', type: 'text', url: 'wall.txt' }];
}`,
  );
  const to = relative(PROJECT, join(folder, 'out'));
  step = { by: relative(join(PROJECT, 'content'), join(folder, 'paint.ts')), to };
  output = join(folder, 'out/wall.txt');
});

afterAll(() => {
  vi.unstubAllEnvs();
  rmSync(folder, { recursive: true });
});

const results = (): string => join(folder, 'user/city-client/content');

it('takes what was made before, but nothing that is damaged', async () => {
  const stamp = build.stampOf('paint', step);
  expect(build.takeOver(stamp)).toBeUndefined();
  const outcome = await build.makeStep('paint', step);
  expect(outcome).toMatchObject({ stamp, made: [{ name: 'wall_txt' }] });

  rmSync(output);
  expect(build.takeOver(stamp)).toEqual(outcome);
  expect(readFileSync(output, 'utf8')).toBe('red');

  for (const file of readdirSync(results())) {
    const path = join(results(), file);
    const sound = readFileSync(path);
    for (const damaged of [
      Buffer.alloc(0),
      sound.subarray(0, -1),
      Buffer.concat([sound, Buffer.from('x')]),
    ]) {
      writeFileSync(path, damaged);
      expect(build.takeOver(stamp), `${file}, ${damaged.length} of ${sound.length} bytes`).toBeUndefined();
    }
    writeFileSync(path, sound);
  }
  expect(build.takeOver(stamp)).toEqual(outcome);
});

it('removes what nobody makes any more', async () => {
  const { files } = await build.makeStep('paint', step);
  writeFileSync(join(folder, 'out/door.txt'), 'green');
  build.removeOthers(step.to ?? '', Object.keys(files));
  expect(readdirSync(join(folder, 'out'))).toEqual(['wall.txt']);
});

it('notices changes of what its code imports', () => {
  const before = build.stampOf('paint', step);
  appendFileSync(join(folder, 'color.ts'), '\n');
  expect(build.stampOf('paint', step)).not.toBe(before);
});

it('works where others were ended at work', async () => {
  const { inPlace } = await import('./places');
  const places = join(folder, 'user/city-client/places');
  mkdirSync(places, { recursive: true });
  // No process has this number.
  for (let i = 0; i < 256; i++) writeFileSync(join(places, String(i)), '99999999');
  expect(await inPlace(async () => 'done')).toBe('done');
});
