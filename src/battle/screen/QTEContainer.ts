// Three rings that light up one after the other: who touches each in time makes his hero's skill count twice.
import { Armature } from '#core/movie/Armature';
import { LoadAsync } from '#core/resources/LoadAsync';
import { RandomUtils } from '#core/runtime/RandomUtils';
import { Bitmap, now, Rectangle, Sprite, stage, type Texture, Tween } from '#engine/index';
import { QTECountDown } from './QTECountDown';

const NIGHT = 0.7;
/** From the edges of its part of the screen to where a ring may lie. */
const MARGIN = 100;
const LINE = 'qte_line_png';
const LINE_HEIGHT = 38;
/** Lines end where the rings begin. */
const RINGS = 130;
const APPEAR = 500;

/** As parts of the screen: the upper half, and both lower quarters. */
const PLACES = [
  new Rectangle(0, 0, 1, 0.5),
  new Rectangle(0, 0.5, 0.5, 0.5),
  new Rectangle(0.5, 0.5, 0.5, 0.5),
];

export class QTEContainer extends Sprite {
  private readonly rings: readonly QTECountDown[];
  private readonly lines: readonly Bitmap[];
  private lastTime = now();

  /** `onEnd` hears once whether all were touched. */
  constructor(private onEnd: ((isHit: boolean) => void) | null) {
    super();
    const { stageWidth: width, stageHeight: height } = stage;
    this.touchEnabled = true;
    this.graphics.fill(0, NIGHT).rect(0, 0, width, height);
    this.rings = PLACES.map((part, index) => {
      const ring = new QTECountDown(() => this.showCountDown(index + 1));
      ring.x = RandomUtils.limitInteger(part.x * width + MARGIN, (part.x + part.width) * width - MARGIN);
      ring.y = RandomUtils.limitInteger(part.y * height + MARGIN, (part.y + part.height) * height - MARGIN);
      return ring;
    });
    this.lines = this.rings.map((ring, index) =>
      this.join(ring, this.rings[(index + 1) % PLACES.length] ?? ring),
    );
    for (const part of [...this.lines, ...this.rings]) {
      part.visible = false;
      this.addChild(part);
    }
    this.on('enterFrame', this.update, this);
    this.showCountDown(0);
  }

  private join(from: QTECountDown, to: QTECountDown): Bitmap {
    const line = new Bitmap(null, new Rectangle(30, 18, 5, 2));
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    line.x = from.x + dx / 2;
    line.y = from.y + dy / 2;
    line.rotation = (Math.atan2(dy, dx) * 180) / Math.PI;
    line.width = Math.hypot(dx, dy) - RINGS;
    line.height = LINE_HEIGHT;
    line.anchorX = line.width / 2;
    line.anchorY = LINE_HEIGHT / 2;
    LoadAsync.it().load<Texture>(
      LINE,
      (texture) => {
        line.texture = texture;
      },
      this,
    );
    return line;
  }

  /** So many have been touched. */
  private showCountDown(step: number): void {
    const ring = this.rings[step];
    const line = this.lines[step - 1];
    if (ring) ring.visible = true;
    if (line) {
      line.visible = true;
      Tween.get(line, { override: true }).set({ alpha: 0 }).to({ alpha: 1 }, APPEAR);
    }
    if (ring) return;
    const [x, y] = [stage.stageWidth / 2, stage.stageHeight / 2];
    Armature.create(this, 'QTE', 'finish', x, y, 1, 1, true, null, null, () => this.finish(true), this);
  }

  /** The battle waits meanwhile, so its speed doesn't count. */
  private update(): void {
    const time = now();
    const passed = time - this.lastTime;
    this.lastTime = time;
    if (this.rings.some((ring) => ring.visible && !ring.update(passed))) this.finish(false);
  }

  private finish(isHit: boolean): void {
    const { onEnd } = this;
    this.destroy();
    onEnd?.(isHit);
  }

  /** Without a result. */
  destroy(): void {
    this.onEnd = null;
    this.off('enterFrame', this.update, this);
    for (const line of this.lines) Tween.removeAll(line);
    for (const ring of this.rings) ring.destroy();
    this.removeFromParent();
  }
}
