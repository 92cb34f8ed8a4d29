// Sends resources as soon as they're made: whoever asks for one has it made before the others. The dev server would
// notice new files late.
import { readFile } from 'node:fs/promises';
import type { Connect } from 'vite';
import type { ResourceBuild } from '../content/build/ResourceBuild';
import { typeOf } from './fileTypes';

export const madeFiles =
  (build: ResourceBuild): Connect.NextHandleFunction =>
  async ({ url = '' }, response) => {
    try {
      const path = await build.find(decodeURI(url).replace(/^\/|\?.*$/g, ''));
      if (!path) {
        response.writeHead(404).end();
        return;
      }
      const file = await readFile(path);
      response.writeHead(200, { 'Content-Type': typeOf(path), 'Cache-Control': 'no-cache' }).end(file);
    } catch (error) {
      response.writeHead(500, { 'Content-Type': 'text/plain' }).end((error as Error).message);
    }
  };
