// What the lights of pages that wait for a tap cost, such as a wheel's: seen, and on a hidden page.
import { Armature } from '#core/movie/Armature';
import { Container, stage, stepFrame } from '#engine/index';
import { median, ROUNDS } from './measure';
import { loadIndex, startOurs } from './ourStage';
import type { BenchRow } from './row';

const LIGHTS = 12;
const NAMES = ['zhuanpan', 'lichengbei', 'shouzhi', 'chuansong'];
const FRAMES = 300;
const LOADING = 1000;

function frameTime(): number {
  const start = performance.now();
  for (let frame = 0; frame < FRAMES; frame++) stepFrame();
  return (performance.now() - start) / FRAMES;
}

const typicalFrame = (): number => median(Array.from({ length: ROUNDS }, frameTime));

export default {
  async run(): Promise<BenchRow[]> {
    await startOurs();
    await loadIndex();
    const page = stage.addChild(new Container());
    const bare = typicalFrame();
    for (let i = 0; i < LIGHTS; i++) {
      const name = NAMES[i % NAMES.length] ?? '';
      const action = name === 'lichengbei' ? '1' : name;
      Armature.create(page, name, action, 60 * i, 100 * i, 0);
    }
    await new Promise((done) => setTimeout(done, LOADING));
    stepFrame();
    if (page.measure().width === 0) throw new Error('Nothing is shown.');
    const seen = typicalFrame() - bare;
    page.visible = false;
    return [
      { label: `${LIGHTS} endless animations, one frame`, ours: seen, limit: 0.3 },
      { label: 'the same on a hidden page', ours: Math.max(0, typicalFrame() - bare), limit: 0.03 },
    ];
  },
};
