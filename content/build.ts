// Builds the sample resource root in `public/resource/`. Steps whose sources haven't changed are skipped.
import { join } from 'node:path';
import { buildData } from './build/data';
import { writeIndexes } from './build/indexes';
import { buildPictures } from './build/pictures';
import { runStep } from './build/step';
import { buildUi } from './ui/build';

export const ROOT = join(import.meta.dirname, '../public/resource');

const steps = await Promise.all([
  runStep('pictures', ['art', 'pack', 'build/pictures.ts'], () => buildPictures(ROOT)),
  runStep('data', ['settings', 'tables', 'texts', 'build/data.ts'], () => buildData(ROOT)),
  runStep('ui', ['ui', 'art', 'pack', '../src/kit/description.ts'], async () => {
    await buildUi(join(ROOT, 'ui'));
    return [];
  }),
]);
writeIndexes(ROOT, steps.flat());
