// Builds the sample resource root in `public/resource/`, and the view classes. What hasn't changed is left alone; what
// another clone has made is taken from the user's cache folder.
import { availableParallelism } from 'node:os';
import { showProgress } from './build/progress';
import { ResourceBuild } from './build/ResourceBuild';
import { Workshop } from './build/Workshop';

const workshop = new Workshop(availableParallelism());
const build = new ResourceBuild(workshop);
try {
  await build.begin();
  await showProgress(build);
} catch (error) {
  console.error((error as Error).message);
  workshop.close();
  process.exit(1);
}
