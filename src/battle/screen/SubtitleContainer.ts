// Lines that scroll over a battle from right to left.
import { ObjectPool } from '#core/runtime/ObjectPool';
import { Container, now, TextField } from '#engine/index';
import type { SubtitleCycle, SubtitleLine } from './SubtitleCycle';

/** Speeds are pixels for each such time, ms: lines go as fast where few frames are drawn. */
const TICK = 30;
const WHITE = 0xffffff;
const YELLOW = 0xfcff00;
const EDGE = 0x424242;

class Subtitle extends TextField {
  speed = 0;

  constructor() {
    super();
    this.size = 33;
    this.bold = true;
    this.alpha = 0.75;
    this.stroke = 2;
    this.strokeColor = EDGE;
  }
}

export class SubtitleContainer extends Container {
  private readonly lines = new Set<Subtitle>();
  private lastTime = now();

  /** `across`: how far they go until they have left the screen. */
  constructor(
    private readonly cycle: SubtitleCycle,
    private readonly across: number,
  ) {
    super();
    this.touchEnabled = this.touchChildren = false;
  }

  update(): void {
    const time = now();
    const ticks = (time - this.lastTime) / TICK;
    this.lastTime = time;
    for (const line of this.lines) {
      line.x -= line.speed * ticks;
      if (line.x < -(this.across + line.width)) this.drop(line);
    }
    const due = this.cycle.next(time);
    // An empty one is a pause.
    if (due?.text) this.show(due);
  }

  show({ text, speed, isMine, height }: SubtitleLine): void {
    const line = ObjectPool.it().pop(Subtitle);
    line.text = text;
    line.color = isMine ? YELLOW : WHITE;
    line.speed = speed;
    line.x = 0;
    line.y = height;
    this.lines.add(line);
    this.addChild(line);
  }

  private drop(line: Subtitle): void {
    this.lines.delete(line);
    this.removeChild(line);
    ObjectPool.it().push(line);
  }

  clear(): void {
    for (const line of this.lines) this.drop(line);
    this.parent?.removeChild(this);
  }
}
