// Which part of a map is seen, and how large. It never looks beyond the map's edge. All changes are plain numbers; the
// view puts them on the screen once a frame.
import type { Point } from '#engine/index';

/** Share of the speed that a glide keeps in the 33 ms of a frame on slow phones. */
const KEPT = 0.8;
const FRAME = 1000 / 30;
/** Pixels of the stage a frame below which a glide ends. */
const SLOWEST = 0.5;
/** Share of a change of scale that is made in a frame. */
const ZOOM_STEP = 0.1;

export class MapCamera {
  /** The point of the map in the middle of the screen. */
  x = 0;
  y = 0;
  scale = 1;
  private speedX = 0;
  private speedY = 0;
  private wanted = 0;
  private goal: { x: number; y: number } | null = null;
  private mapWidth = 0;
  private mapHeight = 0;
  stageWidth = 0;
  stageHeight = 0;

  constructor(
    private readonly smallest: number,
    private readonly largest: number,
  ) {}

  setMap(width: number, height: number): void {
    this.mapWidth = width;
    this.mapHeight = height;
    this.setScale(this.scale);
  }

  setStage(width: number, height: number): void {
    if (width === this.stageWidth && height === this.stageHeight) return;
    this.stageWidth = width;
    this.stageHeight = height;
    this.setScale(this.scale);
  }

  /** A wide window can't see more than there is. */
  private get leastScale(): number {
    if (this.mapWidth === 0) return this.smallest;
    return Math.max(this.smallest, this.stageWidth / this.mapWidth, this.stageHeight / this.mapHeight);
  }

  // ---- places ----------------------------------------------------------------------------------------------------

  toMapX(stageX: number): number {
    return this.x + (stageX - this.stageWidth / 2) / this.scale;
  }

  toMapY(stageY: number): number {
    return this.y + (stageY - this.stageHeight / 2) / this.scale;
  }

  toStage(x: number, y: number, out: Point): Point {
    return out.set(
      (x - this.x) * this.scale + this.stageWidth / 2,
      (y - this.y) * this.scale + this.stageHeight / 2,
    );
  }

  // ---- moves -----------------------------------------------------------------------------------------------------

  lookAt(x: number, y: number): void {
    this.x = x;
    this.y = y;
    this.keepInside();
  }

  /** By pixels of the stage: the map goes where the finger goes. */
  pan(dx: number, dy: number): void {
    this.lookAt(this.x - dx / this.scale, this.y - dy / this.scale);
  }

  /** The point of the map at this place of the stage stays there. */
  zoomAt(scale: number, stageX = this.stageWidth / 2, stageY = this.stageHeight / 2): void {
    const [x, y] = [this.toMapX(stageX), this.toMapY(stageY)];
    this.setScale(scale);
    this.lookAt(
      x - (stageX - this.stageWidth / 2) / this.scale,
      y - (stageY - this.stageHeight / 2) / this.scale,
    );
  }

  private setScale(scale: number): void {
    this.scale = Math.min(this.largest, Math.max(this.leastScale, scale));
    this.keepInside();
  }

  private keepInside(): void {
    this.x = this.nearestX(this.x);
    this.y = this.nearestY(this.y);
  }

  private nearestX(x: number): number {
    const half = this.stageWidth / 2 / this.scale;
    return Math.min(Math.max(x, half), Math.max(half, this.mapWidth - half));
  }

  private nearestY(y: number): number {
    const half = this.stageHeight / 2 / this.scale;
    return Math.min(Math.max(y, half), Math.max(half, this.mapHeight - half));
  }

  /** Whether a point lies in the middle of the screen, or as near to it as the map's edge allows. */
  isAt(x: number, y: number, slack: number): boolean {
    return Math.abs(this.nearestX(x) - this.x) <= slack && Math.abs(this.nearestY(y) - this.y) <= slack;
  }

  // ---- what goes on by itself ------------------------------------------------------------------------------------

  /** Speeds in pixels of the stage a millisecond. */
  glide(speedX: number, speedY: number): void {
    this.speedX = speedX;
    this.speedY = speedY;
  }

  /** Towards a scale, a little each frame. */
  easeTo(scale: number): void {
    this.wanted = Math.min(this.largest, Math.max(this.leastScale, scale));
  }

  /** Brings a point of the map to the middle of the screen. */
  easeTowards(x: number, y: number): void {
    this.goal = { x, y };
  }

  /** Pixels of the stage that the map still moves until its goal is there. */
  get way(): readonly [x: number, y: number] {
    const { goal, scale } = this;
    if (!goal) return [0, 0];
    return [(this.x - this.nearestX(goal.x)) * scale, (this.y - this.nearestY(goal.y)) * scale];
  }

  stop(): void {
    this.speedX = this.speedY = this.wanted = 0;
    this.goal = null;
  }

  get isGliding(): boolean {
    return this.speedX !== 0 || this.speedY !== 0;
  }

  step(elapsed: number): void {
    if (this.isGliding) this.stepGlide(elapsed);
    if (this.wanted > 0) this.stepZoom(elapsed);
    if (this.goal) this.stepTowards(this.goal, elapsed);
  }

  private stepTowards({ x, y }: { x: number; y: number }, elapsed: number): void {
    const [fromX, fromY] = [this.x, this.y];
    const share = 1 - KEPT ** (elapsed / (FRAME / 2));
    this.lookAt(fromX + (x - fromX) * share, fromY + (y - fromY) * share);
    // What is left of the way, however short the frame: it has arrived, or the map ends there.
    const left = (Math.hypot(this.x - fromX, this.y - fromY) * this.scale) / share;
    if (elapsed > 0 && left < SLOWEST) this.goal = null;
  }

  private stepGlide(elapsed: number): void {
    const kept = KEPT ** (elapsed / FRAME);
    const [x, y] = [this.x, this.y];
    // The way of a speed that falls all the while.
    const way = (FRAME * (1 - kept)) / -Math.log(KEPT);
    this.pan(this.speedX * way, this.speedY * way);
    this.speedX = this.x === x ? 0 : this.speedX * kept;
    this.speedY = this.y === y ? 0 : this.speedY * kept;
    if (Math.hypot(this.speedX, this.speedY) * FRAME < SLOWEST) this.speedX = this.speedY = 0;
  }

  private stepZoom(elapsed: number): void {
    const left = this.wanted - this.scale;
    const isNear = Math.abs(left) < 0.002;
    this.zoomAt(isNear ? this.wanted : this.scale + left * (1 - (1 - ZOOM_STEP) ** (elapsed / (FRAME / 2))));
    if (isNear) this.wanted = 0;
  }
}
