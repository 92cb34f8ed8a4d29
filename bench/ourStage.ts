// Our engine on a page of its own, as large as what the bare library draws.
import { resources, startEngine, stepFrame } from '#engine/index';
import { SCALE } from './bareLibrary';

const FRAMES = 200;

export async function startOurs(): Promise<void> {
  const player = document.body.appendChild(document.createElement('div'));
  player.style.cssText = `position:relative;width:${750 * SCALE}px;height:${1334 * SCALE}px`;
  await startEngine(player);
}

export const loadIndex = (): Promise<unknown> =>
  new Promise((done) => resources.loadIndex('/resource/default.res.json', '/resource/', done));

/** Draws until all pictures in sight have come. */
export async function settled(map: { show(): void }): Promise<void> {
  for (let frame = 0; frame < FRAMES; frame++) {
    map.show();
    stepFrame();
    await new Promise((done) => setTimeout(done, 20));
  }
}
