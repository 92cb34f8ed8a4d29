// Turns touches of a map into what they mean: panning, pinching, holding something, a tap. The fingers are only noted
// as they move; the map follows once a frame.
import { now, type TouchEvent } from '#engine/index';
import type { MapCamera } from './MapCamera';

/** Pixels that a finger may tremble before it's a drag. */
const SLOP = 10;
/** ms that tell how fast a finger was when it left. */
const MEMORY = 100;
const STILL = 50;

interface Finger {
  id: number;
  x: number;
  y: number;
  /** Where the map has followed it. */
  doneX: number;
  doneY: number;
}

/** What a map does with a finger that isn't just for panning. */
export interface Grip {
  /** A single finger goes down; true when it holds something, which then follows it. */
  press(x: number, y: number): boolean;
  /** What is held follows the finger; called every frame while it's held. */
  carry(x: number, y: number, hasMoved: boolean, elapsed: number): void;
  /** The finger lets go, or another one joins it: then it's no drop. */
  release(x: number, y: number, isDrop: boolean, hasMoved: boolean): void;
  /** The map begins to follow the finger. */
  panBegins(): void;
  tap(x: number, y: number): void;
  /** The last finger has gone, whatever it did. */
  ends?(): void;
}

export class MapFingers {
  private readonly fingers: Finger[] = [];
  private holds = false;
  private hasMoved = false;
  /** The fingers of this touch have pinched: what is left of it is no tap. */
  private pinched = false;
  private readonly trail: { time: number; x: number; y: number }[] = [];

  constructor(
    private readonly camera: MapCamera,
    private readonly grip: Grip,
  ) {}

  get count(): number {
    return this.fingers.length;
  }

  /** Whether the map or something on it is being moved. */
  get isDragging(): boolean {
    return this.hasMoved;
  }

  begin({ touchId: id, stageX: x, stageY: y }: TouchEvent): void {
    this.drop(id);
    this.fingers.push({ id, x, y, doneX: x, doneY: y });
    this.camera.stop();
    if (this.fingers.length === 1) {
      this.hasMoved = this.pinched = false;
      this.trail.length = 0;
      this.holds = this.grip.press(x, y);
    } else {
      this.letGo(false);
      this.pinched = true;
    }
  }

  move({ touchId, stageX, stageY, time }: TouchEvent): void {
    const finger = this.find(touchId);
    if (!finger) return;
    finger.x = stageX;
    finger.y = stageY;
    this.trail.push({ time, x: stageX, y: stageY });
    while (this.trail.length > 2 && time - (this.trail[0]?.time ?? 0) > MEMORY) this.trail.shift();
  }

  /** `isOverMap`: what lies under the finger takes what it holds; else it goes back. */
  end({ touchId, stageX, stageY }: TouchEvent, isOverMap = true): void {
    const finger = this.find(touchId);
    if (!finger) return;
    finger.x = stageX;
    finger.y = stageY;
    this.follow(0);
    this.drop(touchId);
    if (this.fingers.length > 0) {
      this.trail.length = 0;
      return;
    }
    if (this.holds) this.letGo(isOverMap, finger);
    else if (this.hasMoved) this.throwMap();
    else if (!this.pinched) this.grip.tap(stageX, stageY);
    this.hasMoved = false;
    this.grip.ends?.();
  }

  /** The finger is lost: nothing was meant by it. */
  cancel({ touchId }: TouchEvent): void {
    const finger = this.find(touchId);
    this.drop(touchId);
    this.trail.length = 0;
    if (finger && this.fingers.length === 0) this.letGo(false, finger);
    if (this.fingers.length > 0) return;
    this.hasMoved = false;
    this.grip.ends?.();
  }

  clear(): void {
    this.fingers.length = 0;
    this.holds = this.hasMoved = false;
    this.grip.ends?.();
  }

  private find(id: number): Finger | undefined {
    return this.fingers.find((finger) => finger.id === id);
  }

  private drop(id: number): void {
    const index = this.fingers.findIndex((finger) => finger.id === id);
    if (index >= 0) this.fingers.splice(index, 1);
  }

  private letGo(isDrop: boolean, finger = this.fingers[0]): void {
    if (!this.holds) return;
    this.holds = false;
    this.grip.release(finger?.x ?? 0, finger?.y ?? 0, isDrop, this.hasMoved);
  }

  private throwMap(): void {
    const [first] = this.trail;
    const last = this.trail.at(-1);
    if (!first || !last || now() - last.time > STILL) return;
    const time = last.time - first.time;
    if (time > 0) this.camera.glide((last.x - first.x) / time, (last.y - first.y) / time);
  }

  /** Once a frame. */
  follow(elapsed: number): void {
    const [first, second] = this.fingers;
    if (!first) return;
    if (second) this.pinch(first, second);
    else this.drag(first, elapsed);
  }

  private drag(finger: Finger, elapsed: number): void {
    const [dx, dy] = [finger.x - finger.doneX, finger.y - finger.doneY];
    if (!this.hasMoved && !this.pinched && Math.hypot(dx, dy) <= SLOP) {
      if (this.holds) this.grip.carry(finger.x, finger.y, false, elapsed);
      return;
    }
    const begins = !this.hasMoved;
    this.hasMoved = true;
    finger.doneX = finger.x;
    finger.doneY = finger.y;
    if (this.holds) this.grip.carry(finger.x, finger.y, true, elapsed);
    else {
      if (begins) this.grip.panBegins();
      // What the finger trembled isn't made up for: the map would jump.
      const share = begins ? 1 - SLOP / Math.max(SLOP, Math.hypot(dx, dy)) : 1;
      this.camera.pan(dx * share, dy * share);
    }
  }

  /** Both points of the map stay under their fingers. */
  private pinch(first: Finger, second: Finger): void {
    const before = Math.hypot(first.doneX - second.doneX, first.doneY - second.doneY);
    const after = Math.hypot(first.x - second.x, first.y - second.y);
    const { camera } = this;
    const [oldX, oldY] = [(first.doneX + second.doneX) / 2, (first.doneY + second.doneY) / 2];
    camera.pan((first.x + second.x) / 2 - oldX, (first.y + second.y) / 2 - oldY);
    if (before > 0 && after > 0 && before !== after)
      camera.zoomAt((camera.scale * after) / before, (first.x + second.x) / 2, (first.y + second.y) / 2);
    for (const finger of [first, second]) {
      finger.doneX = finger.x;
      finger.doneY = finger.y;
    }
    this.hasMoved = true;
  }
}
