// Shows a skeleton and plays its actions, one at a time. What an action doesn't touch stands as at rest.
import { Container as PixiContainer, Sprite as PixiSprite } from 'pixi.js';
import { DisplayObject } from '../display/DisplayObject';
import { drawGrey } from '../display/grey';
import { Rectangle } from '../display/Rectangle';
import { CallList } from '../time/CallList';
import { now } from '../time/clock';
import { eases } from './eases';
import type { Key, SkeletonPart } from './format';
import type { Action, Property, SkeletonData } from './SkeletonData';

const RADIANS = Math.PI / 180;
/** Plays as often as the file says. */
const OWN_TIMES = -1;
/** Stands in for an action that the file lacks, so that who waits for its end isn't left waiting. */
const NOTHING: Action = { duration: 0, times: 1, moves: [], shows: [] };

export class SkeletonDisplay extends DisplayObject {
  /** 2 plays at double speed. */
  timeScale = 1;
  private readonly nodes: readonly PixiContainer[];
  private readonly ends = new CallList();
  private action = NOTHING;
  private times = 0;
  /** ms of the action, all its repetitions together. */
  private played = 0;
  private last = 0;
  private playing = false;

  constructor(private readonly skeleton: SkeletonData) {
    super(new PixiContainer());
    this.nodes = skeleton.parts.map(makeNode);
    skeleton.parts.forEach(({ parent }, i) => {
      const holder = this.nodes[skeleton.parts.findIndex((part) => part.name === parent)] ?? this.view;
      holder.addChild(this.nodes[i]!);
    });
    this.rest();
  }

  get isPlaying(): boolean {
    return this.playing;
  }

  /** From the start. 0 times is without end. */
  play(action?: string, times = OWN_TIMES): void {
    this.action = this.skeleton.actionOf(action) ?? NOTHING;
    this.times = times === OWN_TIMES ? this.action.times : times;
    this.played = 0;
    this.last = now();
    this.rest();
    this.pose(0);
    this.playing = true;
    this.on('enterFrame', this.advance, this);
  }

  /** Stays as it is. */
  stop(): void {
    this.playing = false;
    this.off('enterFrame', this.advance, this);
  }

  /** Stops, as at rest. */
  reset(): void {
    this.stop();
    this.rest();
  }

  /** Called after the last of the times, never for an endless play. */
  onEnd(fn: () => void, owner?: object): void {
    this.ends.add(fn, owner);
  }

  /** Time goes on for who is hidden, but nothing is moved. */
  private advance(): void {
    const { action, times } = this;
    const time = now();
    this.played += (time - this.last) * this.timeScale;
    this.last = time;
    if (times > 0 && this.played >= action.duration * times) {
      this.pose(action.duration);
      this.stop();
      this.ends.run();
    } else if (action.duration > 0 && this.isOnShow) this.pose(this.played % action.duration);
  }

  private rest(): void {
    const { nodes, skeleton } = this;
    for (let i = 0; i < nodes.length; i++) {
      const node = nodes[i]!;
      const part = skeleton.parts[i]!;
      node.position.set(part.x ?? 0, part.y ?? 0);
      node.rotation = (part.rotation ?? 0) * RADIANS;
      node.scale.set(part.scaleX ?? 1, part.scaleY ?? 1);
      node.alpha = part.alpha ?? 1;
      if (node instanceof PixiSprite) node.texture = skeleton.pictureOf(part.picture);
    }
  }

  private pose(time: number): void {
    const { moves, shows } = this.action;
    for (let i = 0; i < moves.length; i++) {
      const { part, property, keys } = moves[i]!;
      change(this.nodes[part]!, this.skeleton.parts[part]!, property, valueAt(keys, time));
    }
    for (let i = 0; i < shows.length; i++) {
      const { part, keys } = shows[i]!;
      const key = keys[keyBefore(keys, time)];
      const node = this.nodes[part];
      if (key && node instanceof PixiSprite) node.texture = key[1];
    }
  }

  protected override showGrey(grey: boolean): void {
    for (const node of this.nodes) drawGrey(node, grey);
  }

  measure(): Rectangle {
    const { x, y, width, height } = this.view.getLocalBounds();
    return new Rectangle(x, y, width, height);
  }
}

function makeNode({ picture, anchor = [0.5, 0.5], glows }: SkeletonPart): PixiContainer {
  if (picture === undefined) return new PixiContainer();
  const node = new PixiSprite();
  // The drawing library warns of children below pictures, but draws them.
  node.allowChildren = true;
  node.anchor.set(...anchor);
  if (glows) node.blendMode = 'add';
  return node;
}

function change(node: PixiContainer, rest: SkeletonPart, property: Property, value: number): void {
  switch (property) {
    case 'x':
      node.position.x = (rest.x ?? 0) + value;
      break;
    case 'y':
      node.position.y = (rest.y ?? 0) + value;
      break;
    case 'rotation':
      node.rotation = ((rest.rotation ?? 0) + value) * RADIANS;
      break;
    case 'scale':
      node.scale.set((rest.scaleX ?? 1) * value, (rest.scaleY ?? 1) * value);
      break;
    case 'scaleX':
      node.scale.x = (rest.scaleX ?? 1) * value;
      break;
    case 'scaleY':
      node.scale.y = (rest.scaleY ?? 1) * value;
      break;
    case 'alpha':
      node.alpha = (rest.alpha ?? 1) * value;
  }
}

/** The last key up to a time; -1 before the first. */
function keyBefore(keys: readonly (readonly [ms: number, ...unknown[]])[], time: number): number {
  let next = 0;
  while (next < keys.length && keys[next]![0] <= time) next++;
  return next - 1;
}

function valueAt(keys: readonly Key[], time: number): number {
  const index = keyBefore(keys, time);
  const to = keys[index + 1];
  const from = keys[index] ?? to!;
  if (!to || from === to) return from[1];
  return from[1] + (to[1] - from[1]) * eases[from[2] ?? 'linear']((time - from[0]) / (to[0] - from[0]));
}
